/** The files of a house or stage, for the panel that shows it. */
import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { mgrRes } from '../../../core/load/mgrRes';
import { ResLoader } from '../../../core/load/ResLoader';
import type { HouseScene } from '../../../tables/types';
import { Spine } from '../../../ui/spine/Spine';
import { IMAGE_ROOT, SPINE_ROOT } from '../constants';
import { eventFileOf } from '../events/eventFile';
import { HOUSE_DATA_FILE } from './exportedScenes';
import type { NodeRecord } from './NodeRecord';
import { loadScene } from './savedHouse';

/** The list of the houses that have an event file. */
export const EVENT_FILES = 'res/cfg/allRoleHouseNames.json';

/**
 * Adds everything that a house or stage needs to the panel's loader: its record, its event file if it has one, its
 * pictures and figures. After that, the panel can create the house in `buildUi` with `HouseCenter.create`.
 */
export function preloadHouse(loader: ResLoader, houseId: HouseScene) {
  loader.addBuffer(HOUSE_DATA_FILE);
  loader.add('res/prefab/vCinemaTalkDialog.json');
  loader.addCall((next) => loadEventFile(houseId, next));
  loader.addCall((next) => {
    const files = new ResLoader(houseId);
    const scene = loadScene(houseId);
    if (scene) addNodeFiles(scene, files);
    files.setParent(loader);
    files.setLoadingCallback(() => next());
    files.loadAll();
  });
}

/** Loads the house's event file, if it has one. */
export function loadEventFile(houseId: HouseScene, next: Done) {
  mgrRes.loadJson(EVENT_FILES, (names) => {
    if (!names) Logger.error('未加载allRoleHouseNames');
    if (!Array.isArray(names) || !names.includes(houseId)) return next();
    mgrRes.loadBuffer(eventFileOf(houseId), () => next());
  });
}

/** Adds the pictures and figures of a node and of everything in it. */
function addNodeFiles({ comData, child }: NodeRecord, loader: ResLoader) {
  if ('sprites' in comData) for (const picture of comData.sprites) loader.addImage(IMAGE_ROOT + picture);
  if ('spine' in comData) loader.addCall((next) => Spine.preload(SPINE_ROOT + comData.spine.res, next));
  for (const node of child) addNodeFiles(node, loader);
}
