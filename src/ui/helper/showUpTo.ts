import type { Sprite } from '../../platform';

/** Shows this many of the nodes, from the first one on, and hides the others. */
export function showUpTo(nodes: readonly Sprite[], count: number) {
  for (const [index, node] of nodes.entries()) node.visible = index < count;
}
