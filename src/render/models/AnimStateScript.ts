import type { AnimationId } from '../../contracts/rows';
import { AnimatorStateScript, type Sprite3D, timer } from '../../platform';

/**
 * Sends the start and the end of one animation as events of the model's node, at the end of the frame. The end is not
 * news if another animation has been requested and is still loading: whoever answered it would take its place.
 */
export class AnimStateScript extends AnimatorStateScript {
  private node: Sprite3D | null = null;
  private animId: AnimationId = '';
  private isNextLoading = () => false;

  setEventData(node: Sprite3D, animId: AnimationId, isNextLoading: () => boolean) {
    this.node = node;
    this.animId = animId;
    this.isNextLoading = isNextLoading;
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
    if (!this.isNextLoading()) this.node?.event('Exit', this.animId);
  }
}
