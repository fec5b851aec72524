/** Converts positions: on the stage, in other nodes, in front of cameras. Results go into `out` or a new point. */
import { _G } from '../../core/_G';
import { type Camera, Ray, type Sprite, stage, Vector2, Vector3, type XY, type XYZ } from '../../platform';

/**
 * The node's position on the stage, or in the given node above it. If the node has no parent, `out` does not change.
 */
export function getSelfGlobalPos(
  node: Sprite | null | undefined,
  out: XY = new Vector2(),
  ancestor: Sprite | null = null,
): XY {
  if (!node?.parent) return out;
  out.x = node.x;
  out.y = node.y;
  return node.parent.localToAncestor(out, ancestor);
}

/** Converts a point of one node, by default its origin, to a point of another. Changes the given point. */
export function local2local(from: Sprite, to: Sprite, point: XY = new Vector2()): XY {
  return to.globalToLocal(from.localToGlobal(point));
}

/** The position of a node, as a point of another one. */
export const placeIn = (space: Sprite, node: Sprite): XY => space.globalToLocal(getSelfGlobalPos(node));

/** The middle of a node's box, as a point of the stage or of the given node. */
export function middleOf(node: Sprite, space?: Sprite): XY {
  const middle = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
  return space ? space.globalToLocal(middle) : middle;
}

/** Makes a node grow and turn around its middle, which is then also the point that `x` and `y` place. */
export function pivotOnMiddle(node: Sprite) {
  node.pivotX = node.width / 2;
  node.pivotY = node.height / 2;
}

/** Gives a node another parent, but keeps its position on the screen. */
export function moveNodeToNodeByKeepPos(node: Sprite | null | undefined, parent: Sprite) {
  if (!node?.parent || node.destroyed) return;
  const place = getSelfGlobalPos(node);
  parent.addChild(node);
  if (parent.destroyed) return;
  const { x, y } = parent.globalToLocal(place);
  node.pos(x, y);
}

/** Whether the node is `outer`, or somewhere below it. */
export const isInside = (node: Sprite | null, outer: Sprite): boolean =>
  node !== null && (node === outer || isInside(node.parent, outer));

/** Whether the node is on the stage, and neither it nor anything above it is hidden. */
export const isShown = (node: Sprite | null): boolean => !!node?.visible && (node === stage || isShown(node.parent));

/** A finger hides what is under it and to its lower right, so what it holds by the middle is this far above. */
export const ABOVE_FINGER = { x: 0, y: -70 } as const;

/** Moves a node to the finger, or this far from it. */
export function followMouse(node: Sprite, offsetX = 0, offsetY = 0) {
  if (!node.parent) return;
  const { x, y } = node.parent.globalToLocal(new Vector2(stage.mouseX + offsetX, stage.mouseY + offsetY));
  node.pos(x, y);
}

/** The position of a stage point in front of an orthographic camera, at z 0. */
export function global2camera(point: XY, camera: Camera, out = new Vector3()): Vector3 {
  return camera.screenToOrthographic(out.setTo(point.x, point.y, 0), out);
}
export function node2camera(node: Sprite, camera: Camera, out?: Vector3): Vector3 {
  return global2camera(getSelfGlobalPos(node), camera, out);
}

/** Where a point of the 3D world appears on the stage. */
export function worldToScreen(camera: Camera, point: XYZ, out: XY = new Vector2()): XY {
  const { x, y } = camera.worldToViewport(point);
  out.x = x / stage.clientScaleX;
  out.y = y / stage.clientScaleY;
  return out;
}
export function screenToRay(point: XY, camera: Camera, out = new Ray()): Ray {
  return camera.viewportToRay(convertScreenToCanvas(point), out);
}
/** Converts stage units to canvas pixels. */
export function convertScreenToCanvas(point: XY, out = new Vector2()): Vector2 {
  out.x = point.x * stage.clientScaleX;
  out.y = point.y * stage.clientScaleY;
  return out;
}

/**
 * The horizontal scale of a node, multiplied by those of all nodes above it.
 * @public For things that must look as large as a node.
 */
export function calcRecursiveScale(node: Sprite): number {
  return node.scaleX * (node.parent ? calcRecursiveScale(node.parent) : 1);
}

/**
 * Moves nodes of a panel that fills the canvas to the edges of the fitted area.
 * @public For nodes at the edges of such a panel.
 */
export function resetAnchor(top?: Sprite | null, left?: Sprite | null, bottom?: Sprite | null, right?: Sprite | null) {
  if (top) top.y = _G.top;
  if (left) left.x = _G.left;
  if (bottom) bottom.y = _G.bottom;
  if (right) right.x = _G.right;
}
