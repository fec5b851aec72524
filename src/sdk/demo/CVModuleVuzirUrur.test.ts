/*
 * Checks the answers of the demo channel by sending commands as a game would and comparing the
 * replies. Before each test the SDK is started and `/c/setVersion` is sent; `game` holds the
 * running one with its replies. Tests about a later run call `startSdk` again and look at what
 * storage has kept. Spies on `host` and `storage` are undone after each test, so a failure forced
 * in one does not reach the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { host, storage } from '../../platform';
import { passTime } from '../../platform/testing';
import { PRIORITY } from '../CVConst';
import { GENERAL_MODULES } from '../modules/CVSdkModuleLoader';
import { startSdk } from '../testing';
import { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

let game: ReturnType<typeof startSdk>;
beforeEach(() => {
  game = startSdk();
  game.ask('/c/setVersion');
});
afterEach(() => vi.restoreAllMocks());

/**
 * Shortens each reply to its command and code, such as '/c/openAdvResult 1', so the number and
 * order of the replies are compared too.
 */
const codes = (cmd: string, data?: object) => game.ask(cmd, data).map((reply) => `${reply.cmd} ${reply.data.code}`);

test('an ad is rewarded at once; a second banner waits until the first is closed', () => {
  const open = (advId: string) => codes('/c/openAdv', { advId, userData: '', tag: '' });
  const good = ['/c/openAdvResult 1', '/c/openNativeAdvResult 1'];
  expect(open('4')).toEqual(good);
  expect(open('2')).toEqual(good);
  // The open ad '4' did not hinder the first '2'; what blocks here is the '2' that is still open.
  expect(open('2')).toEqual(['/c/openAdvResult 0', '/c/openNativeAdvResult 0']);
  expect(codes('/c/closeAdv', { advId: '2' })).toEqual(['/c/closeAdvResult 1']);
  expect(open('2')).toEqual(good);
});

test('a demo that is built without statistics reports neither its ads nor events of the first generation', () => {
  class SilentDemo extends CVModuleVuzirUrur {
    protected override readonly B_STATIS_ENABLED = false;
  }
  const { ask, sdk } = startSdk({}, [...GENERAL_MODULES, SilentDemo]);
  const hearRow = vi.fn();
  // Hears each row meant for upload, so that silence can be checked at the end, after an ad, a
  // payment and an event.
  sdk.bus.addListener('/sdk/cvsdkMegadataUpload', PRIORITY.NONE, hearRow);
  ask('/c/setVersion');
  ask('/c/openAdv', { advId: '4' });
  ask('/c/openPay', { payId: '1' });
  expect(ask('/c/megadataServer', ['pointEvent', '1', '1'])).toMatchObject([{ data: { message: '模拟成功' } }]);
  expect(hearRow).not.toHaveBeenCalled();
});

test('whoever tests the game can let everything fail', () => {
  game.ask('/c/setVuzirururDebugMode', { debugMode: 1 });
  const questions: string[] = [];
  // `push` returns the new length, at least 1, so the comparison is false and stands for a cancel,
  // while the question is kept for the check below.
  vi.spyOn(host, 'confirm').mockImplementation((text) => questions.push(text) < 0);
  expect(codes('/c/openShare', { userData: 'x' })).toEqual(['/c/shareResult 0']);
  expect(codes('/c/openPay', { payId: '1' })).toEqual(['/c/payResult 0']);
  expect(codes('/c/openAdv', { advId: '4' })).toEqual(['/c/openAdvResult 0']);
  expect(questions[0]).toBe('模拟分享 确定（成功） 取消（失败）');
});

test.each([
  ['/c/openPay', { payId: '1', userData: 'p' }, '/c/payResult', { code: 1, payId: '1', userData: 'p' }],
  ['/c/openPay', { payId: '3' }, '/c/payResult', { code: '0', msg: '计费点未找到' }],
  ['/c/openShare', { userData: 's' }, '/c/shareResult', { code: 1, userData: 's' }],
  ['/c/useCdkey', { cdkStr: 'any' }, '/c/useCdkey', { code: 1, data: [{ goodsid: 2, count: 100 }] }],
  ['/c/recorderGameVideo', { action: 'stop' }, '/c/recorderGameVideoResult', { code: 4, action: 'stop' }],
  ['/c/getShortcutState', {}, '/c/getShortcutStateResult', { state: 1 }],
  ['/c/getFollowOfficialAccountState', { type: 2 }, '/c/getFollowOfficialAccountStateResult', { type: 2, state: 2 }],
  ['/c/openUrl', { url: 'u' }, '/c/openUrlResult', { code: 1, url: 'u', msg: 'success' }],
  ['/c/followOfficialAccount', {}, '/c/followOfficialAccountResult', { code: 1, type: 1 }],
  ['/c/userLogin', {}, '/c/userLoginResult', { code: 1, userData: '' }],
  ['/c/phoneVibrate', { type: 'short' }, '/c/phoneVibrateResult', { code: 1, type: 'short' }],
  ['/c/getUserInfoByIdInRank', {}, '/c/getUserInfoByIdInRankResult', { code: 0, msg: 'uid 为空' }],
  ['/c/getUserInfoByIdInRank', { uid: 'u' }, '/c/getUserInfoByIdInRankResult', { userInfo: { uid: 'u', rank: 1 } }],
  [
    '/c/getUserInfoListByRankId',
    { rangeIds: [4] },
    '/c/getUserInfoListByRankIdResult',
    { userInfoList: { 4: { rank: 4 } } },
  ],
  ['/c/reportUserInfoInRank', { userInfo: { uid: 'u', score: 0 } }, '/c/reportUserInfoInRankResult', { code: 0 }],
  ['/c/reportUserInfoInRank', { userInfo: { uid: 'u', score: 9 } }, '/c/reportUserInfoInRankResult', { code: 1 }],
  ['/c/modifyScoreByArray', { info: { uids: [], scores: [] } }, '/c/modifyScoreByArrayResult', { code: 0 }],
  [
    '/c/modifyScoreByArray',
    { info: { rankid: 'r', uids: [], scores: [] } },
    '/c/modifyScoreByArrayResult',
    { code: 1 },
  ],
])('%s with %j', (cmd, request, reply, data) => {
  // Compares just the listed fields of the data, but the array must hold exactly one reply.
  expect(game.ask(cmd, request)).toMatchObject([{ cmd: reply, data }]);
});

