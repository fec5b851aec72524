/*
 * Plays ads through AskedAd and mgrAdv while the test takes the part of the channel. A test asks
 * for ads in the name of a panel, answers the requests by their number with say, and compares what
 * the askers were told. The requests pile up in open and the outcomes in told, both of which are
 * emptied before every test. Moving time on by 121 seconds makes an unanswered ad count as failed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { Label, Sprite } from '../../platform';
import { step } from '../../platform/testing';
import { RewardTick } from '../../ui/widgets/RewardTick';
import { answer, asked, hear, heard, startServices } from '../testing';
import { AskedAd } from './AskedAd';
import { mgrAdv } from './mgrAdv';

const POINT = 'open_class_egg';
/** What each asker has heard: its name, the params of its ad, and whether the ad was watched. */
const told: [panel: string, params: string | null, outcome: string][] = [];
/** Requests that the channel has not answered yet. */
let open: { userData?: string }[] = [];

/**
 * The callback for a watched ad returns false if it is too late, which AskedAd takes as nothing
 * given. Otherwise it notes the outcome and returns undefined, which counts as paid.
 */
function askerOf(panel: string, isTooLate = () => false) {
  const tell = (outcome: string) => (params: string | null) => void told.push([panel, params, outcome]);
  return new AskedAd(POINT, (params) => (isTooLate() ? false : tell('watched')(params)), tell('failed'));
}
function ask(panel: string, params = '6000') {
  const ad = askerOf(panel);
  ad.play(params);
  return ad;
}
/**
 * Reading asked() empties it, so its requests are gathered in open. This keeps the number of a
 * request the same throughout a test.
 */
const requests = () => {
  open.push(...asked().map(({ data }) => data));
  return open;
};
/** The channel answers its n-th request. */
const say = (index: number, code: 0 | 1) =>
  answer('/c/openAdvResult', { code, msg: '', userData: requests()[index]!.userData });

beforeEach(() => {
  // Nobody is waiting for the ads of the last test any more.
  step(121);
  const row = { advName: POINT, advType: 'video', advId: '4', defaultRate: 100, copKey: '', copCountKey: '' };
  startServices({ adv_db: { [POINT]: row } });
  mgrAdv.onload();
  // Drops what the start of the services has sent, so that the first ad of a test has the number
  // 0.
  asked();
  open = [];
  told.length = 0;
});

test('each ad pays whoever has asked for it, once, in whatever order the answers come', () => {
  ask('first', '6000');
  ask('second', '6001');
  // Both requests are answered twice, the later one first. The repeated answers must not pay
  // again.
  for (const index of [1, 0, 0, 1]) say(index, 1);
  expect(told).toEqual([
    ['second', '6001', 'watched'],
    ['first', '6000', 'watched'],
  ]);
});

test('two buttons with the same params each have their own ad', () => {
  const first = ask('first');
  ask('second');
  say(0, 0);
  // The new request gets the number 2, although the ad of the second button has the same params
  // and is still open. Sharing that ad would leave one of the two unpaid.
  first.play('6000');
  expect(requests()).toHaveLength(3);
  for (const index of [1, 2]) say(index, 1);
  expect(told.map(([panel, , outcome]) => `${panel} ${outcome}`)).toEqual([
    'first failed',
    'second watched',
    'first watched',
  ]);
});

test('an ad that has failed can be requested again while another one of its point is loading', () => {
  const ad = askerOf('list');
  ad.play('6000');
  say(0, 0);
  ad.play('6001');
  // The first ad for 6000 has failed, so this is a new request beside the one for 6001. The same
  // tap once more adds none, which makes 3 requests.
  ad.play('6000');
  ad.play('6000');
  expect([requests().length, ad.isPlaying]).toEqual([3, true]);
});

test('a panel that is closed and reopened while its ad is playing is paid once', () => {
  ask('left').dispose();
  // The new panel takes over the request of the closed one instead of sending its own, so the one
  // answer pays the new panel alone.
  const opened = ask('opened');
  expect(requests()).toHaveLength(1);
  say(0, 1);
  expect([told, opened.isPlaying]).toEqual([[['opened', '6000', 'watched']], false]);
});

test('a player who has left is told about her ad, whether it was watched, failed or never answered', () => {
  for (const params of ['6000', '6001', '6002']) ask('left', params).dispose();
  say(0, 1);
  say(1, 0);
  step(121);
  // By then she has watched the ad.
  say(2, 1);
  // The last ad is reported twice: as failed when the wait ends, and as watched when the answer
  // comes after all. A failed callback must therefore not rule out a later payment.
  expect(told).toEqual([
    ['left', '6000', 'watched'],
    ['left', '6001', 'failed'],
    ['left', '6002', 'failed'],
    ['left', '6002', 'watched'],
  ]);
});

