import type { PanelContexts } from '../../../../contracts/panels';
import type { ItemInfo } from '../../../../contracts/shared';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { BannerButton } from '../../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { loadFitted } from '../../../../ui/helper/loadFitted';
import { countGift } from './gifts';
import { DUEL_DROP, offerSpecial, PART_AD, SPECIAL_AD } from './payDuel';

const QUEEN = ROLEIDX_NAME_MAP.YKF;
const CHIP = 'yikefu_chip';
/** Statistics events. The player's new number of chips is added to `chip`. */
const EVENT = { won: 34009, lost: 34010, chip: 34010 };
/** The place of this dialog in the settings for sharing, and in those for the lucky cat. */
const SHARE_SLOT = 41;
const BANNER_SLOT = 17;

const NODES = {
  cc_bg: 'Box',
  cc_imageReward: 'Sprite',
  cc_labelRewardName: 'Label',
  cc_nodeSuccess: 'Sprite',
  cc_nodeFail: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
} as const;

/**
 * Shows how a duel has ended, and offers a chip of the queen for an ad. A player who has all chips gets a part instead.
 * No way leads here yet.
 */
export class PanelFashionShowResult extends withNodes(PanelBase<PanelContexts['PanelFashionShowResult']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private rewardInfo: ItemInfo | null = null;
  private readonly ad = this.own(new AskedAd(PART_AD, () => this.giveReward()));

  override buildUi() {
    const { bSuccess: isWon } = this.context;
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    this.chooseReward();
    this.nodeSuccess.visible = isWon;
    this.nodeFail.visible = !isWon;
    this.buttonAdv.node.visible = this.rewardInfo !== null && mgrAdv.offer(PART_AD);
    if (mgrAdv.checkActive(SPECIAL_AD)) offerSpecial();
    GameStatistics.statisCommonEvent(isWon ? EVENT.won : EVENT.lost);
    mgrAlert.tryOpenShare(this, SHARE_SLOT, '还有人比我更适合最美女神吗？', '最美女神非我莫属！');
    PanelDialogCat.tryOpenPanel(SHARE_SLOT);
  }

  private chooseReward() {
    const [part] = models.mDrop.makeDrop(DUEL_DROP.parts, true);
    const item = part ?? models.mDrop.makeDrop(DUEL_DROP.usual, true)[0];
    const { mgrCollect } = registry;
    if (mgrCollect.lacksChipsOfRole(QUEEN)) {
      const [chips] = mgrCollect.getRoleCurrentAndNeedChipCount(QUEEN);
      this.rewardInfo = { itemId: CHIP, count: 1 };
      this.showReward(`res/ui/pnl_class_role_get/yikefu/icon_0${chips + 1}.png`, '伊珂芙碎片*1');
    } else if (item) {
      this.rewardInfo = item;
      const { itemId, count } = models.mItem.worthOf(item);
      const row = db.get_item_db(itemId);
      this.showReward(row?.icon ?? '', `${row?.name}*${count}`);
    } else this.showReward('', '');
  }
  private showReward(picture: string, name: string) {
    loadFitted(this.imageReward, picture);
    this.labelRewardName.text = name;
  }

  private giveReward() {
    const { rewardInfo } = this;
    if (!rewardInfo) return;
    if (rewardInfo.itemId === CHIP) {
      registry.mgrCollect.giveChipOfRole(QUEEN);
      GameStatistics.statisCommonEvent(EVENT.chip + models.mItem.getItemCount(CHIP));
      mgrAlert.openPanelLoading('PanelClassRoleGetYiKeFu', { bReward: true });
    } else {
      mgrAlert.addAndAlert(rewardInfo);
      countGift(rewardInfo);
    }
    this.close();
  }

  on_click_buttonCancel() {
    this.close();
  }
  on_click_buttonAdv() {
    this.ad.play();
  }
}
