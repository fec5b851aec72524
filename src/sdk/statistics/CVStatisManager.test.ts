import type { ServerResponse } from 'node:http';
import { beforeEach, expect, test } from 'vitest';
import { storage } from '../../platform';
import { passTime, serverAnswers, setPageHidden } from '../../platform/testing';
import { startSdk, startServer } from '../testing';

interface Row {
  typeid: string;
  updata: string[];
}
const ON = { i_sdk_megadata_mode: 1, s_sdk_megadata_close_table_type_ids: '1' };
const KEY = 'CVStatisManager_record_1';

beforeEach(() => storage.removeItem(KEY));

/** A server that takes rows, unless `fail` says how not to. */
async function startCollector() {
  const batches: Row[][] = [];
  const collector = { batches, tries: 0, fail: null as ((response: ServerResponse) => void) | null, address: '' };
  collector.address = await startServer((response, _, body) => {
    collector.tries += 1;
    if (collector.fail) return collector.fail(response);
    batches.push(JSON.parse(body.replace(/^updata=/, '')));
    response.end();
  });
  return collector;
}
const idsOf = (rows: readonly Row[]) => rows.map(({ updata }) => updata[3]);

/** So often the SDK looks for rows to send. */
async function passUpload() {
  passTime(5);
  await serverAnswers();
}

test('every row arrives once and in order, whatever happens on the way', async () => {
  const server = await startCollector();
  const settings = { ...ON, s_sdk_megadata_url: server.address };
  const { ask } = startSdk(settings);
  ask('/c/postMegadata', ['commonEvent', '1', '0', '0']);
  server.fail = (response) => response.destroy();
  await passUpload();
  ask('/c/postMegadata', ['commonEvent', '2', '0', '0']);
  server.fail = (response) => response.writeHead(503).end();
  await passUpload();
  expect(server.tries).toBe(2);

  // The player closes the game and comes back.
  server.fail = null;
  const next = startSdk(settings);
  next.ask('/c/postMegadata', ['commonEvent', '3', '0', '0']);
  for (let turn = 0; turn < 3; turn += 1) await passUpload();
  expect(server.batches.flatMap(idsOf)).toEqual(['1', '2', '3']);
});

test('a crowd of rows leaves in batches, and what comes meanwhile is not lost', async () => {
  const server = await startCollector();
  const { ask } = startSdk({ ...ON, s_sdk_megadata_url: server.address });
  for (let id = 0; id < 250; id += 1) ask('/c/postMegadata', ['commonEvent', id]);
  for (let turn = 0; turn < 4; turn += 1) await passUpload();
  expect(server.batches.map((batch) => batch.length)).toEqual([100, 100, 50]);
  expect(server.batches.flatMap(idsOf)).toEqual(Array.from({ length: 250 }, (_, id) => id));
});

test.each([
  [['levelStart', '7', '1'], '61-8', ['7', '1', '101', 'unknown', '0']],
  [['levelComplete', '7', '1', '2', '0', '0', '0', '0', '0'], '61-9', '7 1 2 0 0 0 0 0 0 101 unknown 0'.split(' ')],
  [['coinChange', '1001', '1', '50', '25'], '61-5', ['1001', '1', '50', '25', '101', 'unknown', '0']],
  [['commonEvent', '9'], '61-7', ['9', '', '', '101', 'unknown', '0']],
  [['commonEvent', '9', '0', '0', 'a', 'b'], '61-7', ['9', '0', '0', '101', 'unknown', '0', 'a', 'b']],
])('%j becomes a row of kind %s', (event, typeid, values) => {
  const { ask, sdk } = startSdk(ON);
  ask('/c/postMegadata', event);
  const row: Row = JSON.parse(storage.getItem(KEY) ?? '').cacheItems.at(-1);
  expect(row.typeid).toBe(typeid);
  expect(row.updata[0]).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(row.updata.slice(1)).toEqual([sdk.channelInfo._sdkUserId, '', ...values]);
});

test('the time in a level counts only while the page is seen', () => {
  const { ask } = startSdk({ ...ON, s_sdk_megadata_close_table_type_ids: '6' });
  ask('/c/postMegadata', ['levelStart', 'left long ago']);
  ask('/c/postMegadata', ['levelStart', '7']);
  passTime(30);
  setPageHidden(true);
  passTime(500);
  setPageHidden(false);
  passTime(20);
  ask('/c/postMegadata', ['levelComplete', '7', '1', '0', '0', '0', '0', '0', '0']);
  const rows: Row[] = JSON.parse(storage.getItem(KEY) ?? '').cacheItems;
  const told = rows.map(({ typeid, updata }) => [typeid, ...updata.slice(3, 12)].join(' '));
  expect(told.filter((row) => row.startsWith('61-9'))).toEqual([
    '61-9 7 2 pause 0 0 0 0 0 30',
    '61-9 7 1 0 0 0 0 0 0 20',
  ]);
  expect(told.find((row) => row.startsWith('61-6'))).toMatch(/ 30 101 unknown$/);
});

test('rows that nobody takes do not fill the storage', () => {
  const { ask } = startSdk({ ...ON, s_sdk_megadata_url: '' });
  for (let id = 0; id < 1003; id += 1) ask('/c/postMegadata', ['commonEvent', id]);
  const { cacheItems } = JSON.parse(storage.getItem(KEY) ?? '');
  expect(cacheItems).toHaveLength(1000);
  expect(idsOf(cacheItems)[0]).toBe(3);
});

test('switched off, nothing is kept, and the game gets its answers', () => {
  const { ask } = startSdk();
  ask('/c/setVersion');
  expect(ask('/c/postMegadata', ['commonEvent', '1'])[0]?.data).toMatchObject({ code: 1 });
  for (const nothing of [[], undefined]) expect(ask('/c/postMegadata', nothing)[0]?.data).toMatchObject({ code: 0 });
  expect(storage.getItem(KEY)).toBeNull();
});
