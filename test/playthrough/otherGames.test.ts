/** Other games and ads around the game: the lists, the strips, the hub's icon, the channel's grid, banners. */
import { existsSync } from 'node:fs';
import { expect, test, vi } from 'vitest';
import { nativeAd } from '../../content/kit';
import { handInTestChannel, startSdk } from '../../src/sdk/testing';
import { answerNativeAd, NATIVE_AD } from './channel';
import { Game } from './Game';
import {
  clearRewards,
  declineLottery,
  enterHub,
  finishTutorial,
  listOf,
  switchedOn,
  tapInSettingBox,
  tapTwice,
  watchPurse,
} from './services';

/** A channel that knows this many games. The test may change `games` later. */
function handInGames(count: number, facts: object, parameters: object) {
  const channel = handInTestChannel(facts, parameters);
  const games = Array.from({ length: count }, (_, place) => ({ index: `${place}`, url: 'res/games/cake.png' }));
  channel.answer('/c/openJump', () => ({ jumpInfo: games }));
  const visits = () => channel.asked('/c/jumpOtherGame').map(({ gameIndex, type }) => `${type} ${gameIndex}`);
  return { channel, games, visits };
}
/** The row of a strip is the parent of its games. */
const rowOf = (game: Game, path: string) => game.find(`${path}/game0`)!.parent!;

test('in the plain page a game that is tried pays once', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  game.playtest.setParameters({ some_function: switchedOn('b_more_game_jili') });
  game.run(1);
  for (const hasBadge of [true, false]) {
    game.tap('PanelMain/cc_buttonJumpGame');
    game.waitFor('PanelTryGame');
    expect(!!game.find('PanelTryGame/game02/countBg')).toBe(hasBadge);
    expect([game.textOf('PanelTryGame/game01/awardCount'), game.find('PanelTryGame/game01')?.alpha]).toEqual([
      '*10',
      1,
    ]);
    tapTwice(game, 'PanelTryGame/game02/icon');
    expect(clearRewards(game)).toEqual(hasBadge ? ['钻石*10'] : []);
    expect([game.panels.includes('PanelTryGame'), gained().diamonds]).toEqual([!hasBadge, 10]);
  }
});

test('the list of games scrolls to its end before it turns back, and an empty one closes', async () => {
  const { games, visits } = handInGames(10, {}, { some_function: switchedOn('b_more_game_list') });
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonMoreGame');
  game.waitFor('PanelMoreGame');
  const list = game.find('PanelMoreGame/cc_scroll')!;
  const content = list.children[0]!;
  game.until(() => content.y + content.height < list.height + 1, 13);
  game.until(() => content.y > -1, 14);
  game.tap('PanelMoreGame/game1/icon');
  expect(visits()).toEqual(['list 1']);
  game.tap('PanelMoreGame/cc_buttonClose');
  game.run(1);

  games.length = 0;
  game.tap('PanelMain/cc_buttonMoreGame');
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
});

test('the dialog recommends a game of a short list, and the strip counts only screens that asked for it', async () => {
  const { games, visits } = handInGames(
    1,
    {},
    {
      some_function: switchedOn('b_more_game_banner'),
      more_game_banner_switch: '0;0;0;1',
      jump_other_game_dialog_ratio: 100,
    },
  );
  const game = await enterHub();
  const { mgrAlert, mgrGame } = game.registry;
  const hasStrip = () => !!game.find('MoreGameBanner');
  function showMessage() {
    mgrAlert.alertDialog('你好');
    game.waitFor('PanelDialog');
    const wasStripShown = hasStrip();
    clearRewards(game);
    return wasStripShown;
  }
  finishTutorial(game);
  expect(showMessage()).toBe(false);

  for (let round = 0; round < 4; round++) {
    mgrGame.shwoJumpOtherGame(0);
    game.waitFor('PanelJumpOherDialog');
    if (round === 0) showMessage();
    expect([hasStrip(), rowOf(game, 'MoreGameBanner').x]).toEqual([true, 0]);
    game.tap(round % 2 ? 'PanelJumpOherDialog/cc_buttonYes' : 'PanelJumpOherDialog/cc_buttonGo');
    game.tap('PanelJumpOherDialog/cc_buttonClose');
    game.run(1);
    expect(hasStrip()).toBe(false);
  }
  expect(visits()).toEqual(new Array(4).fill('list 0'));

  games.length = 0;
  mgrGame.shwoJumpOtherGame(0);
  game.run(2);
  expect([game.panels, hasStrip()]).toEqual([['PanelMain'], false]);
});

test('the strips scroll by themselves and follow a finger, which then opens no game', async () => {
  const { visits } = handInGames(
    10,
    {},
    {
      some_function: switchedOn('b_more_game_banner'),
      more_game_banner_switch: listOf(7, 1),
      jump_banner_switch: listOf(28, 1),
    },
  );
  const game = await enterHub();
  game.registry.mgrAlert.alertDialog('你好');
  game.waitFor('PanelDialog');
  const row = rowOf(game, 'MoreGameBanner');
  game.until(() => row.x === -290, 15);
  const place = game.placeOf(game.find('MoreGameBanner/game5')!)!;
  game.swipe(place, { x: place.x + 100, y: place.y });
  expect(row.x).toBeCloseTo(-190, -1);
  game.run(1);
  expect(visits()).toEqual([]);
  tapTwice(game, 'MoreGameBanner/game5');
  expect(visits()).toEqual(['list 5']);
  clearRewards(game);

  game.tap('PanelMain/cc_buttonFree');
  game.waitFor('PanelRoom', 30);
  declineLottery(game);
  expect(rowOf(game, 'PanelRoom').y).toBeLessThan(0);
  game.tap('PanelRoom/game2');
  expect(visits()).toEqual(['list 5', 'list 2']);
});

