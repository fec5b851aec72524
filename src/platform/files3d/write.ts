/**
 * Writes 3D files, for the scripts that create the game's content.
 *
 *     const stars: ParticleData = {
 *       duration: 0.1, bursts: [{ time: 0, min: 8, max: 12 }], startLifetime: [0.5, 0.8], startSize: [0.2, 0.4],
 *       startSpeed: [1, 2], shape: { type: 'circle', radius: 0.2 }, sizeOverLife: [0, 1, 1, 0],
 *     };
 *     writeFileSync('star.lh', writeModel({
 *       root: { name: 'star', children: [{ name: 'stars', particles: { particles: stars, material: 0 } }] },
 *       materials: [{ type: 'particles', texture: 'res/effect/star.png', mode: 'additive' }],
 *     }));
 */
import type { ClipFile, MaterialFile, MeshData, ModelFile } from './format';
import { Coarse, pack } from './pack';

export type * from './format';

/** The lists of a mesh for which 16 bits per number are enough, each with its number of columns. */
const MESH_COLUMNS = { positions: 3, normals: 3, uvs: 2, colors: 4, boneWeights: 4 } as const;

function coarsened(mesh: MeshData): object {
  const lists = Object.entries(MESH_COLUMNS).flatMap(([name, columns]) => {
    const numbers = mesh[name as keyof typeof MESH_COLUMNS];
    return numbers ? [[name, new Coarse(numbers, columns)]] : [];
  });
  return {
    ...mesh,
    ...Object.fromEntries(lists),
    boneIndices: mesh.boneIndices && Uint32Array.from(mesh.boneIndices),
  };
}

/** A ".lh" or ".ls" file. */
export function writeModel(model: ModelFile): Uint8Array {
  return pack({ ...model, meshes: model.meshes?.map(coarsened) });
}
/** A ".lani" file. */
export function writeClip(clip: ClipFile): Uint8Array {
  return pack(clip);
}
/** A ".lmat" file. */
export function writeMaterial(material: MaterialFile): Uint8Array {
  return pack(material);
}
