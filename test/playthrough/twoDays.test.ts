/**
 * What players usually do: help a client, dress up, spend and earn, and come back, first on the same day, then on the
 * next.
 */
import { expect, test, vi } from 'vitest';
import { Mathf } from '../../src/core/tools/Mathf';
import { DAY, MINUTE } from '../../src/core/tools/seconds';
import { MAKEUP_TYPES } from '../../src/data/constants/makeupTypes';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { SAVED } from '../../src/data/saved';
import type { RoomPartItem } from '../../src/room/menu/RoomPartItem';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { helpClient } from './helpClient';
import { hubOf } from './onHub';
import { handIn, Room } from './Room';
import { clearRewards, enterHub, wakeDoll } from './services';

/** With this draw no part that has a price can be tried instead. */
const PRICED = 0;

/** What the player would miss if it were lost. */
const belongings = (game: Game) => ({
  items: { ...game.inside.FileRecord.getData(SAVED.items_data) },
  look: hubOf(game).home.avatar!.getWearParts(),
  client: game.registry.mgrLevel.getLastLevel(),
  quest: [game.textOf('PanelMain/cc_mainQuestTitle'), game.textOf('PanelMain/cc_mainQuestTip')],
});

test('two days of a child', async () => {
  const first = await enterHub();
  expect(first.textOf('PanelMain/cc_mainQuestTip')).toBe('点击前往');
  helpClient(first);

  // The first client was the first quest.
  const wealth = [first.count(CURRENCY.coin), first.count(CURRENCY.diamond)];
  expect(first.textOf('PanelMain/cc_mainQuestTip')).toBe('点击领奖');
  first.tap('PanelMain/cc_buttonMainQuest');
  first.waitFor('PanelItemGet');
  clearRewards(first);
  expect([first.count(CURRENCY.coin), first.count(CURRENCY.diamond)]).toEqual([wealth[0]! + 1000, wealth[1]! + 10]);

  // For the player: the dress that the client gave, and some makeup that costs coins. Most of it needs ads.
  first.tap('PanelMain/cc_buttonFree');
  const room = new Room(first);
  room.openList(PART_TYPE.dress);
  const dress = first.registry.db.get_level_db(0)!.itemId!;
  room.tapPart(dress);
  const dice = vi.spyOn(Mathf, 'random').mockReturnValue(PRICED);
  const coins = first.count(CURRENCY.coin);
  const canBuy = ({ cost, partDb }: RoomPartItem) =>
    cost.visible && partDb!.costItem === CURRENCY.coin && partDb!.costCount! <= coins;
  const type = MAKEUP_TYPES.find((each) => {
    room.openList(each);
    return room.lookFor(canBuy);
  })!;
  dice.mockRestore();
  const makeup = room.scrollTo(canBuy).partId;
  room.tapPart(makeup);
  first.tap('PanelRoomPartBuyDialog/cc_buttonClose');
  first.run(1);
  expect(first.count(CURRENCY.coin)).toBe(coins);
  room.tapPart(makeup);
  // On some days it is on sale.
  const price = Number.parseInt(first.textOf('PanelRoomPartBuyDialog/cc_descLabel').replace(/\D+/, ''), 10);
  first.tap('PanelRoomPartBuyDialog/cc_buttonYes');
  first.waitFor('PanelItemGet');
  clearRewards(first);
  expect([room.worn, first.count(CURRENCY.coin)]).toEqual([[makeup], coins - price]);
  handIn(first);
  first.waitFor('PanelRoomResult');
  first.run(6);
  first.tap('PanelRoomResult/cc_buttonBack');
  first.waitFor('PanelMain');
  const before = belongings(first);
  expect(before.look).toMatchObject({ [PART_TYPE.dress]: dress, [type]: makeup });

  const again = await enterHub(first, MINUTE);
  expect(belongings(again)).toEqual(before);

  const second = await Game.startToTitle(again, DAY);
  expect(second.count(CURRENCY.clientTicket)).toBe(10);
  second.enterHub();
  // The doll sleeps in her gem.
  wakeDoll(second);
  expect(belongings(second)).toMatchObject({ look: before.look, client: 1, quest: before.quest });
  helpClient(second);

  // The doll has earned coins for the player.
  second.waitFor('PanelOffline');
  const earned = Number(second.textOf('PanelOffline/cc_smallCount'));
  const had = second.count(CURRENCY.coin);
  expect([earned > 500, earned]).toEqual([true, second.registry.mgrOffline.offlineProfit]);
  second.tap('PanelOffline/cc_buttonGet');
  second.run(1);
  expect(second.count(CURRENCY.coin)).toBe(had + earned);
  clearRewards(second);
  expect([second.panels, second.registry.mgrLevel.getLastLevel()]).toEqual([['PanelMain'], 2]);
});
