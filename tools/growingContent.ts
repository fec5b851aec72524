/** Serves the content while it is still being built. */
import { readFile } from 'node:fs/promises';
import { join, normalize } from 'node:path';
import type { Plugin } from 'vite';

/** A file that does not exist yet is answered with 503: the game requests it again until it exists. */
export const growingContent = (isGrowing: () => boolean, folder = 'public'): Plugin => ({
  name: 'growing-content',
  configureServer({ middlewares }) {
    middlewares.use('/res', async (request, response, next) => {
      const { pathname } = new URL(request.url ?? '/', 'http://localhost');
      const couldCome = isGrowing();
      const bytes = await readFile(join(folder, 'res', normalize(decodeURIComponent(pathname)))).catch(() => null);
      if (bytes) response.setHeader('cache-control', 'no-cache').end(bytes);
      else if (couldCome) response.writeHead(503).end();
      else next();
    });
  },
});
