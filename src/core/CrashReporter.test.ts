/*
 * Checks crash reporting from the call to the packed pieces, and how much the logger prints at
 * each level. Console output is captured in `printed` and delivered pieces in `sent`; both start
 * empty for each test. Reports are unpacked again before they are checked, so the assertions
 * depend on field order, not on names.
 */
import { beforeEach, expect, test } from 'vitest';
import { fromBase64, fromUtf8, host, unzip } from '../platform';
import { _G } from './_G';
import { CrashReporter } from './CrashReporter';
import { Logger } from './Logger';
import { partly } from './partly';
import { registry } from './registry';

registry._G = _G;
let sent: string[][] = [];
let printed: unknown[] = [];
beforeEach(() => {
  sent = [];
  printed = [];
  registry.db = partly({ cop: partly({ isDebugMode: false }) });
  for (const level of ['log', 'warn', 'error'] as const) host.console[level] = (...values) => printed.push(...values);
});
/** A reporter whose reports arrive in `sent`. */
function makeReporter() {
  const reporter = new CrashReporter();
  reporter.setReportHandler((pieces) => sent.push(pieces));
  return reporter;
}
/**
 * Reverses `pack`. The result is a bare array: indexes 0 to 7 hold the crash fields, with the
 * stack at 4, and the device fields follow if they were kept.
 */
const read = (pieces: string[]): string[] => JSON.parse(fromUtf8(unzip(fromBase64(pieces.join(''))!)!));
/** Text that compression cannot shorten. */
const noise = (length: number) => Array.from({ length }, () => Math.random().toString(36)[2] ?? '0').join('');

test('errors of the start are sent once there is a way, each only once', () => {
  const reporter = new CrashReporter();
  reporter.manualReport('start', 'broken', 'at start');
  reporter.manualReport('start', 'broken', 'at start');
  expect(printed.filter((line) => `${line}`.startsWith('CrashReport.onError:'))).toHaveLength(2);
  // The hook must be set before the handler, because setting the handler uploads the waiting
  // crashes at once and the player is read then.
  reporter.setDataHook(() => ({ uid: '7', channelName: 'demo', gameVersion: 'v1' }));
  reporter.setReportHandler((pieces) => sent.push(pieces));
  // The missing stack makes no difference: duplicates are recognised by message plus location.
  reporter.manualReport('start', 'broken');
  expect(sent.map((pieces) => read(pieces).slice(0, 8))).toEqual([
    ['7', 'demo', 'v1', 'broken', 'at start', 'start', '0', '0'],
  ]);
});

// The short report keeps 8 crash and 4 device fields. In the long one, 600 + 1000 random
// characters still exceed 1250 once packed, so the stack is dropped entirely.
test.each([
  { title: 'short', stack: noise(300), fields: 12, stackLength: 300 },
  { title: 'long', message: noise(600), stack: noise(1024), fields: 8, stackLength: 0 },
])('a $title report fits into five pieces of 250', ({ message = 'm', stack, fields, stackLength }) => {
  makeReporter().manualReport('place', message, stack);
  const [pieces] = sent;
  expect(pieces!.length).toBeLessThanOrEqual(5);
  expect(pieces!.slice(0, -1).every((piece) => piece.length === 250)).toBe(true);
  expect(read(pieces!)).toHaveLength(fields);
  expect(read(pieces!)[4]).toHaveLength(stackLength);
});

test("nothing is sent in a developers' build, nor what stays too long", () => {
  const reporter = makeReporter();
  // Reductions never shorten the message, so no attempt fits.
  reporter.manualReport('place', noise(3000));
  registry.db.cop.isDebugMode = true;
  reporter.manualReport('place', 'm');
  expect(sent).toEqual([]);
  expect(printed).toEqual(expect.arrayContaining(['上传数据超长', '开发模式不需要上报数据']));
});

test('the log is as loud as its level', () => {
  const heard = [-1, 0, 1, 2, 3].map((level) => {
    printed = [];
    Logger.logLevel = level;
    for (const name of ['error', 'warn', 'log', 'logForever'] as const) Logger[name](name);
    return printed.length;
  });
  expect(heard).toEqual([0, 1, 2, 3, 4]);
});
