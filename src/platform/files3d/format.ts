/**
 * What 3D files hold: models and effects (".lh"), scenes (".ls"), materials (".lmat") and animations (".lani").
 *
 * Pictures and other files are named by the url under which the loader knows them. Angles in degrees, times in seconds.
 * What may be missing has the value that a new node or material has.
 */
import type { TransformPart } from '../3d/Transform';

/** The numbers of a mesh. Lists that it does without are empty. */
export interface MeshData {
  readonly positions: Float32Array;
  readonly normals: Float32Array;
  readonly uvs: Float32Array;
  /** Red, green, blue, alpha. */
  readonly colors?: Float32Array;
  readonly boneIndices?: Float32Array;
  readonly boneWeights?: Float32Array;
  /** 16 numbers a bone: from the stored mesh to the bone's own space. */
  readonly bindPoses?: Float32Array;
  /** The corners of each part. */
  readonly indices: readonly Uint32Array[];
}

export interface MaterialFile {
  readonly type: 'lit' | 'unlit' | 'particles' | 'trail';
  readonly name?: string;
  readonly texture?: string;
  /** Red, green, blue, alpha from 0 to 1. */
  readonly color?: readonly number[];
  /** As `Material.tilingOffset`. */
  readonly tiling?: readonly number[];
  /** Opaque when missing, but for particles and trails: they are transparent at least. */
  readonly mode?: 'cutout' | 'transparent' | 'additive';
  readonly alphaTestValue?: number;
  readonly bothSides?: boolean;
  readonly renderQueue?: number;
}

/** How one node moves over a clip. */
export interface Track {
  /** Names from the animator's node down to the node that moves. */
  readonly path: readonly string[];
  readonly part: TransformPart;
  /** Seconds, rising. */
  readonly times: Float32Array;
  /** 3 numbers to a time, for a rotation 4. */
  readonly values: Float32Array;
}

export interface ClipFile {
  readonly duration: number;
  readonly looping?: boolean;
  readonly tracks: readonly Track[];
}

/** Between a smallest and a largest value. */
export type Span = readonly [min: number, max: number];
/** Values at places of a life from 0 to 1, rising: place, value, place, value, ... */
export type Curve = readonly number[];

/** Where particles begin; they fly away from its middle. */
export type EmitterShape =
  | { readonly type: 'point' }
  /** In the node's x and y, as effects over the interface need it. `arc` in degrees. */
  | { readonly type: 'circle'; readonly radius: number; readonly onEdge?: boolean; readonly arc?: number }
  | { readonly type: 'sphere'; readonly radius: number; readonly onEdge?: boolean }
  /** Opens along y; `angle` in degrees from there. */
  | { readonly type: 'cone'; readonly radius: number; readonly angle: number }
  /** From a box the particles fly along y. */
  | { readonly type: 'box'; readonly size: readonly [x: number, y: number, z: number] };

/** All that makes an effect. Times in seconds, angles in degrees, sizes in units. */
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
  /** Particles a second. */
  readonly rate?: number;
  readonly bursts?: readonly { readonly time: number; readonly min: number; readonly max: number }[];
  readonly shape: EmitterShape;
  /** With true, particles that fly stay behind when the node moves. */
  readonly inWorld?: boolean;
  /** Units a second, each second. */
  readonly gravity?: number;
  /** Part of the speed that is lost each second. */
  readonly drag?: number;
  /** Degrees a second. */
  readonly spin?: Span;
  /** Factors over the life of each particle. */
  readonly sizeOverLife?: Curve;
  readonly speedOverLife?: Curve;
  /** Place, red, green, blue, alpha, ... */
  readonly colorOverLife?: readonly number[];
  /** A picture of several tiles; each particle runs through them `cycles` times, or with 0 keeps one by chance. */
  readonly tiles?: { readonly columns: number; readonly rows: number; readonly cycles: number };
  /** A particle is drawn longer along its path, by this many seconds of flight. */
  readonly stretch?: number;
}

export interface TrailData {
  /** The seconds that the trail lasts. */
  readonly time: number;
  /** The width in units, from the node (place 0) to the trail's end (place 1): place, width, ... */
  readonly width: readonly number[];
  /** Place, red, green, blue, alpha, ... */
  readonly color: readonly number[];
}

export interface AnimatorFile {
  readonly layers: readonly {
    readonly name: string;
    /** The state that plays by itself. */
    readonly default?: string;
    readonly playOnWake?: boolean;
    /** The clip of each state is inside this file, or named by the url of a file of its own. */
    readonly states: readonly { readonly name: string; readonly clip: ClipFile | string }[];
  }[];
}

export interface CameraFile {
  readonly near?: number;
  readonly far?: number;
  readonly fieldOfView?: number;
  /** The height of the view in world units. With it the camera is orthographic. */
  readonly height?: number;
  readonly order?: number;
}

/** A node shows one of: a mesh, a camera, a light, a trail; or nothing. */
export interface NodeFile {
  readonly name: string;
  readonly active?: boolean;
  readonly layer?: number;
  readonly position?: readonly number[];
  /** A quaternion: x, y, z, w. */
  readonly rotation?: readonly number[];
  readonly scale?: readonly number[];

  /** Places in the file's lists of meshes and materials; one material for each part of the mesh, or null. */
  readonly mesh?: { readonly mesh: number; readonly materials: readonly (number | null)[] };
  /** The paths of the nodes that move the mesh, from the file's root node down. */
  readonly bones?: readonly (readonly string[])[];
  readonly rootBone?: readonly string[];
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
  /** Each material is inside this file, or named by the url of a file of its own. */
  readonly materials?: readonly (MaterialFile | string)[];
}
