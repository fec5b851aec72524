/** What the platform layer marks as @internal is only for that layer. */
import { resolve } from 'node:path';
import { API, SymbolFlags } from 'typescript/sync';
import { isTest, lineAt, type Source } from './sources';

const WORDS = 'export|function|class|const|type|readonly|static|override|protected|abstract|get|set|accessor';
const MARKED = new RegExp(`@internal[^/]*\\*\\/\\s*(?:(?:${WORDS})\\s+)*([\\w$]+)`, 'g');
/** Matches the names that are read from an object or imported. */
const USED = /(?<=\.|^import [^;]*)[\w$]+/gm;

const isPlatform = ({ path }: Source) => path.startsWith('src/platform/');

/** Returns one line for each use of an internal name outside the platform layer. */
export function checkInternals(sources: readonly Source[]): string[] {
  const platform = sources.filter(isPlatform);
  const names = new Set(platform.flatMap(({ text }) => [...text.matchAll(MARKED)].map(([, name]) => name)));
  const problems: string[] = [];
  const api = new API();
  const [project] = api.createSnapshot({ openProjects: [resolve('tsconfig.json')] }).getProjects();
  for (const source of sources) {
    // Tests may check what is drawn.
    if (isPlatform(source) || isTest(source.path) || !project) continue;
    const uses = [...source.text.matchAll(USED)].filter(([name]) => names.has(name));
    if (uses.length === 0) continue;
    const { checker } = project;
    const symbols = checker.getSymbolAtPosition(
      resolve(source.path),
      uses.map(({ index }) => index),
    );
    for (const [index, symbol] of symbols.entries()) {
      const use = uses[index];
      const isImport = symbol && symbol.flags & SymbolFlags.Alias;
      const meant = isImport ? checker.getAliasedSymbol(symbol) : symbol;
      const isInternal = meant?.getJsDocTags(checker).some(({ name }) => name === 'internal');
      if (use && isInternal) problems.push(`${source.path}:${lineAt(source.text, use.index)}: ${use[0]} is internal`);
    }
  }
  api.close();
  return problems;
}
