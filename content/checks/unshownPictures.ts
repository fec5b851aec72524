/** Finds pictures that the game has, but never shows. */
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { fromUtf8, unzip } from '../../src/platform/codecs';
import { isTest, readSources } from '../../tools/sources';
import { catalogue } from '../art/catalogue';
import { filesBelow } from '../pipeline/filesBelow';

/** Files of the game that may name pictures. Compressed data in a 3D file comes after its mark. */
const TEXTS = /\.(json|txt|fnt|sk|lh|ls|lmat)$/;
const MARK = '3D01'.length;
/** It lists all pictures. */
const TABLE = /fileconfig\.json$/;
const PICTURE = /(?<![\w/.-])[\w/.-]{1,100}\.(?:png|jpg)/g;
/** Scenes name their pictures from here on. */
const HOUSES = 'res/house/';

/** A path in the code, or the start of one. */
const PATH_IN_CODE = /['"`](res\/[\w/.-]*)/g;
/** These are also the start of paths to other files. */
const MANY_KINDS = ['res/ui/', 'res/effect/', HOUSES];

/** The pictures that a file names, by paths that start at "public" or at its own folder. */
function picturesIn(file: string): string[] {
  const bytes = readFileSync(file);
  const text = fromUtf8(unzip(bytes) ?? unzip(bytes.subarray(MARK)) ?? bytes);
  const folder = posix.relative('public', posix.dirname(file));
  return (text.match(PICTURE) ?? []).flatMap((name) => [name, `${folder}/${name}`]);
}

/** Finds the pictures that are named by no other file of the game, and by no code. */
export function findUnshownPictures(): string[] {
  const files = filesBelow('public').filter((file) => TEXTS.test(file) && !TABLE.test(file));
  const named = new Set(files.flatMap(picturesIn));
  const code = readSources('src').filter(({ path }) => !isTest(path));
  const begun = new Set(code.flatMap(({ text }) => [...text.matchAll(PATH_IN_CODE)].map(([, path = '']) => path)));
  for (const path of MANY_KINDS) begun.delete(path);
  const isShown = (path: string) =>
    named.has(path) || named.has(path.replace(HOUSES, '')) || [...begun].some((start) => path.startsWith(start));
  return [...catalogue.keys()].filter((path) => !isShown(path)).map((path) => `nobody shows the picture ${path}`);
}
