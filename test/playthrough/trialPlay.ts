/** The trial of the right part. */
import type { Game } from './Game';
import { tapTwice } from './services';
import { tapThroughStory } from './storyTaps';

export const STAGE = 'PanelSelectPartGameStage';

export function waitForChoice(game: Game) {
  game.waitToTap(`${STAGE}/cc_buttonInfo1`);
  game.run(0.5);
}
/** Chooses the part that matches, or the other one, and watches the story to its end. */
export function answer(game: Game, isRight = true) {
  waitForChoice(game);
  const question = game.textOf(`${STAGE}/cc_labelQuestion`);
  const rows = Object.values(game.registry.db.get_part_select_game_stage_db_map());
  const row = rows.find((each) => each.question === question)!;
  const wanted = game.registry.db.get_item_db(isRight ? row.correctPartId : row.wrongPartId)!.name;
  const isFirst = game.textOf(`${STAGE}/cc_labelName1`) === wanted;
  tapTwice(game, `${STAGE}/cc_buttonInfo${isFirst ? 1 : 2}`);
  tapThroughStory(game);
  game.run(2);
  return row.id;
}
