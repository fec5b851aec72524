import type { PanelContexts } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { RewardTick, TICK_NODES } from '../../ui/widgets/RewardTick';
import { LevelEnd } from './LevelEnd';
import { PanelOverNormal } from './PanelOverNormal';
import { PanelPhoto } from './PanelPhoto';
import { ADD_SCORE, levelOf } from './shownLevel';

/** This screen's places in the online parameters of banner buttons and of hidden ad marks. */
const BANNER_SLOT = 25;
const AD_FLAG_SLOT = 4;

const NODES = {
  cc_bg: 'Box',
  cc_imageBg: 'Sprite',
  cc_head: 'Sprite',
  cc_labelWish: 'Label',
  cc_buttonOk: 'UIButton',
  cc_nodeAdv: 'Sprite',
  cc_buttonAdv: 'UIButton',
  cc_spriteAdFlag: 'Image',
  cc_nodeAdvStrict: 'Sprite',
  cc_buttonAdvStrict: 'UIButton',
  ...TICK_NODES,
} as const;

/** The look is finished: show it as it is, add points with an ad, or go on dressing. */
export class PanelOver extends withNodes(PanelBase3D<PanelContexts['PanelOver']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The tick box that is visible when OK may play the ad. */
  private tick: RewardTick | null = null;
  private bManualClose = false;
  private readonly levelEnd = new LevelEnd(this, () =>
    PanelPhoto.openPanel(() => this.close(), { roomType: this.context.roomType }),
  );

  override buildUi() {
    const client = db.get_role_db(levelOf(this.context.roomType)?.roleId);
    if (client) {
      this.head.loadImage(client.head);
      this.labelWish.text = `${client.name}在等你呢！`;
    }
    mgrAdv.setAdFlag(this.spriteAdFlag, AD_FLAG_SLOT);
    const asksBefore = mgrGame.getShowConfirm();
    const isOffered = mgrAdv.getActive(ADD_SCORE);
    const { isStrict } = mgrAdv;
    this.nodeAdv.visible = isOffered && !isStrict;
    this.nodeAdvStrict.visible = isOffered && isStrict;
    if (isOffered) this.offerPoints(asksBefore);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg, this.tick ? this.spriteRewardLayout.height : 0);
  }
  private offerPoints(asksBefore: boolean) {
    if (asksBefore) {
      this.spriteRewardLayout.visible = true;
      this.tick = new RewardTick(this.levelEnd.ad, this.spriteRewardConfirm, this.labelRewardHint, '视频加分');
    }
    if (db.cop.b_adv_full_screen) this.imageBg.on('click', this, this.on_click_buttonAdv);
    mgrAdv.statisVideoShow(ADD_SCORE);
  }

  on_click_buttonOk() {
    if (this.tick?.wantsVideo) return this.levelEnd.playAd();
    if (!this.levelEnd.refuseAd()) return;
    PanelOverNormal.openPanel(() => this.close(), { roomType: this.context.roomType });
  }
  on_click_buttonAdv() {
    this.levelEnd.playAd();
  }
  on_click_buttonAdvStrict() {
    this.on_click_buttonAdv();
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  override on_click_buttonClose() {
    if (this.levelEnd.hasCome) return;
    this.bManualClose = true;
    this.close();
  }

  override dispose() {
    super.dispose();
    if (!this.bManualClose) _G.sendMsg('CLOSE_ROOM');
  }
}
