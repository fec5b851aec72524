import { system } from '#system';
import { unzip } from '../codecs';

/** Unpacks a large file of gzip or zlib. The game goes on meanwhile, where the platform can. */
export function unzipFile(bytes: Uint8Array, done: (plain: Uint8Array | null) => void): void {
  const isGzip = bytes[0] === 31 && bytes[1] === 139;
  if (system.unzip) system.unzip(bytes, isGzip ? 'gzip' : 'deflate', done);
  else done(unzip(bytes));
}
