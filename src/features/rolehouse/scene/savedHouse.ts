/** Saves what the player has changed in a house: one side item for each house. Stages are never saved. */
import { Logger } from '../../../core/Logger';
import { FileRecord } from '../../../core/save/FileRecord';
import { PLAIN_TEXT, sideItem } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { compressToBase64, decompressFromBase64 } from '../../../core/tools/packing';
import { HOUSE_DATA_VERSION } from '../constants';
import { loadFromExportData } from './exportedScenes';
import type { NodeRecord } from './NodeRecord';
import { renewScene } from './renewScene';

const itemOf = (houseId: string) => sideItem(`role_house${houseId}`, shape.text(''), PLAIN_TEXT);

export function isStage(sceneId: string) {
  return sceneId.startsWith('Stage');
}

/** The scene as the player left it, or in its first state. */
export function loadScene(sceneId: string): NodeRecord | null {
  const scene = loadFromExportData(sceneId);
  const saved = isStage(sceneId) ? null : loadFromRecord(sceneId);
  if (!saved || !scene) return saved ?? scene;
  try {
    return renewScene(saved, scene);
  } catch (error) {
    Logger.catchError('HouseCenter.loadScene:', error);
    deleteRecord(sceneId);
    return scene;
  }
}
/** The saved root of a house. A damaged record is deleted; one with another version stays until the next save. */
export function loadFromRecord(houseId: string): NodeRecord | null {
  const text = FileRecord.getDataFromFile(itemOf(houseId));
  if (!text) return null;
  try {
    const record: Partial<NodeRecord> | null = JSON.parse(decompressFromBase64(text));
    return record?.saveData?.dataVersion === HOUSE_DATA_VERSION ? (record as NodeRecord) : null;
  } catch (error) {
    Logger.warn('HouseCenter.loadFromRecord', houseId, error);
    deleteRecord(houseId);
    return null;
  }
}

export function writeRecord(houseId: string, root: NodeRecord) {
  FileRecord.setDataToFile(itemOf(houseId), compressToBase64(JSON.stringify(root)));
}
export function deleteRecord(houseId: string) {
  FileRecord.removeDataFromFile(itemOf(houseId));
}
