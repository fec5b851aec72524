/** The four moods of the score: the word, and the bar that stands behind it. */
import { type Tone, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { rimmed, softShadow, star } from '../motifs';
import type { Picture } from '../picture';
import { down, each, oval, path } from '../svg';

/** The client is happy only with the last star. It is the largest, so that a child who cannot read sees it missing. */
const STARS = [
  [49, 28],
  [91, 28],
  [133, 28],
  [190, 40],
] as const;
const MISSING = {
  fill: '#fff',
  stroke: '#b9a0d8',
  'stroke-width': 8,
  'stroke-dasharray': '14 12',
  'stroke-linecap': 'round',
};

function mood(state: number, word: string, tone: Tone): Picture[] {
  const { gold } = tones;
  return [
    {
      path: `res/ui/pnl_room/art_score${state}.png`,
      width: 150,
      height: 56,
      draw: () => letters(word, 75, 39, 34, tone),
    },
    {
      path: `res/ui/pnl_room/bar_score${state}.png`,
      width: 250,
      height: 64,
      draw: () =>
        oval(125, 38, 112, 22, softShadow(0.3, 4)) +
        path('M32,8 H218 A24,24 0 0 1 218,56 H32 A24,24 0 0 1 32,8Z', {
          fill: down('#fff', '#fdeef8'),
          stroke: tone.deep,
          'stroke-width': 3,
        }) +
        each(STARS, ([x, size], i) => star(x, 33, size, i < state ? rimmed(gold, 8) : MISSING)),
    },
  ];
}

export default [
  ...mood(1, '加油哦', tones.sky),
  ...mood(2, '再加油', tones.mint),
  ...mood(3, '差一点', tones.lilac),
  ...mood(4, '太美了', tones.pink),
] satisfies Picture[];
