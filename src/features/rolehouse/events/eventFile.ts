/** The event files of houses: for each part and each moment, what happens under which conditions. */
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
  /** What is looked at. A condition without a key is switched off, and always holds. */
  key: string | null;
  value?: number;
  /** A value of `HouseConditionCompareType`. */
  compare?: number;
}

export interface HouseAction {
  condition?: readonly HouseCondition[];
  cmd?: readonly HouseCommand[];
}

/** The display names of variables or switches, by their keys. `true` stands for one that has none. */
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

/** What has been read, by house. The editor changes these very objects. */
const allHouseEventData = new Map<string, HouseEventData>();

/** What the house's event file says. Null when there is none, or when it is broken. */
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
    if (!data?.houseEvents) throw new Error(`${eventFileOf(houseId)} holds no events`);
    allHouseEventData.set(houseId, data);
    return data;
  } catch (error) {
    Logger.catchError('HouseCenter.tryLoadHouseEventData:', error);
    return null;
  }
}

/** Houses that are built from now on follow these events. */
export function setHouseEventData(houseId: string, data: HouseEventData) {
  allHouseEventData.set(houseId, data);
}
