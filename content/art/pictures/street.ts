/** The street: the flowers in the corners of its screen. */

import type { Picture } from '../picture';
import { flowerBank } from '../scenes/nature';
import { mirrored } from '../svg';

const pathOf = (name: string) => `res/ui/pnl_outside/${name}.png`;

const corner = (side: 'left' | 'right'): Picture => ({
  path: pathOf(`flowers_${side}`),
  width: 150,
  height: 120,
  draw: () => {
    const bank = flowerBank(side === 'left' ? 5 : 8, -20, 140, 110, 46);
    return side === 'left' ? bank : `<g transform="translate(150 0)">${mirrored(bank)}</g>`;
  },
});

export default [corner('left'), corner('right')];
