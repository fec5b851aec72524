/**
 * A player who has everything: no screen promises a garment that she already has, or says that she got one, and each ad
 * that is still offered to her gives something. And a player who has half of the wardrobe: a window names only garments
 * that she really got.
 */
import { expect, test, vi } from 'vitest';
import type { Sprite } from '../../src/platform';
import { SAVED } from '../../src/services/saved';
import type { AnyPanel } from '../../src/start/Sample';
import { todaysShare } from '../today';
import { offerVideos } from './channel';
import { startWithEverything } from './everything';
import type { Game } from './Game';
import { canTapHub, panelsOverHub } from './onHub';
import { shownBelow, wordsOn } from './onScreen';

/** Each screen is tested once in this many days. */
const DAYS = 6;
const FRAME_MS = 100;
const TAKES = /领 ?取|收 ?下|获 ?[取得]/;
/** These open only while the player lacks what they show, or show it when it is won. */
const NOT_FOR_HER: readonly AnyPanel[] = [
  'PanelDIYJiaoWeiPartAdv',
  'PanelDouFuPeiZhengAddScore',
  'PanelLotteryTitle',
  'PanelPartLotteryProgress',
  'PanelPartLotteryProgress1',
  'PanelRoleHouseStageResult2',
  'PanelSkatingChallengeRewardNew',
  'PanelSuitDetailDaiRong',
  'PanelSuitDialog',
];

/** Their pay is booked when the game ends, and a sample has had no game. */
const PAID_BEFORE: readonly AnyPanel[] = [
  'PanelCardFightingResult',
  'PanelCardFightingResultNewYear',
  'PanelManicureShopResult',
  'PanelRoleHouseStageResult3',
  'PanelVideoShareReward',
];

let running: Game | null = null;
const garmentsOf = ({ registry }: Game) =>
  Object.values(registry.db.get_item_db_map()).filter(({ autoSell }) => autoSell);
/** Leaves the player every other garment. */
function emptyHalf(game: Game) {
  for (const [index, { id }] of garmentsOf(game).entries()) game.setCount(id, index % 2);
}
async function visit(panel: AnyPanel): Promise<Game> {
  running?.playtest.closeAllBut('PanelMain', 'PanelTip');
  running?.run(1);
  if (!running || !canTapHub(running)) {
    running = await startWithEverything();
    running.frameMs = FRAME_MS;
    offerVideos(running);
  }
  running.playtest.open(panel);
  running.run(2.5);
  return running;
}

/** Whether it is a button with which the player takes something. */
const isGift = (node: Sprite) => node.name.includes('button') && wordsOn(node).some((words) => TAKES.test(words));
const giftsOn = (game: Game, panel: AnyPanel) =>
  game.targets.filter(({ path, node }) => path.startsWith(`${panel}/`) && isGift(node));
function take(game: Game, panel: AnyPanel, gift: string) {
  const { place } = giftsOn(game, panel).find(({ path }) => path === gift) ?? {};
  if (place) game.tapAt(place.x, place.y);
  game.run(3);
}

const panels = todaysShare(panelsOverHub(await visit('PanelShop')), DAYS);
test.each(panels)('%s', async (panel) => {
  let game = await visit(panel);
  const root = game.find(panel);
  // Some screens do not open at all for this player.
  if (!root) return;
  const garments = garmentsOf(game);

  const seen = shownBelow(root);
  const pictures = seen.map(({ texture }) => texture?.url);
  const promised = garments.filter(({ icon }) => pictures.includes(icon)).map(({ name }) => name);
  if (seen.some(isGift) && !NOT_FOR_HER.includes(panel)) expect(promised).toEqual([]);

  for (const gift of giftsOn(game, panel).map(({ path }) => path)) {
    take(game, panel, gift);
    const told = game.playtest.isOpen('PanelItemGet') ? game.textOf('PanelItemGet/cc_itemName') : '';
    expect(garments.map(({ name }) => name)).not.toContain(told);
    game = await visit(panel);
  }
});

/** These open only while there is something to give. */
const GIVERS: readonly AnyPanel[] = [
  'PanelCollectUnlockPower',
  'PanelDIYPartAdv',
  'PanelOffline',
  'PanelPartTryAdv',
  'PanelSuitAward',
];
const AD_SIGN = /btns\/(video|art_adv)\.png$/;
/** What the player taps for the ads on a screen: the buttons with their sign, or what stands beside it. */
function adsOn(game: Game, panel: AnyPanel): string[] {
  const signs = shownBelow(game.find(panel)!).filter(({ texture }) => AD_SIGN.test(texture?.url ?? ''));
  const targets = game.targets.filter(({ path }) => path.startsWith(`${panel}/`));
  const holders = (sign: Sprite): Sprite[] => (sign.parent ? [sign, ...holders(sign.parent)] : [sign]);
  return signs.flatMap((sign) => {
    const around = holders(sign);
    const tapped =
      targets.find(({ node }) => around.includes(node)) ??
      around.map((each) => targets.find(({ node }) => node.parent === each.parent)).find(Boolean);
    return tapped?.path ?? [];
  });
}
test.each(panels.filter((panel) => !GIVERS.includes(panel)))('%s asks for no ad that gives nothing', async (panel) => {
  let game = await visit(panel);
  if (!game.find(panel)) return;
  for (const path of new Set(adsOn(game, panel))) {
    game = await visit(panel);
    game.inside.FileRecord.setData(SAVED.free_wishes, {});
    const place = game.targets.find((target) => target.path === path)?.place;
    if (!place) continue;
    game.tapAt(place.x, place.y);
    game.run(1);
    if (game.playtest.canTap('PanelAdvDialog/cc_buttonYes')) game.tap('PanelAdvDialog/cc_buttonYes');
    game.run(2);
    // The player gets a free wish if an ad could not give anything.
    expect([path, game.inside.FileRecord.getData(SAVED.free_wishes)]).toEqual([path, {}]);
  }
});

test.each(panels)('%s, with half a wardrobe', async (panel) => {
  let game = await visit(panel);
  const garments = garmentsOf(game);
  for (const gift of giftsOn(game, panel).map(({ path }) => path)) {
    emptyHalf(game);
    const { mItem } = game.inside.models;
    // The player has a result before its screen opens.
    const before = { ...mItem.getAllItemInBag() };
    const earlier = game;
    game = await visit(panel);
    if (game !== earlier) continue;
    const sell = vi.spyOn(mItem, 'autoSellItem');
    take(game, panel, gift);
    const sold = sell.mock.calls.map(([id]) => id);
    sell.mockRestore();
    const isNew = ({ id }: { id: string }) => game.count(id) > (before[id] ?? 0);
    // Of a whole suit she gets what she lacks, and coins for the rest.
    if (sold.length > 0 && !garments.some(isNew)) {
      expect([gift, 'was sold', ...sold]).toEqual([gift, 'brings a garment']);
    }
    if (!game.playtest.isOpen('PanelItemGet') || PAID_BEFORE.includes(panel)) continue;
    const told = game.textOf('PanelItemGet/cc_itemName');
    const named = Object.values(game.registry.db.get_item_db_map()).filter(({ name }) => name === told);
    if (named.length > 0) expect([gift, told, named.some(isNew)]).toEqual([gift, told, true]);
  }
});
