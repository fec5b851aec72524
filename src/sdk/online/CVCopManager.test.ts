/*
 * Checks how the SDK fetches its online parameters from a local server, merges them over the
 * defaults and hands them to the game and the settings. The tests send `/c/setVersion` and look at
 * `replies`, where `copOf` reads the newest parameters. `serverAnswers` and `until` wait for the
 * server, while `passTime` moves the SDK's time, so deadlines and repeated requests can be tested
 * without real waiting. Most tests depend on the order of these calls.
 */
import type { ServerResponse } from 'node:http';
import { expect, test } from 'vitest';
import { host } from '../../platform';
import { passTime, serverAnswers } from '../../platform/testing';
import { CVConfig } from '../settings/CVConfig';
import { startSdk, startServer, until } from '../testing';

/**
 * Each value tries one conversion. Text such as "1" becomes a number and JSON text becomes a
 * table, while "soon" and "not json" leave the setting at its default. "nil" ends up as empty
 * text. The last object cannot be converted to text at all, because its `toString` is not a
 * function, so the version stays "101".
 */
const PARAMETERS = {
  b_show_sub: '1',
  ad_h5: 7,
  i_sdk_support_open_url: '1',
  i_net_timeout: 'soon',
  t_sdk_common_event_ids: '{"open_cdk":"9"}',
  t_customer_service_info: 'not json',
  s_sdk_lan_debug_address: 'nil',
  s_sdk_vivo_app_secret: 'TOP-SECRET',
  s_sdk_cop_version: { toString: 1 },
};
const good = (response: ServerResponse) => response.end(JSON.stringify(PARAMETERS));

/** The latest parameters that the game was given. */
const copOf = (replies: readonly { readonly data: Record<string, unknown> }[]) =>
  JSON.parse(String(replies.at(-1)?.data.copInfo ?? '{}'));

