import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { growingContent } from './growingContent';

test('a file that is still being built is requested again until it exists', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'growing-'));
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
  onTestFinished(async () => {
    await server.close();
    rmSync(folder, { recursive: true });
  });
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
