/**
 * A player who has won everything except one last thing: the page of that thing still gives it, or leads to the place
 * where it is won.
 */
import { expect, test } from 'vitest';
import type { PanelSuitDetail } from '../../src/avatar/suits/detail/PanelSuitDetail';
import type { PanelName } from '../../src/contracts/panels';
import type { PartId } from '../../src/contracts/rows';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { isCharacter } from '../../src/data/tables/characters';
import { todaysShare } from '../today';
import { startWithEverything } from './everything';
import type { Game } from './Game';
import { press, tapEntry } from './presses';
import { declineLottery, enterHub, switchedOn } from './services';
import { Child } from './wildTaps';

/** Each character and each place is tested once in this many days. */
const DAYS = 4;
const SUIT = 'PanelSuitDetail';
/** Four ads give this staff with its complete suit, so it can never be the only thing missing. */
const OF_LOTTERY = '16039';
/** These only describe a way, and lead nowhere by themselves. */
const SIGNPOSTS = /^Panel(Main|Dialog|Tip|SuitDetail|Collect(Role|Pet|Staff)(Detail|Get))$/;

/** The channel has ads, and records the screen. */
function withChannel(game: Game) {
  game.frameMs = 100;
  game.playtest.setParameters({ some_function: switchedOn('b_record_video') });
  const { mgrAdv } = game.registry;
  mgrAdv.checkActive = mgrAdv.getActive = () => true;
  return game;
}
/** Where a button leads, past a page that only says where chips are won. */
function follow(game: Game, button: string) {
  press(game, button);
  game.run(6);
  game.until(() => game.playtest.isQuiet(), 60);
  const top = game.panels.at(-1)!;
  if (/^PanelCollect\w+Get$/.test(top)) return follow(game, `${top}/cc_buttonGo`);
  return game.panels.filter((panel) => !SIGNPOSTS.test(panel));
}
const goHome = (game: Game) => new Child(game, Math.random).goHome();

test('one garment from each place', async () => {
  const game = withChannel(await startWithEverything());
  const { db, mgrSuit, PartGetter } = game.registry;
  const all = mgrSuit.getAllSuits().flatMap((suit) => db.get_suit_db(suit)!.parts.map((part) => ({ suit, part })));
  const sourceOf = (part: PartId) => PartGetter.getPartJumpDesc(PartGetter.getPartJumpType(part));
  const bySource = new Map(all.map((garment) => [sourceOf(garment.part), garment]));
  bySource.delete(sourceOf(OF_LOTTERY));

  const lost: unknown[] = [];
  for (const [source, { suit, part }] of todaysShare([...bySource], DAYS)) {
    // These come with a character.
    if (/契约|召唤/.test(source)) continue;
    game.setCount(part, 0);
    game.openPanel(SUIT, { suitIds: [suit] });
    declineLottery(game);
    const { reuseScrollParts } = game.view<PanelSuitDetail>(SUIT);
    const place = db.get_suit_db(suit)!.parts.indexOf(part);
    tapEntry(game, reuseScrollParts, place);
    const button = ['cc_buttonGo', 'cc_buttonBuy', 'cc_buttonAd'].find((name) => game.find(`${SUIT}/${name}`));
    const screens = button ? follow(game, `${SUIT}/${button}`) : [];
    if (screens.length === 0) lost.push([source, part]);
    goHome(game);
    game.setCount(part, 1);
  }
  expect(lost).toEqual([]);
  expect(bySource.size).toBeGreaterThan(30);
});

test('the pieces of a character, a pet or a staff', async () => {
  const before = await startWithEverything();
  const staves = Object.values(before.registry.db.get_collect_staff_db_map()).filter(
    ({ staffId }) => staffId !== OF_LOTTERY,
  );
  const chips = Object.keys(before.registry.db.get_item_db_map()).filter((id) => /chip|_key|gemstone/.test(id));
  for (const id of [...chips, ...staves.map(({ staffId }) => staffId)]) before.setCount(id, 0);
  before.run(2);
  const changeStorage = (items: Record<string, string>) => {
    const record = JSON.parse(items[STORAGE_KEY]!);
    record.KEY_ROLE_DATA.unlockContracts = {};
    Object.assign(record, { ROLE_TESTED_COUNT: {}, shoe_data: undefined, pet_ad_unlock_data: {}, pei_zheng_energy: 0 });
    // Enough of them would bring a staff at once.
    record.SKATING_RECODE._fanFanEnergy = 0;
    items[STORAGE_KEY] = JSON.stringify(record);
  };
  const game = withChannel(await enterHub(before, 60, { changeStorage }));

  const { db, mgrAlert, mgrCollect, mgrGame } = game.registry;
  const lost: unknown[] = [];
  const look = (page: PanelName, name: string) => {
    game.waitFor(page, 20);
    game.run(1);
    const isForSale = game.find(`${page}/cc_buttonBuyUnlock`) !== null;
    if (!isForSale && follow(game, `${page}/cc_buttonEntry`).length === 0) lost.push(name);
    goHome(game);
  };
  const missing = Object.values(db.get_role_contract_db_map()).filter(
    (row) => isCharacter(row) && !mgrGame.isContractUnlock(row.contractIdx),
  );
  expect(missing.length).toBeGreaterThan(30);
  for (const { contractIdx, name } of todaysShare(missing, DAYS)) {
    mgrAlert.openPanelLoading('PanelCollectRoleDetail', { roleIdx: contractIdx });
    look('PanelCollectRoleDetail', name);
  }
  for (const { petId, name } of Object.values(db.get_collect_pet_db_map())) {
    mgrAlert.openPanelLoading('PanelCollectPetDetail', { petId });
    look('PanelCollectPetDetail', name);
  }
  for (const { staffId, name } of staves) {
    mgrCollect.setCollectStaffId(staffId);
    mgrAlert.openPanelLoading('PanelCollectStaffDetail');
    look('PanelCollectStaffDetail', name);
  }
  expect(lost).toEqual([]);
});
