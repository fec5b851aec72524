import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { isChipOfferDue } from '../../../../hub/chips/dueOffers';
import { goToNewDay } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../../tables/codes';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { showUpTo } from '../../../../ui/helper/showUpTo';
import { mgrFashionShow3 } from '../mgrFashionShow3';
import { ShowEntryPanel } from './ShowEntryPanel';

const COUNT_AD = 'fashion_show3_count_get';
/** How many shows an ad adds. */
const WITH_AD = 3;

const CHIPS = [1, 2, 3, 4, 5] as const;
const NODES = {
  cc_buttonAddAd: 'UIButton',
  cc_labelCount: 'Label',
  ...numbered('cc_spriteChip', CHIPS, 'Sprite'),
} as const;

/** The screen before the new-year show. Two shows a day are free, and an ad gives three more. */
export class PanelFashionShow3Main extends withNodes(ShowEntryPanel, NODES) {
  protected override readonly shows = mgrFashionShow3;
  protected override readonly jumpPanel = JUMP_PANEL.FASHION_SHOW3;

  private readonly countAd = this.own(
    new AskedAd(COUNT_AD, () => {
      mgrFashionShow3.fashionShow3Count += WITH_AD;
      if (!this.isDisposed) this.refreshCount();
    }),
  );

  override buildUi() {
    this.registerMsg({ ITEM_CHANGE: () => this.refreshChips() });
    super.buildUi();
    this.refreshCount();
    this.refreshChips();
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    // The player may have left a show that she had won.
    if (isFocused && isChipOfferDue(ROLEIDX_NAME_MAP.DCGZ)) mgrAlert.openUnasked('PanelFashionShow3Contract', {});
  }

  private refreshCount() {
    const count = mgrFashionShow3.fashionShow3Count;
    this.labelCount.text = `今日剩余免费${count}次`;
    const hasAd = count <= 0 && mgrAdv.offer(COUNT_AD);
    this.buttonBegin.node.visible = !hasAd;
    this.buttonAddAd.node.visible = hasAd;
  }
  private refreshChips() {
    const marks = CHIPS.map((chip) => this[`spriteChip${chip}`]);
    showUpTo(marks, registry.mgrCollect.getRoleCurrentAndNeedChipCount(ROLEIDX_NAME_MAP.DCGZ)[0]);
  }

  on_click_buttonAddAd() {
    if (!goToNewDay()) this.countAd.play();
  }
  protected override begin() {
    if (mgrFashionShow3.fashionShow3Count > 0) super.begin();
    else if (!goToNewDay()) mgrAlert.alertText('免费次数不足，明日再来吧~');
  }
  protected override payForShow() {
    mgrFashionShow3.fashionShow3Count -= 1;
    this.refreshCount();
  }
}
