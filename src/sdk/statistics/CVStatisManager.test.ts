/*
 * Starts the SDK with statistics settings, posts events over its bus and checks the rows that come
 * out, either as batches that reached a server or as rows still waiting in storage. The storage
 * record outlives a run, so a second start in the same test plays the part of a player who
 * returns, or of another tab. Time moves through passTime, in seconds, while requests to the
 * started server are real and have to be awaited. Tests that hide the page or replace the server
 * put that back at their end, because this state is shared.
 */
import type { ServerResponse } from 'node:http';
import { beforeEach, expect, test } from 'vitest';
import { fromUtf8, storage } from '../../platform';
import { passTime, serverAnswers, setPageHidden, setServer } from '../../platform/testing';
import type { CVSdkManager } from '../CVSdkManager';
import { BareChannel, startSdk, startServer, until } from '../testing';

/**
 * A typeid joins the server type id and the kind of row: "61-7" is kind 7 for server type 61. The
 * fields in updata have no names, so the tests find them by position.
 */
interface Row {
  typeid: string;
  updata: string[];
}
/**
 * Replaces the default closed kind 5 with kind 1, the row of the game's start. Rows of coinChange,
 * kind 5, therefore get through, and no start row mixes with the events that a test counts.
 */
const ON = { i_sdk_megadata_mode: 1, s_sdk_megadata_close_table_type_ids: '1' };
const KEY = 'CVStatisManager_record_1';

// Rows that one test leaves unsent would otherwise be uploaded by the next one.
beforeEach(() => storage.removeItem(KEY));

/** A server that accepts rows, unless `fail` is set, and the settings that send them there. */
async function startCollector() {
  const batches: Row[][] = [];
  // The address is known only when the server runs, but the server's handler needs the collector.
  // So the address starts empty and is filled in below; start the SDK after that.
  const settings = { ...ON, s_sdk_megadata_url: '' };
  const collector = { batches, settings, tries: 0, fail: null as ((response: ServerResponse) => void) | null };
  settings.s_sdk_megadata_url = await startServer((response, _, body) => {
    // Counts failed requests too, while batches holds accepted ones alone.
    collector.tries += 1;
    if (collector.fail) return collector.fail(response);
    // The body is a form field with JSON as its value; with the prefix left on, it would not
    // parse.
    batches.push(JSON.parse(body.replace(/^updata=/, '')));
    response.writeHead(204).end();
  });
  return collector;
}
/**
 * A missing record and a record without rows both give an empty list.
 */
const cachedRows = (): Row[] => JSON.parse(storage.getItem(KEY) ?? '{}').cacheItems ?? [];
/**
 * Time, user and an empty field come first, so index 3 is the first value of the event.
 */
const idsOf = (rows: readonly Row[]) => rows.map(({ updata }) => updata[3]);

/** How often the SDK checks for rows to send. */
async function passUpload() {
  // Five seconds equal the upload span of 5000 ms, so one upload falls due.
  passTime(5);
  await serverAnswers();
}

test('every row arrives once and in order, whatever happens on the way', async () => {
  const server = await startCollector();
  const { ask } = startSdk(server.settings);
  ask('/c/postMegadata', ['commonEvent', '1', '0', '0']);
  // Here the connection breaks without a status; further down the server answers 503. After either
  // failure the rows must stay stored.
  server.fail = (response) => response.destroy();
  await passUpload();
  ask('/c/postMegadata', ['commonEvent', '2', '0', '0']);
  server.fail = (response) => response.writeHead(503).end();
  await passUpload();
  expect(server.tries).toBe(2);

  // The player closes the game and comes back.
  server.fail = null;
  // Rows 1 and 2 can reach this run through the stored record alone.
  const next = startSdk(server.settings);
  next.ask('/c/postMegadata', ['commonEvent', '3', '0', '0']);
  for (let turn = 0; turn < 3; turn++) await passUpload();
  expect(server.batches.flatMap(idsOf)).toEqual(['1', '2', '3']);
});

