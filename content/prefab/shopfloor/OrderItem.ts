/** A customer's order in the letter. */
import { box, group, icon, image, kit, label, panel, sprite, withScript } from '../../kit';

const SIZE = { width: 472, height: 116 };
/**
 * A picture and its number as two loose nodes, to be spread into the order. The number starts
 * where the picture ends: 366 + 36 = 402.
 */
const amount = (name: string, picture: string, y: number) => [
  image(icon(picture), { x: 366, y, width: 36, height: 36 }),
  label('', 'count', 48, { name, x: 402, y, height: 36, fontSize: 28, align: 'left' }),
];

/**
 * The layout starts empty. The amounts start at 366, so it has 246 of free width from 120.
 */
export default box(SIZE, [
  panel('row', { x: 14, y: 4, width: SIZE.width - 28, height: SIZE.height - 10 }),
  image(kit('doily'), { x: 17, y: 8, width: 98, height: 98 }),
  sprite(82, 82, { name: 'head', x: 25, y: 14 }),
  withScript(group({ name: 'layout', x: 120, y: 14 }), 'UIHVLayout', { align: 'head', space: 3 }),
  ...amount('price', 'coin', 18),
  ...amount('score', 'star', 60),
]);
