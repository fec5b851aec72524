/** Files that import each other at run time, on whatever way: which of them loads first would be left to chance. */
import { posix } from 'node:path';
import { IMPORT } from './importRule';
import { isTest, type Source } from './sources';

/** Finds one circle for each file where a walk along the imports comes back to itself. */
export function findCircles(sources: readonly Source[]): string[] {
  const texts = new Map(sources.filter(({ path }) => !isTest(path)).map(({ path, text }) => [path, text]));
  const done = new Set<string>();
  const circles: string[] = [];

  function walk(path: string, way: readonly string[]) {
    if (way.includes(path)) circles.push([...way.slice(way.indexOf(path)), path].join(' → '));
    if (way.includes(path) || done.has(path)) return;
    for (const [, target = ''] of texts.get(path)!.matchAll(IMPORT)) {
      const file = posix.join(posix.dirname(path), target);
      const found = [`${file}.ts`, `${file}/index.ts`].find((each) => texts.has(each));
      if (found) walk(found, [...way, path]);
    }
    done.add(path);
  }
  for (const path of texts.keys()) walk(path, []);
  return circles.map((circle) => `these files import each other: ${circle}`);
}
