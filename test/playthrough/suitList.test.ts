/** The list of all suits, from the hub's button and back. */
import { expect, test } from 'vitest';
import type { Image, Label } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press } from './presses';
import { declineLottery, enterHub, giveParts } from './services';
import { wildTaps } from './wildTaps';

const LIST = 'PanelSuitType';

function openList(game: Game) {
  game.tap('PanelMain/cc_buttonSuit');
  press(game, 'PanelCollectMain/cc_buttonSuit');
  game.waitFor(LIST, 20);
}
function leaveCollection(game: Game) {
  press(game, 'PanelCollectMain/cc_buttonClose');
  game.waitFor('PanelMain', 20);
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
}
/** The texts of the first cells, row by row. */
function cells(game: Game, count: number) {
  return entriesOf(game, `${LIST}/cc_scrollView`)
    .slice(0, count)
    .map((cell) => {
      const [card] = cell.children;
      const label = card!.getChildByName('cc_labelCollect') as Label;
      return [label.text, card!.getChildByName('cc_imageIcon')!.gray, card!.getChildByName('tip')!.visible];
    });
}

test('the hub leads to all suits and back, and the list shows what the player gains', async () => {
  const game = await enterHub();
  const { mgrSuit, db } = game.registry;
  openList(game);
  expect(game.panels).toEqual(['PanelMain', LIST]);
  const suits = mgrSuit.getAllSuits().map((id) => db.get_suit_db(id)!);
  const all = suits.flatMap(({ parts }) => parts).length;
  const { parts } = suits.sort((one, other) => other.order - one.order)[0]!;
  const before = Number(game.textOf(`${LIST}/cc_labelAllSuitTitle`).split('/')[0]);
  expect(game.textOf(`${LIST}/cc_labelAllSuitTitle`)).toBe(`${before}/${all}`);
  expect(cells(game, 1)).toEqual([[`0/${parts.length}`, true, false]]);

  giveParts(game, parts);
  expect(cells(game, 1)).toEqual([[`${parts.length}/${parts.length}`, false, true]]);
  expect(game.textOf(`${LIST}/cc_labelAllSuitTitle`)).toBe(`${before + parts.length}/${all}`);

  game.tap(`${LIST}/cc_buttonClose`);
  leaveCollection(game);
});

test('the red dots lead to a suit whose reward is waiting, wherever it is in the list', async () => {
  const game = await enterHub();
  const { mgrSuit, db } = game.registry;
  const orderOf = (id: string) => db.get_suit_db(id)!.order;
  const last = mgrSuit.getAllSuits().reduce((one, other) => (orderOf(other) < orderOf(one) ? other : one));
  giveParts(game, db.get_suit_db(last)!.parts);
  openList(game);
  game.run(1);
  expect(cells(game, 20).some(([, , hasDot]) => hasDot)).toBe(true);
});

test('coming back from a suit shows the list as the player left it', async () => {
  const game = await enterHub();
  openList(game);
  game.run(1);
  const icons = () =>
    entriesOf(game, `${LIST}/cc_scrollView`).map((cell) => cell.children[0]!.getChildByName('cc_imageIcon') as Image);
  const top = icons().map(({ skin }) => skin);
  for (let swipes = 0; swipes < 4; swipes++) {
    game.swipe({ x: 288, y: 800 }, { x: 288, y: 300 });
    game.run(1);
  }
  const chosen = icons().find((icon) => !top.includes(icon.skin) && game.placeOf(icon.parent!))!;
  const { skin } = chosen;
  game.tap(chosen.parent!);
  game.waitFor('PanelSuitDetail', 20);
  game.run(2);
  declineLottery(game);
  game.tap('PanelSuitDetail/cc_buttonClose');
  game.waitFor(LIST, 20);
  game.run(1);
  expect(icons().map((icon) => icon.skin)).toContain(skin);
});

test('a jump leads to the suits too, and home from there if nothing is being collected', async () => {
  const game = await enterHub();
  const { mgrCollect } = game.registry;
  game.goTo(JUMP_PANEL.SUIT, LIST);
  game.run(2);
  mgrCollect.setCollectSuitId('10');
  game.tap(`${LIST}/cc_buttonClose`);
  game.waitFor('PanelCollectMain');
  expect(mgrCollect.getCollectSuitId()).toBeNull();
  leaveCollection(game);
});

wildTaps(LIST);
