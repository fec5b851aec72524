import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { scaleTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Image } from '../../../platform';
import { middleOf } from '../../../ui/helper/places';

const PICTURE = 'res/ui/pnl_skincare/eff_qipao_01.png';
const BURST: EffectId = '108';
/** How many pixels a bubble rises. The small ones rise highest. */
const RISE = { least: 150, most: 400 };
const SCALE = { largest: 0.7, smallest: 0.3 };

/** Soap bubbles that float up in front of the screen and burst. */
export class PaoPaoEffect {
  /** The time from which the next bubble may start. */
  private static _lastTime = 0;

  /** Starts a bubble, but at most one every 1 to 3 seconds. */
  static create() {
    if (Timer.time < this._lastTime) return;
    this._lastTime = Timer.time + Mathf.random(10, 30) / 10;
    const rise = Mathf.random(RISE.least, RISE.most);
    const scale = Mathf.lerpFromInverseLerp(SCALE.largest, SCALE.smallest, RISE.least, RISE.most, rise);
    const bubble = mgrPanel.getLayerNode(PANEL_LAYER.TIP).addChild(new Image());
    Object.assign(bubble, { skin: PICTURE, anchorX: 0.5, anchorY: 0.5, ...scaleTo(scale) });
    bubble.pos(_G.centerX + Mathf.random(-230, 230), _G.centerY + Mathf.random(-150, 0));
    tween(bubble)
      .to(Mathf.random(20, 25) / 10, { y: bubble.y - rise })
      .call(() => {
        mgrAlert.playParticleEffect(BURST, middleOf(bubble), 1, 1);
        bubble.destroy();
      })
      .start();
  }
}
