/** The main road: she helps a client, dresses up, spends and earns, and comes back, first the same day, then the next. */
import { expect, test, vi } from 'vitest';
import type { PartType } from '../../src/contracts/rows';
import { SAVED } from '../../src/data/saved';
import type { PanelMain } from '../../src/hub/main/PanelMain';
import { Game } from './Game';
import { closeRewards, helpClient } from './helpClient';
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
  const strip = vi.spyOn(first.registry.MoreGameBanner, 'setBannerVisible');
  first.tap('PanelRoomPartBuyDialog/cc_buttonClose');
  first.run(1);
  expect([strip.mock.calls.map(([, isVisible]) => isVisible), first.count(COINS)]).toEqual([[false], coins]);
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
