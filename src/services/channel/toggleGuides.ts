import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';

/** Switches all guides off, or on again, and brings the player to the hub. */
export function toggleGuides() {
  const { mgrGuide, mgrGame } = registry;
  mgrGuide.forceClose();
  mgrPanel.closeLayer(PANEL_LAYER.UI);
  mgrGuide.skipAll(!mgrGuide.isSkipAll);
  mgrGame.tryEnterMain();
}
