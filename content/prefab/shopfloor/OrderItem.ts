/** A customer's order in the letter. */
import { box, group, icon, image, kit, label, panel, sprite, withScript } from '../../kit';

const SIZE = { width: 472, height: 116 };
const amount = (name: string, picture: string, y: number) => [
  image(icon(picture), { x: 376, y, width: 36, height: 36 }),
  label('', 'count', 48, { name, x: 412, y, height: 36, fontSize: 28, align: 'left' }),
];

export default box(SIZE, [
  panel('row', { x: 4, y: 4, width: SIZE.width - 8, height: SIZE.height - 10 }),
  image(kit('doily'), { x: 8, y: 8, width: 98, height: 98 }),
  sprite(82, 82, { name: 'head', x: 16, y: 14 }),
  withScript(group({ name: 'layout', x: 112, y: 14 }), 'UIHVLayout', { align: 'head', space: 3 }),
  ...amount('price', 'coin', 18),
  ...amount('score', 'star', 60),
]);
