/*
 * Drives the ad manager from both ends: the test asks for ads as the game and reports their steps
 * as the channel's module. `startChannel` collects the items that the SDK hands over in `shown`;
 * the tests pass them to `onAdvLifeCycle` and then compare the replies. Time moves only through
 * `passTime`, which lets the tests hit the edges of time-outs and pauses. The daily counts outlive
 * a run in the storage, so they are cleared before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '../../core/tools/seconds';
import { storage } from '../../platform';
import { passTime, setPageHidden } from '../../platform/testing';
import { startSdk, WITHOUT_DEMO } from '../testing';
import type { CVAdvItem } from './CVAdvItem';

const VIDEO = { advId: '4', userData: 'reward', tag: 'hub' };

beforeEach(() => storage.removeItem('CVAdvManager_record_1'));

/** A channel that leaves the requests to the SDK, and shows ads when the test says so. */
function startChannel(settings = {}) {
  const game = startSdk(settings, WITHOUT_DEMO);
  const shown: CVAdvItem[] = [];
  const { bus, advManager } = game.sdk;
  for (const kind of ['Video', 'Banner'] as const) {
    // Listening is what takes the command. Only videos and banners have a listener here, so
    // another kind of ad finds no module.
    bus.addListener(`/sdk/show${kind}Adv`, 1, ({ data }) => shown.push(data));
  }
  game.ask('/c/setVersion');
  // Emptied in place, since `ask` and the tests share this array. The channel's own description is
  // thereby gone, and what follows concerns ads alone.
  game.replies.length = 0;
  // An empty result means that the request was accepted and is waiting; a refusal comes back at
  // once.
  const open = (request: object) => game.ask('/c/openAdv', request).map(({ data }) => data);
  return { ...game, shown, advManager, open };
}

const results = ({ replies }: ReturnType<typeof startSdk>) =>
  replies.map(({ cmd, data }) => `${cmd} ${data.code} ${data.msg}`);

test('a video is rewarded once, and only if it was watched to its end', () => {
  const channel = startChannel();
  const { open, shown, advManager } = channel;
  open(VIDEO);
  advManager.onAdvLifeCycle(shown[0]!, 'show');
  expect(channel.replies).toEqual([]);
  // The second "close" is dropped as a repeated step. "failed" and "timeout" are new steps, but
  // the request already has its result.
  for (const report of ['close', 'close', 'failed', 'timeout'] as const) advManager.onAdvLifeCycle(shown[0]!, report);
  expect(results(channel)).toEqual(['/c/openAdvResult 1 播放完成']);
  expect(channel.replies[0]?.data).toMatchObject({ advId: '4', userData: 'reward' });

  open(VIDEO);
  // Without "show" before it, "close" counts as a video that was not watched.
  advManager.onAdvLifeCycle(shown[1]!, 'close');
  expect(results(channel).slice(1)).toEqual(['/c/openAdvResult 0 未播放完成']);
});

test('an ad that never comes fails after its time', () => {
  const channel = startChannel();
  channel.open(VIDEO);
  // The time-out is 30 seconds: nothing has happened at 29.9, and the failure has come by 30.1.
  passTime(29.9);
  expect(channel.replies).toEqual([]);
  passTime(0.2);
  expect(results(channel)).toEqual(['/c/openAdvResult 0 暂时无法播放广告，请稍后再试 -105']);
  passTime(100);
  expect(channel.replies).toHaveLength(1);
});

test('a video that comes after its time-out is still rewarded, whatever was requested meanwhile', () => {
  const channel = startChannel();
  channel.open(VIDEO);
  passTime(31);
  // Accepted because the time-out has already given the first request its result. The manager now
  // keeps this item for the ad id, yet the late video still answers with its own `userData`.
  channel.open({ ...VIDEO, userData: 'second' });
  channel.replies.length = 0;
  const [late, next] = channel.shown;
  for (const item of [late!, next!]) {
    // "show" after "timeout" reopens the result of the late item, so that its "close" can reward
    // it. The second "close" must not do so again.
    for (const report of ['show', 'close', 'close'] as const) channel.advManager.onAdvLifeCycle(item, report);
  }
  expect(channel.replies.map(({ data }) => [data.code, data.userData])).toEqual([
    [1, 'reward'],
    [1, 'second'],
  ]);
});

test('a channel that never reports the end of a video does not block the next ones', () => {
  const { open, shown, advManager } = startChannel();
  open(VIDEO);
  advManager.onAdvLifeCycle(shown[0]!, 'show');
  // "show" has stopped the time-out, so no result comes in this minute. The next request is
  // accepted only because the first video has started.
  passTime(60);
  expect(open(VIDEO)).toEqual([]);
  expect(shown).toHaveLength(2);
});

test('a second request while the first one is waiting is refused, without harming the first', () => {
  const channel = startChannel();
  channel.open(VIDEO);
  // The refusal carries the `userData` of the second request, and the first item stays the current
  // one with its time-out running.
  expect(channel.open({ ...VIDEO, userData: 'second' })).toMatchObject([
    { code: 0, msg: '广告请求中，请勿重复请求', userData: 'second' },
  ]);
  for (const report of ['show', 'close'] as const) channel.advManager.onAdvLifeCycle(channel.shown[0]!, report);
  expect(channel.replies.at(-1)?.data).toMatchObject({ code: 1, userData: 'reward' });
});

