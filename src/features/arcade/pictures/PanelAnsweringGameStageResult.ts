/*
 * Shows that a stage is solved, first with an offer of energy for an ad, then with the ways back
 * or on. Giving up and the end of the ad both lead to showResult, which swaps the offer for those
 * ways. The stage panel is still open underneath, so the ways out also hand on or call fOnClose
 * from the context, which closes it.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PROP } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeIn, growIn } from '../../../ui/effects/entrances';
import { playBreathe } from '../../../ui/effects/loops';
import { leadToStage, tryPayStage } from './energy';
import { CHAPTER, FINISHED, mgrAnsweringGame } from './mgrAnsweringGame';
import { questionsOf } from './questionsOf';
import { offerShare } from './share';

const REWARD_AD = 'add_answering_game_energy_result';
const REWARD = 20;
const STARS = '83_ui_loop_star_03';
const CAT_SLOT = 33;
/** The character whose chips are won here. */
const HOST = ROLEIDX_NAME_MAP.NH;
/** Statistics events with their values. */
const REWARD_EVENT = { id: 25018, givesUp: 1, watches: 2 };
const WAY_EVENT = { id: 25019, back: 1, next: 2 };
const SECONDS = 0.3;

const NODES = {
  cc_spriteTitle: 'Sprite',
  cc_spriteIcon: 'Sprite',
  ...numbered('cc_labelContent', [1, 2, 3], 'Label'),
  cc_nodeReward: 'Sprite',
  cc_buttonGiveUp: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_nodeResult: 'Sprite',
  cc_nodePrice: 'Sprite',
  cc_buttonBack: 'UIButton',
  cc_buttonNext: 'UIButton',
} as const;

/** A stage is solved. An ad may bring energy, then the player goes back or on. */
export class PanelAnsweringGameStageResult extends withNodes(
  PanelBase3D<PanelContexts['PanelAnsweringGameStageResult']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly rewardAd = this.own(
    new AskedAd(REWARD_AD, () => {
      // Added before showResult, which may return early, so the energy is kept even when the panel
      // is already closing.
      mgrAnsweringGame.addEnergy(REWARD);
      this.showResult();
    }),
  );
  private get hasNext() {
    // The solved stage is recorded before this panel opens, so this asks about the stage after it.
    return mgrAnsweringGame.getCurStageId(CHAPTER) !== FINISHED;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(STARS);
  }
  override buildUi() {
    // The texts for a solved stage stand in its last row, while the loading and preview panels
    // read the first.
    const row = questionsOf(this.context.stageId).at(-1);
    if (!row) {
      // The stage panel underneath has to close as well, or the player would be left in a solved
      // stage.
      this.context.fOnClose();
      return this.close(true);
    }
    mgrSound.playSound('zlvsd_17');
    if (row.icon) this.spriteIcon.loadImage(row.icon);
    for (const [index, label] of [this.labelContent1, this.labelContent2, this.labelContent3].entries()) {
      // With two texts, labels 1 and 2 are filled and the third is hidden. A missing colour leaves
      // the label's own.
      const text = row.passTextArr?.[index];
      label.visible = !!text;
      label.text = text ?? '';
      label.color = row.passTextColor?.[index] ?? label.color;
    }
    // The title stays at size zero until onOpenComplete lets it grow.
    Object.assign(this.spriteTitle, PROP.SCALE0);
    this.offerReward();
    // After the last stage there is nothing to pay for, so price and button are both hidden and
    // the way back remains.
    this.buttonNext.node.visible = this.nodePrice.visible = this.hasNext;
    if (this.hasNext) playBreathe(this.buttonNext.node, 0.96, 1.04);
    this.offerChip();
    offerShare(this);
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
  private offerReward() {
    const isOffered = mgrAdv.offer(REWARD_AD);
    this.buttonGet.node.visible = isOffered;
    if (isOffered) playBreathe(this.buttonGet.node, 0.96, 1.04);
  }
  private offerChip() {
    if (!registry.mgrCollect.lacksChipsOfRole(HOST)) return;
    mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx: HOST, fOnClick2: () => this.leaveForCollection() });
  }
  private leaveForCollection() {
    // Passed to backToCollection instead of being run here. It closes this panel and the stage
    // underneath before the message goes out.
    const covered = () => {
      this.close(true);
      this.context.fOnClose();
      _G.sendMsg('ANSWERING_GAME_RESULT_TO_COLLECT');
    };
    backToCollection(HOST, covered);
  }

  override onOpenComplete() {
    super.onOpenComplete();
    growIn(this.spriteTitle, { seconds: SECONDS, grown: () => this.showStars() });
  }
  private showStars() {
    // The title may finish growing after the player has already chosen a way out.
    if (this.isClosing) return;
    this.playEffectOn(STARS, this.spriteTitle);
  }

  on_click_buttonGiveUp() {
    GameStatistics.statisCommonEvent(REWARD_EVENT.id, REWARD_EVENT.givesUp);
    this.showResult();
  }
  on_click_buttonGet() {
    GameStatistics.statisCommonEvent(REWARD_EVENT.id, REWARD_EVENT.watches);
    this.rewardAd.play();
  }
  private showResult() {
    // A visible nodeResult marks this step as done, so a second call from the ad or the button
    // neither fades again nor repeats the dialog.
    if (this.isClosing || this.nodeResult.visible) return;
    this.nodeReward.visible = false;
    fadeIn(this.nodeResult, SECONDS);
    if (!this.hasNext) mgrAlert.alertDialog('第一章已解锁，期待其他篇章吧~');
  }

  on_click_buttonBack() {
    GameStatistics.statisCommonEvent(WAY_EVENT.id, WAY_EVENT.back);
    this.closeWith(this.context.fOnClose);
  }
  on_click_buttonNext() {
    GameStatistics.statisCommonEvent(WAY_EVENT.id, WAY_EVENT.next);
    // The price is settled before anything closes. If it cannot be paid, the panel stays and the
    // player can still go back.
    if (!tryPayStage()) return;
    // The loading panel runs this when its bar is full. The empty context makes the preview take
    // the current stage, which is the next one by now.
    const callback = () => leadToStage('PanelAnsweringGameStagePreview', {});
    // The stage panel is closed from the callback given to leadToStage, not directly by the tap.
    this.closeWith(() => leadToStage('PanelAnsweringGameStageLoading', { callback }, () => this.context.fOnClose()));
  }
}
