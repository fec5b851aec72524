/** Imports run down the list of folders; only the platform layer knows the libraries that draw, the page and the clock. */
import { posix } from 'node:path';
import { isTest, lineAt, type Source } from './sources';

/** Lowest first. A folder may import what stands before it, and itself. */
const FOLDERS = [
  'platform',
  'tables',
  'contracts',
  'core',
  'data',
  'ui',
  'render',
  'sdk',
  'services',
  'avatar',
  'hub',
  'room',
  'scripts',
  'features',
  'debug',
  'start',
];

/** Imports that are there at run time: all but `import type`. */
const IMPORT = /^(?:import|export)\s+(?!type\b)(?:[\w$*\s{},]+?\s+from\s+)?'([^']+)'|\bimport\('([^']+)'\)/gm;
const CLOCK = /\bDate\.now\(\)|\bnew Date\(\)/g;

/** Its words keep unknown fields and fall back on start values, which the library's own do not. */
const SHAPES = 'src/core/save/shape.ts';

const folderOf = (path: string) => path.split('/')[1] ?? '';
/** A feature is a house of its own. */
const homeOf = (path: string) =>
  folderOf(path) === 'features' ? path.split('/').slice(0, 3).join('/') : folderOf(path);

function judge(path: string, target: string): string | null {
  if (target === 'valibot') return path === SHAPES ? null : `is used through ${SHAPES}`;
  if (!target.startsWith('.'))
    return folderOf(path) === 'platform' || target.startsWith('node:') ? null : 'is a package';
  const file = posix.join(posix.dirname(path), target);
  if (!file.startsWith('src/')) return 'lies outside src';
  if (homeOf(path) === homeOf(file)) return null;
  const isPlatformFace = /^src\/platform(\/index|\/testing)?$/.test(file);
  if (folderOf(file) === 'platform' && !isPlatformFace) return 'is the inside of the platform layer';
  if (folderOf(file) === 'features' && folderOf(path) === 'features') return 'is another feature';
  return FOLDERS.indexOf(folderOf(file)) < FOLDERS.indexOf(folderOf(path)) ? null : 'stands higher';
}

/** One line for each import that breaks the rule. */
export function checkImports(sources: readonly Source[]): string[] {
  const problems: string[] = [];
  for (const { path, text } of sources) {
    if (!FOLDERS.includes(folderOf(path))) problems.push(`${path}: the folder has no place in the list of folders`);
    for (const match of text.matchAll(IMPORT)) {
      const target = match[1] ?? match[2] ?? '';
      const reason = isTest(path) && !target.startsWith('.') ? null : judge(path, target);
      if (reason) problems.push(`${path}:${lineAt(text, match.index)}: '${target}' ${reason}`);
    }
    if (folderOf(path) === 'platform') continue;
    for (const { index } of text.matchAll(CLOCK)) problems.push(`${path}:${lineAt(text, index)}: ask host.now()`);
  }
  return problems;
}
