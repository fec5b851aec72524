import type { PanelContexts } from '../../../../contracts/panels';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { ShareButton } from '../../../../services/share/ShareButton';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { playBreathe } from '../../../../ui/effects/loops';
import { cutToFrame } from '../hand/cutToFrame';
import { preloadHand } from '../hand/preloadHand';
import { sparkleAround } from '../hand/sparkleAt';
import { SuitHand } from '../suits/SuitHand';
import { offerKeyAndPart } from './offerKeyAndPart';

const SHARE_SLOT = 14;
const HAND_SCALE = 0.43;
const SPARKLES_SCALE = 0.3;
const CONFETTI = '214';

/** Where the customer and her hand stop, and from how far away they come. */
const ROLE_X = -100;
const HAND_X = 125;
const AWAY = 500;
const SLIDE = 0.5;
/** The horizontal offset of a customer's picture, by her number. */
const STAGE_ID_TO_ROLE_OFFSETX: Readonly<Record<number, number>> = { 2: -50, 3: -50, 4: -50, 7: -100, 8: -50 };

const NODES = {
  cc_nodeRole: 'Sprite',
  cc_imageRole: 'Image',
  cc_imageBg: 'Sprite',
  cc_nodeAvatar: 'Sprite',
  cc_nodeEffect: 'Sprite',
  cc_labelFinishReward: 'Label',
  cc_labelNewReward: 'Label',
  cc_buttonSure: 'UIButton',
  cc_shareLayout: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** A customer shows her new nails. The player already has what she pays. */
export class PanelManicureShopResult extends withNodes(PanelBase3D<PanelContexts['PanelManicureShopResult']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private get customer() {
    return db.get_manicure_shop_stage_db(this.context.stageId);
  }
  override addPreloadRes(loader: ResLoader) {
    preloadHand(loader);
    loader.addImage(this.customer?.textureUrl);
  }

  override buildUi() {
    const { customer } = this;
    if (!customer) return;
    this.imageRole.skin = customer.textureUrl;
    this.imageRole.x = STAGE_ID_TO_ROLE_OFFSETX[customer.stageId] ?? 0;
    this.own(new SuitHand(this.nodeAvatar, HAND_SCALE)).show({ partIds: [], parts: this.context.parts });
    cutToFrame(this.nodeAvatar, this.imageBg);
    sparkleAround(this, this.nodeEffect).setScale(SPARKLES_SCALE);
    this.getEffect(CONFETTI).play();

    const [forWork, forNewParts] = this.context.itemInfo;
    this.labelFinishReward.text = `完成美甲+${forWork?.count ?? 0}`;
    this.labelNewReward.text = `使用新部件+${forNewParts?.count ?? 0}`;

    const confirm = () => this.on_click_buttonSure();
    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SHARE_SLOT,
        buttonOK: this.buttonSure.node,
        buttonClose: this.buttonClose.node,
        onClickClose: confirm,
        onShared: confirm,
      }),
    );
    this.slideIn();
  }

  private slideIn() {
    const { nodeRole, imageBg } = this;
    const button = this.buttonSure.node;
    nodeRole.x = ROLE_X - AWAY;
    imageBg.x = HAND_X + AWAY;
    Object.assign(button, PROP.SCALE0);
    const grow = () => {
      // An offer to share takes its place.
      if (button.visible) growIn(button, { grown: () => playBreathe(button) });
    };
    tween(nodeRole).to(SLIDE, { x: ROLE_X }, OPTION.BACK_OUT).start();
    tween(imageBg).to(SLIDE, { x: HAND_X }, OPTION.BACK_OUT).call(grow).start();
  }

  on_click_buttonSure() {
    if (this.isClosing) return;
    const earned = this.context.itemInfo.slice(0, 2).filter((item) => item !== null);
    if (earned.length > 0) mgrAlert.alertItems(earned, true, offerKeyAndPart);
    this.close();
  }
  override on_click_buttonClose() {
    this.on_click_buttonSure();
  }
}