test('a slow server gets each row once', async () => {
  const server = await startCollector();
  const { ask } = startSdk(server.settings);
  ask('/c/postMegadata', ['commonEvent', '1', '0', '0']);
  let answer = () => {};
  server.fail = (response) => {
    answer = () => response.end();
  };
  passTime(5);
  // Until the request has arrived, answer is still the empty function and calling it would release
  // nothing.
  await until(() => server.tries === 1);
  // Six upload spans pass while the response is open. A resend in that time would raise tries to
  // 2.
  passTime(30);
  server.fail = null;
  answer();
  await passUpload();
  expect([server.tries, cachedRows()]).toEqual([1, []]);
});

test('a crowd of rows is sent in batches, and rows that arrive meanwhile are not lost', async () => {
  const server = await startCollector();
  const { ask } = startSdk(server.settings);
  for (let id = 0; id < 250; id++) ask('/c/postMegadata', ['commonEvent', id]);
  for (let turn = 0; turn < 4; turn++) await passUpload();
  // A batch holds at most 100 rows, so 250 make 100, 100 and 50. The spare turn would reveal a
  // repeated batch.
  expect(server.batches.map((batch) => batch.length)).toEqual([100, 100, 50]);
  expect(server.batches.flatMap(idsOf)).toEqual(Array.from({ length: 250 }, (_, id) => `${id}`));
});

// After the event's values come version 101, SDK version "unknown" and channel id 0. A commonEvent
// has three places: a lone 9 is padded with two empty texts, while "a" and "b", beyond the third
// place, move behind the channel id. levelComplete also gets a duration after its eight places,
// here 0 because the level was never started.
test.each([
  [['levelStart', '7', '1'], '61-8', ['7', '1', '101', 'unknown', '0']],
  [['levelComplete', '7', '1', '2', '0', '0', '0', '0', '0'], '61-9', '7 1 2 0 0 0 0 0 0 101 unknown 0'.split(' ')],
  [['coinChange', '1001', '1', '50', '25'], '61-5', ['1001', '1', '50', '25', '101', 'unknown', '0']],
  [['commonEvent', '9'], '61-7', ['9', '', '', '101', 'unknown', '0']],
  [['commonEvent', '9', '0', '0', 'a', 'b'], '61-7', ['9', '0', '0', '101', 'unknown', '0', 'a', 'b']],
])('%j becomes a row of kind %s', (event, typeid, values) => {
  const { ask, sdk } = startSdk(ON);
  ask('/c/postMegadata', event);
  const row = cachedRows().at(-1)!;
  expect(row.typeid).toBe(typeid);
  expect(row.updata[0]).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
  expect(row.updata.slice(1)).toEqual([sdk.channelInfo._sdkUserId, '', ...values]);
});

test('what a closing page reports arrives once, even if the page never gets the response', async () => {
  const server = await startCollector();
  const { ask } = startSdk(server.settings);
  // A visit of up to 5 seconds leaves no row of playing time, so the 61-6 row expected below needs
  // a longer one.
  passTime(30);
  await serverAnswers();
  ask('/c/postMegadata', ['commonEvent', 'last', '0', '0']);
  setPageHidden(true);
  // The next run starts while the server is still receiving what the first one may have sent.
  startSdk(server.settings);
  await serverAnswers();
  for (let turn = 0; turn < 4; turn++) await passUpload();
  setPageHidden(false);
  const rows = server.batches.flat().map(({ typeid, updata }) => `${typeid} ${updata[3]}`);
  expect(rows.filter((row) => row === '61-7 last')).toHaveLength(1);
  expect(rows.filter((row) => row.startsWith('61-6'))).toHaveLength(1);
});

