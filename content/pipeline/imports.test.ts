/*
 * Each case writes one form of import or export into main.ts and checks whether modulesOf follows
 * it to other.ts.
 */
import { join, relative } from 'node:path';
import { expect, test } from 'vitest';
import { makeFolder, write } from '../../test/temporaryFolder';
import { modulesOf } from './imports';

test.each([
  ["import { a } from './other';", true],
  ["import {\n  a,\n  type B,\n} from './other';", true],
  ["import './other';", true],
  ["export * from './other';", true],
  ["import { a } from './folder';", true],
  ["import type { A } from './other';", false],
  ["import type {\n  A,\n} from './other';", false],
  ["export type { A } from './other';", false],
])('%j makes a module depend on the other: %s', (line, depends) => {
  const home = makeFolder();
  // The case with './folder' reaches other.ts only through this second module.
  write(home, 'folder/index.ts', "export * from '../other';");
  write(home, 'other.ts', '');
  write(home, 'main.ts', `import { join } from 'node:path';\n${line}\n`);

  // modulesOf returns the imported files relative to the working directory, so the expected path
  // needs the same form.
  expect(modulesOf(join(home, 'main.ts')).has(relative('.', join(home, 'other.ts')))).toBe(depends);
});