// The ids reach different exits: one missing from the settings, one whose type is not a kind of
// ad, and one whose kind has no listener. The last two cases ask within the first second, which
// 1000 milliseconds still forbid.
test.each([
  [{ advId: 'unknown' }, {}, 'advType not found'],
  [{ advId: '7' }, {}, 'unknown advType'],
  [{ advId: '1' }, {}, '无模块响应'],
  [VIDEO, { i_sdk_adv_all_launch_cd: 1000 }, 'in all adv launch cd'],
  [VIDEO, { i_sdk_adv_video_launch_cd: 1000 }, 'in video adv launch cd'],
])('%j with %j is refused at once: %s', (request, settings, msg) => {
  expect(startChannel(settings).open(request)).toMatchObject([{ code: 0, msg }]);
});

test('pauses and limits count the ads that were seen; a new day starts afresh', () => {
  const watch = ({ open, shown, advManager }: ReturnType<typeof startChannel>) => {
    const [refusal] = open(VIDEO);
    if (refusal) return refusal.msg;
    for (const report of ['show', 'close'] as const) advManager.onAdvLifeCycle(shown.at(-1)!, report);
    return 'seen';
  };
  // The pause is 10 seconds, counted from the good result. The request at exactly 10 seconds is
  // refused, and the one at 10.1 is the second and last of the day.
  const settings = { i_sdk_adv_type_video_cd: 10_000, i_sdk_adv_type_video_daily_limit: 2 };
  const channel = startChannel(settings);
  expect(watch(channel)).toBe('seen');
  passTime(10);
  expect(watch(channel)).toBe('广告准备中，请稍后再试 -109');
  passTime(0.1);
  expect(watch(channel)).toBe('seen');

  // A new run with the same storage. It has forgotten the last ad's time but not the count of 2,
  // so the reason is the daily limit and not the pause.
  const nextRun = startChannel(settings);
  expect(watch(nextRun)).toBe('暂时无法播放广告，请稍后再试 -110');
  passTime(DAY);
  expect(watch(nextRun)).toBe('seen');
});

test('the statistics are told how long a banner was visible', () => {
  const channel = startChannel({ i_sdk_megadata_mode: 1 });
  channel.open({ advId: '2' });
  channel.advManager.onAdvLifeCycle(channel.shown[0]!, 'show');
  passTime(7);
  setPageHidden(true);
  // The 100 hidden seconds must not be counted: hiding the page reports the first 7, and its
  // return starts the count anew for the last 3.
  passTime(100);
  setPageHidden(false);
  passTime(3);
  channel.ask('/c/closeAdv', { advId: '2' });
  const record: { cacheItems: { updata: string[] }[] } = JSON.parse(storage.getItem('CVStatisManager_record_1') ?? '');
  const hidden = record.cacheItems.filter(({ updata }) => updata[5] === 'hide');
  expect(hidden.map(({ updata }) => updata.at(-1))).toEqual(['7', '3']);
});

test('a module may try another source, which gets the full time; without one the ad fails', () => {
  const channel = startChannel();
  const { open, shown, advManager, sdk } = channel;
  open(VIDEO);
  advManager.onAdvLifeCycle(shown[0]!, 'show');
  advManager.showNextAdv(shown[0]!);
  // The same item is handed over twice. The repeat clears its steps and starts a new time-out, as
  // "show" had stopped the old one.
  expect(shown.map(({ advData }) => advData)).toEqual([VIDEO, VIDEO]);
  // The "close" that follows is now ignored, but "timeout" is not among the blocked steps, so the
  // request still ends.
  shown[0]!.setLifeCycleLogAllCycle();
  advManager.onAdvLifeCycle(shown[0]!, 'close');
  passTime(31);
  expect(results(channel)).toEqual(['/c/openAdvResult 0 暂时无法播放广告，请稍后再试 -105']);

  open(VIDEO);
  // With no listener left, nobody takes the ad and it fails at once, with the channel's own code
  // 1004 in the message instead of -105.
  sdk.bus.removeListenersByType('/sdk/showVideoAdv');
  advManager.showNextAdv(shown.at(-1)!, '', { code: 1004 });
  expect(results(channel).at(-1)).toBe('/c/openAdvResult 0 暂时无法播放广告，请稍后再试 1004');
});

test.each([
  [12.5, ['81020,hub,12', '81017,hub', '81017,hub']],
  [600, ['81017,hub', '81017,hub']],
])('the channel is told of each video, and of the first one after %d seconds', (seconds, expected) => {
  const { open, shown, advManager, sdk } = startChannel();
  const notices: string[] = [];
  sdk.bus.addListener('/sdk/channelMegadataPost', 1, ({ data }) => notices.push(data.join()));
  passTime(seconds);
  open(VIDEO);
  // Ends the first request. While it was still waiting, the second would be refused and send no
  // notice.
  advManager.onAdvLifeCycle(shown[0]!, 'failed');
  open(VIDEO);
  expect(notices).toEqual(expected);
});
