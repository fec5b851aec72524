import type { Sprite } from '../../platform';

/** Shows one of the nodes, and hides the others. Without `shown`, all are hidden. */
export function showOnly(nodes: readonly Sprite[], shown: Sprite | null | undefined) {
  for (const node of nodes) node.visible = node === shown;
}
