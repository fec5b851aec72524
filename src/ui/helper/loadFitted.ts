import { Mathf } from '../../core/tools/Mathf';
import type { Sprite } from '../../platform';

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** The sizes of nodes before their first picture. */
const firstSizes = new WeakMap<Sprite, Size>();

/**
 * Shows a picture of unknown size in a node, as large as the node was at first, without distortion. The node keeps its
 * anchor.
 */
export function loadFitted(node: Sprite, url: string, loaded = () => {}) {
  const room = firstSizes.get(node) ?? { width: node.width, height: node.height };
  firstSizes.set(node, room);
  node.loadImage(url, () => {
    const { texture } = node;
    if (!texture) return;
    const scale = Mathf.getFitScale(texture.width, texture.height, room.width, room.height);
    node.width = texture.width * scale;
    node.height = texture.height * scale;
    loaded();
  });
}
