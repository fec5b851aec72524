/** An entry of the card book: cards that belong on one picture, their names, and the reward for all of them. */
import { GROUP_CELL } from '../../cards/bookCells';
import { GROUP_PICTURE } from '../../cards/groups';
import { FIGURE } from '../../cards/looks';
import { box, button, called, hidden, image, label, middle, panel, row, sprite, TICK, type ViewNode } from '../../kit';

/**
 * These numbers become the endings of the node names, from spriteCardDrawing1 to
 * spriteCardDrawing5, and likewise for the names and the debug buttons. They count from 1, while
 * the slices that divide them into rows count from 0.
 */
const PLACES = [1, 2, 3, 4, 5];
const left = (GROUP_CELL.width - GROUP_PICTURE.width) / 2;
const TOP = 42;
/**
 * Three names side by side take 3 * 164 = 492. The picture must be at least that wide, or the gap
 * between the names becomes negative and they overlap.
 */
const NAME = { width: 164, height: 34 };
const REWARD = 88;

/**
 * No position is given here, so the five drawings share one starting point until something places
 * them.
 */
const drawing = (place: number) => sprite(FIGURE.width, FIGURE.height, { name: `spriteCardDrawing${place}` });
const nameOf = (place: number) =>
  panel('pill', { name: `spriteCardName${place}`, ...NAME }, [
    called('labelCardName', label('', 'note', NAME.width - 4, { x: 2, y: 2, height: NAME.height - 6, fontSize: 20 })),
  ]);

/** The names are in two rows. */
const namesFrom = (from: number, to: number) =>
  row(
    {
      x: left + (from ? NAME.width / 2 : 0),
      y: TOP + GROUP_PICTURE.height + 8 + (from ? NAME.height : 0),
      gap: (GROUP_PICTURE.width - 3 * NAME.width) / 2,
    },
    PLACES.slice(from, to).map(nameOf),
  );

/** One of the three kinds of rewards. Code shows one of them. */
const kind = (number: number, picture: ViewNode) =>
  hidden(box({ name: `boxReward${number}`, width: REWARD, height: REWARD }, [picture]));
/**
 * The present turns and scales around its middle at 44, 44. The count is outside the three kinds,
 * so it serves whichever is shown, and the tick is outside the inner box, so changes to the
 * present leave it alone.
 */
const reward = box(
  { name: 'buttonCollectionReward', width: REWARD, height: REWARD, x: GROUP_CELL.width - REWARD - 8, y: 20 },
  [
    box({ name: 'spriteCollectionReward', width: REWARD, height: REWARD, ...middle, x: REWARD / 2, y: REWARD / 2 }, [
      image('res/ui/card/present.png'),
      kind(1, sprite(50, 50, { name: 'spriteCurrency', x: 19, y: 12 })),
      kind(2, sprite(50, 50, { name: 'spriteLittleIcon', x: 19, y: 12 })),
      kind(3, sprite(40, 54, { name: 'spriteCardDrawIcon', x: 24, y: 10 })),
      label('', 'caption', REWARD, { name: 'rewardCount', y: 58, height: 26 }),
    ]),
    hidden(image(TICK, { name: 'spriteRewardGot', x: 46, y: 44, width: 44, height: 44 })),
  ],
);

/**
 * The buttons stand 104 apart and are 100 wide, which leaves 4 between them: the first is at 58,
 * the fifth at 474. One hidden box holds them all, so they appear together.
 */
const debug = hidden(
  box({ name: 'boxDebug', width: GROUP_CELL.width, height: 60, y: 40 }, [
    ...PLACES.map((place) =>
      button(`调整层级${place}`, {
        name: `buttonShowDrawing${place}`,
        size: 'small',
        tone: 'lilac',
        width: 100,
        x: place * 104 - 46,
        y: 30,
      }),
    ),
    button('调整层级', { name: 'buttonChangeZOrder', size: 'small', tone: 'lilac', x: 80, y: 92 }),
    button('打印位置信息', { name: 'buttonDebugConsole', size: 'small', tone: 'lilac', x: 240, y: 92 }),
  ]),
);

/**
 * The frame comes after the drawings and reaches 4 beyond the picture on each side, so it covers
 * their edges. The first call of namesFrom takes names 1 to 3, the second 4 and 5, which begin
 * half a name (82) further right and one name (34) lower.
 */
export default box(GROUP_CELL, [
  panel('card_pink', {
    x: left - 10,
    y: TOP - 10,
    width: GROUP_PICTURE.width + 20,
    height: GROUP_CELL.height - TOP + 4,
  }),
  box({ name: 'spriteCardGroupBg', ...GROUP_PICTURE, x: left, y: TOP }, PLACES.map(drawing)),
  image('res/ui/card/group_box.png', {
    name: 'imageGroupBox',
    x: left - 4,
    y: TOP - 4,
    width: GROUP_PICTURE.width + 8,
    height: GROUP_PICTURE.height + 8,
  }),
  sprite(220, 56, { name: 'spriteGroupName', x: (GROUP_CELL.width - 220) / 2 }),
  namesFrom(0, 3),
  namesFrom(3, 5),
  reward,
  debug,
]);
