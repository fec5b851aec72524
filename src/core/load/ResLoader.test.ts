import { beforeEach, expect, type Mock, test, vi } from 'vitest';
import { host, loader } from '../../platform';
import { passTime, setFiles, step } from '../../platform/testing';
import { Logger } from '../Logger';
import { ResLoader } from './ResLoader';

const reports = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
host.console.error = () => {};
const view = { type: 'Sprite' };

let complete: Mock<(success: boolean) => void>;
let progress: number[];
function makeLoader() {
  const queue = new ResLoader();
  queue.setLoadingCallback(complete, (value) => progress.push(value));
  return queue;
}
beforeEach(() => {
  complete = vi.fn();
  progress = [];
  reports.mockClear();
  for (const url of loader.urls) loader.clearRes(url);
});

test('files first, each once, then the steps, one per frame', () => {
  setFiles({ 'a.json': view, 'b.json': view, 'c.txt': 'c', 'd.txt': 'd' });
  const queue = makeLoader();
  queue.addPrefab2D('a.json', 'b.json', 'a.json');
  queue.addText('c.txt');
  queue.addBuffer('d.txt');
  const steps: string[] = [];
  queue.addCall((next) => {
    steps.push('one');
    next();
    next();
  });
  queue.addCall((next) => {
    steps.push('two');
    queue.setCallProgress(0.5);
    next();
  }, 5);
  queue.loadAll();
  passTime(0.1);
  expect([steps, progress.at(-1)]).toEqual([['one'], 4 / 10]);
  step(0);
  expect([steps, progress.slice(-2), complete.mock.calls]).toEqual([['one', 'two'], [5 / 10, 7.5 / 10], []]);
  step(0);
  expect([progress.at(-1), complete.mock.calls]).toEqual([1, [[true]]]);
  expect(progress).toEqual([...progress].sort((a, b) => a - b));
});

test('with nothing to do it ends inside the call', () => {
  makeLoader().loadAll();
  expect(complete.mock.calls).toEqual([[true]]);
});

test('if its screen closes before it begins, nobody waits for it: otherwise nothing would ever be freed again', () => {
  const queue = makeLoader();
  queue.dispose();
  queue.loadAll();
  expect([ResLoader.isAwaited, complete.mock.calls]).toEqual([false, []]);
});

test('the pictures of a view come with it; a missing one fails the queue before any step', () => {
  setFiles({
    'a.json': { ...view, loadList: ['a.txt'] },
    'b.json': { ...view, loadList: ['missing.txt'] },
    'a.txt': 'a',
  });
  const good = makeLoader();
  good.addPrefab2D('a.json');
  good.loadAll();
  passTime(0.1);
  expect([complete.mock.calls, loader.getRes('a.txt')]).toEqual([[[true]], 'a']);
  const bad = makeLoader();
  const never = vi.fn();
  bad.addPrefab2D('b.json');
  bad.addCall(never);
  bad.loadAll();
  passTime(0.1);
  expect([complete.mock.calls, never.mock.calls]).toEqual([[[true], [false]], []]);
});

test('a request for a view whose pictures are still loading waits for them too', () => {
  setFiles({ 'a.json': { ...view, loadList: ['a.txt'] }, 'a.txt': 'a' });
  loader.load('a.json', 'prefab');
  passTime(0.1);
  const queue = makeLoader();
  queue.addPrefab2D('a.json');
  queue.loadAll();
  expect(complete.mock.calls).toEqual([]);
  passTime(0.1);
  expect([complete.mock.calls, loader.getRes('a.txt')]).toEqual([[[true]], 'a']);
});

test('an error in a step is reported and ends the queue', () => {
  const queue = makeLoader();
  queue.addCall(() => {
    throw new Error('no');
  });
  queue.loadAll();
  expect([complete.mock.calls, reports.mock.calls.length]).toEqual([[[false]], 1]);
});

test('a queue inside a step of another advances that one', () => {
  const outer = makeLoader();
  const inner = new ResLoader();
  inner.setParent(outer);
  inner.addCall(() => inner.setCallProgress(0.5));
  outer.addCall((next) => next(), 3);
  outer.addCall(() => inner.loadAll(), 2);
  outer.loadAll();
  step(0);
  expect(progress.at(-1)).toBe((3 + 2 * 0.5) / 5);
});

test('after disposal nothing is called any more', () => {
  setFiles({ 'a.json': view });
  const queue = makeLoader();
  queue.addPrefab2D('a.json');
  queue.loadAll();
  queue.dispose();
  passTime(0.1);
  expect([complete.mock.calls, progress]).toEqual([[], []]);
});

test('one by one, in the order of adding, with a pause after each', () => {
  setFiles({ 'a.txt': 'a', 'b.txt': 'b' });
  const queue = makeLoader();
  queue.addText('a.txt');
  queue.addText('b.txt');
  queue.loadOneByOne(2);
  passTime(0.1);
  expect(loader.urls).toEqual(['a.txt']);
  step(2.1);
  expect(loader.urls).toHaveLength(2);
  step(2.1);
  expect(complete.mock.calls).toEqual([[true]]);
});
