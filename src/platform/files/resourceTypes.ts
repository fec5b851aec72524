/** The types of files and what each of them gives. */
import type { Prefab } from '../2d/view';
import type { AnimationClip } from '../3d/animation/AnimationClip';
import type { Mesh } from '../3d/Mesh';
import type { Material } from '../3d/material';
import type { Prefab3D } from '../3d/Prefab3D';
import type { Scene3D } from '../3d/Scene3D';
import type { SoundClip } from '../host/SoundClip';
import type { Texture, TextureCube } from '../pictures/textures';
import type { Resource } from '../Resource';

/** What a file of each type gives. */
export interface ResourceTypes {
  buffer: Uint8Array;
  text: string;
  json: unknown;
  xml: string;
  /** A 2D picture; from its atlas when one lists it. */
  image: Texture;
  /** A 2D picture that is never looked for in an atlas. Other hosts must allow its use on this page. */
  htmlimage: Texture;
  atlas: Resource;
  prefab: Prefab;
  /** Never null: silence stands in for a file that is missing or broken. */
  sound: SoundClip;
  /** The family name for `Text.font`. */
  ttf: string;
  /** ".lh" gives a prefab; ".ls" a scene, the same object at every load: take it off its parent, do not destroy it. */
  hierarchy: Prefab3D | Scene3D;
  material: Material;
  /** A picture for materials: the same object as an "image" of that url. Never kept in an atlas. */
  texture2D: Texture;
  textureCube: TextureCube;
  mesh: Mesh;
  animationClip: AnimationClip;
}

export type ResourceType = keyof ResourceTypes;

export interface ResourceRequest {
  readonly url: string;
  /** Without a type the loader takes it from the url's ending. */
  readonly type?: ResourceType;
}
