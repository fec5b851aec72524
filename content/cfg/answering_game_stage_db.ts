/** The questions of the picture quiz; each picture defines its own. */
import type { AnsweringGameStageRow } from '../../src/tables/arcade';
import type { TableContent } from '../../src/tables/registry';
import { questionsOf } from '../hidden/hidden';
import { pictures } from '../hidden/pictures';
import { filesOf, stages } from '../hidden/stages';
import { tones } from '../kit/theme/color';

const COLORS = [tones.pink.line, tones.lilac.line, tones.sky.line];

const rowsOf = (stage: (typeof stages)[number], stageId: string) => {
  const files = filesOf(stageId);
  const rows: AnsweringGameStageRow[] = questionsOf(pictures[stage.picture]).map((question) => ({
    stageId,
    name: stage.name,
    ...question,
  }));
  Object.assign(rows[0]!, {
    image: files.photo,
    icon: files.window,
    cinemaText: stage.story,
    loadingText: stage.loading,
  });
  Object.assign(rows.at(-1)!, { icon: files.badge, passTextArr: stage.ending, passTextColor: COLORS });
  return rows;
};

export default Object.fromEntries(
  stages.map((stage, index) => [`${index + 1}`, rowsOf(stage, `${index + 1}`)]),
) satisfies TableContent<'answering_game_stage_db'>;
