/** The doll's head, for hairstyles and for the portrait. */
import type { Tone } from '../../kit/theme/color';
import { pale, rich } from '../motifs';
import { down, each, line, oval, path } from '../svg';

export const backHair = (a: Tone) =>
  path(
    'M0,-46 C-34,-46 -42,-16 -38,8 C-36,26 -47,32 -41,44 C-30,49 -18,46 -12,40 H12 C18,46 30,49 41,44 C47,32 36,26 38,8 C42,-16 34,-46 0,-46Z',
    { fill: rich(a) },
  );
export const frontHair = (a: Tone) =>
  path(
    'M-37,12 C-44,-30 -26,-46 0,-46 C26,-46 44,-30 37,12 C31,10 27,2 25,-8 C14,-3 5,-12 2,-21 C-4,-5 -18,-2 -25,-8 C-27,4 -31,10 -37,12Z',
    { fill: pale(a) },
  ) + line('M-25,-25 Q0,-37 25,-25', '#fff', 5, { opacity: 0.7 });

export const face = () =>
  path('M-27,-6 C-28,20 -14,34 0,34 C14,34 28,20 27,-6Z', { fill: '#ffe6d8' }) +
  each(
    [-12, 12],
    (x) =>
      oval(x, 8, 5.6, 7.4, { fill: down('#4b3a9c', '#7fb4ff') }) +
      oval(x - 1.8, 5, 2, 2.4, { fill: '#fff' }) +
      line(`M${x - 8},4 Q${x},-4 ${x + 8},3`, '#5d2a4e', 3) +
      oval(x * 1.5, 18, 5, 3, { fill: '#ffb0b8' }),
  ) +
  line('M-5,22 Q0,27 5,22', '#d8485f', 3);
