/*
 * Runs the preload of a one-file list to its end, with and without a version in the list, and
 * checks whether the skeleton file went to `Templet.load` or to the loader.
 */
import { expect, test, vi } from 'vitest';

test.each([
  { ver: undefined, isRead: true },
  { ver: 1, isRead: false },
])('a list of version $ver has skeleton files read as skeletons: $isRead', async ({ ver, isRead }) => {
  // The imports follow the reset, so that each case gets new modules and nothing loaded in the
  // first reaches the second.
  vi.resetModules();
  const { loader, Templet } = await import('../../platform');
  const { setFiles, step } = await import('../../platform/testing');
  const { PreloadAllResource_Laya240 } = await import('./PreloadAllResource_Laya240');
  const { LOG_TYPES, RES_LOG } = await import('./resLog');
  // 'bytes' is no real skeleton, so the stub parses nothing and reports completion at once.
  const read = vi.spyOn(Templet.prototype, 'load').mockImplementation(function (this: InstanceType<typeof Templet>) {
    this.event('COMPLETE');
  });
  setFiles({ [RES_LOG]: { ver, res_log: [{ url: 'cat.sk', type: LOG_TYPES.indexOf('buffer') }] }, 'cat.sk': 'bytes' });

  const next = vi.fn();
  PreloadAllResource_Laya240.preLoadRes(next, () => {});
  step(3);
  expect(next).toHaveBeenCalledOnce();
  expect([read.mock.calls.length > 0, loader.urls.includes('cat.sk')]).toEqual([isRead, !isRead]);
});
