/** Sealed characters: how they were locked away, the keys that free them, and the contract at the end. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { ContractIdx, ItemId } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { clearRewards, declineLottery, enterHub, filmsOf, followFinger, tapFinger, tapTwice } from './services';
import { tapThroughStory } from './storyTaps';
import { wildTaps } from './wildTaps';

type SealedPage = `PanelUnlock${'JiaoWei' | 'RuanXiao' | 'TanZhenZhen' | 'Zhuoyun'}`;
/** Opens the page in the same way as the dialog that has just given a key. */
function comeWithKey(game: Game, panel: SealedPage, key: ItemId) {
  game.give(key, 1);
  game.registry.mgrAlert.openPanelLoading(panel, { bAddKey: true });
}

function waitForMessage(game: Game): string {
  game.waitToTap('PanelDialog/cc_buttonYes', 60);
  const text = game.textOf('PanelDialog/cc_descLabel');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  return text;
}
/** The ceremony of a contract, or the character's own film, asks for some taps and ends on the hub. */
function watchCeremony(game: Game, role: ContractIdx) {
  followFinger(game);
  expect(game.registry.mgrGame.contractIndex).toBe(role);
  expect(game.panels).toEqual(['PanelMain']);
}

test('a girl is locked in a mirror, four keys open it, and she comes for diamonds', async () => {
  const game = await enterHub();
  const page = 'PanelUnlockJiaoWei';
  const bar = `${page}/cc_labelUnlockProgress`;
  game.goTo(JUMP_PANEL.LAN_JIAO_WEI_CONTRACT, page);
  tapFinger(game);
  game.waitToTap(`${page}/cc_buttonGo`, 60);
  expect(game.textOf(bar)).toBe('0/4');
  // The keys are won in the nail shop.
  game.tap(`${page}/cc_buttonGo`);
  game.waitToTap('PanelManicureShop/cc_buttonClose');
  expect(game.panels).not.toContain(page);
  game.tap('PanelManicureShop/cc_buttonClose');
  game.waitFor('PanelMain', 20);
  game.run(1);

  // The film is not shown again the next day.
  const day = await enterHub(game, DAY);
  for (const keys of [1, 2, 3]) {
    comeWithKey(day, page, 'lanjiaowei_key');
    tapFinger(day);
    expect(waitForMessage(day)).toContain('解开了一道封印');
    expect(day.textOf(bar)).toBe(`${keys}/4`);
    day.tap(`${page}/cc_buttonClose`);
    day.waitFor('PanelMain', 40);
  }
  comeWithKey(day, page, 'lanjiaowei_key');
  tapFinger(day);
  day.waitFor('PanelJiaoWeiContract', 40);
  day.run(1);
  day.setCount(CURRENCY.diamond, 100);
  tapTwice(day, 'PanelJiaoWeiContract/cc_buttonBuy');
  expect(day.count(CURRENCY.diamond)).toBe(0);
  watchCeremony(day, 16);

  const later = await enterHub(day, DAY);
  expect(later.registry.mgrGame.contractIndex).toBe(16);
  later.goTo(JUMP_PANEL.LAN_JIAO_WEI_CONTRACT, 'PanelJiaoWeiContract');
  expect([later.find('cc_buttonBuy'), later.find('cc_nodeSuit') !== null]).toEqual([null, true]);
});

test('five coloured locks break, and the girl of the round mirror steps out', async () => {
  const game = await enterHub();
  const page = 'PanelUnlockRuanXiao';
  game.goTo(JUMP_PANEL.RUAN_XIAO_CONTRACT, page);
  game.waitToTap(`${page}/cc_buttonGo`);
  expect(game.textOf(`${page}/cc_labelUnlockProgress`)).toBe('1/6');
  game.tap(`${page}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);
  game.give('ruanxiao_key', 3);
  comeWithKey(game, page, 'ruanxiao_key');
  expect(waitForMessage(game)).toContain('解开了一道封印');
  game.tap(`${page}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);

  comeWithKey(game, page, 'ruanxiao_key');
  const contract = 'PanelRuanXiaoContract';
  game.waitFor(contract, 30);
  expect(game.playtest.canTap(`${contract}/cc_buttonClose`)).toBe(false);
  pressTwice(game, `${contract}/cc_buttonAdv`);
  watchCeremony(game, 17);
});

