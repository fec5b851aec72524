/** The vertices of meshes for hit tests: where the bones have moved them, and which ones each part uses. */
import { Timer } from '../../core/Timer';
import { type Mesh, type Renderer, SkinnedMeshRenderer, type Vector3 } from '../../platform';

/** Seconds for which the positions of moved vertices are accurate enough. */
const skinnedVertsWorldPosCalcDeltaTime = 0.1;

/** The current pose of one skinned mesh. */
interface Pose {
  /** The positions of the vertices in the world, three numbers each. */
  readonly places: Float32Array;
  /** For each part, when its positions must be recalculated. */
  readonly staleAt: number[];
}
const poses = new WeakMap<SkinnedMeshRenderer, Pose>();
/** The vertices of each part, by their indices. */
const corners = new WeakMap<Mesh, Uint32Array[]>();

/** Whether bones move the mesh. A skinned renderer without bones shows its mesh where the node is. */
export function isSkinned(renderer: Renderer): renderer is SkinnedMeshRenderer {
  return renderer instanceof SkinnedMeshRenderer && renderer.bones.length > 0;
}

/** The vertices of the triangles of a sub-mesh, each once, the last one first. */
export function cornersOf(mesh: Mesh, subMesh: number): Uint32Array {
  const parts = corners.get(mesh) ?? [];
  corners.set(mesh, parts);
  parts[subMesh] ??= Uint32Array.from(new Set(mesh.getIndices(subMesh)))
    .sort()
    .reverse();
  return parts[subMesh];
}

/** Where the vertices of these parts are in the world. Recent positions are reused unless `force` is set. */
export function calcSkinnedMeshVerts(
  renderer: SkinnedMeshRenderer,
  subMeshes: readonly number[],
  force = false,
): Float32Array {
  const mesh = renderer.mesh!;
  const pose = poses.get(renderer) ?? { places: mesh.getPositions().slice(), staleAt: [] };
  poses.set(renderer, pose);
  const stale = subMeshes.filter((part) => force || Timer.now >= (pose.staleAt[part] ?? 0));
  if (!stale.length) return pose.places;
  const matrices = renderer.getBoneMatrices();
  for (const part of stale) {
    for (const corner of cornersOf(mesh, part)) movePlace(mesh, matrices, corner, pose.places);
    pose.staleAt[part] = Timer.now + skinnedVertsWorldPosCalcDeltaTime;
  }
  return pose.places;
}

function movePlace(mesh: Mesh, matrices: Float32Array, corner: number, out: Float32Array) {
  const stored = mesh.getPositions();
  const bones = mesh.getBoneIndices();
  const weights = mesh.getBoneWeights();
  const x = stored[corner * 3]!;
  const y = stored[corner * 3 + 1]!;
  const z = stored[corner * 3 + 2]!;
  for (let axis = 0; axis < 3; axis++) {
    let place = 0;
    for (let i = corner * 4; i < corner * 4 + 4; i++) {
      const row = bones[i]! * 16 + axis;
      const moved = matrices[row]! * x + matrices[row + 4]! * y + matrices[row + 8]! * z + matrices[row + 12]!;
      place += weights[i]! * moved;
    }
    out[corner * 3 + axis] = place;
  }
}

export function placeOf(places: Float32Array, corner: number, out: Vector3): Vector3 {
  return out.setTo(places[corner * 3]!, places[corner * 3 + 1]!, places[corner * 3 + 2]!);
}
