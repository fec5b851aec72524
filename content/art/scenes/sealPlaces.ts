/**
 * The places where sealed characters wait. A character stands in the middle with her feet at about y 800; the panel's
 * text covers the lower part.
 */

import * as draw from '../../films/backdrops/drawings';
import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { inCircle } from '../arranged';
import { flower, heart, rimmed, star, star4 } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import {
  at,
  blur,
  box,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  ring,
  round,
  scaled,
  times,
} from '../svg';
import { curtain, swag } from './furniture';
import { sparkles } from './nature';

const HORIZON = 770;
const FLOOR = 868;
const { gold, lilac, mint, pink, rose, sky } = tones;

interface Place {
  /** From the top down to the horizon. */
  readonly sky: readonly string[];
  readonly ground: readonly [far: string, near: string];
  /** The light of the circle on which she stands, and behind her. */
  readonly glow: string;
  /** Distant things. Their foot is at y 0, in the middle of the screen. */
  readonly far: string;
  /** Pieces of the films' backdrops, 200 high. */
  readonly tall: string;
  readonly low: string;
  readonly over?: string;
}

/** The magic circle, seen from the side. */
const circle = (glow: string) =>
  group(
    { transform: `translate(${MIDDLE} ${FLOOR}) scale(1 0.27)` },
    disc(0, 0, 330, { fill: round([`${glow}/.95`, `${glow}/.5`, `${glow}/0`]) }),
    ring(0, 0, 252, '#fff', 6, { opacity: 0.9 }),
    ring(0, 0, 238, '#fff', 2, { opacity: 0.9 }),
    ring(0, 0, 190, '#fff', 3, { opacity: 0.8 }),
    inCircle(12, () => star(0, -214, 34, { fill: '#fff' }) + star4(0, -150, 26)),
  );

export function place({ sky: heaven, ground, glow, far, tall, low, over = '' }: Place): string {
  return (
    filled(W, HORIZON + 30, down(...heaven)) +
    oval(MIDDLE, 500, 430, 470, { fill: round([`${glow}/.75`, `${glow}/.35`, `${glow}/0`]) }) +
    moved(MIDDLE, HORIZON, far) +
    box(0, HORIZON, W, H - HORIZON, 0, { fill: down(...ground) }) +
    box(0, HORIZON - 26, W, 70, 0, { fill: down(`${ground[0]}/0`, ground[0], `${ground[0]}/0`) }) +
    circle(glow) +
    onBothSides(at(96, HORIZON + 34, 1.5, 0, tall) + at(4, FLOOR + 10, 2.3, 0, tall), W) +
    onBothSides(at(170, FLOOR - 12, 0.9, 0, low) + at(40, FLOOR + 84, 1.5, 0, low), W) +
    over +
    sparkles(17, 30, W, 760, 10)
  );
}

const windows = (frame: string) =>
  each([-330, -198, -66, 66, 198, 330], (x) => at(x, -30, 1.35, 0, draw.archedWindow(frame)));

/** A hall of ice in the moonlight. */
export const iceHall = () =>
  place({
    sky: ['#2f3f9c', '#4c68cc', '#88aef4', '#cfe2ff'],
    ground: ['#dfeaff', '#93aeea'],
    glow: '#bfe4ff',
    far: windows('#eaf5ff') + box(-400, -470, 800, 480, 0, { fill: down('#8fb4f8/0', '#dcebff/.9'), opacity: 0.5 }),
    tall: draw.crystals(sky, 160),
    low: draw.crystals(lilac, 110),
    over: swag(W, 0, 6, 62, { light: '#e6f2ff', main: '#a8c8ff', deep: '#6f98ec', line: sky.line }),
  });

/** The same hall on the morning after: the ice is gone, and roses climb in. */
export const roseHall = () =>
  place({
    sky: ['#8fb4ff', '#c4d4ff', '#ffdcec', '#fff0dc'],
    ground: ['#fff2f6', '#ffc4dc'],
    glow: '#fff3d0',
    far:
      windows('#ffffff') +
      box(-400, -470, 800, 480, 0, { fill: down('#fff6fb/0', '#fff6fb', '#fff6fb'), opacity: 0.35 }),
    tall:
      draw.column(pink) +
      scaled(0.5, draw.bush(rose)) +
      each(
        [
          [0, -176, 26],
          [-12, -52, 18],
          [11, -92, 20],
          [-9, -132, 16],
        ],
        ([x, y, size]) => flower(x, y, size, x * 5),
      ),
    low: draw.bush(pink),
    over: swag(W, 0, 6, 62, pink),
  });

