import { Mathf } from '../../core/tools/Mathf';
import type { Label, Sprite } from '../../platform';

/** A tick box and its hint, as most screens name them. */
export const TICK_NODES = {
  cc_spriteRewardLayout: 'Sprite',
  cc_buttonRewardBox: 'UIButton',
  cc_spriteRewardConfirm: 'Sprite',
  cc_labelRewardHint: 'Label',
} as const;

/**
 * A tick box beside a hint, "needs a video" or "needs no video", on screens whose OK button may play an ad. Both are
 * set at random; the player changes the tick if she wants the other option.
 */
export class RewardTick {
  private readonly isNegative = Mathf.trueOrFalse();

  /** After an ad that pays nothing, the tick refuses the next one, so that OK leads on. */
  constructor(
    ad: { tick: RewardTick | null },
    private readonly tick: Sprite,
    hint: Label,
    reward = '视频奖励',
  ) {
    hint.text = `${this.isNegative ? '不需要' : '需要'}${reward}`;
    tick.visible = Mathf.trueOrFalse();
    ad.tick = this;
  }

  toggle() {
    this.tick.visible = !this.tick.visible;
  }
  refuse() {
    if (this.wantsVideo) this.toggle();
  }
  get wantsVideo() {
    return this.tick.visible !== this.isNegative;
  }
}
