import type { MaterialFile, MeshData, ModelFile, NodeFile } from '../../src/platform/files3d/write';
import { modelOf, type Slot } from '../models/file/model';

/** Collects the meshes and materials of a track's model, each only once. */
export class Store {
  private readonly meshes: MeshData[] = [];
  private readonly materials: MaterialFile[] = [];
  private readonly known = new Map<string, NonNullable<NodeFile['mesh']>>();

  /** What a node needs to show the thing of this name. */
  show(name: string, slots: () => readonly Slot[]): NodeFile['mesh'] {
    const known = this.known.get(name);
    if (known) return known;
    const parts = slots();
    const { meshes } = modelOf({ name, meshes: [{ name, slots: parts }] });
    const shown = {
      mesh: this.meshes.push(meshes![0]!) - 1,
      materials: parts.map(({ material }) => this.place(material)),
    };
    this.known.set(name, shown);
    return shown;
  }
  /** The model with these nodes, which contains everything that they show. */
  modelOf(root: NodeFile): ModelFile {
    return { root, meshes: this.meshes, materials: this.materials };
  }
  private place(material: MaterialFile): number {
    const found = this.materials.findIndex(
      ({ mode, texture }) => mode === material.mode && texture === material.texture,
    );
    return found < 0 ? this.materials.push(material) - 1 : found;
  }
}
