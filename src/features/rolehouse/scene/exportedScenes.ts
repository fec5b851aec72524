/** The scenes of all houses and stages in their first state, before the player has changed anything. */
import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { decompressArrToStr } from '../../../core/tools/packing';
import type { NodeRecord } from './NodeRecord';

/** Screens that show a house preload this file as a buffer. */
export const HOUSE_DATA_FILE = 'res/cfg/houseData.txt';

let scenes: Readonly<Record<string, NodeRecord>> | null = null;

/** Whether the scenes are loaded, so that houses can be built. */
export const areScenesLoaded = () => scenes !== null || mgrRes.tryLoadRes(HOUSE_DATA_FILE, RES_TYPE.BUFFER) !== null;

/**
 * The records of all scenes by id. They are read once and kept. Null while the file is missing, which then starts to
 * load.
 */
export function tryLoadExportData() {
  if (scenes) return scenes;
  const bytes = mgrRes.tryLoadRes(HOUSE_DATA_FILE, RES_TYPE.BUFFER);
  if (bytes) {
    scenes = JSON.parse(decompressArrToStr(bytes));
  } else {
    Logger.error('HouseCenter.tryLoadExportData houseData未加载.');
    mgrRes.loadBuffer(HOUSE_DATA_FILE);
  }
  return scenes;
}

/** The root of a scene. It is the original record, not a copy. */
export function loadFromExportData(houseId: string): NodeRecord | null {
  const all = tryLoadExportData();
  if (!all) return null;
  if (Object.hasOwn(all, houseId)) return all[houseId]!;
  Logger.error('找不到房间数据:', houseId);
  return null;
}
