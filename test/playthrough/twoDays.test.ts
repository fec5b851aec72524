/** The main road: she helps a client, dresses up, spends and earns, and comes back, first the same day, then the next. */
import { expect, test } from 'vitest';
import type { PartType } from '../../src/contracts/rows';
import { SAVED } from '../../src/data/saved';
import type { PanelMain } from '../../src/hub/main/PanelMain';
import { Game } from './Game';
import { Room } from './Room';

const [DIAMONDS, COINS, TICKETS] = ['1000', '1001', '1010'];
const MAKEUP: readonly PartType[] = [0, 1, 2, 3, 4, 5];
const DRESS = 12;
const [MINUTE, DAY] = [60, 24 * 60 * 60];

const hubOf = ({ registry }: Game) => registry.mgrPanel.findViewByName('PanelMain') as unknown as PanelMain;

/** What the player would miss. */
const belongings = (game: Game) => ({
  items: { ...game.inside.FileRecord.getData(SAVED.items_data) },
  look: hubOf(game).room.avatar!.getWearParts(),
  client: game.registry.mgrLevel.getLastLevel(),
  quest: [game.textOf('PanelMain/cc_mainQuestTitle'), game.textOf('PanelMain/cc_mainQuestTip')],
});

function closeRewards(game: Game) {
  while (game.panels.includes('PanelItemGet')) {
    game.tap('PanelItemGet/cc_buttonClose');
    game.run(1);
  }
}

/** From the hub, by the phone, and back. She puts on what has the signs of the wish, until there are four stars. */
function helpClient(game: Game) {
  const { db, mgrLevel } = game.registry;
  const client = db.get_level_db(mgrLevel.getLastLevel())!;
  const tickets = game.count(TICKETS);
  const owned = game.count(client.itemId!);
  const isWished = (sign?: number) => sign !== undefined && [client.tag1, client.tag2].includes(sign);

  game.tap('PanelMain/cc_buttonEntrust');
  game.waitFor('PanelPhone');
  expect(game.textOf('PanelPhone/cc_weiTuoCount')).toBe(`${tickets}`);
  game.tap('PanelPhone/cc_buttonYes');
  if (client.talkId) {
    game.waitFor('PanelTalk');
    game.run(3);
    game.tap('PanelTalk/cc_buttonStart');
  }
  const room = new Room(game);
  for (let type = 0 as PartType; room.stars < 4; type += 1) {
    room.openList(type);
    const fits = room.list.find(
      ({ menu, partDb }) =>
        (menu.data.owned || menu.data.bTryStage) && isWished(partDb!.num0) && isWished(partDb!.num1),
    );
    if (fits && !room.worn.includes(fits.partId)) room.tapPart(fits.partId);
  }

  game.tap('PanelRoom/cc_btnOk');
  game.waitFor('PanelOver');
  expect([game.count(TICKETS), game.count(client.itemId!)]).toEqual([tickets, owned]);
  game.tap('PanelOver/cc_buttonOk');
  game.waitFor('PanelItemGet');
  expect([game.count(TICKETS), game.count(client.itemId!)]).toEqual([tickets - 1, owned + client.itemCount!]);
  closeRewards(game);
  game.run(3);
  game.tap('PanelFriends/cc_buttonOk');
  game.waitFor('PanelPhone');
  game.tap('PanelPhone/cc_buttonClose');
  game.waitFor('PanelMain');
  // The buttons slide in.
  game.run(3);
}

test('two days of a child', { timeout: 120_000 }, async () => {
  const first = await Game.startToTitle();
  first.enterHub();
  expect(first.textOf('PanelMain/cc_mainQuestTip')).toBe('点击前往');
  helpClient(first);

  // The first client was the first quest.
  const wealth = [first.count(COINS), first.count(DIAMONDS)];
  expect(first.textOf('PanelMain/cc_mainQuestTip')).toBe('点击领奖');
  first.tap('PanelMain/cc_buttonMainQuest');
  first.waitFor('PanelItemGet');
  closeRewards(first);
  expect([first.count(COINS), first.count(DIAMONDS)]).toEqual([wealth[0]! + 1000, wealth[1]! + 10]);

  // For herself: the dress that the client gave, and some makeup that costs coins. For most there are ads.
  first.tap('PanelMain/cc_buttonFree');
  const room = new Room(first);
  room.openList(DRESS);
  const dress = first.registry.db.get_level_db(0)!.itemId!;
  room.tapPart(dress);
  const goods = MAKEUP.flatMap((type) => {
    room.openList(type);
    return room.list.find(({ cost, partDb }) => cost.visible && partDb!.costItem === COINS)?.partDb ?? [];
  });
  const { id: makeup, gid, costCount = 0 } = goods.at(-1)!;
  room.openList(gid as PartType);
  const coins = first.count(COINS);
  room.tapPart(makeup);
  first.tap('PanelRoomPartBuyDialog/cc_buttonYes');
  first.waitFor('PanelItemGet');
  closeRewards(first);
  expect([room.worn, first.count(COINS)]).toEqual([[makeup], coins - costCount]);
  first.tap('PanelRoom/cc_btnOk');
  first.waitFor('PanelDialog');
  first.tap('PanelDialog/cc_buttonYes');
  first.waitFor('PanelRoomResult');
  first.run(6);
  first.tap('PanelRoomResult/cc_buttonBack');
  first.waitFor('PanelMain');
  const before = belongings(first);
  expect(before.look).toMatchObject({ [DRESS]: dress, [gid!]: makeup });

  const again = await Game.startToTitle(first, MINUTE);
  again.enterHub();
  // A dress waits for those who have helped somebody.
  expect(belongings(again)).toEqual({ ...before, items: { ...before.items, '12015': 1 } });

  const second = await Game.startToTitle(again, DAY);
  expect(second.count(TICKETS)).toBe(10);
  second.enterHub();
  // She sleeps in her gem.
  second.tapAt(288, 512);
  second.run(12);
  expect(belongings(second)).toMatchObject({ look: before.look, client: 1, quest: before.quest });
  helpClient(second);

  // She has earned coins for the player.
  second.waitFor('PanelOffline');
  const [earned, had] = [Number(second.textOf('PanelOffline/cc_smallCount')), second.count(COINS)];
  expect([earned > 1000, earned]).toEqual([true, second.registry.mgrOffline.offlineProfit]);
  second.tap('PanelOffline/cc_buttonGet');
  second.run(1);
  expect(second.count(COINS)).toBe(had + earned);
  closeRewards(second);
  expect([second.panels, second.registry.mgrLevel.getLastLevel()]).toEqual([['PanelMain'], 2]);
});
