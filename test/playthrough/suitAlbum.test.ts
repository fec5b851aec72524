/** The album and the carousel of suits, and the dialog that offers a present. Nothing in the game leads to them yet. */
import { expect, test } from 'vitest';
import type { Image, Label } from '../../src/platform';
import type { Game } from './Game';
import { clearRewards, enterHub, giveParts, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const ALBUM = 'PanelSuit';
const CAROUSEL = 'PanelSuitList';
const DIALOG = 'PanelSuitDialog';
const GIFT = '12008';
const SUIT = '1';

const own = (game: Game, suitId: string) => giveParts(game, game.registry.db.get_suit_db(suitId)!.parts);

test('the player turns through the five pages of the album, and a suit leads to its page', async () => {
  const game = await enterHub();
  game.openSample(ALBUM);
  game.run(1);
  const percent = () => Number.parseInt(game.textOf(`${ALBUM}/cc_percentLabel`), 10);
  const before = percent();
  own(game, SUIT);
  expect(percent()).toBeGreaterThan(before);

  const titles: string[] = [];
  for (const button of ['Left', 'Left', 'Left', 'Left', 'Left', 'Right']) {
    game.tap(`${ALBUM}/cc_button${button}`);
    game.run(1);
    titles.push((game.find(`${ALBUM}/cc_title`) as Image).skin.replace(/\D/g, ''));
  }
  expect(titles).toEqual(['1', '2', '3', '4', '0', '4']);

  const suit = game.find(`${ALBUM}/cc_title`)!.parent!.children.findLast(({ visible }) => visible);
  game.tap(suit!);
  game.waitFor('PanelSuitDetail', 20);
  game.run(2);
  expect(game.panels).not.toContain(ALBUM);
});

test('a finger turns the carousel, and a complete suit pays there once', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  game.openSample(CAROUSEL);
  game.run(1);
  /** The suit in front. */
  const front = () => game.find(`${CAROUSEL}/cc_centerNode`)!.children.at(-1)!.children[0]!;
  const nameInFront = () => (front().children[1]!.getChildByName('cc_suitName') as Label).text;
  const first = nameInFront();
  game.swipe({ x: 480, y: 300 }, { x: 80, y: 300 });
  game.run(2);
  expect(nameInFront()).not.toBe(first);

  const award = () => front().getChildByName('cc_buttonAward')!;
  game.tap(award());
  game.waitFor('PanelDialog');
  expect(clearRewards(game)).toEqual(['集齐套装后再来领取吧~']);
  const suit = Object.values(game.registry.db.get_suit_db_map()).find(({ name }) => name === nameInFront())!;
  own(game, suit.id);
  tapTwice(game, award());
  expect(clearRewards(game)).toEqual([`钻石*${suit.diamondCount}`]);
  expect([gained().diamonds, award().visible]).toEqual([suit.diamondCount, false]);
});

test.each([
  { context: { itemId: GIFT, count: 1 }, gives: 1 },
  { context: { itemId: GIFT }, gives: 0 },
  // The opener gives the present for its own ad.
  { context: { itemId: GIFT, count: 1, advId: 'more_award' } as const, gives: 0 },
])('the dialog gives $gives for $context', async ({ context, gives }) => {
  const game = await enterHub();
  game.openPanel(DIALOG, context);
  tapTwice(game, `${DIALOG}/cc_buttonYes`);
  game.run(1);
  clearRewards(game);
  expect([game.count(GIFT), game.panels]).toEqual([gives, ['PanelMain']]);
});

test('a garment is unlocked and given once; if the player already has it, she sees for how much it was sold', async () => {
  const game = await enterHub();
  const { db, mgrDIY } = game.registry;
  const { id: modelId, itemId } = Object.values(db.get_make_clothes_model_db_map()).find(
    (garment) => !mgrDIY.isPartUnlocked(garment.id) && game.count(garment.itemId) === 0,
  )!;
  const { name, sellPrice } = db.get_item_db(itemId)!;
  const accept = () => {
    game.openPanel(DIALOG, { itemId, modelId });
    tapTwice(game, `${DIALOG}/cc_buttonYes`);
    return clearRewards(game);
  };
  expect([accept(), mgrDIY.isPartUnlocked(modelId), game.count(itemId)]).toEqual([[name], true, 1]);
  expect([accept(), game.count(itemId)]).toEqual([[`金币*${sellPrice}`], 1]);
});

wildTaps(ALBUM);
wildTaps(CAROUSEL);
wildTaps(DIALOG);
