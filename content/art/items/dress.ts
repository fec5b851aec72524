/** Dresses: one bodice, three skirts. */
import { namesOf } from '../../pipeline/namesOf';
import { bow, pale } from '../motifs';
import { box, down, each, line, oval, path } from '../svg';
import type { Toned } from './drawn';

const skirts = {
  petal: (a, b) =>
    path(
      'M-15,-8 H15 C28,10 40,26 46,38 Q34,46 23,40 Q11,48 0,41 Q-11,48 -23,40 Q-34,46 -46,38 C-40,26 -28,10 -15,-8Z',
      { fill: b.light },
    ) +
    each([-58, -30, 0, 30, 58], (turn) =>
      path('M0,0 C-13,10 -14,30 0,42 C14,30 13,10 0,0Z', {
        transform: `translate(0 -10) rotate(${-turn * 0.72})`,
        fill: down(a.deep, a.main, a.light),
        stroke: a.deep,
        'stroke-width': 1.2,
      }),
    ),
  bell: (a, b) =>
    path('M-14,-8 H14 C30,2 44,18 46,36 H-46 C-44,18 -30,2 -14,-8Z', { fill: down(a.main, a.light) }) +
    each([-38, -23, -8, 8, 23, 38], (x) => oval(x, 37, 8.6, 7, { fill: b.light })) +
    path('M-44,30 H44', { stroke: b.main, 'stroke-width': 4 }),
  gown: (a, b) =>
    path('M-14,-8 H14 C24,12 34,30 38,46 H-38 C-34,30 -24,12 -14,-8Z', { fill: down(b.light, '#fff') }) +
    path(
      'M-14,-8 H-2 C-8,14 -16,32 -20,46 H-40 C-34,28 -24,12 -14,-8Z M14,-8 H2 C8,14 16,32 20,46 H40 C34,28 24,12 14,-8Z',
      { fill: down(a.deep, a.main) },
    ) +
    each([8, 24, 38], (y) => line(`M${-y * 0.42 - 3},${y} Q0,${y + 7} ${y * 0.42 + 3},${y}`, b.main, 2.5)),
} satisfies Record<string, Toned>;
export type Skirt = keyof typeof skirts;
export const skirtNames = namesOf(skirts);

export const dress =
  (skirt: Skirt): Toned =>
  (a, b) =>
    skirts[skirt](a, b) +
    each([-21, 21], (x) => oval(x, -34, 9, 8, { fill: a.light })) +
    path('M-20,-38 Q-10,-46 0,-35 Q10,-46 20,-38 C19,-24 16,-16 14,-6 H-14 C-16,-16 -19,-24 -20,-38Z', {
      fill: pale(a),
    }) +
    path('M0,-32 V-10', { stroke: b.light, 'stroke-width': 2.5, 'stroke-dasharray': '3 3' }) +
    box(-15, -11, 30, 6, 3, { fill: b.main }) +
    bow(0, -7, 24, b);
