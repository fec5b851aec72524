/** The sky over the street. It turns, so its picture has no seam; at night only its stars still shine. */
import { star4 } from '../../art/motifs';
import { castle, cloud } from '../../art/scenes/nature';
import { blur, box, disc, down, each, filled, group, oval, path, round, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { degrees, dice, mix, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Piece, repeated } from '../build/piece';
import { rectangle, sheet } from '../build/shapes';

const RADIUS = 40;
/** The sky is a ring from below the roofs to above the screen. */
const BOTTOM = -3;
const TOP = 27;
/** One part of the sky is painted, and repeated all around. */
const PARTS = 6;
const turns = Array.from({ length: PARTS }, (_, i) => ({ turn: (i * 360) / PARTS }));

/** Draws a thing again beyond each end, so that the parts of the sky fit together. */
const overTheEdge = (width: number, x: number, draw: (x: number) => string) => each([x - width, x, x + width], draw);

function daylight(w: number, h: number): string {
  const roll = dice(11);
  const clouds = times(9, (i) => {
    const x = ((i + roll() * 0.6) * w) / 9;
    const y = h * (0.86 - 0.62 * roll());
    const size = w * (0.05 + 0.05 * roll()) * (0.5 + y / h);
    return overTheEdge(w, x, (place) => cloud(place, y, size, 0.92));
  });
  return filled(w, h, down('#6d9bfa', '#8db4fe', '#b4c6ff', '#e6caf6', '#ffd6e2', '#ffe6da')) + clouds;
}

export const heaven = (): Piece =>
  repeated(
    turns,
    sheet({ paint: daylight, glow: 1 }, 6, 1, (x, down) => {
      const angle = ((x - 0.5) * TURN) / PARTS;
      return v(Math.sin(angle) * RADIUS, mix(TOP, BOTTOM, down), -Math.cos(angle) * RADIUS);
    }),
  );

const shining = { see: 'as light', isGhost: true, glow: 1 } as const;

/** A small star anywhere in the sky, facing the plaza. */
const star = (turn: number, y: number, size: number) => ({
  x: -Math.sin(degrees(turn)) * (RADIUS - 1),
  y,
  z: -Math.cos(degrees(turn)) * (RADIUS - 1),
  turn,
  scale: size,
});
export function stars(): Piece[] {
  const roll = dice(23);
  const scattered = (count: number) =>
    Array.from({ length: count }, () => star(roll() * 360, 5 + 21 * roll(), 0.25 + 0.75 * roll() ** 3));
  const twinkle = (color: string) => (w: number) =>
    disc(w / 2, w / 2, w / 2, { fill: round([`${color}/.5`, `${color}/0`]) }) + star4(w / 2, w / 2, w, color);
  const moon = (w: number) =>
    disc(w / 2, w / 2, w / 2, { fill: round(['#fff0c8/.55', '#ffd9f2/.2', '#ffd9f2/0']) }) +
    path('M-6,-20 A20,20 0 1 0 19,10 A17,17 0 0 1 -6,-20Z', {
      transform: `translate(${w / 2} ${w / 2}) scale(${w / 110})`,
      fill: '#fff6d4',
    });
  return [
    repeated(scattered(620), rectangle({ paint: twinkle('#ffffff'), ...shining }, 1, 1)),
    repeated(scattered(260), rectangle({ paint: twinkle('#ffe6a0'), ...shining }, 1, 1)),
    repeated([star(8, 13, 1), star(188, 13, 1)], rectangle({ paint: moon, ...shining }, 5, 5)),
  ];
}

/**
 * The width of the castle, in centimetres, and how high its foot is. `at` is its place along the hills; in their
 * middle, its tower would look like a hat on the doll's head.
 */
const CASTLE = { width: 250, foot: 118, at: 0.34 };
/** Its windows, in the units of its drawing. */
const WINDOWS = [
  [0, -154],
  [-44, -108],
  [44, -108],
  [-84, -74],
  [84, -74],
  [-44, -60],
  [44, -60],
] as const;

/** Hills with a castle, far behind the roofs. */
export function farCastle(width: number, height: number): { solid: Piece; lights: Piece } {
  const hill = (w: number, h: number, top: number, bend: number, fill: string) =>
    path(`M0,${h} V${h - top} Q${w * 0.25},${h - top - bend} ${w / 2},${h - top} T${w},${h - top} V${h}Z`, { fill });
  const view = (w: number, h: number) =>
    hill(w, h, 118, -46, down('#c6d2fa', '#d7e6f6')) +
    // Between the towers, where there would be gaps.
    box(w * CASTLE.at - 33, h - CASTLE.foot - 178, 66, 178, 0, { fill: tones.lilac.light }) +
    castle(w * CASTLE.at, h - CASTLE.foot, CASTLE.width, tones.lilac) +
    hill(w, h, 128, 52, down('#b4e3cd', '#cfeede')) +
    times(16, (i) =>
      oval(((i + 0.4) * w) / 16, h - 70 - 26 * (i % 3), 34, 26, { fill: i % 2 ? '#9fdcc0' : '#f5c3dd' }),
    );
  const litWindows = (w: number, h: number) => {
    const unit = CASTLE.width / 200;
    const foot = h - CASTLE.foot;
    const lit = each(WINDOWS, ([x, y]) =>
      box(w * CASTLE.at + (x - 5) * unit, foot + (y - 12) * unit, 10 * unit, 16 * unit, 4 * unit, { fill: '#ffd27a' }),
    );
    const halo = oval(w * CASTLE.at, foot - 130, 260, 210, {
      fill: round(['#ff9fe0/.34', '#b07aff/.14', '#b07aff/0']),
    });
    return halo + group({ filter: blur(4) }, lit) + lit;
  };
  return {
    solid: rectangle({ paint: view, see: 'through holes', isGhost: true, glow: 0.75, detail: 0.5 }, width, height),
    lights: rectangle({ paint: litWindows, ...shining, detail: 0.35 }, width, height),
  };
}
