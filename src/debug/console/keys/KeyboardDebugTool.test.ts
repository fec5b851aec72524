/*
 * Drives the keyboard tool through the same message that real key presses send, and checks the
 * bound values afterwards. One panel is used throughout, first with focus, then without it, and
 * finally after its bindings are removed.
 */
import { expect, test, vi } from 'vitest';
import { _G } from '../../../core/_G';
import { KEY } from '../../../core/KEY';
import { Logger } from '../../../core/Logger';
import { partly } from '../../../core/partly';
import { Sprite3D } from '../../../platform';
import type { PanelBase } from '../../../ui/base/PanelBase';
import { KeyboardDebugTool } from './KeyboardDebugTool';

const press = (...names: (keyof typeof KEY)[]) => {
  for (const name of names) {
    _G.sendMsg('SYS_KEY_DOWN', { keyCode: KEY[name], ctrlKey: false, shiftKey: false, altKey: false });
  }
};

test('keys change what the focused panel has bound, and P prints it', () => {
  const printed = vi.spyOn(Logger, 'console_log').mockImplementation(() => {});
  const panel = { isFocus: true, isDisposed: false };
  const { transform } = new Sprite3D();
  const camera = { fov: 30 };
  // The test changes panel later on and relies on the tool seeing this through bound.
  const bound = partly<PanelBase>(panel);
  KeyboardDebugTool.create(bound).trasform(transform).target(camera).up2('fov', 5);
  press('W', 'W', 'A', 'up');
  panel.isFocus = false;
  press('W', 'P');
  panel.isFocus = true;
  press('P');
  // One press of up raises fov from 30 to 35. The third W came without focus and must leave no
  // trace in these numbers.
  expect([transform.localPositionX, transform.localPositionY, camera.fov]).toEqual([0.02, -0.04, 35]);
  // P was pressed twice, but only the press with focus may print.
  expect(printed.mock.calls).toHaveLength(1);
  expect(printed.mock.calls[0]![0]).toContain('key:[localPositionX]=[0.02]');
  expect(printed.mock.calls[0]![0]).toContain('key:[fov]=[35]');

  KeyboardDebugTool.remove(bound);
  // If the binding were still there, this press would raise fov to 40.
  press('up');
  expect(camera.fov).toBe(35);
});
