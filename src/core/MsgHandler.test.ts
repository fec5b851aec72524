/*
 * Checks the order, errors, stopping and owners of message sets on the shared bus. Messages arrive
 * synchronously, so a test can compare `calls` right after a send. The bus outlives a test, so a
 * set that is still listening at the end would also answer the sends of later tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from './_G';
import { _mgrBase } from './_mgrBase';
import { Logger } from './Logger';
import { MsgHandler } from './MsgHandler';

const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
let calls: unknown[] = [];
beforeEach(() => {
  calls = [];
  reports.mockClear();
});

/** A set that notes what arrives under one message. */
function listen(name: 'SYS_SHOW' | 'SYS_HIDE', tag: string, more?: () => void) {
  const set = new MsgHandler();
  const handle = () => {
    calls.push(tag);
    more?.();
  };
  set.registerMsg({ [name]: handle });
  return set;
}

test('an error in a handler ends only that send, and is reported', () => {
  let broken = true;
  const sets = [
    listen('SYS_SHOW', 'a'),
    listen('SYS_SHOW', 'b', () => {
      if (broken) throw new Error('b');
    }),
    listen('SYS_SHOW', 'c'),
  ];
  // `b` throws, so `c` gets nothing this time. The error is caught around the whole send, so the
  // listeners stay attached.
  _G.sendMsg('SYS_SHOW');
  expect(calls).toEqual(['a', 'b']);
  expect(reports.mock.calls.map(([location]) => location)).toEqual(['MsgHandler.sendMsg:SYS_SHOW']);
  broken = false;
  _G.sendMsg('SYS_SHOW');
  expect(calls).toEqual(['a', 'b', 'a', 'b', 'c']);
  for (const set of sets) set.stopProcMsg();
});

test('handlers added during a send wait for the next one, stopped ones are skipped, sends inside go first', () => {
  const added: MsgHandler[] = [];
  const first = listen('SYS_SHOW', 'first', () => {
    if (added.length > 0) return;
    added.push(listen('SYS_SHOW', 'added'));
    // `stopped` is declared further down. That works because this body first runs during the send.
    stopped.stopProcMsg();
    _G.sendMsg('SYS_HIDE');
  });
  const stopped = listen('SYS_SHOW', 'stopped');
  const last = listen('SYS_SHOW', 'last');
  const inner = listen('SYS_HIDE', 'inner');
  _G.sendMsg('SYS_SHOW');
  expect(calls).toEqual(['first', 'inner', 'last']);
  _G.sendMsg('SYS_SHOW');
  expect(calls.slice(3)).toEqual(['first', 'last', 'added']);
  for (const set of [first, last, inner, ...added]) set.stopProcMsg();
});

test("the first message after the owner's end silences its whole set", () => {
  const owner = { destroyed: false };
  const set = new MsgHandler();
  set.registerMsg({ SYS_SHOW: () => calls.push('show'), SYS_HIDE: () => calls.push('hide') }, owner);
  _G.sendMsg('SYS_SHOW');
  owner.destroyed = true;
  _G.sendMsg('SYS_SHOW');
  // The flag goes back so that `SYS_HIDE` would be handled if its listener were still attached.
  owner.destroyed = false;
  _G.sendMsg('SYS_HIDE');
  expect(calls).toEqual(['show']);
});

test('a list arrives as its first element unless it is sent whole', () => {
  const set = new MsgHandler();
  set.registerMsg({ TALK_SHOW_BTN: (value) => calls.push(value) });
  const buttons: [{ btnText: string; cmd: string }, { btnText: string; cmd: string }] = [
    { btnText: 'yes', cmd: '1' },
    { btnText: 'no', cmd: '2' },
  ];
  // `sendMsg` unwraps one level, so the outer list is lost and `buttons` arrives whole.
  _G.sendMsg('TALK_SHOW_BTN', [buttons]);
  set.sendMsgWithArray('TALK_SHOW_BTN', buttons);
  expect(calls).toEqual([buttons, buttons]);
  set.stopProcMsg();
});

test('a name that is registered again takes over after a stop', () => {
  const set = new MsgHandler();
  set.registerMsg({ SYS_SHOW: () => calls.push('old') });
  // The name is still in `started`, so the old listener stays on the bus until the stop empties
  // that map.
  set.registerListeners({ SYS_SHOW: () => calls.push('new') });
  _G.sendMsg('SYS_SHOW');
  set.stopProcMsg();
  _G.sendMsg('SYS_SHOW');
  set.startProcMsg();
  _G.sendMsg('SYS_SHOW');
  expect(calls).toEqual(['old', 'new']);
  set.stopProcMsg();
});

test('each manager has its own handlers', () => {
  class mgrOne extends _mgrBase {}
  class mgrOther extends _mgrBase {}
  // The set is stored on the class that registers, not on `_mgrBase`. With a shared set, stopping
  // `mgrOne` would silence `mgrOther` too.
  mgrOne.registerMsg({ SYS_SHOW: () => calls.push('one') });
  mgrOther.registerMsg({ SYS_SHOW: () => calls.push('other') });
  mgrOne.stopProcMsg();
  _G.sendMsg('SYS_SHOW');
  mgrOther.stopProcMsg();
  expect(calls).toEqual(['other']);
});
