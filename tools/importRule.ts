/**
 * Files may import only from lower folders; only the platform layer uses the drawing libraries, the page and the clock.
 */
import { posix } from 'node:path';
import { IMPORT, leadsTo, readImports } from './importCircles';
import { isTest, lineAt, type Source } from './sources';

/** The folders of `src`, lowest first. A folder may import from itself and from those before it. */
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

/** The names that are imported from a file, with or without "type". */
const NAMED_IMPORT = /^import (?:type )?\{[^}]*\} from '([^']+)';/gm;
const CLOCK = /\bDate\.now\(\)|\bnew Date\(\)/g;
const REGISTRY_ENTRY = /^registry\.(\w+) =/gm;
/** Matches both `registry.db` and `const { db, mgrAdv } = registry`. */
const REGISTRY_READ = /\bregistry\.(\w+)|\{([^{}]*)\} = registry;/g;
/** The files whose functions `mgrAlert` combines, and those that may import them. */
const ALERT_TOPIC = /^src\/hub\/alerts\/[a-z]/;
const ALERTS = /^src\/hub\/(alerts\/|mgrAlert)/;

/**
 * Only this file may import valibot: its shapes keep unknown fields and fall back to default values, unlike those of
 * the library.
 */
const SHAPES = 'src/core/save/shape.ts';

const folderOf = (path: string) => path.split('/')[1] ?? '';
const heightOf = (path: string) => FOLDERS.indexOf(folderOf(path));
/** The unit within which imports are free: a folder of `src`, or a single feature. */
const unitOf = (path: string) =>
  folderOf(path) === 'features' ? path.split('/').slice(0, 3).join('/') : folderOf(path);

function judge(path: string, target: string): string | null {
  if (target === 'valibot') return path === SHAPES ? null : `is used through ${SHAPES}`;
  if (!target.startsWith('.')) {
    return folderOf(path) === 'platform' || target.startsWith('node:') ? null : 'is a package';
  }
  const file = posix.join(posix.dirname(path), target);
  if (!file.startsWith('src/')) return 'lies outside src';
  if (ALERT_TOPIC.test(file) && !ALERTS.test(path)) return 'is the inside of mgrAlert';
  if (unitOf(path) === unitOf(file)) return null;
  const isPlatformFace = /^src\/platform(\/index|\/testing)?$/.test(file);
  if (folderOf(file) === 'platform' && !isPlatformFace) return 'is the inside of the platform layer';
  if (folderOf(file) === 'features' && folderOf(path) === 'features') return 'is another feature';
  return heightOf(file) < heightOf(path) ? null : 'is in a higher folder';
}

/** The file in which each class adds itself to the registry, by the name of its entry. */
function findEntries(sources: readonly Source[]): Map<string, string> {
  const entries = new Map<string, string>();
  for (const { path, text } of sources) {
    if (isTest(path)) continue;
    for (const [, name = ''] of text.matchAll(REGISTRY_ENTRY)) entries.set(name, path);
  }
  return entries;
}

/**
 * Finds reads of the registry that could be imports: from lower folders, or from the same unit if this creates no
 * circle.
 */
function checkRegistry(sources: readonly Source[]): string[] {
  const entries = findEntries(sources);
  const imports = readImports(sources);
  const problems: string[] = [];
  for (const { path, text } of sources) {
    if (isTest(path)) continue;
    for (const match of text.matchAll(REGISTRY_READ)) {
      const names = (match[1] ?? match[2] ?? '').match(/\w+/g) ?? [];
      for (const name of names) {
        const file = entries.get(name);
        if (!file || file === path) continue;
        // The published page does not contain the developers' tools, so no other folder may import them.
        if (folderOf(file) === 'debug' && folderOf(path) !== 'debug') continue;
        const isLower = heightOf(file) < heightOf(path);
        const isInSameUnit = unitOf(file) === unitOf(path) && !leadsTo(imports, file, path);
        if (!isLower && !isInSameUnit) continue;
        const place = isLower ? 'is in a lower folder' : 'is in the same folder';
        problems.push(`${path}:${lineAt(text, match.index)}: ${name} ${place}: import it`);
      }
    }
  }
  return problems;
}

/** One line for each import, and each use of the registry, that breaks the rule. */
export function checkImports(sources: readonly Source[]): string[] {
  const problems: string[] = [];
  for (const { path, text } of sources) {
    if (!FOLDERS.includes(folderOf(path))) problems.push(`${path}: the folder has no place in the list of folders`);
    for (const match of text.matchAll(IMPORT)) {
      const target = match[1] ?? match[2] ?? '';
      const reason = isTest(path) && !target.startsWith('.') ? null : judge(path, target);
      if (reason) problems.push(`${path}:${lineAt(text, match.index)}: '${target}' ${reason}`);
    }
    const named = Array.from(text.matchAll(NAMED_IMPORT), ([, target = '']) => target);
    for (const [place, target] of named.entries()) {
      if (named.indexOf(target) < place) problems.push(`${path}: '${target}' is imported twice`);
    }
    if (folderOf(path) === 'platform') continue;
    for (const { index } of text.matchAll(CLOCK)) problems.push(`${path}:${lineAt(text, index)}: ask host.now()`);
  }
  return [...problems, ...checkRegistry(sources)];
}
