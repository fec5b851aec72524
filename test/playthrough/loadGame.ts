import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
// The libraries look for what it adds to Node while they load.
import '../../src/platform/system/node';

type StartPage = (load: (library: string) => Promise<unknown>, settings: ImportMetaEnv) => Promise<Inside>;
export type Inside = typeof import('./inside');

declare global {
  /** All test files of a process share what was compiled. */
  var gameScript: Script | undefined;
}

async function compile() {
  const module = 'virtual:game';
  const { default: filename }: { default: string } = await import(module);
  return new Script(readFileSync(filename, 'utf8'), { filename });
}

/** Loads the game anew, and gives what playthroughs reach of it. */
export async function loadGame(): Promise<Inside> {
  globalThis.gameScript ??= await compile();
  // Each game has functions of its own. The same ones would have learned the classes of the last game, and be slow.
  const game: StartPage = globalThis.gameScript.runInThisContext();
  return game((library) => import(library), import.meta.env);
}