test('a girl falls asleep behind false memories, and wakes with the fifth key', async () => {
  const game = await enterHub();
  const page = 'PanelUnlockTanZhenZhen';
  const FILM = 'res/film/dapojingzi/scene.lh';
  // The player comes with a key before ever seeing the film: the lock waits until its end.
  comeWithKey(game, page, 'tanzhenzhen_key');
  game.run(5);
  expect(game.textOf(`${page}/cc_labelUnlockProgress`)).toBe('');
  expect(waitForMessage(game)).toContain('打破了一片虚假记忆');
  expect(game.textOf(`${page}/cc_labelUnlockProgress`)).toBe('2/6');
  expect(game.inside.loader.getRes(FILM)).not.toBeNull();
  game.tap(`${page}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);
  expect(game.inside.loader.getRes(FILM)).toBeNull();

  game.give('tanzhenzhen_key', 3);
  comeWithKey(game, page, 'tanzhenzhen_key');
  expect(waitForMessage(game)).toContain('唤醒了蓁蓁');
  game.give(CURRENCY.diamond, 150);
  game.tap(`${page}/cc_buttonBuyContract`);
  watchCeremony(game, 18);
  game.goTo(JUMP_PANEL.TAN_ZHEN_ZHEN_CONTRACT, page);
  expect([game.find('cc_nodeContract'), game.find('cc_nodeInfo') !== null]).toEqual([null, true]);
});

test.each([
  ['PanelUnlockJiaoWei', 'lanjiaowei_key'],
  ['PanelUnlockRuanXiao', 'ruanxiao_key'],
  ['PanelUnlockTanZhenZhen', 'tanzhenzhen_key'],
  ['PanelUnlockZhuoyun', 'zhuoyun_key'],
] as const)('%s: the first key opens its lock only after the story of the seal', async (page, key) => {
  const game = await enterHub();
  const seal = game.registry.mgrPanel.getPanelClass(page)!.prototype;
  const breakLock: (lock: number) => void = Reflect.get(seal, 'breakLock');
  let hasSeenStory: boolean | undefined;
  Reflect.set(seal, 'breakLock', function (this: object, lock: number) {
    hasSeenStory = Reflect.get(this, 'isSeen');
    breakLock.call(this, lock);
  });
  comeWithKey(game, page, key);
  const opened = ['PanelDialog/cc_buttonYes', 'PanelDialogCard/cc_buttonSure'];
  const isOpened = () => opened.some((path) => game.playtest.canTap(path));
  for (let seconds = 0; seconds < 90 && !isOpened(); seconds++) {
    game.run(1);
    expect(filmsOf(game).filter((film) => film instanceof game.inside.CoverScene).length).toBeLessThan(2);
    const finger = game.find('finger');
    if (finger) game.tapAt(finger.x, finger.y);
    if (game.playtest.isOpen('vCinemaDialog')) tapThroughStory(game);
  }
  expect([isOpened(), hasSeenStory]).toEqual([true, true]);
});

test('five cards wake the fortune teller', async () => {
  const game = await enterHub();
  const page = 'PanelUnlockZhuoyun';
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.ZHUO_YUN_CONTRACT);
  tapThroughStory(game, () => game.playtest.canTap(`${page}/cc_buttonGo`));
  expect(game.textOf(`${page}/cc_labelUnlockProgress`)).toBe('1/6');
  game.tap(`${page}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);

  game.give('zhuoyun_key', 4);
  comeWithKey(game, page, 'zhuoyun_key');
  press(game, 'PanelDialogCard/cc_buttonSure', `${page}/cc_buttonAdvContract`);
  watchCeremony(game, 19);
});

