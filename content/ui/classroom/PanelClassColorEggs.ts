/** The eggs of the classroom on the ledge of its blackboard. */
import { group, image, label, paper, ribbon } from '../../kit';

/** The middles of the eggs, from the left end of the ledge. */
const PLACES = [85, 235, 385];

export default paper({ width: 536, height: 470, close: 'buttonClose' }, [
  ribbon('教室彩蛋', { y: -30, width: 280 }),
  image('res/ui/eggs/wall_ledge.png', { x: 33, y: 62 }),
  label('打开彩蛋，领走里面的新衣服吧！', 'body', 470, { x: 33, y: 402, height: 36, fontSize: 21 }),
  ...PLACES.map((x, index) => group({ name: `nodeEgg${index}`, x: 33 + x, y: 192 })),
]);
