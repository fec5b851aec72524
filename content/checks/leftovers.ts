/** Finds what was started and not finished: panels without a class, empty tables, pictures that were never drawn. */
import { parse, resolve } from 'node:path';
import type { ViewNode } from '../../src/platform';
import { tables as allTables } from '../../src/tables/registry';
import { askCompiler } from '../../tools/askCompiler';
import { isTest, readSources } from '../../tools/sources';
import type { Table } from '../pipeline/tables';
import type { ViewSource } from '../pipeline/views';
import { exportedType } from './exportedType';

type View = Pick<ViewSource, 'source' | 'root'>;

const PICTURE = /^res\/.+\.(png|jpg)$/;

/** A panel has a class if a file has its name, or if it is a line of a table of panels. */
export function findPanelsWithoutClass(): string[] {
  const classes = new Set(
    readSources('src').flatMap(({ path, text }) => {
      const lines = text.includes('export const PANELS') ? text.matchAll(/^ {2}(\w+): /gm) : [];
      return [parse(path).name, ...[...lines].map(([, name = '']) => name)];
    }),
  );
  const missing = readPanelNames().filter((name) => !classes.has(name));
  return missing.map((name) => `src/contracts/panels.ts: there is no class ${name}`);
}

const readPanelNames = (): string[] =>
  askCompiler({ openProjects: [resolve('tsconfig.json')] }, ({ checker }) => {
    const contexts = exportedType(checker, 'src/contracts/panels.ts', 'PanelContexts');
    return checker.getPropertiesOfType(contexts).map(({ name }) => name);
  });

/** Only a table that no code reads may be empty. */
export function findEmptyTables(tables: Readonly<Record<string, Table>>): string[] {
  const code = readSources('src').filter(({ path }) => !isTest(path) && !path.startsWith('src/tables/'));
  return Object.keys(allTables)
    .filter((name) => Object.keys(tables[name] ?? {}).length === 0)
    .flatMap((name) => {
      const isRead = new RegExp(`(\\bget_|['"\`])${name}(_map|_arr)?\\b`);
      const reader = code.find(({ text }) => isRead.test(text));
      return reader ? [`${name}: the table is empty, and ${reader.path} reads it`] : [];
    });
}

/** Pictures named by tables and code are checked with their rows and files. */
export const findUndrawnPictures = (views: Iterable<View>, made: ReadonlySet<string>): string[] =>
  [...views].flatMap(({ source, root }) =>
    picturesIn(root)
      .filter((path) => !made.has(path))
      .map((path) => `${source}: nobody drew ${path}`),
  );

function picturesIn({ props, children = [] }: ViewNode): string[] {
  const { skin } = props as { skin?: unknown };
  const own = typeof skin === 'string' && PICTURE.test(skin) ? [skin] : [];
  return [...own, ...children.flatMap(picturesIn)];
}
