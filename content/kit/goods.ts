/** What all shops are made of: the boutique, its shelves, and the card on which a thing is sold. */
import { middle, roundButton } from './buttons';
import { place } from './layout';
import { box, type Extra, hidden, image, label, sprite, type ViewNode, withScript } from './node';
import { type Frame, panel } from './pieces';
import { tones } from './theme/color';

/** The room that one card takes on a shelf. There are three side by side. */
const GOODS_CELL = { width: 166, height: 262 };
export const GOODS_CARD = { width: 156, height: 232 };
const COLUMNS = 3;
/** The cards stand on the board of the shelf at this height of their cell. */
const BOARD_Y = 240;
const PICTURE = 136;
/** The middle of a card's foot, where its button or its price is. */
export const GOODS_FOOT = { x: GOODS_CARD.width / 2, y: 196 };

interface GoodsCardOptions extends Extra {
  frame?: Frame;
  /** The line under the picture: an amount or a name. It is as wide as the card. */
  caption: ViewNode;
  /** Buttons, a price, stars or a ribbon, placed in the coordinates of the card. */
  over: readonly ViewNode[];
}

/** The list entry of a thing for sale. Code loads its picture into the node "cc_icon". */
export function goodsCard({ frame = 'card', caption, over, ...extra }: GoodsCardOptions): ViewNode {
  const standing = { x: GOODS_CELL.width / 2, y: BOARD_Y, anchorX: 0.5, anchorY: 1 };
  return box(GOODS_CELL, [
    panel(frame, { ...GOODS_CARD, ...standing, ...extra }, [
      image('res/ui/shop/niche.png', { x: 9, y: 9 }),
      sprite(PICTURE, PICTURE, { name: 'icon', x: (GOODS_CARD.width - PICTURE) / 2, y: 2 }),
      place(0, 132, caption),
      ...over,
    ]),
  ]);
}

/** The words that code shows in the foot of a card when the thing can no longer be bought. */
export const soldOut = (words: string, name: string): ViewNode =>
  hidden(
    label(words, 'buttonSmall', GOODS_CARD.width, {
      name,
      ...GOODS_FOOT,
      ...middle,
      fontSize: 26,
      strokeColor: tones.lilac.line,
    }),
  );

/** A recycling list of `goodsCard`s, with a board under each row. Two rows are visible. */
export function shelves(name: string, extra: Extra): ViewNode {
  const size = { width: COLUMNS * GOODS_CELL.width, height: 2 * GOODS_CELL.height };
  return withScript(box({ name, ...size, ...extra }, [box(size)]), 'ReuseScrollList', {
    vertical: true,
    eachCount: COLUMNS,
    itemWidth: GOODS_CELL.width,
    itemHeight: GOODS_CELL.height,
    sectionRes: 'res/ui/shop/shelf.png',
    sectionSpace: GOODS_CELL.height,
    sectionOffsetY: BOARD_Y - 10,
  });
}

const BOUTIQUE = { width: 548, height: 676 };

/**
 * A shop front with its name over the awning, and the button "cc_buttonClose". Its wall "cc_bgImage" may be made
 * taller. Put its `shelves` at x 25, y 124.
 */
export function boutique(title: string, inside: readonly ViewNode[]): ViewNode {
  const { width } = BOUTIQUE;
  return box({ name: 'bg', ...BOUTIQUE, ...middle, centerX: 0, centerY: 24 }, [
    image('res/ui/shop/wall.png', { name: 'bgImage' }),
    ...inside,
    image('res/ui/shop/awning.png', { x: -12, y: -96 }),
    label(title, 'title', 190, { x: width / 2, y: -14, ...middle, fontSize: 44 }),
    roundButton('close', { name: 'buttonClose', x: width - 26, y: 4 }),
  ]);
}
