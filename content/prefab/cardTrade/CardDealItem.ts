/** A card that is traded, with the marks for its places: the trader's cards, the player's cards, and the offer. */
import { box, cardFace, cardHeight, hidden, image, kit, middle, plate, TICK } from '../../kit';

/** A cell of a list, and what is below the cards of the trader. */
export const TRADED = { width: 166, height: 236, tip: 42 };
const WIDTH = 146;
const HEIGHT = cardHeight(WIDTH);
const MIDDLE = { x: TRADED.width / 2, y: 16 + HEIGHT / 2 };
/** In the offer the cards are small, but the mark must not be. */
const CROSS = { reach: 108, size: 84 };

export default box({ width: TRADED.width, height: TRADED.height }, [
  cardFace({ name: 'boxMyCard1', width: WIDTH, ...middle, ...MIDDLE }),
  hidden(image('res/ui/pnl_card_deal_operation/charm.png', { name: 'nodeTarget', ...middle, x: MIDDLE.x, y: 174 })),
  hidden(
    box({ name: 'spriteSelected', width: TRADED.width, height: TRADED.height }, [
      image(kit('card_ring'), { x: MIDDLE.x - WIDTH / 2 - 5, y: 11, width: WIDTH + 10, height: HEIGHT + 10 }),
      image(TICK, { x: 106, y: 4, width: 60, height: 60 }),
    ]),
  ),
  hidden(
    plate('pill', '我没有', TRADED.width - 28, 36, {
      name: 'nodeOwnTips',
      x: 14,
      y: TRADED.height - 2,
      textName: 'labelOwnTips',
      fontSize: 20,
    }),
  ),
  hidden(
    box({ name: 'nodeDelete', width: CROSS.reach, height: CROSS.reach, ...middle, x: 116, y: 50 }, [
      image(kit('round_close'), { x: 18, y: 4, width: CROSS.size, height: CROSS.size }),
    ]),
  ),
]);