test('the sixth gem frees a princess, and each gem brings a part', async () => {
  const game = await enterHub();
  const page = 'PanelUnlockJgz';
  // Anything below the page must be closed when the princess has come home.
  game.openPanel('PanelCollectMain');
  game.give('jgz_gemstone', 4);
  game.give(CURRENCY.diamond, 300);
  const diamonds = game.count(CURRENCY.diamond);
  for (const gems of [5, 6]) {
    game.openPanel(page);
    game.run(1);
    tapTwice(game, `${page}/cc_buttonBuy`);
    clearRewards(game);
    game.run(1);
    expect([game.count('jgz_gemstone'), game.panels.includes(page)]).toEqual([gems, gems === 6]);
  }
  expect([game.count(CURRENCY.diamond), game.count('21067'), game.count('25067')]).toEqual([diamonds - 300, 1, 1]);
  expect(game.registry.mgrGame.isContractUnlock(27)).toBe(true);
  game.tap(`${page}/cc_buttonUnlock`);
  press(game, 'PanelDialog/cc_buttonYes');
  watchCeremony(game, 27);
});

test('a contract that was paid for with an ad is kept if the page has closed in the meantime', async () => {
  const game = await enterHub();
  const page = 'PanelChanGongZhuContract';
  game.openSample(page);
  game.run(1);
  const { mgrGame } = game.registry;
  game.tap(`${page}/cc_buttonAdv`);
  game.playtest.close(page);
  game.until(() => mgrGame.isContractUnlock(22), 20);
});

test('without its film the page still shows what a key has done', async () => {
  const game = await enterHub();
  game.errors.allow(FAILED_LOAD);
  game.errors.expect(/资源加载异常/);
  game.setConnection((url) => (/dapojingzi|zhandou/.test(url) ? { failure: 404, delay: 0.5 } : {}));
  comeWithKey(game, 'PanelUnlockTanZhenZhen', 'tanzhenzhen_key');
  expect(waitForMessage(game)).toContain('打破了一片虚假记忆');
  game.waitToTap('PanelUnlockTanZhenZhen/cc_buttonToEntrust');
});

test('the girl of dreams comes for free', async () => {
  const game = await enterHub();
  game.openSample('PanelMengJingKeCenContract');
  game.run(1);
  tapTwice(game, 'PanelMengJingKeCenContract/cc_buttonCall');
  watchCeremony(game, 23);
});

test.each([
  ['PanelJiaoWeiContract', 16, '45'],
  ['PanelChanGongZhuContract', 22, '49'],
  ['PanelMengJingKeCenContract', 23, '50'],
] as const)('on %s the character waits in her own clothes and with her own face', async (page, role, suit) => {
  const game = await enterHub();
  const { db } = game.registry;
  game.openSample(page);
  game.run(1);
  const { scene3DBack } = game.view<PanelBase3D>(page);
  const doll = scene3DBack.root.children.find((node) => node instanceof game.inside.RoleAvatar) as RoleAvatar;
  const hers = [...db.get_role_contract_db(role)!.defaultParts, ...db.get_suit_db(suit)!.parts];
  expect(Object.values(doll.getWearParts()).filter((partId) => partId && !hers.includes(partId))).toEqual([]);
});

test.each([
  ['PanelJiaoWeiContract', 16, 'PanelManicureShop'],
  ['PanelRuanXiaoContract', 17, 'PanelPhone'],
] as const)('%s leads to the place where the dress of her suit is won', async (page, role, place) => {
  const game = await enterHub();
  game.registry.mgrGame.contractUnlock(role);
  game.openPanel(page);
  press(game, `${page}/cc_buttonGet`);
  game.waitFor('PanelSuitDetail', 30);
  declineLottery(game);
  press(game, 'PanelSuitDetail/cc_buttonGo');
  game.waitFor(place, 30);
});

for (const panel of [
  'PanelUnlockJiaoWei',
  'PanelUnlockRuanXiao',
  'PanelUnlockTanZhenZhen',
  'PanelUnlockZhuoyun',
  'PanelUnlockJgz',
  'PanelJiaoWeiContract',
  'PanelRuanXiaoContract',
  'PanelChanGongZhuContract',
  'PanelMengJingKeCenContract',
] as const) {
  wildTaps(panel);
}
