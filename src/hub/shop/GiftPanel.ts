import { GameUtility } from '../../core/tools/GameUtility';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import type { Label, Sprite } from '../../platform';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import type { UIButton } from '../../ui/components/UIButton';
import { playBreathe } from '../../ui/effects/loops';
import { alertText } from '../alerts/dialogs';
import { addAndAlert } from '../alerts/rewards';

const AD_POINT = 'shop_item';
/** Its place among the online parameters. */
const AD_FLAG = 0;
/** Half the distance between the two buttons of strict channels. */
const BUTTON_X = 80;

export interface Gift {
  readonly itemId: string;
  readonly count: number;
  /** Of the change, for the statistics. */
  readonly reason: number;
}

/** Opens when coins or diamonds run out, and gives some for an ad. Others derive from it for each of the two. */
export abstract class GiftPanel extends PanelBase<void> {
  override openAndCloseAnimEnabled = true;
  override _exportNodeInfo = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_superNode: 'Sprite',
    cc_superCount: 'Label',
    cc_buttonSuper: 'UIButton',
    cc_superPrice: 'Label',
    cc_freeNode: 'Sprite',
    cc_freeCount: 'Label',
    cc_buttonCancel: 'UIButton',
    cc_buttonFree: 'UIButton',
    cc_spriteButtonFreeAdFlag: 'Sprite',
    cc_buttonClose: 'UIButton',
  };
  declare readonly superNode: Sprite;
  declare readonly superCount: Label;
  declare readonly superPrice: Label;
  declare readonly freeNode: Sprite;
  declare readonly freeCount: Label;
  declare readonly buttonCancel: UIButton;
  declare readonly buttonFree: UIButton;
  declare readonly spriteButtonFreeAdFlag: Sprite;

  /** Tells the ads of the two apart. */
  protected abstract readonly params: 'coin' | 'diamond';
  private gift: Gift | null = null;

  /** False when there is no ad. */
  protected offer(gift: Gift): boolean {
    mgrAdv.setAdFlag(this.spriteButtonFreeAdFlag);
    this.spriteButtonFreeAdFlag.visible = !Mathf.randomEnable(db.cop.ad_flag_hide_ratios[AD_FLAG]);
    if (!mgrAdv.getActive(AD_POINT)) return false;
    this.gift = gift;
    mgrAdv.statisVideoShow(AD_POINT);
    this.freeCount.text = `*${GameUtility.convertCoinString(gift.count)}`;
    const isStrict = db.cop.b_headline_strict_ad === 1;
    this.buttonCancel.node.visible = isStrict;
    this.buttonCancel.node.x = -BUTTON_X;
    this.buttonFree.node.x = isStrict ? BUTTON_X : 0;
    playBreathe(this.buttonFree.node);
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName, params }) => {
        if (advName === AD_POINT && params === this.params) this.give(gift);
      },
    });
    this.startProcMsg();
    return true;
  }
  protected give({ itemId, count, reason }: Gift) {
    if (this.isClosing) return;
    this.close();
    addAndAlert({ itemId, count }, reason);
  }

  on_click_buttonFree() {
    if (this.gift && !mgrAdv.dispatchAdv(AD_POINT, this.params, true)) alertText('广告拉取中，稍后再试');
  }
  on_click_buttonCancel() {
    this.close();
  }
  on_click_buttonClose() {
    this.close();
  }
}
