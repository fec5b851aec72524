/*
 * Checks that writeWhole tries again after a failed rename.
 */
import fs, { readFileSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { makeFolder } from '../../test/temporaryFolder';
import { writeWhole } from './writeWhole';

test('a file is replaced as soon as no other program has it open', () => {
  // Only the first call throws; the next one reaches the real function.
  const renameSync = vi.spyOn(fs, 'renameSync').mockImplementationOnce(() => {
    throw new Error('EPERM: operation not permitted');
  });
  // Named imports of renameSync see the spy, and later its removal, only after this call.
  syncBuiltinESMExports();
  onTestFinished(() => {
    renameSync.mockRestore();
    syncBuiltinESMExports();
  });
  const file = join(makeFolder(), 'cake.txt');
  writeWhole(file, 'cake');
  expect(readFileSync(file, 'utf8')).toBe('cake');
});
