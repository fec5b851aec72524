/** Clients on the phone: their wishes, talks and answers, with the game's own content. */
import { expect, test, vi } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { CURRENCY, ITEM_TYPE, WEAR_KIND } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { Game } from './Game';
import { acceptClient, declineGem } from './helpClient';
import { press } from './presses';
import { Room } from './Room';
import { beginDailyQuest, clearRewards, enterHub, holdChannel, tapTwice } from './services';

/** Statistics event: the first screen of a result is answered, 0 without the ad and 1 with it. */
const ANSWER_EVENT = 5029;
/** The contract of a character who comes through the magic door. */
const HUMAN = 14;

async function openPhone(): Promise<Game> {
  const game = await Game.startToTitle();
  game.registry.mgrGame.contractIndex ??= 1;
  game.registry.mgrPanel.openPanel('PanelPhone');
  game.run(1);
  return game;
}
/** Opens the phone over the hub, on the way to the keys of a seal. */
async function lookForKeys() {
  const game = await enterHub();
  game.registry.mgrLevel.setLastLevel(0, 1);
  game.openPanel('PanelPhone', { index: 18 });
  return game;
}
const levelOf = ({ registry }: Game) => registry.mgrLevel.getLastLevel();

/** Takes the client to the room, and shows her to her friends in her own clothes. */
function returnAsSheCame(game: Game) {
  acceptClient(game);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
}
/** Sends the client away as she came, and then wins her over with an ad. */
function serveByAd(game: Game) {
  returnAsSheCame(game);
  game.tap('PanelOver/cc_buttonOk');
  game.waitFor('PanelOverRemedy');
  game.run(3);
  // Nothing else is offered before the player has answered.
  expect(game.panels.at(-1)).toBe('PanelOverRemedy');
  game.tap('PanelOverRemedy/cc_buttonAdv');
  game.waitFor('PanelItemGet');
}

test('a disappointed client is won over by an ad, and pays once', async () => {
  const game = await openPhone();
  const { itemId, itemCount } = game.registry.db.get_level_db(0)!;
  const tickets = game.count(CURRENCY.clientTicket);
  const owned = game.count(itemId!);
  const diamonds = game.count(CURRENCY.diamond);
  const questsDone = ['8103', '8201'].map((id) => beginDailyQuest(game, id));
  acceptClient(game);
  expect(game.panels).not.toContain('PanelPhone');

  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
  // A child presses twice.
  tapTwice(game, 'PanelOver/cc_buttonOk');
  game.waitToTap('PanelOverRemedy/cc_buttonAdv');
  expect(levelOf(game)).toBe(0);
  game.tap('PanelOverRemedy/cc_buttonAdv');
  game.run(8);
  expect([levelOf(game), game.count(CURRENCY.clientTicket), game.count(itemId!)]).toEqual([
    1,
    tickets - 1,
    owned + itemCount!,
  ]);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + 3);
  expect(questsDone.map((isDone) => isDone())).toEqual([true, true]);
  expect(game.panels.filter((panel) => panel !== 'PanelSplash')).toEqual(['PanelFriends', 'PanelItemGet']);

  game.tap('PanelItemGet/cc_buttonClose');
  declineGem(game);
  game.tap('PanelFriends/cc_buttonOk');
  game.waitFor('PanelPhone');
  expect(game.panels).not.toContain('PanelFriends');
});

test('winning a client over counts neither as the first answer nor as a second level', async () => {
  const game = await openPhone();
  const events = vi.spyOn(game.inside.GameStatistics, 'statisCommonEvent');
  const anniversary = vi.spyOn(game.registry.mgrTwoAnniversary, 'tryEndQuest');
  serveByAd(game);
  expect(events.mock.calls.filter(([event]) => event === ANSWER_EVENT)).toEqual([[ANSWER_EVENT, 0]]);
  expect(anniversary).toHaveBeenCalledOnce();
});

test('one commission is one step of the daily quests, whatever its number', async () => {
  const game = await openPhone();
  const { mQuest } = game.inside.models;
  const quests = ['8103', '8201'];
  for (const id of quests) if (!mQuest.isAccept(id)) mQuest.accept(id);
  game.registry.mgrLevel.setLastLevel(0, 5);
  serveByAd(game);
  expect([levelOf(game), quests.map((id) => mQuest.getCurValue(id))]).toEqual([6, [1, 1]]);
});

