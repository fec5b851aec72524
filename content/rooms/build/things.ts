/** Puts things into a scene that the game hides or moves one by one. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { renumbered } from '../../films/making/SceneTree';

export interface Things {
  readonly model: ModelFile;
  /** There is a copy at each place, under this name. */
  readonly at: Readonly<Record<string, Triple>>;
}

export function withThings(scene: ModelFile, { model, at }: Things): ModelFile {
  const { root, meshes = [], materials = [] } = scene;
  const thing = renumbered(model.root, meshes.length, materials.length);
  const copies = Object.entries(at).map(([name, position]) => ({ ...thing, name, position }));
  return {
    ...scene,
    root: { ...root, children: [...(root.children ?? []), ...copies] },
    meshes: [...meshes, ...(model.meshes ?? [])],
    materials: [...materials, ...(model.materials ?? [])],
  };
}
