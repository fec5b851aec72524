/** The game inside the fate test. */
import type { Game } from './Game';
import { press } from './presses';

export function openFateTest(game: Game) {
  press(game, 'PanelMain/cc_buttonRoleTest', 'PanelRoleTestPreview/cc_nodeRoleTest');
  game.waitFor('PanelRoleTest');
}

/** A bit of everything, and the romantic one twice. */
const MIXTURE = [5, 1, 2, 3, 4, 5];
/** Fills the ball, by the numbers of the bottles. */
export function fillBall(game: Game, bottles: readonly number[] = MIXTURE) {
  for (const bottle of bottles) {
    game.tap(`PanelRoleTest/cc_button${bottle}`);
    // Nothing falls while another drop is still falling.
    game.tap('PanelRoleTest/cc_button5');
    game.run(0.8);
  }
  game.waitToTap('PanelRoleTest/cc_buttonBuy');
}
/** Watches the ad that shows the result. */
export function showResult(game: Game) {
  game.tap('PanelRoleTest/cc_buttonAdv');
  game.waitFor('PanelRoleTestOver', 40);
  // Before a gift there is time to look at the result.
  game.run(3);
}
