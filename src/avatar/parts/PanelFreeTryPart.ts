/*
 * Offers a free day of trying on parts in return for ads. Each press of the yes button plays an
 * ad, and each ad that `AskedAd` reports runs `count`, which moves the counter kept in `mgrPart`.
 * The panel stays open until that counter unlocks the offer, then closes and announces it.
 */
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { stressInTitle } from '../../ui/widgets/inks';
import { SimpleRichText } from '../../ui/widgets/SimpleRichText';
import { mgrPart } from './mgrPart';

const AD_POINT = 'free_try_part';
const OFFER = stressInTitle(26, '恭喜你成为今日', '幸运玩家\n所有装扮', '今日可免费试用');

const NODES = {
  cc_bg: 'Box',
  cc_descLabel: 'Sprite',
  cc_buttonYes: 'UIButton',
  cc_yesLabel: 'Label',
  cc_buttonCancel: 'UIButton',
} as const;

/** After a few ads the player may try on all parts for the rest of the day. */
export class PanelFreeTryPart extends withNodes(PanelBase<void>, NODES) {
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.count()));

  override buildUi() {
    mgrAdv.statisVideoShow(AD_POINT);
    const { x, y } = this.descLabel;
    this.bg.addChild(new SimpleRichText(OFFER, { x, y, align: 'center', lineHeight: 12 }));
    this.showCount();
  }
  private showCount() {
    this.yesLabel.text = `${mgrPart.freeTryPartAdvCount}/${mgrPart.free_try_part_count_limit}解锁`;
  }
  /**
   * The ad counts even if the panel was closed meanwhile; only the label is left alone then. The
   * unlock is tested after counting, so the last ad needed takes effect at once.
   */
  private count() {
    mgrPart.addFreeTryPartAdvCount();
    if (!mgrPart.isFreeTryPart) {
      if (!this.isDisposed) this.showCount();
      return;
    }
    this.close();
    registry.mgrAlert.alertDialog('恭喜你，今日可免费试用所有试用部件！');
    _G.sendMsg('FREE_TRY_PART');
  }

  on_click_buttonYes() {
    this.ad.play();
  }
  on_click_buttonCancel() {
    this.close();
  }
}
