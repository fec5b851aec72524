/** Finds and frees the loaded files that nobody uses. */
import {
  AnimationClip,
  loader,
  Material,
  Mesh,
  Prefab,
  Prefab3D,
  type Resource,
  Scene3D,
  Texture,
  type Texture2D,
} from '../../platform';
import { cachedFiles, isFresh } from '../load/freshness';

/** These kinds count their users. Each may hold those after it, so they are freed in this order. */
const KINDS_3D = [Prefab3D, Material, Mesh, AnimationClip] as const;

export const isUnused = (resource: Resource) => !resource.lock && resource._referenceCount <= 0;

/** Frees the models, effects, materials, meshes and clips that nobody uses and nobody has asked for a moment ago. */
export function freeUnused3DFiles() {
  const files = cachedFiles();
  for (const kind of KINDS_3D) {
    for (const file of files) if (file instanceof kind && isUnused(file) && !isFresh(file)) file.destroy();
  }
}

/** Frees the scenes that their rooms have left. They count no users: who waits for one has to tell that it is wanted. */
export function freeLeftScenes(isWanted: (scene: Scene3D) => boolean = () => false) {
  for (const url of loader.urls) {
    const scene = loader.getRes(url);
    if (!(scene instanceof Scene3D) || scene.parent || scene.active || isWanted(scene)) continue;
    loader.clearRes(url);
    scene.destroy();
  }
}

/**
 * The pixels that nobody shows, those that code has made included. Left out is what somebody has asked for a moment
 * ago, and what a loaded view file needs when it is opened.
 */
export function unusedTextures(): Texture2D[] {
  const files = cachedFiles();
  const ofViews = files.flatMap((file) => (file instanceof Prefab && file.json.loadList) || []);
  const wanted = [...files.filter(isFresh), ...ofViews.map((url) => loader.getRes(url))];
  const spared = new Set(wanted.filter((file) => file instanceof Texture).map(({ bitmap }) => bitmap));
  return loader.textures.filter((texture) => isUnused(texture) && !spared.has(texture));
}

/** Frees the pictures below a folder that nobody shows now, however fresh they are. */
export function freeUnusedPictures(folder: string) {
  for (const texture of loader.textures) if (texture.url.startsWith(folder) && isUnused(texture)) texture.destroy();
}