test('two tabs send each row once, and neither forgets what the other has stored', async () => {
  const server = await startCollector();
  const one = startSdk(server.settings);
  const other = startSdk(server.settings, undefined, true);
  // Even ids go through the second tab and odd ones through the first. Both write the same record,
  // so a tab that saved just its own list would erase the other's rows.
  for (let id = 0; id < 6; id++) (id % 2 ? one : other).ask('/c/postMegadata', ['commonEvent', id, '0', '0']);
  for (let turn = 0; turn < 4; turn++) await passUpload();
  expect(server.batches.flatMap(idsOf)).toEqual(['0', '1', '2', '3', '4', '5']);
  expect(cachedRows()).toEqual([]);
});

test('a level that contains another one is timed from its own start', () => {
  const { ask } = startSdk(ON);
  const complete = (level: string) => ask('/c/postMegadata', ['levelComplete', level, '1']);
  ask('/c/postMegadata', ['levelStart', 'errand']);
  passTime(10);
  ask('/c/postMegadata', ['levelStart', 'skincare']);
  passTime(20);
  complete('skincare');
  // The level started last is already complete, so this pause adds no level row to the expected
  // list.
  setPageHidden(true);
  passTime(500);
  setPageHidden(false);
  passTime(30);
  complete('errand');
  const levels = cachedRows().filter(({ typeid }) => typeid === '61-9');
  // Index 11 is the duration: three leading fields and eight places come before it. The errand
  // lasts 10 + 20 + 30 = 60 seconds; the 500 hidden ones do not count.
  expect(levels.map(({ updata }) => [updata[3], updata[11]])).toEqual([
    ['skincare', '20'],
    ['errand', '60'],
  ]);
});

test('the time in a level counts only while the page is visible', () => {
  // Kind 6 is closed here, yet its row is expected below, because rows written at a pause skip the
  // check for closed kinds.
  const { ask } = startSdk({ ...ON, s_sdk_megadata_close_table_type_ids: '6' });
  ask('/c/postMegadata', ['levelStart', 'left long ago']);
  ask('/c/postMegadata', ['levelStart', '7']);
  passTime(30);
  setPageHidden(true);
  passTime(500);
  setPageHidden(false);
  passTime(20);
  ask('/c/postMegadata', ['levelComplete', '7', '1', '0', '0', '0', '0', '0', '0']);
  // Nothing is being played now, so this pause reports no level.
  setPageHidden(true);
  setPageHidden(false);
  const told = cachedRows().map(({ typeid, updata }) => [typeid, ...updata.slice(3)].join(' '));
  // The pause reports the 30 seconds so far for the latest level alone, and counting restarts,
  // which leaves 20 for the completion. The pause row has a ninth value, so a 0 follows the
  // channel id.
  expect(told.filter((row) => row.startsWith('61-9'))).toEqual([
    '61-9 7 2 pause 0 0 0 0 0 30 101 unknown 0 0',
    '61-9 7 1 0 0 0 0 0 0 20 101 unknown 0',
  ]);
  expect(told.find((row) => row.startsWith('61-6'))).toMatch(/ 30 101 unknown$/);
});

test('a row that arrives while the oldest are being sent is not lost, however many are waiting', async () => {
  const offline = startSdk({ ...ON, s_sdk_megadata_url: '' });
  for (let id = 0; id < 1000; id++) offline.ask('/c/postMegadata', ['commonEvent', id]);
  const server = await startCollector();
  const { ask } = startSdk(server.settings);
  ask('/c/postMegadata', ['commonEvent', 'one']);
  ask('/c/postMegadata', ['commonEvent', 'two']);
  await serverAnswers();
  // Rows 0 to 99 are under way when "one" and "two" push the list past its limit of 1000. Removing
  // the first 100 by position after the limit had dropped two would also lose 100 and 101; the
  // list must begin at 100.
  expect([idsOf(server.batches[0]!).length, idsOf(cachedRows())[0]]).toEqual([100, '100']);
});

test('rows that no server accepts do not fill the storage', () => {
  const { ask } = startSdk({ ...ON, s_sdk_megadata_url: '' });
  for (let id = 0; id < 1003; id++) ask('/c/postMegadata', ['commonEvent', id]);
  expect(cachedRows()).toHaveLength(1000);
  // Of 1003 rows the oldest three, 0 to 2, give way.
  expect(idsOf(cachedRows())[0]).toBe('3');
});

