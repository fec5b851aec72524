/** On a chessboard a small pawn hops from field to field. On the last one it gets a crown, and bows to her. */
import { FILM_CUES } from '../../../src/features/collect/contracts/filmCues';
import { after, doll, film, gem, prop, shot } from '../language';
import { chessboard, chessman, FIELD } from '../things/chess';

const cues = FILM_CUES.kuangyidjqy;
const her = doll(cues.figures[0], 'sky');
const board = prop('board', chessboard('sky'));
const pawn = prop('pawn', chessman('pawn', 'sky'), { at: [FIELD, 0, -2 * FIELD] });
const queen = prop('queen', chessman('queen', 'rose'), { at: [FIELD, 0, FIELD] });
const guards = [-2.4, 2.4].map((x, index) => prop(`knight${index + 1}`, chessman('knight', 'sky', 'white'), { at: [x * FIELD, 0, -2.2 * FIELD], turn: x < 0 ? 180 : 0 }));
const star = prop('star', gem('star', 'gold'), { at: [0.6, 2, 0.3] });
const crown = prop('heart', gem('heart', 'rose'), { at: [0.6, 2.1, 0.4] });

export default film(cues, 'palace', 440, [
  shot(0, 'portrait', her, board.stands(), guards.map((guard) => guard.stands()), her.does('proud', 'brave'), her.magic('sparkle'), pawn.stands()),
  shot(32, 'push', [her, pawn], her.does('point', 'smile'), star.appears(), star.invites()),
  shot(116, 'push', pawn, star.magic('burst'), star.vanishes(), pawn.magic('stardust'),
    pawn.leaps([FIELD, 0, -FIELD], 20), after(22, pawn.leaps([FIELD, 0, 0], 18), pawn.spins(1, 18)), after(42, pawn.leaps([FIELD, 0, FIELD], 18))),
  shot(180, 'still', [her, pawn], pawn.magic('sparkle'), her.does('gasp', 'amazed'), crown.appears(), crown.invites()),
  shot(281, 'push', queen, her.glides([-4 * FIELD, 0, 0], 1), crown.magic('burst'), crown.glides([FIELD, 0.8, FIELD], 18), pawn.spins(2, 30), after(18, crown.vanishes(), pawn.magic('dazzle')),
    after(25, pawn.vanishes(), queen.appears(), queen.magic('fountain', 'gold'))),
  shot(330, 'portrait', [her, queen], her.glides([0, 0, 0], 1), her.does('bow', 'glad'), her.turns(20), after(10, queen.leaps([FIELD, 0, FIELD], 22), queen.magic('hearts'))),
  shot(368, 'circle', [her, queen], her.turns(0), her.does('dance', 'joy'), her.spins(1), queen.spins(-2), queen.leaps([FIELD, 0, FIELD], 30), her.magic('ribbon'),
    guards.map((guard) => guard.leaps(guard.start.at, 30))),
  shot(405, 'hero', [her, queen], her.does('cheer', 'laugh'), her.magic('fireworks', 'sky'), queen.leaps([FIELD, 0, FIELD], 26), her.magic('sparkle')),
]);
