/** The things on the plaza: trees in blossom, lamps, beds of flowers, hedges. */
import { flowerBank } from '../../art/scenes/nature';
import { disc, filled, oval, path, round, scaled, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { degrees, mix, pick, seeded, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { type Look, type Piece, placed, repeated } from '../build/piece';
import { ball, globe, lathe, rectangle, rounded, sheet, tube } from '../build/shapes';

const bark: Look = { paint: '#c79ac0' };
const iron: Look = { paint: '#a98fe0' };
const gold: Look = { paint: '#ffd98a', glow: 0.4 };

/** The places of the balls of a treetop, and their size. */
const CROWN = [
  [0, 1.5, 0, 0.42],
  [-0.34, 1.28, 0.06, 0.33],
  [0.35, 1.26, 0.04, 0.34],
  [0.05, 1.2, 0.26, 0.32],
  [-0.06, 1.82, 0, 0.29],
] as const;

/**
 * With `size` 1 the tree is about 2.08 high: the middle of the highest ball is at 1.82, and it
 * reaches 0.29 * 0.88 above that. `seed` changes the blossoms but not the shape.
 */
export function tree(size: number, tone: Tone, seed: number): Piece[] {
  const blossoms = (w: number, h: number) => {
    // The dice start anew at each call, so a ball of a given size gets the same blossoms however
    // often it is painted.
    const roll = seeded(seed);
    return (
      oval(w / 2, h / 2, w, h, { fill: tone.main }) +
      times(Math.ceil((w * h) / 110), () => {
        const fill = pick([tone.light, '#fffafd', tone.light, tone.deep], roll);
        return oval(roll() * w, roll() * h, 4 + roll() * 4, 3 + roll() * 3, { fill, opacity: 0.5 + roll() * 0.4 });
      })
    );
  };
  // The trunk runs from its top, hidden in the middle ball of the crown, down to the ground. Its
  // bow of 0.05 * sin(3t) starts at 0 and is back to 0.007 at the foot, so the tree stands over
  // its own place.
  const trunk = tube(bark, (t) => v(0.05 * Math.sin(t * 3), 1.25 * (1 - t), 0), 0.055, { rings: 6 });
  const crown = CROWN.map(([x, y, z, radius]) =>
    placed({ x, y, z }, ball({ paint: blossoms, detail: 0.6 }, radius, radius * 0.88, radius, 14)),
  );
  return placed({ scale: size }, [trunk, ...crown]);
}

const LAMP_HEIGHT = 1.14;

/** A lamp with two globes, and the light around them. */
export function lamp(): { solid: Piece[]; lights: Piece[] } {
  // The arm leaves the top of the pole, dips by 0.13 halfway and is back at LAMP_HEIGHT where x is
  // 0.2. There it ends just inside a globe, whose lowest point is 0.015 below that height.
  const arm = (side: -1 | 1) =>
    tube(
      iron,
      (t) => v(side * 0.2 * Math.sin((t * Math.PI) / 2), LAMP_HEIGHT - 0.13 * Math.sin(t * Math.PI), 0),
      0.014,
      {
        rings: 8,
        sides: 6,
      },
    );
  const foot = rounded(
    [
      [0.02, 0.4],
      [0.03, 0.25],
      [0.045, 0.14],
      [0.1, 0.06],
      [0.11, 0],
    ],
    8,
  );
  // Globes, knobs and halos all start from these places. The 0.2 has to match the reach of the
  // arms.
  const globes = [-0.2, 0.2].map((x) => ({ x, y: LAMP_HEIGHT + 0.07 }));
  const halo = (w: number) => disc(w / 2, w / 2, w / 2, { fill: round(['#ffdf9c/.75', '#ffb97a/.3', '#ff9d8a/0']) });
  // A rectangle stands on its lower edge, so each halo is lowered by half of its 0.8 to have its
  // middle on the globe. At z = 0.1 it is just in front of the glass, which has a radius of 0.085.
  const shining: Look = { paint: halo, see: 'as light', glow: 1, isGhost: true, detail: 0.6 };
  return {
    solid: [
      tube(iron, (t) => v(0, LAMP_HEIGHT * (1 - t), 0), 0.022, { rings: 4 }),
      lathe(iron, foot, 12),
      arm(-1),
      arm(1),
      placed({ y: LAMP_HEIGHT + 0.03 }, ball(gold, 0.04, 0.06, 0.04, 8)),
      ...globes.flatMap((place) => [
        placed(place, globe({ paint: '#fff3d0', glow: 1, isGhost: true }, 0.085, 12)),
        placed({ ...place, y: place.y + 0.09 }, ball(gold, 0.03, 0.025, 0.03, 8)),
      ]),
    ],
    lights: globes.map((place) => placed({ ...place, y: place.y - 0.4, z: 0.1 }, rectangle(shining, 0.8, 0.8))),
  };
}

/** Flowers behind a kerb, along a part of a circle around the middle of the plaza. `from` and `to` are in degrees. */
export function flowerBed(from: number, to: number, seed: number): Piece[] {
  const RADIUS = 6;
  const length = degrees(to - from) * RADIUS;
  // One step is about 0.8 long: from 0 to 30 degrees the bed is 3.14 long and gets 4 steps. A very
  // short bed still gets one, so the divisions by `count` hold. `to` must be greater than `from`.
  const count = Math.max(1, Math.round(length / 0.8));
  const flowers = (shift: number) => (w: number, h: number) =>
    scaled(w / 300, flowerBank(seed + shift, 6, 294, (300 * h) / w - 30, 62));
  const kerb = tube(
    { paint: '#fff6fb', detail: 0.5 },
    (t) => {
      // An angle of 0 is the far side of the circle, at negative z, and a growing angle moves to
      // the right.
      const angle = degrees(mix(from, to, t));
      return v(Math.sin(angle) * RADIUS, 0.045, -Math.cos(angle) * RADIUS);
    },
    0.055,
    { rings: 4 * count, sides: 6, across: v(0, 1, 0) },
  );
  // Two banks share each step: the even one stands higher and farther back, the odd one lower and
  // close to the kerb. From 0 to 30 degrees, banks 0 and 1 are both at 3.75 degrees, and banks 2
  // and 3 at 11.25.
  const banks = Array.from({ length: count * 2 }, (_, i) => {
    const turn = from + ((to - from) * (Math.floor(i / 2) + 0.5)) / count;
    const back = RADIUS + (i % 2 ? 0.1 : 0.26);
    const angle = degrees(turn);
    const look: Look = { paint: flowers(i % 4), see: 'through holes', isGhost: true, glow: 0.35, detail: 0.9 };
    // The opposite turn makes each bank face the middle of the plaza. Banks are flat, so they are
    // 12% wider than their step, to overlap along the curve.
    return placed(
      { x: Math.sin(angle) * back, z: -Math.cos(angle) * back, y: i % 2 ? 0.02 : 0.1, turn: -turn },
      rectangle(look, (length / count) * 1.12, 0.3),
    );
  });
  return [kerb, ...banks];
}

export function hedge(width: number): Piece[] {
  const HEIGHT = 0.9;
  const STEP = 0.5;
  // The width is rounded to whole steps: 2 gives four puffs, with their middles from -0.75 to
  // 0.75. Less than 0.25 gives no hedge at all.
  const count = Math.round(width / STEP);
  const puff = (i: number) => {
    const look: Look = { paint: i % 2 ? tones.mint.light : tones.mint.main, detail: 0.3 };
    const place = { x: (i + 0.5 - count / 2) * STEP, y: HEIGHT / 2, z: (i % 2) * 0.08 };
    // A puff reaches 0.36 to either side, more than half a step, so neighbours grow into each
    // other. It also goes 0.045 below the ground, which hides its round underside.
    return placed(place, ball(look, 0.36, HEIGHT * 0.55, 0.3, 10));
  };
  return Array.from({ length: count }, (_, i) => puff(i));
}

/** Tiny lamps among the leaves, within an ellipse that faces the camera. */
export function glints(count: number, width: number, height: number, seed: number, onEdge = false): Piece {
  const roll = seeded(seed);
  const paint = (w: number) => disc(w / 2, w / 2, w / 2, { fill: round(['#fff6cc', '#ffd07a/.6', '#ffb07a/0']) });
  const places = Array.from({ length: count }, (_, i) => {
    const angle = onEdge ? (Math.PI * (i + 0.5)) / count : roll() * TURN;
    // The square root spreads the lamps evenly over the area; a plain roll would crowd them in the
    // middle. On the edge they follow the upper half of the ellipse at equal angles, and `width`
    // and `height` are its half axes.
    const far = onEdge ? 1 : Math.sqrt(roll());
    return { x: Math.cos(angle) * far * width, y: Math.sin(angle) * far * height, scale: 0.7 + roll() * 0.6 };
  });
  return repeated(places, rectangle({ paint, see: 'as light', glow: 1, isGhost: true }, 0.1, 0.1));
}

/** An arch of roses, as wide as a door for two. */
export function roseArch(width: number, height: number): Piece[] {
  const half = width / 2;
  // The bend is 0.8 * half high, so the top of the arch is exactly at `height`. For a width of 2
  // and a height of 2.4, the posts end at 1.6.
  const rise = height - half * 0.8;
  const line = (t: number) => {
    const angle = Math.PI * (1 - t);
    return v(Math.cos(angle) * half, rise + Math.sin(angle) * half * 0.8, 0);
  };
  const post = (x: number) => tube({ paint: '#fffaff' }, (t) => v(x, rise * (1 - t), 0), 0.04, { rings: 4 });
  // About the length of the bend: half an ellipse whose half axes, `half` and 0.8 * `half`, are
  // 0.9 * `half` on average.
  const bend = Math.PI * half * 0.9;
  // Walks up the left post, over the bend and down the right post, with `share` from 0 to 1. For 2
  // by 2.4 the way is about 6.03 long; a share of 0.5 is 1.41 into the bend of 2.83, which is the
  // top.
  const onArch = (share: number) => {
    const way = share * (2 * rise + bend);
    if (way < rise) return v(-half, way, 0);
    return way < rise + bend ? line((way - rise) / bend) : v(half, 2 * rise + bend - way, 0);
  };
  // All four kinds of blossoms take their rolls from these dice in turn, so another count or order
  // also moves the kinds that come later.
  const roll = seeded(12);
  const climbing = (paint: string, count: number, size: number) =>
    repeated(
      Array.from({ length: count }, (_, i) => {
        // Each blossom has its own equal part of the way and rolls its place within it, so no long
        // stretch stays bare.
        const { x, y } = onArch((i + roll()) / count);
        const spread = 0.16;
        return {
          x: x + (roll() - 0.5) * spread,
          y: Math.max(0.05, y + (roll() - 0.5) * spread),
          z: 0.02 + roll() * 0.06,
          scale: size * (0.7 + roll() * 0.6),
        };
      }),
      ball({ paint, isGhost: true, glow: 0.55, detail: 0.5 }, 1, 0.9, 0.6, 8),
    );
  const blossoms = [
    climbing('#93dcb4', 60, 0.075),
    climbing('#ff9dc6', 34, 0.07),
    climbing('#fff3f9', 22, 0.06),
    climbing('#ffc3dc', 22, 0.065),
  ];
  return [post(-half), post(half), tube({ paint: '#fffaff' }, line, 0.04, { rings: 14 }), ...blossoms];
}

/** Small flags on a line that sags between two places, and lamps among them. */
export function bunting(width: number, sag: number): { solid: Piece; lights: Piece } {
  const FLAGS = Math.round(width * 5);
  // Flags and lamps hang from the same curve: 2x - 1 is 0 in the middle, where the line is `sag`
  // lower, and -1 or 1 at the ends, where it is at 0.
  const hanging = (look: Look, drop: number) =>
    sheet(look, 16, 1, (x, down) =>
      v((x - 0.5) * width, -sag * (1 - (2 * x - 1) ** 2) - drop * down, 0.02 * Math.sin(x * 20)),
    );
  const colors = [tones.pink.main, tones.gold.main, tones.mint.main, tones.sky.main, tones.lilac.main];
  const flags = (w: number, h: number) =>
    filled(w, 1.6, '#fffaff') +
    times(FLAGS, (i) => {
      const size = w / FLAGS;
      return path(`M${(i + 0.08) * size},1 h${size * 0.84} L${(i + 0.5) * size},${h}Z`, {
        fill: colors[i % colors.length],
      });
    });
  // The lamps sit at the borders between flags. Their strip is 0.14 high and raised by 0.07, so
  // their middles are on the line.
  const lamps = (w: number, h: number) =>
    times(FLAGS, (i) =>
      disc(((i + 1) * w) / FLAGS, h / 2, h / 2, { fill: round(['#fff0b8', '#ffc36e/.5', '#ff9d6e/0']) }),
    );
  return {
    solid: hanging({ paint: flags, see: 'through holes', isGhost: true, glow: 0.5 }, 0.17),
    lights: placed({ y: 0.07, z: 0.03 }, hanging({ paint: lamps, see: 'as light', isGhost: true, glow: 1 }, 0.14)),
  };
}