test('if switched off, nothing is kept, and the game still gets its answers', () => {
  const { ask } = startSdk();
  ask('/c/setVersion');
  expect(ask('/c/postMegadata', ['commonEvent', '1'])[0]?.data).toMatchObject({ code: 1 });
  for (const nothing of [[], undefined]) expect(ask('/c/postMegadata', nothing)[0]?.data).toMatchObject({ code: 0 });
  // Reads the storage itself, since cachedRows could not tell an empty record from none.
  expect(storage.getItem(KEY)).toBeNull();
});

const FIRST_GENERATION = { s_sdk_megadata_url: 'http://old/rows', s_sdk_megadata_first_generation_host: '//old' };
/**
 * The marker in the settings is "v7", so the capital V shows that case is ignored.
 */
const SECOND_GENERATION = { s_sdk_megadata_url: 'http://stats-V7/rows' };
const send = (list: string[]) => (sdk: CVSdkManager) => sdk.bus.dispatch('/c/megadataServer', list);

// Point event 10999 belongs to category 10, which is open, and 11000 to category 11, which is not;
// the parameter 70000 is clamped to 65535. Icon "49_1" belongs to the tracked game 49, but "4_9"
// to game 4. A price of 1800 cents becomes 18.00.
test.each<[string, object, (sdk: CVSdkManager) => unknown, RegExp]>([
  ['a share', {}, (sdk) => sdk.statisManager.events.reportShare('appShare', 7), /^61-7,.*,100,2,7,101,/],
  [
    'an old share',
    FIRST_GENERATION,
    (sdk) => sdk.statisManager.events.reportShare('fail'),
    /^61-5,.*,commonEvent,openShare_fail_0,101,unknown,vuzirurur$/,
  ],
  [
    'a subscription',
    { t_sdk_common_event_ids: {} },
    (sdk) => sdk.statisManager.events.reportAddSubcrible('x'),
    /^61-7,.*,102,x,,101,/,
  ],
  [
    'an old click',
    FIRST_GENERATION,
    (sdk) => sdk.statisManager.events.reportClickMoreGameIcon('grid', '56v2'),
    /^61-7,[\w-]{20},0,106,56$/,
  ],
  ['a point event', {}, send(['pointEvent', '10999', '70000']), /^61-7,[\w-]{20},0,10999,65535$/],
  ['a point event of a closed category', {}, send(['pointEvent', '11000', '1']), /^$/],
  ['an old level', {}, send(['gameLevelComplete', '7']), /^61-5,.*,gameLevelComplete,7,0,101,/],
  ['an old event for a new server', SECOND_GENERATION, send(['commonEvent', 'x']), /^$/],
  ['a visit', {}, (sdk) => sdk.statisManager.reportJumpGame(['a', 'b', 'c', 'd'], '49_1'), /^jumpabtest,a,b,c,d,49_1$/],
  ['a visit that is not tracked', {}, (sdk) => sdk.statisManager.reportJumpGame(['a', 'b', 'c', 'd'], '4_9'), /^$/],
  [
    'a cancelled payment',
    {},
    (sdk) => sdk.statisManager.reportPay('cancel', '2', 1800),
    /^61-2,.*,vuzirurur,2,18.00,cancel,/,
  ],
])('%s is reported in the form that the server accepts', (_, settings, act, row) => {
  act(startSdk({ ...ON, ...settings }).sdk);
  // The outer join turns each inner list into text with commas, so a pattern sees "61-7,...".
  // Without rows the text is empty, which is what /^$/ demands.
  expect(
    cachedRows()
      .map(({ typeid, updata }) => [typeid, ...updata])
      .join(' '),
  ).toMatch(row);
});

