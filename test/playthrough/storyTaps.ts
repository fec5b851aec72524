/** How a child gets through a story. */
import type { Game } from './Game';

/** Waits for a story, and closes it. */
export function closeStory(game: Game) {
  game.until(() => game.playtest.isOpen('vCinemaDialog'), 40);
  game.playtest.close('vCinemaDialog');
}
/** Waits for a story and taps on, with the first answer to each question, until it has closed or led somewhere. */
export function tapThroughStory(game: Game, isOver = () => !game.playtest.isOpen('vCinemaDialog')) {
  game.until(() => game.playtest.isOpen('vCinemaDialog'), 40);
  game.until(() => {
    const answer = game.find('vCinemaDialog/cc_buttonBg');
    if (answer) game.tap(answer);
    else if (game.playtest.canTap('vCinemaDialog/cc_buttonNext')) game.tap('vCinemaDialog/cc_buttonNext');
    game.run(0.2);
    return isOver();
  }, 200);
}
