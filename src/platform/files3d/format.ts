/**
 * The contents of 3D files: models and effects (".lh"), scenes (".ls"), materials (".lmat") and animations (".lani").
 *
 * Pictures and other files are given by the url under which the loader knows them. Angles are in degrees, times in
 * seconds. Optional fields default to the values of a new node or material.
 */
import type { TransformPart } from '../3d/Transform';

/** The numbers of a mesh. Lists that it does not need are empty. */
export interface MeshData {
  readonly positions: Float32Array;
  readonly normals: Float32Array;
  readonly uvs: Float32Array;
  /** Red, green, blue, alpha. */
  readonly colors?: Float32Array;
  readonly boneIndices?: Float32Array;
  readonly boneWeights?: Float32Array;
  /** 16 numbers per bone: from the stored mesh to the bone's own space. */
  readonly bindPoses?: Float32Array;
  /** The vertices of each part. */
  readonly indices: readonly Uint32Array[];
}

export interface MaterialFile {
  readonly type: 'lit' | 'unlit' | 'particles' | 'trail';
  readonly name?: string;
  readonly texture?: string;
  /** Red, green, blue, alpha from 0 to 1. */
  readonly color?: readonly number[];
  /** The default is opaque. Particles and trails are always at least transparent. */
  readonly mode?: 'cutout' | 'transparent' | 'additive';
  readonly bothSides?: boolean;
  readonly renderQueue?: number;
}

/** How one node moves during a clip. */
export interface Track {
  /** Names from the animator's node down to the node that moves. */
  readonly path: readonly string[];
  readonly part: TransformPart;
  /** Seconds, rising. */
  readonly times: Float32Array;
  /** 3 numbers per time, or 4 for a rotation. */
  readonly values: Float32Array;
}

export interface ClipFile {
  readonly duration: number;
  readonly looping?: boolean;
  readonly tracks: readonly Track[];
}

/** Between a smallest and a largest value. */
export type Span = readonly [min: number, max: number];
/** Values at rising places of a life, from 0 to 1: place, value, place, value, ... */
export type Curve = readonly number[];

/** Where particles start; they fly away from the centre of the shape. */
export type EmitterShape =
  | { readonly type: 'point' }
  /** In the node's x and y, for effects in front of the interface. */
  | { readonly type: 'circle'; readonly radius: number; readonly onEdge?: boolean }
  /** From a box the particles fly along y. */
  | { readonly type: 'box'; readonly size: readonly [x: number, y: number, z: number] };

/** Everything that defines an effect. Times in seconds, angles in degrees, sizes in units. */
export interface ParticleData {
  readonly playOnAwake?: boolean;
  readonly duration: number;
  readonly looping?: boolean;
  readonly startDelay?: Span;
  readonly startLifetime: Span;
  readonly startSpeed?: Span;
  readonly startSize: Span;
  readonly startRotation?: Span;
  /** Red, green, blue, alpha. */
  readonly startColorMin?: readonly number[];
  readonly startColorMax?: readonly number[];
  readonly maxParticles?: number;
  /** Particles per second. */
  readonly rate?: number;
  readonly bursts?: readonly { readonly time: number; readonly min: number; readonly max: number }[];
  readonly shape: EmitterShape;
  /** With true, flying particles stay behind when the node moves. */
  readonly inWorld?: boolean;
  /** Units per second, each second. */
  readonly gravity?: number;
  /** The share of the speed that is lost each second. */
  readonly drag?: number;
  /** Degrees per second. */
  readonly spin?: Span;
  /** Factors over the life of each particle. */
  readonly sizeOverLife?: Curve;
  /** Place, red, green, blue, alpha, ... */
  readonly colorOverLife?: readonly number[];
  /** For a picture of several tiles. Each particle runs through them `cycles` times, or with 0 keeps a random one. */
  readonly tiles?: { readonly columns: number; readonly rows: number; readonly cycles: number };
  /** Stretches a particle along its path, by this many seconds of flight. */
  readonly stretch?: number;
}

export interface TrailData {
  /** How many seconds the trail lasts. */
  readonly time: number;
  /** The width in units, from the node (place 0) to the trail's end (place 1): place, width, ... */
  readonly width: Curve;
  /** Place, red, green, blue, alpha, ... */
  readonly color: readonly number[];
}

export interface AnimatorFile {
  readonly layers: readonly {
    readonly name: string;
    /** The state that plays automatically. */
    readonly default?: string;
    readonly playOnWake?: boolean;
    /** The clip of each state is in this file, or given by the url of a separate file. */
    readonly states: readonly { readonly name: string; readonly clip: ClipFile | string }[];
  }[];
}

export interface CameraFile {
  readonly near?: number;
  readonly far?: number;
  readonly fieldOfView?: number;
}

/** A node shows a mesh, a camera, a light or a trail, or nothing. */
export interface NodeFile {
  readonly name: string;
  readonly active?: boolean;
  readonly layer?: number;
  readonly position?: readonly number[];
  /** A quaternion: x, y, z, w. */
  readonly rotation?: readonly number[];
  readonly scale?: readonly number[];

  /** Indices in the file's lists of meshes and materials; one material for each part of the mesh, or null. */
  readonly mesh?: { readonly mesh: number; readonly materials: readonly (number | null)[] };
  /** The paths of the nodes that move the mesh, from the file's root node down. */
  readonly bones?: readonly (readonly string[])[];
  readonly camera?: CameraFile;
  /** Red, green, blue. */
  readonly light?: readonly number[];
  readonly trail?: { readonly trail: TrailData; readonly material: number };

  readonly particles?: { readonly particles: ParticleData; readonly material: number };
  readonly animator?: AnimatorFile;
  readonly children?: readonly NodeFile[];
}

export interface ModelFile {
  readonly root: NodeFile;
  readonly meshes?: readonly MeshData[];
  /** Each material is in this file, or given by the url of a separate file. */
  readonly materials?: readonly (MaterialFile | string)[];
}
