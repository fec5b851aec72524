import type { PanelContexts } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { RewardTick } from '../../ui/widgets/RewardTick';
import { payLateAd } from './owedReward';
import { PanelOverNormal } from './PanelOverNormal';
import { PanelPhoto } from './PanelPhoto';
import { ADD_SCORE, countAdChosen, endLevel, levelOf } from './shownLevel';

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
  cc_spriteRewardLayout: 'Sprite',
  cc_buttonRewardBox: 'UIButton',
  cc_spriteRewardConfirm: 'Sprite',
  cc_labelRewardHint: 'Label',
} as const;

/** The look is finished: show it as it is, add points with an ad, or go on dressing. */
export class PanelOver extends withNodes(PanelBase3D<PanelContexts['PanelOver']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  /** The tick box that is visible when OK may play the ad. */
  private tick: RewardTick | null = null;
  /** Whether the level has ended. It ends only once, whatever is tapped or answered later. */
  private isSettled = false;
  private bManualClose = false;
  private readonly ad = this.own(new AskedAd(ADD_SCORE, () => this.showWithPoints()));

  override buildUi() {
    const client = db.get_role_db(levelOf(this.context.roomType)?.roleId ?? '');
    if (client) {
      this.head.loadImage(client.head);
      this.labelWish.text = `${client.name}在等你呢！`;
    }
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.spriteRewardLayout.visible = false;
    const asksBefore = mgrGame.getShowConfirm();
    const isOffered = mgrAdv.getActive(ADD_SCORE);
    const isStrict = db.cop.b_headline_strict_ad === 1;
    this.nodeAdv.visible = isOffered && !isStrict;
    this.nodeAdvStrict.visible = isOffered && isStrict;
    if (isOffered) this.offerPoints(asksBefore);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg, this.tick ? this.spriteRewardLayout.height : 0);
  }
  private offerPoints(asksBefore: boolean) {
    if (asksBefore) {
      this.spriteRewardLayout.visible = true;
      this.tick = new RewardTick(this.spriteRewardConfirm, this.labelRewardHint, '视频加分');
    }
    this.spriteAdFlag.visible = !Mathf.randomEnable(db.cop.ad_flag_hide_ratios[AD_FLAG_SLOT]);
    if (db.cop.b_adv_full_screen) this.imageBg.on('click', this, this.on_click_buttonAdv);
    mgrAdv.statisVideoShow(ADD_SCORE);
  }

  private settle(hasBonus: boolean): boolean {
    if (this.isSettled || this.isClosing) return false;
    this.isSettled = true;
    endLevel(this.context, hasBonus);
    return true;
  }
  on_click_buttonOk() {
    if (this.tick?.wantsVideo) this.on_click_buttonAdv();
    else if (this.settle(false)) PanelOverNormal.openPanel(() => this.close(), { roomType: this.context.roomType });
  }
  private showWithPoints() {
    if (this.settle(true)) PanelPhoto.openPanel(() => this.close(), { roomType: this.context.roomType });
    else payLateAd();
  }

  on_click_buttonAdv() {
    if (this.isSettled || this.isClosing || this.ad.isPlaying) return;
    countAdChosen();
    this.ad.play();
  }
  on_click_buttonAdvStrict() {
    this.on_click_buttonAdv();
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  override on_click_buttonClose() {
    if (this.isSettled) return;
    this.bManualClose = true;
    this.close();
  }

  override dispose() {
    super.dispose();
    if (!this.bManualClose) _G.sendMsg('CLOSE_ROOM');
  }
}