test("the game gets the server's parameters, with the right types, over the defaults", async () => {
  const asked: URL[] = [];
  const address = await startServer((response, url) => {
    asked.push(url);
    good(response);
  });
  const { ask, replies } = startSdk({ s_sdk_cop_addr: `${address}/getdata/` });
  // Nothing is answered yet: the reply is held back while the server is being asked.
  expect(ask('/c/setVersion')).toEqual([]);
  await serverAnswers();
  // This is far below the three-second limit, so the reply comes from the server's answer and not
  // from the deadline.
  passTime(0.1);

  expect(replies.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult', '/c/copInfoResult']);
  // The game gets the server's values over the defaults: `b_version_open` is not among the
  // server's parameters and so keeps its default.
  expect(copOf(replies)).toMatchObject({
    b_show_sub: '1',
    ad_h5: 7,
    b_version_open: '1;2;3;4;5',
    i_sdk_support_open_url: 1,
    t_sdk_common_event_ids: { open_cdk: '9' },
    cop_game_id: '1',
  });
  // The uid is cut off because it contains a random part.
  expect(asked.map(({ pathname, search }) => pathname + search.replace(/uid=.*/, ''))).toEqual([
    '/getdata/?gameid=1&qudao=0&version=101&',
  ]);
  // A setting keeps its type, whatever the server sends.
  expect(CVConfig.getConfig()).toMatchObject({
    i_sdk_support_open_url: 1,
    i_net_timeout: 5000,
    t_customer_service_info: [],
    s_sdk_lan_debug_address: '',
    s_sdk_cop_version: '101',
  });
});

test('secrets of the channel reach neither the game nor the console', async () => {
  const lines: unknown[] = [];
  for (const kind of ['log', 'warn', 'error'] as const) host.console[kind] = (...values) => lines.push(values);
  const address = await startServer(good);
  const { ask, replies } = startSdk({ s_sdk_cop_addr: address, i_sdk_debug_mode: 3 });
  ask('/c/setVersion');
  await serverAnswers();
  passTime(0.1);
  expect(CVConfig.getConfig()).toHaveProperty('s_sdk_vivo_app_secret', 'TOP-SECRET');
  // The name must appear in the console; otherwise the next check would pass even if the
  // parameters were never logged.
  expect(JSON.stringify(lines)).toContain('s_sdk_vivo_app_secret');
  expect(JSON.stringify([lines, replies])).not.toContain('TOP-SECRET');
});

// The third and fourth servers answer without an HTTP error, but with text that is not JSON and
// with JSON that is not an object. Both must count as failures.
test.each<[string, (response: ServerResponse) => void]>([
  ['breaks the connection', (response) => response.destroy()],
  ['is in trouble', (response) => response.writeHead(500).end('{}')],
  ['is hidden behind a login page', (response) => response.end('<html>login</html>')],
  ['says nonsense', (response) => response.end('"yes"')],
])('the game starts with its defaults if the server %s, and gets the parameters later', async (_, fail) => {
  let isBroken = true;
  // The handler is chosen for each request, so changing `isBroken` affects the next attempt.
  const address = await startServer((response) => (isBroken ? fail : good)(response));
  const { ask, replies } = startSdk({ s_sdk_cop_addr: address });
  ask('/c/setVersion');
  await serverAnswers();
  passTime(0.1);
  // Only the channel's reply arrives, and it carries the defaults. `/c/copInfoResult` follows once
  // a later attempt succeeds.
  expect(replies.map(({ cmd }) => cmd)).toEqual(['/c/channelInfoResult']);
  expect(copOf(replies)).toMatchObject({ ad_h5: '0' });

  isBroken = false;
  passTime(30);
  await serverAnswers();
  expect(copOf(replies)).toMatchObject({ ad_h5: 7 });
  expect(replies[1]?.cmd).toBe('/c/copInfoResult');
});

test('a slow server does not delay the game by more than three seconds', async () => {
  const late: ServerResponse[] = [];
  const address = await startServer((response) => late.push(response));
  const { ask, replies } = startSdk({ s_sdk_cop_addr: address });
  ask('/c/setVersion');
  // The request must have reached the server first, because `late[0]` is answered below.
  await until(() => late.length > 0);
  // The two steps end at 2.9 and 3.1 seconds, on either side of the limit.
  passTime(2.9);
  expect(replies).toEqual([]);
  passTime(0.2);
  expect(copOf(replies)).toMatchObject({ ad_h5: '0' });

  // An answer after the deadline is still used: the game has started with "0" and now gets 7.
  good(late[0]!);
  await serverAnswers();
  expect(copOf(replies)).toMatchObject({ ad_h5: 7 });
});

test('a server that never answers is asked again', async () => {
  let count = 0;
  const address = await startServer(() => {
    count += 1;
  });
  const { sdk } = startSdk({ s_sdk_cop_addr: address });
  await until(() => count === 1);
  // Five seconds exceed the three-second limit, so the SDK is ready although the first request is
  // still open.
  passTime(5);
  expect(sdk.channelInfo.preparation.isReady()).toBe(true);
  passTime(30);
  await until(() => count === 2);
});

// Either an empty address or the game id "0" is enough to skip the request. The defaults are then
// in the direct result of `ask`, with no time passing.
test.each([{ s_sdk_cop_addr: '' }, { s_sdk_cop_addr: 'http://127.0.0.1:1', s_sdk_cop_game_id: '0' }])(
  'nobody is asked and nobody waits with %j',
  (settings) => {
    const { ask } = startSdk(settings);
    expect(copOf(ask('/c/setVersion'))).toMatchObject({ b_version_open: '1;2;3;4;5' });
  },
);

test('tables in the defaults reach the game as JSON, and modules read the parameters with the right types', () => {
  const t_sdk_cop_default_cop = { t_list: [1, 2], ratio: '12.5%', b_on: 1, name: 'none' };
  const { ask, sdk } = startSdk({ t_sdk_cop_default_cop });
  expect(copOf(ask('/c/setVersion'))).toMatchObject({ t_list: '[1,2]', b_on: '1' });

  const cop = sdk.copManager;
  // "12.5%" is read up to the percent sign. "none" exists but is no number, so it gives 0; the
  // fallback 5 applies only to the missing name.
  expect([cop.getNumberValue('ratio'), cop.getNumberValue('name', 5), cop.getNumberValue('gone', 5)]).toEqual([
    12.5, 0, 5,
  ]);
  // 12.5 is cut to the upper bound 10.
  expect(cop.getNumberValueInRange('ratio', 0, 0, 10)).toBe(10);
  expect([cop.getBooleanValue('b_on'), cop.getBooleanValue('ratio'), cop.getBooleanValue('gone', true)]).toEqual([
    true,
    false,
    true,
  ]);
});

test("the build's own parameters override those of its channel, one by one, and change settings of any type", () => {
  const t_sdk_cop_default_cop = {
    b_version_open: '1',
    alert_hud_prompt_ratios_v2: '5',
    i_net_timeout: 900,
    t_customer_service_info: ['help'],
  };
  const { ask } = startSdk({ t_sdk_cop_default_cop, i_sdk_adv_video_timeout: '8000', i_sdk_pay_mode: 'yes' });
  const cop = copOf(ask('/c/setVersion'));
  // The first two values come from the build, while `b_show_fashion_show_btn` shows that
  // parameters the build does not name survive.
  expect(cop).toMatchObject({ b_version_open: '1', alert_hud_prompt_ratios_v2: '5', b_show_fashion_show_btn: '1' });
  expect(cop.ad_video_ratios.split(';')).toHaveLength(385);
  // The first two settings are changed through the parameter table, the others directly. "8000"
  // becomes a number, while "yes" is none and leaves 1.
  expect(CVConfig.getConfig()).toMatchObject({
    i_net_timeout: 900,
    t_customer_service_info: ['help'],
    i_sdk_adv_video_timeout: 8000,
    i_sdk_pay_mode: 1,
  });
});

test('modules are told of new parameters once they apply', async () => {
  const address = await startServer((response) => response.end('{"i_sdk_debug_mode":"3"}'));
  const { sdk } = startSdk({ s_sdk_cop_addr: address });
  const levels: number[] = [];
  // The listener reads the setting during the event, so a 3 proves that it was changed before the
  // modules were told.
  sdk.bus.addListener('/sdk/onCopChanged', 1, () => levels.push(CVConfig.getConfig().i_sdk_debug_mode));
  await serverAnswers();
  expect(levels).toEqual([3]);
});
