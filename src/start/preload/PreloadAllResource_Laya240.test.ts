/*
 * Runs the whole preload against a simulated file system: one listed file is absent, yet the rest
 * load, progress never falls, the loader's parallel limit is restored and the continuation runs
 * once per call.
 */
import { expect, test, vi } from 'vitest';
import { host, loader } from '../../platform';
import { setFiles, step } from '../../platform/testing';
import { PreloadAllResource_Laya240 } from './PreloadAllResource_Laya240';
import { LOG_TYPES } from './resLog';

test('the files of the list are loaded in advance, and a missing one is skipped', () => {
  const type = LOG_TYPES.indexOf('text');
  const urls = Array.from({ length: 120 }, (_, index) => `res/${index}.txt`);
  // With 121 entries a batch holds ceil(121 / 50) = 3 files, so 40 batches are full, one has a
  // single file and nine are empty.
  const res_log = ['res/missing.txt', ...urls].map((url) => ({ url, type }));
  setFiles({ 'res/cfg/res_log.json': { res_log }, ...Object.fromEntries(urls.map((url) => [url, url])) });
  host.console.error = () => {};
  const { parallelLoads } = loader;

  const next = vi.fn();
  const progress: number[] = [];
  PreloadAllResource_Laya240.preLoadRes(next, (part) => progress.push(part));
  step(3);
  expect(next).toHaveBeenCalledTimes(1);
  expect(urls.filter((url) => loader.getRes(url) !== url)).toEqual([]);
  expect(progress.at(-1)).toBe(1);
  expect(progress).toEqual([...progress].sort((one, other) => one - other));
  expect(loader.parallelLoads).toBe(parallelLoads);

  // No step is needed here, because a repeated call continues synchronously.
  PreloadAllResource_Laya240.preLoadRes(next, () => {});
  expect(next).toHaveBeenCalledTimes(2);
});
