/** A character on the left says something about the thing on the right. */
import { image, kit, middle, pictureBox, plate, type ViewNode } from '../../kit';

export const SIZE = { width: 500, height: 600 };

export const speaker = (words: string): ViewNode[] => [
  pictureBox(250, 360, { name: 'imageRole', x: 120, y: 290, ...middle }),
  plate('card', words, 258, 146, { x: 214, y: 70, style: 'body', wordWrap: true }),
  image(kit('shine'), { x: 346, y: 346, width: 250, height: 236, ...middle }),
  pictureBox(190, 190, { name: 'spritePart', x: 346, y: 346, ...middle }),
];
