/** The guessing game: the heads of the clients whose wishes the player guesses, their bubble, and its hints. */
import { type Candidate, hintPicture, steps } from '../../guessing/candidates';
import { clientPicture, clients } from '../../guessing/clients';
import { palette, tones } from '../../kit/theme/color';
import { drawPortrait } from '../../people/person';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import type { Picture } from '../picture';
import { path } from '../svg';
import { drawnPortrait } from './clients';

const heads = clients.map(({ ground, look }, index) =>
  drawnPortrait(clientPicture(index), ground, () => drawPortrait({ kind: 'girl', ...look }, 'glad')),
);

const candidates = Object.values(steps).flatMap((step): readonly Candidate[] => Object.values(step));
const hints = candidates.map((candidate) => sticker(hintPicture(candidate), emoji(candidate.emoji), 72));

/** Its tail points at the head on its left. */
const bubble: Picture = {
  path: 'res/ui/guessing/bubble.png',
  width: 130,
  height: 110,
  grid: [70, 36, 36, 54],
  draw: () =>
    path(
      'M46,3 H100 A27,27 0 0 1 127,30 V80 A27,27 0 0 1 100,107 H46 A27,27 0 0 1 19,80 V64 Q14,60 3,58 Q15,52 19,44 V30 A27,27 0 0 1 46,3Z',
      { fill: palette.paper, stroke: tones.lilac.deep, 'stroke-width': 3, 'stroke-linejoin': 'round' },
    ),
};

export default [bubble, ...heads, ...hints] satisfies Picture[];
