/** Serves the content while it is still being made. */
import { readFile } from 'node:fs/promises';
import { join, normalize } from 'node:path';
import type { Plugin } from 'vite';

/** A file that is not there yet answers 503: the game asks for it again until it comes. */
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
