/*
 * Checks that LoadWatch still delivers the other answers when one callback throws, and that the
 * error is reported once.
 */
import { expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { loader } from '../../platform';
import { setFiles, step } from '../../platform/testing';
import { LoadWatch } from './LoadWatch';

test('an error in one callback does not stop the others of its round', () => {
  const report = vi.spyOn(Logger, 'catchError').mockImplementation(() => {});
  setFiles({ 'a.txt': 'a', 'b.txt': 'b' });
  new LoadWatch().start();
  const answer = vi.fn();
  loader.load('a.txt', 'text', answer);
  // Requested last, so answered first within a round: the error comes before the other callback.
  loader.load('b.txt', 'text', () => {
    throw new Error('no');
  });
  step(0.1);
  expect([answer.mock.calls, report.mock.calls.length]).toEqual([[['a']], 1]);
});
