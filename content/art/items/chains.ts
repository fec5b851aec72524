/** Golden chains, and the lock that holds them. */
import { tones } from '../../kit/theme/color';
import { alongCord } from '../arranged';
import { edged, eyeLights, heart, rimmed, shaded } from '../motifs';
import { at, box, line, oval } from '../svg';

const { gold, rose } = tones;

const RING = 'M-15,-8 H15 A8,8 0 0 1 15,8 H-15 A8,8 0 0 1 -15,-8Z';
/** Every other ring is seen from the side. */
const edge = (x: number, y: number, size: number, turn: number) =>
  at(x, y, size, turn, box(-15, -4.5, 30, 9, 4.5, { fill: gold.light, ...edged(gold, 2.5) }));
const link = (x: number, y: number, size: number, turn: number) =>
  at(x, y, size, turn, line(RING, gold.line, 9), line(RING, gold.main, 5), line('M-13,-9 H10', '#fff8d8', 2));

/** A chain from one point to the other. Its middle hangs down by `sag`. */
export function chain(x0: number, y0: number, x1: number, y1: number, sag: number, size = 1): string {
  const count = Math.round(Math.hypot(x1 - x0, y1 - y0) / (26 * size));
  return alongCord([x0, y0], [x1, y1], sag, count, (x, y, index, turn) => (index % 2 ? edge : link)(x, y, size, turn));
}

const SHACKLE = 'M-21,-8 V-24 A21,21 0 0 1 21,-24 V-8';
/** A lock around 0, 0 in a box of 100. */
export const chainLock = () =>
  line(SHACKLE, gold.line, 14) +
  line(SHACKLE, gold.light, 8) +
  box(-36, -12, 72, 58, 18, rimmed(gold, 4)) +
  heart(0, 16, 38, { fill: shaded(rose), stroke: '#fff', 'stroke-width': 8 }) +
  oval(0, 12, 4.5, 5, { fill: rose.line }) +
  line('M0,12 V24', rose.line, 5) +
  eyeLights(-20, -1, 22);
