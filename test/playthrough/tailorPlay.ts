/** How a child serves a customer of the tailor's shop. */
import type { ContractIdx } from '../../src/contracts/rows';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';

export const BENCH = 'PanelDIYOperationMain';
/** This style only asks for a different colour than the first one. */
export const RAINBOW = 20;

/** Waits until a customer is in the shop and has said what she wants. */
export function waitForCustomer(game: Game) {
  game.waitFor('PanelMakingClothes', 30);
  game.until(() => game.find('PanelMakingClothes/cc_imageClothesNode')?.scaleX === 1, 20);
}
/** The customer shows her dress, says what she thinks of it, and is happy for a while. */
export function showVerdict(game: Game) {
  game.until(() => game.find('PanelDIYResultShow/cc_nodeBubble')?.visible === true, 20);
  game.run(4);
}
/** Gives a customer whatever dress is on the stand, and waits until she shows it. */
export function deliver(game: Game, roleId: ContractIdx) {
  const rewardsData = { items: [CURRENCY.coin], amounts: [150], minReward: 30 };
  game.playtest.open(BENCH, { roleId, styleId: RAINBOW, rewardsData, bFree: false });
  press(game, `${BENCH}/cc_buttonHard`, `${BENCH}/cc_buttonSummit`);
  game.waitFor('PanelDIYResultShow', 30);
}
/** Takes the tool, and moves it over the skirt. */
export function useTool(game: Game) {
  const tool = game.placeOf(game.find(`${BENCH}/cc_comOperation`)!)!;
  const skirt = [320, 240, 330, 250].map((x, i) => ({ x, y: 470 - 30 * i }));
  game.drag([tool, { x: 400, y: 560 }, ...skirt]);
}
/** Uses each tool once, and continues until the dress is worn. */
export function sewDress(game: Game) {
  const canTap = (node: string) => game.playtest.canTap(`${BENCH}/${node}`);
  for (let turn = 0; turn < 40 && !game.panels.includes('PanelDIYResultShow'); turn++) {
    if (canTap('cc_buttonSummit')) game.tap(`${BENCH}/cc_buttonSummit`);
    else if (canTap('cc_buttonNext')) game.tap(`${BENCH}/cc_buttonNext`);
    else if (canTap('cc_comOperation')) useTool(game);
    game.run(1.5);
  }
}
