/** Clouds, castles, hills and plants for every scene; soft and pale, so that the doll and the buttons stand out. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, pick } from '../../models/shape/numbers';
import { flower, heart, rich, star, star4 } from '../motifs';
import { at, blur, box, disc, down, downFrom, each, filled, group, line, oval, path, round, times } from '../svg';

export const sky = (width: number, height: number) =>
  filled(width, height, down('#a5c4ff', '#bfc2fd', '#dcc4f7', '#f8d2ea', '#ffe6e4'));

/** Five puffs on a flat base. */
export const cloudShape = (puffs: string, base: string) =>
  each(
    [
      [-72, 12, 30],
      [-34, -14, 44],
      [14, -24, 54],
      [58, -4, 40],
      [88, 14, 28],
    ],
    ([cx, cy, r]) => disc(cx, cy, r, { fill: puffs }),
  ) + box(-102, 2, 218, 40, 20, { fill: base });

export function cloud(x: number, y: number, size: number, opacity = 0.85): string {
  const fill = downFrom(-70, 43, '#ffffff', '#ffffff', '#fbf4ff', '#f6eafd/.0');
  return at(x, y, size / 100, 0, group({ opacity }, cloudShape(fill, fill)));
}

export function castle(x: number, y: number, size: number, tone: Tone, opacity = 1): string {
  const wall = { fill: down(tone.light, '#ffffff') };
  const tower = (cx: number, width: number, top: number) =>
    box(cx - width / 2, top, width, 200 - top, 2, wall) +
    path(`M${cx - width / 2 - 6},${top + 2} L${cx},${top - width * 1.5} L${cx + width / 2 + 6},${top + 2}Z`, {
      fill: rich(tone),
    }) +
    path(`M${cx},${top - width * 1.5} v-16 l15,6 l-15,6`, { fill: tones.gold.main }) +
    path(`M${cx - 6},${top + 36} v-12 a6,6 0 0 1 12,0 v12Z`, { fill: tone.main, opacity: 0.7 });
  return at(
    x,
    y,
    size / 200,
    0,
    group(
      { opacity, transform: 'translate(0 -200)' },
      tower(-84, 34, 90),
      tower(84, 34, 90),
      box(-70, 110, 140, 90, 0, wall),
      tower(-44, 36, 56),
      tower(44, 36, 56),
      tower(0, 48, 10),
      path('M-18,200 v-36 a18,20 0 0 1 36,0 v36Z', { fill: tone.main }),
    ),
  );
}

export const sparkles = (seed: number, count: number, width: number, height: number, top = 0) => {
  const roll = dice(seed);
  return times(count, () => star4(roll() * width, top + roll() * height, 8 + roll() * 22, '#fff', 0.45 + roll() * 0.5));
};

/** The small stars of a night sky. */
export function starDust(seed: number, count: number, width: number, height: number): string {
  const roll = dice(seed);
  return times(count, () => {
    const size = 1 + roll() * 1.8;
    return disc(roll() * width, roll() * height, size, { fill: '#fff', opacity: 0.4 + roll() * 0.6 });
  });
}

const RAINBOW = ['#ffb3cf', '#ffd9a8', '#fff3b0', '#c5f3d6', '#bfd9ff', '#d9c6ff'];
/** An arch of six bands that stands on x, y. The radius is that of the upper band. */
export const rainbow = (x: number, y: number, radius: number, band: number, opacity: number) =>
  group(
    { opacity },
    each(RAINBOW, (color, index) => {
      const r = radius - index * band;
      return line(`M${x - r},${y} a${r},${r} 0 0 1 ${2 * r},0`, color, band + 1);
    }),
  );

/** Hearts, stars and strips of paper. */
export function confetti(
  colors: readonly string[],
  seed: number,
  count: number,
  width: number,
  height: number,
  top = 0,
) {
  const roll = dice(seed);
  return times(count, () => {
    const x = roll() * width;
    const y = top + roll() * height;
    const fill = pick(colors, roll);
    const turn = roll() * 360;
    const size = 14 + roll() * 13;
    const kind = roll();
    if (kind < 0.3) return heart(x, y, size, { fill }, turn);
    if (kind < 0.6) return star(x, y, size, { fill }, turn);
    return box(x, y, size * 0.9, size * 0.45, 2, { fill, transform: `rotate(${turn} ${x} ${y})` });
  });
}

export const lightSpots = (seed: number, count: number, width: number, height: number) => {
  const roll = dice(seed);
  return times(count, () => {
    const x = roll() * width;
    const y = roll() * height;
    const radius = 20 + roll() * 60;
    return disc(x, y, radius, {
      fill: pick(['#fff', '#ffd9ee', '#d9e6ff'], roll),
      opacity: 0.1 + roll() * 0.16,
    });
  });
};

const petals: Tone[] = [
  tones.pink,
  tones.lilac,
  { light: '#fffdf2', main: '#fff3c9', deep: '#ffe08e', line: '#d39a5a' },
  tones.sky,
  tones.rose,
];

/** A bank of flowers and leaves along the lower edge. */
export function flowerBank(seed: number, from: number, to: number, y: number, size: number): string {
  const roll = dice(seed);
  const step = size * 0.52;
  const leaves: string[] = [];
  const blossoms: string[] = [];
  for (let x = from; x <= to; x += step) {
    const lift = roll() * size * 0.6;
    leaves.push(
      oval(x + roll() * 20, y - lift * 0.5, size * 0.2, size * 0.62, {
        fill: down('#9fe3b4', '#6fc99a'),
        transform: `rotate(${(roll() - 0.5) * 80} ${x} ${y})`,
      }),
    );
    blossoms.push(flower(x, y - lift, size * (0.6 + roll() * 0.5), roll() * 72, pick(petals, roll)));
  }
  return leaves.join('') + blossoms.join('');
}

export const bush = (x: number, y: number, size: number, colors = ['#b5ecc4', '#86d6a9']) =>
  at(
    x,
    y,
    size / 100,
    0,
    each(
      [
        [-46, 8, 40],
        [0, -18, 54],
        [50, 4, 42],
        [-20, 18, 46],
        [24, 20, 46],
      ],
      ([cx, cy, r]) => disc(cx, cy, r, { fill: down(...colors) }),
    ),
  );

export const sunGlow = (x: number, y: number, r: number) =>
  disc(x, y, r, { fill: round(['#fff8e0/.95', '#fff1e4/.5', '#ffffff/0']) });
export const haze = (width: number, y: number) =>
  box(0, y, width, 120, 0, { fill: down('#fff/0', '#fff/.75', '#fff/0'), filter: blur(6) });
