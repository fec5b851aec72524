/** Three ways to skate, side by side. Code slides the columns in. */
import {
  atEdge,
  backButton,
  backdrop,
  beyond,
  button,
  image,
  kit,
  label,
  middle,
  panel,
  plate,
  pressable,
  ribbon,
  root,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

/**
 * The columns stand 188 apart, so a card of 178 leaves a gap of 10 to its neighbour.
 */
const CARD = { width: 178, height: 560 };

/**
 * What differs between the columns. The rest of the layout is fixed in column, which keeps the
 * cards aligned.
 */
interface Way {
  /**
   * Name of the outer node, which holds the whole card, so moving it moves everything in the
   * column.
   */
  readonly node: string;
  /**
   * Offset of the column's centre from the middle of the screen, negative to the left.
   */
  readonly x: number;
  readonly frame: 'card_sky' | 'card_pink' | 'card_gold';
  readonly picture: string;
  /**
   * Only the height varies, because the width is fixed at 176: the figures use 252, and 176 makes
   * the fan square.
   */
  readonly pictureHeight: number;
  readonly name: string;
  readonly note: string;
  /**
   * Node name of the start button, not its words, which are the same in each column.
   */
  readonly play: string;
  /**
   * Node name of the pill at the bottom, which can be pressed too; prizeName is the text on it.
   */
  readonly prize: string;
  readonly prizeName: string;
}
/**
 * Pictures are placed by their centre at y 146, so they share the middle of the shine whatever
 * their height. A figure of 252 reaches from 20 to 272 and just clears the name at 280.
 */
const column = ({ node, x, frame, picture, pictureHeight, name, note, play, prize, prizeName }: Way): ViewNode =>
  atEdge(node, { centerX: x, centerY: -8 }, [
    panel(frame, { ...CARD, centerX: 0, centerY: 0 }, [
      image(kit('shine'), { x: CARD.width / 2, y: 146, width: 176, height: 200, ...middle }),
      image(picture, { x: CARD.width / 2, y: 146, width: 176, height: pictureHeight, ...middle }),
      label(name, 'name', CARD.width - 12, { x: 6, y: 280, height: 36, fontSize: 27 }),
      label(note, 'note', CARD.width - 20, { x: 10, y: 318, height: 56, fontSize: 19, wordWrap: true }),
      button('开始滑', { name: play, width: 152, x: CARD.width / 2, y: 424 }),
      pressable(
        plate('pill', prizeName, 152, 64, { name: prize, x: CARD.width / 2, y: 506, style: 'note', fontSize: 20 }),
      ),
    ]),
  ]);

/**
 * The numbers in the button names do not follow the order on the screen: the left column has
 * buttonStage2ndPhase, the middle one buttonStage1stPhase.
 */
export default root([
  backdrop('res/ui/scene/snow.jpg'),
  image('res/ui/skating/rink.png', { centerX: 0, bottom: -beyond }),
  atEdge('nodeTitle', { centerX: 0, top: 24 }, [
    ribbon('时尚滑冰', { width: 340 }),
    plate('pill', '选择喜欢的模式，在冰场上感受滑冰的魅力', 520, 48, { x: -260, y: 92, style: 'note', fontSize: 21 }),
  ]),
  column({
    node: 'nodeLeft',
    x: -188,
    frame: 'card_sky',
    picture: largeFigureOf(22),
    pictureHeight: 252,
    name: '逃离蝉公主',
    note: '别被她追上，冲过终点！',
    play: 'buttonStage2ndPhase',
    prize: 'buttonSuitCGZ',
    prizeName: '蝉公主套装',
  }),
  column({
    node: 'nodeCenter',
    x: 0,
    frame: 'card_pink',
    picture: largeFigureOf(21),
    pictureHeight: 252,
    name: '限时挑战',
    note: '在时间用完前滑到终点！',
    play: 'buttonStage1stPhase',
    prize: 'buttonSuitZSY',
    prizeName: '邹凇怡套装',
  }),
  column({
    node: 'nodeRight',
    x: 188,
    frame: 'card_gold',
    picture: 'res/ui/skating/greatFan.png',
    pictureHeight: 176,
    name: '收集纨扇',
    note: '收集纨扇，召唤霁晖纨扇！',
    play: 'buttonStage3rdPhase',
    prize: 'buttonJHWS',
    prizeName: '霁晖纨扇',
  }),
  backButton({ y: 48 }),
]);
