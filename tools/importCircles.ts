/**
 * Files that import each other at run time, directly or through others: which of them loads first would depend on
 * chance.
 */
import { posix } from 'node:path';
import { isTest, type Source } from './sources';

/** Matches the imports that exist at run time: all except `import type`. */
export const IMPORT = /^(?:import|export)\s+(?!type\b)(?:[\w$*\s{},]+?\s+from\s+)?'([^']+)'|\bimport\('([^']+)'\)/gm;

/** The files that each file imports, by path. Files that load only on demand do not count. */
type Imports = ReadonlyMap<string, readonly string[]>;

export function readImports(sources: readonly Source[]): Imports {
  const code = sources.filter(({ path }) => !isTest(path));
  const paths = new Set(code.map(({ path }) => path));
  const find = (from: string, target: string) => {
    const file = posix.join(posix.dirname(from), target);
    return [`${file}.ts`, `${file}/index.ts`].find((path) => paths.has(path)) ?? [];
  };
  return new Map(
    code.map(({ path, text }) => [path, [...text.matchAll(IMPORT)].flatMap(([, target = '']) => find(path, target))]),
  );
}

/** Whether a file imports the other, directly or through others. */
export function leadsTo(imports: Imports, from: string, to: string): boolean {
  const seen = new Set([from]);
  for (const path of seen) for (const next of imports.get(path) ?? []) seen.add(next);
  return seen.has(to);
}

/** Finds one circle for each file where following the imports leads back to itself. */
export function findCircles(sources: readonly Source[]): string[] {
  const imports = readImports(sources);
  const done = new Set<string>();
  const circles: string[] = [];

  function walk(path: string, way: readonly string[]) {
    if (way.includes(path)) {
      circles.push([...way.slice(way.indexOf(path)), path].join(' → '));
      return;
    }
    if (done.has(path)) return;
    for (const next of imports.get(path)!) walk(next, [...way, path]);
    done.add(path);
  }
  for (const path of imports.keys()) walk(path, []);
  return circles.map((circle) => `these files import each other: ${circle}`);
}
