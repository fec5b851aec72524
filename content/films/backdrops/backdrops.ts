/** The places where films play. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import { at, blur, disc, down, each, moved, path, round, scaled, times } from '../../art/svg';
import { ALL_ROUND, inRoom, SOFTLY, STEADY, stream } from '../../effects/kit';
import { tones } from '../../kit/theme/color';
import * as draw from './drawings';

export interface Backdrop {
  /** From the top down to the horizon, where haze hides the line between the wall and the floor. */
  readonly sky: readonly [string, ...string[]];
  readonly horizon: string;
  /** The colours of the floor at the stage and farther out, and the light of the magic circle. */
  readonly ground: readonly [string, string];
  readonly glow: string;
  /** What is painted on the wall, in a box of 1000 by 1000. Most shots show x from 250 to 750, and y from 500 down. */
  readonly far: string;
  /** The two kinds of pieces around the stage, each in a box of 200 by 200. */
  readonly tall: string;
  readonly low: string;
  /** What floats through the air. */
  readonly air: ModelFile;
}

const { pink, lilac, gold, mint, sky, rose } = tones;
const EVERYWHERE = {
  area: [420, 340, 420],
  at: [0, 160, -60],
  life: [2.5, 4],
  fade: SOFTLY,
} as const;

const motes = (color: string) =>
  stream('sparkle', { ...EVERYWHERE, rate: 34, size: [4, 11], speed: [3, 12], colors: ['#ffffff', color] });
const falling = (picture: string, rate: number, size: readonly [number, number]) =>
  stream(picture, { ...EVERYWHERE, rate, size, speed: [-38, -20], grow: STEADY, turn: ALL_ROUND, spin: [-90, 90] });
const clouds = (count: number, top: number, bottom: number, color: string, shade: string) =>
  draw.strewn(count, top, bottom, (size) => scaled(0.5 + 0.6 * size, draw.cloud(color, shade)));
/** The moon or the sun, in a halo. */
const orb = (x: number, y: number, radius: number) =>
  draw.light(x, y, radius * 2.6, '#ffe9c8') + disc(x, y, radius, { fill: round(['#fffef4', '#fff8dc', '#ffe9b0']) });
const aurora = (y: number, color: string) =>
  path(`M-20,${y} h20 q125,-90 250,0 t250,0 t250,0 t250,0 h20 v-150 H-20Z`, {
    fill: down(`${color}/0`, `${color}/0`, `${color}/.55`, color),
    filter: blur(7),
  });

