/** The test of water: bubbles that rise behind the drops, light on the water, and the ring around a new drop. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, type Effects, onScreen, shine, stream, TWINKLE } from './kit';

const { sky } = tones;
const FADE = [0, 0, 0.2, 0.8, 0.8, 0.7, 1, 0];

export default {
  '230': onScreen(
    stream('bubble', {
      rate: 5,
      size: [10, 30],
      life: [2.4, 3.4],
      area: [520, 20, 10],
      at: [0, -90],
      speed: [40, 80],
      fade: FADE,
      grow: [0, 0.6, 1, 1],
    }),
  ),
  '231': onScreen(
    stream('sparkle', {
      rate: 8,
      size: [12, 32],
      life: [0.9, 1.6],
      area: [480, 240, 10],
      speed: [2, 10],
      grow: TWINKLE,
      colors: ['#ffffff', '#c4f6ff'],
    }),
  ),
  '235': onScreen(
    shine('ring', { size: 210, life: 1.8, colors: ['#ffffff', sky.light], opacity: 0.7 }),
    stream('drop', {
      rate: 9,
      size: [14, 26],
      life: [0.7, 1.1],
      radius: 84,
      edge: true,
      speed: [30, 70],
      gravity: 120,
      turn: [-12, 12],
      colors: ['#ffffff', sky.light],
    }),
    stream('sparkle', {
      rate: 12,
      size: [14, 34],
      radius: 90,
      edge: true,
      speed: [6, 30],
      turn: ALL_ROUND,
    }),
  ),
} satisfies Effects;
