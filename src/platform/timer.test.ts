import { beforeEach, expect, it, vi } from 'vitest';
import { host } from './host/host';
import { loop } from './loop';
import { passTime, step } from './testing';
import { timer } from './timer';

/** Counts and notes its calls. */
class Clerk {
  readonly calls: unknown[] = [];
  note(value: unknown) {
    this.calls.push(value);
  }
  other(value: unknown) {
    this.calls.push(value);
  }
}

let clerk: Clerk;
beforeEach(() => {
  clerk = new Clerk();
});

it('replaces an entry with the same caller and function, including delay and arguments', () => {
  timer.once(100, clerk, clerk.note, 'old');
  timer.once(300, clerk, clerk.note, 'new');
  step(0.2);
  expect(clerk.calls).toEqual([]);
  step(0.2);
  expect(clerk.calls).toEqual(['new']);
});

it.each([
  [20, 50],
  [50, 20],
  [1000, 1],
  [1, 60],
])('keeps the rhythm of a loop: every %i ms gives %i calls a second', (ms, calls) => {
  timer.loop(ms, clerk, clerk.note, 0);
  step(1);
  expect(clerk.calls).toHaveLength(calls);
  timer.clearAll(clerk);
});

it('drops missed calls and keeps the rhythm', () => {
  timer.loop(100, clerk, clerk.note, 0);
  loop.run(350);
  expect(clerk.calls).toHaveLength(1);
  loop.run(49);
  expect(clerk.calls).toHaveLength(1);
  loop.run(1);
  expect(clerk.calls).toHaveLength(2);
  timer.clearAll(clerk);
});

it('calls nothing in the frame that created it; frame 1 is the next one', () => {
  const frames: number[] = [];
  const note = () => frames.push(timer.frame);
  timer.frameOnce(1, {}, () => {
    note();
    timer.frameOnce(1, {}, note);
    timer.once(0, {}, note);
  });
  const now = timer.frame;
  step(0.1);
  expect(frames).toEqual([now + 1, now + 2, now + 2]);
});

it('never runs what an earlier entry of the same pass has cleared', () => {
  timer.once(10, {}, () => timer.clear(clerk, clerk.note));
  timer.once(10, clerk, clerk.note, 1);
  timer.once(10, clerk, clerk.other, 2);
  step(0.1);
  expect(clerk.calls).toEqual([2]);
});

it('runs later calls once per frame, in the first order and with the last arguments, before drawing', () => {
  timer.once(0, {}, () => {
    timer.callLater(clerk, clerk.note, 'first');
    timer.callLater(clerk, clerk.other, 'second');
    timer.callLater(clerk, clerk.note, 'first, renewed');
    expect(clerk.calls).toEqual([]);
  });
  step(0);
  expect(clerk.calls).toEqual(['first, renewed', 'second']);
});

it('runs a waiting later call at once, and then not again', () => {
  timer.callLater(clerk, clerk.note, 1);
  timer.runCallLater(clerk, clerk.note);
  timer.runCallLater(clerk, clerk.note);
  expect(clerk.calls).toEqual([1]);
  step(0);
  expect(clerk.calls).toEqual([1]);
});

it('reports the error of one entry and runs the others', () => {
  const onError = vi.spyOn(host, 'onError').mockImplementation(() => {});
  timer.once(0, {}, () => {
    throw new Error('no luck');
  });
  timer.once(0, clerk, clerk.note, 1);
  step(0);
  expect(clerk.calls).toEqual([1]);
  expect(onError.mock.calls.map(([report]) => report.message)).toEqual(['no luck']);
  onError.mockRestore();
});

it('stands still while there are no frames', () => {
  timer.once(100, clerk, clerk.note, 1);
  const before = host.now();
  passTime(60);
  step(0.05);
  expect(host.now() - before).toBe(60_050);
  expect(clerk.calls).toEqual([]);
  step(0.05);
  expect(clerk.calls).toEqual([1]);
});
