/** The place of the next companion game. The player wins keys and clothes there. */
import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';

const OUTSIDE: readonly string[] = [ACCOMPANY_GAMES.LAJI, ACCOMPANY_GAMES.LINGGAN];
export const isCompanionOutside = () => OUTSIDE.includes(mgrAccompany.getCurGameId());
