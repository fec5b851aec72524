/** How a child fights with cards. */
import type { ContextOf } from '../../src/contracts/panels';
import type { Game } from './Game';
import { tapTwice } from './services';

export const PREVIEW = 'PanelCardStagePreview';
export const RESULT = 'PanelCardFightingResult';
/** These win any of the first fights. */
export const STRONG = [48, 49, 50];

/** Gives the player a copy of each, and puts the first three into the line-up. */
export function giveCards(game: Game, cardIds: readonly number[]) {
  for (const cardId of cardIds) game.registry.mgrCard.addCardNum(cardId);
  const [first = 0, second = 0, third = 0] = cardIds;
  game.registry.mgrCard.setInBattleCards({ 1: first, 2: second, 3: third });
}
export function openPreview(game: Game, stage: ContextOf<typeof PREVIEW>) {
  game.registry.mgrAlert.openPanelLoading(PREVIEW, stage);
  game.waitFor(PREVIEW);
  game.run(1.5);
}
export function fight(game: Game, result: Parameters<Game['waitFor']>[0] = RESULT) {
  tapTwice(game, `${PREVIEW}/cc_buttonFight`);
  game.waitFor(result, 60);
  game.run(2);
}
