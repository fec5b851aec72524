/** What the doll's face does while each clip moves her body. */
import { MODEL_ANIM } from '../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../src/data/constants/resourceIds';
import type { TableContent } from '../../src/tables/registry';
import { soloClips, solos } from '../models/clips/dances/solos';
import { holdClips } from '../models/clips/holding';
import { byId } from '../pipeline/byId';
import { namesOf } from '../pipeline/namesOf';

/**
 * Short names for three shared constants. `blink` serves only the calm clips and `smile` a single
 * clip, while `glad` appears both in the calm list and beside `joy`.
 */
const { FACE_ZHAYAN: blink, FACE_IDLE01: smile, FACE_IDLE02: glad } = MODEL_ANIM;
/**
 * These five ids are written out as text, and `rows` takes plain strings, so the compiler does not
 * notice a misspelt one. Each must match the id of its face clip exactly.
 */
const joy = 'face_doll-joy';
const laugh = 'face_doll-laugh';
const sad = 'face_doll-sad';
const amazed = 'face_doll-amazed';
const tired = 'face_doll-tired';

/**
 * Makes one row for each body clip, all with the same faces and the same `deltaTime`. Two ids with
 * the faces `[joy, laugh]` give two rows, each with both faces. Without a third argument
 * `deltaTime` stays undefined.
 */
const rows = (ids: readonly string[], faceAnims: readonly string[], deltaTime?: number) =>
  ids.map((id) => ({ id, faceAnims, deltaTime }));
/** During a calm clip the doll blinks from time to time, and sometimes she smiles. */
const calm = (...ids: readonly string[]) => rows(ids, [blink, blink, blink, glad], 2.5);
/** A character waits for the player, and is happy that she is there. */
const hopeful = (...ids: readonly string[]) => rows(ids, ['face_doll-beam'], 0.1);
/**
 * Unlike `calm` and `hopeful`, this sets no `deltaTime`. The faces come first and in brackets,
 * because everything after them is taken as the id of a body clip.
 */
const once = (faces: readonly string[], ...ids: readonly string[]) => rows(ids, faces);

/**
 * The `id` of a row is a body clip, and `faceAnims` holds the ids of face clips. Name a body clip
 * in one group only, since the table is keyed by id; two constants with different names may hold
 * the same id, so compare their values. The holding clips and the solos are read from their own
 * modules: a new solo brings its body clip and its one face along, and needs no line here.
 */
