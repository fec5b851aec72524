/** Files that were wanted a moment ago are not thrown away: whoever frees models looks at their mark. */
import { loader, Resource, Scene3D } from '../../platform';
import { Timer } from '../Timer';

interface Marked {
  /** Until when the file counts as wanted, in seconds of `Timer.now`. */
  __auto_release_lastActiveTime?: number;
}
declare module '../../platform' {
  interface Resource extends Marked {}
  interface Scene3D extends Marked {}
}

const SECONDS = 30;

/** Texts and tables carry no mark. */
const hasMark = (loaded: unknown) => loaded instanceof Resource || loaded instanceof Scene3D;

/** Marks a file as wanted for the next half minute. */
export function keepFresh(loaded: unknown) {
  if (hasMark(loaded)) loaded.__auto_release_lastActiveTime = Timer.now + SECONDS;
}

const markOf = (file: Marked) => file.__auto_release_lastActiveTime ?? 0;
export const isFresh = (file: Marked) => markOf(file) > Timer.now;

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
 * Takes the marks off all files, when a new game begins: from now on only what it asks for is fresh. The answer is the
 * time to give to `renewFreshness`.
 */
export function endFreshness(): number {
  const { now } = Timer;
  for (const file of markedFiles()) if (markOf(file) > now) file.__auto_release_lastActiveTime = now;
  return now;
}
/** Marks anew all that was asked for since that time. A bad line or a hidden page may have outlasted the marks. */
export function renewFreshness(since: number) {
  for (const file of markedFiles()) if (markOf(file) >= since + SECONDS) keepFresh(file);
}
