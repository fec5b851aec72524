/** Hidden parts are only in the exported scene, until the player has earned them. */
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { playScaleAndJump } from '../../../ui/effects/jumps';
import { placeIn } from '../../../ui/helper/places';
import { HOUSE_NODE_TYPE } from '../constants';
import { createNode } from './buildNodes';
import { loadFromExportData } from './exportedScenes';
import type { HouseCenter } from './HouseCenter';
import { HouseLogicNode, type HouseNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { findPartData, type NodeRecord } from './NodeRecord';

/** In front of everything else in the house. */
const FLYING_ORDER = 10000;

/** Builds the hidden part with this name at its place in the exported scene. With `flyIn`, it comes from the middle. */
export function createHideNode(house: HouseCenter, name: string, flyIn = false) {
  if (house.findAnywhere(name)) {
    Logger.warn('createSpeNode 节点已存在，重复创建:', name);
    return;
  }
  const place = findPartData(name, loadFromExportData(house.houseId));
  if (!place) {
    Logger.error('createSpeNode 找不到节点:', name);
    return;
  }
  const [parentRecord, index] = place;
  const parent = house.findChildByName(parentRecord.name);
  if (!parent) {
    Logger.error('节点的父节点不存在:', parentRecord.name);
    return;
  }
  Logger.log('创建隐藏节点:', name);
  const record = parentRecord.child[index]!;
  const node = createNode(house, record, parent, true);
  if (node && flyIn) flyTo(house, node, record);
}

/** A copy flies to the new part, and disappears there. */
function flyTo(house: HouseCenter, node: HouseNode, record: NodeRecord) {
  const root = house.housePartRoot!;
  const goal = placeIn(root, node);
  const copy = createNode(house, record, root, true);
  if (!copy) return;
  if (copy instanceof HouseLogicNode) copy.houseNodeType = null;
  if (copy instanceof HousePartBase) copy.customZOrder = FLYING_ORDER;
  copy.mouseEnabled = false;
  const start = root.globalToLocal(_G.center);
  copy.pos(start.x, start.y);
  playScaleAndJump(copy, goal, 1, 1, 1, () => copy.destroy());
}

/** For developers: reveals all hidden parts at once. */
export function createAllHideNode(house: HouseCenter) {
  const walk = ({ name, comData, child }: NodeRecord) => {
    if (comData.type !== HOUSE_NODE_TYPE.HIDE) child.forEach(walk);
    else if (house.findAnywhere(name)) Logger.warn('影藏节点已存在:', name);
    else createHideNode(house, name);
  };
  const scene = loadFromExportData(house.houseId);
  if (scene) walk(scene);
}
