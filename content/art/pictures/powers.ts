/** The wings of the spirits of fire and water. Effects show them. */
import type { Picture } from '../picture';
import { at, disc, down, each, line, mirrored, path, round } from '../svg';

const SIZE = 384;
const wings = (name: string, side: string): Picture => ({
  path: `res/effect/${name}.png`,
  width: SIZE,
  height: SIZE,
  in3D: true,
  isSoft: true,
  draw: () => at(SIZE / 2, SIZE * 0.56, SIZE / 200, 0, mirrored(side), side),
});

/** Feathers that spread from the shoulder: the angle and the length of each, from the highest to the lowest. */
const FEATHERS = [
  [16, 0.78],
  [29, 0.94],
  [42, 1],
  [55, 0.97],
  [68, 0.88],
  [82, 0.76],
  [97, 0.62],
  [114, 0.47],
] as const;
const fan = (feather: (index: number) => string) =>
  each(FEATHERS, ([angle, length], index) => at(5, 0, length, angle, feather(index)));

const FLAME = 'M0,0 C-13,-22 -14,-56 -3,-98 C-1,-84 5,-78 9,-88 C21,-56 15,-22 0,0Z';
const INNER_FLAME = 'M0,-6 C-7,-24 -7,-46 0,-72 C8,-48 8,-24 0,-6Z';
const fireWing =
  fan(() => path(FLAME, { fill: down('#ffd25c/.9', '#ff8a4c', '#f0508a'), stroke: '#fff3c0', 'stroke-width': 1.4 })) +
  fan(() => path(INNER_FLAME, { fill: down('#fff6c8/.95', '#ffc85c/.6') }));

const FIN = 'M0,0 C-17,-26 -15,-70 0,-94 C15,-70 17,-26 0,0Z';
const waterWing =
  fan(() =>
    path(FIN, { fill: down('#e8fffc/.9', '#8ceaf4/.85', '#6aa8f8/.75'), stroke: '#ffffff', 'stroke-width': 1.6 }),
  ) +
  fan(() => line('M0,-8 C-3,-36 -2,-60 0,-80', '#fff', 1.6, { opacity: 0.8 })) +
  fan((index) => disc(index % 2 ? 6 : -5, -99, 3.4, { fill: round(['#fff', '#b8f4ff']) }));

export default [wings('wings_fire', fireWing), wings('wings_water', waterWing)];
