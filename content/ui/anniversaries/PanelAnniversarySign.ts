/** The presents of the first anniversary for continued playing. Code shows one or two of the four buttons. */
import {
  box,
  button,
  called,
  change,
  hidden,
  holding,
  image,
  kit,
  label,
  list,
  middle,
  middleRow,
  panel,
  paper,
  priced,
  ribbon,
  sizeOf,
} from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';
import presentItem from '../../prefab/anniversaries/AnniversarySignItem';
import { BESIDE, chipRow, dayTab } from './days';

const WIDTH = 552;
/**
 * The line breaks set the words upright, so that they fit the narrow tab.
 */
const DAYS = ['第\n一\n天', '第\n二\n天', '第\n三\n天'];
const CELL = sizeOf(presentItem);
/**
 * Two buttons with the gap of 16 take 440 of the 552, so the pair that can be shown together fits.
 * Three would take 668 and run over both edges.
 */
const BUTTON = 212;
/**
 * The tabs follow each other in steps of 122, which leaves 8 between them. A taller tab needs a
 * larger step.
 */
const TAB = { width: 68, height: 114 };

/** The text runs from top to bottom, one character per line. */
const dayFace = (words: string, frame: 'card' | 'card_pink') =>
  box(TAB, [
    // A frame of this width needs no stretching.
    panel(frame, { x: 4, width: 60, height: TAB.height }),
    change(label(words, 'name', 50, { x: 9, y: 2, height: 106, fontSize: 24, wordWrap: true }), { leading: 3 }),
  ]);

/**
 * The chip row has as many places as the text asks for, so the two fours must change together: 4
 * places of 70 + 6 take 304 and end at x 198 + 304 = 502, inside the paper. The three marks share
 * the name nodeClick, so their parents, buttonType1 to buttonType3, tell them apart. The list
 * shows two lines of three presents. In the row at the foot the four choices start hidden, and the
 * time belongs to the waiting button, so it appears and disappears with it.
 */
export default paper({ width: WIDTH, height: 812, close: 'buttonClose' }, [
  ribbon('在线福利', { top: -26 }),
  image(kit('shine'), { x: 102, y: 170, width: 200, height: 200, ...middle }),
  image(largeFigureOf(21), { x: 24, y: 56, width: 158, height: 226 }),
  label('限时：2021.9.29--2021.10.17', 'note', 320, { x: BESIDE, y: 60, height: 30, align: 'left' }),
  label('集齐4枚碎片，\n邹凇怡就来和你做伴！', 'body', 320, {
    x: BESIDE,
    y: 98,
    height: 76,
    align: 'left',
    wordWrap: true,
    fontSize: 23,
  }),
  chipRow('zou_son_yi_chip', 4, 70, 190),
  ...DAYS.map((words, index) =>
    dayTab(
      index + 1,
      { ...TAB, x: 60, y: 356 + index * 122 },
      dayFace(words, 'card'),
      called('nodeClick', dayFace(words, 'card_pink')),
    ),
  ),
  list('listItem', 2 * CELL.height, { cell: CELL, columns: 3, x: 106, y: 300 }),
  middleRow({ name: 'layout', gap: 16, x: WIDTH / 2, y: 680 }, [
    hidden(
      holding(button('稍等一会儿', { name: 'buttonWait', textName: 'labelWite', tone: 'lilac', width: BUTTON }), [
        label('00:00', 'count', BUTTON, { name: 'labelWiteTime', y: 68, height: 30 }),
      ]),
    ),
    hidden(button('领取', { name: 'buttonReward', width: BUTTON })),
    hidden(priced('全部领取', '20钻', { name: 'buttonReceive', width: BUTTON })),
    hidden(button('全部领取', { name: 'buttonAdvContract', sign: 'video', width: BUTTON })),
  ]),
]);
