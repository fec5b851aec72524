/** The types of files and what each one gives. */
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
  /** Many texts in one compressed file: the bytes of each by its name. */
  texts: ReadonlyMap<string, Uint8Array>;
  json: unknown;
  xml: string;
  /** A 2D picture, taken from an atlas if one lists it. */
  image: Texture;
  /** A 2D picture that never comes from an atlas. Other hosts must allow its use on this page. */
  htmlimage: Texture;
  atlas: Resource;
  prefab: Prefab;
  /** Never null: a missing or broken file gives silence. */
  sound: SoundClip;
  /** The family name for `Text.font`. */
  ttf: string;
  /**
   * ".lh" gives a prefab; ".ls" a scene, the same object at every load: remove it from its parent, but do not destroy
   * it.
   */
  hierarchy: Prefab3D | Scene3D;
  material: Material;
  /** A picture for materials: the same object as an "image" with that url. Never part of an atlas. */
  texture2D: Texture;
  textureCube: TextureCube;
  mesh: Mesh;
  animationClip: AnimationClip;
}

export type ResourceType = keyof ResourceTypes;

export interface ResourceRequest {
  readonly url: string;
  /** By default, the loader takes the type from the url's extension. */
  readonly type?: ResourceType;
}
