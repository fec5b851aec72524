/** Opaque pictures that fill the screen: 3D scenes below them cannot be seen. */
import type { Sprite } from './Sprite';

/** The nodes that show an opaque picture, of any size. */
const opaque = new Set<Sprite>();

/** Notes whether a node currently shows an opaque picture. */
export function noteOpaque(node: Sprite, isOpaque: boolean): void {
  if (isOpaque) opaque.add(node);
  else opaque.delete(node);
}

/** Whether such a picture lies over the node. */
export function isBehindBackdrop(node: Sprite): boolean {
  const way = wayTo(node);
  return [...opaque].some((picture) => fills(picture, way[0]!) && isDrawnLater(wayTo(picture), way));
}

function fills(picture: Sprite, { width, height }: Sprite): boolean {
  const start = picture.localToGlobal({ x: 0, y: 0 });
  const end = picture.localToGlobal({ x: picture.width, y: picture.height });
  const isLarge = start.x <= 0 && start.y <= 0 && end.x >= width && end.y >= height;
  return isLarge && wayTo(picture).every(showsWhole);
}
const showsWhole = ({ visible, alpha, rotation, pixi }: Sprite) =>
  visible && alpha === 1 && rotation === 0 && !pixi.effects?.length;

/** Whether the node at the end of the first path is drawn after the one at the end of the other. */
function isDrawnLater(way: readonly Sprite[], other: readonly Sprite[]): boolean {
  const fork = way.findIndex((node, index) => node !== other[index]);
  const siblings = way[fork - 1]?.children ?? [];
  return siblings.indexOf(way[fork]!) > siblings.indexOf(other[fork]!);
}

/** The node and everything above it, the root first. */
function wayTo(node: Sprite): Sprite[] {
  return node.parent ? [...wayTo(node.parent), node] : [node];
}
