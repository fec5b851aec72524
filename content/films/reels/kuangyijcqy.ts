/** Check! She bows to the queen, and hops home over the clouds with a knight. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { chessboard, chessman, FIELD } from '../things/chess';

const cues = FILM_CUES.kuangyijcqy;
const her = doll(cues.figures[0], 'sky', { at: [-0.5 * FIELD, 0, 0] });
const board = prop('board', chessboard('sky'));
const queen = prop('queen', chessman('queen', 'rose'), { at: [0.5 * FIELD, 0, 0] });
const knight = prop('knight', chessman('knight', 'sky', 'white'), { at: [-2.8 * FIELD, 0, 0], size: 1.1, turn: 180 });

export default film(cues, 'palace', 180, [
  shot(0, 'push', [her, queen], board.stands(), her.does('bow', 'glad'), after(16, queen.leaps([0.5 * FIELD, 0, 0], 20), queen.magic('hearts'))),
  shot(50, 'push', [knight, her], queen.glides([2 * FIELD, 0, -FIELD]), her.does('wave', 'laugh'), knight.leaps([-2.2 * FIELD, 0, 0], 18), after(18, knight.sounds('toy_click')), after(20, knight.leaps([-1.8 * FIELD, 0, 0], 16)), after(36, knight.sounds('toy_click'))),
  shot(96, 'wide', [knight, her], her.does('skip', 'joy'), her.leaps([0.95, 1.5, -1.6]), knight.leaps([0.1, 1.5, -1.6]), her.magic('stardust'), her.sounds('jgz'), knight.magic('hearts'), after(58, her.magic('dazzle'))),
]);
