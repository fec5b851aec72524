/** How a child goes through a match of the ladder. */
import { expect } from 'vitest';
import type { PanelPvpDeclare } from '../../src/features/contests/ladder/result/PanelPvpDeclare';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { handIn, Room } from './Room';
import { clearRewards, tapTwice } from './services';

/** The hub's own way there: the card for a player who has not signed up, otherwise the ladder. */
export const goToLadder = (game: Game) => game.inside._G.sendMsg('JUMP_PANEL', JUMP_PANEL.PVP);

export function signUp(game: Game) {
  goToLadder(game);
  game.waitFor('PanelPvpCard');
  tapTwice(game, 'PanelPvpCard/cc_buttonJoin');
  game.waitFor('PanelPvp', 20);
}
/** Meets the opponent, and continues to the makeup room. */
export function enterRoom(game: Game): Room {
  tapTwice(game, 'PanelPvp/cc_buttonJoin');
  pressTwice(game, 'PanelPvpSelect/cc_buttonStart');
  return new Room(game);
}
/** Submits the outfit, chooses a motto, and watches the duel. Returns what was won. */
export function fight(game: Game, motto: number): string[] {
  handIn(game);
  game.waitFor('PanelPvpDeclare', 20);
  const { scroll } = game.view<PanelPvpDeclare>('PanelPvpDeclare');
  tapTwice(game, scroll.getItem(motto)!.node);
  game.waitFor('PanelPvpOver', 30);
  game.run(5);
  return clearRewards(game);
}
/** Collects a part that the win has earned, and returns to the ladder. */
export function leave(game: Game) {
  clearRewards(game);
  const receive = 'PanelPvpReward/cc_buttonReceive';
  game.until(() => [receive, 'PanelPvpOver/cc_buttonOk'].some((path) => game.playtest.canTap(path)));
  while (game.playtest.canTap(receive)) {
    tapTwice(game, receive);
    clearRewards(game);
  }
  if (game.panels.includes('PanelPvpReward')) game.tap('PanelPvpReward/cc_buttonClose');
  press(game, 'PanelPvpOver/cc_buttonOk');
  game.run(1);
  expect(game.panels.at(-1)).toBe('PanelPvp');
}
