/** Cakes and sweets, for the bakery and for pictures. */
import { type Tone, tones } from '../../kit/theme/color';
import { pale } from '../motifs';
import { at, box, disc, down, line, moved, oval, path, times } from '../svg';

/** One layer of a cake with dripping cream. It stands on x, y. */
export function layerCake(x: number, y: number, width: number, height: number, tone: Tone): string {
  const drips = 6;
  const drip = width / drips;
  const corner = height * 0.25;
  const cream =
    `M0,${height * 0.3} V${corner} Q0,0 ${corner},0 H${width - corner} Q${width},0 ${width},${corner} V${height * 0.3}` +
    times(drips, (index) => ` q${-drip / 2},${height * (index % 2 ? 0.3 : 0.52)} ${-drip},0`);
  return moved(
    x - width / 2,
    y - height,
    box(0, 0, width, height, corner, { fill: pale(tone) }),
    box(0, height * 0.68, width, height * 0.11, 0, { fill: tone.deep, opacity: 0.55 }),
    path(`${cream}Z`, { fill: '#fffaf2' }),
  );
}

/** A cupcake with a cherry. It stands on x, y. */
export const cupcake = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    path('M-36,-42 H36 L27,0 H-27Z', { fill: down(tones.gold.light, tones.peach.main) }),
    path('M-18,-42 L-13,0 M0,-42 V0 M18,-42 L13,0', { stroke: '#fff', 'stroke-width': 4, opacity: 0.7 }),
    oval(0, -48, 44, 16, { fill: pale(tone) }),
    oval(0, -66, 32, 15, { fill: pale(tone) }),
    oval(0, -81, 19, 12, { fill: down('#fff', tone.light) }),
    disc(2, -97, 9, { fill: tones.rose.main }),
  );

/** A lollipop whose stick ends at x, y. */
export const lollipop = (x: number, y: number, size: number, tone: Tone, turn: number) =>
  at(
    x,
    y,
    size / 100,
    turn,
    box(-2, -70, 4, 70, 2, { fill: '#fff' }),
    disc(0, -78, 22, { fill: pale(tone), stroke: '#fff', 'stroke-width': 2 }),
    line('M0,-78 a3,3 0 0 1 6,0 a7,7 0 0 1 -14,0 a11,11 0 0 1 22,0 a15,15 0 0 1 -30,0', '#fff', 3),
  );
