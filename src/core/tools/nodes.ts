/** Finds and changes 2D or 3D nodes, and follows touches on a node. */
import { type PointerInput, type Sprite, type Sprite3D, type TreeNode, Vector3, type XY } from '../../platform';
import { TAP_DISTANCE } from '../TAP_DISTANCE';
import { Mathf } from './Mathf';

/** One phase of a touch. Points are stage points. */
export interface Touch {
  isBegin: boolean;
  isMove: boolean;
  isEnd: boolean;
  isCancel: boolean;
  /** Whether the touch was a tap. */
  isClick: boolean;
  pos: XY;
  beginPos: XY;
}

/** Finds a child by its name, or by a path of names joined by "/". "/" is the node itself. */
export function getChild<Node extends TreeNode<Node>>(node: Node, path: string): Node | null {
  if (!path) return null;
  if (path === '/') return node;
  return node.getChildByPath(path.split('/'));
}

/** Finds a node of that name at any depth; the node itself is tried first. */
export function findChild<Node extends TreeNode<Node>>(node: Node, name: string): Node | null {
  if (node.name === name) return node;
  for (const child of node.children) {
    const found = findChild(child, name);
    if (found) return found;
  }
  return null;
}

/** Sets the layer of the node and of everything below it. */
export function setLayer(node: Sprite3D, layer: number) {
  node.layer = layer;
  for (const child of node.children) setLayer(child, layer);
}

/**
 * Attaches a node to the first one with this name. Returns false if there is none.
 * @public For code that finds an object by its node.
 */
export function link2Node(name: string, root: Sprite3D, child: Sprite3D) {
  const parent = findChild(root, name);
  if (!parent) return false;
  parent.addChild(child);
  child.transform.localPosition = new Vector3();
  return true;
}
/** @public For code that finds an object by its node. */
export function unLink2Node(child: Sprite3D) {
  child.removeSelf();
}

/**
 * The angle between two vectors in radians, or 0 if one is missing or has no length.
 * @public For things that point at each other.
 */
export function calcAngleA2B(one: Vector3 | null | undefined, other: Vector3 | null | undefined) {
  if (!one || !other) return 0;
  const lengths = one.mag() * other.mag();
  return lengths && Math.acos(Mathf.clamp(one.dot(other) / lengths, -1, 1));
}

/** Follows a touch from the press on the node to the release there, or until it leaves the node. */
export function registerTouchHander(node: Sprite, touch: (touch: Touch) => void) {
  let beginPos: XY | null = null;
  const tell = ({ stageX: x, stageY: y }: PointerInput, phase: 'begin' | 'move' | 'end' | 'cancel') => {
    if (!beginPos) return;
    const isNear = Math.abs(x - beginPos.x) < TAP_DISTANCE && Math.abs(y - beginPos.y) < TAP_DISTANCE;
    const told = {
      isBegin: phase === 'begin',
      isMove: phase === 'move',
      isEnd: phase === 'end',
      isCancel: phase === 'cancel',
      isClick: phase === 'end' && isNear,
      pos: { x, y },
      beginPos,
    };
    if (told.isEnd || told.isCancel) beginPos = null;
    touch(told);
  };
  node.on('mousedown', node, (input) => {
    beginPos = { x: input.stageX, y: input.stageY };
    tell(input, 'begin');
  });
  node.on('mousemove', node, (input) => tell(input, 'move'));
  node.on('mouseup', node, (input) => tell(input, 'end'));
  node.on('mouseout', node, (input) => tell(input, 'cancel'));
}

/** This also removes other code's pointer listeners from the node. */
export function unRegisterTouchHander(node: Sprite) {
  for (const name of ['mousedown', 'mousemove', 'mouseup', 'mouseout'] as const) node.offAll(name);
}
