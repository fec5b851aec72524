/** The magic ball: the pen that sparkles, the circle that calls, what the guests throw, and the lights of the hall. */
import { tones } from '../kit/theme/color';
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
  stream,
  TWINKLE,
} from './kit';

const { pink, rose, gold, lilac, sky, mint } = tones;

/** What the guests throw comes down all around the dancers, even behind them. */
const thrown = (picture: string, size: readonly [number, number]) =>
  stream(picture, {
    rate: 42,
    seconds: 1.1,
    size,
    life: [2.2, 3],
    area: [210, 10, 130],
    at: [0, 215, -20],
    speed: [-95, -60],
    turn: ALL_ROUND,
    spin: [-120, 120],
    grow: EMERGE,
    fade: SOFTLY,
  });
const twinkles = (light: string) =>
  stream('sparkle', {
    rate: 22,
    seconds: 1.6,
    size: [5, 14],
    life: [0.6, 1.1],
    area: [190, 170, 90],
    at: [0, 100, -10],
    grow: TWINKLE,
    colors: ['#ffffff', light],
  });

/** Stars that float up from the foot of a card. */
const rising = (rate: number, width: number, light: string) =>
  stream('sparkle', {
    rate,
    size: [12, 34],
    life: [1.4, 2.4],
    area: [width, 120, 0],
    speed: [20, 60],
    grow: TWINKLE,
    colors: ['#ffffff', light],
  });

export default {
  /** Magic dust falls from the pen. */
  '156': onScreen(
    stream('glow', { rate: 26, size: [26, 46], life: [0.25, 0.4], left: true, colors: [lilac.light, pink.light] }),
    stream('sparkle', {
      rate: 40,
      size: [14, 34],
      life: [0.4, 0.9],
      radius: 16,
      speed: [20, 90],
      gravity: 140,
      left: true,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 10,
      size: [14, 24],
      speed: [40, 120],
      gravity: 160,
      turn: ALL_ROUND,
      left: true,
    }),
  ),
  /** The finished circle rises in a pillar of stars. */
  '157': onScreen(
    flash('glow', { size: 760, life: 0.9, colors: ['#ffffff', lilac.light], fade: [0, 0.9, 0.4, 0.7, 1, 0] }),
    stream('ring', {
      rate: 1.6,
      seconds: 3.4,
      size: [420, 470],
      life: 1.2,
      grow: [0, 0.4, 1, 1.1],
      fade: [0, 0, 0.2, 0.8, 1, 0],
      colors: [gold.light, pink.light],
    }),
    stream('sparkle', {
      rate: 46,
      seconds: 3.6,
      size: [18, 52],
      life: [0.9, 1.7],
      area: [430, 300, 0],
      speed: [60, 240],
      grow: TWINKLE,
      colors: GLITTER,
    }),
    stream('stars', {
      rate: 18,
      seconds: 3.4,
      size: [22, 44],
      life: [0.9, 1.6],
      radius: 215,
      edge: true,
      speed: [30, 120],
      turn: ALL_ROUND,
      spin: [-160, 160],
    }),
  ),
  /** The dance begins: light, and paper that flies up to both sides. */
  '159': onScreen(
    flash('rays', {
      size: 1300,
      life: 0.9,
      spin: 40,
      colors: [gold.light, '#ffffff'],
      fade: [0, 0.8, 0.4, 0.6, 1, 0],
    }),
    burst('confetti', {
      count: [46, 54],
      size: [16, 32],
      speed: [420, 1250],
      drag: 2.2,
      gravity: 330,
      life: [1.5, 2.6],
      turn: ALL_ROUND,
      spin: [-320, 320],
    }),
    burst('stars', { count: [14, 18], size: [28, 58], speed: [380, 980], drag: 2, life: [0.9, 1.5], turn: ALL_ROUND }),
  ),

  // What the player throws while they dance. Each ends by itself.
  '174': inRoom(thrown('hearts', [7, 15]), twinkles(rose.light)),
  '175': inRoom(thrown('stars', [7, 15]), twinkles(gold.light)),
  '176': inRoom(thrown('petals', [7, 14]), twinkles(pink.light)),

  // The lights of the hall: under both cards, around the dance that wins a character, and around the host.
  '198': onScreen(rising(8, 220, gold.light)),
  '199': onScreen(
    stream('sparkle', {
      rate: 12,
      size: [14, 38],
      life: [0.8, 1.5],
      radius: 84,
      edge: true,
      speed: [4, 26],
      grow: TWINKLE,
      colors: GLITTER,
    }),
  ),
  '201': onScreen(
    rising(12, 420, sky.light),
    stream('note', {
      rate: 2.2,
      size: [26, 44],
      life: [2.2, 3.4],
      area: [440, 260, 0],
      speed: [30, 70],
      turn: [-20, 20],
      spin: [-14, 14],
      fade: SOFTLY,
      colors: [mint.light, lilac.light],
    }),
  ),
} satisfies Effects;
