/** A part in the editor of the doll's room. */
import { adStrip, box, hidden, image, kit, label, middleRow, panel, sprite, TICK } from '../../kit';

const CELL = 112;
const card = { x: 4, y: 3, width: CELL - 8, height: CELL - 8 };
/**
 * The price and the strip for an ad both start at this height, so only one of them can be seen
 * properly at a time.
 */
const FOOT = { x: 10, y: 76, height: 28 };

/**
 * The price and the ring with the tick start hidden, but the strip for an ad does not: code has to
 * hide it on a part that needs no ad. The ring comes last, so it lies over the rest.
 */
export default box({ width: CELL, height: CELL }, [
  panel('card', card),
  sprite(88, 88, { name: 'icon', x: 12, y: 6 }),
  hidden(
    box({ name: 'nodeCost', width: CELL, height: CELL }, [
      image(kit('card_foot'), { ...FOOT, width: CELL - 20 }),
      middleRow({ gap: 2, x: CELL / 2, y: FOOT.y }, [
        sprite(28, 28, { name: 'costIcon' }),
        label('00', 'count', 34, { name: 'costCount', height: 28, fontSize: 21 }),
      ]),
    ]),
  ),
  adStrip('试用', CELL - 12, { name: 'nodeAdv', x: 6, y: FOOT.y }),
  hidden(
    box({ name: 'spriteUsed', width: CELL, height: CELL }, [image(kit('card_ring'), card), image(TICK, { x: 76 })]),
  ),
]);
