/** A character in the lists from which the player calls one. The lists show her at two thirds of this size. */
import { adFlag, box, icon, image, kit, label, middle, sprite } from '../../kit';
import { characterFrames } from '../../ui/collect/characterFrames';

const SIZE = { width: 153, height: 285 };
const MARGIN = 8;
const FIGURE = SIZE.width - 2 * MARGIN;

export default box({ ...SIZE, ...middle }, [
  ...characterFrames({ ...SIZE, plate: 54 }),
  sprite(FIGURE, (FIGURE * 498) / 348, { name: 'spriteIcon', x: MARGIN, y: 22 }),
  label('', 'caption', FIGURE, {
    name: 'roleName',
    fontSize: 32,
    stroke: 7,
    x: MARGIN,
    y: SIZE.height - 59,
    height: 46,
  }),
  image(kit('card_ring'), { name: 'spriteFocus', ...SIZE }),
  adFlag(50, { name: 'advFlag', x: SIZE.width - 50, y: 4 }),
  image(icon('water'), { name: 'powerFlag', x: 4, y: 4, width: 46, height: 46 }),
]);
