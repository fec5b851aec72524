/** The channel's offers, from their doors on the hub to their gifts. Each gift comes once. */
import { expect, test, vi } from 'vitest';
import { DAY, HOUR } from '../../src/core/tools/seconds';
import type { TextInput } from '../../src/platform';
import type { TestChannel } from '../../src/sdk/bridge/TestChannel';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { Game } from './Game';
import { hubOf } from './onHub';
import { press } from './presses';
import { clearRewards, enterHub, switchedOn, tapInSettingBox, tapTwice, wakeDoll, watchPurse } from './services';

const NOTHING = { diamonds: 0, coins: 0 };

/** Starts the page again, after the record has had time to be saved. */
function restart(game: Game) {
  game.run(3);
  return enterHub(game, 5);
}

test('following is offered once a day until it has given its gifts', async () => {
  const channel = handInTestChannel(
    { isSupportFollowOfficialAccount: true },
    { b_open_follow: 1, b_show_follow_kuaishou: 1, follow_close_delay_time: 3, b_follow_finger: 1 },
  );
  let game = await enterHub();
  const gained = watchPurse(game);
  game.waitFor('PanelFollow');
  game.playtest.close('PanelFollow');
  game.tap('PanelMain/cc_buttonFollow');
  game.waitFor('PanelFollow');
  const counts = [1, 2].map((place) => game.textOf(`PanelFollow/cc_label_reward${place}`));
  expect([counts, game.find('PanelFollow/cc_reward3')]).toEqual([['*30', '*3000'], null]);
  expect(game.find('PanelFollow/cc_buttonThank')).toBeNull();

  game.tap('PanelFollow/cc_buttonFollowKuaiShou');
  game.run(3);
  expect([gained(), game.find('PanelFollow/cc_buttonThank')?.alpha]).toEqual([NOTHING, 1]);

  // The channel answers two requests at the same time.
  channel.answer('/c/followOfficialAccount', () => {
    channel.say('/c/followOfficialAccountResult', { code: 1, type: 1 });
    return {};
  });
  tapTwice(game, 'PanelFollow/cc_buttonFollow');
  expect(clearRewards(game)).toEqual(['金币*3000', '钻石*30']);
  expect([game.panels, game.find('PanelMain/cc_tipButtonFollow')]).toEqual([['PanelMain'], null]);

  // Some channels forget who follows.
  game = await enterHub(game, DAY);
  wakeDoll(game);
  expect(game.panels).toEqual(['PanelMain']);
  game.tap('PanelMain/cc_buttonFollow');
  game.waitFor('PanelFollow');
  expect(game.textOf('PanelFollow/cc_labelFollow')).toBe('已领取');
  game.tap('PanelFollow/cc_buttonFollow1');
  expect([clearRewards(game), gained(game)]).toEqual([[], { diamonds: 30, coins: 3000 }]);
});

test('in the plain page every gift that a publisher switches on is given when its button is pressed', async () => {
  const game = await enterHub();
  game.playtest.setParameters({
    isSupportSubscribe: 'true',
    b_show_sub: 1,
    open_url_reward_url: 'https://example.org',
  });
  const offers = [
    ['PanelFollow', 'buttonFollow', ['金币*3000', '钻石*30']],
    ['PanelSubscribe', 'buttonSub', ['金币*2000', '钻石*10']],
    ['PaneOpenUrlReward', 'buttonSub', ['金币*88888', '钻石*88']],
    ['PanelInstall', 'buttonOk', ['钻石*50']],
    ['PanelLaunchReward', 'buttonToGo', ['金币*2888']],
  ] as const;
  for (const [panel, button, gifts] of offers) {
    game.openSample(panel);
    press(game, `${panel}/cc_${button}`);
    game.run(1);
    // The first press leads to the side bar.
    if (game.playtest.isOpen(panel)) press(game, `${panel}/cc_${button}`);
    expect([panel, clearRewards(game)]).toEqual([panel, gifts]);
  }
});

