/** Puts things into a scene that the game hides or moves one by one, at places of its own choice. */
import type { ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';

export interface Things {
  readonly model: ModelFile;
  /** There is a copy at each place, under this name. */
  readonly at: Readonly<Record<string, Triple>>;
}

export function withThings(scene: ModelFile, { model, at }: Things): ModelFile {
  const { root, meshes = [], materials = [] } = scene;
  const moved = (node: NodeFile): NodeFile => ({
    ...node,
    ...(node.mesh && {
      mesh: {
        mesh: node.mesh.mesh + meshes.length,
        materials: node.mesh.materials.map((material) => (material === null ? null : material + materials.length)),
      },
    }),
    children: node.children?.map(moved),
  });
  const copies = Object.entries(at).map(([name, position]) => ({ ...moved(model.root), name, position }));
  return {
    ...scene,
    root: { ...root, children: [...(root.children ?? []), ...copies] },
    meshes: [...meshes, ...(model.meshes ?? [])],
    materials: [...materials, ...(model.materials ?? [])],
  };
}
