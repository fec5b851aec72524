/** A character who may get the deer. */
import { box, icon, image, kit, label, sprite } from '../../kit';
import { characterFrames } from '../../ui/collect/characterFrames';

const SIZE = { width: 116, height: 178 };

/**
 * The frames come first because everything else lies on them. The ring has the full size and
 * follows the picture and the name, while the deer's head and the lock come after it and stay
 * visible on a chosen card.
 */
export default box(SIZE, [
  ...characterFrames({ ...SIZE, plate: 38 }),
  sprite(92, 132, { name: 'spriteIcon', x: 12, y: 12 }),
  label('', 'caption', SIZE.width, { name: 'roleName', fontSize: 21, y: 135, height: 32 }),
  image(kit('card_ring'), { name: 'spriteFocus', ...SIZE }),
  image('res/icon/pet/1_head.png', { name: 'owned', x: 66, y: -4, width: 50, height: 50 }),
  image(icon('locked'), { name: 'lockFlag', x: 4, y: 4, width: 36, height: 36 }),
  box({ name: 'testFlag', width: 100, height: 30, x: 8, y: 108 }, [
    label('', 'note', 100, { name: 'labelTest', height: 30 }),
  ]),
]);