test('an ad that is offered again is still the same wish, until the player declines', () => {
  db.cop.b_ad_video_replay_prompt = 1;
  const questions: Record<'confirm' | 'cancel' | 'gone', () => void>[] = [];
  registry.mgrAlert = partly({ alertText() {}, alertDialog: (question) => questions.push(question as never) });
  const ad = ask('panel');
  say(0, 0);
  questions[0]!.confirm();
  // The dialog also reports that it is gone after a button was pressed. After OK this must not
  // count as declining, and after cancel it must not report the failure a second time.
  questions[0]!.gone();
  expect([told, ad.isPlaying]).toEqual([[], true]);
  say(1, 0);
  questions[1]!.cancel();
  questions[1]!.gone();
  expect([told.splice(0), ad.isPlaying]).toEqual([[['panel', '6000', 'failed']], false]);

  ad.play('6001');
  say(2, 0);
  // The same request is first reported as failed and then as watched. It pays while the question
  // is still open, so the OK that follows must not start a fourth ad.
  say(2, 1);
  questions[2]!.confirm();
  expect([told, ad.isPlaying, requests().length]).toEqual([[['panel', '6001', 'watched']], false, 3]);
});

test('an ad that ends when nothing can be given any more makes the next one free, even where no ad is offered', () => {
  hear('UI_SHOW_TIP');
  let isTooLate = true;
  const ad = askerOf('panel', () => isTooLate);
  ad.play('6000');
  say(0, 1);
  expect(heard).toHaveLength(1);
  // The channel has no videos left, which would close the point. getActive looks at the free
  // wishes first, so the point is still offered.
  answer('/c/advValidCountResult', { video: false });
  expect(mgrAdv.offer(POINT)).toBe(true);
  // It is still too late, so this try gives nothing and must not use up the free wish. The next
  // one does, and after it the point is closed.
  ad.play('6001');
  isTooLate = false;
  ad.play('6002');
  expect([told, mgrAdv.offer(POINT)]).toEqual([[['panel', '6002', 'watched']], false]);
  expect(requests()).toHaveLength(1);
  // The kinds of ads are static state that can outlive a test, so videos are switched on again.
  answer('/c/advValidCountResult', { video: true });
});

test('a button whose ad is refused at the tap says so', () => {
  const alertText = vi.fn();
  registry.mgrAlert = partly({ alertText });
  // With skipCheck false, play asks checkActive, which refuses once here. The second tap gets
  // through and shows no further message.
  vi.spyOn(mgrAdv, 'checkActive').mockReturnValueOnce(false);
  const ad = askerOf('panel');
  expect([ad.play('6000', false), alertText.mock.calls.length, requests().length]).toEqual([false, 1, 0]);
  expect([ad.play('6000', false), alertText.mock.calls.length, requests().length]).toEqual([true, 1, 1]);
});

test('a player whose OK leads to an ad gets on with the next OK if the ad fails, or if there is none', () => {
  const ad = askerOf('panel');
  const tick = new RewardTick(ad, new Sprite(), new Label());
  // toggle would also take the tick away, so it is called just when the tick is not set.
  const tickForVideo = () => tick.wantsVideo || tick.toggle();
  tickForVideo();
  ad.play('6000');
  expect(tick.wantsVideo).toBe(true);
  say(0, 0);
  expect(tick.wantsVideo).toBe(false);
  tickForVideo();
  vi.spyOn(mgrAdv, 'checkActive').mockReturnValueOnce(false);
  ad.play('6000', false);
  expect(tick.wantsVideo).toBe(false);
});

test('a question closes when its own ad has paid, but not for the ad of another entry', () => {
  const ad = askerOf('list');
  const close = vi.fn();
  ad.with('6000').closeWhenPaid({ close });
  // The index serves twice: as the number of the request, and as how often the question should
  // have closed by then, 0 after 6001 and 1 after 6000.
  for (const [index, params] of ['6001', '6000'].entries()) {
    ad.play(params);
    say(index, 1);
    expect(close).toHaveBeenCalledTimes(index);
  }
});

test('a player who has asked again because no answer came gets the thing once, and then another ad for free', () => {
  hear('UI_SHOW_TIP');
  const ad = askerOf('panel');
  ad.play('6000');
  step(121);
  ad.play('6000');
  expect(told.splice(0)).toEqual([['panel', '6000', 'failed']]);
  // Both requests were for one wish. One answer pays it, and the other adds a free wish through
  // onSecondAd.
  for (const index of [0, 1]) say(index, 1);
  expect([told, mgrAdv.freeWishes(POINT)]).toEqual([[['panel', '6000', 'watched']], 1]);
});

test('the same holds if the channel has already left her without an answer before', () => {
  hear('UI_SHOW_TIP');
  const ad = askerOf('panel');
  const waitInVain = () => {
    ad.play('6000');
    step(121);
    ad.play('6000');
  };
  waitInVain();
  // Request 0 never gets an answer. This leftover must not be mistaken for a part of the next
  // wish, whose requests are 2 and 3.
  say(1, 1);
  waitInVain();
  told.length = 0;
  for (const index of [2, 3]) say(index, 1);
  expect([told, mgrAdv.freeWishes(POINT)]).toEqual([[['panel', '6000', 'watched']], 1]);
});
