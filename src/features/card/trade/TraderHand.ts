import type { Done } from '../../../contracts/shared';
import { clearTween, tween } from '../../../core/motion/tween';
import { SPINE_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { middleOf } from '../../../ui/helper/places';
import { SpineNode } from '../../../ui/spine/SpineNode';

/** The hand comes from this far above the button, and stops this far above its middle. */
const WAY = 500;
const ABOVE = 30;
const SECONDS = 0.3;

/** The trader's hand. It presses one of her buttons to show her answer. */
export class TraderHand {
  private readonly figure = new SpineNode(SPINE_DB_ID.ui_shou);

  /** `sparks` burst where the hand presses. */
  constructor(
    private readonly node: Sprite,
    private readonly sparks: Particle,
  ) {
    node.addChild(this.figure);
    this.stop();
  }

  /** Presses a button and stays on it. `pressed` runs first, and may stop the hand. */
  press(button: Sprite, pressed: Done) {
    const { node } = this;
    const { x, y } = middleOf(button, node.parent!);
    node.pos(x, y - WAY);
    node.visible = true;
    tween(node, true)
      .to(SECONDS, { y: y - ABOVE })
      .call(() => {
        pressed();
        if (!node.visible) return;
        this.figure.playDefaultAnim();
        this.sparks.show();
        this.sparks.play();
      })
      .start();
  }
  stop() {
    clearTween(this.node);
    this.node.visible = false;
    this.figure.stop();
    this.sparks.stop();
    this.sparks.hide();
  }
}
