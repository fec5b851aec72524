/** The answers of a choice are in a column on the talk box, where they don't cover the faces and the film. */
import { group, withScript } from '../../kit';
import { BOX } from '../../stories/stage';

/** The distance between the lowest answer and the speaker's name. */
const ABOVE_BOX = 28;

export default group({}, [
  withScript(group({ name: 'nodeMenuItems', y: BOX.y - ABOVE_BOX }), 'UIHVLayout', {
    horizon: false,
    align: 'tail',
    space: 10,
  }),
]);
