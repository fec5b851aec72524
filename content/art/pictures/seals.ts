/** The pictures for the seals of characters: glass for the films, locks and a key for the effects. */
import { type Tone, type ToneName, tones } from '../../kit/theme/color';
import { around, inCircle } from '../arranged';
import { crown, eyeLights, flower, heart, rimmed, softShadow, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { facet, octagon } from '../polygons';
import { bambooMoon, dreamClouds, greenhouse, iceHall, memoryClouds, roseHall } from '../scenes/sealPlaces';
import {
  at,
  blur,
  box,
  clipped,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  oval,
  path,
  ring,
  round,
  scaled,
  times,
  turned,
} from '../svg';
import { single } from './effects';
import { speechBubble } from './stories';

const { gold, lilac, mint, pink, rose, sky } = tones;

/** Clear glass, round: a bright rim, and two streaks of light. */
const glass: Picture = {
  path: 'res/texture/seal/glass.png',
  width: 256,
  height: 256,
  in3D: true,
  draw: () => {
    const streak = (x: number, width: number, opacity: number) =>
      at(128, 128, 1, 32, box(x, -190, width, 380, 8, { fill: down('#fff/0', '#fff', '#fff/0'), opacity }));
    return clipped(
      disc(128, 128, 127),
      disc(128, 128, 127, { fill: round(['#e6f0ff/.05', '#e6f0ff/.08', '#eef4ff/.2', '#ffffff/.75']) }),
      group({ filter: blur(2) }, streak(-86, 44, 0.42), streak(-28, 14, 0.34), streak(72, 20, 0.2)),
      star4(66, 62, 22),
    );
  },
};

/** The glass of the round mirror, over the character in it. */
const shine: Picture = {
  path: 'res/ui/seals/shine.png',
  width: 340,
  height: 340,
  isSoft: true,
  draw: () => scaled(340 / 256, glass.draw()),
};

/** White, with a bright middle and facets: it takes the colour of its plate. */
const plate: Picture = {
  path: 'res/texture/seal/plate.png',
  width: 128,
  height: 128,
  in3D: true,
  draw: () =>
    filled(128, 128, down('#fff/.62', '#fff/.4', '#fff/.66')) +
    path('M0,128 L46,0 H76 L30,128Z', { fill: '#fff', opacity: 0.4 }) +
    path('M70,128 L112,0 H122 L82,128Z', { fill: '#fff', opacity: 0.3 }) +
    each(
      [
        [34, 40, 24],
        [92, 80, 18],
        [60, 104, 12],
      ],
      ([x, y, size]) => star4(x, y, size),
    ),
};

/** Wish cards in boxes of 160 by 256. */
const CARD = { width: 160, height: 256 };
const cardOf = (tone: Tone, sky: readonly string[], motif: string) => {
  const { width, height } = CARD;
  const frame = (inset: number, stroke: string, line: number) =>
    box(inset, inset, width - 2 * inset, height - 2 * inset, 13, { fill: 'none', stroke, 'stroke-width': line });
  const corner = (x: number, y: number) => heart(x, y, 15, { fill: gold.light });
  return (
    filled(width, height, down(...sky)) +
    times(16, (index) => star4(22 + ((index * 53) % 118), 24 + ((index * 71) % 208), 5 + (index % 3) * 3)) +
    oval(width / 2, 122, 62, 74, { fill: round(['#fff/.85', '#fff/.35', '#fff/0']) }) +
    moved(width / 2, 120, motif) +
    frame(6, gold.main, 5) +
    frame(12, tone.line, 1.2) +
    corner(22, 24) +
    corner(width - 22, 24) +
    corner(22, height - 22) +
    corner(width - 22, height - 22)
  );
};
const smile = (y = 0) =>
  line(`M-14,${y} q4,5 8,0 M6,${y} q4,5 8,0 M-6,${y + 9} q6,6 12,0`, gold.line, 2.4) +
  oval(-18, y + 8, 5, 3, { fill: pink.main, opacity: 0.7 }) +
  oval(18, y + 8, 5, 3, { fill: pink.main, opacity: 0.7 });
const golden = { stroke: gold.line, 'stroke-width': 2.5 };
const magicBack = cardOf(
  lilac,
  ['#4a348e', '#7a54c0', '#b884e0'],
  inCircle(8, () =>
    path('M0,0 C-15,-14 -13,-44 0,-60 C13,-44 15,-14 0,0Z', {
      fill: '#fff',
      'fill-opacity': 0.16,
      stroke: gold.light,
      'stroke-width': 2,
    }),
  ) +
    ring(0, 0, 66, gold.light, 2) +
    star(0, 0, 40, { fill: gold.main, ...golden }),
);
const starCard = cardOf(
  mint,
  ['#7fd8c8', '#c8f4e4', '#fff7d8'],
  star(0, 0, 100, { fill: down('#fff6c0', gold.main), ...golden }) + smile(2),
);
const moonCard = cardOf(
  sky,
  ['#5a70d8', '#98b8ff', '#e0d8ff'],
  path('M18,-52 A54,54 0 1 0 46,34 A44,44 0 0 1 18,-52Z', { fill: down('#fffbe0', gold.main), ...golden }) +
    at(-22, 6, 0.8, 0, smile()) +
    star4(34, -20, 30),
);
const sunCard = cardOf(
  gold,
  ['#ffc070', '#ffe2a0', '#fff6dc'],
  around(0, 0, 12, path('M-9,-36 L0,-66 L9,-36Z', { fill: gold.deep })) +
    disc(0, 0, 38, { fill: down('#fffbe0', gold.main), ...golden }) +
    smile(-2),
);
const heartCard = cardOf(
  lilac,
  ['#a888ec', '#d8c4ff', '#ffe4f4'],
  heart(0, 6, 92, rimmed(pink, 2.5)) + crown(0, -46, 58) + moved(0, 4, smile()),
);
const roseCard = cardOf(
  rose,
  ['#f07a9c', '#ffb4c4', '#ffeadc'],
  path('M0,20 C4,44 -4,56 2,74 M1,52 C18,40 30,44 34,52 C22,60 10,60 1,56', {
    fill: mint.main,
    stroke: mint.line,
    'stroke-width': 3,
  }) +
    flower(0, -8, 84, 0, rose) +
    flower(0, -8, 44, 36, pink),
);
const CARDS = [magicBack, starCard, moonCard, sunCard, heartCard, roseCard];
const cards: Picture = {
  path: 'res/texture/seal/cards.png',
  width: CARD.width * CARDS.length,
  height: CARD.height,
  in3D: true,
  draw: () => each(CARDS, (card, index) => moved(index * CARD.width, 0, card)),
};

/** Five closed cards, as a story shows them. */
const closedCards: Picture = {
  path: 'res/ui/seals/closed_cards.png',
  width: 364,
  height: 252,
  draw: () =>
    times(5, (index) => {
      const side = index - 2;
      return at(
        182 + side * 50,
        120 + side * side * 7,
        0.62,
        side * 10,
        moved(-CARD.width / 2, -CARD.height / 2, magicBack),
      );
    }),
};

const GEM_TONES = [rose, gold, mint, sky, lilac, pink];
/** The golden setting of a stone. */
const setting = (fill: string) =>
  disc(0, 3, 46, softShadow(0.25, 2, '#5d3a90')) +
  disc(0, 0, 45, rimmed(gold, 2.5)) +
  inCircle(8, () => disc(0, -41, 3.4, { fill: '#fff' })) +
  disc(0, 0, 36, { fill });
/** A cut stone with eight facets. */
const gem = ({ light, main, deep, line: edge }: Tone) =>
  setting(deep) +
  path(octagon(37), { fill: down(light, main, deep), stroke: edge, 'stroke-width': 2 }) +
  times(8, (index) =>
    path(facet(index, 37, 20), { fill: index % 3 ? '#fff' : deep, opacity: [0.42, 0.2, 0.3][index % 3] }),
  ) +
  path(octagon(20), { fill: down('#fff', light, main), opacity: 0.85 }) +
  eyeLights(-14, -16, 24);
const socket = setting(down('#e8c8d8', '#fbeaf2')) + heart(0, 2, 30, { fill: '#fff', opacity: 0.8 });
const jewel = (name: string, drawing: string): Picture => ({
  path: `res/ui/seals/${name}.png`,
  width: 96,
  height: 96,
  draw: () => at(48, 46, 0.98, 0, drawing),
});

/** A padlock in the shape of a heart, in a box of 100. */
const lock = (tone: Tone) => {
  const bow = 'M-17,-8 V-24 a17,17 0 0 1 34,0 V-8';
  return (
    line(bow, '#fff', 19) +
    heart(0, 16, 78, { fill: '#fff', stroke: '#fff', 'stroke-width': 12 }) +
    line(bow, gold.line, 13) +
    line(bow, gold.main, 8.5) +
    heart(0, 16, 78, rimmed(gold, 3)) +
    heart(0, 16, 58, rimmed(tone, 2.5)) +
    disc(0, 13, 6.5, { fill: tone.line }) +
    path('M-3.5,14 h7 l2.5,15 h-12Z', { fill: tone.line }) +
    eyeLights(-19, 4, 17)
  );
};
const LOCKS: readonly (readonly [string, ToneName])[] = [
  ['green', 'mint'],
  ['blue', 'sky'],
  ['yellow', 'gold'],
  ['purple', 'lilac'],
  ['red', 'rose'],
];

/** A golden key with a heart for its handle. */
const keyDrawing = () => {
  const whole = (color: string, width: number) => line('M0,-6 V40 M0,38 H15 M0,25 H11', color, width);
  return (
    whole('#fff', 19) +
    heart(0, -24, 46, { fill: '#fff', stroke: '#fff', 'stroke-width': 14 }) +
    whole(gold.line, 12) +
    whole(gold.main, 7.5) +
    heart(0, -24, 46, rimmed(gold, 3)) +
    heart(0, -24, 24, rimmed(pink, 2)) +
    eyeLights(-13, -33, 14)
  );
};

/** Five petals in a ring, drawn with light. */
const flowerSeal = () => {
  const lines =
    ring(0, 0, 45, '#fff', 0.9) +
    ring(0, 0, 42.5, '#fff', 0.4) +
    ring(0, 0, 21, '#fff', 0.5) +
    inCircle(5, () =>
      path('M0,0 C-17,-10 -17,-32 0,-42 C17,-32 17,-10 0,0Z', {
        fill: '#fff',
        'fill-opacity': 0.1,
        stroke: '#fff',
        'stroke-width': 0.9,
      }),
    ) +
    turned(
      36,
      inCircle(5, () => heart(0, -32, 7, { fill: '#fff' })),
    ) +
    inCircle(30, () => disc(0, -47.6, 0.7, { fill: '#fff' }));
  return group({ filter: blur(1.2), opacity: 0.7 }, lines) + lines;
};

const places = { iceHall, roseHall, greenhouse, memoryClouds, bambooMoon, dreamClouds };

export default [
  ...Object.entries(places).map(
    ([name, draw]): Picture => ({
      path: `res/ui/seals/${name}.jpg`,
      ...FULL_SCREEN,
      draw,
    }),
  ),
  speechBubble('res/ui/seals/bubble.png'),
  shine,
  glass,
  plate,
  cards,
  closedCards,
  jewel('gem_socket', socket),
  ...GEM_TONES.map((tone, index) => jewel(`gem_${index}`, gem(tone))),
  ...LOCKS.map(([name, tone]) => single(`lock_${name}`, 128, lock(tones[tone]))),
  single('key', 128, keyDrawing()),
  single('seal', 512, flowerSeal()),
] satisfies Picture[];