/** A greenhouse in a fairy's garden. */
export function greenhouse(): string {
  const rib = (x: number) => line(`M${x},0 C${x},-230 ${x * 0.62},-480 0,-560`, '#fff', 7);
  const rings = each([-150, -300, -430], (y) => {
    const half = 350 * Math.sqrt(1 - (y / -566) ** 2);
    return line(`M${-half},${y} Q0,${y + 46} ${half},${y}`, '#fff', 5);
  });
  const dome = path('M-350,0 C-350,-230 -217,-480 0,-560 C217,-480 350,-230 350,0Z', {
    fill: down('#dff6ff/.75', '#c8f2e4/.6'),
  });
  return place({
    sky: ['#7fb8ff', '#aee0ff', '#dcf8f4', '#fff8e0'],
    ground: ['#d4f4cc', '#7fd2a4'],
    glow: '#fff8cc',
    far:
      moved(-500, -1000, draw.hills(210, 4, '#a8e4c8', '#d8f6d8')) +
      dome +
      each([-350, -210, -75, 75, 210, 350], rib) +
      rings +
      heart(0, -572, 46, { fill: gold.main, stroke: gold.line, 'stroke-width': 4 }) +
      times(9, (index) =>
        at(-280 + index * 70, -10, 0.55, 0, index % 2 ? draw.bush(pink) : draw.tree(mint, '#b4886c')),
      ),
    tall: draw.tree(pink, '#b47888'),
    low: draw.bush(mint),
  });
}

