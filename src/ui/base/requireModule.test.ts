/*
 * Registers two made-up files and looks three names up again. 'panelmain' fails because case
 * matters, and 'PanelTip' because it is listed as having no name.
 */
import { expect, test, vi } from 'vitest';
import type { PanelName } from '../../contracts/panels';
import { Logger } from '../../core/Logger';
import { PanelBase } from './PanelBase';
import { registerPanels, requireModule } from './requireModule';

test('panels are found by the names of their files, except for those that have no name', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  class PanelMain extends PanelBase {}
  // The number `other` is skipped, as only functions are registered. Registering also renames
  // `PanelBase` to 'PanelTip'.
  registerPanels({ '../hub/PanelMain.ts': { PanelMain, other: 1 }, '../ui/PanelTip.ts': { PanelTip: PanelBase } });
  const found = ['PanelMain', 'panelmain', 'PanelTip'].map((name) => requireModule(name as PanelName));
  expect(found).toEqual([PanelMain, null, null]);
  expect(error).toHaveBeenCalledTimes(2);
});
