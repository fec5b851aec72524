/** The questions of the picture quiz; each picture defines its own. */
import type { AnsweringGameStageRow } from '../../src/tables/arcade';
import type { TableContent } from '../../src/tables/registry';
import { questionsOf } from '../hidden/hidden';
import { pictures } from '../hidden/pictures';
import { filesOf, stages } from '../hidden/stages';
import { tones } from '../kit/theme/color';

const COLORS = [tones.pink.line, tones.lilac.line, tones.sky.line];

/**
 * Makes one row for each question. What belongs to the whole stage stands only in the first row or
 * the last: of three questions, the first gets the window icon and the last the badge. A single
 * question gets both parts, and the badge wins because `end` is spread later.
 */
const rowsOf = (stage: (typeof stages)[number], stageId: string) => {
  const files = filesOf(stageId);
  const questions = questionsOf(pictures[stage.picture]);
  const start = { image: files.photo, icon: files.window, cinemaText: stage.story, loadingText: stage.loading };
  const end = { icon: files.badge, passTextArr: stage.ending, passTextColor: COLORS };
  return questions.map(
    (question, index): AnsweringGameStageRow => ({
      stageId,
      name: stage.name,
      ...question,
      ...(index === 0 && start),
      ...(index === questions.length - 1 && end),
    }),
  );
};

/**
 * The id is the stage's place in `stages`, from '1', as in `answering_game_chapter_db`. It also
 * chooses the files, so moving a stage changes its pictures' names.
 */
export default Object.fromEntries(
  stages.map((stage, index) => [`${index + 1}`, rowsOf(stage, `${index + 1}`)]),
) satisfies TableContent<'answering_game_stage_db'>;
