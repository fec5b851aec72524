import type { AdPoint } from '../../contracts/ads';
import type { PanelContexts } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { models } from '../../data/models/models';
import { roleOf } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { RewardTick, TICK_NODES } from '../../ui/widgets/RewardTick';
import { mgrAlert } from '../mgrAlert';
import { mgrAccompany } from './mgrAccompany';
import { mgrGame } from './mgrGame';
import { endThanks } from './thanks';

const BANNER_SLOT = 29;
const TICK_SLOT = 1;
/** The ad for a prize after a companion game. */
const COMPANY = 'get_accompany_reward';

const NODES = {
  cc_bg: 'Box',
  cc_imageRole: 'Image',
  cc_labelDesc: 'Label',
  cc_spritePart: 'Image',
  cc_buttonSure: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonCancel: 'UIButton',
  ...TICK_NODES,
} as const;

/** A character, usually the player's own, thanks her for a game and offers a garment for an ad. */
export class PanelAccompanyPartAdv extends withNodes(PanelBase<PanelContexts['PanelAccompanyPartAdv']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;

  /** The tick box. It only exists if OK may play the ad. */
  private tick: RewardTick | null = null;
  private readonly ad = this.own(new AskedAd<AdPoint>(this.adPoint, () => this.onAdWatched()));

  private get adPoint() {
    return this.context.advName ?? COMPANY;
  }

  override buildUi() {
    const { itemInfo, desc, roleIdx } = this.context;
    const item = db.get_item_db(models.mItem.worthOf(itemInfo).itemId);
    this.own({ dispose: () => endThanks(itemInfo.itemId) });
    if (!item) return this.close(true);
    this.spritePart.loadImage(item.icon);
    if (desc) this.labelDesc.text = desc;
    const image = roleOf(roleIdx ?? mgrGame.contractIndex)?.image;
    if (image) this.imageRole.loadImage(image);

    mgrAdv.statisVideoShow(this.adPoint);
    // `getShowConfirm` comes first, because it must count as asked even if this screen shows no tick box.
    const isAsking = mgrGame.getShowConfirm() && db.cop.b_confirm_model_show[TICK_SLOT] === 1;
    this.buttonSure.node.visible = this.spriteRewardLayout.visible = isAsking;
    this.buttonCancel.node.visible = !isAsking;
    if (isAsking) this.tick = new RewardTick(this.ad, this.spriteRewardConfirm, this.labelRewardHint);
    else this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }

  private onAdWatched() {
    const { itemInfo } = this.context;
    endThanks(itemInfo.itemId);
    if (this.adPoint === COMPANY) mgrAccompany.givePrize(itemInfo);
    else mgrAlert.addAndAlert(itemInfo);
    this.close();
  }

  on_click_buttonAdv() {
    this.ad.play({ itemInfo: this.context.itemInfo });
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  on_click_buttonSure() {
    if (this.tick?.wantsVideo) this.on_click_buttonAdv();
    else this.close();
  }
  on_click_buttonCancel() {
    this.close();
  }
}
