import { db } from '../../../data/tables/db';
import type { AnsweringGameStageRow, AnsweringStageId } from '../../../tables/arcade';

/** The questions of a stage in their order; none if there is no such stage. */
export const questionsOf = (stageId: AnsweringStageId): readonly Readonly<AnsweringGameStageRow>[] =>
  db.get_answering_game_stage_db_map()[stageId] ?? [];
