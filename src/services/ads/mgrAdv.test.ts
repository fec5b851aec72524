/*
 * Drives the ad manager against a simulated channel. `start` builds one video and one
 * interstitial, `dispatchAdv` sends a request, `asked` reads what was sent, and `answer` replies
 * as the channel would. The results arrive as messages, which `hear` collects in `heard`. Reading
 * with `asked` also empties its list, so the order of reads matters. Time passes only through
 * `wait` and `step`, which lets the tests cross pauses and time limits exactly.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { AdPoint } from '../../contracts/ads';
import { mgrSound } from '../../core/sound/mgrSound';
import { Mathf } from '../../core/tools/Mathf';
import type { db } from '../../data/tables/db';
import { wait } from '../../data/testing';
import { sound } from '../../platform';
import { step } from '../../platform/testing';
import type { AdvRow } from '../../tables/ads';
import { mgrSdk } from '../channel/mgrSdk';
import { answer, asked, hear, heard, startServices } from '../testing';
import { mgrAdv } from './mgrAdv';

const VIDEO: AdPoint = 'shop_item';
const INTERSTITIAL: AdPoint = 'more_award';

/** A video and an interstitial with default values, except for these fields. */
function start(row: Partial<AdvRow> = {}, parameters: Partial<typeof db.cop> = {}) {
  // The defaults leave a point open without a pause or a daily limit. The given fields come last
  // and apply to both points, so a pause set for the video also holds for the interstitial.
  const point = (advName: AdPoint, advType: AdvRow['advType']): AdvRow => ({
    advName,
    advType,
    advId: advType,
    tag: '',
    defaultRate: 100,
    pauseSound: false,
    copKey: '',
    copIndex: -1,
    copCdKey: '',
    copCdIndex: -1,
    copCountKey: '',
    copCountIndex: -1,
    ...row,
  });
  const adv_db = { [VIDEO]: point(VIDEO, 'video'), [INTERSTITIAL]: point(INTERSTITIAL, 'interstitial') };
  // Makes `b_more_game_box` read entry 0 of the list `some_function`, which the test of the box
  // sets to 1.
  const sub_cop = { b_more_game_box: { subCopKey: 'b_more_game_box', copKey: 'some_function', idx: 0 } };
  startServices({ adv_db, sub_cop }, parameters);
  mgrAdv.onload();
  mgrSdk.onload();
  mgrAdv.hotfixCop();
  // Drops whatever was sent while starting, so that a test sees its own requests only.
  asked();
}
/** The channel answers the last request. */
function finish(code: number | string, msg = '') {
  // Returns the note unchanged, including the request's number. This also empties the list, so a
  // request must have been sent since the last read.
  const { userData } = asked().at(-1)!.data;
  answer('/c/openAdvResult', { code, msg, userData });
}

beforeEach(() => start());

