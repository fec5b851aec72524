/** The place where the companion game that is due is played: there the player wins keys and clothes. */
import { ACCOMPANY_GAMES } from '../../../data/constants/features';
import { mgrAccompany } from '../../../hub/game/mgrAccompany';

const OUTSIDE: readonly string[] = [ACCOMPANY_GAMES.LAJI, ACCOMPANY_GAMES.LINGGAN];
export const isCompanionOutside = () => OUTSIDE.includes(mgrAccompany.getCurGameId());