test('without tickets an ad gives five; a talk that offers a choice still leads to the room', async () => {
  const game = await openPhone();
  const { registry } = game;
  const row = registry.db.get_talk_db('r2')!;
  Object.assign(row, { cmds: ['r2;你好', 'btn', '好;1', '不好;2', 'main;再见'] });
  game.errors.expect(/没有按钮了/);
  registry.mgrLevel.setLastLevel(0, 1);
  game.setCount(CURRENCY.clientTicket, 0);

  game.tap('PanelPhone/cc_buttonYes');
  expect(game.count(CURRENCY.clientTicket)).toBe(5);
  game.waitFor('PanelTalk');
  game.run(3);
  expect([game.panels.includes('PanelPhone'), game.find('PanelTalk/cc_rightText')]).toMatchObject([
    false,
    { text: '再见' },
  ]);
  game.tap('PanelTalk/cc_buttonStart');
  new Room(game);
  expect(game.panels).not.toContain('PanelTalk');
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain', 20);
  expect(game.count(CURRENCY.clientTicket)).toBe(5);
});

test('a player who leaves the talk on the way to the keys of a seal finds the phone as it was', async () => {
  const game = await lookForKeys();
  for (let visit = 0; visit < 2; visit++) {
    game.tap('PanelPhone/cc_buttonYes');
    game.waitFor('PanelTalk');
    expect(game.panels).toEqual(['PanelMain', 'PanelPhone', 'PanelTalk']);
    game.tap('PanelTalk/cc_buttonClose');
    game.run(2);
    expect([game.panels, game.find('PanelPhone/cc_costNode')?.alpha]).toEqual([['PanelMain', 'PanelPhone'], 1]);
  }
  game.tap('PanelPhone/cc_buttonClose');
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the phone that stays open below a talk is closed when the room opens', async () => {
  const game = await lookForKeys();
  acceptClient(game);
  expect(game.panels).toEqual(['PanelRoom']);
});

test('an ad for points is requested once, and pays its diamonds even if the player did not wait for it', async () => {
  const game = await openPhone();
  const diamonds = game.count(CURRENCY.diamond);
  returnAsSheCame(game);
  const asked = vi.spyOn(game.registry.mgrAdv, 'dispatchAdv');
  const answerLater = holdChannel(game);
  tapTwice(game, 'PanelOver/cc_buttonAdv');
  expect(asked).toHaveBeenCalledOnce();
  game.tap('PanelOver/cc_buttonOk');
  game.waitFor('PanelFriends');
  answerLater();
  game.run(1);
  expect([game.count(CURRENCY.diamond), levelOf(game)]).toEqual([diamonds + 3, 0]);
  clearRewards(game);
  press(game, 'PanelOverRemedy/cc_buttonClose');
  declineGem(game);
});

test('after an ad the client is photographed, and the player chooses the photo', async () => {
  const game = await openPhone();
  const diamonds = game.count(CURRENCY.diamond);
  returnAsSheCame(game);
  game.tap('PanelOver/cc_buttonAdv');
  game.waitFor('PanelPhoto');
  game.until(() => game.find('PanelPhoto/cc_buttonOk') !== null, 20);
  game.run(2);
  expect(game.registry.mgrPart.partScoreResult.suc).toBe(true);
  game.tap('PanelPhoto/cc_photo2');
  game.tap('PanelPhoto/cc_buttonOk');
  game.waitFor('PanelItemGet');
  expect([levelOf(game), game.count(CURRENCY.diamond)]).toEqual([1, diamonds + 3]);
});

