/*
 * Shows one part in detail, with its goal, progress and state, above a list of the parts that the
 * ladder gives. The getter award picks that part anew at each read, from what the player owns.
 * Taking a part therefore needs only a refresh to move the panel on to the next one.
 */
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { setStars } from '../../../../ui/effects/stars';
import { UITip } from '../../../../ui/widgets/UITip';
import { mgrPvp } from '../mgrPvp';
import { PvpRewardItem } from './PvpRewardItem';

/** Statistics event: the player has all parts that the ladder gives. */
const HAS_ALL = 6022;

const NODES = {
  cc_spriteSuit: 'Sprite',
  cc_maskSuit: 'Sprite',
  cc_spriteReward: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_labelDesc: 'Label',
  cc_barProgress: 'UIBarMask',
  cc_labelState: 'Label',
  cc_buttonReceive: 'UIButton',
  cc_scroll: listOf<PvpRewardItem>(),
} as const;

/** The suit that the ladder gives part by part. Here the player takes the parts that she has earned. */
export class PanelPvpReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = false;

  /** The first part that the player does not have, or else the last one. */
  private get award() {
    const parts = mgrPvp.allPvpPartAward;
    // If the parts are hair and gown, a player who owns hair gets gown. If she owns both, find
    // gives nothing and gown is shown as the last one.
    const partId = parts.find((part) => !models.mItem.isOwned(part)) ?? parts.at(-1);
    return db.get_pvp_part_award_db(partId);
  }

  override buildUi() {
    this.spriteSuit.mask = this.maskSuit;
    this.own(new UITip(this.buttonReceive.node, () => mgrPvp.isPvpAwardCanReceive()));
    this.scroll.onItemCreate = () => new PvpRewardItem();
    // The index stays within the array, because refresh sets the length of the list from the same
    // array.
    this.scroll.onItemChange = (item, index) => item.setData(mgrPvp.allPvpPartAward[index]!);
    this.refresh();
  }
  private refresh() {
    this.scroll.updateList(mgrPvp.allPvpPartAward.length);
    const { award } = this;
    // Without an award row the list is still updated, but the details are left as they are.
    if (!award) return;
    const { partId, goalId } = award;
    const part = db.get_item_db(partId);
    this.labelDesc.text = db.get_goal_db(goalId)?.name ?? '';
    this.barProgress.progress = models.mGoal.getProgress(goalId);
    this.spriteReward.loadImage(part?.icon);
    setStars(this.stars, part?.quality ?? 0);
    const canReceive = mgrPvp.canReceive(partId);
    this.buttonReceive.node.visible = canReceive;
    this.labelState.visible = !canReceive;
    // Without the button there are two cases: the part has been taken, or its goal has not been
    // reached.
    this.labelState.text = models.mItem.isOwned(partId) ? '已领取' : '未达成';
  }

  on_click_buttonReceive() {
    // The award is read once and kept. As soon as the part is owned, the getter gives the next
    // one, and the statistics below would then report the wrong part.
    const { award } = this;
    if (!award || !mgrPvp.canReceive(award.partId)) return;
    mgrAlert.addAndAlert({ itemId: award.partId, count: 1 });
    this.refresh();
    if (award.statistics) GameStatistics.statisCommonEvent(award.statistics);
    // This is asked after the part has been added, so the last part counts too.
    if (mgrPvp.isAllPartsGetted) GameStatistics.statisCommonEvent(HAS_ALL);
  }
}
