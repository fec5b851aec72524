/** What each pet does on the hub, and how it is shown there. */
import type { AnimationId, EffectId, ModelId } from '../../contracts/rows';
import { PET_NAME, type PetName } from '../../data/constants/collectIds';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP, EFFECT_DB_ID as EFFECT } from '../../data/constants/resourceIds';

export interface PetAct {
  readonly size: number;
  readonly at?: readonly [x: number, y: number, z: number];
  /** The effect that fills the background. */
  readonly sky: EffectId;
  /** How close the camera is: normally, and at first when the pet was just called. */
  readonly view: 'near' | 'far';
  readonly firstView: 'near' | 'far';
  readonly idle: AnimationId;
  /** Set if the idle clip repeats. For the other pets, `GPet` decides what follows. */
  readonly loops?: true;
  readonly comes: AnimationId;
  /** What pet and doll do together when the doll is tapped. */
  readonly plays: AnimationId;
  readonly dollPlays: AnimationId;
  /** Set if all clips of the pet load together with the hub. Otherwise only its idle clip does. */
  readonly isReady?: true;
}

const ACTS: Readonly<Record<PetName, PetAct>> = {
  [PET_NAME.BXCL]: {
    size: 1,
    sky: '234',
    view: 'near',
    firstView: 'near',
    idle: MODEL_ANIM.BXCL_IDLE1,
    comes: MODEL_ANIM.BXCL_COME,
    plays: MODEL_ANIM.BXCL_HUDONG,
    dollPlays: MODEL_ANIM.SHENTI_HUDONG,
  },
  [PET_NAME.TUZI]: {
    size: 0.7,
    at: [0.07, 0.44, 0],
    sky: EFFECT.tuzi_zhao_huan_sky,
    view: 'near',
    firstView: 'far',
    idle: MODEL_ANIM.TUZI_IDEO01,
    loops: true,
    comes: MODEL_ANIM.TUZI_CHUCHANG,
    plays: MODEL_ANIM.TUZI_IDEO02,
    dollPlays: CLIP.zj_tuzi_idel02_idel02,
  },
  [PET_NAME.WYMX]: {
    size: 0.8,
    sky: EFFECT.e_wymx_sky,
    view: 'far',
    firstView: 'far',
    idle: CLIP.wymx_zjmidle_wymx_idle01,
    comes: CLIP.wymx_zjmidle_wymx_come,
    plays: CLIP.wymx_zjmidle_wymx_idle02,
    dollPlays: CLIP.zjm_wymx_zjm_wymx_idle02,
  },
  [PET_NAME.DNDH]: {
    size: 1.1,
    sky: EFFECT.e_hl_sky,
    view: 'far',
    firstView: 'far',
    idle: CLIP.hl_zjmidle_hl_idle01,
    comes: CLIP.hl_zjmidle_hl_come,
    plays: CLIP.hl_zjmidle_hl_idle02,
    dollPlays: CLIP.zjm_wymx_zjm_wymx_idle02,
  },
  [PET_NAME.PYQ]: {
    size: 1,
    sky: EFFECT.e_hl_sky,
    view: 'far',
    firstView: 'far',
    idle: CLIP.poyuque_chuchang_idle,
    comes: CLIP.poyuque_chuchang_chuchang,
    plays: CLIP.poyuque_chuchang_idle02,
    dollPlays: CLIP.poyuque_idle02_idle02_poyuque,
    isReady: true,
  },
  [PET_NAME.TWD]: {
    size: 1,
    sky: EFFECT.e_hl_sky,
    view: 'far',
    firstView: 'far',
    idle: CLIP.twd_chushang_twd_idle02,
    comes: CLIP.twd_chushang_twd_chuchang,
    plays: CLIP.twd_chushang_twd_idle01,
    dollPlays: CLIP.twd_zj_idle02_twd_zj_idle02,
    isReady: true,
  },
};

/** The pets, in the order in which the hub looks for one to show. */
export const petNames = Object.keys(ACTS) as PetName[];

/** What a pet does, by its name or that of its model, which are the same. Unknown pets behave like the deer. */
export const actOf = (pet: PetName | ModelId): PetAct => ACTS[pet as PetName] ?? ACTS[PET_NAME.BXCL];
