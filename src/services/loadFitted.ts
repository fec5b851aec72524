import type { Sprite } from '../platform';

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** Shows a picture of unknown size as large as the room allows, without distortion. The node keeps its anchor. */
export function loadFitted(node: Sprite, url: string, room: Size) {
  node.loadImage(url, () => {
    const { texture } = node;
    if (!texture) return;
    const scale = Math.min(room.width / texture.width, room.height / texture.height);
    node.width = texture.width * scale;
    node.height = texture.height * scale;
  });
}
