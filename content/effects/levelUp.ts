/** The show of a new level. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, GLITTER, inRoom, SOFTLY, STEADY, stream } from './kit';

const { gold, pink } = tones;

export default {
  /** Petals and stars that rain around her. The effect is attached to the camera, four metres in front of it. */
  '143': inRoom(
    stream('petals', {
      rate: 14,
      size: [6, 12],
      life: [3.5, 5],
      speed: [-70, -45],
      area: [260, 10, 200],
      at: [0, 170, -420],
      turn: ALL_ROUND,
      spin: [-120, 120],
      fade: SOFTLY,
      grow: STEADY,
    }),
    stream('stars', {
      rate: 9,
      size: [6, 13],
      life: [2, 3],
      speed: [30, 80],
      area: [240, 20, 160],
      at: [0, -110, -430],
      turn: ALL_ROUND,
      spin: [-60, 60],
    }),
  ),
  /** Light in her hand, which leaves a glittering trail. */
  '136': inRoom(
    stream('sparkle', {
      rate: 46,
      size: [5, 13],
      life: [0.5, 1],
      radius: 3,
      speed: [4, 24],
      gravity: 30,
      colors: GLITTER,
      left: true,
    }),
    stream('star', {
      rate: 16,
      size: [4, 8],
      life: [0.7, 1.2],
      radius: 4,
      speed: [6, 30],
      gravity: 45,
      colors: [gold.main, pink.light],
      turn: ALL_ROUND,
      left: true,
    }),
    burst('stars', { count: [7, 9], size: [8, 14], speed: [70, 160], drag: 2, life: [0.6, 1], turn: ALL_ROUND }),
  ),
} satisfies Effects;
