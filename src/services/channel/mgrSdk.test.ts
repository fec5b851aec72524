import { beforeEach, describe, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { BaseFacade } from '../../data/models/BaseFacade';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { drop, items, listen, wait } from '../../data/testing';
import { host } from '../../platform';
import { step } from '../../platform/testing';
import { CURRENCY, ITEM_TYPE } from '../../tables/items';
import { SAVED } from '../saved';
import { answer, asked, hear, heard, startServices } from '../testing';
import { mgrSdk } from './mgrSdk';

const tables = {
  item_db: items({ [CURRENCY.diamond]: {}, 77: {}, 78: {}, pack: { type: ITEM_TYPE.pack, wrapId: 'pack' } }),
  drop_db: { pack: drop('pack', ['78', 2]) },
  pay_db: { 104: { id: '104' } },
  sub_cop: { b_record_video: { subCopKey: 'b_record_video', copKey: 'some_function', idx: 1 } },
};
beforeEach(() => {
  startServices(tables);
  mgrSdk.onload();
  asked();
});

describe('the channel says what it can do', () => {
  test('parameters override its flags, and everybody is told when all is in place', () => {
    const changed = vi.fn(() => [db.cop.isShareEnabled, db.cop.some_function, mgrSdk.getSubCop('b_record_video')]);
    listen({ SDK_COP_CHANGED: changed });
    const copInfo = JSON.stringify({ isShareEnabled: '0', isSupportChannelMoreGame: '1', some_function: '1;2' });
    answer('/c/channelInfoResult', { appName: 'Demo', isShareEnabled: true, isSupportGridAd: true, copInfo });
    expect(changed.mock.results).toMatchObject([{ value: [false, [1, 2], 2] }]);
    expect(db.cop).toMatchObject({ isSupportGridAd: true, isPayEnabled: false });
    expect([db.cop.isSupportChannelMoreGame, mgrSdk.h5_channel, mgrSdk.isChnResult]).toEqual([undefined, 'demo', true]);
    expect([mgrSdk.getSubCop('b_more_game_box'), mgrSdk.COP_INFO]).toEqual([0, copInfo]);
  });
  test('an empty result changes nothing, and numbers may be hexadecimal', () => {
    mgrSdk.isChnResult = false;
    answer('/c/channelInfoResult', {});
    expect([mgrSdk.isChnResult, db.cop.isPayEnabled]).toEqual([false, true]);
    const copInfo = JSON.stringify({ subscribe_cd: '0x10', url_notice: 'https://example.org/news' });
    mgrSdk.openUrlNotice();
    answer('/c/channelInfoResult', { channelFeedGameChannel: 'home', copInfo });
    mgrSdk.openUrlNotice();
    expect([db.cop.subscribe_cd, mgrSdk.channelFeedGameChannel]).toEqual([16, 'home']);
    expect(asked()).toEqual([{ cmd: '/c/cvWebView', data: { url: 'https://example.org/news' } }]);
  });
  test('the last answer about the login is kept', () => {
    hear('SDK_LOGIN_RESULT', 'SDK_LOGIN_STATE');
    answer('/c/userLoginResult', { code: '1' });
    expect(mgrSdk.isUserLogin).toBe(true);
    answer('/c/userIsLoginResult', { code: 0 });
    expect([mgrSdk.isUserLogin, heard.map(([, isLoggedIn]) => isLoggedIn)]).toEqual([false, [true, false]]);
  });
  test('the game starts even if the parameters cannot be read', () => {
    host.console.error = () => {};
    hear('SDK_COP_CHANGED');
    mgrSdk.isChnResult = false;
    answer('/c/channelInfoResult', { copInfo: '<html>' });
    expect([mgrSdk.isChnResult, heard]).toEqual([true, []]);
    mgrSdk.isChnResult = false;
    answer('/c/channelInfoResult', { copInfo: 'null' });
    expect(mgrSdk.isChnResult).toBe(true);
  });
});

describe('a share counts', () => {
  const result = (code: number) => answer('/c/shareResult', { code, userData: asked()[0]!.data.userData });
  beforeEach(() => {
    hear('SDK_SHARE_SUC', 'SDK_SHARE_FAIL');
    mgrSdk.share('photo');
  });

  test('if the channel says so, once', () => {
    result(1);
    wait(5);
    _G.sendMsg('SYS_SHOW');
    expect(heard).toEqual([['SDK_SHARE_SUC', 'photo']]);
  });
  test('if the player was away for more than four seconds', () => {
    wait(3);
    _G.sendMsg('SYS_SHOW');
    expect(heard).toEqual([]);
    wait(2);
    _G.sendMsg('SYS_SHOW');
    _G.sendMsg('SYS_SHOW');
    expect(heard).toEqual([['SDK_SHARE_SUC', 'photo']]);
  });
  test('but not if it has failed', () => {
    result(0);
    wait(5);
    _G.sendMsg('SYS_SHOW');
    expect(heard).toEqual([['SDK_SHARE_FAIL', 'photo']]);
  });
});

test('each answer about a payment ends the payment for these goods, and no other', () => {
  const paid: string[] = [];
  for (const id of ['104', '105']) {
    mgrSdk.openPay(`code_${id}`, id, (success, text) => paid.push(`${id} ${success}${text}`));
  }
  const [first, second] = asked();
  expect(first!.data.payId).toBe('code_104');
  answer('/c/payResult', { code: '1', userData: first!.data.userData });
  answer('/c/payResult', { code: 1, userData: first!.data.userData });
  answer('/c/payResult', { code: 1 });
  answer('/c/payResult', { code: 0, msg: '!', userData: second!.data.userData });
  expect(paid).toEqual(['104 true', '105 false!']);
});

describe('gift codes', () => {
  test.each([
    [{ code: 0, message: '兑换码已被使用' }, '兑换码已被使用'],
    [{ code: -1, data: '兑换码不存在' }, '兑换码不存在'],
    [{ code: -1, data: '兑换码不在有效使用期' }, '兑换码兑换失败'],
    [{ code: 0, data: [] }, '兑换码兑换失败'],
  ])('%o is refused with "%s"', (result, text) => {
    hear('UI_SHOW_TIP', 'UI_SHOW_ITEMS');
    answer('/c/useCdkey', result);
    expect(heard).toEqual([['UI_SHOW_TIP', text]]);
  });
  test('show everything that each code gives', () => {
    hear('UI_SHOW_ITEMS');
    answer('/c/useCdkey', {
      code: '1',
      data: [
        { goodsid: 77, count: 2 },
        { goodsid: 'pack', count: 100 },
        { goodsid: 'not in this version', count: 1 },
      ],
    });
    expect(heard).toEqual([
      ['UI_SHOW_ITEMS', [{ itemId: '77', count: 2 }]],
      ['UI_SHOW_ITEMS', [{ itemId: '78', count: 200 }]],
      ['UI_SHOW_ITEMS', []],
    ]);
    expect(['77', '78'].map((id) => models.mItem.getItemCount(id))).toEqual([2, 200]);
  });
});

test('a gift code pays once, and the player is told if the channel never answers', () => {
  hear('UI_SHOW_TIP');
  const ask = (code: string) => {
    mgrSdk.sendCDK(code);
    return asked().length;
  };
  const gift = { code: 1, data: [{ goodsid: CURRENCY.diamond, count: 7 }] };
  const diamonds = () => models.mItem.getItemCount(CURRENCY.diamond);
  expect([ask('one'), ask('one')]).toEqual([1, 0]);
  for (let time = 0; time < 2; time++) answer('/c/useCdkey', gift);
  expect(diamonds()).toBe(7);
  heard.length = 0;
  expect(ask('two')).toBe(1);
  step(30);
  expect([heard.length, ask('three')]).toEqual([1, 1]);
  // Both codes are used up, however late the channel says so.
  for (let time = 0; time < 3; time++) answer('/c/useCdkey', gift);
  expect(diamonds()).toBe(21);
});

test('the goods of a payment are given once, however often the channel reports it', () => {
  hear('SDK_PRE_PAY');
  const paid = vi.fn();
  mgrSdk.openPay('code', '104', paid);
  const { userData } = asked()[0]!.data;
  for (let time = 0; time < 3; time++) answer('/c/prePayResult', { code: 1, userData });
  answer('/c/payResult', { code: 1, userData });
  expect([heard, paid.mock.calls]).toEqual([[['SDK_PRE_PAY', '104']], []]);
});

test.each([
  [1, 1, ['SDK_FOLLOW_OFFICIAL_ACCOUNT_SUC']],
  [1, 2, []],
  [0, 2, ['UI_SHOW_TIP']],
])('following with the code %i an account of the type %i leads to %o', (code, type, messages) => {
  hear('UI_SHOW_TIP', 'SDK_FOLLOW_OFFICIAL_ACCOUNT_SUC');
  answer('/c/followOfficialAccountResult', { code, type });
  expect(heard.map(([name]) => name)).toEqual(messages);
});

test('counts that the channel sends as text are added as numbers', () => {
  models.mItem.addItem(CURRENCY.diamond, 60);
  answer('/c/useCdkey', { code: 1, data: [{ goodsid: CURRENCY.diamond, count: '5' }] });
  answer('/c/jumpOtherGameRewardResult', { code: 1, rewards: [['1', '10']] });
  expect(models.mItem.getItemCount(CURRENCY.diamond)).toBe(75);
});

test("the channel's bonus comes once per player, and is not lost if it comes before the bag is ready", () => {
  const isLoaded = vi.spyOn(BaseFacade, 'isLoaded', 'get').mockReturnValue(false);
  answer('/c/extraBonus', { code: 1 });
  answer('/c/extraBonus', { code: 1 });
  expect(FileRecord.getData(SAVED.extraBonusReward)).toBe(false);
  isLoaded.mockRestore();
  _G.sendMsg('BASE_MGR_LOADED');
  expect([models.mItem.getItemCount(CURRENCY.diamond), FileRecord.getData(SAVED.extraBonusReward)]).toEqual([40, true]);
});

test('only what has succeeded is saved as done, and rewarded', () => {
  hear('OPEN_URL_APK_REWARD');
  for (const code of [-1, 0, 2, '1']) answer('/c/openUrlResult', { code });
  expect(heard.map(([, code]) => code)).toEqual([0, 0, 0, 1]);
  for (const code of [0, 1]) {
    answer('/c/addGameToMyFavoriteResult', { code });
    answer('/c/installShortcutResult', { code });
    expect([mgrSdk.hasAddGameToMyFavorite(), mgrSdk.isInstallShortcut]).toEqual([code === 1, code === 1]);
  }
});

test.each([
  [true, ['/c/exitGame'], []],
  [false, [], [['SDK_EXIT_GAME', undefined]]],
])('the back key asks the channel (%s), or the player', (isThirdExit, requests, messages) => {
  hear('SDK_EXIT_GAME');
  db.cop.isThirdExit = isThirdExit;
  answer('/c/lifeCycle', { lifeCycle: 'onBackPressed' });
  expect([asked().map(({ cmd }) => cmd), heard]).toEqual([requests, messages]);
});

test.each([
  [1, false, []],
  [3, false, ['UI_SHOW_TIP']],
  [3, true, ['/c/shareGameVideo']],
] as const)('a recording in state %s, long enough: %s, leads to %o', (recordStatus, isLong, effects) => {
  registry.mgrVideoRecorder = partly({ recordStatus, canShare: () => isLong });
  hear('UI_SHOW_TIP');
  mgrSdk.shareVideo();
  expect([...asked().map(({ cmd }) => cmd), ...heard.map(([name]) => name)]).toEqual(effects);
});
