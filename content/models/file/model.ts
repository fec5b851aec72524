/** Joins shapes to the model files of the game. */
import { MeshoptEncoder } from 'meshoptimizer';
import type { MaterialFile, MeshData, ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import { pathTo, type Skeleton } from '../doll/bones';
import type { Shape } from '../shape/Shape';
import type { Vector3 } from '../shape/vectors';

/** One drawable part of a mesh. */
export interface Slot {
  readonly shape: Shape;
  readonly material: MaterialFile;
}
export interface MeshNode {
  readonly name: string;
  readonly slots: readonly Slot[];
}

interface Options {
  readonly name: string;
  readonly meshes: readonly MeshNode[];
  /** Bones and other nodes. Without them the meshes stand still. */
  readonly skeleton?: Skeleton;
  readonly animator?: NodeFile['animator'];
  /** Where the model's own root is in the world in which its shapes were made. */
  readonly origin?: Vector3;
}

/** Plays only the clips that code gives it. */
export const animator = { layers: [{ name: '', playOnWake: false, states: [] }] };

/** How many steps a metre has for stored places: fine enough for the eye, and coarse enough to pack well. */
const PLACES = 20_000;
const NORMALS = 120;
const PICTURE = 4096;
const rounded = (value: number, steps: number) => Math.round(value * steps) / steps;

await MeshoptEncoder.ready;

export function modelOf({ name, meshes, skeleton, animator, origin }: Options): ModelFile {
  const built = meshes.map((node) => meshOf(node.slots, skeleton, origin));
  const materials: MaterialFile[] = [];
  const nodes = meshes.map(
    ({ name: node, slots }, mesh): NodeFile => ({
      name: node,
      mesh: { mesh, materials: slots.map(({ material }) => materials.push(material) - 1) },
      bones: skeleton && built[mesh]!.bones.map((bone) => pathTo(skeleton, bone)),
    }),
  );
  const joints = skeleton ? jointsOf(skeleton, null, origin) : [];
  return {
    root: { name, animator, children: [...nodes, ...joints] },
    meshes: built.map(({ data }) => data),
    materials,
  };
}

function jointsOf(skeleton: Skeleton, parent: string | null, from?: Vector3): NodeFile[] {
  return Object.entries(skeleton)
    .filter(([, joint]) => joint.parent === parent)
    .map(([name, { place, scale }]) => ({
      name,
      position: (from ? place.clone().sub(from) : place).toArray(),
      scale: scale === undefined ? undefined : [scale, scale, scale],
      children: jointsOf(skeleton, name, place),
    }));
}

function meshOf(slots: readonly Slot[], skeleton?: Skeleton, origin?: Vector3): { data: MeshData; bones: string[] } {
  const used = new Set(slots.flatMap(({ shape }) => shape.corners.flatMap(({ bones }) => bones.map(([bone]) => bone))));
  const bones = skeleton ? Object.keys(skeleton).filter((bone) => used.has(bone)) : [];
  const corners: Shape['corners'] = [];
  const indices = slots.map(({ shape }) => {
    // Puts neighbours next to each other, which draws faster and packs better.
    const list = Uint32Array.from(shape.triangles);
    const [places, count] = MeshoptEncoder.reorderMesh(list, true, true);
    const first = corners.length;
    corners.length = first + count;
    for (const [i, corner] of shape.corners.entries()) {
      const place = places[i]!;
      if (place < count) corners[first + place] = corner;
    }
    return list.map((corner) => corner + first);
  });
  const numbers = (read: (corner: Shape['corners'][number]) => readonly number[]) =>
    Float32Array.from(corners.flatMap(read));
  const four = (values: readonly number[]) => [0, 1, 2, 3].map((i) => values[i] ?? 0);
  const from = origin?.toArray() ?? [0, 0, 0];
  const data: MeshData = {
    positions: numbers(({ place }) => place.toArray().map((value, i) => rounded(value - from[i]!, PLACES))),
    normals: numbers(({ normal }) => normal.toArray().map((value) => rounded(value, NORMALS))),
    uvs: numbers(({ u, v }) => [rounded(u, PICTURE), rounded(v, PICTURE)]),
    indices,
  };
  if (!skeleton) return { data, bones };
  const skin = {
    boneIndices: numbers(({ bones: own }) => four(own.map(([bone]) => bones.indexOf(bone)))),
    boneWeights: numbers(({ bones: own }) => four(wholeShares(own.map(([, share]) => share)))),
    bindPoses: Float32Array.from(
      bones.flatMap((bone) => {
        const { x, y, z } = skeleton[bone]!.place;
        return [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, from[0] - x, from[1] - y, from[2] - z, 1];
      }),
    ),
  };
  return { data: { ...data, ...skin }, bones };
}

/** Rounds shares to steps of 1 / 64 that still add up to 1. */
function wholeShares(shares: readonly number[]): number[] {
  const steps = shares.map((share) => rounded(share, 64));
  const [first = 1, ...rest] = steps;
  return [first + 1 - steps.reduce((sum, step) => sum + step, 0), ...rest];
}
