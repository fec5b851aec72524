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

/** These kinds count their users. Each may use the ones after it, so they are freed in this order. */
const KINDS = [Prefab, Prefab3D, Material, Mesh, AnimationClip];
/** The kinds that keep pictures in memory. */
export const WITH_PICTURES = [Prefab, Prefab3D, Material];

export const isUnused = (resource: Resource) => !resource.lock && resource._referenceCount <= 0;

/** Frees the views, models, effects, materials, meshes and clips that nobody uses and nobody has requested recently. */
export function freeUnusedFiles(kinds: readonly (typeof KINDS)[number][] = KINDS) {
  const files = cachedFiles();
  for (const kind of kinds) {
    for (const file of files) if (file instanceof kind && isUnused(file) && !isFresh(file)) file.destroy();
  }
}

/** Frees the scenes that their rooms have left, unless somebody has requested them recently. */
export function freeLeftScenes() {
  for (const url of loader.urls) {
    const scene = loader.getRes(url);
    if (!(scene instanceof Scene3D) || scene.parent || scene.active || isFresh(scene)) continue;
    loader.clearRes(url);
    scene.destroy();
  }
}

/** The pictures that the view files among these need when they are opened. */
const picturesOfViews = (files: readonly Resource[]) =>
  files
    .filter((file) => file instanceof Prefab)
    .flatMap(({ json }) => json.loadList ?? [])
    .map((url) => loader.getRes(url));

/** The textures that nobody shows, except those that contain these pictures. */
function unusedExcept(pictures: readonly unknown[]): Texture2D[] {
  const spared = new Set(pictures.filter((file) => file instanceof Texture).map(({ bitmap }) => bitmap));
  return loader.textures.filter((texture) => isUnused(texture) && !spared.has(texture));
}

/**
 * The textures that nobody shows, including those created by code. Not included are recently requested ones, and those
 * that a loaded view file needs when it is opened.
 */
export function unusedTextures(): Texture2D[] {
  const files = cachedFiles();
  return unusedExcept([...files.filter(isFresh), ...picturesOfViews(files)]);
}

/** Frees the pictures in a folder that nobody shows now, even fresh ones. Only views that are in use keep theirs. */
export function freeUnusedPictures(folder: string) {
  const ofViews = picturesOfViews(cachedFiles().filter((file) => !isUnused(file)));
  for (const texture of unusedExcept(ofViews)) if (texture.url.startsWith(folder)) texture.destroy();
}