export const backdrops = {
  /** Above the clouds, at night. */
  stars: {
    sky: ['#2c2078', '#3d2c96', '#6a4cc4', '#b884e0'],
    horizon: '#f0b8e8',
    ground: ['#8f74e0', '#6a54c4'],
    glow: '#c8b4ff',
    far:
      draw.light(380, 640, 240, '#8fa8ff') +
      draw.light(660, 760, 200, '#ff9ad8') +
      draw.stars(900) +
      clouds(12, 930, 1000, '#e8c8f8', '#b894e8'),
    tall: draw.crystals(lilac, 150),
    low: draw.cloud('#f4e6ff', '#a488e8'),
    air: inRoom(motes(gold.light)),
  },
  /** A pond on the night of the lantern feast. */
  lanterns: {
    sky: ['#33207a', '#4e2a8e', '#9440a0', '#e8709a'],
    horizon: '#ffb69e',
    ground: ['#a85cb8', '#6c3c9e'],
    glow: '#ffb6b0',
    far:
      draw.stars(760) +
      orb(500, 690, 78) +
      draw.hills(170, 4, '#8a48a8', '#e088a8') +
      times(4, (index) => at(130 + 247 * index, 990, 1.15, 0, draw.pagoda('#a8488e', '#5e2c86'))) +
      draw.strewn(54, 380, 860, (size) => draw.paperLantern(0, 0, 7 + 15 * size ** 2)),
    tall: draw.tree(pink, '#6a3478') + draw.paperLantern(-52, -86, 20) + draw.paperLantern(50, -92, 17),
    low: draw.waterLily(pink),
    air: inRoom(motes(gold.main), falling('petals', 7, [4, 7])),
  },
  /** Above the clouds, at sunrise. */
  sunrise: {
    sky: ['#5468dc', '#7480ec', '#b494ec', '#ffb0b0'],
    horizon: '#ffe6b0',
    ground: ['#c8a4f0', '#a48ce8'],
    glow: '#ffe4d0',
    far:
      at(500, 850, 1, 10, draw.sunRays('#fff3c0')) +
      orb(500, 850, 66) +
      clouds(7, 520, 800, '#fff0f0', '#f4b4dc') +
      clouds(14, 940, 1005, '#fff6e6', '#ffc0c0'),
    tall: draw.column(lilac) + scaled(0.42, draw.cloud('#ffffff', '#ffc8d0')),
    low: draw.cloud('#fff6ee', '#d0a8ec'),
    air: inRoom(motes(gold.main)),
  },
  /** The land of the friendly fire, where even the trees burn without harm. */
  embers: {
    sky: ['#43206e', '#86307e', '#d8507c', '#ff8c5c'],
    horizon: '#ffe08c',
    ground: ['#ffbc88', '#dc6c80'],
    glow: '#ffe9a0',
    far:
      draw.stars(700) +
      at(500, 720, 1.1, 10, draw.sunRays('#ffe08c')) +
      orb(500, 720, 96) +
      draw.hills(210, 4, '#8a2f74', '#e8607c') +
      draw.hills(110, 6, '#c8487c', '#ffb070') +
      draw.strewn(26, 420, 840, (size) => draw.light(0, 0, 6 + 16 * size, '#ffc860')),
    tall: draw.tree({ ...gold, main: '#ff9a4c', deep: rose.deep }, '#7c2c68'),
    low: draw.fireLily(),
    air: inRoom(motes(gold.main), falling('petals', 5, [4, 7])),
  },
  garden: {
    sky: ['#6fa8f8', '#8fc4ff', '#c4e4ff'],
    horizon: '#f0fbe8',
    ground: ['#b8f0c0', '#84dcb0'],
    glow: '#fff6c0',
    far:
      moved(500, 990, draw.rainbow(390)) +
      clouds(8, 520, 820, '#ffffff', '#dce4ff') +
      at(610, 960, 1.05, 0, draw.castle(lilac)) +
      draw.hills(90, 6, '#98e4c0', '#d8f8d8'),
    tall: draw.tree(pink, '#b47888'),
    low: draw.bush(mint),
    air: inRoom(falling('petals', 20, [4, 8])),
  },
  snow: {
    sky: ['#34409e', '#4860c4', '#78a0ec'],
    horizon: '#dcecff',
    ground: ['#f0f6ff', '#b8d0f8'],
    glow: '#9ad8ff',
    far:
      draw.stars(820) +
      aurora(570, '#f0a0ff') +
      aurora(690, '#8affd8') +
      draw.hills(200, 4, '#ffffff', '#9ab8f4') +
      at(400, 985, 1.15, 0, draw.castle(sky)),
    tall: draw.pine(sky),
    low: draw.crystals(sky, 120),
    air: inRoom(motes(sky.light), falling('glow', 50, [3, 7])),
  },
  sea: {
    sky: ['#b0f4f4', '#6cd4ec', '#48a4e4', '#5890e0'],
    horizon: '#8cc8f0',
    ground: ['#fff0d0', '#c0dce8'],
    glow: '#a0fff0',
    far:
      at(500, 380, 1.3, 10, draw.sunRays('#ffffff')) +
      draw.hills(150, 6, '#5880dc', '#80b8ec') +
      at(600, 985, 1.1, 0, draw.castle(pink)) +
      draw.strewn(70, 400, 940, (size) => disc(0, 0, 2 + 6 * size, { fill: round(['#fff/0', '#fff/.1', '#fff/.7']) })),
    tall: draw.seaweed(mint),
    low: draw.coral(rose),
    air: inRoom(stream('bubble', { ...EVERYWHERE, rate: 20, size: [4, 13], speed: [18, 40], grow: STEADY })),
  },
  candy: {
    sky: ['#b89cf8', '#e8a8f0', '#ffbcdc'],
    horizon: '#fff0e4',
    ground: ['#ffe0ec', '#ffb4d4'],
    glow: '#fff6d0',
    far:
      moved(500, 980, draw.rainbow(380)) +
      clouds(9, 520, 860, '#ffffff', '#c8e4ff') +
      draw.hills(170, 6, '#fffaf0', '#ffa8cc') +
      draw.hills(90, 8, '#c8f7e2', '#fff0e4'),
    tall: draw.lollipop(rose),
    low: draw.gumdrops(),
    air: inRoom(falling('confetti', 22, [4, 7])),
  },
  palace: {
    sky: ['#8a64cc', '#b088e0', '#dcb0ec'],
    horizon: '#fbdcf0',
    ground: ['#f4d4f4', '#c8a0e8'],
    glow: '#ffe9a8',
    far:
      times(7, (index) => moved((500 + (index * 1000) / 7) % 1000, 950, draw.archedWindow('#fff0c0'))) +
      times(7, (index) =>
        path(`M${(index * 1000) / 7},540 q71,110 143,0 v-40 h-143Z`, {
          fill: down(rose.deep, pink.main),
          stroke: gold.light,
          'stroke-width': 4,
        }),
      ) +
      draw.strewn(60, 300, 640, (size) => draw.light(0, 0, 6 + 12 * size, '#fff3c9')),
    tall: draw.column(lilac),
    low: draw.bush(pink),
    air: inRoom(motes(gold.main)),
  },
  /** A clearing at dusk, full of fireflies. */
  forest: {
    sky: ['#1d5470', '#2c8088', '#6cc4a0'],
    horizon: '#d8f8c0',
    ground: ['#9ce8b0', '#58b89c'],
    glow: '#fff6a8',
    far:
      draw.light(420, 640, 300, '#b8ffc8') +
      draw.trunks(17, '#3f9a94') +
      draw.hills(130, 7, '#4cae98', '#a8e8b0') +
      draw.trunks(9, '#2c7c84') +
      draw.strewn(60, 420, 960, (size) => draw.light(0, 0, 6 + 10 * size, '#fff6b0')),
    tall: draw.tree(mint, '#4c6a80'),
    low: draw.mushroom(rose),
    air: inRoom(
      motes(gold.main),
      stream('glow', { ...EVERYWHERE, rate: 16, size: [5, 10], speed: [-8, 12], colors: ['#fff6a8', '#ffffff'] }),
    ),
  },
  /** A rose garden in the evening sun. */
  roses: {
    sky: ['#9c84ec', '#dc9ce8', '#ffbcd0'],
    horizon: '#fff0dc',
    ground: ['#ffdce4', '#eca4c8'],
    glow: '#fff0c8',
    far:
      orb(400, 800, 70) +
      clouds(9, 520, 860, '#fff4f0', '#f0b4e0') +
      at(620, 975, 1.05, 0, draw.castle(rose)) +
      draw.hills(90, 8, '#8cdcb4', '#ffe0e4') +
      times(12, (index) => at(40 + 84 * index, 1004, 0.55, 0, draw.roseBush(pink))),
    tall: draw.roseArch(rose),
    low: draw.roseBush(rose),
    air: inRoom(falling('petals', 16, [4, 8]), motes(gold.light)),
  },
  /** The world on a blackboard, as a child draws it. */
  chalk: {
    sky: ['#26357e', '#344a9c', '#4a68be'],
    horizon: '#7c9ce4',
    ground: ['#5470cc', '#3c54a8'],
    glow: '#c0d4ff',
    far:
      at(640, 590, 1.1, 0, draw.chalkSun()) +
      moved(400, 975, draw.chalkHouse()) +
      draw.strewn(7, 540, 760, (size) => scaled(0.5 + 0.5 * size, draw.chalkCloud())) +
      draw.strewn(60, 300, 820, (size) => scaled(0.2 + 0.3 * size, draw.chalkStar())) +
      draw.chalk('M0,960 q62,-70 125,0 t125,0 t125,0 t125,0 t125,0 t125,0 t125,0 t125,0', mint.main, 6),
    tall: draw.crayon(rose),
    low: draw.chalkFlower(pink),
    air: inRoom(motes(sky.light)),
  },
  /** A theatre, with the curtain down and all lamps on. */
  stage: {
    sky: ['#3c1c68', '#6a2c8c', '#a0409c'],
    horizon: '#ffb4d0',
    ground: ['#d890d8', '#8c50b4'],
    glow: '#ffe9a8',
    far:
      draw.curtains({ ...rose, light: '#f078b0', main: '#c84898', deep: '#8c2c80' }) +
      each(['#fff0b0', '#ffc0e8', '#c0e0ff', '#fff0b0', '#ffc0e8'], (color, index) =>
        at(100 + 200 * index, 380, 1, index % 2 ? 9 : -9, draw.spotlight(color)),
      ) +
      draw.strewn(50, 300, 460, (size) => draw.light(0, 0, 6 + 8 * size, '#fff3c9')),
    tall: draw.stageLamp(lilac),
    low: draw.footlights(),
    air: inRoom(motes(gold.main), falling('confetti', 8, [3, 6])),
  },
} satisfies Record<string, Backdrop>;
export type BackdropName = keyof typeof backdrops;