/** Above the clouds, where pictures of false memories hang. */
export function memoryClouds(): string {
  const picture = (x: number, y: number, turn: number, size: number, tone: Tone, drawing: string) =>
    path(`M${x},0 V${y - 60 * size}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.7 }) +
    at(
      x,
      y,
      size,
      turn,
      box(-58, -70, 116, 140, 16, rimmed(gold, 2)),
      box(-46, -58, 92, 116, 9, { fill: down(tone.deep, tone.main, tone.light) }),
      group({ filter: blur(1.6), opacity: 0.9 }, drawing),
    );
  const face = (tone: Tone) => heart(0, 0, 58, { fill: tone.light, stroke: '#fff', 'stroke-width': 6 });
  return place({
    sky: ['#6d5ccf', '#a884e8', '#f0a8dc', '#ffd4d8'],
    ground: ['#ffe6f2', '#d8b0f0'],
    glow: '#fff0e0',
    far: times(11, (index) => at(-420 + index * 84, 24, 1.1 + (index % 3) * 0.2, 0, draw.cloud('#ffffff', '#f4b8e0'))),
    tall: draw.cloud('#fff6ff', '#d0a4f0') + at(20, -60, 0.7, 0, draw.cloud('#ffffff', '#e8b8f0')),
    low: draw.cloud('#ffffff', '#e4b4ec'),
    over:
      picture(116, 250, -8, 1.15, sky, at(0, 46, 0.5, 0, draw.castle(lilac))) +
      picture(650, 226, 7, 1.2, mint, face(pink)) +
      picture(196, 470, 6, 0.86, lilac, star(0, 0, 66, { fill: gold.light })) +
      picture(580, 486, -6, 0.8, rose, flower(0, 0, 70)),
  });
}

/** The tent of a fortune teller, open to a night full of constellations. */
export function starTent(): string {
  const cloth: Tone = { light: '#b48cf4', main: '#8456cc', deep: '#5c35a4', line: '#3c2080' };
  const roll = dice(63);
  const sign = (x: number, y: number, points: [number, number][]) =>
    moved(
      x,
      y,
      line(`M${points.join(' L')}`, '#fff', 2, { opacity: 0.55 }),
      each(points, ([px, py]) => draw.light(px, py, 13, '#fff3c9') + star4(px, py, 20, gold.light)),
    );
  const hem = curtain(
    [
      [0, 250],
      [360, 120],
      [640, 74],
      [900, 96],
    ],
    5,
    cloth,
  );
  const prints = times(26, (index) =>
    star(12 + roll() * 88, 50 + index * 31, 15, { fill: gold.main, opacity: 0.9 }, roll() * 60),
  );
  const lamp = (x: number, y: number, tone: Tone) =>
    path(`M${x},0 V${y}`, { stroke: gold.main, 'stroke-width': 3 }) +
    draw.light(x, y + 14, 62, tone.light) +
    star(x, y + 14, 46, { fill: tone.light, stroke: gold.main, 'stroke-width': 5 });
  return place({
    sky: ['#1e1a5c', '#3a2c8c', '#6a48b8', '#c07cd0'],
    ground: ['#b488e4', '#5c3c9c'],
    glow: '#e8c4ff',
    far:
      moved(-500, -1000, draw.stars(960)) +
      sign(-210, -620, [
        [0, 0],
        [52, 34],
        [96, 10],
        [150, 52],
        [128, 106],
      ]) +
      sign(90, -560, [
        [0, 60],
        [40, 0],
        [96, 24],
        [132, 84],
        [70, 110],
        [0, 60],
      ]) +
      times(9, (index) => moved(-400 + index * 100, 20, draw.cloud('#d8a8f0', '#9468cc'))),
    tall: '',
    low: draw.crystals(lilac, 110),
    over:
      onBothSides(hem + prints, W) +
      swag(W, 0, 5, 84, cloth) +
      lamp(226, 190, pink) +
      lamp(306, 132, gold) +
      lamp(468, 136, sky) +
      lamp(548, 196, mint),
  });
}

/** A stalk of bamboo with its leaves. It stands at x. */
export const bamboo = (x: number, width: number, lean: number) =>
  at(
    x,
    10,
    1,
    lean,
    times(8, (index) =>
      box(-width / 2, -(index + 1) * 86, width, 84, width * 0.3, { fill: down('#d4f4b0', '#84cc94', '#4c9c84') }),
    ),
    times(7, (index) => {
      const side = index % 2 ? 1 : -1;
      return at(
        side * width * 0.5,
        -120 - index * 84,
        1,
        side * 62,
        path('M0,0 Q16,-44 0,-92 Q-16,-44 0,0Z', { fill: '#8cdca0' }),
        at(0, 0, 0.8, side * -40, path('M0,0 Q14,-40 0,-80 Q-14,-40 0,0Z', { fill: '#b8ecb0' })),
      );
    }),
  );

/** A bamboo grove under a huge moon. */
export function bambooMoon(): string {
  return place({
    sky: ['#1c4c74', '#2f7c90', '#6cc0ac', '#d8f0b8'],
    ground: ['#bce8b0', '#3c8c84'],
    glow: '#fff8c4',
    far:
      disc(0, -330, 250, { fill: round(['#fffff0', '#fff9d8', '#ffeeb4']) }) +
      draw.light(0, -330, 390, '#fff6c0') +
      group({ opacity: 0.55 }, bamboo(-300, 22, 2), bamboo(-230, 18, -2), bamboo(300, 22, -2), bamboo(238, 17, 3)) +
      bamboo(-370, 34, 3) +
      bamboo(372, 34, -3),
    tall: '',
    low: draw.bush(mint),
    over: each(
      [
        [120, 520],
        [196, 640],
        [590, 560],
        [660, 430],
        [520, 690],
        [250, 300],
        [88, 330],
      ],
      ([x, y]) => draw.light(x, y, 34, '#fdf6a0') + disc(x, y, 5, { fill: '#fffde0' }),
    ),
  });
}

/** The spots on the moon: x, y and size of each. */
const CRATERS = [
  [-150, -480, 26],
  [-172, -400, 15],
  [152, -420, 30],
  [104, -548, 18],
  [-64, -584, 22],
] as const;
/** A bed of clouds before a full moon, where stars hang on threads. */
export function dreamClouds(): string {
  const thread = (x: number, y: number, size: number, tone: Tone) =>
    path(`M${x},0 V${y}`, { stroke: '#fff', 'stroke-width': 2.5, opacity: 0.8 }) +
    draw.light(x, y, size, tone.light) +
    star(
      x,
      y + size * 0.3,
      size,
      { fill: down('#fff', tone.light, tone.main), stroke: '#fff', 'stroke-width': 7 },
      x % 24,
    );
  return place({
    sky: ['#4c58c8', '#7c80ec', '#c49cf4', '#ffc4e4'],
    ground: ['#fff0fa', '#c4b0f8'],
    glow: '#fff4d8',
    far:
      disc(0, -430, 205, { fill: round(['#fffbe4', '#fff2c4', gold.light]) }) +
      each(CRATERS, ([x, y, size]) => oval(x, y, size, size * 0.86, { fill: gold.main, opacity: 0.22 })) +
      times(10, (index) => at(-420 + index * 92, 26, 1.2 + (index % 2) * 0.4, 0, draw.cloud('#ffffff', '#d4c0ff'))),
    tall: draw.cloud('#ffffff', '#c8b4fc'),
    low: draw.cloud('#ffffff', '#f0c4ec'),
    over:
      thread(70, 330, 66, pink) +
      thread(158, 240, 50, gold) +
      thread(232, 96, 40, sky) +
      thread(552, 110, 42, mint) +
      thread(620, 236, 54, pink) +
      thread(706, 360, 64, gold),
  });
}
