/** What the guests of the new-year ball throw and light around two dancers. */
import { type Tone, tones } from '../kit/theme/color';
import { ALL_ROUND, burst, type Effects, EMERGE, flash, inRoom, SOFTLY, stream } from './kit';

const { gold, mint, rose, sky } = tones;

const rain = (picture: string, rate: number, size: readonly [number, number]) =>
  stream(picture, {
    rate,
    seconds: 1.2,
    size,
    life: [2.2, 3],
    area: [200, 10, 130],
    at: [0, 225, -20],
    speed: [-105, -70],
    turn: [-40, 40],
    spin: [-70, 70],
    grow: EMERGE,
    fade: SOFTLY,
  });
/** A rocket opens in the sky, and its sparks sink. */
const rocket = (tone: Tone, x: number, y: number, delay: number) => {
  const place = { at: [x, y, -40], delay } as const;
  return [
    flash('glow', { ...place, size: 90, life: 0.7, colors: [tone.light, tone.main], fade: [0, 0.9, 1, 0] }),
    flash('rays', { ...place, size: 110, life: 0.7, colors: [tone.light, '#ffffff'], grow: [0, 0.1, 0.5, 1, 1, 1] }),
    burst('stars', {
      ...place,
      count: [18, 22],
      size: [6, 12],
      speed: [50, 130],
      drag: 1.6,
      gravity: 45,
      life: [1.1, 1.8],
      turn: ALL_ROUND,
    }),
    burst('sparkle', {
      ...place,
      count: [16, 20],
      size: [6, 15],
      speed: [30, 150],
      drag: 1.6,
      gravity: 30,
      life: [0.9, 1.7],
      colors: ['#ffffff', tone.main],
    }),
  ];
};

export default {
  /** It rains gold and lucky money. */
  e_chunjie_ybhongbao: inRoom(rain('envelope', 14, [13, 18]), rain('ingot', 16, [10, 15]), rain('coins', 12, [6, 9])),
  /** Four rockets, one after the other. */
  e_chunjie_yanhua: inRoom(
    ...rocket(rose, -48, 176, 0),
    ...rocket(gold, 44, 192, 0.35),
    ...rocket(sky, -6, 206, 0.75),
    ...rocket(mint, 58, 150, 1.1),
  ),
} satisfies Effects;
