/** The special case, which opens when all others are solved. */
import { box, image, label, middle } from '../../kit';
import { stageMarks } from './stageMarks';

export default box({ width: 548, height: 300 }, [
  box({ name: 'nodeAll', width: 532, height: 300, x: 274, y: 150, ...middle }, [
    image('res/ui/house_stage/special.png'),
    label('特别谜案', 'title', 300, { x: 116, y: 212, height: 60, fontSize: 44 }),
    ...stageMarks(516, 284, 64),
  ]),
]);
