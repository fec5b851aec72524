/** The answers of a choice stand in a column on the talk box, where they leave the faces and the film free. */
import { group, withScript } from '../../kit';
import { BOX } from '../../stories/stage';

/** The lowest answer keeps clear of the speaker's name. */
const ABOVE_BOX = 28;

export default group({}, [
  withScript(group({ name: 'nodeMenuItems', y: BOX.y - ABOVE_BOX }), 'UIHVLayout', {
    horizon: false,
    align: 'tail',
    space: 10,
  }),
]);
