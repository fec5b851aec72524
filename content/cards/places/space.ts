/**
 * The tools for drawing the worlds of the cards. A world fills any width and height, so that cards and groups can share
 * it.
 */
import { blur, box, disc, down, filled, path, round, times } from '../../art/svg';
import { dice, mix } from '../../models/shape/numbers';

export interface Space {
  readonly width: number;
  readonly height: number;
  /** The height at which the figures stand. */
  readonly ground: number;
  /** Each card has a different one, so that nothing is in the same place twice. */
  readonly seed: number;
}

export interface Place {
  /** The colours of the sky from top to bottom, at three times of the day. */
  readonly skies: readonly (readonly string[])[];
  /** The light behind the figure. */
  readonly glow: string;
  readonly draw: (space: Space) => string;
}

export const sky = ({ width, height }: Space, colors: readonly string[]) => filled(width, height, down(...colors));

export const light = (x: number, y: number, r: number, color: string, opacity: number) =>
  disc(x, y, r, { fill: round([`${color}/${opacity}`, `${color}/${opacity * 0.4}`, `${color}/0`]) });

/** A soft line of hills whose tops are around `y`. */
export function hills({ width, height, seed }: Space, y: number, rise: number, ...colors: string[]): string {
  const roll = dice(seed * 31 + Math.round(y));
  const steps = Math.max(2, Math.round(width / 110));
  const step = width / steps;
  let line = `M-20,${y + rise * roll()}`;
  for (let i = 0; i <= steps; i++) {
    const x = i * step;
    line += ` Q${x + step * 0.25},${y - rise * (0.4 + roll())} ${x + step * 0.5},${y - rise * 0.2 * roll()}`;
    line += ` T${x + step},${y + rise * roll() * 0.6}`;
  }
  return path(`${line} V${height + 10} H-20Z`, { fill: down(...colors) });
}

/** Calls `draw` for this many random spots. `size` runs from 0 to 1. */
export function scattered(
  { width, seed }: Space,
  count: number,
  [from, to]: readonly [number, number],
  draw: (x: number, y: number, size: number, index: number) => string,
): string {
  const roll = dice(seed * 97 + count * 13 + Math.round(to));
  return times(count, (index) => {
    // Each spot has its own strip of the width, so that no side stays empty.
    const x = ((index + roll()) / count) * width;
    return draw(x, mix(from, to, roll()), roll(), index);
  });
}

export const mist = ({ width }: Space, y: number, tall: number, color = '#fff', opacity = 0.7) =>
  box(-20, y - tall / 2, width + 40, tall, tall / 2, { fill: color, opacity, filter: blur(tall / 5) });
