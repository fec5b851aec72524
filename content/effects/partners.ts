/** The partner test: how partners appear, and the effects around them while they act. */
import { type Tone, tones } from '../kit/theme/color';
import { FIRECRACKERS } from '../models/clips/friends/acts';
import {
  ALL_ROUND,
  burst,
  type Effects,
  EMERGE,
  flash,
  GLITTER,
  inRoom,
  onScreen,
  SOFTLY,
  shine,
  stream,
  TWINKLE,
} from './kit';

const { pink, rose, gold, lilac, sky, mint, peach } = tones;

/** The space around the two, in centimetres: so wide that most of it is beside and behind them. */
const ROUND = [230, 10, 130] as const;

/** Light things that sink slowly, over the whole picture. */
const falling = (picture: string, { size = [4, 9], rate = 12 }: { size?: [number, number]; rate?: number }) =>
  stream(picture, {
    rate,
    size,
    life: [3.4, 4.6],
    area: ROUND,
    at: [0, 205, -10],
    speed: [-52, -34],
    turn: ALL_ROUND,
    spin: [-70, 70],
    grow: EMERGE,
    fade: SOFTLY,
  });
/** Light things that rise from the ground. */
const rising = (picture: string, { size, rate = 10 }: { size: [number, number]; rate?: number }) =>
  stream(picture, {
    rate,
    size,
    life: [3, 4.2],
    area: ROUND,
    at: [0, 0, -15],
    speed: [26, 50],
    turn: [-20, 20],
    spin: [-14, 14],
    grow: EMERGE,
    fade: SOFTLY,
  });
const twinkling = (tone: Tone, rate = 14) =>
  stream('sparkle', {
    rate,
    size: [5, 13],
    life: [0.7, 1.3],
    area: [230, 190, 120],
    at: [0, 100, -20],
    grow: TWINKLE,
    colors: ['#ffffff', tone.light],
  });

/** Fireworks open in the sky behind them. */
const firework = (tone: Tone, x: number, rate: number) => {
  const place = { area: [70, 50, 10], at: [x, 190, -90] } as const;
  return [
    stream('glow', {
      ...place,
      rate,
      size: [50, 80],
      life: 0.8,
      colors: [tone.light, tone.main],
      fade: [0, 0.9, 1, 0],
    }),
    stream('rays', {
      ...place,
      rate,
      size: [70, 110],
      life: 0.9,
      colors: [tone.light, '#ffffff'],
      grow: [0, 0.1, 0.4, 0.9, 1, 1],
      fade: [0, 1, 0.5, 0.9, 1, 0],
    }),
  ];
};

/** The firecrackers start when both have covered their ears. */
const bangs = {
  delay: 1.2,
  at: [100 * FIRECRACKERS.x, 100 * FIRECRACKERS.y, 100 * FIRECRACKERS.z],
} as const;

