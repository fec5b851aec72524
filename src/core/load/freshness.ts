/** Files that were wanted a moment ago are not thrown away: whoever frees models looks at their mark. */
import { loader, Resource } from '../../platform';
import { Timer } from '../Timer';

declare module '../../platform' {
  interface Resource {
    /** Until when the file counts as wanted, in seconds of `Timer.now`. */
    __auto_release_lastActiveTime?: number;
  }
}

const SECONDS = 30;

/** Marks a file as wanted for the next half minute. Texts and tables carry no mark. */
export function keepFresh(loaded: unknown) {
  if (loaded instanceof Resource) loaded.__auto_release_lastActiveTime = Timer.now + SECONDS;
}

const markOf = (resource: Resource) => resource.__auto_release_lastActiveTime ?? 0;
export const isFresh = (resource: Resource) => markOf(resource) > Timer.now;

/** All loaded files that can be freed. */
export const cachedFiles = () =>
  loader.urls.map((url) => loader.getRes(url)).filter((file) => file instanceof Resource);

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
  for (const file of cachedFiles()) if (markOf(file) > now) file.__auto_release_lastActiveTime = now;
  return now;
}
/** Marks anew all that was asked for since that time. A bad line or a hidden page may have outlasted the marks. */
export function renewFreshness(since: number) {
  for (const file of cachedFiles()) if (markOf(file) >= since + SECONDS) keepFresh(file);
}
