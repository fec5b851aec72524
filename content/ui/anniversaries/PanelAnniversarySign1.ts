/** The quests of the second anniversary: two on each of three days. Their chips win the character who looks on. */
import {
  button,
  called,
  hidden,
  image,
  kit,
  label,
  middle,
  panel,
  paper,
  plate,
  progress,
  ribbon,
  sprite,
  tabFace,
  type ViewNode,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import { BESIDE, chipRow, dayTab } from './days';

const WIDTH = 552;
/**
 * The height is tied to ROWS: the first quest ends at 372 + 150 = 522, and the second begins at
 * 532.
 */
const ROW = { width: 504, height: 150, x: 24 };
/** The places of the two quests. */
const ROWS = { 1: 372, 2: 532 };
const DAYS = ['第一天', '第二天', '第三天'];
/**
 * Tabs stand 168 apart, which leaves 8 between them.
 */
const TAB = { width: 160, height: 64 };

/**
 * The place becomes part of the node names, as in buttonGo1, so code can fill either quest by its
 * number. The button and the sign for a finished quest start hidden and share one spot, so showing
 * both would lay the sign over the button. The button is placed by its middle, 420, 98, but the
 * sign by its corner: 357 + 126 / 2 = 420 and 75 + 46 / 2 = 98. Move them together. The bar ends
 * at 122 + 212 = 334, just before them.
 */
const quest = (place: 1 | 2): ViewNode =>
  panel('row', { name: `spriteQuest${place}`, ...ROW, y: ROWS[place] }, [
    panel('well', { width: 86, height: 86, x: 18, y: 18 }),
    sprite(74, 74, { name: `spriteItem${place}`, x: 24, y: 24 }),
    label('', 'count', 86, { name: `labelRewardCount${place}`, x: 18, y: 106, height: 28 }),
    label('', 'name', 360, { name: `labelDesc${place}`, x: 122, y: 20, height: 40, align: 'left' }),
    progress(212, 'gold', {
      name: `barMaskProgress${place}`,
      countName: `labelProgress${place}`,
      x: 122,
      y: 82,
      height: 32,
    }),
    hidden(button('前往', { name: `buttonGo${place}`, tone: 'lilac', size: 'small', width: 126, x: 420, y: 98 })),
    hidden(
      plate('pill', '已完成', 126, 46, {
        name: `spriteTip${place}`,
        x: 357,
        y: 75,
        textName: `labelTip${place}`,
        fontSize: 22,
      }),
    ),
  ]);

/**
 * Six chips need smaller places than four would: 6 times 48 + 6 is 324, which ends at x 198 + 324
 * = 522, still on the paper. Their number must match the text above them. The marks of the tabs
 * carry the day in their names, cc_nodeClick1 to cc_nodeClick3. The buttons for the contract and
 * the reward start hidden.
 */
export default paper({ width: WIDTH, height: 800, close: 'buttonClose' }, [
  ribbon('周年任务', { top: -26 }),
  image(kit('shine'), { x: 102, y: 166, width: 200, height: 200, ...middle }),
  image(largeFigureOf(29), { x: 24, y: 52, width: 158, height: 226 }),
  label('集齐6枚碎片，\n桐眸柯岑就来和你做伴！', 'body', 320, {
    x: BESIDE,
    y: 66,
    height: 76,
    align: 'left',
    wordWrap: true,
    fontSize: 23,
  }),
  chipRow('tm_kc_chip', 6, 48, 156),
  hidden(button('前往缔结', { name: 'buttonDjqy', tone: 'gold', size: 'small', width: 190, x: 358, y: 244 })),
  ...DAYS.map((words, index) =>
    dayTab(
      index + 1,
      { ...TAB, x: 108 + index * 168, y: 324 },
      tabFace(words, 'lilac', TAB.width),
      called(`cc_nodeClick${index + 1}`, tabFace(words, 'pink', TAB.width)),
    ),
  ),
  quest(1),
  quest(2),
  hidden(button('领 取', { name: 'buttonReward', width: 220, x: WIDTH / 2, y: 738 })),
]);
