/** A case in a chapter of the detectives, with its number. */
import { box, digits, middle, panel, sprite } from '../../kit';
import { stageMarks } from './stageMarks';

export default box({ width: 102, height: 104 }, [
  panel('card', { name: 'nodeAll', width: 96, height: 98, x: 51, y: 52, ...middle }, [
    sprite(84, 84, { name: 'spriteIcon', x: 6, y: 6 }),
    digits('1', 'over', 60, { name: 'labelStage', x: -2, y: -4, height: 42, fontSize: 34 }),
    ...stageMarks(96, 98, 38),
  ]),
]);
