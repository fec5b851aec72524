/** In the makeup room a friend recommends a part: one ad lends it, three more give it for good. */
import { expect, test } from 'vitest';
import type { PartType } from '../../src/contracts/rows';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Game } from './Game';
import { Room } from './Room';
import { clearRewards, enterHub, finishTutorial, holdChannel, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const OFFER = 'PanelPartTryAdv';
const AD = `${OFFER}/cc_buttonAdv`;

/** Goes from the hub to a list in the room. */
function openList(game: Game, type: PartType) {
  game.tap('PanelMain/cc_buttonFree');
  const room = new Room(game);
  room.openList(type);
  return room;
}
/** Opens the list of hair. The offer then appears by itself. */
function findOffer(game: Game) {
  game.playtest.setParameters({ alert_part_try_adv_ratio: 100 });
  const room = openList(game, PART_TYPE.hair);
  game.waitFor(OFFER);
  return room;
}
/** Finds a part that an ad gives for good. */
const findGift = (room: Room) => room.scrollTo(({ partDb }) => !!partDb?.bAdvGet);
const partOf = (game: Game) => game.view<{ context: { partId: string } }>(OFFER).context.partId;

test('the player tries the part and wins it, even if the game is closed between the ads', async () => {
  const game = await enterHub();
  const room = findOffer(game);
  const lent = partOf(game);
  expect([game.textOf(`${AD}/cc_labelAdv`), game.find(`${OFFER}/cc_nodeProgress`)]).toEqual(['试用', null]);
  tapTwice(game, AD);
  game.run(1);
  expect([game.textOf(`${AD}/cc_labelAdv`), game.count(lent)]).toEqual(['想要', 0]);
  for (const progress of ['1/3', '2/3']) {
    tapTwice(game, AD);
    game.run(1);
    expect(game.textOf(`${OFFER}/cc_labelProgress`)).toBe(progress);
  }
  game.tap(`${OFFER}/cc_buttonCancel`);
  game.run(1);
  // The offer to try everything has waited below.
  game.tap('PanelFreeTryPart/cc_buttonCancel');
  game.run(1);
  expect(room.worn).toEqual([lent]);

  const later = await enterHub(game, 60);
  findOffer(later);
  const wanted = partOf(later);
  later.tap(AD);
  later.run(1);
  expect(later.textOf(`${OFFER}/cc_labelDesc`)).toBe('再看1次广告可获得部件！');
  tapTwice(later, AD);
  expect(clearRewards(later)).toHaveLength(1);
  expect([later.count(wanted), later.playtest.isOpen(OFFER), later.registry.mgrPart.tryPartCount]).toEqual([
    1,
    false,
    0,
  ]);
});

test('an offer for the first list waits until the curtain has gone', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ alert_part_try_adv_ratio: 100 });
  game.inside.takeLotterySuits();
  finishTutorial(game);
  game.tap('PanelMain/cc_buttonFree');
  game.until(() => game.playtest.isOpen(OFFER), 20);
  expect(game.playtest.isOpen('PanelGameLoading1')).toBe(false);
});

test('the player gets the free part of a list after one ad', async () => {
  const game = await enterHub();
  const room = openList(game, PART_TYPE.dress);
  const { partId } = findGift(room);
  expect(game.count(partId)).toBe(0);
  room.tapPart(partId);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(partId), room.worn]).toEqual([1, [partId]]);
});

test('the sign of an ad is the one that the channel wants for the room', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_replace_ad_icon: 1 });
  const room = openList(game, PART_TYPE.dress);
  const { spriteAdFlag } = findGift(room);
  game.run(1);
  expect(spriteAdFlag.texture?.url).toMatch(/ad_cion/);
});

test('an ad that ends late lends its part in its own list, and what it gives is kept', async () => {
  const game = await enterHub();
  const room = openList(game, PART_TYPE.hair);
  const lent = room.scrollTo(({ adv, partDb }) => adv.visible && !partDb?.bAdvGet).partId;
  let answerLater = holdChannel(game);
  room.tapPart(lent);
  room.openList(PART_TYPE.dress);
  answerLater();
  game.run(2);
  game.playtest.close('PanelFreeTryPart');
  game.run(1);
  expect(room.worn).toEqual([lent]);

  room.openList(PART_TYPE.dress);
  const { partId } = findGift(room);
  answerLater = holdChannel(game);
  room.tapPart(partId);
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain', 20);
  answerLater();
  game.run(1);
  expect(game.count(partId)).toBe(1);
});

test('a part that does not exist is not offered', async () => {
  const game = await enterHub();
  game.errors.expect(/can't find data in item_db/);
  game.registry.mgrPanel.openPanel(OFFER, { partId: 'nothing' });
  game.run(1);
  expect(game.playtest.isOpen(OFFER)).toBe(false);
});

wildTaps(OFFER);
