/** How a child fights with cards. */
import { sizeOf } from '../../content/kit';
import packItem from '../../content/prefab/cardPacks/CardDrawItem';
import type { ContextOf, PanelName } from '../../src/contracts/panels';
import type { Game } from './Game';
import { tapTwice } from './services';

export const PREVIEW = 'PanelCardStagePreview';
export const RESULT = 'PanelCardFightingResult';
/** These win any of the first fights. */
export const STRONG = [48, 49, 50];

/** The score of a fight that was won without losing a round. */
export const WON = { winRoundCount: 3, loseRoundCount: 0 };

/** Gives the player a copy of each, and puts the first three into the line-up. */
export function giveCards(game: Game, cardIds: readonly number[]) {
  for (const cardId of cardIds) game.registry.mgrCard.addCardNum(cardId);
  const [first = 0, second = 0, third = 0] = cardIds;
  game.registry.mgrCard.setInBattleCards({ 1: first, 2: second, 3: third });
}
/** From the main hub to that of the card game. */
export function enterCards(game: Game) {
  game.tap('PanelMain/cc_buttonCardFighting');
  game.waitFor('PanelCardMain', 20);
  game.run(3);
}
export function openPreview(game: Game, stage: ContextOf<typeof PREVIEW>) {
  game.openPanel(PREVIEW, stage);
  game.run(1.5);
}
/** The paths of the card game. */
export function openPaths(game: Game) {
  game.openPanel('PanelCardStage');
  game.run(4);
}
/** Taps the first pack in the shop, this many times. */
export function tapPack(game: Game, times = 1) {
  const { width, height } = sizeOf(packItem);
  const { x, y } = game.find('PanelCardDraw/cc_listCard')!.localToGlobal({ x: width / 2, y: height / 2 });
  for (let tap = 0; tap < times; tap++) game.tapAt(x, y);
}
/** Plays the fight whose preview is opening, and waits for its result. */
export function fight(game: Game, result: PanelName = RESULT) {
  game.waitFor(PREVIEW);
  game.run(1.5);
  tapTwice(game, `${PREVIEW}/cc_buttonFight`);
  game.waitFor(result, 60);
  game.run(2);
}
