import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';

test('no two playthings have the same name', async () => {
  const files = readdirSync(import.meta.dirname).filter((file) => !/^(all|plaything|finish)\.|\.test\./.test(file));
  const modules = await Promise.all(files.map((file) => import(`./${file.replace('.ts', '')}.ts`)));
  const names = modules.flatMap((module: object) => Object.keys(module));
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});
