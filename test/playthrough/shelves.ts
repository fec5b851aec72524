/** What playthroughs see and tap on the shelves of shops. */
import type { Label } from '../../src/platform';
import type { Game } from './Game';
import { shownBelow, wordsOn } from './onScreen';
import { tapTwice } from './services';

/** The texts of each card in a list: '*5 3购买'. */
export function shownCards(game: Game, list: string): string[] {
  const cells = game.find(list)!.children[0]!.children;
  const texts = cells.map(wordsOn);
  return texts.filter((words) => words.length > 0).map((words) => words.join(' '));
}

/** Taps twice on a text in a panel; `nth` counts from 0 if several cards have it. */
export function tapWords(game: Game, panel: string, words: string, nth = 0) {
  const label = shownBelow(game.find(panel)!).filter((node) => (node as Label).text === words)[nth]!;
  tapTwice(game, label);
}
