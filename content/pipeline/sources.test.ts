/*
 * Checks that joinById merges records, and reports an id that occurs twice.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { joinById } from './sources';

// The fault sets the exit code of the process running the tests, so it must not outlast its test.
afterEach(() => {
  process.exitCode = undefined;
});

test('two things with the same id fail the build, and both of their files are named', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(joinById('clip', { hub: { wave: 1 }, room: { bow: 2 } })).toEqual({ wave: 1, bow: 2 });
  expect(process.exitCode).toBeFalsy();

  joinById('clip', { hub: { wave: 1 }, room: { wave: 2 } });
  expect(error).toHaveBeenCalledExactlyOnceWith('The clip "wave" is both in hub.ts and in room.ts');
  expect(process.exitCode).toBe(1);
});
