/** The doll's room. She stands between the room and the buttons; the lists come up when the player furnishes it. */
import {
  atEdge,
  backButton,
  box,
  button,
  feature,
  group,
  hidden,
  image,
  kit,
  label,
  list,
  middle,
  panel,
  pressable,
  progress,
  root,
  roundButton,
  screen,
  sizeOf,
} from '../../kit';
import { touch } from '../../kit/theme/metrics';
import partItem from '../../prefab/dressUpRoom/DressUpRoomPartItem';
import typeItem from '../../prefab/dressUpRoom/DressUpRoomPartTypeItem';
import { roomPicture } from './roomPicture';

/**
 * Describes the room screen as one static tree: the room picture and the doll's place around the
 * centre of the screen, then strips tied to corners and edges. Two strips share the bottom edge.
 * `bottomNode` has the buttons outside the editor, and `bottomNode2` has the editor itself with
 * its tools, counters, lists and save button. Small helpers build the repeated tools and counters,
 * and the rows of the editor get their places from its height and from the sizes of the list
 * cells. Taps and list contents are not handled here; other code has to reach the nodes by their
 * names.
 */
const picture = (name: string) => `res/ui/pnl_dress_up_room/${name}.png`;
const COIN = 'res/icon/room_part_exchange_energy.png';

/**
 * Shared by the bubble's box, its picture and its text, so they keep fitting each other: the text
 * is 216 - 24 = 192 wide and starts at 12, which leaves 12 free on both sides.
 */
const BUBBLE = { width: 216, height: 124 };
/** The height of the editor at the bottom edge. */
const EDITOR = 312;
/**
 * Both cell sizes come from the prefabs, so a changed prefab also moves what depends on it: the
 * well is four tabs wide plus a rim, and the list of parts starts below the height of one tab.
 */
const TAB = sizeOf(typeItem);
const PART = sizeOf(partItem);

/**
 * `place` runs from 0 to 3. Subtracting 1.5 spreads the four tools evenly around the node's
 * origin, at -111, -37, 37 and 111, on a pill that reaches from -156 to 156. A fifth tool would
 * need another offset and a wider pill.
 */
const tool = (name: string, file: string, place: number) =>
  pressable(box({ name, width: touch, height: touch, x: (place - 1.5) * 74, y: 34 }, [image(picture(file))]), 1.12);
/**
 * The suffix goes into three node names, for example `nodeProgressFurniture`,
 * `barMaskProgressFurniture` and `labelProgressFurniture`, so changing it breaks any lookup by
 * those names. Both counters have the same place and start hidden; shown together they would cover
 * each other. Their lower edge is at -312 - 50 + 46 = -316, which is 4 above the editor.
 */
const counted = (name: string) =>
  hidden(
    panel('pill', { name: `nodeProgress${name}`, width: 190, height: 46, x: -282, y: -EDITOR - 50 }, [
      progress(108, 'mint', { name: `barMaskProgress${name}`, x: 12, y: 10, height: 26 }),
      label('0/12', 'count', 62, { name: `labelProgress${name}`, x: 122, y: 8, height: 30, fontSize: 20 }),
    ]),
  );

/**
 * Order matters, because later children are drawn over earlier ones: the room comes first, and the
 * editor's plate and well come before the lists that lie on them. Inside the bottom strips the
 * origin is the screen's lower edge, so `-EDITOR` is the top of the editor. The plate reaches 30
 * past the widest screen on both sides and 60 below the edge, which keeps its corners out of
 * sight, and it takes taps that miss the lists.
 */
export default root([
  roomPicture('bg', { centerX: 0, centerY: 0 }, [hidden(image(picture('light'), { name: 'imageLight', ...middle }))]),
  group({ centerX: 0, centerY: 0 }, [
    hidden(box({ name: 'touchNode', width: 250, height: 680, x: -125, y: -270 })),
    group({ name: 'centerNode' }, [
      box({ name: 'nodeBubble', ...BUBBLE, x: 66, y: -236, anchorX: 0.06, anchorY: 0.9 }, [
        image(picture('bubble'), BUBBLE),
        label('快来帮我装扮\n房间吧！', 'name', BUBBLE.width - 24, { x: 12, y: 14, height: 78, wordWrap: true }),
      ]),
    ]),
  ]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonBack', x: 48, y: 62 }),
    feature('camera', '相册', { name: 'buttonAlbum', x: 54, y: 162, size: 76 }),
    hidden(
      pressable(
        box({ name: 'buttonPetDNDH', width: 84, height: 90, x: 54, y: 270 }, [
          image('res/icon/pet_dndh_chip.png', { x: 4, width: 76, height: 76 }),
          label('缎狐碎片', 'caption', 96, { x: -6, y: 62, height: 26 }),
        ]),
        1.12,
      ),
    ),
  ]),
  backButton({ name: 'buttonBack2', slider: 'nodeBack2' }),
  atEdge('bottomLeftNode', { left: 0, bottom: 0 }),
  atEdge('bottomNode', { centerX: 0, bottom: 0 }, [
    feature('role', '换人', { name: 'buttonSwitchRole', x: -206, y: -62, size: 84 }),
    // The doll stands directly above the button, and her shoes should be visible.
    button('装扮房间', { name: 'buttonStart', width: 236, y: -43 }),
    pressable(
      box({ name: 'buttonLottery', width: 118, height: 128, x: 208, y: -76 }, [
        image('res/icon/dress_up_room_lottery_ticket.png', { x: 16, y: -4, width: 86, height: 86 }),
        panel('pill', { width: 118, height: 40, y: 82 }, [
          image(COIN, { x: 4, y: 1, width: 36, height: 36 }),
          label('0', 'count', 70, { name: 'labelExchangeCount', x: 42, y: 5, height: 30 }),
        ]),
      ]),
      1.1,
    ),
  ]),
  atEdge('bottomNode2', { centerX: 0, bottom: 0 }, [
    group({ name: 'nodeOperation' }, [
      panel('pill', { width: 312, height: 76, x: -156, y: -4 }),
      tool('buttonDelete', 'bin', 0),
      tool('buttonFlip', 'mirror', 1),
      tool('buttonScaleDown', 'minus', 2),
      tool('buttonScaleUp', 'plus', 3),
    ]),
    counted('WallHangings'),
    counted('Furniture'),
    pressable(
      panel('pill', { name: 'nodeExchangeEnergy', width: 150, height: 46, x: 208, y: -EDITOR - 27 }, [
        image(COIN, { x: 2, y: -2, width: 48, height: 48 }),
        label('0', 'count', 58, { name: 'labelExchangeCount2', x: 50, y: 8, height: 30 }),
        image(kit('add'), { x: 110, y: 6 }),
      ]),
      1.06,
    ),
    panel('dialog', {
      width: screen.maxWidth + 60,
      height: EDITOR + 60,
      x: -screen.maxWidth / 2 - 30,
      y: -EDITOR,
      mouseEnabled: true,
    }),
    panel('well', { width: 4 * TAB.width + 8, height: TAB.height + 4, x: -282, y: 8 - EDITOR }),
    list('listType', 4 * TAB.width, {
      cell: TAB,
      vertical: false,
      x: -278,
      y: 10 - EDITOR,
    }),
    button('保 存', { name: 'buttonSave', width: 176, x: 188, y: 50 - EDITOR }),
    list('listPart', 560, {
      cell: PART,
      columns: 2,
      vertical: false,
      isSpread: true,
      y: 14 + TAB.height - EDITOR,
    }),
  ]),
]);
