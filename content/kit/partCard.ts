/** The card of a part, for the lists of the wardrobe, the shops and the games. */
import { kit, TICK } from './buttons';
import { middleRow } from './layout';
import { asWideAsText, box, called, hidden, holding, image, label, type Sized, sprite, type ViewNode } from './node';
import { type Frame, panel, stars } from './pieces';

/** The node names of a price: its row, the icon of the currency, and the amount. */
interface PriceNames {
  row?: string;
  icon: string;
  count: string;
}

interface PartCardOptions extends Sized {
  frame?: Frame;
  icon?: string;
  stars?: string;
  /** Texts in the foot, by the names of their nodes. Code shows either one of them or the price. */
  words?: Readonly<Record<string, string>>;
  price?: PriceNames;
  /** The price before a sale, above the foot. Its amount has a child "line", which code makes as wide as the amount. */
  oldPrice?: PriceNames;
  /** The frame around the chosen card. `ticked` is the same with a tick. */
  selected?: string;
  ticked?: string;
  /** Marks in the top right corner: the part can still be won, or the player has it. */
  lock?: string;
  owned?: string;
  /** What else is on the card, in the coordinates of its cell. */
  over?: readonly ViewNode[];
}

/**
 * The list entry of a part, as large as the cell of its list. An option that names a node gives the card that node.
 * Code loads the icon, sets the stars, and shows the frames and marks, which are hidden at first.
 */
export function partCard({
  frame = 'card',
  icon = 'icon',
  stars: starsName,
  words = {},
  price,
  oldPrice,
  selected,
  ticked,
  lock,
  owned,
  over = [],
  ...extra
}: PartCardOptions): ViewNode {
  const { width, height } = extra;
  const card = { x: 3, y: 3, width: width - 6, height: height - 8 };

  const lineHeight = Math.round(Math.min(width * 0.2, 28));
  const hasFoot = price !== undefined || Object.keys(words).length > 0;
  const footY = card.y + card.height - lineHeight - 8;
  const oldPriceY = footY - lineHeight + 2;
  const starSize = Math.round(width * 0.15);
  const aboveFoot = hasFoot ? footY : height - 10;
  const starY = (oldPrice ? oldPriceY : aboveFoot) - starSize - 1;
  const iconSize = Math.min(card.width - 12, Math.round(starY + starSize * 0.3 - card.y - 4));

  const cornerSize = Math.round(width * 0.27);
  const corner = { x: width - cornerSize, y: 0, width: cornerSize, height: cornerSize };
  const ring = image(kit('card_ring'), card);
  const tick = image(TICK, corner);

  const foot = [
    image(kit('card_foot'), { x: card.x + 7, y: footY, width: card.width - 14, height: lineHeight }),
    ...Object.entries(words).map(([name, text]) =>
      label(text, 'count', card.width - 20, {
        name,
        x: card.x + 10,
        y: footY,
        height: lineHeight,
        fontSize: Math.round(lineHeight * 0.78),
      }),
    ),
  ];
  return box(extra, [
    panel(frame, card),
    sprite(iconSize, iconSize, { name: icon, x: (width - iconSize) / 2, y: card.y + 4 }),
    starsName && stars(starsName, starSize, { x: width / 2, y: starY }),
    ...(hasFoot ? foot : []),
    price && priceRow(price, width / 2, footY, lineHeight),
    oldPrice && priceRow(oldPrice, width / 2, oldPriceY, lineHeight - 4, true),
    selected && hidden(box({ name: selected, width, height }, [ring])),
    ticked && hidden(box({ name: ticked, width, height }, [ring, tick])),
    lock && hidden(image(kit('card_lock'), { name: lock, ...corner })),
    owned && hidden(image(TICK, { name: owned, ...corner })),
    ...over,
  ]);
}

/** A price that stays in the middle, however long its amount is. */
function priceRow({ row, icon, count }: PriceNames, x: number, y: number, height: number, isOld = false): ViewNode {
  const fontSize = Math.round(height * 0.85);
  const amount = label('0000', 'count', height * 2.4, { name: count, height, fontSize, align: 'left' });
  const strike = called('line', image(kit('card_strike'), { y: height / 2 - 2, width: 40, height: 4 }));
  const free = asWideAsText(amount, height * 3);
  return middleRow({ name: row, gap: 2, x, y, alpha: isOld ? 0.8 : undefined }, [
    sprite(height, height, { name: icon }),
    isOld ? holding(free, [strike]) : free,
  ]);
}
