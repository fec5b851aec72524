/*
 * Lays out the corridor: its picture and three standing places share one group and so move
 * together, while the title and both buttons keep to the screen's edges.
 */
import { atEdge, backButton, button, group, image, ribbon, root } from '../../kit';

const places = [-170, 0, 170];

export default root([
  atEdge('bg', { centerX: 0, centerY: 0 }, [
    image('res/ui/pnl_class_room/corridor.jpg', { centerX: 0, y: -626 }),
    ...places.map((x, index) => group({ name: `nodeStand${index + 1}`, x, y: 240 })),
  ]),
  ribbon('走廊', { width: 260, top: 16 }),
  backButton(),
  group({ centerX: 0, bottom: 0 }, [button('回教室', { name: 'buttonRoom', size: 'large', width: 230, y: -100 })]),
]);
