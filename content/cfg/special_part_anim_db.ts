/**
 * The clips in which the doll has a hand free for what she carries. She puts it away for all others, for example when
 * she dances, or turns with the wand for the butterflies.
 */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP } from '../../src/data/constants/resourceIds';
import type { TableContent } from '../../src/tables/registry';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { byKey } from '../pipeline/byId';

const animIds = [
  MODEL_ANIM.MAIN_IDLE,
  MODEL_ANIM.IDLE1,
  MODEL_ANIM.IDLE2,
  MODEL_ANIM.IDLE_T1,
  MODEL_ANIM.IDLE_T2,
  MODEL_ANIM.WIN,
  MODEL_ANIM.SHENGJI,
  MODEL_ANIM.SANLIANPAI,
  CLIP.rl_gjjiesuan_rl_sanlianpai,
  CLIP.tzzs_tz_idle01,
  CLIP.tzzs_tz_idle02,
  CLIP.tzzs_tz_idle03,
  CLIP.tzzs_tz_idle04,
  CLIP.zbs_xuanze01,
  CLIP.zbs_xuanze02,
  CLIP.zbs_xuanze03,
  CLIP.guke_gk_idle01,
  CLIP.guke_gk_idle02,
  CLIP.guke_gk_idle03,
  CLIP.xz_nanguo_nanguo,
  CLIP.zouxiu_move_zouxiu_move,
];

export default byKey(
  'partId',
  wardrobe.filter(({ more }) => more.idleAnim).map(({ id }) => ({ partId: id, animIds })),
) satisfies TableContent<'special_part_anim_db'>;
