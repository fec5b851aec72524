/**
 * The effects of the card game's packs. Each rarity has five, made by one recipe from its colours and from what flies
 * around its cards; the rarer it is, the more layers they have. `card_type_db` assigns them to the rarities.
 */
import type { CardType } from '../../src/tables/cards';
import { tones } from '../kit/theme/color';
import { namesOf } from '../pipeline/namesOf';
import { ALL_ROUND, burst, type Effects, flash, GLITTER, onScreen, STEADY, shine, stream } from './kit';

type Rarity = Exclude<keyof typeof CardType, 'ALL'>;

interface Shine {
  /** The light, and the second colour in it. */
  readonly colors: readonly [string, string];
  /** What flies around the card. */
  readonly swarm: 'sparkle' | 'petals' | 'stars' | 'hearts' | 'confetti' | 'bubble' | 'flame';
  /** How rich the effect is, from 1 to 8. */
  readonly wealth: number;
}

const { gold, lilac, mint, peach, pearl, pink, rose, sky } = tones;
const shines: Readonly<Record<Rarity, Shine>> = {
  N: { colors: [pearl.main, lilac.light], swarm: 'sparkle', wealth: 1 },
  R: { colors: [mint.main, '#d9ffb0'], swarm: 'petals', wealth: 2 },
  SR: { colors: [sky.main, '#b8fff4'], swarm: 'bubble', wealth: 3 },
  SSR: { colors: [lilac.main, pink.main], swarm: 'hearts', wealth: 4 },
  UR: { colors: [gold.deep, gold.main], swarm: 'stars', wealth: 5 },
  TR: { colors: [peach.deep, gold.main], swarm: 'flame', wealth: 6 },
  SGR: { colors: [rose.main, gold.main], swarm: 'confetti', wealth: 7 },
  TGR: { colors: [pink.main, sky.main], swarm: 'confetti', wealth: 8 },
};

/** These pictures are white, and take the colours of the layer. */
const WHITE = ['sparkle', 'flame'];
const colored = ({ swarm, colors }: Shine) => (WHITE.includes(swarm) ? { colors } : {});
/** Layers that only some rarities have. */
const from = <Layer>(wealth: number, least: number, ...layers: Layer[]) => (wealth >= least ? layers : []);

/** A card of 290 x 420 as the effects see it; the screens scale them. */
const CARD = { width: 290, height: 420, rim: 560 };
const AREA = [CARD.width + 10, CARD.height, 0] as const;

/** Around a card that has evolved: its edge glows, and sparkles rise from it. */
const evolved = ({ colors, wealth }: Shine) => [
  shine('cardrim', { size: CARD.rim, life: 2.4, colors: colors[0], glows: true }),
  stream('sparkle', { rate: 3 + wealth, size: [14, 34], life: [0.8, 1.5], area: AREA, speed: [8, 34], colors }),
];
/** After the second time the edge has two colours, and the pieces of the rarity fly with the sparkles. */
const evolvedAgain = (look: Shine) => [
  ...evolved(look),
  shine('cardrim', {
    size: CARD.rim * 1.07,
    life: 1.6,
    grow: [0, 0.97, 1, 1.06],
    fade: [0, 0, 0.3, 0.9, 1, 0],
    colors: look.colors[1],
    glows: true,
  }),
  stream(look.swarm, {
    rate: 5,
    size: [20, 40],
    life: [1, 1.8],
    area: AREA,
    speed: [30, 70],
    turn: ALL_ROUND,
    spin: [-90, 90],
    ...colored(look),
  }),
];

/**
 * Behind a card that is shown: rays that turn, and things that rise. The pictures of the rays repeat after 60 degrees.
 */
const behind = (look: Shine) => {
  const { colors, wealth } = look;
  const size = 760 + 70 * wealth;
  return [
    shine('glow', {
      size: size * 0.95,
      life: 3,
      colors: colors[0],
      opacity: 0.45,
      glows: true,
    }),
    shine('rays', {
      size,
      life: 6,
      spin: 10,
      grow: STEADY,
      opacity: 0.7,
      colors: colors[0],
      glows: true,
    }),
    ...from(
      wealth,
      4,
      shine('rays', {
        size: size * 0.82,
        life: 4,
        spin: -15,
        grow: STEADY,
        opacity: 0.45,
        colors: colors[1],
        glows: true,
      }),
    ),
    stream('sparkle', {
      rate: 5 + 3 * wealth,
      size: [20, 54],
      life: [0.9, 1.7],
      radius: 300,
      speed: [40, 130],
      colors: ['#ffffff', colors[1]],
    }),
    ...from(
      wealth,
      2,
      stream(look.swarm, {
        rate: 2 + 1.6 * wealth,
        size: [30, 62],
        life: [1.6, 2.6],
        area: [820, 900, 0],
        speed: [50, 140],
        turn: ALL_ROUND,
        spin: [-110, 110],
        ...colored(look),
      }),
    ),
    ...from(
      wealth,
      6,
      stream('ring', { rate: 0.9, size: [760, 900], life: 1.5, grow: [0, 0.2, 1, 1], colors, glows: true }),
    ),
  ];
};

/** When a card appears: a flash, and a ring that runs outwards. */
const turning = ({ colors, wealth }: Shine) => [
  flash('glow', { size: 700 + 90 * wealth, life: 0.35 + 0.04 * wealth, colors: ['#ffffff', colors[0]] }),
  flash('ring', { size: 700 + 60 * wealth, life: 0.55, colors: colors[0] }),
  ...from(wealth, 4, flash('ring', { size: 900 + 60 * wealth, life: 0.7, delay: 0.14, colors: colors[1] })),
  ...from(
    wealth,
    5,
    flash('rays', { size: 1500, life: 0.9, spin: 50, colors: ['#ffffff', colors[0]], fade: [0, 0.9, 1, 0] }),
  ),
];