test('the hub offers the subscription by itself, and again only after two days', async () => {
  const channel = handInTestChannel({ isSupportSubscribe: true }, { b_show_sub: 1 });
  let game = await enterHub();
  const gained = watchPurse(game);
  expect(game.panels).toEqual(['PanelMain', 'PanelSubscribe']);

  channel.answer('/c/addSubscribe', () => ({ code: 0, msg: 'refused' }));
  game.errors.expect(/订阅失败/);
  game.tap('PanelSubscribe/cc_buttonSub');
  game.run(1);
  expect([game.panels.at(-1), gained()]).toEqual(['PanelSubscribe', NOTHING]);

  channel.answer('/c/addSubscribe', () => ({}));
  tapTwice(game, 'PanelSubscribe/cc_buttonSub');
  channel.say('/c/addSubscribeResult', { code: 1 });
  expect(clearRewards(game)).toEqual(['金币*2000', '钻石*10']);
  expect([game.panels, gained()]).toEqual([['PanelMain'], { diamonds: 10, coins: 2000 }]);

  game = await restart(game);
  game.openSample('PanelSubscribe');
  game.run(1);
  expect([game.find('PanelSubscribe/cc_buttonSub'), !!game.find('PanelSubscribe/cc_labelRewarded')]).toEqual([
    null,
    true,
  ]);
  game = await Game.startToTitle(game, 43 * HOUR);
  expect(game.registry.mgrGame.isSupportSubscribe).toBe(true);
});

test('the download is offered after a contract, and many answers pay once', async () => {
  const channel = handInTestChannel({ isSupportOpenUrl: true }, { open_url_reward_url: 'https://example.org/app' });
  function comeFromContract(game: Game) {
    game.playtest.close('PanelMain');
    game.registry.mgrPanel.openPanel('PanelMain', { data: {}, bSwitch: true });
    game.run(4);
  }
  let game = await enterHub();
  const gained = watchPurse(game);
  expect(game.panels).toEqual(['PanelMain']);
  comeFromContract(game);

  channel.answer('/c/openUrl', () => ({ code: 0 }));
  game.tap('PaneOpenUrlReward/cc_buttonSub');
  game.run(1);
  expect([game.panels.at(-1), gained()]).toEqual(['PaneOpenUrlReward', NOTHING]);

  channel.answer('/c/openUrl', () => ({}));
  tapTwice(game, 'PaneOpenUrlReward/cc_buttonSub');
  channel.say('/c/openUrlResult', { code: 1 });
  expect(clearRewards(game)).toHaveLength(2);
  expect([game.panels, channel.asked('/c/openUrl')[0]]).toEqual([['PanelMain'], { url: 'https://example.org/app' }]);

  game = await restart(game);
  comeFromContract(game);
  channel.say('/c/openUrlResult', { code: 1 });
  game.run(1);
  expect([game.panels, gained(game)]).toEqual([['PanelMain'], { diamonds: 88, coins: 88888 }]);
});

test('the feed is subscribed to, and its diamonds wait until they are taken', async () => {
  const channel = handInTestChannel({ isSupportChannelFeedSubscribe: true });
  const shownButtons = (game: Game) =>
    ['buttonSub', 'buttonReceive', 'spriteRewarded'].filter((name) => game.find(`PanelFeedSubscribe/cc_${name}`));
  function open(game: Game) {
    game.tap('PanelMain/cc_buttonFeedSubscribe');
    game.waitFor('PanelFeedSubscribe');
  }
  let game = await enterHub();
  const gained = watchPurse(game);
  open(game);
  expect(shownButtons(game)).toEqual(['buttonSub']);
  game.tap('PanelFeedSubscribe/cc_buttonSub');
  game.run(1);
  expect([shownButtons(game), gained()]).toEqual([['buttonReceive'], NOTHING]);
  tapTwice(game, 'PanelFeedSubscribe/cc_buttonReceive');
  expect(clearRewards(game)).toEqual(['钻石*10']);

  channel.answer('/c/checkChannelFeedSubscribeStatus', () => ({ status: 1 }));
  game = await restart(game);
  open(game);
  expect([shownButtons(game), gained(game)]).toEqual([['spriteRewarded'], { diamonds: 10, coins: 0 }]);
});

