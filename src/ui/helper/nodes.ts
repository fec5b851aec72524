/** Finds what nodes hold, in 2D and 3D: scripts, meshes, particles. */
import { getChild } from '../../core/tools/nodes';
import {
  type ClassOf,
  type Component,
  MeshRenderer,
  ParticleSystem,
  SkinnedMeshRenderer,
  type Sprite,
  type Sprite3D,
  type Transform,
  type TreeNode,
  type Vector3,
} from '../../platform';
import { UIButton } from '../components/UIButton';

/**
 * A component of the node itself, or of the node at the end of a path of names.
 * @public For scripts on nodes that no field holds.
 */
export function getChildComponent<Node extends TreeNode<Node>, Found extends Component<Node>>(
  node: Node,
  path: string | null | undefined,
  type: ClassOf<Found>,
): Found | null {
  return (path ? getChild(node, path) : node)?.getComponent(type) ?? null;
}

/** All components of a type below the node, parents before their children. The node itself is not included. */
export function getComponentsInChildren<Node extends TreeNode<Node>, Found extends Component<Node>>(
  node: Node,
  type: ClassOf<Found>,
  out: Found[] = [],
  deep = true,
): Found[] {
  for (const child of node.children) {
    const found = child.getComponent(type);
    if (found) out.push(found);
    if (deep) getComponentsInChildren(child, type, out);
  }
  return out;
}
/** The mesh renderers of the children; with `deep`, those of all descendants. */
export function findAllMeshRenderers(node: Sprite3D, out?: MeshRenderer[] | null, deep = false) {
  return getComponentsInChildren(node, MeshRenderer, out ?? [], deep);
}
export function findAllSkinnedMeshRenderers(node: Sprite3D, out?: SkinnedMeshRenderer[] | null, deep = false) {
  return getComponentsInChildren(node, SkinnedMeshRenderer, out ?? [], deep);
}

/**
 * The node that has the mesh: this one or, with `deep`, the first descendant.
 * @public For models whose mesh is somewhere below.
 */
export function findMeshSprite(node: Sprite3D | null | undefined, deep = false) {
  return findWith(node, MeshRenderer, deep);
}
export function findSkinnedMeshSprite(node: Sprite3D | null | undefined, deep = false) {
  return findWith(node, SkinnedMeshRenderer, deep);
}
function findWith(
  node: Sprite3D | null | undefined,
  type: ClassOf<Component<Sprite3D>>,
  deep: boolean,
): Sprite3D | null {
  if (!node || node.getComponent(type)) return node ?? null;
  for (const child of deep ? node.children : []) {
    const found = findWith(child, type, deep);
    if (found) return found;
  }
  return null;
}

/** All particle systems below the node, the last child first. */
export function findAllShurikenParticleSystem(node: Sprite3D, out: ParticleSystem[] = []): ParticleSystem[] {
  for (const child of node.children.toReversed()) {
    const found = child.getComponent(ParticleSystem);
    if (found) out.push(found);
    findAllShurikenParticleSystem(child, out);
  }
  return out;
}

/** The names of an object's vector properties. */
export type VectorOf<Owner> = { [Name in keyof Owner]: Owner[Name] extends Vector3 ? Name : never }[keyof Owner];
/**
 * Sets a vector of a transform. The transform notices a change only if the vector is assigned.
 * @public For models whose position comes from a table.
 */
export function setTransformVec3Prop(transform: Transform, name: VectorOf<Transform>, x: number, y: number, z: number) {
  transform[name] = transform[name].setTo(x, y, z);
}

/** @public For a button that stays pressed. */
export function setButtonToNormal(node: Sprite) {
  const button = node.getComponent(UIButton);
  if (button) button.interactable = true;
}
