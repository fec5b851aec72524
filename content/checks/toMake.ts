/** Lists what is still to be made. None of it is a fault, but a typing error may hide among it. */
import { parse, resolve } from 'node:path';
import { API } from 'typescript/sync';
import { tables as allTables } from '../../src/tables/registry';
import { readSources } from '../../tools/sources';
import type { NamedPicture } from '../art/named';
import type { Table } from '../pipeline/tables';

/** Gives one line for each file that names pictures which nobody drew. */
export function listStandIns(pictures: readonly NamedPicture[]): string[] {
  const sources = [...new Set(pictures.map(({ source }) => source))];
  const lines = sources.map((source) => {
    const paths = pictures.filter((picture) => picture.source === source).map(({ path }) => path);
    return `  ${source}: ${paths.join(', ')}`;
  });
  return [`Stand-in pictures (${pictures.length}), by the file that names them:`, ...lines];
}

export function listEmptyTables(tables: Readonly<Record<string, Table>>): string {
  const empty = Object.keys(allTables).filter((name) => Object.keys(tables[name] ?? {}).length === 0);
  return `Empty tables (${empty.length}): ${empty.join(', ')}`;
}

/** A panel is written when a file bears its name, or when it is a line of a table of panels. */
export function listUnwrittenPanels(): string {
  const written = new Set(
    readSources('src').flatMap(({ path, text }) => {
      const lines = text.includes('export const PANELS') ? text.matchAll(/^ {2}(\w+): /gm) : [];
      return [parse(path).name, ...[...lines].map(([, name = '']) => name)];
    }),
  );
  const unwritten = readPanelNames().filter((name) => !written.has(name));
  return `Panels not yet written (${unwritten.length}): ${unwritten.sort().join(', ')}`;
}

function readPanelNames(): string[] {
  const api = new API();
  try {
    const [project] = api.createSnapshot({ openProjects: [resolve('tsconfig.json')] }).getProjects();
    const checker = project!.checker;
    const names = checker.getSymbolOfSourceFile(resolve('src/contracts/panels.ts'))?.getExports();
    const contexts = [...(names?.values() ?? [])].find(({ name }) => name === 'PanelContexts');
    if (!contexts) throw new Error('src/contracts/panels.ts exports no PanelContexts');
    return checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(contexts)).map(({ name }) => name);
  } finally {
    api.close();
  }
}
