import type { Messages } from '../../../../contracts/messages';
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId, HouseStageId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { EFFECT_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { AskedAd, TOO_LATE } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { type RoleHouseStageRow, STAGE_GROUP } from '../../../../tables/role-house';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { mgrRoleHouse } from '../../mgrRoleHouse';
import { areScenesLoaded } from '../../scene/exportedScenes';
import { HouseCenter } from '../../scene/HouseCenter';
import { preloadHouse } from '../../scene/preloadHouse';
import { chapterOf } from '../chapterReward';
import { mgrRoleHouseStage } from '../mgrRoleHouseStage';
import { finishStage } from './finishStage';
import { showFirstMove } from './hints';
import { LastTap } from './LastTap';
import { StageWindow } from './StageWindow';

const HINT_AD = 'role_house_stage_tips';

/** In the tutorial, an easier stage replaces the first one, and counts as that. */
const FIRST_STAGE = '1';
const TUTORIAL_STAGE = '999';
const LESSON = 'ENTER_ROLE_HOUSE_STAGE';

/** The values of a stage's statistics event. */
const EVENT = { started: 0, solved: 1, hint: 2, left: 3, foundStage: 4 };
const OUTCOME = { left: 0, solved: 1 };

/** Seconds until the result appears, so that the player can see what she has done. */
const JOY_SECONDS = 1.5;
const EFFECT = { seconds: 1, linger: 0.5 };
const SOLVED: EffectId = '311';
const { e_ui_begin: ROLE_BEGINS, e_ui_success: ROLE_SOLVED } = EFFECT_DB_ID;

const NODES = {
  cc_spriteContent: 'Sprite',
  cc_nodeCenter: 'Sprite',
  cc_titleLabel: 'Label',
  cc_descLabel: 'Label',
  cc_buttonTips: 'UIButton',
  cc_btnClose: 'UIButton',
} as const;

/** The screen on which a puzzle stage is played, from any of the three groups or for a house. */
export class PanelRoleHouseStage extends withNodes(PanelBase<PanelContexts['PanelRoleHouseStage']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private stageData: Readonly<RoleHouseStageRow> | null = stageOf(this.context.stageId);
  private window!: StageWindow;
  private bEndStage = false;
  /** Opens the result of a class stage after this panel has closed. */
  private closeCallback: Done | undefined;
  private readonly hintAd = this.own(new AskedAd(HINT_AD, () => this.onHintsPaid()));
  private readonly group = chapterOf(this.context.stageId)?.gid ?? STAGE_GROUP.plain;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(SOLVED, ROLE_BEGINS, ROLE_SOLVED, FINGER_EFFECT);
    if (!this.stageData) return;
    preloadHouse(loader, this.stageData.houseId);
    const tutorial = this.mayBeTutorial && stageOf(TUTORIAL_STAGE);
    if (tutorial) preloadHouse(loader, tutorial.houseId);
  }
  private get mayBeTutorial() {
    return this.context.stageId === FIRST_STAGE && !mgrGuide.isGuided(LESSON);
  }

  protected override get canStand() {
    return areScenesLoaded();
  }

  override buildUi() {
    if (this.mayBeTutorial && mgrGuide.dispatchGuide(LESSON)) this.stageData = stageOf(TUTORIAL_STAGE);
    // The tables have changed since this stage was listed.
    if (!this.stageData) return this.close();
    const { name, desc, soundId } = this.stageData;

    this.titleLabel.text = name;
    this.descLabel.text = desc;
    if (soundId) mgrSound.playTalk(soundId);
    this.window = this.own(new StageWindow(this.nodeCenter, this.spriteContent));
    this.openScene();
    // Who comes from a house may not have had the lesson.
    if (!mgrGuide.isGuiding && !mgrGuide.isGuided(LESSON)) showFirstMove(this, this.stageData);
    this.offerHints(this.stageData);
    this.own(new LastTap(this, this.stageData));
    this.countStart(this.stageData);
    if (!this.context.bBackStage) mgrVideoRecorder.startRecordGameVideo();
    this.registerMsg({
      ROLE_HOUSE_STAGE_END: () => this.onSolved(),
      ROLE_HOUSE_TRIGGER_STAGE: (found) => this.onFoundStage(found),
    });
    if (this.group === STAGE_GROUP.role) this.celebrate(ROLE_BEGINS);
    mgrGuide.sendMsgKey('ROLE_HOUSE_ENTER');
  }
  private openScene() {
    mgrRoleHouseStage.endStageCount = 0;
    if (this.stageData) this.window.open(this.stageData.houseId);
  }
  private celebrate(effect: EffectId) {
    mgrAlert.playParticleEffect(effect, _G.center, EFFECT.seconds, EFFECT.linger);
  }

  // Statistics.

  private count(value: number) {
    const { statisticsId } = this.stageData ?? {};
    if (statisticsId) GameStatistics.statisCommonEvent(statisticsId, value);
  }
  private countStart({ stageStatisticsId }: Readonly<RoleHouseStageRow>) {
    this.count(EVENT.started);
    if (stageStatisticsId) GameStatistics.statisOnStageStart(stageStatisticsId);
  }
  private countEnd(outcome: number) {
    const { stageStatisticsId } = this.stageData ?? {};
    if (stageStatisticsId) GameStatistics.statisOnStageEnd(stageStatisticsId, outcome);
  }

  // The end.

  private onSolved() {
    if (this.bEndStage || !this.window.isOpen) return;
    this.bEndStage = true;
    this.buttonTips.interactable = false;
    this.btnClose.interactable = false;
    this.celebrate(this.group === STAGE_GROUP.plain ? SOLVED : ROLE_SOLVED);

    const openResult = finishStage(this.context);
    this.scheduleOnce(JOY_SECONDS, () => whenInFront(this, () => this.leaveSolved(openResult)));
  }
  private leaveSolved(openResult: Done) {
    mgrVideoRecorder.stopRecordGameVideo();
    this.count(EVENT.solved);
    this.countEnd(OUTCOME.solved);
    // The result of a class stage opens later, so that the stage to which the player returns does not cover it.
    if (this.group === STAGE_GROUP.class && !this.context.eventId) this.closeCallback = openResult;
    else openResult();
    this.close();
  }

  // A hidden stage.

  private onFoundStage({ eventId, bClickTip }: Messages['ROLE_HOUSE_TRIGGER_STAGE']) {
    const event = db.get_role_house_trigger_stage_event_db_map()[eventId];
    if (!event || this.bEndStage || !bClickTip) return;
    mgrRoleHouse.triggerStageEvent(event.id);
    mgrRoleHouseStage.unlockStage(event.stageId);
    if (!stageOf(event.stageId)) return;
    this.count(EVENT.foundStage);
    const { context } = this;
    mgrAlert.openPanelLoading('PanelRoleHouseStageClassColorEgg', {
      stageId: event.stageId,
      fCloseCallback: () => this.leaveForFoundStage(),
      fOnCloseStage: (openResult) => comeBack(context, openResult),
    });
  }
  private leaveForFoundStage() {
    if (this.isDisposed) return;
    this.countEnd(OUTCOME.left);
    this.close();
  }

  // Hints.

  private offerHints({ tipType1 }: Readonly<RoleHouseStageRow>) {
    this.buttonTips.node.visible = !!tipType1 && mgrAdv.offer(HINT_AD);
  }
  on_click_buttonTips() {
    this.count(EVENT.hint);
    this.hintAd.play();
  }
  /** The hints wait until nothing covers the stage. If it is over by then, the next ones are free. */
  private onHintsPaid() {
    const tooLate = () => this.hintAd.makeUp(TOO_LATE);
    whenInFront(this, () => (this.bEndStage ? tooLate() : this.showHints()), tooLate);
  }
  /**
   * Shows how the stage is solved, in a scene of its own. Afterwards the player starts again, and so does the lesson,
   * which points at the things of the scene.
   */
  private showHints() {
    HouseCenter.instance?.saveTempData();
    mgrGuide.forceClose();
    this.window.close();
    const goOn = () => {
      if (this.isClosing) return;
      this.openScene();
      if (this.stageData?.id === TUTORIAL_STAGE) mgrGuide.dispatchGuide(LESSON);
    };
    const hints = { stageId: this.stageData!.id, fOnCloseTips: goOn };
    mgrAlert.openPanelLoading('PanelRoleHouseStageTips', hints, null, () => {
      this.hintAd.makeUp();
      goOn();
    });
  }

  // Going back.

  on_click_btnClose() {
    mgrAlert.askBeforeLeaving('中途退出将无法获得奖励哦，确定退出吗？', () => this.leave(), '确定退出');
  }
  private leave() {
    if (this.bEndStage || this.isClosing) return;
    const { houseId } = this.context;
    if (this.group === STAGE_GROUP.class) mgrRoleHouseStage.giveBackClassEnergy(this.stageData!.costEnergyCount);
    this.count(EVENT.left);
    this.countEnd(OUTCOME.left);
    this.close();
    if (houseId) mgrAlert.openGameLoading('PanelRoleHouse', { ...this.context, houseId });
  }

  override dispose() {
    mgrVideoRecorder.stopRecordGameVideo();
    super.dispose();
    const { fOnCloseStage } = this.context;
    if (fOnCloseStage) fOnCloseStage(this.closeCallback);
    else this.closeCallback?.();
  }
}

function stageOf(id: HouseStageId) {
  return db.get_role_house_stage_db_map()[id] ?? null;
}

/** Brings the player back from a hidden stage. She starts the stage in which she had found it again. */
function comeBack(left: PanelContexts['PanelRoleHouseStage'], openResult: Done | undefined) {
  mgrAlert.openPanelLoading('PanelRoleHouseStage', { ...left, bBackStage: true }, () => {
    openResult?.();
    mgrAlert.alertText('欢迎回来，继续探索之前的秘密吧！');
  });
}
