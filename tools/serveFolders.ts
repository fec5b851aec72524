/** A small server for finished pages. */
import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { listen } from './port';

const TYPES: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.mp3': 'audio/mpeg',
};

/** Matches files with a digest in their names, which never change. */
export const LASTING = /-[\w-]{8}(\.\w+)?$/;

/** Answers with the file of the first folder that contains it, on a free port. */
export async function serveFolders(...folders: string[]): Promise<{ address: string; server: Server }> {
  const find = async (path: string) => {
    for (const folder of folders) {
      const bytes = await readFile(join(folder, path)).catch(() => null);
      if (bytes) return bytes;
    }
    return null;
  };
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const path = normalize(decodeURIComponent(pathname === '/' ? '/index.html' : pathname));
    const bytes = await find(path);
    response.writeHead(bytes ? 200 : 404, {
      'content-type': TYPES[extname(path)] ?? 'application/octet-stream',
      'content-length': bytes?.length ?? 0,
      'cache-control': LASTING.test(path) ? 'max-age=31536000, immutable' : 'no-cache',
    });
    response.end(bytes);
  });
  return { address: `${await listen(server)}/`, server };
}
