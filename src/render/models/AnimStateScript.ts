import type { AnimationId } from '../../contracts/rows';
import { AnimatorStateScript, type Sprite3D, timer } from '../../platform';

/** Sends the start and the end of one animation as events of the model's node, at the end of the frame. */
export class AnimStateScript extends AnimatorStateScript {
  private node: Sprite3D | null = null;
  private animId: AnimationId = '';
  /** Plays the animation once more, and returns true, if it must not end yet. */
  private playAgain = () => false;

  setEventData(node: Sprite3D, animId: AnimationId, playAgain: () => boolean) {
    this.node = node;
    this.animId = animId;
    this.playAgain = playAgain;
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
    if (!this.playAgain()) this.node?.event('Exit', this.animId);
  }
}
