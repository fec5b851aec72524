/** What the platform layer marks as @internal is only for that layer. */
import { resolve } from 'node:path';
import { SymbolFlags } from 'typescript/sync';
import { askCompiler } from './askCompiler';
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
  // Tests may check what is drawn.
  const others = sources.filter((source) => !isPlatform(source) && !isTest(source.path));
  return askCompiler({ openProjects: [resolve('tsconfig.json')] }, ({ checker }) =>
    others.flatMap(({ path, text }) => {
      const uses = [...text.matchAll(USED)].filter(([name]) => names.has(name));
      if (uses.length === 0) return [];
      const symbols = checker.getSymbolAtPosition(
        resolve(path),
        uses.map(({ index }) => index),
      );
      return uses.flatMap(({ 0: use, index }, i) => {
        const symbol = symbols[i];
        const isImport = symbol && symbol.flags & SymbolFlags.Alias;
        const meant = isImport ? checker.getAliasedSymbol(symbol) : symbol;
        const isInternal = meant?.getJsDocTags(checker).some(({ name }) => name === 'internal');
        return isInternal ? `${path}:${lineAt(text, index)}: ${use} is internal` : [];
      });
    }),
  );
}
