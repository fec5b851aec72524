/*
 * Checks which console lines the gate lets through and how they are mirrored to another machine.
 * Stubs for `host.console` and `WebSocket` record what would be printed or sent, and the tests
 * open and close the sockets by hand. The console stubs have to be in place before the first
 * `startSdk`, since the gate wraps the methods it finds and does so once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { host, startPlatform, storage } from '../../platform';
import { CVConfig } from '../settings/CVConfig';
import { findLabel, startSdk } from '../testing';

startPlatform(576, 1024, () => {});

/** The lines that the gate has let through. */
const printed: unknown[] = [];
for (const kind of ['log', 'warn', 'error'] as const) host.console[kind] = (first) => printed.push(first);

/** A socket that opens and closes when the test says so. */
class TestSocket {
  static readonly OPEN = 1;
  static all: TestSocket[] = [];
  readyState = 0;
  readonly lines: { type: number; data: unknown }[] = [];
  onopen = () => {};
  onclose = () => {};

  constructor(readonly address: string) {
    TestSocket.all.push(this);
  }

  open() {
    this.readyState = TestSocket.OPEN;
    this.onopen();
  }
  send = (text: string) => this.lines.push(JSON.parse(text));
  close() {}
}

vi.stubGlobal('WebSocket', TestSocket);
vi.stubEnv('VITE_SDK_TAP_CODE', 'r');
beforeEach(() => {
  TestSocket.all = [];
  storage.removeItem('console_lan_id');
});

test.each([
  [0, []],
  [1, ['warn', 'error']],
  [2, ['log', 'warn', 'error']],
])('in debug mode %d the console shows %j, whatever the online parameters say', (mode, kinds) => {
  startSdk({ i_sdk_debug_mode: mode });
  // Mode 0 gets the online value 2 and mode 2 gets 0, so a gate that followed the online value
  // would fail here.
  CVConfig.updateValueByCop({ i_sdk_debug_mode: 2 - mode });
  // Drops the lines that the start itself printed.
  printed.length = 0;
  for (const kind of ['log', 'warn', 'error'] as const) host.console[kind](kind);
  expect(printed).toEqual(kinds);
});

test('the mirror gets every line, even those from before the modules start, in order, until its socket closes', () => {
  storage.setItem('console_lan_id', '10.0.0.7');
  startSdk({ i_sdk_debug_mode: 2, s_sdk_lan_debug_address: '192.168.1.20' });
  expect(TestSocket.all.map(({ address }) => address)).toEqual(['ws://10.0.0.7:3002/websocket/test']);
  const socket = TestSocket.all[0]!;
  // Logged before the socket opens, so it has to wait and still go out ahead of 'Connection open
  // ...'.
  host.console.warn('early', 1);
  socket.open();
  // JSON cannot hold a bigint, so the mirror sends the TypeError as an error line instead.
  host.console.log(1n);
  expect(findLabel('已开启局域网调试')).toBeDefined();
  expect(socket.lines[0]).toEqual({ type: 1, data: ['CVSdkManger.init'] });
  expect(socket.lines.slice(-3)).toEqual([
    { type: 2, data: ['early', 1] },
    { type: 1, data: ['Connection open ...'] },
    { type: 3, data: expect.stringContaining('TypeError') },
  ]);

  const count = socket.lines.length;
  socket.onclose();
  host.console.log('late');
  expect(socket.lines).toHaveLength(count);
  expect(findLabel('已开启局域网调试')).toBeUndefined();
});

test('a new address replaces the mirror, and the late end of the old one does it no harm', () => {
  const { sdk } = startSdk({ i_sdk_debug_mode: 1, s_sdk_lan_debug_address: '192.168.1.20' });
  sdk.moduleCheckerManager.debugger?.setLanAddress('10.0.0.8');
  const [old, next] = TestSocket.all;
  next?.open();
  old?.onclose();
  // In mode 1 plain log lines are stopped at the gate, so `next` receives this error alone.
  host.console.error('here');
  expect(next?.lines).toEqual([{ type: 3, data: ['here'] }]);
});
