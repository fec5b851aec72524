/** The files of the game's code. */
import { readdirSync, readFileSync } from 'node:fs';

export interface Source {
  /** The path from the project's folder, such as "src/core/registry.ts". */
  readonly path: string;
  readonly text: string;
}

export function readSources(folder: string): Source[] {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return names
    .map((name) => `${folder}/${name.replaceAll('\\', '/')}`)
    .filter((path) => path.endsWith('.ts'))
    .sort()
    .map((path) => ({ path, text: readFileSync(path, 'utf8') }));
}

export const lineAt = (text: string, position: number) => text.slice(0, position).split('\n').length;

/** Whether a file is a test, or a helper that tests share. */
export const isTest = (path: string) => /(\.test|\/testing)\.ts$/.test(path);
