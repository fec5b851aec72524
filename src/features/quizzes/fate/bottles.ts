/** The five bottles of the fate test. A bottle's place is the id of its colour. */
import type { AnimationId, EffectId, ModelId } from '../../../contracts/rows';
import { ANIMATION_DB_ID, EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';

interface Bottle {
  /** The drop on its way. */
  readonly trail: EffectId;
  /** What stays in the ball, and how it moves there. */
  readonly model: ModelId;
  readonly clip: AnimationId;
}

export const BOTTLES: readonly Bottle[] = [
  {
    trail: EFFECT_DB_ID['83_ui_loop_trailparticle_04'],
    model: MODEL_DB_ID['83_ui_loop_trailanim_01'],
    clip: ANIMATION_DB_ID['83_e_loop_middleball_01_83_e_loop_middleball_01'],
  },
  {
    trail: EFFECT_DB_ID['83_ui_loop_trailparticle_03'],
    model: MODEL_DB_ID['83_ui_loop_trailanim_02'],
    clip: ANIMATION_DB_ID['83_e_loop_middleball_02_83_e_loop_middleball_02'],
  },
  {
    trail: EFFECT_DB_ID['83_ui_loop_trailparticle_02'],
    model: MODEL_DB_ID['83_ui_loop_trailanim_03'],
    clip: ANIMATION_DB_ID['83_e_loop_middleball_03_83_e_loop_middleball_03'],
  },
  {
    trail: EFFECT_DB_ID['83_ui_loop_trailparticle_05'],
    model: MODEL_DB_ID['83_ui_loop_trailanim_05'],
    clip: ANIMATION_DB_ID['83_e_loop_middleball_04_83_e_loop_middleball_04'],
  },
  {
    trail: EFFECT_DB_ID['83_ui_loop_trailparticle_01'],
    model: MODEL_DB_ID['83_ui_loop_trailanim_04'],
    clip: ANIMATION_DB_ID['83_e_loop_middleball_05_83_e_loop_middleball_05'],
  },
];
