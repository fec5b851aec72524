/** A character hands over the prize of a house's puzzle. */
import { button, image, kit, middle, paper, pictureBox, plate } from '../../kit';
import { figureOf } from '../../models/wardrobe/characters';

/**
 * The rays and the prize share the point 352, 308, so they have to move together. The buttons
 * cover 47 to 237 and 253 to 463, which leaves 47 free on both sides.
 */
export default paper({ width: 510, height: 600, close: 'buttonClose' }, [
  image(figureOf(1), { name: 'imgRole', x: 122, y: 258, width: 260, height: 372, ...middle }),
  plate('card', '这是揭开真相的\n礼物，快收下吧！', 256, 112, { x: 226, y: 44, style: 'body', wordWrap: true }),
  image(kit('rays'), { ...middle, x: 352, y: 308, width: 330, height: 330 }),
  pictureBox(210, 210, { name: 'spriteIcon', x: 352, y: 308, ...middle }),
  button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 190, x: 142, y: 522 }),
  button('领取', { name: 'buttonGetAdv', sign: 'video', width: 210, x: 358, y: 522 }),
]);
