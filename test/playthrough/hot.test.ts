/** The hub's activities and its fun games: each leads into its game. */
import { expect, test, vi } from 'vitest';
import type { hotPlays } from '../../content/hot/plays';
import type { PanelName } from '../../src/contracts/panels';
import type { Game } from './Game';
import { pressTwice } from './presses';
import { enterHub, offerAds, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LIST = 'PanelHotActivity';
const PLAYS = 'PanelHotPlay';

test('the player goes from the hub through the list into a game', async () => {
  const game = await enterHub();
  offerAds(game);
  game.registry.db.cop.hot_activity_list_v2 = [78];
  game.tap('PanelMain/cc_buttonHotActivity');
  pressTwice(game, `${LIST}/cc_buttonGo`);
  game.waitFor('PanelStory', 30);
  expect(game.panels).not.toContain(LIST);
});

/** Where each activity leads. The stories of the festivals start with a talk. */
const DOORS: Readonly<Record<number, PanelName>> = {
  78: 'PanelStory',
  77: 'PanelZhenZhenLife',
  76: 'PanelDollClothesChoose',
  75: 'PanelDressUpRoomMain',
  74: 'PanelTwoYearAnniversary',
  73: 'PanelTalk',
  72: 'PanelTalk',
  71: 'PanelManicureShop',
  70: 'PanelMakeBabyMain',
  69: 'PanelCpTestPreview',
  68: 'PanelDreamTestTransition',
  67: 'PanelRoleHouseStageSelect3',
  66: 'PanelRoleHouseStageSelect2',
  65: 'PanelRoleHouseStageSelect',
  64: 'PanelAnsweringGamePreview',
  63: 'PanelDouFuLevel',
  62: 'PanelClassQueenMain',
  61: 'PanelDancePreview',
  60: 'PanelPvp',
  59: 'PanelSzz',
  58: 'PanelShopLvup',
  57: 'PanelColorEggPreview',
  56: 'PanelManicurePreview',
  55: 'PanelSelectPartGamePreview',
};
const FUN_GAMES: readonly (readonly [button: keyof typeof hotPlays, game: PanelName])[] = [
  ['FashionShow3', 'PanelFashionShow3Main'],
  ['FashionShow', 'PanelFashionShowMain'],
  ['SummerParkour', 'PanelSummerParkour'],
  ['FashionShow4', 'PanelFashionShow4Main'],
];

/** Presses a button of a list, and waits for the game that it opens. */
function enter(game: Game, list: PanelName, button: string, feature: PanelName) {
  game.playtest.closeAllBut('PanelMain');
  game.run(5);
  expect(game.playtest.isOpen(feature)).toBe(false);
  game.openSample(list);
  game.run(1);
  game.tap(`${list}/${button}`);
  game.until(() => game.playtest.isOpen(feature), 30);
  game.run(5);
}

test('each activity and each of the fun games leads into its game', async () => {
  const game = await enterHub();
  const { db, mgrGame, mgrSpecialLevel } = game.registry;
  offerAds(game);
  // Not all levels start with a talk.
  vi.spyOn(mgrSpecialLevel, 'getCurPetTwdLevel').mockReturnValue(1);
  vi.spyOn(mgrSpecialLevel, 'getCandyBoxLevel').mockReturnValue(1);
  const rows = Object.values(db.get_hot_activity_db_map());
  expect(rows.map(({ id }) => String(id))).toEqual(Object.keys(DOORS));
  for (const { id } of rows) {
    db.cop.hot_activity_list_v2 = [id];
    enter(game, LIST, 'cc_buttonGo', DOORS[id]!);
  }
  for (const [button, feature] of FUN_GAMES) enter(game, PLAYS, `cc_button${button}`, feature);

  // A player who has completed the anniversary gets something else there.
  vi.spyOn(mgrGame, 'isSecondAnniversaryWon').mockReturnValue(true);
  db.cop.hot_activity_list_v2 = [74];
  enter(game, LIST, 'cc_buttonGo', 'PanelMakingClothes');
});

test('an ad opens an activity if the channel asks for it, once, and leads where its picture says', async () => {
  const game = await enterHub();
  offerAds(game, 'unlock_role_house_wgl');
  Object.assign(game.registry.db.cop, { b_hot_active_unlock: 1, hot_activity_list_v2: [66, 65] });
  game.openSample(LIST);
  game.run(1);
  tapTwice(game, `${LIST}/cc_buttonUnlock`);
  game.run(8);
  expect(game.registry.mgrRoleHouse.getRoleHouseAdvCount('House_WGL')).toBe(1);
  expect(game.playtest.canTap(`${LIST}/cc_buttonUnlock`)).toBe(false);
  game.registry.db.cop.hot_activity_list_v2 = [65];
  game.playtest.close(LIST);
  game.openSample(LIST);
  game.run(1);
  game.tap(`${LIST}/cc_buttonGo`);
  game.waitFor('PanelRoleHouseStageSelect', 30);
});

test('the hub has a button for the fun games', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonHotPlay');
  game.waitFor(PLAYS);
});

wildTaps(LIST);
wildTaps(PLAYS);
