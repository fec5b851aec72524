/** The answers of a choice stand in a column above the actors' heads. */
import { group, withScript } from '../../kit';
import { ANCHORS } from '../../stories/stage';

export default group({}, [
  withScript(group({ name: 'nodeMenuItems', y: ANCHORS.above.y + 30 }), 'UIHVLayout', { horizon: false, space: 14 }),
]);