describe('an ad point is open', () => {
  // Index 1 is the second entry: in [0, 100] it gives 100 and beats the row's 0, while [0] has no
  // such entry and the row decides.
  const inList = { copKey: 'ad_video_ratios', copIndex: 1 };
  test.each([
    ['by its row', {}, {}, true],
    ['not with a chance of 0', { defaultRate: 0 }, {}, false],
    ['by its index in the list', { ...inList, defaultRate: 0 }, { ad_video_ratios: [0, 100] }, true],
    ['not with a 0 there', inList, { ad_video_ratios: [100, 0] }, false],
    ['by its row if the list is too short', inList, { ad_video_ratios: [0] }, true],
  ])('%s', (_, row, parameters, isOpen) => {
    start(row, parameters);
    expect([mgrAdv.getActive(VIDEO), mgrAdv.checkActive(VIDEO)]).toEqual([isOpen, isOpen]);
  });

  test('as often as its chance says', () => {
    start({ defaultRate: 30 });
    // The draws are fixed at 30 and 31 against a chance of 30, so a draw equal to the chance still
    // opens the point.
    const draw = vi.spyOn(Mathf, 'random').mockReturnValueOnce(30).mockReturnValueOnce(31);
    expect([mgrAdv.checkActive(VIDEO), mgrAdv.checkActive(VIDEO)]).toEqual([true, false]);
    draw.mockRestore();
  });
  test('again after its pause, or after new parameters; only checking starts no pause', () => {
    start({ copCdKey: 'ad_video_cds', copCdIndex: 0 }, { ad_video_cds: [20] });
    const check = () => mgrAdv.checkActive(VIDEO);
    // `getActive` leaves the pause alone, the first check passes and starts it, and the second
    // falls within its 20 seconds.
    expect([mgrAdv.getActive(VIDEO), check(), check()]).toEqual([true, true, false]);
    wait(21);
    expect([check(), check()]).toEqual([true, false]);
    // New parameters end the pause that the check above has just started.
    mgrAdv.hotfixCop();
    expect(check()).toBe(true);
  });
  test('this many times a day', () => {
    start({ copCountKey: 'ad_video_counts', copCountIndex: 0 }, { ad_video_counts: [2] });
    for (const isLeft of [true, true, false]) {
      expect(mgrAdv.getActive(VIDEO)).toBe(isLeft);
      // Skipping the check lets the third ad through although none is left, so the count goes from
      // 2 to -1.
      mgrAdv.dispatchAdv(VIDEO, 'coin', true);
      // The code may also arrive as text.
      finish('1');
    }
    expect(mgrAdv.getLeftCount(VIDEO)).toBe(-1);
    mgrAdv.beginDay();
    expect(mgrAdv.getLeftCount(VIDEO)).toBe(2);
    mgrAdv.dispatchAdv(VIDEO);
    finish(1);
    // Resetting the other point must leave this one at 2 - 1 = 1.
    mgrAdv.resetCount(INTERSTITIAL);
    expect(mgrAdv.getLeftCount(VIDEO)).toBe(1);
    mgrAdv.resetCount(VIDEO);
    expect(mgrAdv.getLeftCount(VIDEO)).toBe(2);
  });
  test('as long as the channel has ads of its kind', () => {
    hear('SDK_COP_CHANGED');
    answer('/c/advValidCountResult', { video: false, interstitial: true });
    expect([mgrAdv.getActive(VIDEO), mgrAdv.getActive(INTERSTITIAL), heard.length]).toEqual([false, true, 1]);
    // An empty answer changes no kind, so the video stays closed, but the message is still sent a
    // second time.
    answer('/c/advValidCountResult', {});
    expect([mgrAdv.getActive(VIDEO), mgrAdv.getActive(INTERSTITIAL), heard.length]).toEqual([false, true, 2]);
    // Opens both kinds again before the next test.
    answer('/c/advValidCountResult', { video: true, interstitial: true });
  });
});

test('a 0 among the counts is no limit', () => {
  start({ copCountKey: 'ad_video_counts', copCountIndex: 0 }, { ad_video_counts: [0] });
  expect(mgrAdv.getMaxCount(VIDEO)).toBe(10000);
});

