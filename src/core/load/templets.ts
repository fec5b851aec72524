/** Skeleton files. Each is read once for all figures that play it. */
import { Templet } from '../../platform';
import { Logger } from '../Logger';

/** The callback gets null for a file that fails to load. */
type Answer = (templet: Templet | null) => void;

/** The shared templets by file. Those that failed or lost their pictures count as missing. */
export const allTemplets: Record<string, Templet> = {};

/** Returns the shared templet of a file, inside this call if it has been read before. */
export function getTemplet(file: string, done: Answer) {
  const known = allTemplets[file];
  if (!known || known.destroyed || known.parseFailed) {
    const templet = new Templet();
    allTemplets[file] = templet;
    read(templet, file, done);
  } else if (known.parsed) done(known);
  else waitFor(known, done);
}

/** Reads a templet for a single user, who destroys it. */
export function readTemplet(file: string, done: Answer): Templet {
  const templet = new Templet();
  read(templet, file, done);
  return templet;
}

/** Forgets the templets whose pictures are no longer in memory. Each may hold thousands of frames. */
export function dropDestroyedTemplets() {
  for (const [file, { destroyed }] of Object.entries(allTemplets)) {
    if (!destroyed) continue;
    Logger.log('清理被卸载的Templets', file);
    delete allTemplets[file];
  }
}

function read(templet: Templet, file: string, done: Answer) {
  Logger.log('异步加载资源:', file);
  waitFor(templet, done);
  templet.load(file);
}
function waitFor(templet: Templet, done: Answer) {
  templet.once('COMPLETE', templet, () => done(templet));
  templet.once('ERROR', templet, () => done(null));
}
