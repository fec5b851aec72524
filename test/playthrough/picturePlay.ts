/** How a child solves a picture of the quiz. */
import { questionsOf } from '../../content/hidden/hidden';
import { pictures } from '../../content/hidden/pictures';
import type { Game } from './Game';
import { tapTwice } from './services';

export const STAGE = 'PanelAnsweringGameStage';
export const RESULT = 'PanelAnsweringGameStageResult';

const questions = Object.values(pictures).flatMap(questionsOf);

/** Reads each question and taps the answer. */
export function solvePicture(game: Game) {
  game.waitFor('PanelAnsweringGameStagePreview');
  tapTwice(game, 'PanelAnsweringGameStagePreview/cc_buttonOk');
  game.waitFor(STAGE);
  let asked = '';
  game.until(() => {
    const found = questions.find(({ question }) => question === game.textOf(`${STAGE}/cc_labelQuestion`));
    if (found && found.question !== asked) {
      asked = found.question;
      game.run(0.1);
      for (const answer of found.answerIds) {
        tapTwice(game, `${STAGE}/cc_button${answer}`);
        game.run(0.6);
      }
    }
    return game.panels.includes(RESULT);
  }, 120);
  game.run(1);
}
