/** What flies around the figures: the sign of each element, and the magic of the rarer cards. */

import { inCircle } from '../../art/arranged';
import { heart, star, star4 } from '../../art/motifs';
import { at, blur, disc, down, group, line, oval, path, ring, round, times } from '../../art/svg';
import { dice } from '../../models/shape/numbers';
import type { Element } from '../cards';
import { light, type Space } from './space';

type Particle = (index: number) => string;

const leaf = 'M0,-30 C20,-16 20,14 0,30 C-20,14 -20,-16 0,-30Z';
/** Each is drawn around 0, 0 in a box of 60. */
const particles: Readonly<Record<Element, Particle>> = {
  petals: (index) =>
    path('M0,-26 C22,-22 26,10 0,28 C-26,10 -22,-22 0,-26Z', {
      fill: down('#fff2f7', ['#ff9cc4', '#ffb9d4', '#ff8fb0'][index % 3]!),
    }),
  water: () =>
    disc(0, 0, 22, { fill: '#d8f6ff', 'fill-opacity': 0.4, stroke: '#fff', 'stroke-width': 4 }) +
    oval(-8, -9, 6, 4, { fill: '#fff' }),
  fire: (index) =>
    light(0, 0, 30, '#ffc46a', 0.9) +
    path('M0,-24 C4,-8 16,-2 12,12 C8,24 -10,24 -12,10 C-14,0 -4,-6 0,-24Z', {
      fill: down('#fff6b0', index % 2 ? '#ff9a5c' : '#ffc04a'),
    }),
  ice: () => inCircle(6, () => line('M0,0 V-26 M0,-15 L-7,-21 M0,-15 L7,-21', '#fff', 5)),
  wind: (index) => path(leaf, { fill: down('#eaffc4', ['#7fd69a', '#a6e08a', '#5cc4a0'][index % 3]!) }),
  light: (index) =>
    light(0, 0, 30, '#fff2b0', 0.9) +
    (index % 2 ? heart(0, 0, 30, { fill: '#fff', opacity: 0.95 }) : disc(0, 0, 8, { fill: '#fff' })),
  stars: (index) =>
    index % 2 ? star(0, 0, 40, { fill: '#fff2a8', stroke: '#fff', 'stroke-width': 8 }) : star4(0, 0, 60),
  thunder: (index) =>
    index % 2
      ? star4(0, 0, 48)
      : path('M4,-28 L-14,4 L-2,3 L-6,28 L14,-6 L2,-5Z', {
          fill: '#ffe98a',
          stroke: '#fff',
          'stroke-width': 4,
          'stroke-linejoin': 'round',
        }),
};

/** A swirl of the element along both sides of the figure. The closest ones are large and blurred. */
export function swirl(element: Element, count: number, { width, ground, seed }: Space): string {
  const roll = dice(seed * 53 + 11);
  return times(count, (index) => {
    const isLeft = index % 2 === 0;
    const y = 34 + ((index + roll()) / count) * (ground - 40);
    // They stay away from her face, which is in the middle of the top half.
    const reach = width * (y > ground * 0.6 ? 0.3 : 0.17);
    const x = isLeft ? roll() * reach : width - roll() * reach;
    const isNear = index % 5 === 4;
    const size = isNear ? 0.7 + roll() * 0.3 : 0.2 + roll() * 0.26;
    const one = at(x, y, size, roll() * 360, particles[element](index));
    return isNear ? group({ filter: blur(2.2), opacity: 0.8 }, one) : one;
  });
}

/** Rays of light behind a rare figure. */
export const rays = (x: number, y: number, r: number, color: string) =>
  at(
    x,
    y,
    1,
    7,
    inCircle(16, () => path(`M0,0 L${-r * 0.07},${-r} H${r * 0.07}Z`, { fill: down(`${color}/0`, `${color}/.5`) })),
  );

/** A magic circle behind the rarest. */
export const circle = (x: number, y: number, r: number, color: string) =>
  at(
    x,
    y,
    r / 100,
    0,
    disc(0, 0, 100, {
      fill: round([`${color}/.1`, `${color}/.1`, `${color}/.45`]),
      stroke: '#fff',
      'stroke-width': 3,
    }),
    ring(0, 0, 88, '#fff', 1.4),
    ring(0, 0, 62, '#fff', 1.4, { 'stroke-dasharray': '3 5' }),
    inCircle(8, () => line('M0,0 C-26,-30 -26,-62 0,-88 C26,-62 26,-30 0,0Z', '#fff', 1.3, { opacity: 0.75 })),
    inCircle(12, (index) => (index % 2 ? disc(0, -94, 2.4, { fill: '#fff' }) : star4(0, -94, 15))),
  );
