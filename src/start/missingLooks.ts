/** For tests: what a player should see now, but does not. */
import { DressedDoll } from '../avatar/doll/DressedDoll';
import { PART_TYPE } from '../data/constants/PART_TYPE';
import { Scene3D, type Sprite, type Sprite3D, stage } from '../platform';
import { findAllMeshRenderers, findAllSkinnedMeshRenderers } from '../ui/helper/nodes';
import { boxOf } from './boxes';

/**
 * Alpha below which a node, with everything under it, counts as invisible.
 */
const FAINTEST = 0.05;

function isOnScreen(node: Sprite): boolean {
  const { x, y, width, height } = boxOf(node);
  // A box that merely touches an edge is off the screen: with x = -50 and width = 50 its right
  // side is at 0, which is not above 0.
  return x + width > 0 && x < stage.width && y + height > 0 && y < stage.height;
}

/** The path of a node: its name after those of its parents. */
function pathOf(node: Sprite | null): string {
  // The recursion ends at the stage or at a node without a parent, and both add nothing, so a
  // button in a panel on the stage gives /panel/button.
  return node && node !== stage ? `${pathOf(node.parent)}/${node.name}` : '';
}

function findUndressed(node: Sprite3D): DressedDoll[] {
  if (!node.active) return [];
  // A doll also counts as bare while isInit is false; its parts are not asked for until then.
  const isBare = node instanceof DressedDoll && !(node.isInit && node.getPartByType(PART_TYPE.dress));
  return [...(isBare ? [node] : []), ...node.children.flatMap(findUndressed)];
}

function missingIn3D(scene: Scene3D): string[] {
  const renderers = [
    ...findAllMeshRenderers(scene.root, null, true),
    ...findAllSkinnedMeshRenderers(scene.root, null, true),
  ];
  const lost = renderers
    .filter(({ enabled, owner }) => enabled && owner.activeInHierarchy)
    .flatMap(({ sharedMaterials, owner }) =>
      sharedMaterials.flatMap((material) => {
        const picture = material?.albedoTexture;
        // A material without a texture reports nothing, because undefined is not false.
        return picture?.destroyed || picture?.ready === false ? `the picture ${picture.url} on ${owner.name}` : [];
      }),
    );
  return [...lost, ...findUndressed(scene.root).map(({ name }) => `the clothes of the doll ${name}`)];
}

/** Pictures that are missing or destroyed, and dolls without clothes, each with its path. */
export function missingLooks(node: Sprite = stage): string[] {
  if (!node.visible || node.alpha < FAINTEST) return [];
  const { texture } = node;
  // Being off the screen excuses only the node's own picture; its children are still searched, as
  // they may lie elsewhere.
  const isLost = texture !== null && (texture.destroyed || !texture.ready) && isOnScreen(node);
  return [
    ...(isLost ? [`the picture ${texture.url} of ${pathOf(node)}`] : []),
    ...(node instanceof Scene3D ? missingIn3D(node) : []),
    ...node.children.flatMap(missingLooks),
  ];
}
