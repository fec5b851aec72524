import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
// The libraries look for what this adds to Node while they load.
import '../../src/platform/system/node';

type StartPage = (load: (library: string) => Promise<unknown>, settings: ImportMetaEnv) => Promise<Inside>;
export type Inside = typeof import('./inside');

declare global {
  /** All test files of a process share the compiled code. */
  var gameScript: Script | undefined;
}

async function compile() {
  const module = 'virtual:game';
  const { default: filename }: { default: string } = await import(module);
  return new Script(readFileSync(filename, 'utf8'), { filename });
}

/** Loads the game again, and returns what playthroughs use of it. */
export async function loadGame(): Promise<Inside> {
  globalThis.gameScript ??= await compile();
  // Each game has its own functions. Shared ones would be optimised for the classes of the last game, and be slow.
  const game: StartPage = globalThis.gameScript.runInThisContext();
  return game((library) => import(library), import.meta.env);
}