test('the shortcut pays once, and a channel with a guide shows how the game is found', async () => {
  const channel = handInTestChannel({
    appName: 'TouTiao',
    isSupportInstallShortcut: true,
    isSupportFindMinigames: true,
  });
  let game = await enterHub();
  const gained = watchPurse(game);
  tapInSettingBox(game, 'buttonFind');
  game.waitFor('PanelFind');
  expect([1, 2, 3, 4, 5, 6].filter((place) => game.find(`PanelFind/cc_spriteIcon${place}`))).toEqual([2, 3]);
  game.tap('PanelFind/cc_buttonClose');

  tapInSettingBox(game, 'buttonInstall');
  game.waitFor('PanelInstall');
  tapTwice(game, 'PanelInstall/cc_buttonOk');
  // The answer comes when the player is on another screen.
  game.goTo(JUMP_PANEL.SWITCH_ROLE, 'PanelContract');
  channel.say('/c/installShortcutResult', { code: 1 });
  expect([clearRewards(game), game.panels]).toEqual([['钻石*50'], ['PanelContract']]);

  game = await restart(game);
  game.tap('PanelMain/cc_buttonSettingBox');
  game.run(1);
  expect([game.find('PanelMain/cc_buttonInstall'), gained(game)]).toEqual([null, { diamonds: 50, coins: 0 }]);
});

test('after the tutorial the shortcut is offered when the player has closed the present of the day', async () => {
  handInTestChannel({ isSupportInstallShortcut: true });
  const game = await Game.newPlayer({ withGreetings: true });
  game.enterHub();
  game.playtest.close('PanelSign');
  game.run(1);
  game.inside._G.sendMsg('GUIDE_ALL_FINISH');
  game.waitFor('PanelSign');
  game.run(2);
  expect(game.panels).toEqual(['PanelMain', 'PanelSign']);
  game.tap('PanelSign/cc_buttonClose');
  game.waitFor('PanelInstall');
});

test('a channel without a guide has no button to find the game, and a review is rewarded once', async () => {
  const channel = handInTestChannel({ isSupportFindMinigames: true });
  function pressInvite(game: Game) {
    if (!game.panels.includes('PanelInvite')) game.openSample('PanelInvite');
    game.run(6);
    const words = game.textOf('PanelInvite/cc_labelBtnName');
    tapTwice(game, 'PanelInvite/cc_buttonToGo');
    return [words, ...clearRewards(game)];
  }
  let game = await enterHub();
  const gained = watchPurse(game);
  game.tap('PanelMain/cc_buttonSettingBox');
  game.run(1);
  expect(game.find('PanelMain/cc_buttonFind')).toBeNull();

  expect([pressInvite(game), channel.asked('/c/openInviteComment').length]).toEqual([['立即评分'], 1]);
  expect(pressInvite(game)).toEqual(['领取奖励', '金币*3000', '钻石*30']);
  game = await restart(game);
  expect([pressInvite(game), gained(game)]).toEqual([['领取奖励', '已领取奖励'], { diamonds: 30, coins: 3000 }]);
});

const SHARED = 'PanelVideoShareReward';
/** The channel reports that the player has shared a recording. */
function shareVideo(game: Game, channel: TestChannel) {
  channel.say('/c/shareGameVideoResult', { code: 1 });
  game.waitFor(SHARED);
}

test('a shared recording gives diamonds and a part, even if the page closes before the player takes them', async () => {
  const channel = handInTestChannel();
  let game = await enterHub();
  const gained = watchPurse(game);
  const countParts = () => game.registry.db.get_suit_db('33')!.parts.filter((id) => game.count(id) > 0).length;
  const before = countParts();
  shareVideo(game, channel);
  game = await restart(game);
  expect([gained(game).diamonds, countParts() - before]).toEqual([10, 1]);

  // The second one brings diamonds, and a part for an ad. The ad ends as the panel closes.
  shareVideo(game, channel);
  channel.answer('/c/openAdv', () => null);
  game.tap(`${SHARED}/cc_buttonSureAd`);
  game.tap(`${SHARED}/cc_buttonClose`);
  channel.endAd();
  expect(clearRewards(game)).toHaveLength(2);
  expect([gained(game).diamonds, countParts() - before]).toEqual([20, 2]);
});