const DOOR = 'res/model/prop/tmzm.lh';
test.each([
  ['with all its files', []],
  ['without its door', [DOOR]],
  ['without its camera', ['res/model/prop/shexiangji_rl_gjjiesuan.lh']],
  [
    'without her clips',
    ['res/animation/rl_gjjiesuan-rl_gjjiesuan.lani', 'res/animation/rl_gjjiesuan-rl_sanlianpai.lani'],
  ],
])('the photo shoot of a human character leads to the reward %s', async (_, broken) => {
  const game = await openPhone();
  game.registry.mgrGame.contractIndex = HUMAN;
  game.setFiles(Object.fromEntries(broken.map((url) => [url, ''])));
  if (broken.length > 0) game.errors.allow(FAILED_LOAD, /is no \w+ file|未加载|duration <= 0/);
  returnAsSheCame(game);
  game.tap('PanelOver/cc_buttonAdv');
  game.waitFor('PanelPhoto');
  expect(game.isLoaded(DOOR)).toBe(!broken.includes(DOOR));
  game.until(() => game.find('PanelPhoto/cc_buttonOk') !== null, 20);
  game.run(2);
  // The notice about the missing file covers the panel until its button is tapped.
  if (game.find('NetworkNotice')) game.tap('NetworkNotice/button');
  game.run(1);
  game.tap('PanelPhoto/cc_buttonOk');
  game.waitFor('PanelItemGet');
  expect([game.panels.includes('PanelFriends'), levelOf(game)]).toEqual([true, 1]);
});

test('the part that an ad adds stays on the client even if she already wears it', async () => {
  const game = await openPhone();
  const { mgrPart, mgrPanel, db } = game.registry;
  Object.assign(db.cop, { b_over_hight_score: 1 });
  const room = acceptClient(game);
  room.openList(PART_TYPE.dress);
  const { partId } = room.list.find(({ stageFree }) => stageFree.visible)!;
  room.tapPart(partId);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelHighScoreArtifact');
  Object.assign(mgrPanel.findViewByName('PanelHighScoreArtifact')!, { partId });
  game.tap('PanelHighScoreArtifact/cc_buttonAdv');
  game.waitFor('PanelPhoto');
  expect([mgrPart.partsLevel[PART_TYPE.dress], game.panels.includes('PanelRoom')]).toEqual([partId, false]);
});

test('an ad that adds a part makes the client happy, whatever the part is worth', async () => {
  const game = await openPhone();
  const { mgrPart, mgrPanel, db } = game.registry;
  Object.assign(db.cop, { b_over_hight_score: 1 });
  Object.assign(db.get_level_db(0)!, { score: 10_000 });
  const room = acceptClient(game);
  room.openList(PART_TYPE.dress);
  const { partId } = room.list.find(({ used }) => !used.visible)!;
  // The part is in none of the lists that are open now.
  room.openList(PART_TYPE.lips);
  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelHighScoreArtifact');
  Object.assign(mgrPanel.findViewByName('PanelHighScoreArtifact')!, { partId });
  game.tap('PanelHighScoreArtifact/cc_buttonAdv');
  game.waitFor('PanelPhoto');
  expect([Object.values(mgrPart.partsLevel).includes(partId), mgrPart.partScoreResult.suc]).toEqual([true, true]);
});

test('no ad adds a part that stands for wearing nothing', async () => {
  const game = await Game.startToTitle();
  const { db } = game.registry;
  const items = Object.values(db.get_item_db_map());
  const parts = items.filter(({ type, subType }) => type === ITEM_TYPE.wear && subType === WEAR_KIND.part);
  const noEarrings = parts.findIndex(({ id }) => id === db.get_part_type_db(PART_TYPE.earrings)!.defaultPartId);
  vi.spyOn(Math, 'random').mockReturnValue((noEarrings + 0.5) / parts.length);
  game.openSample('PanelHighScoreArtifact');
  game.run(1);
  expect(['', parts[noEarrings]!.desc]).not.toContain(game.playtest.textOf('PanelHighScoreArtifact/cc_labelDesc'));
});

test('a player who declines the offered part sees the photo flash, and then the client', async () => {
  const game = await openPhone();
  Object.assign(game.registry.db.cop, { b_over_hight_score: 1 });
  acceptClient(game);
  game.tap('PanelRoom/cc_btnOk');
  press(game, 'PanelHighScoreArtifact/cc_buttonClose');
  game.until(() => game.playtest.isOpen('PanelOverNormal'));
  expect(game.panels).not.toContain('PanelHighScoreArtifact');
  game.waitFor('PanelFriends');
});
