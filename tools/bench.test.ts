/*
 * Starts the bench in plain Node with a part that does not exist, so nothing is measured.
 */
import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test('the bench starts without the test runner, though it plays as the tests do', () => {
  const words = ['--import', 'tsx', 'tools/bench.ts', 'nothing'];
  const { status, stderr } = spawnSync(process.execPath, words, { encoding: 'utf8' });
  expect([status, stderr]).toEqual([0, '']);
});
