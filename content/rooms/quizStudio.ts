/** The studio of the quiz: two lit places, racks full of clothes, and a question on the screen behind them. */
import type { Triple } from '../../src/tables/types';
import { around, onOval } from '../art/arranged';
import { emoji } from '../art/items/emoji';
import { heart, star, star4 } from '../art/motifs';
import { at, box, contour, disc, down, each, filled, line, path, round, times } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { TURN } from '../models/shape/numbers';
import { inPairs, type Look, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import { board, ellipse, rectangle, roundBox } from './build/shapes';
import { carpet, FROM_ABOVE, partsOf, podium } from './shows/catwalk';
import { fans } from './shows/fans';
import { beams, farWall, type HallColors, vault } from './shows/hall';

const colors: HallColors = {
  air: ['#4f7fd8', '#9cc0f6', '#7a9ce0'],
  lights: ['#fff0b8', '#d8f4ff', '#ffd0ec', '#c8ffe8'],
  curtain: ['#8fdcf0', '#58a8dc'],
  beams: ['#fff4c8', '#c8f0ff', '#ffd6f0'],
};
const floor = { carpet: { middle: '#e4f4ff', edge: '#7cc4f0', pattern: '#b4dcf8' } };

/** The z of the platform's middle. */
const STAGE = -1.9;
/** The answers cover the bottom part of the screen, so the platform lifts the two above them. */
const HEIGHT = 0.2;
/** How far the two are from the middle of the platform, and how far the loser goes to the side. */
const ASIDE = 0.62;
const OFF = 1.45;

/** A question mark, around 0, 0 and 100 high. */
const question = (fill: string, edge: string) => {
  const hook = 'M-23,-22 C-23,-52 25,-52 25,-20 C25,4 1,2 1,24';
  return line(hook, edge, 30) + disc(1, 46, 15, { fill: edge }) + line(hook, fill, 17) + disc(1, 46, 8.5, { fill });
};

function screen(w: number, h: number): string {
  const x = w / 2;
  const y = h * 0.45;
  return (
    filled(w, h, down('#ffd9ee', '#ffc0e4', '#c8a8f4')) +
    around(x, y, 20, path(`M0,0 L${-0.08 * w},${-w} H${0.08 * w}Z`, { fill: '#fff', opacity: 0.3 })) +
    disc(x, y, w * 0.42, { fill: round(['#fff', '#fff/.9', '#fff/0']) }) +
    at(x, y, 2.5, 0, question(tones.pink.main, '#fff')) +
    times(12, (i) => {
      const angle = (i / 12) * TURN + 0.2;
      const px = x + Math.cos(angle) * w * 0.4;
      const py = y + Math.sin(angle) * w * 0.44;
      return i % 3
        ? star4(px, py, 16 + (i % 4) * 5)
        : heart(px, py, 26, { fill: tones.rose.light, stroke: '#fff', 'stroke-width': 4 });
    })
  );
}

const CLOTHES = ['dress', 'kimono', 'coat', 'sari', 't-shirt'];
/** A rack on which clothes hang. */
const rack = (w: number, h: number) =>
  box(6, 8, w - 12, 6, 3, { fill: '#ffd27a' }) +
  each([9, w - 15], (x) => box(x, 8, 6, h - 12, 3, { fill: '#ffd27a' })) +
  each(CLOTHES, (garment, i) => {
    const x = 24 + (i * (w - 48)) / (CLOTHES.length - 1);
    return (
      path(`M${x},12 q6,6 0,10 l-11,8 h22 l-11,-8`, contour('#9a78d0', 2)) +
      at(x, 62, 0.62, i % 2 ? 3 : -3, emoji(garment, { turn: i * 40 })())
    );
  }) +
  each(['high-heeled-shoe', 'handbag', 'womans-boot'], (thing, i) => at(30 + i * 40, h - 15, 0.26, 0, emoji(thing)()));

const cube = (color: string): Look => ({
  paint: (w, h) => filled(w, h, color) + at(w / 2, h / 2, Math.min(w, h) / 150, 0, question('#fff', color)),
  glow: 0.7,
  detail: 1,
});

/** A disc of light under each of the two. */
const spot = (tone: Tone) => (w: number) => {
  const r = w / 2;
  return (
    disc(r, r, r * 0.98, { fill: '#fff' }) +
    disc(r, r, r * 0.9, { fill: round(['#fff', tone.light, tone.main]) }) +
    onOval(r, r, r * 0.7, r * 0.7, 10, (x, y) => star(x, y, r * 0.11, { fill: '#fff' }))
  );
};
const spots = [-1, 1].map((side) =>
  placed(
    { x: side * ASIDE, y: HEIGHT + 0.014, z: STAGE, lean: -90 },
    board({ paint: spot(side < 0 ? tones.pink : tones.sky), glow: 1, detail: 1 }, ellipse(0.44, 0.44, 36)),
  ),
);

const set: readonly Piece[] = [
  ...inPairs(
    placed(
      { x: 1.72, y: HEIGHT, z: STAGE - 0.85, turn: -22 },
      rectangle({ paint: rack, see: 'through holes', isGhost: true, glow: 0.95, detail: 1.2 }, 1.3, 1.3),
    ),
  ),
  ...placed({ x: -1.42, y: HEIGHT, z: STAGE + 0.1, turn: 20 }, roundBox(cube('#ffb04c'), [0.32, 0.32, 0.32], 0.05)),
  ...placed({ x: 1.42, y: HEIGHT, z: STAGE + 0.1, turn: -16 }, roundBox(cube('#58ccb4'), [0.32, 0.32, 0.32], 0.05)),
];

const part = partsOf('quiz_studio');
const place = (x: number): Triple => [x, HEIGHT, STAGE];

export default {
  name: 'fashion_show_stage_ndwc',
  light: {
    main: [-0.3, 0.9, 0.5],
    mainStrength: 0.4,
    reach: 0.6,
    shades: ['#6a7fc8', '#a4b4e4', '#e8f0ff', '#ffffff'],
    lamps: [],
  },
  parts: [
    part('hall', 896, [...vault(colors), ...farWall(colors, screen)]),
    part('stage', 1024, [...carpet(floor), ...placed({ y: HEIGHT }, podium(floor, STAGE)), ...spots, ...set]),
    part('fansA', 512, fans(0)),
    part('fansB', 512, fans(1)),
    part('beams', 256, beams(colors)),
  ],
  // The show has its own camera. These are its fixed places.
  cameras: {},
  views: {
    above: FROM_ABOVE,
    whole: { from: [0, 1.3, 3.2], to: [0, 1.3 - 0.07, 2.2], fieldOfView: 60 },
    winner: { from: [0, 1.3, 1], to: [0, 1.3 - 0.07, 0], fieldOfView: 60 },
    body: { from: [0, 1, 2], to: [0, 1 - 0.07, 1], fieldOfView: 60 },
    chest: { from: [-0.6, 1.4, -0.5], to: [-0.6, 1.4 - 0.14, -1.5], fieldOfView: 60 },
    head: { from: [-0.62, 1.5, -1], to: [-0.62, 1.5 - 0.14, -2], fieldOfView: 60 },
  },
  places: {
    originPosMyNode2: place(-ASIDE),
    originPosEnemyNode2: place(ASIDE),
    originPosMyNode1: place(-OFF),
    originPosEnemyNode1: place(OFF),
    endPosNode: [0, HEIGHT, STAGE + 0.25],
  },
} satisfies Room;
