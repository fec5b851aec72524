import type { PartId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import type { Image, Label } from '../../platform';
import { withNodes } from '../../ui/base/withNodes';
import { LotteryOffer } from './LotteryOffer';
import { ADS_FOR_SUIT, mgrPartLottery, type SuitKey } from './mgrPartLottery';

/** How a suit is announced. What is missing is in the view. */
const SUITS: Readonly<Record<SuitKey, { name?: string; parts: string; previews: readonly PartId[] }>> = {
  0: { name: '秋萱套装', parts: '7个', previews: ['14037', '17021', '21037', '24037'] },
  1: { parts: '9个', previews: ['17039', '16039', '13039', '19039'] },
};

/** A suit for four ads. How many were watched is kept when the panel closes. */
export class PanelPartLotteryProgress extends withNodes(LotteryOffer, { cc_partList: 'Sprite' }) {
  override resourceName = 'res/ui/PanelPartLotteryProgress.json';

  protected override readonly adButtonX = 304;
  private suitKey: SuitKey = 0;

  protected override showSuit() {
    const suitKey =
      this.context?.suitKey ?? (mgrPartLottery.getLotteryItems(db.game_cnf.part_lottery_drop_id)[0] as SuitKey | null);
    if (suitKey === null) return false;
    this.suitKey = suitKey;
    const { name, parts, previews } = SUITS[suitKey];
    if (name) this.labelSuitName.text = name;
    this.describe('仅需', '4次', '广告,领取', parts, '部件!');
    const cards = this.partList.children.filter((child) => child.name === 'item');
    for (const [index, partId] of previews.entries()) {
      (cards[index]?.getChildByName('icon') as Image | null)?.loadImage(db.get_item_db(partId)?.icon ?? '');
    }
    this.spriteRole.loadImage(db.game_cnf.part_lottery_image[suitKey]!);
    this.showProgress();
    return true;
  }
  private showProgress() {
    (this.labelProgress as Label).text = `${mgrPartLottery.getSuitAdProgress(this.suitKey)}/${ADS_FOR_SUIT}`;
  }

  protected override onWatched() {
    mgrPartLottery.addSuitAdProgress(this.suitKey);
    if (!this.isDisposed) this.showProgress();
    if (mgrPartLottery.getSuitAdProgress(this.suitKey) < ADS_FOR_SUIT) return;
    const dropId = db.game_cnf.part_lottery_drop_id[this.suitKey]!;
    registry.mgrAlert.addAndAlertItems(mgrPartLottery.getLotteryItem(dropId));
    this.close();
  }
}
