import type { PartId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { withNodes } from '../../ui/base/withNodes';
import { LotteryOffer } from './LotteryOffer';
import { ADS_FOR_SUIT, mgrPartLottery, type SuitKey } from './mgrPartLottery';

/** How a suit is announced, and the parts that are shown first. The view has what is missing here. */
const SUITS: Readonly<Record<SuitKey, { name?: string; previews: readonly PartId[] }>> = {
  0: { name: '秋萱套装', previews: ['14037', '17021', '21037', '24037'] },
  1: { previews: ['17039', '16039', '13039', '19039'] },
};

/** A suit for four ads. The number watched is kept when the panel closes. */
export class PanelPartLotteryProgress extends withNodes(LotteryOffer, { cc_partList: 'Sprite' }) {
  protected override readonly adButtonX = 304;
  private suitKey: SuitKey = 0;

  protected override showSuit() {
    const suitKey = this.context?.suitKey ?? mgrPartLottery.chooseSuit();
    if (suitKey === null) return false;
    this.suitKey = suitKey;
    const { name, previews } = SUITS[suitKey];
    if (name) this.labelSuitName.text = name;
    const missing = models.mDrop.getMissingItems(db.game_cnf.part_lottery_drop_id[suitKey]).map(({ itemId }) => itemId);
    this.describe('仅需', `${ADS_FOR_SUIT}次`, '广告，领取', `${missing.length}个`, '部件！');
    const shown = [...new Set([...previews.filter((partId) => missing.includes(partId)), ...missing])];
    const cards = this.partList.children.filter((child) => child.name === 'item');
    for (const [index, card] of cards.entries()) {
      const partId = shown[index];
      card.visible = partId !== undefined;
      if (partId) card.getChildByName('icon')!.loadImage(iconOf(partId));
    }
    this.spriteRole.loadImage(db.game_cnf.part_lottery_image[suitKey]);
    this.showProgress();
    return true;
  }
  private showProgress() {
    this.labelProgress.text = `${mgrPartLottery.getSuitAdProgress(this.suitKey)}/${ADS_FOR_SUIT}`;
  }

  protected override onWatched() {
    mgrPartLottery.addSuitAdProgress(this.suitKey);
    if (!this.isDisposed) this.showProgress();
    if (mgrPartLottery.isOpen(this.suitKey)) return;
    const dropId = db.game_cnf.part_lottery_drop_id[this.suitKey]!;
    registry.mgrAlert.addAndAlertItems(mgrPartLottery.getLotteryItem(dropId));
    this.close();
  }
}
