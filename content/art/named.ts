/** Finds every picture that a table, a view or the code names. */
import { readFileSync } from 'node:fs';
import type { ViewNode } from '../../src/platform';
import { filesBelow } from '../pipeline/output';
import { sourcesIn } from '../pipeline/sources';
import { allViews } from '../pipeline/views';

export interface NamedPicture {
  readonly path: string;
  /** The file that names the picture. */
  readonly source: string;
  /** What the picture shows, as far as the row that names it tells. */
  readonly words?: string;
  readonly partType?: number;
  /** The size that a view has for the picture. */
  readonly width?: number;
  readonly height?: number;
}

const PICTURE = /^res\/[^$]+\.(png|jpg)$/;
const isPicture = (value: unknown): value is string => typeof value === 'string' && PICTURE.test(value);

type Row = Readonly<Record<string, unknown>>;
const isRow = (value: unknown): value is Row => typeof value === 'object' && value !== null;

/** The first source that names a picture counts; tables come first, since they know most. */
export async function namedPictures(): Promise<Map<string, NamedPicture>> {
  const found = new Map<string, NamedPicture>();
  const add = (picture: NamedPicture) => {
    if (!found.has(picture.path)) found.set(picture.path, picture);
  };
  for (const [name, table] of Object.entries(await sourcesIn('content/cfg'))) {
    inTable(table, {}, (path, about) => add({ path, source: `content/cfg/${name}.ts`, ...about }));
  }
  for (const { source, root } of (await allViews()).values()) {
    inView(root, (path, place) => add({ path, source, ...place }));
  }
  for (const file of filesBelow('src').filter((file) => /(?<!\.test)\.ts$/.test(file))) {
    for (const [, path] of readFileSync(file, 'utf8').matchAll(/['"`](res\/[^'"`\n]+)['"`]/g)) {
      if (isPicture(path)) add({ path, source: file });
    }
  }
  return found;
}

type About = Pick<NamedPicture, 'words' | 'partType'>;

/** Finds the pictures of a table. A row says what its pictures show, those in records inside it included. */
function inTable(value: unknown, about: About, found: (path: string, about: About) => void): void {
  if (isPicture(value)) found(value, about);
  if (!isRow(value)) return;
  const { name, desc, type, subType, gid } = value;
  const words = [name, desc].filter((text) => typeof text === 'string').join(' ');
  const isPart = type === 2 && subType === 1 && typeof gid === 'number';
  const own = { ...about, ...(words && { words }), ...(isPart && { partType: gid }) };
  for (const member of Object.values(value)) inTable(member, own, found);
}

function inView(
  { props, children = [] }: ViewNode,
  found: (path: string, place: Pick<NamedPicture, 'width' | 'height'>) => void,
): void {
  const { skin, width, height } = props as { skin?: string; width?: number; height?: number };
  if (isPicture(skin)) found(skin, { width, height });
  for (const child of children) inView(child, found);
}
