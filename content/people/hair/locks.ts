/** Hair is built from locks. All locks of a piece share one colour gradient, so they melt together at their roots. */

import type { Point } from '../../../src/tables/types';
import { edged } from '../../art/motifs';
import { at, downFrom, each, group, oval, round, times } from '../../art/svg';
import { mix, type Tone } from '../../kit/theme/color';
import { beside, fill, inside, line, pointsOf, stroke, textOf } from '../pen';

/** The points of a lock, from its root to its tip, and its width. */
export type Lock = readonly [through: string, width: number];

export interface Bunch {
  /** The heights between which the colour changes from the roots to the tips. */
  readonly from: number;
  readonly to: number;
  /** Where each lock is widest, and how blunt its tip is. */
  readonly belly?: number;
  readonly blunt?: number;
  readonly root?: number;
  /** Hair behind the neck is in the shade of the head. */
  readonly isShaded?: boolean;
  /** The fraction of the way at which a gloss crosses each lock. */
  readonly glossAt?: number;
}

export const shapeOf = ([through, width]: Lock, { belly = 0.55, blunt = 2.2, root = 0 }: Partial<Bunch>) =>
  stroke(through, width, { belly, blunt, root });

export const flipped = ([through, width]: Lock): Lock => [
  textOf(pointsOf(through).map(([x, y]): Point => [-x, y])),
  width,
];
/** The locks of the right side on both sides, in the same order from back to front. */
export const paired = (...right: Lock[]) => right.flatMap((lock) => [flipped(lock), lock]);

/** A part of a lock's line, moved sideways. */
function stretch(through: string, from: number, to: number, shift: number): string {
  const points = pointsOf(through);
  return textOf(Array.from({ length: 9 }, (_, step) => beside(points, from + ((to - from) * step) / 8, shift)));
}

export const glossColor = (tone: Tone) => mix(tone.light, '#ffffff', 0.45);

/** Draws the locks from back to front. */
export function bunch(tone: Tone, style: Bunch, locks: readonly Lock[]): string {
  const { from, to, isShaded = false, glossAt } = style;
  const sunny = mix(tone.main, tone.light, 0.4);
  const dusky = mix(tone.main, tone.deep, 0.5);
  const paint = isShaded
    ? downFrom(from, to, tone.main, tone.deep, dusky, tone.main, sunny)
    : downFrom(from, to, sunny, tone.main, tone.main, dusky);
  const ink = downFrom(from, from + 55, `${tone.line}/${isShaded ? 1 : 0}`, `${tone.line}/.9`);
  return each(locks, (lock) => {
    const [through, width] = lock;
    const shape = shapeOf(lock, style);
    const outwards = pointsOf(through).at(-2)![0] < 0 ? -1 : 1;
    const streak = (start: number, end: number, shift: number, size: number) =>
      stroke(stretch(through, start, end, shift * width * outwards), size * width);
    const gloss = (middle: number) =>
      times(3, (index) => {
        const reach = index === 1 ? 0.085 : 0.05;
        return fill(streak(middle - reach, middle + reach, (index - 1) * 0.18, 0.14), glossColor(tone), 0.85);
      });
    return (
      fill(shape, paint) +
      inside(
        shape,
        fill(streak(0.15, 1, -0.36, 0.4), tone.deep, 0.42),
        fill(streak(0.35, 0.92, 0.14, 0.24), tone.light, 0.36),
        fill(streak(0.3, 0.9, -0.06, 0.035), tone.line, 0.28),
        glossAt === undefined ? '' : gloss(glossAt),
      ) +
      line(shape, ink, 1.1)
    );
  });
}

/** A ball of wound hair. */
export function bun(tone: Tone, x: number, y: number, radius: number, turn = 0): string {
  const paint = round([tone.light, tone.main, tone.deep], 0.42, 0.3, 0.8);
  const windings = ['-22,8 -14,-12 6,-23', '-14,19 -3,-4 19,-14', '-2,24 9,8 24,1'];
  return at(
    x,
    y,
    radius / 25,
    turn,
    oval(0, 0, 25, 24, { fill: paint, ...edged(tone, 1.4) }),
    each(windings, (through) => fill(stroke(through, 5), tone.deep, 0.5) + fill(stroke(through, 1.2), tone.line, 0.7)),
    fill(stroke('-12,-2 -5,-11 5,-16', 3.4), glossColor(tone), 0.9),
  );
}

/** A plait that hangs down from 0, 0. `end` is tied around it above the last tuft. */
export function plait(tone: Tone, end: (x: number, y: number) => string): string {
  const links = 5;
  const step = 13;
  const length = links * step;
  const tuft = bunch(tone, { from: length - 60, to: length + 36, belly: 0.4, root: 0.4 }, [
    [`0,${length} -6,${length + 15} -5,${length + 29}`, 12],
    [`0,${length} 7,${length + 14} 10,${length + 26}`, 12],
    [`0,${length} 1,${length + 18} 2,${length + 35}`, 14],
  ]);
  const link = 'M-2,14 C-4,4 2,-8 10,-10 C17,-4 13,10 -2,14Z';
  const drawnLink =
    fill(link, round([tone.light, tone.main, tone.deep], 0.6, 0.4, 0.7)) +
    line(link, tone.line, 1.1) +
    fill(stroke('9,-4 7,3 2,9', 2), glossColor(tone), 0.8);
  const woven = times(links * 2, (index) => {
    const y = length - 10 - (index * step) / 2;
    const size = 0.85 + (0.3 * index) / (links * 2);
    return group({ transform: `translate(0 ${y}) scale(${index % 2 ? size : -size} ${size})` }, drawnLink);
  });
  return tuft + woven + end(0, length + 3);
}

/** A corkscrew curl that hangs down from 0, 0. */
export function ringlet(tone: Tone): string {
  const turns = 6;
  const coil = 'M-17,-6 C-8,-3 8,-8 15,-14 C22,-8 21,4 15,9 C6,15 -9,17 -16,13 C-21,9 -21,-1 -17,-6Z';
  const drawnCoil =
    fill(coil, round([tone.light, tone.main, tone.deep], 0.5, 0.55, 0.62)) +
    fill(stroke('-17,5 0,5 18,-3', 1), tone.line, 0.35) +
    fill(stroke('-8,9.5 1,8.5 10,5', 3), glossColor(tone), 0.85) +
    line(coil, tone.line, 1.2);
  const end = turns * 16;
  const tip = bunch(tone, { from: 0, to: end + 30, belly: 0.3, root: 0.8 }, [
    [`-2,${end - 8} 5,${end + 8} -4,${end + 21}`, 12],
  ]);
  return tip + times(turns, (index) => at(0, end - 10 - index * 16, 0.62 + (0.5 * index) / turns, 0, drawnCoil));
}
