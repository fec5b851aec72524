import { expect, test, vi } from 'vitest';
import { MINUTE } from '../../core/tools/seconds';

/** Starts a game with a record of age 10, on a channel that keeps copies and answers only when the test says so. */
async function start() {
  vi.resetModules();
  const { storage } = await import('../../platform');
  const { step } = await import('../../platform/testing');
  const { _G } = await import('../../core/_G');
  const { Logger } = await import('../../core/Logger');
  const { registry } = await import('../../core/registry');
  const { FileRecord, STORAGE_KEY } = await import('../../core/save/FileRecord');
  const { SAVED } = await import('../../data/saved');
  const { askForRecord } = await import('./askForRecord');

  const recordOf = (age: number, coins: number) =>
    JSON.stringify({ __age__: age, __version__: _G.RECORD_VERSION, items_data: { coins } });
  const commands: string[] = [];
  Object.assign(registry, {
    SDKBridge: { registerCmd() {}, sendToSdk: (command: string) => commands.push(command) },
    db: { cop: { isSupportUserCloudStorage: true } },
  });
  vi.spyOn(Logger, 'warn').mockReturnValue();
  storage.setItem(STORAGE_KEY, recordOf(10, 1));
  FileRecord.init();
  const next = vi.fn();
  askForRecord(next);
  return {
    next,
    step,
    answer: (bSuccess: boolean, age = 0) =>
      _G.sendMsg('MSG_SDK_GET_USER_CLOUD_STORAGE_REAULT', { bSuccess, storage: recordOf(age, 99) }),
    count: (command: string) => commands.filter((sent) => sent === `/c/${command}UserCloudStorage`).length,
    coins: () => FileRecord.getData(SAVED.items_data).coins,
  };
}

test.each([
  { first: 'fails', cloudAge: 10, isSent: true },
  { first: 'is lost', cloudAge: 4, isSent: true },
  { first: 'fails', cloudAge: 11, isSent: false },
])('when the first answer $first, the channel is asked again; its copy is of age $cloudAge', async (row) => {
  const { next, step, answer, count, coins } = await start();
  if (row.first === 'fails') answer(false);
  step(MINUTE - 10);
  expect([next.mock.calls.length, count('get'), count('set')]).toEqual([1, 2, 0]);

  answer(true, row.cloudAge);
  step(MINUTE);
  expect([next.mock.calls.length, coins()]).toEqual([1, 1]);
  expect([count('set') > 0, count('get') === 2]).toEqual([row.isSent, row.isSent]);
});
