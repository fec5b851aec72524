/** Finds the node under the pointer from the current positions. */
import type { Sprite } from './Sprite';

/** The topmost node that catches at a point of the node's parent; null when the point falls through. */
export function hitTest(node: Sprite, parentX: number, parentY: number): Sprite | null {
  if (!node.visible || node.mouseEnabled === false) return null;
  const point = { x: parentX, y: parentY };
  if (!node.fromParent(point)) return null;
  const { x, y } = point;
  const clip = node.scrollRect;
  if (clip && !clip.contains(x, y)) return null;

  const { children } = node;
  for (let i = children.length - 1; i >= 0; i--) {
    const hit = hitTest(children[i]!, x, y);
    if (hit) return hit;
  }
  return node.catchesPointer && node.touchAreas.some((area) => area.contains(x, y)) ? node : null;
}
