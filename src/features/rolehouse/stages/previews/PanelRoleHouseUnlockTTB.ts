import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_LAYER } from '../../../../core/panel/PANEL_LAYER';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { SpineNode } from '../../../../ui/spine/SpineNode';

const NODES = {
  cc_titleLabel: 'Label',
  cc_spriteIcon: 'Sprite',
  cc_nodeSpine: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonYes: 'UIButton',
} as const;

/** Offers to open a house for an ad. A character who lives there is looking forward to it. */
export class PanelRoleHouseUnlockTTB extends withNodes(PanelBase<PanelContexts['PanelRoleHouseUnlockTTB']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  private readonly spineId = this.context.spineId ?? SPINE_DB_ID.q_ruiqiao;

  override addPreloadRes(loader: ResLoader) {
    loader.addSpine(this.spineId);
  }
  override buildUi() {
    const { ad, title, iconUrl } = this.context;
    ad?.closeWhenPaid(this);
    this.buttonCancel.node.visible = mgrAdv.isStrict;
    if (title) this.titleLabel.text = title;
    if (iconUrl) this.spriteIcon.loadImage(iconUrl);
    this.nodeSpine.addChild(new SpineNode(this.spineId)).play('happy');
  }

  protected override get isQuestion() {
    return true;
  }
  on_click_buttonYes() {
    this.closeWith(this.context.fOnYes);
  }
  on_click_buttonCancel() {
    this.closeWith(this.context.fOnCancel);
  }
  override on_click_buttonClose() {
    this.closeWith(this.context.fOnCancel);
  }
}
