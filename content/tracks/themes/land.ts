/** The basis of all themes: the ice, the ground beside it and the sky. */
import { cloud } from '../../art/scenes/nature';
import { box, contour, filled, oval, path, times } from '../../art/svg';
import { mix, seeded, smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import { rectangle, sheet } from '../../rooms/build/shapes';
import { clearOf } from '../clear';
import { STRETCH, WIDTH } from '../theme';

/** The ice and the ground repeat after this many units. */
const TILE = 10;
const tiles = Array.from({ length: STRETCH / TILE }, (_, i) => ({ z: -i * TILE }));

interface IceColors {
  /** From one edge to the middle. */
  readonly ice: readonly [edge: string, middle: string];
  readonly lines: string;
  readonly kerb: readonly [string, string];
}

/** Three lanes of ice between two striped kerbs. */
export function ice({ ice: [edge, middle], lines, kerb }: IceColors): Piece[] {
  const scratched: Paint = (w, h) => {
    const roll = seeded(7);
    return (
      filled(w, h, edge) +
      times(3, (i) => box(w * (0.055 + i * 0.305), -2, w * 0.28, h + 4, 0, { fill: middle, opacity: 0.75 })) +
      times(2, (i) =>
        times(10, (k) =>
          box(w * (0.347 + i * 0.306) - 2.5, (k * h) / 10 + 12, 5, h / 10 - 40, 2.5, { fill: lines, opacity: 0.9 }),
        ),
      ) +
      times(46, () => {
        const x = roll() * w;
        const y = 40 + roll() * (h - 80);
        const bend = (roll() - 0.5) * 60;
        return path(
          `M${x},${y} q${bend},${20 + roll() * 30} ${bend * 0.4},${60 + roll() * 60}`,
          contour('#fff', 1.6, { opacity: 0.35 + roll() * 0.4 }),
        );
      }) +
      times(26, () =>
        oval(roll() * w, 20 + roll() * (h - 40), 10 + roll() * 34, 3 + roll() * 5, { fill: '#fff', opacity: 0.28 }),
      )
    );
  };
  const striped: Paint = (w, h) =>
    filled(w, h, kerb[0]) + times(10, (i) => box(0, (i * h) / 10, w, h / 20, 0, { fill: kerb[1] }));
  const border = (side: number) =>
    sheet({ paint: striped, detail: 0.6, glow: 0.3 }, 4, 1, (x, down) => {
      const angle = Math.PI * (1 - x);
      return v(side * (WIDTH / 2 + 0.06) + Math.cos(angle) * 0.12, Math.sin(angle) * 0.16, -TILE * (1 - down));
    });
  return repeated(tiles, [
    placed({ lean: -90 }, rectangle({ paint: scratched, detail: 0.9 }, WIDTH, TILE)),
    border(-1),
    border(1),
  ]);
}

/**
 * The ground beside the ice: a bank that rises from the kerb, and hills behind it. It is as wide as the widest screen
 * shows.
 */
export function ground(near: Paint, far: string, height = 0.5): Piece[] {
  const rise = (x: number, z: number) => {
    const wave = (z / TILE) * TURN;
    const slope = smooth(2.3, 3.6, x) * (0.5 + 0.12 * Math.sin(wave));
    const hill = smooth(5, 11, x) * (1.4 + 0.5 * Math.sin(wave + 2));
    return height * (slope + hill);
  };
  const bank = sheet({ paint: near, detail: 0.35 }, [0, 0.06, 0.13, 0.22, 0.4, 0.65, 1], 8, (x, down) => {
    const away = 2.3 + x * 10;
    const z = -TILE * (1 - down);
    return v(away, rise(away, z) - 0.02, z);
  });
  const wide = sheet({ paint: far, detail: 0.05 }, 1, 1, (x, down) =>
    v(12.3 + x * 60, rise(12.3, 0) * (1 - x) - 0.02, -TILE * (1 - down)),
  );
  const both = tiles.flatMap(({ z }) => [{ z }, { z: z - TILE, turn: 180 }]);
  return repeated(both, [bank, wide]);
}

/** A row of the same thing along the ice, on the left and on the right in turn. */
export const besideIce = (thing: readonly Piece[], y: number, away = 2.85): Piece[] =>
  repeated(
    Array.from({ length: 8 }, (_, i) => ({ x: i % 2 ? away : -away, z: -2.5 - i * 5, y })),
    thing,
  );

/**
 * Puts things at random places on both sides of the ice. They are turned by up to `turn` degrees in all. Where one
 * would touch something that is `fixed`, it is left out.
 */
export function scattering(
  seed: number,
  roll: () => number,
  { y, turn, growth }: { y: number; turn: number; growth: number },
  fixed: readonly Piece[],
) {
  const isClear = clearOf(fixed);
  return (count: number, near: number, far: number, thing: readonly Piece[], size = 1): Piece[] => {
    const places = Array.from({ length: count }, (_, i) => ({
      x: ((i + seed) % 2 ? 1 : -1) * mix(near, far, roll()),
      z: -((i + roll()) * STRETCH) / count,
      y,
      turn: roll() * turn - turn / 2,
      scale: size * (0.8 + roll() * growth),
    }));
    const free = places.filter((place) => isClear(placed(place, thing)));
    return free.length > 0 ? repeated(free, thing) : [];
  };
}

/** Nine clouds over the horizon. The highest are at this fraction of its height. */
export const clouds = (w: number, horizon: number, highest: number, size: number, opacity: number) =>
  times(9, (i) => cloud(((i + 0.3) * w) / 9, horizon * (highest + 0.13 * ((i * 7) % 4)), w * size, opacity));

/** Fourteen round hills on the horizon, in two colours. */
export const hills = (w: number, horizon: number, colors: readonly [string, string]) =>
  times(14, (i) =>
    oval(((i + 0.4) * w) / 14, horizon + 250, w * 0.07, 750 + 330 * ((i * 5) % 3), { fill: colors[i % 2] }),
  );

/** How far away the sky is. It moves with the skater. */
const FAR = 150;
export const SKY = { width: 300, height: 175, below: 14 };

/** A bent wall with a picture: `draw` gets its size, and the height of the horizon from its top edge. */
export const sky = (draw: (w: number, h: number, horizon: number) => string): Piece =>
  sheet(
    { paint: (w, h) => draw(w, h, (h * (SKY.height - SKY.below)) / SKY.height), glow: 1, detail: 0.045 },
    16,
    1,
    (x, down) => {
      const angle = ((x - 0.5) * SKY.width) / FAR;
      return v(Math.sin(angle) * FAR, SKY.height - SKY.below - down * SKY.height, -Math.cos(angle) * FAR);
    },
  );
