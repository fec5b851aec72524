/*
 * Draws sums at random from the table and builds their views for the panels of this homework. A
 * panel passes the drawn ids on to `showQuestions`, whose result keeps their order, so an index
 * means the same sum in ids, views and answers.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { randomGotArrayDatas } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import type { ViewBase } from '../../../../ui/base/ViewBase';
import { type FieldsOf, numbered } from '../../../../ui/base/withNodes';
import { ClassStageMathItem } from './ClassStageMathItem';

const QUESTIONS = 3;

export const QUESTION_NODES = numbered('cc_nodeTest', [1, 2, 3], 'Sprite');

type Holders = ViewBase & FieldsOf<typeof QUESTION_NODES>;

/** Draws the sums of one homework. */
export const drawQuestions = (): PanelContexts['PanelClassStudenMathStageResult']['stageIds'] =>
  randomGotArrayDatas(
    Object.values(db.get_class_math_stage_db_map()).map(({ id }) => id),
    QUESTIONS,
  );

/** Puts the sums into their places, each with the context from `contextOf`. */
export function showQuestions(
  view: Holders,
  stageIds: readonly number[],
  contextOf: (index: number) => Omit<ClassStageMathItem['context'], 'stageId'>,
): ClassStageMathItem[] {
  // There are three places, so `stageIds` must not be longer than that: a fourth id would find no
  // holder.
  const holders = [view.nodeTest1, view.nodeTest2, view.nodeTest3];
  return stageIds.map((stageId, index) =>
    view.own(new ClassStageMathItem({ stageId, ...contextOf(index) }).addTo(holders[index]!)),
  );
}
