import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import type { LotteryPartRow } from '../../tables/parts';
import { listOf, withNodes } from '../../ui/base/withNodes';
import { fadeInEntry } from '../../ui/effects/entrances';
import { LotteryOffer } from './LotteryOffer';
import { mgrPartLottery } from './mgrPartLottery';
import { vPartLotteryItem } from './vPartLotteryItem';

/** The set that is shown if there is no other. */
const FIRST_SET = '0';

/** Each ad gives some parts of a suit. */
export class PanelPartLotteryProgress1 extends withNodes(LotteryOffer, { cc_scrollView: listOf<vPartLotteryItem>() }) {
  protected override readonly adButtonX = 0;
  private offered: Readonly<LotteryPartRow> | undefined;

  protected override showSuit() {
    const suitKey = `${this.context?.suitKey ?? ''}` as const;
    const sets = db.get_lottery_part_db_map();
    const set = sets[mgrPartLottery.getLotteryPartId(suitKey) ?? FIRST_SET];
    if (!set) return false;
    this.offered = set;
    this.spriteRole.loadImage(set.suitIcon);
    this.labelSuitName.text = set.suitName;
    this.describe('看视频', '免费', '领取套装部件');
    this.scrollView.onItemCreate = () => fadeInEntry(new vPartLotteryItem());
    this.scrollView.onItemChange = (item, index) => item.setData(set.partIds[index]!);
    this.scrollView.updateList(set.partIds.length);
    return true;
  }

  protected override onWatched() {
    const { id, partIds } = this.offered!;
    registry.mgrAlert.addAndAlertItems(partIds.map((partId) => ({ itemId: `${partId}`, count: 1 })));
    mgrPartLottery.setLotteryPartId(id);
    this.close();
  }
}
