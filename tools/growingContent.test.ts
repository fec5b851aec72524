import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { makeFolder } from '../test/temporaryFolder';
import { growingContent } from './growingContent';

test('a file that is still being built is requested again until it exists', async () => {
  const folder = makeFolder();
  mkdirSync(join(folder, 'res'));
  writeFileSync(join(folder, 'secret'), '');
  let isGrowing = true;
  const server = await createServer({
    configFile: false,
    appType: 'mpa',
    logLevel: 'error',
    root: folder,
    server: { port: 0, host: '127.0.0.1', watch: null },
    plugins: [growingContent(() => isGrowing, folder)],
  });
  onTestFinished(() => server.close());
  await server.listen();
  const ask = async (path: string) => {
    const answer = await fetch(`${server.resolvedUrls?.local[0]}${path}`);
    return [answer.status, answer.ok ? await answer.text() : ''];
  };

  expect(await ask('res/cake.png')).toEqual([503, '']);
  writeFileSync(join(folder, 'res/cake.png'), 'cake');
  expect(await ask('res/cake.png?v=2')).toEqual([200, 'cake']);
  expect(await ask('res/..%2Fsecret')).toEqual([503, '']);
  isGrowing = false;
  expect(await ask('res/tart.png')).toEqual([404, '']);
});
