/**
 * The clips in which the doll shows herself, and so also what she holds: her right arm keeps it while the rest of her
 * moves. For all other clips she puts it away, because she needs that hand.
 */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP } from '../../src/data/constants/resourceIds';
import type { TableContent } from '../../src/tables/registry';
import { holdClips } from '../models/clips/holding';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { byKey } from '../pipeline/byId';
import danceAnims from './dance_anim_db';
import ballDances from './fashion_show3_anim_db';

/** Before a photo she turns around close to the camera, and a parasol would hide her head. */
const changes: readonly string[] = [MODEL_ANIM.GJ_JIESUAN, CLIP.rl_gjjiesuan_rl_gjjiesuan];

const animIds = [
  // She stands and waits.
  ...Object.values(holdClips),
  MODEL_ANIM.MAIN_IDLE,
  MODEL_ANIM.IDLE1,
  MODEL_ANIM.IDLE2,
  MODEL_ANIM.IDLE_T1,
  MODEL_ANIM.IDLE_T2,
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
  // She waves with her other hand.
  CLIP.chenghao_chenghao,
  MODEL_ANIM.MAIN_HUDONG1,
  // She comes into her room, and leaves it.
  CLIP.guke_zoujinlai02,
  CLIP.guke_zouchuqu,
  // On the runway.
  CLIP.zouxiu_move_zouxiu_move,
  CLIP.zouxiu_huanzhuang_hz01,
  CLIP.zouxiu_huanzhuang_hz02,
  CLIP.zouxiu_huanzhuang_hz03,
  CLIP.zouxiu_show_zouxiu_show,
  CLIP.xz_gaoxin_gaoxin,
  CLIP.xiaodongzuo_baiyan_xiaodongzuo_baiyan,
  CLIP.xiaodongzuo_huaixiao_xiaodongzuo_huaixiao,
  // For a photo, and after a success.
  ...changes,
  MODEL_ANIM.SANLIANPAI,
  CLIP.rl_gjjiesuan_rl_sanlianpai,
  MODEL_ANIM.WIN,
  MODEL_ANIM.SHENGJI,
  CLIP.jiesuan_phzhanshi02,
  CLIP.jiesuan_phjiesuan05,
  // She dances alone, or gives her other hand to a partner.
  ...Object.keys(danceAnims),
  ...Object.values(ballDances).map(({ avatarAnimId }) => avatarAnimId),
];

const withParasol = animIds.filter((id) => !changes.includes(id));

export default byKey(
  'partId',
  wardrobe
    .filter(({ more }) => more.idleAnim)
    .map(({ id, look }) => ({ partId: id, animIds: look?.piece === 'parasol' ? withParasol : animIds })),
) satisfies TableContent<'special_part_anim_db'>;
