/** A part in the list of the makeup room: its picture on a card, and hidden marks that code shows as needed. */
import { adStrip, box, hidden, image, kit, middle, panel, sprite, TICK } from '../../kit';

const size = 110;
const card = { x: 4, y: 4, width: 102, height: 102 };

export default box({ width: size, height: size, ...middle }, [
  panel('card', card),
  sprite(90, 90, { name: 'icon', x: 10, y: 9 }),
  hidden(image(kit('sign_lock'), { name: 'lock', x: 74, y: 72, width: 32, height: 32 })),
  hidden(sprite(36, 36, { name: 'cost', x: 72, y: 70 })),
  adStrip('试用', 102, { name: 'adv', flagName: 'spriteAdFlag', textName: 'labelAdFlag', x: 4, y: 78 }),
  hidden(
    box({ name: 'used', width: size, height: size }, [
      image(kit('card_ring'), card),
      image(TICK, { x: 78, width: 32, height: 32 }),
    ]),
  ),
  // The tags lie over the frame of the chosen card.
  hidden(sprite(23, 23, { name: 'tag1', x: 6, y: 7 })),
  hidden(sprite(23, 23, { name: 'tag2', x: 6, y: 30 })),
  hidden(image(kit('flag_new'), { name: 'tuijian', x: 32, y: -1 })),
  hidden(image(kit('flag_free'), { name: 'stageFree', x: 32, y: -1 })),
]);
