/** The game inside the fate test. */
import type { Game } from './Game';
import { press } from './presses';

export function openFateTest(game: Game) {
  press(game, 'PanelMain/cc_buttonRoleTest', 'PanelRoleTestPreview/cc_nodeRoleTest');
  game.waitFor('PanelRoleTest');
}

/** Fills the ball, by the numbers of the bottles. */
export function fillBall(game: Game, ...bottles: readonly number[]) {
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
