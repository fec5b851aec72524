/** For tests: a small game around the managers of the hub. Panels do not open, but their names are noted. */
import { afterEach, vi } from 'vitest';
import { startWardrobe } from '../avatar/testing';
import type { PanelContexts } from '../contracts/panels';
import { _G } from '../core/_G';
import type { _mgrBase } from '../core/_mgrBase';
import { mgrPanel } from '../core/panel/mgrPanel';
import { registry } from '../core/registry';
import { DAILY, items, type SomeTables, startManagers } from '../data/testing';
import { COUNTER, CURRENCY, ITEM_TYPE, type ItemRow, TRACK_KIND } from '../tables/items';
import type { LevelUpRow } from '../tables/progress';
import { mgrGame } from './game/mgrGame';
import { mgrAlert } from './mgrAlert';
import { mgrRank } from './ranks/mgrRank';

interface Opened {
  readonly panel: string;
  readonly context: unknown;
  readonly how: 'overlay' | 'curtain' | 'directly';
  /** Tells the game that the panel has loaded, or that the curtain covers the screen. */
  readonly go: () => void;
}
/** What was opened since the last check. */
export const opened: Opened[] = [];
export const openedNames = () => opened.splice(0).map(({ panel }) => panel);

/** Player levels from 0 on; the first step is free. */
export const levels = (...rows: Partial<LevelUpRow>[]) => ({
  role_level: rows.map((row, level) => ({ reqId1: level ? CURRENCY.experience : '', reqCnt1: level * 10, ...row })),
});
/** What the managers count from the start. */
const COUNTED = [...Object.values(COUNTER), CURRENCY.experience, CURRENCY.clientTicket];
const track: Partial<ItemRow> = { type: ITEM_TYPE.track, subType: TRACK_KIND.role, baseUp: 'role_level', initCount: 1 };

/** The calls that other managers received. */
export const told: unknown[][] = [];
const tell =
  (name: string) =>
  (...values: unknown[]) =>
    void told.push([name, ...values]);
const neighbours = {
  mgrPet: { hide: tell('hide pets') },
  mgrPowerTest: { setRolePower: tell('power') },
  mgrGuide: { isGuiding: false, isAllGuideFinished: () => true },
  PanelRoleLvupShow: { openPanel: tell('level-up') },
};

afterEach(() => void vi.restoreAllMocks());

const noTables = {
  switch_db: { 1: DAILY },
  manicure_stage_db: {},
  role_contract_db: {},
  pay_db: {},
  level_db: [],
  power_test_db: {},
};

/** Starts these managers in the small game. What it replaces is restored after each test. */
export function startHub(managers: readonly (typeof _mgrBase)[], tables: SomeTables, isNewPlayer = true) {
  opened.length = told.length = 0;
  Object.assign(registry, neighbours);
  if (!managers.includes(mgrRank)) vi.spyOn(mgrRank, 'commit').mockImplementation(tell('rank'));
  vi.spyOn(mgrPanel, 'openPanel').mockImplementation((target, order, _closeMsg, callback) => {
    const overlay = order as PanelContexts['PanelPanelLoading'] | undefined;
    const curtain = order as PanelContexts['PanelGameLoading1'] | undefined;
    if (overlay?.panelClass) {
      const { panelClass, context } = overlay;
      opened.push({ panel: `${panelClass}`, context, how: 'overlay', go: () => overlay.callback?.(true, true) });
    } else if (curtain?.panel) {
      const { panel, context } = curtain;
      opened.push({ panel: `${panel}`, context, how: 'curtain', go: () => curtain.onOpenBefore?.() });
    } else {
      opened.push({ panel: `${target}`, context: order, how: 'directly', go: () => callback?.() });
    }
  });
  vi.spyOn(mgrAlert, 'openUnasked').mockImplementation((target, context) => {
    opened.push({ panel: `${target}`, context, how: 'directly', go() {} });
  });
  // Here names stand for the classes.
  _G.requireModule = (name) => name as unknown as ReturnType<typeof _G.requireModule>;
  for (const manager of managers) manager.stopProcMsg();
  const item_db = items({ role_level: track, ...Object.fromEntries(COUNTED.map((id) => [id, {}])) });
  const models = startWardrobe(
    { role_up_db: levels({}, {}), ...noTables, ...tables, item_db: { ...item_db, ...tables.item_db } },
    { isNewPlayer },
  );
  registry.mgrAlert = mgrAlert;
  if (managers.includes(mgrGame)) registry.mgrGame = mgrGame;
  startManagers(...managers);
  return models;
}
