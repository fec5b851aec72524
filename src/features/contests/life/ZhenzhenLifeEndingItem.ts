/*
 * Shows one ending in the collection and pays out its reward. refreshItem fills the entry from the
 * table row and from what mgrGame has noted about that ending, and takeReward later works on the
 * row that was shown last.
 */
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { ZhenzhenLifeEndingRow } from '../../../tables/arcade';
import { CURRENCY } from '../../../tables/items';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_spriteGray: 'Sprite',
  cc_boxReward: 'Sprite',
  cc_labelRewardCount: 'Label',
  cc_spriteRewardGet: 'Sprite',
} as const;

/** An ending in the collection. Once it has been seen, it pays diamonds, one time. */
export class ZhenzhenLifeEndingItem extends withNodes(ViewBase<void>, NODES) {
  private ending!: Readonly<ZhenzhenLifeEndingRow>;

  override onCreateComplete() {
    // The tap is registered once and reads the current ending when it happens, so refreshItem can
    // give the entry another row.
    addScrollViewClick(this.spriteRewardGet, () => this.takeReward());
  }
  refreshItem(ending: Readonly<ZhenzhenLifeEndingRow>) {
    this.callIfLoaded(() => {
      this.ending = ending;
      const { bShow, bReward } = mgrGame.getZhenzhenLifeEndingData(ending.id);
      this.spriteIcon.visible = bShow;
      this.spriteGray.visible = !bShow;
      if (bShow) this.spriteIcon.loadImage(ending.textureUrl);
      // The reward shows only between seeing the ending and taking its diamonds.
      this.boxReward.visible = bShow && !bReward;
      this.labelRewardCount.text = `${ending.rewardCount}`;
    });
  }
  private takeReward() {
    const { ending } = this;
    // A second tap ends here. The reward is marked as taken before the diamonds are added, so it
    // cannot be paid twice.
    if (mgrGame.getZhenzhenLifeEndingData(ending.id).bReward) return;
    mgrGame.markZhenzhenLifeEndingReward(ending.id);
    this.boxReward.visible = false;
    mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: ending.rewardCount }, null, null, true);
  }
}