test('the row of the start waits until the channel knows the device, but not forever', () => {
  class SlowChannel extends BareChannel {
    override init() {
      super.init();
      // Nothing clears this flag, so the timeout of 10 seconds has to release the row.
      this.sdk.statisManager.preparation.addPreparationFlag('device');
    }
  }
  // ON would close kind 1, the very row under test.
  const { sdk } = startSdk({ i_sdk_megadata_mode: 1 }, [SlowChannel]);
  passTime(9.9);
  // Set after the start but before the report: the row must read the device when it is written.
  sdk.channelInfo.device.equipmentModel = 'phone';
  sdk.statisManager.setGameStartSourceMsg('friend');
  expect(cachedRows()).toEqual([]);
  passTime(0.2);
  expect(cachedRows().map(({ updata }) => updata.slice(11))).toEqual([
    ['gameStart', '', 'unknown', 'phone', 'friend', ''],
  ]);
});

test('a scrambled upload can be read by a server that knows the rule, and goes to the test server in test mode', () => {
  const uploads: unknown[] = [];
  setServer(({ url, headers, data }) => {
    const bytes = data as Uint8Array;
    // The key depends on the length alone, which XOR leaves unchanged, so the reader can compute
    // it again. 600 bytes give 600 % 255 + 1 = 91. The added 1 keeps the key from being 0, which
    // would scramble nothing.
    const text = fromUtf8(bytes.map((byte) => byte ^ ((bytes.length % 255) + 1)));
    uploads.push({ url, headers, rows: JSON.parse(text) });
    return { status: 200, bytes: new Uint8Array() };
  });
  const { ask, sdk } = startSdk({ ...ON, i_sdk_megadata_encrypt: 1, s_sdk_megadata_test_url: 'http://test/' });
  sdk.statisManager.uploader.setTestUser('测试员');
  ask('/c/postMegadata', ['itemBuy', '1001']);
  passTime(5.1);
  const updata = expect.arrayContaining(['测试员', '1001']);
  // With a test user set, the typeid starts with 1 instead of 61.
  expect(uploads).toEqual([{ url: 'http://test/', headers: { isEncrypt: '1' }, rows: [{ typeid: '1-10', updata }] }]);
  setServer(() => null);
});

test('a release build has no test mode: nobody could see or end it there', () => {
  const tested = { postMegadataTestMode: 1, postMegadataTestUserId: 'tester' };
  storage.setItem(KEY, JSON.stringify(tested));
  storage.setItem('CVCopManager_record_1', JSON.stringify({ simulateCityId: '101' }));
  const { sdk } = startSdk(ON);
  expect([sdk.statisManager.uploader.getTestUser(), sdk.copManager.getSimulation().simulateCityId]).toEqual(['', '']);
});

test('a channel receives rows and events even if the statistics are off, but not those of closed kinds', () => {
  const { ask, sdk } = startSdk();
  const heard: string[] = [];
  sdk.bus.addListener('/sdk/channelMegadataPost', 1, ({ data }) => heard.push(data.join()));
  sdk.bus.addListener('/sdk/cvsdkMegadataUpload', 1, ({ data }) => heard.push(data.parameter.typeid));
  ask('/c/postMegadata', ['coinChange', '1001', '1', '50', '25']);
  ask('/c/postMegadata', ['videoPointEvent', 'shop', '1']);
  ask('/c/postMegadata', ['levelComplete', '7']);
  ask('/c/openAdv', { advId: '4' });
  passTime(6);
  setPageHidden(true);
  setPageHidden(false);
  // No 61-5 is heard because that kind is closed by default. The pause after 6 seconds is heard as
  // the event "81011,6" but not as a 61-6 row, which goes straight to the uploader without being
  // published.
  expect(heard).toEqual(['videoPointShow,shop', '61-12', 'levelComplete,7', '61-9', '61-3', '61-3', '61-3', '81011,6']);
  // Counting comes before the check for closed kinds, so the coinChange is counted although its
  // row was dropped.
  expect(sdk.statisManager.counters.linesOf('coinChange')).toEqual(['1001-1-25  次数：1   货币数量：50']);
});
