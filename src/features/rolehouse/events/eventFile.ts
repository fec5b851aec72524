/** The event files of houses: what happens for each part and event, and under which conditions. */
import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { decompressArrToStr } from '../../../core/tools/packing';
import type { CommandName } from './commands';

export interface HouseCommand {
  name: CommandName;
  params: readonly string[];
}

export interface HouseCondition {
  /** A value of `HouseEventConditionType`. */
  type: number;
  /** What the condition checks. Without a key the condition is switched off, and always true. */
  key: string | null;
  value?: number;
  /** A value of `HouseConditionCompareType`. */
  compare?: number;
}

export interface HouseAction {
  condition?: readonly HouseCondition[];
  cmd?: readonly HouseCommand[];
}

/** The display names of variables or switches, by their keys. `true` means that there is none. */
export type NameTable = Record<string, string | true>;

export interface PartEvents {
  /** By `HouseNodeEvent`, or by "part_" and the id of the part that is met. */
  events: Record<string, readonly HouseAction[]>;
  localVars: NameTable;
}

export interface HouseEventData {
  houseEvents: Record<string, PartEvents>;
  global: { vars: NameTable; switchs: NameTable };
}

export const eventFileOf = (houseId: string) => `res/cfg/houseEvent_${houseId}.txt`;

/** The files that were already read, by house. The editor changes these objects directly. */
const allHouseEventData = new Map<string, HouseEventData>();

/** The content of the house's event file. Null if there is none, or if it is damaged. */
export function getHouseEventData(houseId: string): HouseEventData | null {
  const known = allHouseEventData.get(houseId);
  if (known) return known;
  const bytes = mgrRes.tryLoadRes(eventFileOf(houseId), RES_TYPE.BUFFER);
  if (!bytes) {
    Logger.warn('HouseCenter.tryLoadHouseEventData houseEventData未加载.');
    return null;
  }
  try {
    const data: HouseEventData = JSON.parse(decompressArrToStr(bytes));
    if (!data?.houseEvents) throw new Error(`${eventFileOf(houseId)} contains no events`);
    allHouseEventData.set(houseId, data);
    return data;
  } catch (error) {
    Logger.catchError('HouseCenter.tryLoadHouseEventData:', error);
    return null;
  }
}

/** Uses these events for houses that are opened from now on. */
export function setHouseEventData(houseId: string, data: HouseEventData) {
  allHouseEventData.set(houseId, data);
}