test('other games are drawn without repeats, in their order, and reward one visit', () => {
  const draw = (type: string, count?: number) => {
    const { jumpInfo } = game.ask('/c/openJump', { type, count })[0]!.data;
    return (jumpInfo as { index: string }[]).map(({ index }) => index);
  };
  expect(draw('list')).toHaveLength(10);
  // Repeated, because a single draw could meet the rules by chance.
  for (let turn = 0; turn < 30; turn++) {
    const three = draw('list', 3);
    // One comparison for two rules: the set drops repeats and the sort gives the order, so a draw
    // of '05', '02', '02' would fail.
    expect(three).toEqual([...new Set(three)].sort());
    expect(three).toHaveLength(3);
    expect(Number(draw('single')[0])).toBeLessThanOrEqual(5);
  }

  // A reply with rewards gives these, another its code: the first visit to '03' yields 1, then the
  // one reward `[1, 10]`. The second visit gets an empty reward list, and the unknown game '99' a
  // single 0.
  const visit = (gameIndex: string) =>
    game.ask('/c/jumpOtherGame', { gameIndex, type: 'reward' }).map(({ data }) => data.rewards ?? data.code);
  expect(visit('03')).toEqual([1, [[1, 10]]]);
  expect(visit('03')).toEqual([1, []]);
  expect(visit('99')).toEqual([0]);
});

test('the copy of the save record comes back, and a full storage is reported', () => {
  // Counts the replies first, asks, moves time on and returns those added since, so an answer that
  // comes after a delay is caught as well.
  const read = () => {
    const before = game.replies.length;
    game.ask('/c/getUserCloudStorage', { userData: 'r' });
    passTime(2.1);
    return game.replies.slice(before).map(({ data }) => data);
  };
  expect(read()).toMatchObject([{ code: 1, data: '' }]);
  expect(codes('/c/setUserCloudStorage', { data: 'save 1' })).toEqual(['/c/setUserCloudStorageResult 1']);
  // Writing fails from here on while reading still works, which lets the last check prove that the
  // earlier copy has survived.
  vi.spyOn(storage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  expect(codes('/c/setUserCloudStorage', { data: 'save 2' })).toEqual(['/c/setUserCloudStorageResult 0']);
  expect(read()).toMatchObject([{ code: 1, data: 'save 1' }]);
});

test('a player is recognised, but is new without storage', () => {
  const { channelInfo } = game.sdk;
  // A second start on the same storage stands for the player's next run.
  const again = startSdk().sdk.channelInfo;
  expect(again._sdkUserId).toBe(channelInfo._sdkUserId);
  expect(again._sdkUserId).toMatch(/^1_[\w-]{22}_0$/);
  expect(again.facts.isNewUser).toBe(false);
  // With this entry gone, the next start no longer recognises the player.
  storage.removeItem('mUserId_1');
  expect(startSdk().sdk.channelInfo.facts.isNewUser).toBe(true);
});

test('user data are kept between runs, but the clipboard is not', () => {
  const read = () => [...game.ask('/c/getUserData'), ...game.ask('/c/getClipboardData')].map(({ data }) => data);
  game.ask('/c/saveUserData', { userData: 'kept' });
  game.ask('/c/setClipboardData', { clipboardData: 'copied' });
  expect(read()).toMatchObject([{ userData: 'kept' }, { clipboardData: 'copied' }]);

  // `read` looks up `game` at each call, so from here on it asks the new run.
  game = startSdk();
  expect(game.ask('/c/setVersion')[0]?.data.isSupportClipboardData).toBe(true);
  expect(read()).toMatchObject([{ userData: 'kept' }, { clipboardData: '' }]);
});

test('the button that asks for the profile is answered as if the player had agreed', () => {
  // One request brings two replies: the button's own and the one for the user's information, both
  // with success.
  expect(codes('/c/openUserInfoAccreditButton')).toEqual([
    '/c/openUserInfoAccreditButtonResult 1',
    '/c/getUserInfoMsgResult 1',
  ]);
});
