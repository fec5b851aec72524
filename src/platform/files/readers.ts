/** Turns the bytes of each type of file into what the game gets. Code that knows a format adds its reader here. */
import { system } from '#system';
import { fromUtf8 } from '../codecs';
import { forgetFaces } from '../text/faces';
import { splitTexts } from './joined';
import type { ResourceType, ResourceTypes } from './resourceTypes';
import { unzipFile } from './unzipFile';

/**
 * Returns null for bytes in another format, and an error for a broken file. It may also throw, but only inside this
 * call.
 */
export type Reader<Type extends ResourceType> = (
  bytes: Uint8Array,
  url: string,
  done: (resource: ResourceTypes[Type] | Error | null) => void,
) => void;

/** Runs work that comes after a reader's call, such as after unpacking. What it throws also reaches the loader. */
export function guardReader(done: (error: Error) => void, work: () => void): void {
  try {
    work();
  } catch (error) {
    done(error as Error);
  }
}

/** The readers by file type. The loader reads pictures and sounds itself. */
export const readers: { [Type in ResourceType]?: Reader<Type> } = {
  buffer: (bytes, _url, done) => done(bytes),
  text: (bytes, _url, done) => done(fromUtf8(bytes)),
  xml: (bytes, _url, done) => done(fromUtf8(bytes)),
  texts: (bytes, _url, done) => unzipFile(bytes, (plain) => guardReader(done, () => done(plain && splitTexts(plain)))),
  json: (bytes, _url, done) => done(JSON.parse(fromUtf8(bytes))),
  ttf: (bytes, url, done) => {
    const family = url.replace(/^.*\//, '').replace(/\..*$/, '');
    system.addFont(family, bytes, (isFont) => {
      if (isFont) forgetFaces();
      done(isFont ? family : null);
    });
  },
};
