/*
 * Checks the SDK's helpers for dates, versions, ids, Base64, recordings, timers, JSONP and
 * scripts, largely by tables of inputs and expected results. Timers run on time that passTime
 * moves on, and JSONP asks a server that the test starts itself. Mocks and settings are reset
 * after every test, so what one test puts into CVConfig does not reach the next.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { host } from '../../platform';
import { passTime, serverAnswers } from '../../platform/testing';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { startServer } from '../testing';
import { CVBase64 } from './CVBase64';
import { CVTimer } from './CVTimer';
import { compareVersion } from './compareVersion';
import { formatDate, isOneMonth } from './dates';
import { httpJsonp } from './http';
import { compressUuid, createRandomOrderId, decompressUuid } from './ids';
import { loadJs } from './loadJs';
import { recordVideoTimeLimit } from './recordVideoTimeLimit';

CVSDK.console.allowConsole = false;
afterEach(() => {
  vi.restoreAllMocks();
  CVConfig.init({});
});

// The time has 123 milliseconds, of which "SS" keeps the last two digits. In "H H" just the first
// H is replaced.
test.each([
  ['yyyy-MM-dd HH:mm:ss', '2024-03-07 09:05:03'],
  ['yy/M/d q', '24/3/7 1'],
  ['S', '123'],
  ['SS', '23'],
  ['H H', '9 H'],
])('the date pattern %s gives %s', (pattern, text) => {
  expect(formatDate(new Date(2024, 2, 7, 9, 5, 3, 123), pattern)).toBe(text);
});

test('the same month of another year is another month', () => {
  const at = (year: number, day: number) => new Date(year, 2, day).getTime() / 1000;
  expect([isOneMonth(at(2024, 1), at(2024, 31)), isOneMonth(at(2024, 1), at(2025, 1))]).toEqual([true, false]);
});

// Parts count as numbers, so 10 is above 9, and a missing part equals 0. "x" ties with 3, and "2b"
// with 2.
test.each([
  ['1.10', '1.9', 1],
  ['1.0', '1', 0],
  ['1', '1.0.1', -1],
  ['1.x.2', '1.3.2b', 0],
])('the version %s against %s is %d', (one, other, order) => {
  expect(compareVersion(one, other)).toBe(order);
});

test('ids are shortened without loss, and orders start with the time', () => {
  const uuid = '0a00fbff-00e0-4fff-8000-0123456789ab';
  // Two of the 32 digits stay as they are. The other 30 are 15 bytes, which become 20 signs
  // without padding, so the result has 22.
  expect(compressUuid(uuid)).toBe('0aAPv_AOBP_4AAASNFZ4mr');
  expect(decompressUuid(compressUuid(uuid))).toBe(uuid);
  expect(decompressUuid('too short')).toBe('too short');
  expect(createRandomOrderId()).toMatch(new RegExp(`^${host.now()}[^0ILOUVgloquv]{7}$`));
});

// The emoji is two surrogates in a string, and each is encoded by itself in 3 bytes: ED A0 BD and
// ED B8 80. Ordinary UTF-8 would have 4 bytes and another code.
test.each([
  ['仙子 é', '5LuZ5a2QIMOp'],
  ['😀', '7aC97biA'],
  ['a', 'YQ=='],
])('%s in Base64 is %s, and comes back from any alphabet', (text, code) => {
  const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_.'].reverse().join('');
  expect(CVBase64.encode(text)).toBe(code);
  expect(CVBase64.decode(`${code}\n`)).toBe(text);
  expect(CVBase64.decode(CVBase64.encode(text, alphabet), alphabet)).toBe(text);
});

test('Base64 for addresses contains no "+" and no "/"', () => {
  // Plain Base64 gives "Pj4+Pz8/" for the first half. The second half shows that later occurrences
  // are replaced too.
  expect(CVBase64.encodeForUrl('>>>???>>>???')).toBe('Pj4-Pz8*Pj4-Pz8*');
  expect(CVBase64.decodeForUrl('Pj4-Pz8*Pj4-Pz8*')).toBe('>>>???>>>???');
});

test.each([
  ['2', 10, '录屏时间少于15秒'],
  [7, 10, ''],
  [7, 400, '录屏时间大于300秒'],
])('a recording for the card type %j of %d seconds: %s', (cardType, seconds, msg) => {
  expect(recordVideoTimeLimit(cardType, seconds)).toEqual({ isConform: msg === '', msg });
});

// The second start counts from 1 again, and stop comes before its call at 4 seconds.
test('a timer calls as often as it was told to, even if its callback throws, and can be restarted', () => {
  const calls: string[] = [];
  const timer = new CVTimer(2, 2, ({ count, usedTime }) => {
    calls.push(`${count} at ${usedTime}`);
    throw new Error();
  });
  timer.start();
  passTime(10);
  expect(timer.isRunning()).toBe(false);
  timer.start();
  passTime(2);
  timer.stop();
  passTime(10);
  expect(calls).toEqual(['1 at 2', '2 at 4', '1 at 2']);
});

test.each([
  ['NAME({"a":")"});', { a: ')' }],
  ['other({"a":1})', 'failed'],
  ['NAME(globalThis.hacked = 1)', 'failed'],
])('the JSONP answer %s gives %j', async (answer, outcome) => {
  const asked: (string | null)[] = [];
  const address = await startServer((response, { searchParams }) => {
    // A parameter that is null is left out of the address, so the server finds none instead of the
    // text "null".
    asked.push(searchParams.get('q'), searchParams.get('none'));
    response.end(answer.replace('NAME', searchParams.get('callback') ?? ''));
  });
  const outcomes: unknown[] = [];
  const tell = { success: (value: unknown) => outcomes.push(value), fail: () => outcomes.push('failed') };
  httpJsonp(address, { q: 'a&b', none: null }, tell);
  await serverAnswers();
  expect(outcomes).toEqual([outcome]);
  expect(asked).toEqual(['a&b', null]);
});

// An address from the settings must match as a whole, so other.js is refused although its host is
// known. The origin of the blob address is that of the page, and just the check of the protocol
// refuses it.
test.each([
  ['libs/channel.js', true],
  ['http://localhost/a.js', true],
  ['https://channel.test/sdk.js', true],
  ['https://channel.test/other.js', false],
  ['https://online.test/sdk.js', false],
  ['//localhost.evil.test/a.js', false],
  ['data:text/javascript,1', false],
  ['blob:http://localhost/1', false],
])('the script %s is run: %s', (url, isRun) => {
  CVConfig.init({ s_sdk_script: 'https://channel.test/sdk.js' });
  // This value arrives as an online parameter, which getBuildConfig does not return, so it allows
  // no script.
  CVConfig.updateValueByCop({ s_sdk_script: 'https://online.test/sdk.js' });
  vi.spyOn(host, 'loadScript').mockImplementation((_url, _isCrossOrigin, done) => done(true));
  const done = vi.fn();
  loadJs(url, done);
  expect(done.mock.calls).toEqual([[isRun]]);
});