export default {
  /** Light fills the screen, and a new character stands there. */
  '160': onScreen(
    flash('glow', { size: 2600, life: 0.9, colors: pink.light, fade: [0, 1, 0.35, 1, 1, 0] }),
    flash('glow', { size: 1500, life: 0.9, colors: ['#ffffff', pink.light], fade: [0, 1, 0.35, 1, 1, 0] }),
    flash('rays', { size: 1100, life: 1, spin: 60, colors: gold.light }),
    burst('hearts', { count: [16, 18], size: [34, 70], speed: [420, 980], drag: 2, life: [0.9, 1.5], turn: [-30, 30] }),
    burst('stars', { count: [14, 16], size: [26, 54], speed: [420, 980], drag: 2, life: [0.9, 1.5], turn: ALL_ROUND }),
  ),
  /** The full bar bursts. */
  '172': onScreen(
    flash('ring', { size: 640, life: 0.6 }),
    flash('glow', { size: 620, life: 0.6, colors: [rose.light, pink.light] }),
    burst('hearts', {
      count: [20, 24],
      size: [26, 56],
      speed: [260, 720],
      drag: 2.2,
      gravity: 260,
      life: [0.8, 1.4],
      turn: [-40, 40],
      spin: [-90, 90],
    }),
    burst('sparkle', { count: [16, 18], size: [26, 60], speed: [200, 640], drag: 2.2, life: [0.6, 1.2] }),
  ),
  /** Small hearts rise around the bar. */
  '173': onScreen(
    shine('glow', { size: 330, life: 2.4, colors: pink.light, opacity: 0.5 }),
    stream('sparkle', { rate: 7, size: [16, 34], life: [0.7, 1.2], area: [110, 250, 0], grow: TWINKLE }),
    stream('hearts', {
      rate: 3,
      size: [14, 24],
      life: [1.2, 1.8],
      area: [80, 20, 0],
      at: [0, 90],
      speed: [40, 80],
      turn: [-20, 20],
    }),
  ),
  /** A heart lands in its place. */
  '195': onScreen(
    flash('ring', { size: 190, life: 0.5 }),
    flash('glow', { size: 220, life: 0.6, colors: rose.light }),
    burst('hearts', { count: [8, 9], size: [14, 26], speed: [120, 260], drag: 2.4, life: [0.6, 1], turn: [-30, 30] }),
    burst('sparkle', { count: [6, 7], size: [16, 34], speed: [100, 240], drag: 2.4 }),
  ),

  /** The magic in which two friends meet: it rises from the ground around their feet. */
  '171': inRoom(
    stream('glow', {
      rate: 5,
      size: [26, 48],
      life: [1.2, 1.8],
      area: [150, 4, 90],
      at: [0, 4, 0],
      speed: [4, 14],
      colors: [pink.light, lilac.light],
      fade: [0, 0, 0.4, 0.5, 1, 0],
    }),
    stream('sparkle', {
      rate: 22,
      size: [3, 9],
      life: [0.9, 1.6],
      area: [150, 4, 90],
      speed: [30, 80],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),

  // The effects of a partner or a pair.
  partner_stars: inRoom(falling('stars', { size: [4, 10] }), twinkling(gold, 20)),
  partner_bubbles: inRoom(rising('bubble', { size: [5, 16], rate: 13 }), twinkling(sky)),
  partner_petals: inRoom(falling('petals', { size: [5, 11], rate: 15 }), twinkling(pink, 8)),
  partner_hearts: inRoom(rising('hearts', { size: [5, 12] }), twinkling(rose)),
  partner_notes: inRoom(rising('note', { size: [8, 15], rate: 8 }), twinkling(lilac, 18)),
  partner_confetti: inRoom(falling('confetti', { size: [4, 8], rate: 20 }), twinkling(gold, 8)),
  partner_snow: inRoom(falling('glow', { size: [3, 7], rate: 26 }), twinkling(sky, 18)),
  partner_light: inRoom(
    stream('glow', {
      rate: 9,
      size: [5, 12],
      life: [2, 3.2],
      area: [230, 160, 120],
      at: [0, 90, -10],
      speed: [3, 12],
      colors: [gold.light, mint.light],
      grow: TWINKLE,
    }),
    twinkling(mint, 12),
  ),

  // The festive acts.
  /** Couplets: coins and petals for a rich year. */
  '244': inRoom(falling('coins', { size: [6, 10], rate: 8 }), falling('petals', { rate: 10 }), twinkling(gold, 16)),
  /** New-year wishes under fireworks. */
  '245': inRoom(...firework(rose, -60, 0.9), ...firework(gold, 50, 1.1), ...firework(sky, 0, 0.7), twinkling(gold, 18)),
  /** Firecrackers far behind them: sparks fly, and paper rains. */
  '246': inRoom(
    stream('stars', {
      ...bangs,
      rate: 34,
      size: [6, 13],
      life: [0.4, 0.8],
      area: [12, 60, 12],
      speed: [60, 160],
      gravity: 120,
      turn: ALL_ROUND,
      spin: [-300, 300],
    }),
    stream('glow', {
      ...bangs,
      rate: 9,
      size: [24, 50],
      life: 0.3,
      area: [10, 80, 10],
      colors: [gold.light, rose.light],
    }),
    falling('confetti', { size: [4, 8], rate: 18 }),
  ),
  /** Lanterns rise into the night. */
  '247': inRoom(
    stream('glow', {
      rate: 4,
      size: [14, 30],
      life: [4, 5.5],
      area: [260, 60, 30],
      at: [0, 30, -80],
      speed: [24, 44],
      colors: [gold.light, peach.main],
      grow: EMERGE,
      fade: SOFTLY,
    }),
    twinkling(gold, 16),
  ),
  /** A rain of coins. */
  '248': inRoom(falling('coins', { size: [6, 12], rate: 18 }), twinkling(gold, 16)),
} satisfies Effects;
