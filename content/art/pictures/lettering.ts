/** The four moods of the score: the word, and the bar that stands behind it. */
import { type Tone, tones } from '../../kit/theme/color';
import { letters } from '../letters';
import { rimmed, softShadow, star } from '../motifs';
import type { Picture } from '../picture';
import { down, each, oval, path } from '../svg';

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
        each([50, 100, 150, 200], (x, i) =>
          star(x, 34, 30, i < state ? rimmed(gold, 8) : { fill: '#e9dcf6', stroke: '#b9a0d8', 'stroke-width': 8 }),
        ),
    },
  ];
}

export default [
  ...mood(1, '加油哦', tones.sky),
  ...mood(2, '不错哦', tones.mint),
  ...mood(3, '真好看', tones.lilac),
  ...mood(4, '太美了', tones.pink),
] satisfies Picture[];
