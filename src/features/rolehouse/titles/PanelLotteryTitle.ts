import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Rectangle } from '../../../platform';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { DRAW, mgrLotteryTitle, TITLE_LEVEL } from './mgrLotteryTitle';
import { TitleReel } from './TitleReel';

const AD = 'lottery_level_title';
/** Statistics event: the player takes a title. */
const TAKEN = 20117;
const FRAME = { plain: 'res/ui/pnl_lottery_title/bg_02.png', chosen: 'res/ui/pnl_lottery_title/bg_03.png' };
/** How far the button that takes the title moves, to make room for the one that plays the ad. */
const BESIDE_AD = -115;
const WAIT = '请稍候……';
const SLOTS = [0, 1, 2] as const;

const NODES = {
  ...numbered('cc_button', [1, 2, 3], 'UIButton'),
  cc_buttonStart: 'UIButton',
  cc_buttonStartAd: 'UIButton',
  cc_spriteInput: 'Sprite',
} as const;

/** Three reels stop at three titles, and the player takes one of them. */
export class PanelLotteryTitle extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private reels: readonly TitleReel[] = [];
  private chosen: number | null = null;
  private readonly ad = this.own(new AskedAd(AD, () => this.spinAgain()));

  private get slots() {
    return [this.button1.node, this.button2.node, this.button3.node];
  }
  /** While the reels turn, `spriteInput` blocks the taps on them. */
  private get isSpinning() {
    return this.spriteInput.visible;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addImage(...Object.values(FRAME));
    // Any title can pass by.
    const titles = Object.values(db.get_lottery_level_map()).flatMap((row) => [...row.rewards, ...row.void_rewards]);
    loader.addImage(...titles.map(iconOf));
  }
  override buildUi() {
    for (const [index, slot] of this.slots.entries()) addUIButtonClick(slot, () => this.choose(index));
    this.reels = this.slots.map((slot, index) => {
      const mask = slot.getChildByName('mask')!;
      mask.scrollRect = new Rectangle(0, 0, mask.width, mask.height);
      return new TitleReel(mask.getChildByName('tiltname')!, index);
    });
    this.offerAd(mgrLotteryTitle.hasOtherTitles() && mgrAdv.offer(AD));
    mgrLotteryTitle.setRewardsType(DRAW.usual);
    this.spin();
  }
  private offerAd(isOffered: boolean) {
    this.buttonStartAd.node.visible = isOffered;
    this.buttonStart.node.x = isOffered ? BESIDE_AD : 0;
  }

  private spin() {
    mgrLotteryTitle.setLevelId(TITLE_LEVEL);
    this.spriteInput.visible = true;
    this.chosen = null;
    for (const index of SLOTS) this.mark(index, false);
    let turning = this.reels.length;
    for (const reel of this.reels) {
      reel.spin(() => {
        turning -= 1;
        if (turning > 0) return;
        this.spriteInput.visible = false;
        this.choose(randomOne(SLOTS));
      });
    }
  }
  /** The ad draws three other titles. */
  private spinAgain(): boolean {
    if (this.isClosing) return false;
    this.offerAd(false);
    mgrLotteryTitle.setRewardsType(DRAW.afterAd);
    this.spin();
    return true;
  }

  private choose(index: number) {
    if (this.isSpinning || this.chosen === index) return;
    if (this.chosen !== null) this.mark(this.chosen, false);
    this.chosen = index;
    this.mark(index, true);
  }
  private mark(index: number, isChosen: boolean) {
    const slot = this.slots[index]!;
    slot.loadImage(isChosen ? FRAME.chosen : FRAME.plain);
    slot.getChildByName('nodeGou')!.setVisible(isChosen);
  }

  on_click_buttonStart() {
    if (this.isSpinning) return mgrAlert.alertText(WAIT);
    if (this.chosen === null) return mgrAlert.alertText('请选择一个你喜欢的称号……');
    const itemId = mgrLotteryTitle.getRewardsId(this.chosen);
    this.closeWith(() => {
      if (!itemId) return;
      GameStatistics.statisCommonEvent(TAKEN);
      // Only now is the progress used up: a player who takes no title keeps it.
      mgrRoleHouseStage.resetRewardProgress();
      models.mItem.addItem(itemId, 1, ITEM_REASON.lottery);
      mgrAlert.openPanelLoading('PanelRoleHouseStageTitleGet', { itemId });
    });
  }
  on_click_buttonStartAd() {
    if (this.isSpinning) mgrAlert.alertText(WAIT);
    else this.ad.play(undefined, false);
  }
  override on_click_buttonClose() {
    if (this.isSpinning) mgrAlert.alertText(WAIT);
    else this.close();
  }

  override dispose() {
    for (const reel of this.reels) reel.stop();
    super.dispose();
  }
}
