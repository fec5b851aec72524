/** Protects recently requested files from being freed: code that frees models checks their marks. */
import type { Done } from '../../contracts/shared';
import { loader, Resource, Scene3D, timer } from '../../platform';

interface Marked {
  /** Until when the file counts as needed, in seconds of play. */
  __auto_release_lastActiveTime?: number;
}
declare module '../../platform' {
  interface Resource extends Marked {}
  interface Scene3D extends Marked {}
}

/** In a longer time, a player who looks at one thing after the other would fill the memory. */
export const FRESH_SECONDS = 5;

/** Texts and tables carry no mark. */
const hasMark = (loaded: unknown) => loaded instanceof Resource || loaded instanceof Scene3D;

/** Marks a file as needed for the next seconds. */
export function keepFresh(loaded: unknown) {
  if (hasMark(loaded)) loaded.__auto_release_lastActiveTime = timer.seconds + FRESH_SECONDS;
}

const markOf = (file: Marked) => file.__auto_release_lastActiveTime ?? 0;
export const isFresh = (file: Marked) => markOf(file) > timer.seconds;

const loadedFiles = () => loader.urls.map((url) => loader.getRes(url));
const markedFiles = () => loadedFiles().filter(hasMark);
/** All loaded files that count their users, so that they can be freed. */
export const cachedFiles = () => loadedFiles().filter((file) => file instanceof Resource);

/** Keeps a loaded file in memory for the rest of the run, used or not. */
export function keepForGood(url: string) {
  const file = loader.getRes(url);
  if (file instanceof Resource) file.lock = true;
}

/**
 * Removes the marks from all files when a new game starts: from now on only what it loads or requests is fresh. The
 * returned function renews the marks of those files, which may run out on a bad connection.
 */
export function endFreshness(): Done {
  const now = timer.seconds;
  const old = new Set(markedFiles());
  for (const file of old) if (markOf(file) > now) file.__auto_release_lastActiveTime = now;
  return () => {
    for (const file of markedFiles()) if (!old.has(file) || markOf(file) >= now + FRESH_SECONDS) keepFresh(file);
  };
}
