/*
 * Presents one gift with its picture and text, and hands it out through an ad. Building the panel
 * picks the ad point from the context and creates the ad, so this has to happen before the confirm
 * button is tapped. The tap plays that ad, whose callback either notifies the opener or runs the
 * payout here.
 */
import type { AdPoint } from '../../contracts/ads';
import type { PanelContexts } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';

const OWN_AD = 'video_open_suit_reward';

const NODES = {
  cc_descLabel: 'Label',
  cc_imageItemIcon: 'Sprite',
  cc_buttonYes: 'UIButton',
  cc_yesLabel: 'Label',
} as const;

/**
 * Offers a present for an ad. With an `advId` the ad belongs to the opener, who then gives the present. Otherwise this
 * dialog gives it; a garment can then also be made at the workbench.
 */
export class PanelSuitDialog extends withNodes(PanelBase<PanelContexts['PanelSuitDialog']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  private ad!: AskedAd<AdPoint>;

  override buildUi() {
    const { itemId, desc, icon, btnText, advId, fOnWatched } = this.context;
    const picture = icon ?? iconOf(itemId);
    if (picture) this.imageItemIcon.loadImage(picture);
    // Without `desc` or `btnText`, the labels keep the text they already have.
    if (desc) this.descLabel.text = desc;
    if (btnText) this.yesLabel.text = btnText;
    const point = advId ?? OWN_AD;
    mgrAdv.statisVideoShow(point);
    this.ad = this.own(new AskedAd<AdPoint>(point, () => (advId ? fOnWatched?.() : this.give())));
  }

  private give() {
    const { itemId, count = 0, modelId } = this.context;
    // A garment found by `modelId` wins over `itemId`: its own item is added once, whatever
    // `count` says.
    const garment = db.get_make_clothes_model_db(modelId);
    if (garment) {
      registry.mgrDIY.unlockPart(garment.id);
      registry.mgrAlert.addAndAlert({ itemId: garment.itemId, count: 1 });
    } else if (itemId) registry.mgrAlert.addAndAlert({ itemId, count });
    this.close();
  }

  protected override get isQuestion() {
    return true;
  }
  on_click_buttonYes() {
    const { advId, roleId } = this.context;
    // The dialog stays open on this path, since `give` closes it after the payout.
    if (!advId) return this.ad.play(undefined, false);
    this.closeWith(() => this.ad.play(roleId));
  }
}
