/** Builds the nodes of a house from their records. */
import { Logger } from '../../../core/Logger';
import type { Sprite } from '../../../platform';
import { SPINE_ROOT, HOUSE_NODE_TYPE as TYPE } from '../constants';
import type { HouseCenter } from './HouseCenter';
import { HouseLogicNode, type HouseNode } from './HouseLogicNode';
import { HousePartBase } from './HousePartBase';
import { createByPartId } from './HousePartFactory';
import { HouseSpineNode } from './HouseSpineNode';
import type { FigureRecord, NodeContent, NodeRecord } from './NodeRecord';

/**
 * Builds a node with everything in its record. Hidden parts are only built when the player has earned them. Returns
 * null if the record gives no node; then nothing inside it is built either.
 */
export function createNode(
  house: HouseCenter,
  record: NodeRecord,
  parent: Sprite,
  revealHidden = false,
): HouseNode | null {
  // Adding the node to its parent, and building what is inside it, is left to this method.
  // makeNode only creates the node and enters it in the lists of the part and the house.
  const node = makeNode(house, record, parent, revealHidden);
  if (!node) return null;
  parent.addChild(node);
  applyGeometry(node, record);
  // A number of 0 counts as missing, so such a node gets a new one too.
  node.houseNodeUid = record.uid || house.takeUid();
  if (node instanceof HouseLogicNode) node.initState(record.saveData);
  // The new node is now the parent, which is how makeNode finds the part that owns a figure,
  // picture or container. A child that gives no node is skipped, and its siblings are still built.
  for (const child of record.child) createNode(house, child, node, revealHidden);
  return node;
}

function applyGeometry(node: HouseNode, { name, pos, scl, size, pivot, rot, visible }: NodeRecord) {
  [node.scaleX, node.scaleY] = scl;
  [node.width, node.height] = size;
  [node.pivotX, node.pivotY] = pivot;
  node.pos(...pos);
  node.rotation = rot;
  node.name = name;
  // Without a value in the record, the node stays as visible as it was created.
  if (visible !== undefined) node.visible = visible;
}

function makeNode(house: HouseCenter, record: NodeRecord, parent: Sprite, revealHidden: boolean): HouseNode | null {
  const { comData } = record;
  // Only the direct parent counts as owner. A picture inside a container of a part is built, but
  // it does not become one of the part's views, so the part does not flip it itself.
  const owner = parent instanceof HousePartBase ? parent : null;
  switch (comData.type) {
    case TYPE.PART:
      return makePart(house, record, comData.partId, Logger.warn);
    case TYPE.HIDE:
      // A part that stays hidden gives no message and its record keeps its children, unlike a part
      // without a row. createHideNode can therefore build it later with `revealHidden`.
      return revealHidden ? makePart(house, record, comData.partId, Logger.error) : null;
    case TYPE.SPINE:
      return makeFigure(house, comData.spine, owner);
    case TYPE.IMAGE: {
      const picture = pictureNode(comData);
      owner?.views.addView(picture);
      return picture;
    }
    case TYPE.CONTAINER: {
      const container = logicNode(comData.type);
      owner?.addContainer(container);
      return container;
    }
    case TYPE.ROOT: {
      // The message does not stop the build: a second root takes the place of the first in
      // `housePartRoot`.
      if (house.housePartRoot) Logger.error('HouseCenter._createNode. 一个房子出现多个根节点.');
      house.housePartRoot = pictureNode(comData);
      return house.housePartRoot;
    }
    case TYPE.SIGN:
      return logicNode(comData.type);
    case TYPE.NORMAL:
      Logger.warn('怎么会有普通节点?');
      return logicNode(comData.type);
    default:
      // The types allow no other value, but records are read from JSON, which nothing checks
      // against them.
      Logger.error('HouseCenter.createNode未知节点类型:', (comData as { type: unknown }).type);
      return null;
  }
}

function logicNode(type: HouseLogicNode['houseNodeType']) {
  const node = new HouseLogicNode();
  node.houseNodeType = type;
  return node;
}

function pictureNode({ type, sprites, spriteIndex }: Extract<NodeContent, { readonly sprites: unknown }>) {
  return logicNode(type).setSprites(sprites).setSpriteIndex(spriteIndex);
}

/** If the row of a part is missing, everything inside it is left out and also removed from the record. */
function makePart(house: HouseCenter, record: NodeRecord, partId: string, complain: typeof Logger.warn) {
  const row = house.get_house_part_event_trigger_db(partId);
  if (row) return createByPartId(house, row);
  complain('节点无法创建，节点下的所有部件都不可见。', partId);
  // The list is emptied in place. A record from loadFromExportData is the shared original, so
  // later builds from it find no children here either.
  record.child.length = 0;
  return null;
}

function makeFigure(house: HouseCenter, { res, anim, loop, speed }: FigureRecord, owner: HousePartBase | null) {
  const figure = new HouseSpineNode(SPINE_ROOT + res, owner?.row?.guadian?.length ? 1 : 0);
  if (anim) figure.play(anim, loop);
  // A speed of 0 is passed over, and the figure keeps the speed it was created with.
  if (speed) figure.setTimeScale(speed);
  if (owner) {
    owner.views.addView(figure);
    // The entry holds the part and not the figure, because friendsBeside looks for friends through
    // this list. A figure outside a part is not entered.
    house.allSpineNode.push({ res, node: owner });
  }
  return figure;
}
