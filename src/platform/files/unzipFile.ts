import { system } from '#system';
import { isGzip, unzip } from '../codecs';

/** Unpacks a large gzip or zlib file. If the platform supports it, the game continues meanwhile. */
export function unzipFile(bytes: Uint8Array, done: (plain: Uint8Array | null) => void): void {
  if (system.unzip) system.unzip(bytes, isGzip(bytes) ? 'gzip' : 'deflate', done);
  else done(unzip(bytes));
}
