/** The audience of a show: children on both sides of the runway, with light sticks, hearts and stars in their hands. */
import { heart, rich, star } from '../../art/motifs';
import { at, blur, box, disc, effect, group, line, moved, oval, path, scaled } from '../../art/svg';
import { type ToneName, tones } from '../../kit/theme/color';
import type { Mood } from '../../people/moods';
import { drawPortrait, type Recipe } from '../../people/person';
import { type Piece, placed, repeated } from '../build/piece';
import { rectangle } from '../build/shapes';
import { EDGE, END, FLOOR } from './runway';

type Holds = 'stick' | 'heart' | 'star' | 'phone';
type Fan = readonly [mood: Mood, clothes: ToneName, holds: Holds, recipe: Recipe];

// biome-ignore format: one child a line
const FANS: readonly Fan[] = [
  ['laughing', 'pink', 'stick', { kind: 'girl', hair: ['twintails', 'pink'], eyes: ['round', 'rose'], outfit: ['sailor', 'pink', 'gold'], wears: ['bow'] }],
  ['glad', 'sky', 'heart', { kind: 'boy', hair: ['tousled', 'ginger'], eyes: ['bright', 'green'], outfit: ['dungarees', 'sky', 'mint'] }],
  ['dazzled', 'gold', 'star', { kind: 'girl', skin: 'golden', hair: ['bob', 'midnight'], eyes: ['round', 'amber'], outfit: ['coat', 'gold', 'rose'], wears: ['beret'] }],
  ['laughing', 'mint', 'stick', { kind: 'girl', skin: 'brown', hair: ['puffs', 'cocoa'], eyes: ['round', 'violet'], outfit: ['pinafore', 'mint', 'pink'] }],
  ['glad', 'lilac', 'phone', { kind: 'girl', hair: ['wavy', 'blue'], eyes: ['gentle', 'blue'], outfit: ['petals', 'lilac', 'sky'], wears: ['starClip'] }],
  ['laughing', 'peach', 'heart', { kind: 'girl', skin: 'rosy', hair: ['braids', 'blonde'], eyes: ['round', 'teal'], outfit: ['pinafore', 'peach', 'cream'], wears: ['glasses'] }],
  ['dazzled', 'rose', 'stick', { kind: 'boy', skin: 'brown', hair: ['neat', 'midnight'], eyes: ['bright', 'brown'], outfit: ['blazer', 'plum', 'gold'] }],
  ['glad', 'pink', 'star', { kind: 'girl', hair: ['buns', 'cherry'], eyes: ['almond', 'rose'], outfit: ['hanfu', 'red', 'gold'], wears: ['catEars'] }],
];

/** They sit in the dim light of the hall, so that the people on the runway stand out. */
const dusk = effect(
  'dusk',
  (id) =>
    `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="` +
    '.8 0 .04 0 .06  0 .7 .06 0 .06  .02 .02 .84 0 .13  0 0 0 1 0"/></filter>',
);

const WIDTH = 0.74;
const HEIGHT = 0.92;

const held: Readonly<Record<Holds, (tone: ToneName) => string>> = {
  stick: (tone) =>
    oval(0, -13, 9, 17, { fill: tones[tone].main, opacity: 0.5, filter: blur(3) }) +
    box(-2.6, -25, 5.2, 24, 2.6, { fill: tones[tone].light }),
  heart: () => heart(0, -12, 12, { fill: '#ff86b4', stroke: '#ffe6f2', 'stroke-width': 1.6 }),
  star: () => star(0, -12, 13, { fill: '#ffdc70', stroke: '#fff8dc', 'stroke-width': 1.6 }),
  phone: () => box(-5, -18, 10, 16, 2, { fill: '#7c62cc' }) + box(-3.8, -16.5, 7.6, 12, 1, { fill: '#dff2ff' }),
};

function drawFan([mood, clothes, holds, recipe]: Fan) {
  const tone = tones[clothes];
  const skin = '#ffdcc8';
  const arm = (side: 1 | -1, x: number, y: number) =>
    line(`M${side * 9},22 Q${side * (x + 7)},${y + 26} ${side * x},${y}`, tone.main, 7) +
    disc(side * x, y - 2, 4, { fill: skin });
  return (w: number, h: number) =>
    moved(
      w / 2,
      h * 0.46,
      group(
        { filter: dusk },
        path('M-17,56 C-19,30 -14,17 0,17 C14,17 19,30 17,56Z', { fill: rich(tone) }),
        arm(-1, 25, -2),
        arm(1, 26, -8),
        scaled(0.62, drawPortrait(recipe, mood)),
      ),
      at(26, -10, 1, 12, held[holds](clothes)),
    );
}

const ROWS = [
  { x: EDGE + 0.62, y: FLOOR + 0.02, shift: 0 },
  { x: EDGE + 1.18, y: FLOOR + 0.3, shift: 0.35 },
  { x: EDGE + 1.8, y: FLOOR + 0.6, shift: 0.1 },
];
const GAP = 0.72;
/** They look up a little, so that the camera still sees faces when it comes down from above. */
const LEAN = -24;

/** Half of them jump while the others land, so each half is a separate part. */
export function fans(half: 0 | 1): Piece[] {
  const seats = ROWS.flatMap(({ x, y, shift }, row) =>
    Array.from({ length: Math.floor((END + 1.5) / GAP) }, (_, i) => {
      const z = -0.9 + shift + i * GAP;
      return [1, -1].map((side) => ({
        seat: i * 3 + row * 5 + (side > 0 ? 0 : 4),
        place: { x: side * x, y: y + 0.03 * Math.sin(i * 2.4 + row), z, turn: side * -24 },
      }));
    }).flat(),
  );
  return FANS.flatMap((fan, number) => {
    if (number % 2 !== half) return [];
    const own = seats.filter(({ seat }) => seat % FANS.length === number);
    const look = { paint: drawFan(fan), see: 'through holes', isGhost: true, glow: 1 } as const;
    return repeated(
      own.map(({ place }) => place),
      placed({ lean: LEAN }, rectangle(look, WIDTH, HEIGHT)),
    );
  });
}
