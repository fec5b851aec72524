/** The suits that draws and ads give, each worn by the doll in front of a round window: "res/ui/bg/wawa_1.png" to 6. */
import { type Tone, tones } from '../../kit/theme/color';
import { drawn } from '../items/drawn';
import { stuck } from '../items/sticker';
import { flower, heart, shaded, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { sparkles } from '../scenes/nature';
import { at, box, disc, down, each, line, moved, oval, round } from '../svg';

const WIDTH = 320;
const HEIGHT = 460;
const MIDDLE = WIDTH / 2;
/** The size of the photographs made by `npm run taken`. */
const DOLL = { width: 280, height: 400 };
const FOOT = 440;

type Ornament = (x: number, y: number, size: number, turn: number) => string;

const bubble: Ornament = (x, y, size) =>
  disc(x, y, size / 2, {
    fill: round(['#fff/.1', '#fff/.3', '#d9f6ff/.9']),
    stroke: '#fff',
    'stroke-width': 3,
  }) + oval(x - size * 0.17, y - size * 0.19, size * 0.1, size * 0.07, { fill: '#fff' });
const note: Ornament = (x, y, size, turn) =>
  at(
    x,
    y,
    size / 100,
    turn,
    line('M-18,34 V-38 L30,-46 V24', '#fff', 9),
    oval(-30, 34, 16, 12, { fill: '#fff' }),
    oval(18, 25, 16, 12, { fill: '#fff' }),
  );
const ornaments = {
  bubbles: bubble,
  notes: note,
  stars: (x, y, size, turn) => star(x, y, size, { fill: tones.gold.light, stroke: '#fff', 'stroke-width': 8 }, turn),
  flowers: (x, y, size, turn) => flower(x, y, size, turn, tones.lilac),
  hearts: (x, y, size, turn) => heart(x, y, size, { fill: '#fff' }, turn),
} satisfies Record<string, Ornament>;

/** The places of the ornaments on the edge of the window. */
const RIM: [x: number, y: number, size: number, turn: number][] = [
  [28, 118, 44, -18],
  [62, 58, 32, 12],
  [290, 126, 48, 16],
  [252, 54, 30, -10],
  [20, 300, 34, 24],
  [300, 306, 38, -20],
];

interface Wawa {
  /** The suits that the draw gives; if there are two, the second is behind. */
  readonly sets: readonly [number, number?];
  readonly sky: readonly [string, string, string];
  readonly tone: Tone;
  readonly ornament: keyof typeof ornaments;
  /** Money lies at the doll's feet, for a draw that gives nothing else. */
  readonly isRich?: boolean;
}
const WAWA: readonly Wawa[] = [
  { sets: [7, 22], sky: ['#8fdcc9', '#c9f3e6', '#fff0dc'], tone: tones.mint, ornament: 'hearts' },
  { sets: [38], sky: ['#a98cf0', '#dcb8f8', '#ffd3e8'], tone: tones.lilac, ornament: 'notes', isRich: true },
  { sets: [37], sky: ['#5b54b8', '#9a7fe0', '#f1b8e2'], tone: tones.lilac, ornament: 'stars' },
  { sets: [12, 41], sky: ['#b49af2', '#dcc8fb', '#c8f0ee'], tone: tones.lilac, ornament: 'flowers' },
  { sets: [39], sky: ['#5f8fe0', '#86dccb', '#d9c6ff'], tone: tones.mint, ornament: 'stars' },
  { sets: [17], sky: ['#6fb4f2', '#a9e6f2', '#f3ecff'], tone: tones.sky, ornament: 'bubbles' },
];

function paste([front, behind]: Wawa['sets']) {
  const doll = (set: number, middle: number, scale: number, foot: number) => ({
    file: `content/taken/res/icon/suitPosed/${set}.png`,
    x: Math.round(middle - (DOLL.width * scale) / 2),
    y: Math.round(foot - DOLL.height * scale),
    width: Math.round(DOLL.width * scale),
  });
  if (!behind) return [doll(front, MIDDLE, 1, FOOT)];
  return [doll(behind, MIDDLE + 62, 0.86, FOOT - 16), doll(front, MIDDLE - 54, 0.92, FOOT)];
}

const draw = ({ sky, tone, ornament }: Wawa) =>
  oval(MIDDLE, 200, 150, 186, softShadow(0.35, 6, tone.deep)) +
  oval(MIDDLE, 196, 148, 184, { fill: shaded(tones.gold) }) +
  oval(MIDDLE, 196, 142, 178, { fill: '#fff' }) +
  oval(MIDDLE, 196, 134, 170, { fill: down(...sky) }) +
  oval(MIDDLE, 190, 96, 130, { fill: round(['#fff/.75', '#fff/.2', '#fff/0']) }) +
  moved(54, 40, sparkles(ornament.length * 7, 16, 210, 250)) +
  oval(MIDDLE, FOOT - 10, 138, 24, softShadow(0.3, 4, tone.deep)) +
  box(MIDDLE - 132, FOOT - 24, 264, 20, 10, { fill: tone.main }) +
  oval(MIDDLE, FOOT - 4, 132, 17, { fill: tone.main }) +
  oval(MIDDLE, FOOT - 20, 132, 18, { fill: down('#fff', tone.light), stroke: '#fff', 'stroke-width': 2 }) +
  each(RIM, (row) => ornaments[ornament](...row)) +
  star4(286, 218, 26) +
  star4(36, 214, 22);

/** Coins and diamonds, heaped up on both sides. */
const TREASURE: [name: 'coin' | 'diamond', x: number, y: number, size: number, turn: number][] = [
  ['coin', 62, 400, 58, -12],
  ['coin', 262, 402, 58, 14],
  ['diamond', 98, 396, 50, 10],
  ['diamond', 226, 398, 50, -12],
  ['coin', 40, 428, 62, 8],
  ['coin', 88, 434, 66, -6],
  ['coin', 236, 434, 66, 8],
  ['coin', 284, 428, 60, -10],
  ['diamond', 130, 436, 46, -8],
  ['diamond', 196, 436, 46, 12],
];
const treasure = () => each(TREASURE, ([name, x, y, size, turn]) => stuck(drawn[name], x, y, size, turn));

export default WAWA.map(
  (wawa, index): Picture => ({
    path: `res/ui/bg/wawa_${index + 1}.png`,
    width: WIDTH,
    height: HEIGHT,
    draw: () => draw(wawa),
    paste: paste(wawa.sets),
    cover: wawa.isRich ? treasure : undefined,
  }),
);
