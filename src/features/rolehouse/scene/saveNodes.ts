/** Turns the nodes of an open house into records. */
import { Logger } from '../../../core/Logger';
import type { Sprite } from '../../../platform';
import { HOUSE_NODE_TYPE as TYPE } from '../constants';
import { HouseLogicNode, type HouseNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { HouseSpineNode } from './HouseSpineNode';
import type { NodeContent, NodeRecord, NodeState } from './NodeRecord';

/**
 * The record of a node with everything inside it. Null for nodes that are not part of the house, such as tags, tips and
 * bubbles. A part above the house is written at the place to which it belongs, a jumping one where it will land, and a
 * wobbling one with its normal scale.
 */
export function getNodeSaveData(node: Sprite, above: readonly HousePartBase[] = []): NodeRecord | null {
  if (!isHouseNode(node)) {
    Logger.log('HouseCenter.getNodeSaveData 未知节点类型:', node.name);
    return null;
  }
  const isPart = node instanceof HousePartBase;
  const { x, y } = isPart ? node.restingPlace : node;
  const { scaleX, scaleY } = isPart ? node.restingScale : node;
  return {
    name: node.name,
    pos: [x, y],
    scl: [scaleX, scaleY],
    size: [node.width, node.height],
    pivot: [node.pivotX, node.pivotY],
    rot: node.rotation,
    visible: node.visible,
    uid: node.houseNodeUid,
    comData: contentOf(node),
    saveData: stateOf(node),
    child: childrenOf(node, above),
  };
}

function isHouseNode(node: Sprite): node is HouseNode {
  return node instanceof HouseSpineNode || (node instanceof HouseLogicNode && node.houseNodeType !== null);
}

function childrenOf(node: HouseNode, above: readonly HousePartBase[]) {
  // A figure only contains the nodes that draw it.
  if (node instanceof HouseSpineNode) return [];
  const more = above.filter((part) => part.savedParent === node);
  return [...node.children, ...more].flatMap((child) => getNodeSaveData(child, above) ?? []);
}

function contentOf(node: HouseNode): NodeContent {
  if (node instanceof HouseSpineNode) return { type: node.houseNodeType, spine: node.record };
  if (node instanceof HousePartBase) return { type: TYPE.PART, partId: node.partId };
  const { houseNodeType: type, sprites, spriteIndex } = node;
  if (type === TYPE.IMAGE || type === TYPE.ROOT) return { type, sprites, spriteIndex };
  if (type === TYPE.CONTAINER || type === TYPE.SIGN) return { type };
  Logger.warn('怎么会有普通节点?');
  return { type: TYPE.NORMAL };
}

function stateOf(node: HouseNode): NodeState {
  if (node instanceof HouseSpineNode) return {};
  const state: NodeState = node.userVar ? { userVar: node.userVar } : {};
  if (!(node instanceof HousePartBase)) return state;
  const { isTouchEnable, isDragEnable, touchSwitch, customZOrder, parentUid, posOnParent } = node;
  Object.assign(state, { isTouchEnable, isDragEnable });
  if (touchSwitch !== undefined) state.touchSwitch = touchSwitch;
  if (customZOrder) state.customZOrder = customZOrder;
  return parentUid ? { ...state, parentUid, posOnParent } : state;
}
