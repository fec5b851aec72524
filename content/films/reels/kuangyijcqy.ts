/** Check! She bows to the queen, and rides home on a knight. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, prop, shot } from '../language';
import { chessboard, chessman, FIELD } from '../things/chess';

const cues = FILM_CUES.kuangyijcqy;
const her = doll(cues.figures[0], 'sky', { at: [-0.5 * FIELD, 0, 0] });
const board = prop('board', chessboard('sky'));
const queen = prop('queen', chessman('queen', 'rose'), { at: [FIELD, 0, 0] });
const knight = prop('knight', chessman('knight', 'sky', 'white'), { at: [-3 * FIELD, 0, -FIELD], size: 1.2, turn: 180 });

export default film(cues, 'palace', 180, [
  shot(0, 'push', [her, queen], board.stands(), her.does('bow', 'glad'), after(16, queen.leaps([FIELD, 0, 0], 20), queen.magic('hearts'))),
  shot(50, 'push', her, her.does('wave', 'smile'), knight.leaps([-1.6 * FIELD, 0, -0.4], 20), after(22, knight.leaps([-0.5 * FIELD, 0, -0.35], 18))),
  shot(96, 'wide', her, her.does('cheer', 'laugh'), her.leaps([1.5, 1.5, -1.6]), knight.leaps([1.5, 0.75, -1.65]), her.magic('stardust'), after(54, her.magic('dazzle'))),
]);
