import {
  atEdge,
  backdrop,
  box,
  button,
  called,
  feature,
  group,
  hidden,
  icon,
  image,
  kit,
  label,
  middle,
  middleRow,
  otherGamesPlace,
  panel,
  pictureBox,
  plate,
  pressable,
  ribbon,
  root,
  roundButton,
  screen,
  sprite,
  type ViewNode,
} from '../../kit';
import { pictureOf } from './tools';

/** The panel is wider than the screen and continues below it. */
const SHELF = { width: 860, height: 420 };
const SHELF_TOP = -294;
const SEAT = 116;
const BUBBLE = { width: 184, height: 104 };

/** A place in the shop, with a frame that is visible when it is chosen. */
const seat = (name: string, what: ViewNode) =>
  pressable(
    panel('card_pink', { name, width: SEAT, height: SEAT }, [
      called('focus', hidden(panel('card_on', { width: SEAT, height: SEAT }))),
      what,
    ]),
  );
const taken = (place: number) =>
  seat(`buttonStage${place}`, called('icon', sprite(SEAT - 20, SEAT - 20, { x: 10, y: 8 })));
const empty = (place: number) =>
  seat(
    `buttonEmpty${place}`,
    image(icon('invite'), { x: 22, y: 20, width: SEAT - 44, height: SEAT - 44, alpha: 0.45 }),
  );

const customer = group({ name: 'nodeNpc', x: screen.maxWidth / 2 }, [
  pictureBox(532, 760, { name: 'imageNpc', anchorX: 0.5, anchorY: 1, y: -144 }),
  // The bubble grows out of the customer's mouth.
  box({ name: 'spriteBubble', ...BUBBLE, anchorX: 0.4, anchorY: 1, x: 172, y: -776 }, [
    image(pictureOf('bubble'), BUBBLE),
    label('想要漂亮的\n美甲！', 'name', BUBBLE.width - 20, { x: 10, y: 10, height: 62, fontSize: 22, wordWrap: true }),
  ]),
]);

const below = group({ name: 'nodeBottom' }, [
  panel('dialog', { ...SHELF, centerX: 0, y: SHELF_TOP }),
  plate('pill', '选一位顾客，为她做美甲', 330, 48, { x: -165, y: SHELF_TOP - 24, textName: 'labelTip0', fontSize: 23 }),
  middleRow({ name: 'layoutStage', gap: 18, y: -252 }, [taken(1), empty(1), taken(2), empty(2), taken(3), empty(3)]),
  button('开始美甲', { name: 'buttonStart', size: 'large', width: 260, y: -70 }),
  hidden(button('离 开', { name: 'buttonCancel', size: 'large', tone: 'lilac', width: 210, y: -70 })),
  hidden(button('邀请顾客', { name: 'buttonAdvAdd', size: 'large', tone: 'gold', width: 230, y: -70, flag: true })),
]);

/** A plate makes a button stand out from the bottles on the shelves. */
const onPlate = (y: number, what: ViewNode) =>
  group({ x: 62, y }, [image(kit('doily'), { ...middle, width: 112, height: 112 }), what]);

export default root([
  backdrop('res/ui/bg/manicure_shop.jpg', { name: 'bg' }),
  group({ centerX: -screen.maxWidth / 2, bottom: 0 }, [customer]),
  group({ centerX: 0, bottom: 0 }, [image(pictureOf('counter'), { centerX: 0, y: -520 }), below]),
  atEdge('topCenterNode', { centerX: 0, top: 0 }, [ribbon('美甲小店', { y: 22, width: 290 })]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 43, y: 52 }),
    onPlate(160, feature('nails', '美甲套装', { name: 'buttonSuit' })),
    onPlate(276, feature('yearbook', '顾客名册', { name: 'buttonRole' })),
    otherGamesPlace({ y: 360 }),
  ]),
]);
