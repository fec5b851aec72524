/** What the arcade keeps in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

export const SAVED = saveKeys({
  /** The energy for the staff that the endless mode frees, from 0 to 800. */
  pei_zheng_energy: shape.number(0),
  /** Whether the chip of a level was taken: false while the chip of a won level waits, and null for other levels. */
  dairone_piece_data: shape.listOf(shape.nullable(shape.flag())),
  /** The levels that an ad has opened. */
  unlock_dou_fu_level: shape.marks(),
  /** The story of the endless cakes was seen. */
  STAVES_PEIZHENG_CINEMA_FINISHED: shape.flag(false),

  /** The gifts that were grabbed today. */
  egg_count: shape.index(0),

  /** The energy of the picture quiz. Before the first start it is missing, like that of the trial. */
  answering_game_energy_count: shape.optional(shape.number()),
  /** The next stage to solve in each chapter, or "FINISHED". */
  answering_game_current_stage_ids: shape.mapOf(shape.text()),

  select_part_game_energy_count: shape.optional(shape.number()),
  /** The highest level ever reached in the trial, in spite of the name. */
  select_part_game_cur_level: shape.index(0),
  /** The level at which an unfinished run goes on. If it is 0, the next flag says whether there is such a run. */
  select_part_game_true_cur_level: shape.index(0),
  select_part_game_is_running: shape.flag(false),
  /** The first stages of the trial whose story has been seen. */
  SELECT_PART_GAME_CINEMA_DATA: shape.marks(),
  /** The start card that was drawn but not used yet; -1 is none. */
  SELECT_PART_GAME_INIT_LEVEL: shape.oneOf([-1, 0, 1, 2, 3], -1),
});
