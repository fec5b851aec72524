import type { PanelContexts } from '../../../../contracts/panels';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { db } from '../../../../data/tables/db';
import * as GUD from '../../../../scripts/guide/GUD';
import type { GuideStep } from '../../../../scripts/guide/GuideScript';
import { endCarrying } from '../../../../scripts/guide/houseFinger';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { playBreathe } from '../../../../ui/effects/loops';
import { areScenesLoaded } from '../../scene/exportedScenes';
import { HouseCenter } from '../../scene/HouseCenter';
import { preloadHouse } from '../../scene/preloadHouse';
import { readHint } from './hints';
import { StageWindow } from './StageWindow';

/** Seconds before the first step, and after each step. */
const PAUSE = 0.5;

const NODES = {
  cc_spriteContent: 'Sprite',
  cc_nodeCenter: 'Sprite',
  cc_buttonEmpty: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonNextStep: 'UIButton',
  cc_buttonFinish: 'UIButton',
} as const;

/**
 * Shows how a stage is solved: a finger points at each step, and when the player goes on, the scene does it. The last
 * step is left to her.
 */
export class PanelRoleHouseStageTips extends withNodes(PanelBase<PanelContexts['PanelRoleHouseStageTips']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  override btnsClickSound = { buttonEmpty: '' };

  private readonly stageData = db.get_role_house_stage_db(this.context.stageId);
  private window!: StageWindow;
  private curStep = 0;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(FINGER_EFFECT);
    if (this.stageData) preloadHouse(loader, this.stageData.houseId);
  }

  protected override get canStand() {
    return areScenesLoaded();
  }

  override buildUi() {
    this.window = this.own(new StageWindow(this.nodeCenter, this.spriteContent));
    if (this.stageData) this.window.open(this.stageData.houseId);
    for (const { node } of [this.buttonNextStep, this.buttonFinish]) {
      node.visible = false;
      playBreathe(node);
    }
    this.scheduleOnce(PAUSE, this.showNextStep);
  }

  private showNextStep() {
    if (this.isClosing) return;
    const house = HouseCenter.instance;
    if (!house || !this.stageData) return this.close();
    this.curStep += 1;
    const hint = readHint(this.stageData, this.curStep, house);
    const isLast = !hint?.act;
    this.buttonNextStep.node.visible = !isLast;
    this.buttonFinish.node.visible = isLast;
    this.buttonClose.node.visible = !isLast;
    if (hint?.finger) this.point(hint.finger, hint.act);
  }
  private point(finger: GuideStep, act: Done | null) {
    mgrGuide.play([
      GUD.setBlockEnabled(false),
      finger,
      GUD.waitForMsg('HOUSE_STAGE_TIPS_NEXT_TIP'),
      endCarrying,
      GUD.hideAll(),
      GUD.callFunc(act),
      GUD.waitTime(PAUSE),
      GUD.close(),
      GUD.callFunc(() => this.showNextStep()),
    ]);
  }

  on_click_buttonNextStep() {
    if (mgrGuide.isGuiding) mgrGuide.sendMsgKey('HOUSE_STAGE_TIPS_NEXT_TIP');
    else this.showNextStep();
  }
  on_click_buttonFinish() {
    this.goBack();
  }
  override on_click_buttonClose() {
    this.goBack();
  }
  /** This scene and its finger must be gone before the stage builds its own. */
  private goBack() {
    mgrGuide.forceClose();
    this.window.close();
    this.closeWith(this.context.fOnCloseTips);
  }
}
