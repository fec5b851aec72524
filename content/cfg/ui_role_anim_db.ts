/** What the doll does on the hub. */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import type { TableContent } from '../../src/tables/registry';

export default {
  /** The doll's reactions to a tap. */
  dianji: [
    { animId: MODEL_ANIM.MAIN_HUDONG1, weight: 10, soundId: 'doll_hello' },
    { animId: MODEL_ANIM.MAIN_HUDONG2, weight: 5, soundId: 'doll_giggle' },
    { animId: MODEL_ANIM.MAIN_HUDONG2, weight: 5, soundId: 'doll_tickle' },
    { animId: MODEL_ANIM.MAIN_HUDONG3, weight: 10, soundId: 'doll_wow' },
    { animFuncName: 'playJingZi', weight: 4, cd: 60 },
  ],
  /** What the doll does after standing idle for a while. */
  panelmain: [
    { animFuncName: 'playJingZi', weight: 10, cd: 40 },
    { animId: MODEL_ANIM.MAIN_HUDONG2, weight: 6, cd: 30 },
    { animId: MODEL_ANIM.MAIN_HUDONG1, weight: 6, cd: 30, soundId: 'doll_play' },
    { animFuncName: 'playPiJuan', checkFunName: 'checkPiJuan', weight: 8, cd: 60, soundId: 'doll_bored' },
    { animFuncName: 'playHuDie', weight: 8, cd: 60, soundId: 'doll_wow' },
    { animFuncName: 'playMoZhiJia', weight: 6, cd: 90 },
    // These come with things that the player has won: gestures of the new year, an armband, painted nails.
    { animId: 'zjm_xinnian-denglong', checkFunName: 'checkNewYear2', weight: 6, cd: 120 },
    { animId: 'zjm_xinnian-yanhua', checkFunName: 'checkNewYear3', weight: 6, cd: 120 },
    { animId: 'zjm_xinnian-songfu', checkFunName: 'checkNewYear4', weight: 6, cd: 120 },
    { animFuncName: 'playChunLian', checkFunName: 'checkNewYear1', weight: 6, cd: 120 },
    { animFuncName: 'playYuanBao', checkFunName: 'checkNewYear5', weight: 6, cd: 120 },
    { animFuncName: 'playShowXiuBiao', checkFunName: 'checkShowXiuBiao', weight: 6, cd: 120 },
    { animFuncName: 'playWantXiuBiao', checkFunName: 'checkWantXiuBiao', weight: 3, cd: 300 },
    { animFuncName: 'playShowZhiJia', checkFunName: 'checkShowZhiJia', weight: 6, cd: 120 },
  ],
} satisfies TableContent<'ui_role_anim_db'>;
