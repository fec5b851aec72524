import type { AnimationId } from '../../contracts/rows';
import { AnimatorStateScript, type Sprite3D, timer } from '../../platform';

/** Sends the start and the end of one animation as events of the model's node, at the end of the frame. */
export class AnimStateScript extends AnimatorStateScript {
  private node: Sprite3D | null = null;
  private animId: AnimationId = '';

  setEventData(node: Sprite3D, animId: AnimationId) {
    this.node = node;
    this.animId = animId;
  }
  protected override onEnter() {
    timer.callLater(this, this.sendEnter);
  }
  protected override onExit() {
    timer.callLater(this, this.sendExit);
  }
  private sendEnter() {
    this.node?.event('Enter', this.animId);
  }
  private sendExit() {
    this.node?.event('Exit', this.animId);
  }
}
