/** A character in the lists from which the player calls one. The lists show it at two thirds of this size. */
import { adFlag, box, icon, image, kit, label, middle, panel, sprite } from '../../kit';
import { text } from '../../kit/theme/text';

const SIZE = { width: 153, height: 285 };
const MARGIN = 8;
const FIGURE = SIZE.width - 2 * MARGIN;
const NAME = { ...text.caption, fontSize: 32, stroke: 7 };

/** The name has an outline in the colour of its plate. */
const plate = (tone: 'sky' | 'pink') =>
  image(kit(`flag_${tone}`), { x: 5, y: SIZE.height - 62, width: SIZE.width - 10, height: 54 });

export default box({ ...SIZE, ...middle }, [
  panel('card_sky', { name: 'spriteBoderDoll', ...SIZE }, [plate('sky')]),
  panel('card_pink', { name: 'spriteBoderHuman', ...SIZE }, [plate('pink')]),
  sprite(FIGURE, (FIGURE * 498) / 348, { name: 'spriteIcon', x: MARGIN, y: 22 }),
  label('', 'caption', SIZE.width, { name: 'roleName', style: NAME, y: SIZE.height - 59, height: 46 }),
  image(kit('card_ring'), { name: 'spriteFocus', ...SIZE }),
  adFlag(50, { name: 'advFlag', x: SIZE.width - 50, y: 4 }),
  image(icon('water'), { name: 'powerFlag', x: 4, y: 4, width: 46, height: 46 }),
]);
