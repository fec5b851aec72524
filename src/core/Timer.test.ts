import { expect, test, vi } from 'vitest';
import { moveClock, passTime, step } from '../platform/testing';
import { Logger } from './Logger';
import { Timer } from './Timer';

test('a call for later comes once, after its time', () => {
  const call = vi.fn();
  const timer = Timer.callLater(1.5, call);
  step(1.4);
  expect(call).not.toHaveBeenCalled();
  step(0.2);
  step(3);
  expect(call.mock.calls).toEqual([[timer]]);
  expect([timer.isDone, timer.isRunning]).toEqual([true, false]);
});

test('a loop goes on until its call stops it', () => {
  const loop = Timer.callLoop(1, (timer) => {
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

test('starting anew starts the span and the count anew', () => {
  const call = vi.fn();
  const timer = Timer.callLater(1, call);
  step(0.8);
  timer.start();
  step(0.8);
  expect(call).not.toHaveBeenCalled();
  step(0.3);
  expect(call).toHaveBeenCalledOnce();
});

test('the clock stands still within a frame and counts the time away', () => {
  Timer.initTime();
  const start = Timer.time;
  passTime(100);
  expect([Timer.time, Math.round(Timer.now - start)]).toEqual([start, 100]);
  Timer.updateTime();
  expect(Timer.deltaTime).toBeCloseTo(100);
  Timer.setTimeOffset(86400);
  expect(Timer.time - Timer.now).toBeCloseTo(86400);
  Timer.setTimeOffset(0);
});

test('the game goes on when the clock was set back, and follows it again once it is right', () => {
  Timer.initTime();
  const { time } = Timer;
  const hours = () => {
    Timer.updateTime();
    return Math.round((Timer.time - time) / 3600);
  };
  moveClock(-5 * 3600);
  expect(hours()).toBe(0);
  passTime(3600);
  expect(hours()).toBe(1);
  moveClock(5 * 3600);
  expect(hours()).toBe(1);
  // The game was played last in the far future of this clock.
  Timer.goOnFrom(time + (40 * 365 * 24 + 5) * 3600);
  expect(hours()).toBe(40 * 365 * 24 + 1);
  moveClock(41 * 365 * 24 * 3600);
  expect(hours()).toBe(41 * 365 * 24 + 1);
});
