/*
 * Runs a script in a separate process whose working folder starts without a `public` folder. Its
 * import is evaluated before its first statement, so reading the picture table at load time would
 * fail there.
 */
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test } from 'vitest';
import { makeFolder } from '../../test/temporaryFolder';

/**
 * Absolute, because the script runs in another folder.
 */
const urlOf = (path: string) => pathToFileURL(resolve(path)).href;

/** The check is loaded first, and builds the content only then. */
const SCRIPT = `
import { mkdirSync, writeFileSync } from 'node:fs';
import { openPicture } from '${urlOf('content/checks/openPicture.ts')}';
mkdirSync('public');
writeFileSync('public/fileconfig.json', '{ "atlases": {} }');
writeFileSync('public/dot.svg', '<svg xmlns="http://www.w3.org/2000/svg" width="7" height="5"/>');
const { width, height } = await (await openPicture('dot.svg')).metadata();
console.log(width, height);
`;

test('a new copy of the project can be checked, though it has no content yet', () => {
  const cwd = makeFolder();
  const loader = ['--import', urlOf('node_modules/tsx/dist/loader.mjs'), '--input-type=module'];
  // The atlas list is empty, so the picture is opened from `public/dot.svg` and keeps its size of
  // 7 by 5.
  expect(execFileSync(process.execPath, [...loader, '--eval', SCRIPT], { cwd, encoding: 'utf8' })).toBe('7 5\n');
});
