/** The handmade wardrobe: the doll stands behind these nodes, above the list of garments. */
import {
  atEdge,
  button,
  feature,
  group,
  label,
  list,
  otherGamesPlace,
  panel,
  ribbon,
  root,
  roundButton,
  sizeOf,
} from '../../kit';
import garmentItem from '../../prefab/tailor/DIYWardrobeItem';
import { touchArea } from '../suits/stage';

/**
 * The list is 560 - 52 = 508 wide, which leaves 26 on each side. The panel starts 252 + 12 = 264
 * above the bottom edge, so a greater height also lifts the button that is placed from it.
 */
const MENU = { width: 560, height: 252 };

/**
 * The touch area ends 280 above the bottom, 16 above the panel, so dragging the list does not turn
 * the doll. It comes before the buttons so that they stay on top of it.
 */
export default root([
  group({ name: 'nodeScene' }),
  touchArea(280),
  atEdge('topNode', { centerX: 0, top: 0 }, [
    ribbon('手工衣柜', { y: 24, width: 300 }),
    label('制作好的衣服，能在这里穿上哦！', 'onNight', 360, { x: -180, y: 96, height: 30, fontSize: 19 }),
  ]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'btnBack', x: 48, y: 62 }),
    feature('role', '换人试穿', { name: 'buttonSwitch', x: 54, y: 168, size: 76 }),
  ]),
  otherGamesPlace({ left: 0, centerY: -60 }),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'menuBg', ...MENU, x: -MENU.width / 2, y: -MENU.height - 12 }, [
      list('scrollView', MENU.width - 52, { cell: sizeOf(garmentItem), vertical: false, x: 26, y: 22 }),
    ]),
    button('穿 上', { name: 'buttonSummit', size: 'large', width: 190, x: 176, y: -MENU.height - 62 }),
  ]),
]);
