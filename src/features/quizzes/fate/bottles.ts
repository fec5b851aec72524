/** The five bottles of the fate test. A bottle's index is the id of its colour. */
import type { AnimationId, EffectId, ModelId } from '../../../contracts/rows';

interface Bottle {
  /** The effect of the falling drop. */
  readonly trail: EffectId;
  /** The gem that stays in the ball, and how it moves there. */
  readonly model: ModelId;
  readonly clip: AnimationId;
}

export const BOTTLES: readonly Bottle[] = [
  {
    trail: '83_ui_loop_trailparticle_04',
    model: '83_ui_loop_trailanim_01',
    clip: '83_e_loop_middleball_01-83_e_loop_middleball_01',
  },
  {
    trail: '83_ui_loop_trailparticle_03',
    model: '83_ui_loop_trailanim_02',
    clip: '83_e_loop_middleball_02-83_e_loop_middleball_02',
  },
  {
    trail: '83_ui_loop_trailparticle_02',
    model: '83_ui_loop_trailanim_03',
    clip: '83_e_loop_middleball_03-83_e_loop_middleball_03',
  },
  {
    trail: '83_ui_loop_trailparticle_05',
    model: '83_ui_loop_trailanim_05',
    clip: '83_e_loop_middleball_04-83_e_loop_middleball_04',
  },
  {
    trail: '83_ui_loop_trailparticle_01',
    model: '83_ui_loop_trailanim_04',
    clip: '83_e_loop_middleball_05-83_e_loop_middleball_05',
  },
];
