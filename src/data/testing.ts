/** For tests: the data models with the test's own tables. */
import type { _mgrBase } from '../core/_mgrBase';
import { type Handlers, MsgHandler } from '../core/MsgHandler';
import { partly } from '../core/partly';
import { registry } from '../core/registry';
import { FileRecord } from '../core/save/FileRecord';
import { Timer } from '../core/Timer';
import { passTime } from '../platform/testing';
import { DROP_TYPE, type DropRow, ITEM_TYPE, type ItemRow } from '../tables/items';
import { SWITCH_TYPE, type SwitchRow } from '../tables/progress';
import type { Configuration } from '../tables/registry';
import { BaseFacade } from './models/BaseFacade';
import { DailyCount } from './models/DailyCount';
import { models } from './models/models';
import { CfgLoader } from './tables/CfgLoader';

/** What the statistics sent to the channel. */
export const posted: unknown[] = [];

const noTables = {
  item_db: {},
  auto_increase_db: {},
  switch_db: {},
  goal_db: {},
  quest_db: {},
  drop_db: {},
  attr_up_db: {},
  role_up_db: {},
};

/** Lets a guide run, or end. */
export function guide(isGuiding: boolean) {
  registry.mgrGuide = partly({ ...registry.mgrGuide, isGuiding });
}

/** The switch that opens once a day. */
export const DAILY: SwitchRow = { id: '1', type: SWITCH_TYPE.cycle, params: '0:0', delta: 24, duration: 24, count: 1 };

/** The rows as a table. */
export const byId = <Row extends { id: string | number }>(...rows: readonly Row[]) =>
  Object.fromEntries(rows.map((row) => [row.id, row]));

/** Items by id, each with the columns that matter. They are currencies unless they have another type. */
export const items = (rows: Readonly<Record<string, Partial<ItemRow>>>) =>
  byId(
    ...Object.entries(rows).map(([id, row]): ItemRow => ({ id, name: id, icon: '', type: ITEM_TYPE.currency, ...row })),
  );
/** A drop that always gives all of these items. */
export const drop = (id: string, ...items: [id: string, count: number][]): DropRow => ({
  id,
  type: DROP_TYPE.eachByChance,
  items: items.map(([item, count]) => ({ id: item, min: count, max: count, rate: 10_000 })),
});

/** Tables of which a test needs only some rows and columns. */
export type SomeTables = { readonly [Name in keyof Configuration]?: object };

/** Restarts the game's data: for a new player, or for the one who played before. */
export function startData(tables: SomeTables, isNewPlayer = true) {
  for (const model of Object.values(models)) model.stopProcMsg();
  posted.length = 0;
  registry.SDKBridge = partly({ init() {}, registerCmd() {}, sendToSdk: (_, row) => posted.push(row) });
  registry.mPay = class {
    onload() {}
    start() {}
    stopProcMsg() {}
  } as unknown as typeof registry.mPay;
  if (isNewPlayer) FileRecord.resetRecord();
  Timer.updateTime();
  CfgLoader.initCfg({ ...noTables, ...structuredClone(tables as Partial<Configuration>) });
  BaseFacade.onLoad();
  return models;
}

/** Starts managers as the game does, at the first start of a day or a later one. */
export function startManagers(...managers: readonly Pick<typeof _mgrBase, 'onload' | 'start' | 'beginDay'>[]) {
  for (const manager of managers) manager.onload();
  for (const manager of managers) manager.start();
  if (!models.mSwitch.dailyActive) return;
  DailyCount.beginDay();
  for (const manager of managers) manager.beginDay();
}

/** Lets this many seconds pass on the game's clock, without running frames. */
export function wait(seconds: number) {
  passTime(seconds);
  Timer.updateTime();
}

export function listen(handlers: Handlers) {
  const handler = new MsgHandler();
  handler.registerMsg(handlers);
  return handler;
}