describe('a video', () => {
  // Takes the messages out of `heard`, so each call returns only what has come since the last one.
  const names = () => heard.splice(0).map(([name]) => name);
  beforeEach(() => {
    start({ pauseSound: true });
    hear('ADV_SHOW_SUC', 'ADV_SHOW_FAIL', 'ADV_CLICK_SUC', 'UI_SHOW_TIP');
  });

  test('returns the params that its feature sent', () => {
    expect(mgrAdv.dispatchAdv(VIDEO, 'coin', true)).toBe(true);
    const { cmd, data } = asked()[0]!;
    expect([cmd, data.advId]).toEqual(['/c/openAdv', 'video']);
    // A click does not end the request, so the result after it still finds its ad.
    answer('/c/clickAdvResult', { code: 1, userData: data.userData });
    answer('/c/openAdvResult', { code: 1, userData: data.userData });
    const result = { advName: VIDEO, params: 'coin' };
    // The click passes on the whole note, number included, so only the named fields are compared.
    expect(heard).toMatchObject([
      ['ADV_CLICK_SUC', result],
      ['ADV_SHOW_SUC', result],
    ]);
  });
  test('is requested once by two taps, and again after it has failed', () => {
    // The second tap also returns true, because it joins the video that is still open.
    for (let tap = 0; tap < 2; tap++) expect(mgrAdv.dispatchAdv(VIDEO, 'coin', true)).toBe(true);
    const requests = asked();
    expect(requests).toHaveLength(1);
    // A failed request can no longer be joined, so the next tap sends a new one.
    answer('/c/openAdvResult', { code: 0, userData: requests[0]!.data.userData });
    mgrAdv.dispatchAdv(VIDEO, 'coin', true);
    finish(1);
    expect(names()).toContain('ADV_SHOW_SUC');
  });
  test('silences the game, also if the player has only switched its music off, and says why it has failed', () => {
    mgrSound.musicEnabled = false;
    mgrAdv.dispatchAdv(VIDEO, null, true);
    expect(sound.soundVolume).toBe(0);
    finish(0, '没有广告');
    // After the ad the sound is back at 1, while the music stays at 0 because the player has
    // switched it off.
    expect([sound.musicVolume, sound.soundVolume, names()]).toEqual([0, 1, ['ADV_SHOW_FAIL', 'UI_SHOW_TIP']]);
    mgrSound.musicEnabled = true;
  });
  test('has failed if the channel never answers; a late answer still counts', () => {
    mgrAdv.dispatchAdv(VIDEO, null, true);
    // The limit is 120 seconds: nothing has happened after 119, and the failure comes by 121.
    step(119);
    expect(names()).toEqual([]);
    step(2);
    expect([sound.musicVolume, names()]).toEqual([1, ['ADV_SHOW_FAIL', 'UI_SHOW_TIP']]);
    // The failed request is still kept, so this answer finds it and counts.
    finish(1);
    step(121);
    expect(names()).toEqual(['ADV_SHOW_SUC']);
  });
  test('is paid once, however often the channel reports, and also if it was watched after it had failed', () => {
    const ask = () => {
      mgrAdv.dispatchAdv(VIDEO, 'coin', true);
      return asked()[0]!.data.userData;
    };
    const say = (userData: unknown, codes: number[]) => {
      for (const code of codes) answer('/c/openAdvResult', { code, userData });
      return names();
    };
    const first = ask();
    // The first success removes the request, so the second success and the failure find nobody.
    expect(say(first, [1, 1, 0])).toEqual(['ADV_SHOW_SUC']);
    const second = ask();
    // Both requests have the same params. The number keeps late reports about the first from
    // paying the second.
    expect(say(first, [1, 0])).toEqual([]);
    // A repeated failure is ignored because the request is no longer open. The success after it
    // pays, and its repeat finds nothing. Without a `msg` there is no tip.
    expect(say(second, [0, 0, 1, 1])).toEqual(['ADV_SHOW_FAIL', 'ADV_SHOW_SUC']);
  });
  test('is recognised by its params if the channel does not return its number', () => {
    mgrAdv.dispatchAdv(VIDEO, 'coin', true);
    // Without a number, the newest request with equal params is taken. It is gone after the first
    // answer, so the second pays nothing.
    const userData = JSON.stringify({ advName: VIDEO, params: 'coin' });
    for (const code of [1, 1]) answer('/c/openAdvResult', { code, userData });
    expect(names()).toEqual(['ADV_SHOW_SUC']);
  });
  test('is not requested for players who have paid for a game without ads, but still counts', () => {
    mgrAdv.setNoAds();
    mgrAdv.dispatchAdv(VIDEO, null, true);
    expect([asked(), names()]).toEqual([[], []]);
    // The ad counts as watched after 0.1 seconds, without any command to the channel.
    step(0.15);
    expect(names()).toEqual(['ADV_SHOW_SUC']);
  });
});

test('the box of games opens instead of a refused interstitial, but not too often', () => {
  // The interstitial pauses for 1000 seconds, so it is still refused at both later steps, 1 and 61
  // seconds after its request. The box has its own pause of 60.
  start(
    { copCdKey: 'ad_video_cds', copCdIndex: 0 },
    {
      isSupportChannelMoreGameBox: true,
      some_function: [1],
      more_game_box_ratio: 100,
      more_game_box_cd: 60,
      ad_video_cds: [1000],
    },
  );
  const ask = () => {
    mgrAdv.dispatchAdv(INTERSTITIAL);
    return asked().map(({ cmd }) => cmd);
  };
  wait(1000);
  expect(ask()).toEqual(['/c/openAdv']);
  wait(1);
  // The first refusal opens the box. The second comes within the box's pause, so nothing at all is
  // sent.
  expect([ask(), ask()]).toEqual([['/c/openChannelMoreGameBox'], []]);
  wait(60);
  expect(ask()).toEqual(['/c/openChannelMoreGameBox']);
});
