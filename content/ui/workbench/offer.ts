/** A character on the left says something about the thing on the right. */
import { image, kit, label, middle, panel, pictureBox, type ViewNode } from '../../kit';

export const SIZE = { width: 500, height: 600 };

export const speaker = (words: string): ViewNode[] => [
  pictureBox(250, 360, { name: 'imageRole', x: 120, y: 290, ...middle }),
  panel('card', { x: 214, y: 70, width: 258, height: 146 }, [
    label(words, 'body', 230, { x: 14, y: 12, height: 122, wordWrap: true }),
  ]),
  image(kit('shine'), { x: 346, y: 346, width: 250, height: 236, ...middle }),
  pictureBox(190, 190, { name: 'spritePart', x: 346, y: 346, ...middle }),
];
