/** The rules of the trial: which situation comes next, and which story follows an answer. */
import type { PartId } from '../../../contracts/rows';
import { isMarked, mark } from '../../../core/save/marks';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type { PartSelectGameStageRow } from '../../../tables/arcade';
import { SAVED } from '../saved';

/** The level at which the trial is won. */
export const FINAL_LEVEL = 15;
export const HEARTS = 3;

/** These come first, in this order, until their stories have been seen. */
const CINEMA_STAGEIDS: readonly string[] = ['101', '102', '103'];

/** Draws a situation, if possible a new one. The row is a copy, so the caller may change it. */
export function drawStage(level: number, seen: readonly string[]): PartSelectGameStageRow | null {
  const rows = db.get_part_select_game_stage_db_map();
  const first = CINEMA_STAGEIDS.find((id) => rows[id] && !isMarked(SAVED.SELECT_PART_GAME_CINEMA_DATA, id));
  const fitting = Object.values(rows).filter(({ levels }) => levels.includes(level));
  const row = first ? rows[first] : (randomOne(fitting.filter(({ id }) => !seen.includes(id))) ?? randomOne(fitting));
  return row ? { ...row } : null;
}

/** Notes that the story of one of the first situations has been seen. */
export function noteStory({ id }: PartSelectGameStageRow) {
  if (CINEMA_STAGEIDS.includes(id)) mark(SAVED.SELECT_PART_GAME_CINEMA_DATA, id);
}

export const isRight = (stage: PartSelectGameStageRow, partId: PartId | undefined) => partId === stage.correctPartId;

/** The story that follows the answer: one with a scene, or a plain one. */
export function storyAfter(stage: PartSelectGameStageRow, partId: PartId | undefined) {
  return isRight(stage, partId)
    ? { scene: stage.correctCinemaData, cinemaId: stage.correctCinemaId }
    : { scene: stage.wrongCinemaData, cinemaId: stage.wrongCinemaId };
}
