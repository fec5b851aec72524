/** What the doll does on the hub. */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import type { TableContent } from '../../src/tables/registry';

export default {
  /** The doll's answers to a tap. */
  dianji: [
    { animId: MODEL_ANIM.MAIN_HUDONG1, weight: 10, soundId: 'doll_hello' },
    { animId: MODEL_ANIM.MAIN_HUDONG2, weight: 10, soundId: 'doll_giggle' },
    { animId: MODEL_ANIM.MAIN_HUDONG3, weight: 10, soundId: 'doll_wow' },
    { animFuncName: 'playJingZi', weight: 4, cd: 60 },
  ],
  /** What the doll does when she has stood idle for a while. */
  panelmain: [
    { animFuncName: 'playJingZi', weight: 10, cd: 40 },
    { animId: MODEL_ANIM.MAIN_HUDONG2, weight: 6, cd: 30 },
    { animId: MODEL_ANIM.MAIN_HUDONG1, weight: 6, cd: 30, soundId: 'doll_play' },
    { animFuncName: 'playPiJuan', checkFunName: 'checkPiJuan', weight: 8, cd: 60, soundId: 'doll_bored' },
  ],
} satisfies TableContent<'ui_role_anim_db'>;
