import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../../../contracts/panels';
import { scaleTo } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { GameUtility } from '../../../../core/tools/GameUtility';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { freeCoins } from '../../../../services/pay/packs';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { playTurning } from '../../../../ui/effects/loops';
import { showCount } from '../../../../ui/helper/showCount';
import { SpineNode } from '../../../../ui/spine/SpineNode';
import { chapterOf, rewardPictureOf } from '../chapterReward';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { offerShare } from './offerShare';

const MORE_AD = 'more_award';
/** The detective moves aside and gets smaller, to make room for the progress towards the reward. */
const ASIDE = -70;
const DETECTIVE_SCALE = 0.7;

/** Two chapters give staves, and each of these has a film. The levels are those of the statistics. */
const FILMS: Readonly<Record<string, { readonly film: 'YuRuYiAnim' | 'ZeYanQuanAnim'; readonly level: number }>> = {
  3: { film: 'YuRuYiAnim', level: 20546 },
  4: { film: 'ZeYanQuanAnim', level: 20547 },
};
const SUIT_LEVEL = 20548;

const NODES = {
  cc_nodeReward: 'Sprite',
  cc_spriteLight: 'Sprite',
  cc_spriteReward: 'Sprite',
  cc_barMaskReward: 'UIBarMask',
  cc_labelRewardProgress: 'Label',
  cc_nodeSpine: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_nodeMore: 'Sprite',
  cc_moreCount: 'Label',
} as const;

/** A case of the detectives is solved. The last case of a chapter gives its reward. */
export class PanelRoleHouseStageResult2 extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseStageResult2']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly chapter = chapterOf(this.context.stageId);
  private readonly moreCoins = freeCoins();
  private isMoreTaken = false;
  private readonly moreAd = this.own(new AskedAd(MORE_AD, () => !this.isMoreTaken && this.takeMore()));

  override buildUi() {
    const { roleId, bReward } = this.context;
    const hasAd = mgrAdv.offer(MORE_AD);
    this.buttonAdv.node.visible = hasAd;
    this.nodeMore.visible = hasAd;
    this.moreCount.text = GameUtility.convertCoinString(this.moreCoins);
    this.nodeReward.visible = bReward;
    if (bReward) {
      this.nodeSpine.x += ASIDE;
      this.showProgress();
    }
    const role = db.get_role_house_stage_role_db_map()[roleId];
    if (role) {
      const detective = this.nodeSpine.addChild(new SpineNode(role.spineId));
      Object.assign(detective, scaleTo(DETECTIVE_SCALE));
      detective.play('happy');
    }
    offerShare(this);
  }
  private showProgress() {
    const stages = this.chapter?.stageIds ?? [];
    const solved = stages.filter((id) => mgrRoleHouseStage.isStageFinished(id));
    showCount(this.barMaskReward, this.labelRewardProgress, solved.length, stages.length);
    playTurning(this.spriteLight);
    if (this.chapter) this.spriteReward.loadImage(rewardPictureOf(this.chapter));
  }

  private showReward() {
    const { chapter } = this;
    const { won } = this.context;
    if (!chapter || won.length === 0) return;
    if (!chapter.rewardId) {
      GameStatistics.statisOnStageStart(SUIT_LEVEL);
      mgrAlert.alertItems(won);
      return;
    }
    const staff = FILMS[chapter.id];
    if (!staff) return;
    GameStatistics.statisOnStageStart(staff.level);
    const film = new registry[staff.film]();
    film.director.once('STOPPED', film, () => mgrAlert.alertItems(won));
    film.load();
  }

  on_click_buttonAdv() {
    this.moreAd.play();
  }
  private takeMore() {
    this.isMoreTaken = true;
    this.buttonAdv.interactable = false;
    const coins = { itemId: CURRENCY.coin, count: this.moreCoins };
    mgrAlert.addAndAlert(coins, ITEM_REASON.moreByAd, () => this.on_click_buttonOk(), false);
  }
  on_click_buttonOk() {
    this.closeWith(() => this.showReward());
  }
}