export default byId([
  ...calm(
    MODEL_ANIM.MAIN_IDLE,
    MODEL_ANIM.LAOYU_IDLE,
    MODEL_ANIM.IDLE1,
    MODEL_ANIM.IDLE2,
    ...Object.values(holdClips),
    ANIMATION_DB_ID.tzzs_tz_idle01,
    ANIMATION_DB_ID.tzzs_tz_idle02,
    ANIMATION_DB_ID.tzzs_tz_idle03,
    ANIMATION_DB_ID.tzzs_tz_idle04,
    ANIMATION_DB_ID.zhaopian_anim_idle,
  ),
  ...hopeful(
    ANIMATION_DB_ID.guke_gk_idle01,
    ANIMATION_DB_ID.idle_ningheng_idle01,
    ANIMATION_DB_ID.qidai_qidai_idle01,
    ANIMATION_DB_ID.guke_daiji01,
    ANIMATION_DB_ID.xingzuo01_idle_xingzuo,
    ANIMATION_DB_ID.wpx_daiji_wpx_daiji,
  ),
  ...once([smile], MODEL_ANIM.HUFU_IDLE),
  // How the two of a duel pose.
  ...once([glad, joy], ANIMATION_DB_ID.zbs_xuanze01, ANIMATION_DB_ID.zbs_xuanze02, ANIMATION_DB_ID.zbs_xuanze03),
  // Customers of the tailor's shop.
  ...once([ANIMATION_DB_ID.guke_lian_zoujinlai], ANIMATION_DB_ID.guke_zoujinlai, ANIMATION_DB_ID.guke_zoujinlai02),
  ...once(['guke-lian_zouchuqu'], ANIMATION_DB_ID.guke_zouchuqu),
  ...once([joy, glad], ANIMATION_DB_ID.guke_gk_idle02, ANIMATION_DB_ID.guke_gk_idle03),
  ...once(
    [joy, laugh],
    MODEL_ANIM.MAIN_HUDONG1,
    MODEL_ANIM.MAIN_HUDONG2,
    MODEL_ANIM.MAIN_HUDONG3,
    MODEL_ANIM.WIN,
    MODEL_ANIM.SHENGJI,
    ANIMATION_DB_ID.jiesuan_phzhanshi02,
    ANIMATION_DB_ID.jiesuan_phjiesuan05,
    ANIMATION_DB_ID.sjyn_sjyn,
    ANIMATION_DB_ID.zhaopian_anim_in,
    ANIMATION_DB_ID.zhaopian_anim_song,
    // With her pets.
    MODEL_ANIM.SHENTI_HUDONG,
    ANIMATION_DB_ID.zjm_wymx_zjm_wymx_idle02,
    ANIMATION_DB_ID.poyuque_idle02_idle02_poyuque,
    ANIMATION_DB_ID.twd_zj_idle02_twd_zj_idle02,
    ANIMATION_DB_ID.zj_tuzi_idel02_idel02,
  ),
  ...once(
    [joy],
    MODEL_ANIM.HUFU_ZANTONG1,
    MODEL_ANIM.HUFU_ZANTONG2,
    MODEL_ANIM.HUFU_ZANTONG3,
    MODEL_ANIM.HUFU_WANCHENG,
  ),
  ...once([ANIMATION_DB_ID.face_tzz_shuhuifu_kuqi], ANIMATION_DB_ID.tzz_shuhuifu_kuqi),
  ...once(
    [ANIMATION_DB_ID.face_tzz_shuhuifu_huoqu01],
    ANIMATION_DB_ID.tzz_shuhuifu_huoqu01,
    ANIMATION_DB_ID.tzz_shuhuifu_huoqu02,
  ),
  ...once([ANIMATION_DB_ID.face_hufu_face_zamao_zuo], MODEL_ANIM.HUFU_ZAMAO_L, MODEL_ANIM.HUFU_ZAMAO_R),
  ...once([laugh], ANIMATION_DB_ID.chenghao_chenghao, MODEL_ANIM.MAIN_XIUBIAO, MODEL_ANIM.SHOW01, MODEL_ANIM.SHOW02),
  ...once(
    [joy],
    MODEL_ANIM.MAIN_MEIJIA_SHOW1,
    MODEL_ANIM.MAIN_MEIJIA_SHOW2,
    ANIMATION_DB_ID.xiaodongzuo01_xiaodongzuo01,
  ),
  ...namesOf(solos)
    .map(soloClips)
    .flatMap(({ body, face }) => once([face], body)),
  ...once([joy], ANIMATION_DB_ID.xingzuo01_kai_xingzuo, ANIMATION_DB_ID.jinchang_jinchang),
  ...once([amazed], ANIMATION_DB_ID.zjm_chunjie04_zjm_chunjie04, MODEL_ANIM.REALLY),
  ...once([joy], 'zjm_xinnian-songfu', 'zjm_xinnian-denglong', 'zjm_xinnian-yanhua'),
  ...once([joy], ANIMATION_DB_ID.zjm_chunjie05_zjm_chunjie05, MODEL_ANIM.ZBS_XI_HUAN, ANIMATION_DB_ID.xz_gaoxin_gaoxin),
  ...once([sad], MODEL_ANIM.LOSE, MODEL_ANIM.ZBS_BU_XI_HUAN, ANIMATION_DB_ID.xz_nanguo_nanguo),
  ...once([tired], MODEL_ANIM.PIJUAN01, MODEL_ANIM.PIJUAN02, MODEL_ANIM.PIJUAN03, MODEL_ANIM.PIJUAN_IDLE),
  ...once([MODEL_ANIM.FACE_ZJZ], MODEL_ANIM.ZJZ),
]) satisfies TableContent<'animation_face_db'>;