test('what a shared recording gives is shown once, and without a missing part there is no ad', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  shareVideo(game, channel);
  for (const partId of game.registry.db.get_suit_db('33')!.parts) game.give(partId, 1);
  tapTwice(game, `${SHARED}/cc_buttonSure`);
  expect(clearRewards(game)).toHaveLength(2);
  expect(game.find(`${SHARED}/cc_buttonSureAd`)).toBeNull();
  game.tap(`${SHARED}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
});

test('gift codes are typed in the settings: built-in ones count, all others go to the channel', async () => {
  const channel = handInTestChannel({}, { some_function: switchedOn('b_cdkey_enabled') });
  function redeem(game: Game, code: string) {
    if (!game.panels.includes('PanelSetting')) tapInSettingBox(game, 'buttonSetting');
    game.waitFor('PanelSetting');
    (game.find('PanelSetting/cc_input') as TextInput).text = code;
    tapTwice(game, 'PanelSetting/cc_buttonCdkey');
    return clearRewards(game);
  }
  let game = await enterHub();
  const gained = watchPurse(game);
  expect(redeem(game, ' nihaowawa ')).toEqual(['金币*5000', '钻石*50', '领取成功']);

  channel.answer('/c/useCdkey', () => ({ code: -1, data: '没有这个兑换码' }));
  for (const code of ['xianzi888', 'constructor', '  ']) expect(redeem(game, code)).toEqual([]);
  expect(channel.asked('/c/useCdkey').map(({ cdkStr }) => cdkStr)).toEqual(['xianzi888', 'constructor']);
  game.playtest.setParameters({ b_use_inner_cdk: 1 });
  expect(redeem(game, 'xianzi888')).toEqual(['钻石*20', '领取成功']);

  game = await restart(game);
  game.playtest.setParameters({ b_use_inner_cdk: 1 });
  expect(redeem(game, 'xianzi888')).toEqual(['钻石*20', '领取成功']);
  for (const code of ['xianzi888', 'nihaowawa']) expect(redeem(game, code)).toEqual(['你已经领过了哦~']);
  expect(gained(game)).toEqual({ diamonds: 90, coins: 5000 });

  // A pack opens at once, and shows what is in it.
  const shown = redeem(game, 'wawa666').map((text) => text.split('*')[0]);
  expect(shown).toEqual(['委托券', '转盘花', '金币', '钻石', '领取成功']);
  expect(gained(game).coins).toBeGreaterThan(5000);
});

test('a screen offers to share only what there is, and then its game goes on', async () => {
  const game = await enterHub();
  const goesOn = vi.fn();
  const offer = () => {
    const offered = { shareIdx: 12, descWithoutShare: '', closeCallback: goesOn };
    game.registry.mgrAlert.offerShare(offered, hubOf(game));
    game.run(2);
    return [game.panels.at(-1), goesOn.mock.calls.length];
  };
  expect(offer()).toEqual(['PanelMain', 1]);
  game.playtest.switchOn('share_mode');
  expect(offer()).toEqual(['PanelShare', 1]);
  game.tap('PanelShare/cc_buttonClose');
  game.run(1);
  expect([game.panels, goesOn.mock.calls.length]).toEqual([['PanelMain'], 2]);
});

test('what follows a share waits until the player has seen what she got for it', async () => {
  const game = await enterHub();
  game.playtest.switchOn('share_mode');
  const goesOn = vi.fn();
  const offered = { shareIdx: 12, descWithoutShare: '', shareSucCallback: goesOn };
  game.registry.mgrAlert.offerShare(offered, hubOf(game));
  press(game, 'PanelShare/cc_shareLayout/buttonShare');
  game.waitFor('PanelItemGet');
  game.run(2);
  expect(goesOn).not.toHaveBeenCalled();
  expect(clearRewards(game)).toEqual(['钻石*10']);
  game.run(1);
  expect(goesOn).toHaveBeenCalledOnce();
});
