/** On a chessboard a small pawn hops from field to field. On the last one it gets a crown, and bows to her. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { chessboard, chessman, FIELD } from '../things/chess';

const cues = FILM_CUES.kuangyidjqy;
const her = doll(cues.figures[0], 'sky', { at: [-FIELD, 0, 0] });
const board = prop('board', chessboard('sky'));
const pawn = prop('pawn', chessman('pawn', 'sky'), { at: [FIELD, 0, -2 * FIELD] });
const queen = prop('queen', chessman('queen', 'rose'), { at: [FIELD, 0, FIELD] });
const guards = [-3, 3].map((x) => prop(`knight${x + 3}`, chessman('knight', 'sky', 'white'), { at: [x * FIELD * 0.8, 0, -2.2 * FIELD], turn: x < 0 ? 180 : 0 }));
const star = prop('star', gem('star', 'gold'), { at: [0.6, 2, 0.3] });
const crown = prop('heart', gem('heart', 'rose'), { at: [0.6, 2.1, 0.4] });

export default film(cues, 'palace', 440, [
  shot(0, 'wide', [her, pawn], board.stands(), ...guards.map((guard) => guard.stands()), her.does('proud', 'brave'), pawn.stands(), star.appears(), star.invites()),
  shot(116, 'push', [her, pawn], star.magic('burst'), star.vanishes(), her.does('reach', 'smile'),
    pawn.leaps([FIELD, 0, -FIELD], 22), after(26, pawn.leaps([FIELD, 0, 0], 22), pawn.magic('burst')), after(52, pawn.leaps([FIELD, 0, FIELD], 22))),
  shot(192, 'still', [her, pawn], pawn.magic('sparkle'), her.does('gasp', 'amazed'), crown.appears(), crown.invites()),
  shot(281, 'push', [her, queen], crown.glides([FIELD, 0.8, FIELD], 20), after(20, crown.magic('burst'), crown.vanishes(), pawn.vanishes()),
    after(24, queen.appears(), queen.magic('fountain', 'gold')), her.does('conjure', 'amazed')),
  shot(340, 'push', [her, queen], her.does('bow', 'glad'), queen.magic('hearts'), queen.spins(1)),
  shot(385, 'hero', [her, queen], her.does('raise', 'laugh'), her.magic('fireworks', 'sky'), queen.leaps([FIELD, 0, FIELD], 30), her.magic('sparkle')),
]);
