import { beforeEach, expect, test, vi } from 'vitest';
import { MsgHandler } from '../../core/MsgHandler';
import { startServices } from '../testing';
import { AskedAd } from './AskedAd';
import { mgrAdv } from './mgrAdv';

const POINT = 'open_class_egg';
const paid: unknown[] = [];
const ask = (panel: string, params = '6000') => {
  const ad = new AskedAd(POINT, (words) => paid.push([panel, words]));
  ad.play(params);
  return ad;
};
const hear = (name: 'ADV_SHOW_SUC' | 'ADV_SHOW_FAIL', params = '6000') =>
  new MsgHandler().sendMsg(name, { advName: POINT, params });

beforeEach(() => {
  startServices({});
  vi.spyOn(mgrAdv, 'dispatchAdv').mockClear().mockReturnValue(true);
  paid.length = 0;
});

test('two entries that ask for the same point at once are each paid for their own ad', () => {
  ask('first', '6000');
  ask('second', '6001');
  for (const params of ['6001', '6000', '6000']) hear('ADV_SHOW_SUC', params);
  expect(paid).toEqual([
    ['second', '6001'],
    ['first', '6000'],
  ]);
});

test('a panel that is left and opened again while its ad is on its way is paid once', () => {
  const left = ask('left');
  left.dispose();
  const opened = ask('opened');
  hear('ADV_SHOW_SUC');
  expect([paid, opened.isPlaying]).toEqual([[['opened', '6000']], false]);
});

test('an ad that has failed pays when it is offered again, also after its panel has closed', () => {
  const early = ask('closed before', '6000');
  const late = ask('closed after', '6001');
  early.dispose();
  for (const params of ['6000', '6001']) hear('ADV_SHOW_FAIL', params);
  late.dispose();
  for (const params of ['6000', '6000', '6001', '6001']) hear('ADV_SHOW_SUC', params);
  expect(paid).toEqual([
    ['closed before', '6000'],
    ['closed after', '6001'],
  ]);
});

test('an ad that ends when nothing can be given any more makes the next wish free, once', () => {
  const wishes: unknown[] = [];
  let isTooLate = true;
  const ad = new AskedAd(POINT, (words) => {
    wishes.push(words);
    return !isTooLate;
  });
  ad.play('6000');
  hear('ADV_SHOW_SUC', '6000');
  isTooLate = false;
  const next = new AskedAd(POINT, (words) => wishes.push(words));
  for (const wish of ['6001', '6002']) next.play(wish);
  expect([wishes, vi.mocked(mgrAdv.dispatchAdv).mock.calls.map(([, words]) => words)]).toEqual([
    ['6000', '6001'],
    ['6000', '6002'],
  ]);
});
