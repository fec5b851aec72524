/** For tests: an SDK for each run of the game, and servers on this machine. */
import { createServer, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { onTestFinished } from 'vitest';
import { host, Label, type Sprite, stage, storage } from '../platform';
import { TestShell, tap } from '../platform/testing';
import { middleOf } from '../ui/helper/places';
import type { Reply } from './bridge/mgrNative';
import { TestChannel } from './bridge/TestChannel';
import { CVSdkManager } from './CVSdkManager';
import { CVChannelModuleBase } from './modules/CVChannelModuleBase';
import { BUILD_MODULES, GENERAL_MODULES } from './modules/CVSdkModuleLoader';
import { CVConfig } from './settings/CVConfig';

/** Timers and listeners of an earlier run would continue next to the new one. */
function endEarlierRun() {
  host.offAll();
  stage.offAll('tap');
  for (let id = host.setInterval(() => {}, 1000); id > 0; id--) host.clearInterval(id);
}

/** A channel with a storage and a clipboard that leaves all requests to the SDK. */
export class BareChannel extends CVChannelModuleBase {
  private clipboard = '';

  override init() {
    super.init();
    this.sdk.channelInfo.facts.uuid = 'player&1';
  }

  protected _hook_getStorage = (key: string) => storage.getItem(key);
  protected _hook_setStorage = (key: string, text: string) => storage.setItem(key, text);
  protected _hook_isSupportClipboard = () => true;
  protected _hook_getClipboardData = (finish: (text: string) => void) => finish(this.clipboard);
  protected _hook_setClipboardData(text: string, finish: (isStored: boolean) => void) {
    this.clipboard = text;
    finish(true);
  }
}

/** These modules replace those of a build, for a channel that answers nothing by itself. */
export const WITHOUT_DEMO = [...GENERAL_MODULES, BareChannel];

/**
 * Starts a new run of the SDK. Its stored data stay from run to run. The earlier run ends, unless tabs run in parallel.
 */
export function startSdk(
  settings: Readonly<Record<string, unknown>> = {},
  modules = BUILD_MODULES,
  isSecondTab = false,
) {
  if (!isSecondTab) endEarlierRun();
  CVConfig.init({ i_sdk_debug_mode: 0, ...settings });
  const replies: Reply[] = [];
  const sdk = new CVSdkManager((text) => replies.push(JSON.parse(text)));
  sdk.initCvsdk(modules);
  return {
    sdk,
    replies,
    /** Sends a request, and returns the answers that have arrived by then. */
    ask(cmd: string, data?: unknown): Reply[] {
      const before = replies.length;
      sdk.onRequest(JSON.stringify({ cmd, data }));
      return replies.slice(before);
    },
  };
}

/**
 * Gives every game that this test starts later a native shell with a channel. `facts` are what the channel says about
 * itself, such as `{ isSupportSubscribe: true }`, and `parameters` are its online parameters.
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

/** Starts a server and returns its address. `answer` may end the response, leave it open or break the connection. */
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

/** Waits for something from the network; the game's clock stands still meanwhile. */
export async function until(hasHappened: () => boolean) {
  while (!hasHappened()) await new Promise(setImmediate);
}

function nodesBelow(node: Sprite): Sprite[] {
  return node.children.flatMap((child) => [child, ...nodesBelow(child)]);
}

/** Returns all nodes with this name, the lowest first. */
export function nodesNamed(name: string) {
  return nodesBelow(stage).filter((node) => node.name === name);
}

/** Returns the topmost label whose text starts like this. */
export function findLabel(start: string) {
  return nodesBelow(stage).findLast((node): node is Label => node instanceof Label && node.text.startsWith(start));
}

/** Taps the middle of a node, or of the topmost label with exactly this text. */
export function tapOn(target: string | Sprite | undefined) {
  const node = nodesBelow(stage).findLast((each) => each === target || (each instanceof Label && each.text === target));
  if (!node) throw new Error(`"${target}" is not there`);
  const { x, y } = middleOf(node);
  tap(x, y);
}
