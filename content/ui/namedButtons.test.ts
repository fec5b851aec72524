import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** Pages for developers, and goods that are named by a server. */
const OTHERS = /\.test\.ts$|^debug\/|^start\/samples\//;

const sources = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && !OTHERS.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n');

test('if a text mentions a button 【by name】, the button has this name', () => {
  const views = sources('content/ui');
  const named = [...sources('src').matchAll(/【([^$<】]+)】/g)].map(([, name]) => name);
  expect(named).not.toEqual([]);
  expect(named.filter((name) => !views.includes(`'${name}'`))).toEqual([]);
});
