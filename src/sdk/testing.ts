/** For tests: an SDK for each run of the game, and servers on this machine. */
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { onTestFinished } from 'vitest';
import { host } from '../platform';
import { TestShell } from '../platform/testing';
import type { Reply } from './bridge/mgrNative';
import { TestChannel } from './bridge/TestChannel';
import { CVSdkManager } from './CVSdkManager';
import { CVConfig } from './settings/CVConfig';

/** Timers and listeners of an earlier run would go on beside the new one. */
function endEarlierRun() {
  host.offAll();
  for (let id = host.setInterval(() => {}, 1000); id > 0; id -= 1) host.clearInterval(id);
}

/** What the SDK has stored stays from run to run. */
export function startSdk(settings: Readonly<Record<string, unknown>> = {}) {
  endEarlierRun();
  CVConfig.init({ i_sdk_debug_mode: 0, ...settings });
  const replies: Reply[] = [];
  const sdk = new CVSdkManager((text) => replies.push(JSON.parse(text)));
  sdk.initCvsdk();
  return {
    sdk,
    replies,
    /** Sends a request, and gives the answers that have come by then. */
    ask(cmd: string, data?: unknown): Reply[] {
      const before = replies.length;
      sdk.onRequest(JSON.stringify({ cmd, data }));
      return replies.slice(before);
    },
  };
}

/**
 * Hands a native shell with a channel to every game that this test starts afterwards. `facts` are what the channel tells
 * of itself, such as `{ isSupportSubscribe: true }`, and `parameters` are its online parameters.
 */
export function handInTestChannel(facts: object = {}, parameters: object = {}): TestChannel {
  const shell = new TestShell();
  globalThis.nativeShell = shell;
  onTestFinished(() => {
    globalThis.nativeShell = undefined;
  });
  return new TestChannel(shell, facts, parameters);
}

type Answer = (response: ServerResponse, url: URL, body: string) => void;

/** Gives its address. `answer` may end the response, leave it open or break the connection. */
export async function startServer(answer: Answer): Promise<string> {
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    answer(response, new URL(request.url ?? '', 'http://server'), body);
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
  });
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

/** Waits for what comes over the network; the clock of the game stands still meanwhile. */
export async function until(hasHappened: () => boolean) {
  while (!hasHappened()) await new Promise(setImmediate);
}
