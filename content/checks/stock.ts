/** Reads the results of the content build. */
import { posix } from 'node:path';
import { filesBelow } from '../pipeline/filesBelow';
import type { Table } from '../pipeline/tables';
import type { Stock } from './missing';
import { readPictureTable } from './pictureTable';

/** All files by the paths that the game uses, including the pictures in atlases. */
export function filesMade(): string[] {
  const { atlases } = readPictureTable();
  const loose = filesBelow('public').map((file) => posix.relative('public', file));
  return [...loose, ...Object.values(atlases).flatMap(Object.keys)];
}

export function readStock(tables: Readonly<Record<string, Table>>): Stock {
  const files = filesMade();
  const idsOfFiles = (pattern: RegExp) => new Set(files.flatMap((file) => pattern.exec(file)?.[1] ?? []));
  const idsOfRows = (table: string) => new Set(Object.keys(tables[table] ?? {}));
  return {
    file: new Set(files),
    sound: idsOfFiles(/^res\/audio\/(.+)\.mp3$/),
    'story scene': idsOfFiles(/^res\/cfg\/cinema\/(.+)\.json$/),
    model: idsOfRows('model_db'),
    effect: idsOfRows('effect_db'),
    clip: idsOfRows('animation_db'),
    '2D figure': idsOfRows('spine_db'),
  };
}
