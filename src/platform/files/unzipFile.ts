import { system } from '#system';
import { unzip } from '../codecs';

/** Unpacks a large gzip or zlib file. If the platform supports it, the game continues meanwhile. */
export function unzipFile(bytes: Uint8Array, done: (plain: Uint8Array | null) => void): void {
  const isGzip = bytes[0] === 31 && bytes[1] === 139;
  if (system.unzip) system.unzip(bytes, isGzip ? 'gzip' : 'deflate', done);
  else done(unzip(bytes));
}
