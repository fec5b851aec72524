/** A scene, built node by node. */
import type { MaterialFile, MeshData, ModelFile, NodeFile } from '../../../src/platform/files3d/write';

type Look = Omit<NodeFile, 'name' | 'children'>;
/**
 * `children` is required here, unlike in a `NodeFile`, so that `node` and `model` can push into it
 * at any depth.
 */
interface Growing extends NodeFile {
  readonly children: Growing[];
}

/** A node for a file that already has this many meshes and materials. */
export function renumbered({ children, ...node }: NodeFile, meshes: number, materials: number): NodeFile {
  const { mesh, particles, trail } = node;
  return {
    ...node,
    mesh: mesh && {
      mesh: meshes + mesh.mesh,
      materials: mesh.materials.map((index) => (index === null ? null : materials + index)),
    },
    particles: particles && { ...particles, material: materials + particles.material },
    trail: trail && { ...trail, material: materials + trail.material },
    children: children?.map((child) => renumbered(child, meshes, materials)),
  };
}

/**
 * All nodes share one list of meshes and one of materials, and refer to them by index. Entries are
 * only ever appended, so indices that were handed out earlier stay valid.
 */
export class SceneTree {
  private readonly root: Growing;
  private readonly meshes: MeshData[] = [];
  private readonly materials: (MaterialFile | string)[] = [];

  constructor(name = 'film') {
    this.root = { name, children: [] };
  }

  get file(): ModelFile {
    return { root: this.root, meshes: this.meshes, materials: this.materials };
  }

  /** Creates the node at the path, and any missing ones above it. */
  node(path: string, look: Look = {}): Growing {
    let node = this.root;
    for (const name of path.split('/')) {
      // Siblings are told apart by name alone, so a path that is used twice leads to the same
      // node.
      const known = node.children.find((child) => child.name === name);
      const child = known ?? { name, children: [] };
      if (!known) node.children.push(child);
      node = child;
    }
    // Only the last node of the path gets the look. A later call for the same path overwrites the
    // fields that it names and keeps the others.
    return Object.assign(node, look);
  }

  /** The node at the path replaces the model's root. */
  model(path: string, { root, meshes = [], materials = [] }: ModelFile, look: Look = {}) {
    // This must come before the pushes below, because the old lengths are the offsets: with 2
    // meshes in the list, the model's mesh 0 becomes 2.
    const { children = [] } = renumbered(root, this.meshes.length, this.materials.length);
    this.meshes.push(...meshes);
    this.materials.push(...materials);
    // Bones are paths of names from the root, so they need the new prefix: under `a/b`, the bone
    // `['hip']` becomes `['a', 'b', 'hip']`.
    const adopt = ({ bones, children = [], ...node }: NodeFile): Growing => ({
      ...node,
      bones: bones?.map((bone) => [...path.split('/'), ...bone]),
      children: children.map(adopt),
    });
    this.node(path, look).children.push(...children.map(adopt));
  }
}
