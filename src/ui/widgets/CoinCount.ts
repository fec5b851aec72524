import { _G } from '../../core/_G';
import { clearTween, jumpBy, PROP, tween } from '../../core/motion/tween';
import { Label, type XY } from '../../platform';

/** A number that hops up where something was won, and fades. Pooled. */
export class CoinCount extends Label {
  constructor() {
    super();
    Object.assign(this, { anchorX: 0.5, fontSize: 22, color: '#cc5b2f', strokeColor: '#ffffff', stroke: 2 });
  }

  setCount(count: number) {
    this.text = `+${count}`;
    return this;
  }
  play({ x, y }: XY) {
    Object.assign(this, { x, y, ...PROP.SCALE0, ...PROP.ALPHA1 });
    tween<Label>(this)
      .parallel(jumpBy(0.5, 20, -60, 10), tween<Label>().to(0.1, PROP.SCALE1).delay(0.6).to(0.1, PROP.ALPHA0))
      .call(() => this.putback())
      .start();
  }

  putback() {
    _G.poolManager.put(this);
  }
  reuse() {
    this.visible = true;
  }
  unuse() {
    clearTween(this);
    this.removeSelf();
    this.visible = false;
  }
  dispose() {
    this.destroy();
  }
}
