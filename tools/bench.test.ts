import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test('the bench starts without the test runner, though it plays as the tests do', () => {
  const { status, stderr } = spawnSync('npx', ['tsx', 'tools/bench.ts', 'nothing'], { encoding: 'utf8' });
  expect([status, stderr]).toEqual([0, '']);
});
