/** What brushes stamp, always in white, and how the tools for the doll's face look in the hand. */
import { own } from '../items/own';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { disc, round } from '../svg';

/** A round stamp, defined by its opacities from the middle to the edge. */
export const roundStamp = (path: string, size: number, opacities: readonly number[]): Picture => ({
  path,
  width: size,
  height: size,
  draw: () => disc(size / 2, size / 2, size / 2, { fill: round(opacities.map((opacity) => `#fff/${opacity}`)) }),
});
const stamp = (name: string, size: number, opacities: readonly number[]) =>
  roundStamp(`res/paint/paint_brush/${name}.png`, size, opacities);
/** A soft stamp is like a breath of powder. */
const soft = [1, 0.96, 0.84, 0.66, 0.45, 0.25, 0.1, 0.02, 0];
/** A firm stamp is even, up to a rim that only smooths the edge. */
const firm = [...Array<number>(15).fill(1), 0];

export default [
  stamp('brush01', 256, soft),
  stamp('brush02', 128, firm),
  stamp('face_fine', 28, firm),
  stamp('face_small', 44, soft),
  stamp('face_large', 96, soft),
  sticker('res/icon/brush/spray.png', own('brush', 'pink', 'gold')),
  sticker('res/icon/brush/brows.png', own('brush', 'peach', 'rose')),
  sticker('res/icon/brush/lashes.png', own('brush', 'lilac', 'pink')),
  sticker('res/icon/brush/shadow.png', own('brush', 'lilac', 'gold')),
  sticker('res/icon/brush/blush.png', own('brush', 'pink')),
  sticker('res/icon/brush/lipstick.png', own('lipstick', 'rose')),
] satisfies Picture[];
