/** What flies around the titles of the lottery. They are 240 x 64, and worn over the doll. */
import { tones } from '../kit/theme/color';
import { ALL_ROUND, type Effects, onScreen, stream } from './kit';

const { mint, pink, rose } = tones;
const BANNER = [220, 50, 0] as const;
const COME_AND_GO = [0, 0, 0.3, 1, 0.8, 0.9, 1, 0];

const swarm = (picture: string, rate: number, colors: readonly [string, string], speed: readonly [number, number]) =>
  onScreen(
    stream(picture, { rate, size: [12, 24], life: [1, 1.8], area: BANNER, speed, turn: ALL_ROUND, grow: COME_AND_GO }),
    stream('sparkle', {
      rate: 3,
      size: [12, 28],
      life: [0.6, 1.1],
      area: BANNER,
      speed: [4, 14],
      grow: COME_AND_GO,
      colors,
    }),
  );

export default {
  title_hearts: swarm('hearts', 4, ['#ffffff', pink.light], [14, 34]),
  title_petals: swarm('petals', 4, ['#ffffff', rose.light], [-34, -14]),
  title_bubbles: swarm('bubble', 5, ['#ffffff', mint.light], [16, 40]),
} satisfies Effects;
