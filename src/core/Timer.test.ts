/*
 * Checks delayed calls and loops against a simulated clock, then how the game's clock follows a
 * device clock that jumps. The clock's state is static and carries over between tests, so those
 * that read it call `initTime` first and compare with the value they start from.
 */
import { expect, test, vi } from 'vitest';
import { moveClock, passTime, step } from '../platform/testing';
import { Logger } from './Logger';
import { Timer, timeAfterPause } from './Timer';
import { DAY, HOUR, YEAR } from './tools/seconds';

test('a delayed call comes once, after its time', () => {
  const call = vi.fn();
  const timer = Timer.callLater(1.5, call);
  step(1.4);
  expect(call).not.toHaveBeenCalled();
  step(0.2);
  // The platform's timer is a loop even for a single call. This longer step shows that `fire`
  // cleared it.
  step(3);
  expect(call.mock.calls).toEqual([[timer]]);
  expect([timer.isDone, timer.isRunning]).toEqual([true, false]);
});

test('a loop continues until its call stops it', () => {
  const loop = Timer.callLoop(1, (timer) => {
    // `count` is raised before the call, so the third call already reads 3.
    if (timer.count === 3) timer.stop();
  });
  step(10);
  expect(loop.count).toBe(3);
});

test('nothing is called for a destroyed owner', () => {
  const owner = { destroyed: false };
  const call = vi.fn();
  const timer = Timer.callLoopFrame(1, call, owner);
  step(0);
  // Nothing is cleared at this moment. The next frame's `fire` sees the flag and stops the timer
  // without calling.
  owner.destroyed = true;
  step(0);
  step(0);
  expect([call.mock.calls.length, timer.isRunning]).toEqual([1, false]);
});

test('a loop outlives the errors of its call, and each is reported', () => {
  const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
  const loop = Timer.callLoop(1, () => {
    throw new Error('again');
  });
  step(3.1);
  loop.stop();
  expect(reports.mock.calls.map(([location]) => location)).toEqual(Array(3).fill('Timer._onSpan:'));
  reports.mockRestore();
});

test('a restart resets the span and the count', () => {
  const call = vi.fn();
  const timer = Timer.callLater(1, call);
  step(0.8);
  timer.start();
  // 1.6 seconds have passed since the first start, but only 0.8 since the restart. The next step
  // makes it 1.1, which exceeds the span.
  step(0.8);
  expect(call).not.toHaveBeenCalled();
  step(0.3);
  expect(call).toHaveBeenCalledOnce();
});

test('the clock stands still within a frame and includes the time away', () => {
  Timer.initTime();
  const start = Timer.time;
  passTime(100);
  // `time` keeps the last reading, while `now` adds the running time since then.
  expect([Timer.time, Math.round(Timer.now - start)]).toEqual([start, 100]);
  Timer.updateTime();
  Timer.setTimeOffset(86400);
  expect(Timer.time - Timer.now).toBeCloseTo(86400);
  Timer.setTimeOffset(0);
});

test.each([
  // before: how far the game's clock was ahead; device: how far the device's clock has moved; passed: how far the
  // game's clock moves
  { what: 'a night', before: 0, device: 14 * HOUR, passed: 14 * HOUR },
  {
    what: 'a night after the date had been a year ahead for a while',
    before: YEAR,
    device: 14 * HOUR,
    passed: 14 * HOUR,
  },
  { what: 'a clock that was corrected by seconds', before: 0, device: -20, passed: 0 },
  { what: 'a date set ahead by a year', before: 0, device: YEAR + HOUR, passed: YEAR + HOUR },
  { what: 'the same year ahead again', before: YEAR, device: YEAR + HOUR, passed: DAY + HOUR },
  { what: 'a date a year ahead corrected within the hour', before: 0, device: HOUR - YEAR, passed: DAY + HOUR },
  { what: 'a date a year ahead corrected the next day', before: 0, device: 25 * HOUR - YEAR, passed: DAY + HOUR },
  { what: 'a date a day ahead corrected a little earlier in the day', before: 0, device: -HOUR, passed: DAY - HOUR },
  { what: 'an empty battery, which sets the date to 1970', before: 0, device: -56 * YEAR, passed: DAY },
  { what: 'that date corrected on the next day', before: 56 * YEAR, device: 56 * YEAR + DAY, passed: DAY },
  { what: 'that date corrected after a month', before: 56 * YEAR, device: 56 * YEAR + 30 * DAY, passed: 30 * DAY },
])('the clock goes on after $what', ({ before, device, passed }) => {
  const time = new Date(2026, 0, 10, 12).getTime() / 1000;
  // The device's clock at the last reading. For the same year ahead again, it was a year behind
  // the game, and now it shows 13:00 on the game's own date. The jump is too long for a pause, so
  // `daysAhead` is 0 + 1 and the game goes on at 13:00 the next day, 25 hours later.
  const now = time - before;
  expect((timeAfterPause(time, now, now + device) - time) / HOUR).toBe(passed / HOUR);
});

test('while the page is visible, only real time counts, and the clock is never behind the device', () => {
  Timer.initTime();
  const { time } = Timer;
  const hours = () => {
    Timer.updateTime();
    return [Timer.time, Timer.now].map((each) => Math.round((each - time) / HOUR));
  };
  // This moves the device's clock but not the running clock, from which `now` continues.
  moveClock(-40 * YEAR);
  expect(hours()).toEqual([0, 0]);
  passTime(HOUR);
  expect(hours()).toEqual([1, 1]);
  // The device is back at the starting time, an hour behind the game, so the game's clock stays
  // where it is.
  moveClock(40 * YEAR - HOUR);
  expect(hours()).toEqual([1, 1]);
  // Now the device is 5 hours past the start and the game only 1, so the larger value wins.
  moveClock(5 * HOUR);
  expect(hours()).toEqual([5, 5]);
});
