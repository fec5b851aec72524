/** Flashes that cover the whole screen. */
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { PROP, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { mgrSound } from '../../core/sound/mgrSound';
import { Sprite } from '../../platform';
import { CoverScene } from '../base/CoverScene';
import { PanelGameLoading1 } from '../loading/PanelGameLoading1';

/** As long as the screen is dark, nothing opens by itself. */
class Darkness extends CoverScene {}

function cover(color: string, sheet = new Sprite()) {
  mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(sheet);
  sheet.graphics.drawRect(0, 0, _G.canvasWidth, _G.canvasHeight, color);
  sheet.alpha = 0;
  return tween(sheet);
}

const SHUTTER = 'fx_camera';

/** The flash of a camera, with its click. */
export function playPhotoFlash() {
  mgrSound.playSound(SHUTTER);
  cover('#ffffff').to(0.08, PROP.ALPHA1).to(0.5, PROP.ALPHA0).removeSelf().start();
}
/** `dark` runs when nothing is visible: the time to change what is behind. */
export function playBlackFlash(hold = 1, dark: Done = () => {}) {
  // The curtain between two games already covers the screen.
  if (mgrPanel.findPanel(PanelGameLoading1)) return dark();
  const darkness = new Darkness();
  // A finger behind it may already ask for a tap.
  darkness.mouseEnabled = false;
  cover('#000000', darkness).to(0.3, PROP.ALPHA1).call(dark).delay(hold).to(0.3, PROP.ALPHA0).removeSelf().start();
}
