import { db } from '../../../data/tables/db';
import type { ValueOf } from '../../../tables/types';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrGreetingCard } from './mgrGreetingCard';

/** A card gets a pose first, then a frame. */
export const CARD_STEP = { pose: 1, frame: 2 } as const;
export type CardStep = ValueOf<typeof CARD_STEP>;

const rowOf = (id: number, step: CardStep) =>
  step === CARD_STEP.pose ? db.get_greeting_card_anim_db(id) : db.get_greeting_card_frame_db(id);

/** Whether the pose or the frame still needs an ad. */
export function isCardPartLocked(id: number, step: CardStep) {
  const isUnlocked =
    step === CARD_STEP.pose ? mgrGreetingCard.checkIfUnlockedAnim(id) : mgrGreetingCard.checkIfUnlockedFrame(id);
  return Boolean(rowOf(id, step)?.bAd) && !isUnlocked;
}

const NODES = {
  cc_spriteAnim: 'Sprite',
  cc_spriteFrame: 'Sprite',
  cc_nodeAd: 'Sprite',
  cc_spriteClick: 'Sprite',
  cc_spriteActive: 'Sprite',
} as const;

interface Context {
  /** `isLocked` says whether the entry has an ad badge. */
  readonly onTap: (id: number, isLocked: boolean) => void;
}

/** A pose or a frame for the greeting card. */
export class makeGreetingCardItem extends withNodes(ViewBase<Context>, NODES) {
  private id = 0;

  override onCreateComplete() {
    addScrollViewClick(this.spriteClick, () => this.context.onTap(this.id, this.nodeAd.visible), null, true);
  }

  refreshItem(id: number, step: CardStep, chosenId: number | null) {
    this.callIfLoaded(() => {
      this.id = id;
      const isPose = step === CARD_STEP.pose;
      const icon = isPose ? this.spriteAnim : this.spriteFrame;
      icon.loadImage(rowOf(id, step)?.icon);
      this.spriteAnim.visible = isPose;
      this.spriteFrame.visible = !isPose;
      this.spriteActive.visible = id === chosenId;
      this.nodeAd.visible = isCardPartLocked(id, step);
    });
  }
}
