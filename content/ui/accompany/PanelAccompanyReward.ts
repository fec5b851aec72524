/** The three suits of the companion games, with all of their parts. */
import { button, dialog, image, ofCard, panel, progress } from '../../kit';
import { partsOfSet } from '../../models/wardrobe/wardrobe';

const ROW = { width: 468, height: 190 };
const LEFT = 128;
const PART = 54;
const IN_LINE = 6;
/**
 * The first value completes the node names, as in barMaskSuitRuanXiao; the second picks the parts
 * and the posed picture. A changed name must also change in the code that looks up those nodes.
 */
const SUITS = [
  ['RuanXiao', 25],
  ['NRDT', 9],
  ['ZKHD', 8],
] as const;

/**
 * Fills lines of six from the left: the part at index 7 stands at x 128 + 54 = 182 and y 10 + 54 =
 * 64. Two lines end at y 118, above the bar at 138, so a suit of more than twelve parts would run
 * into it.
 */
const partsOf = (suit: (typeof SUITS)[number][1]) =>
  partsOfSet(suit).map((part, index) =>
    image(`res/icon/part/${part}.png`, {
      x: LEFT + (index % IN_LINE) * PART,
      y: 10 + Math.floor(index / IN_LINE) * PART,
      width: PART,
      height: PART,
    }),
  );

export default dialog({
  title: '陪伴奖励',
  width: 532,
  close: 'buttonClose',
  body: SUITS.map(([name, suit]) =>
    panel('card', ROW, [
      image(`res/icon/suitPosed/${suit}.png`, { x: 6, y: 8, width: 119, height: 170 }),
      ...partsOf(suit),
      progress(158, 'pink', { name: `barMaskSuit${name}`, countName: `labelSuitProgress${name}`, x: LEFT, y: 138 }),
      ofCard(
        ROW,
        button('查看套装', {
          name: `buttonDetailSuit${name}`,
          size: 'small',
          tone: 'lilac',
          width: 158,
          x: 376,
          y: 152,
        }),
      ),
    ]),
  ),
});
