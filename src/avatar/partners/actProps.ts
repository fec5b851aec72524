/** What the figures of the festive acts hold or set off, by the first clip of the act. */
import type { AnimationId, EffectId, ModelId } from '../../contracts/rows';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../data/constants/resourceIds';
import type { Triple } from '../../tables/types';
import { HOLDS } from './holds';

export interface ActProp {
  readonly model: ModelId;
  /** The bone that holds the prop, and how the prop lies there. A prop without them stands between the two figures. */
  readonly held?: { readonly bone: string; readonly place: Triple; readonly turn: Triple };
  /** A clip that plays once, and one that repeats after it. */
  readonly clips?: readonly [intro: AnimationId, idle?: AnimationId];
  /** The prop is a scroll, which shows one of the three pictures. */
  readonly isCouplet?: true;
}
interface ActLook {
  readonly props: readonly ActProp[];
  /** The effect that plays instead of the figures' own. */
  readonly effect?: EffectId;
}

const { boy: BOY, girl: GIRL } = HOLDS;
export const ACT_LOOKS: Readonly<Record<AnimationId, ActLook>> = {
  [CLIP.nan_cpcj_01_intro]: {
    props: [{ model: MODEL.chunlian_nan, held: BOY.right, clips: [CLIP.chunlian_nan_intro], isCouplet: true }],
    effect: '244',
  },
  [CLIP.nv_cpcj_01_intro]: {
    props: [{ model: MODEL.chunlian_nv, held: GIRL.right, clips: [CLIP.chunlian_nv_intro], isCouplet: true }],
    effect: '244',
  },
  [CLIP.nan_cpcj_02_intro]: { props: [], effect: '245' },
  [CLIP.nv_cpcj_02_intro]: { props: [], effect: '245' },

  [CLIP.nan_guanpei_07_intro]: { props: [{ model: MODEL.bianpao }], effect: '246' },
  [CLIP.nan_guanpei_08_intro]: {
    props: [{ model: MODEL.denglong, held: BOY.right, clips: [CLIP.denglong_intro, CLIP.denglong_idle] }],
    effect: '247',
  },
  [CLIP.nan_guanpei_09_intro]: { props: [{ model: MODEL.yuanbao_nan, held: BOY.left }], effect: '248' },
  [CLIP.nv_guanpei_08_intro]: {
    props: [{ model: MODEL.fuzi_nv, held: GIRL.left, clips: [CLIP.fuzi_nv_intro, CLIP.fuzi_nv_idle] }],
  },
  [CLIP.nv_guanpei_09_intro]: {
    props: [
      { model: MODEL.hongbao_l, held: GIRL.left },
      { model: MODEL.hongbao_r, held: GIRL.right },
    ],
  },
};
/** With this clip the player's character unrolls a couplet of her own. */
export const UNROLLS_COUPLET: AnimationId = CLIP.role_cpcj_01_intro;

/** The pictures that couplets can show. */
export const COUPLET_PICTURES = [1, 2, 3] as const;
export const coupletPicture = (number: number) => `res/texture/other/duilian_0${number}.png`;
