/** The clips of the doll's face, by the ids that code and tables name. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { faceClip } from './face';

/**
 * Without spans the tracks still have one key at time 0: eyes open, lips shown, the laughing mouth
 * hidden.
 */
const smile = faceClip({ duration: 2 });
/**
 * The lid shows from 0.121 to 0.2, and the eye has its full size again at 0.25. A span must be
 * longer than 0.081 seconds, or its keys get out of order.
 */
const blink = faceClip({ duration: 0.4, shut: [[0.04, 0.2]] });
/**
 * The span starts before the clip and ends after it, so `within` leaves one key with the eyes
 * shut, and the loop has no blink at its seam.
 */
const asleep = faceClip({ duration: 2, looping: true, shut: [[-0.2, 9]] });
/**
 * The mouth opens at 0.255 and the smiling lids appear at 0.281, almost together.
 */
const joy = faceClip({ duration: 2.2, joy: [[0.2, 1.8]], laugh: [[0.25, 1.75]] });
/**
 * She blinks first, and the mouth opens after the eyes have.
 */
const laugh = faceClip({ duration: 2, shut: [[0.3, 0.45]], laugh: [[0.5, 1.7]] });
/**
 * Just the eyes smile; the lips stay closed.
 */
const glad = faceClip({ duration: 2.4, joy: [[0.4, 2]] });
/**
 * The brows arrive at 12% of the duration, 0.288 seconds, and are still up while the lids are
 * down.
 */
const sad = faceClip({ duration: 2.4, shut: [[0.6, 1.1]], brows: 'sad' });
const amazed = faceClip({ duration: 1.8, laugh: [[0.2, 1.3]], brows: 'raised' });
/**
 * A yawn: the lids close before the mouth opens and stay down until after it shuts. Spans must be
 * in order with a gap, because their keys are appended as they come: the first ends at 1.55, the
 * second begins at 1.84.
 */
const tired = faceClip({
  duration: 2.6,
  shut: [
    [0.3, 1.5],
    [1.8, 2.3],
  ],
  laugh: [[0.5, 1.3]],
  brows: 'raised',
});
/**
 * Here the brows go down by 2.8 millimetres, and their inner ends turn down too.
 */
const cross = faceClip({ duration: 1.8, shut: [[0.2, 0.35]], brows: 'cross' });

/**
 * Many ids share one clip, so changing `joy` changes them all. `faceClip` ignores `shut` when
 * `joy` has spans, so give one of them. FACE_GJ_JIESUAN and FACE_SANLIANPAI last 7 and 6 seconds
 * like the body clips GJ_JIESUAN and SANLIANPAI; change the lengths together. A span from -0.2 has
 * the mouth open at once, while one from 0 opens it at 0.005.
 */
export default {
  [MODEL_ANIM.FACE_IDLE01]: smile,
  [MODEL_ANIM.FACE_IDLE02]: glad,
  [MODEL_ANIM.FACE_ZHAYAN]: blink,
  [MODEL_ANIM.FACE_BIYAN_01]: asleep,
  [MODEL_ANIM.FACE_BIYAN_02]: faceClip({ duration: 1.6, shut: [[0.1, 1.4]] }),
  [ANIMATION_DB_ID.face_hufu_face_zamao_you]: cross,
  [ANIMATION_DB_ID.face_hufu_face_zamao_zuo]: cross,
  [ANIMATION_DB_ID.face_hufu_face_zantong03]: joy,
  [MODEL_ANIM.FACE_ZJZ]: faceClip({
    duration: 5.8,
    shut: [
      [1, 1.15],
      [2.6, 2.75],
    ],
    laugh: [[3.6, 5]],
  }),
  [MODEL_ANIM.FACE_GJ_JIESUAN]: faceClip({
    duration: 7,
    joy: [
      [0.8, 1.6],
      [5, 6.4],
    ],
    laugh: [[5, 6.4]],
  }),
  [MODEL_ANIM.FACE_SANLIANPAI]: faceClip({
    duration: 6,
    joy: [[1.5, 3.2]],
    laugh: [
      [-0.2, 1.4],
      [3.5, 5.4],
    ],
  }),
  [MODEL_ANIM.FACE_PTJS00]: smile,
  [MODEL_ANIM.FACE_PTJS01]: faceClip({ duration: 2.4, laugh: [[0, 2.4]] }),
  [MODEL_ANIM.FACE_PTJS02]: faceClip({ duration: 2.4, joy: [[-0.2, 3]] }),
  [MODEL_ANIM.FACE_PTJS03]: smile,
  [MODEL_ANIM.FACE_REALLY]: amazed,
  [MODEL_ANIM.FACE_SHENGJI]: joy,
  [MODEL_ANIM.FACE_ZHAO_HUAN]: laugh,
  [MODEL_ANIM.FACE_PAISHOU01]: joy,
  [MODEL_ANIM.FACE_PAISHOU02]: laugh,
  [MODEL_ANIM.FACE_PAISHOU03]: glad,
  [MODEL_ANIM.FACE_PAISHOU04]: amazed,
  [MODEL_ANIM.FACE_PAISHOU_IDLE]: smile,
  [MODEL_ANIM.FACE_LAJI_DIU01]: laugh,
  [MODEL_ANIM.FACE_LAJI_DIU02]: glad,
  [MODEL_ANIM.FACE_LAJI_IDLE]: smile,
  [MODEL_ANIM.FACE_LAJI_CUO]: sad,
  [MODEL_ANIM.FACE_LAJI_WANCHENG]: joy,
  [ANIMATION_DB_ID.face_zjm_face_dianji03]: joy,
  [ANIMATION_DB_ID.face_ljxyx_face_laji_idle]: smile,
  [ANIMATION_DB_ID.face_zsdh_face_zsdh]: laugh,
  [ANIMATION_DB_ID.face_songli_face_songli]: joy,
  [ANIMATION_DB_ID.face_zbs_face_xihuan]: joy,
  [ANIMATION_DB_ID.face_zbs_face_buxihuan]: cross,
  [ANIMATION_DB_ID.face_jiesuan_phjiesuan01]: joy,
  [ANIMATION_DB_ID.face_jiesuan_phzhanshi01]: laugh,
  [ANIMATION_DB_ID.face_rl_gjjiesuan_rl_gjjiesuan]: glad,
  [ANIMATION_DB_ID.face_rl_gjjiesuan_rl_sanlianpai]: laugh,
  [ANIMATION_DB_ID.face_rl_ruchang_face_rl_ruchang]: faceClip({
    duration: 4,
    shut: [[-0.2, 1.6]],
    laugh: [[2.6, 3.6]],
  }),
  [ANIMATION_DB_ID.face_tzz_shuhuifu_huoqu01]: joy,
  [ANIMATION_DB_ID.face_tzz_shuhuifu_kuqi]: sad,
  [ANIMATION_DB_ID.face_jiesuo_face_jiesuo]: amazed,
  // The doll's own moods, for the tables.
  'face_doll-tired': tired,
  'face_doll-sad': sad,
  'face_doll-joy': joy,
  'face_doll-laugh': laugh,
  'face_doll-amazed': amazed,
  /** The doll smiles all the time, and sometimes she beams. */
  'face_doll-beam': faceClip({ duration: 3, joy: [[1.1, 2.2]], laugh: [[-0.2, 3.2]] }),
} satisfies Record<string, ClipFile>;
