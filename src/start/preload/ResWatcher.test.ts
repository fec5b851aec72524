/*
 * Drives ResWatcher with made-up failure counts and records which URL each opened dialog names.
 * The dialog is never really opened; its button callback is kept so that the test can press it.
 */
import { expect, test, vi } from 'vitest';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { replaceMembers } from '../../core/testing';
import { loader } from '../../platform';
import { setFiles, step } from '../../platform/testing';
import { mgrNative } from '../../sdk/bridge/mgrNative';
import { ResWatcher } from './ResWatcher';

test('the player is told once when the connection fails, however many files are waiting', () => {
  const told: string[] = [];
  let press = () => {};
  replaceMembers(mgrNative, { isHtml5Platform: () => true, isAllowStartGame: () => true });
  vi.spyOn(mgrPanel, 'openPanel').mockImplementation((_panel, context) => {
    const { resUrl, clickCallback } = context as { resUrl: string; clickCallback: () => void };
    told.push(resUrl);
    press = clickCallback;
  });
  setFiles({ 'res/ui/PanelReconnectDialog.json': { type: 'View' } });
  // The far file is ignored despite 50 failures, and 10 is not more than the limit of 10, so the
  // file with 11 is named.
  const failures: Record<string, number> = { 'http://far/a.png': 50, 'res/a.png': 10, 'res/b.png': 11 };
  vi.spyOn(loader, 'failCounts', 'get').mockReturnValue(failures);
  /** What the player is told within the next seconds. */
  const hear = (changes: Record<string, number> = {}) => {
    Object.assign(failures, changes);
    told.length = 0;
    // Five seconds leave room for two checks, which are 2000 ms apart.
    step(5);
    return [...told];
  };

  new ResWatcher();
  expect(hear()).toEqual(['res/b.png']);
  // Silent because the checks pause while the dialog waits for an answer.
  expect(hear({ 'res/a.png': 20, 'res/b.png': 30 })).toEqual([]);
  // Stores the counts 20 and 30 as already told and resumes the checks.
  press();
  expect(hear({ 'res/a.png': 40, 'res/b.png': 60 })).toEqual([]);
  // A new file stays unmentioned while the old counts have not dropped.
  expect(hear({ 'res/c.png': 12 })).toEqual([]);
  // The connection was back for a while.
  expect(hear({ 'res/a.png': 0, 'res/b.png': 0, 'res/c.png': 0 })).toEqual([]);
  // The zeros were below the stored counts and emptied that list, so 12 failures are news again.
  expect(hear({ 'res/b.png': 12 })).toEqual(['res/b.png']);
});
