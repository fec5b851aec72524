/** What the puzzle stages keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { rankedPlayer } from '../../../hub/ranks/saved';

const titleRank = shape.entry({
  ...rankedPlayer,
  titleCount: shape.number(),
});
export type TitleRank = shape.ValueOf<typeof titleRank>;

export const SAVED = saveKeys({
  /** Missing before the first start, like the energy for the class stages. */
  role_house_stage_energy_count: shape.optional(shape.number()),
  role_house_stage_class_energy_count: shape.optional(shape.number()),
  /** How many finished stages count for the next reward. */
  role_house_stage_reward_progress: shape.index(0),
  role_house_stage_rank_datas: shape.listOf(titleRank),
  /** Stages that were opened by an ad, or found in another stage. */
  role_house_ad_unlock_stage_ids: shape.marks(),
  role_house_finished_stage_ids: shape.marks(),
  role_house_wear_title_id: shape.nullable(shape.text()),
  /** Detectives that were unlocked by an ad. */
  role_house_ad_unlock_role_ids: shape.marks(),
  /** Whether the story before the chapters of the detectives was seen. */
  ROLE_HOUSE_STAGE2_CINEMA_FINISHED: shape.flag(false),
});
