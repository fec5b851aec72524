/** For tests: a channel that says what it is told to say. */
import { vi } from 'vitest';
import type { MessageName } from '../contracts/messages';
import { _G } from '../core/_G';
import { MsgHandler } from '../core/MsgHandler';
import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { db } from '../data/tables/db';
import { listen, type SomeTables, startData } from '../data/testing';
import { SDKBridge } from '../sdk/bridge/SDKBridge';
import { type Asker, mgrAdv } from './ads/mgrAdv';
import { mgrSdk } from './channel/mgrSdk';
import { mPay } from './pay/mPay';
import { mgrVideoRecorder } from './share/mgrVideoRecorder';

type Callback = Parameters<typeof SDKBridge.registerCmd>[1];
interface Request {
  readonly cmd: string;
  readonly data: { readonly userData?: string; readonly [field: string]: unknown };
}

const callbacks = new Map<string, Callback>();
const requests: Request[] = [];

/** The requests that the game has sent since the last call. */
export const asked = () => requests.splice(0);
/** Lets the channel send this answer to the game. */
export const answer = (cmd: string, data: object) => callbacks.get(cmd)!(data as Record<string, unknown>);

/** The messages requested with `hear`, with their values. */
export const heard: [name: string, value: unknown][] = [];
const listeners: MsgHandler[] = [];
/** Collects these messages in `heard`, until `startServices` is called again. */
export function hear(...names: MessageName[]) {
  listeners.push(
    listen(Object.fromEntries(names.map((name) => [name, (value: unknown) => heard.push([name, value])]))),
  );
}

const startCop = structuredClone(db.cop);

/** Starts a new player in a game that has only these tables and parameters. */
export function startServices(tables: SomeTables, parameters: Partial<typeof db.cop> = {}) {
  registry.mgrAlert = partly({ alertText: (text) => _G.sendMsg('UI_SHOW_TIP', text) });
  SDKBridge.registerCmd = (cmd, callback) => void callbacks.set(cmd, callback);
  SDKBridge.sendToSdk = (cmd, data) => void requests.push({ cmd, data: { ...data } });
  for (const listener of [mgrSdk, mgrAdv, mgrVideoRecorder, ...listeners.splice(0)]) listener.stopProcMsg();
  Object.assign(db.cop, structuredClone(startCop), parameters);
  const models = startData({ adv_db: {}, sub_cop: {}, ad_banner_int_ui_db: {}, pay_db: {}, ...tables });
  models.mPay = new mPay(new MsgHandler());
  models.mPay.onload();
  requests.length = heard.length = 0;
  return models;
}

/** From now on no ad reaches the channel. `end` ends the one that was requested last. */
export function holdAds() {
  const held: { readonly asker: Asker | null; readonly params: unknown }[] = [];
  const ask = vi.spyOn(mgrAdv, 'dispatchAdv').mockImplementation((_point, params, _skip, _loading, asker = null) => {
    held.push({ asker, params });
    return true;
  });
  return {
    ask,
    end(isWatched = true) {
      const { asker, params } = held.pop() ?? {};
      asker?.onAnswer(isWatched, params);
    },
  };
}