test("the hub's icon changes its game, and what the channel draws disappears when the hub is covered", async () => {
  const { channel, games, visits } = handInGames(
    2,
    { isSupportGridAd: true, isSupportRecommendationBtn: true },
    { jump_icon_switch: 1, grid_ad_ratio: 100 },
  );
  const game = await Game.startToTitle();
  finishTutorial(game);
  game.enterHub();
  const counts = () =>
    (['/c/openGridAd', '/c/closeGridAd', '/c/openRecommendation'] as const).map((name) => channel.asked(name).length);
  expect(counts()).toEqual([1, 0, 1]);
  const { x, y } = game.find('PanelMain/cc_nodeGridAdNode')!.localToGlobal({ x: 0, y: 0 });
  expect(channel.asked('/c/openGridAd')[0]).toMatchObject({
    style: { x: x / game.stage.width, y: 1 - y / game.stage.height },
  });

  tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  expect([counts(), channel.asked('/c/closeRecommendation').length]).toEqual([[1, 1, 1], 1]);
  game.tap('PanelSetting/cc_buttonClose');
  game.run(1);
  expect(counts()).toEqual([2, 1, 2]);

  expect(channel.asked('/c/openJump')).toEqual([]);
  game.playtest.setParameters({ some_function: switchedOn('b_more_game_icon') });
  game.run(1);
  game.tap('PanelMain/cc_gameIcon');
  games.reverse();
  game.run(2);
  game.tap('PanelMain/cc_gameIcon');
  expect(visits()).toEqual(['single 0', 'single 1']);
});

test('the banners and interstitials of panels are off in the plain page, until parameters switch them on', async () => {
  const game = await enterHub();
  const shownAds = () => ['PanelNativeAdv', 'PanelNativeBanner'].filter((name) => game.find(name)?.visible);
  tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  expect(shownAds()).toEqual([]);
  game.tap('PanelSetting/cc_buttonClose');

  game.playtest.setParameters({
    ad_banner_ratios: listOf(134, 100),
    ad_interstitial_ratios: 100,
    // Panels without an interstitial must not mind.
    b_open_next_panel_close_inster: 1,
  });
  tapInSettingBox(game, 'buttonSetting');
  game.waitFor('PanelSetting');
  game.run(1);
  expect(shownAds()).toEqual(['PanelNativeAdv', 'PanelNativeBanner']);
  game.tap('PanelNativeAdv/cc_buttonClose');
  game.run(1);
  game.tap('PanelSetting/cc_buttonClose');
  game.run(1);
  expect(shownAds()).toEqual([]);

  game.registry.mgrAlert.alertDialog('你好');
  game.waitFor('PanelDialog');
  expect(game.find('PanelDialog/cc_spriteButtonAd/cc_buttonYes')).not.toBeNull();
  // After this time, the next panel would get a new one.
  game.run(7);
  game.tap('PanelNativeBanner/cc_buttonClose');
  game.run(0.5);
  expect([shownAds(), game.find('PanelDialog/cc_spriteButtonAd/cc_buttonYes')]).toEqual([[], null]);
});

test('a native ad inside a panel appears when it has loaded, counts taps, and ends with its node', async () => {
  const channel = handInTestChannel({}, { ad_embedded_ratios: '100;0' });
  const game = await enterHub();
  const { Prefab, WidgetNativeAdv } = game.inside;
  const loaded: string[] = [];
  const [open, closed] = (['emb_shop', 'emb_over_common'] as const).map((point) => {
    const node = game.stage.addChild(new Prefab(nativeAd(point, { x: 60, y: 400 })).create());
    new WidgetNativeAdv(point, node, () => loaded.push(point));
    return node;
  });
  function bring(nativeData?: typeof NATIVE_AD) {
    answerNativeAd(channel, 'emb_shop', nativeData);
    game.run(1);
    return [open!.visible, closed!.visible];
  }
  expect([bring(), loaded]).toEqual([[false, false], []]);
  for (const title of ['甜品店', '花店']) {
    expect(bring({ ...NATIVE_AD, title })).toEqual([true, false]);
    expect([game.textOf('cc_emb_shop/title'), game.textOf('cc_emb_shop/btnText')]).toEqual([title, '去看看']);
  }
  expect(loaded).toEqual(['emb_shop']);

  tapTwice(game, 'cc_emb_shop/btnClick');
  game.tap('cc_emb_shop/btnClose');
  expect([open!.visible, channel.asked('/c/clickNativeAdv').length]).toEqual([false, 1]);
  open!.destroy();
  closed!.destroy();
  const closedPoints = channel.asked('/c/closeAdv').map(({ userData }) => JSON.parse(String(userData)).advName);
  expect(closedPoints).toEqual(['emb_shop', 'emb_over_common']);
});

test.each([
  [0, 'res/games/cake.png'],
  [1, 'res/games/round/cake.png'],
])('with the resource mode %d the other games may show pictures such as %s', (mode, first) => {
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const pictures = startSdk({ i_sdk_jump_game_resource_mode: mode }).sdk.channelInfo.jumpInfo.map(({ url }) => url);
  expect(pictures[0]).toBe(first);
  expect(pictures.filter((url) => !existsSync(`public/${url}`))).toEqual([]);
});