/** In front of the card: what flies out of it and, for the rarest ones, rains down afterwards. */
const before = (look: Shine) => {
  const { colors, wealth } = look;
  const flight = { drag: 2, gravity: 260, turn: ALL_ROUND, spin: [-240, 240] } as const;
  return [
    burst('sparkle', {
      count: [8 + 4 * wealth, 10 + 5 * wealth],
      size: [24, 70],
      speed: [260, 620 + 50 * wealth],
      drag: 2.4,
      life: [0.6, 1.2],
      radius: 90,
      colors: ['#ffffff', colors[1]],
    }),
    ...from(
      wealth,
      2,
      burst(look.swarm, {
        ...flight,
        count: [4 + 3 * wealth, 6 + 4 * wealth],
        size: [34, 72],
        speed: [320, 700 + 60 * wealth],
        life: [0.9, 1.7],
        radius: 80,
        ...colored(look),
      }),
    ),
    ...from(
      wealth,
      5,
      burst('stars', {
        ...flight,
        count: [12, 18],
        size: [30, 62],
        speed: [500, 1100],
        life: [1, 1.8],
        radius: 60,
        delay: 0.12,
      }),
    ),
    ...from(
      wealth,
      7,
      stream('confetti', {
        rate: 46,
        seconds: 1.2,
        size: [26, 48],
        life: [1.2, 1.9],
        area: [1000, 60, 0],
        at: [0, 780],
        speed: [-820, -460],
        turn: ALL_ROUND,
        spin: [-300, 300],
      }),
    ),
  ];
};

const deeds = { evolved, evolvedAgain, behind, turning, before };
type Deed = keyof typeof deeds;

/** The id of a rarity's effect. */
export const rarityEffect = (rarity: Rarity, deed: Deed) => `card_${rarity.toLowerCase()}_${deed}`;

const ofRarities: Effects = Object.fromEntries(
  namesOf(shines).flatMap((rarity) =>
    namesOf(deeds).map((deed) => [rarityEffect(rarity, deed), onScreen(...deeds[deed](shines[rarity]))]),
  ),
);

/** The strip of a pack is torn for half a second. Then the light comes out, and the cards follow it. */
const OPENS = 0.5;
const WHIRLS = 1.2;

export default {
  ...ofRarities,

  '83_ui_loop_opencard_01': onScreen(
    burst('sparkle', { count: [14, 18], size: [16, 40], speed: [120, 420], drag: 2.6, radius: 60 }),
    burst('stars', {
      count: [22, 28],
      size: [22, 46],
      speed: [320, 760],
      drag: 1.7,
      gravity: 300,
      life: [0.9, 1.5],
      delay: OPENS,
      turn: ALL_ROUND,
      spin: [-240, 240],
    }),
    stream('sparkle', {
      rate: 70,
      seconds: 1.1,
      size: [20, 52],
      life: [0.5, 1],
      speed: [200, 560],
      drag: 1.6,
      delay: OPENS,
      radius: 50,
      colors: GLITTER,
    }),
    flash('ring', { size: 760, life: 0.6, delay: OPENS, colors: [gold.light, '#ffffff'] }),
    stream('confetti', {
      rate: 40,
      seconds: 0.9,
      size: [20, 36],
      life: [1, 1.6],
      speed: [260, 620],
      drag: 1.4,
      gravity: 340,
      delay: OPENS + 0.1,
      turn: ALL_ROUND,
      spin: [-300, 300],
    }),
    flash('glow', {
      size: 2600,
      life: 2,
      delay: WHIRLS,
      // In front of the cards, which whirl. Pure white would dazzle after the dark sky.
      at: [0, 0, 110],
      colors: lilac.main,
      grow: [0, 0.1, 0.25, 0.8, 1, 1],
      fade: [0, 0, 0.24, 1, 0.7, 1, 1, 0],
    }),
  ),

  /** The card book jumps up, and then it opens. */
  '83_ui_once_bookstar_01': onScreen(
    flash('ring', { size: 640, life: 0.7, colors: [gold.light, pink.light] }),
    burst('stars', {
      count: [18, 24],
      size: [26, 52],
      speed: [280, 640],
      drag: 1.9,
      life: [0.9, 1.5],
      radius: 70,
      turn: ALL_ROUND,
      spin: [-200, 200],
    }),
    burst('sparkle', { count: [16, 22], size: [22, 56], speed: [160, 520], drag: 2, life: [0.8, 1.4], radius: 90 }),
  ),
  '83_ui_loop_bookstar_01': onScreen(
    shine('glow', { size: 900, colors: gold.light, opacity: 0.16, glows: true }),
    shine('rays', {
      size: 1100,
      life: 4,
      spin: 15,
      grow: STEADY,
      opacity: 0.3,
      colors: GLITTER,
      glows: true,
    }),
    stream('stars', {
      rate: 16,
      size: [22, 46],
      life: [1, 1.8],
      speed: [160, 420],
      radius: 120,
      turn: ALL_ROUND,
      spin: [-160, 160],
    }),
    stream('sparkle', { rate: 34, size: [20, 54], life: [0.8, 1.5], speed: [120, 460], radius: 140 }),
  ),
} satisfies Effects;
