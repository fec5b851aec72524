/** The beauty contest and the ball. */
import { registry } from '../../../core/registry';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { aroundMiddle } from '../../../ui/effects/MoveHint';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep } from '../GuideScript';
import { fadeAndSave, idleHint, traceCalmly } from './phrases';

/**
 * Shared by the guide and the idle hint, so that the player reads the same words again.
 */
const DRAW_CIRCLE = '随意画出你喜欢的魔法阵';
const CIRCLE_DONE = '画好啦！来看看能召唤出谁，跳的是什么舞吧！';

/** Stages of the statistics: what the guide of the ball waits for. */
const STAGE = { preview: 2045, color: 2042, drawing: 2043, confirm: 2044 };
/**
 * Passed with the end of each stage of the ball.
 */
const SUCCESS = 1;

/**
 * Returns a step, so the stage is reported when the guide gets there and not while the list is
 * being built.
 */
function startStage(stage: number): GuideStep {
  return () => GameStatistics.statisOnStageStart(stage);
}
function endStage(stage: number): GuideStep {
  return () => GameStatistics.statisOnStageEnd(stage, SUCCESS);
}

/**
 * Built when the module loads, when the panel may not exist yet. That is why it takes a function
 * that asks for the centre later.
 */
const drawCircle = traceCalmly(() => aroundMiddle(registry.PanelDanceDraw.getDrawPanelCenterPos()));

export function addContestGuides() {
  AddGuide('ENTER_SZZ', [
    GUD.pointEvent(3011),
    GUD.playTalk('zlv_75'),
    GUD.showClickMsg('欢迎来到娃娃造型大赛！你可以参赛，也可以给别的娃娃打分。'),
    GUD.playTalk('zlv_76'),
    GUD.showMsg('你觉得她的妆容好看吗？', 0, -270),
    GUD.waitAndClick('PanelSzz.buttonYes'),
    GUD.hideAll(),
    GUD.waitTime(3.5),
    GUD.playTalk('zlv_77'),
    GUD.showMsg('给别的娃娃打分，\n还有神秘奖励哦！', 0, -200),
    GUD.click('PanelSzz.buttonAward'),
    ...fadeAndSave(),
  ]);
  addBall();
}

/**
 * The stages form a chain across two guides: 2045, 2042, 2043, 2044. The first guide ends
 * `preview` and already starts `color`, which the second one ends after the tap on a colour.
 * Whoever moves one of these steps must keep each end before the next start, and the pair for
 * `color` split over the two scripts.
 */
function addBall() {
  AddGuide('PANEL_DANCE_PREVIEW', [
    GUD.setBlockEnabled(false),
    startStage(STAGE.preview),
    GUD.playTalk('zlv_88'),
    GUD.showMsg('神秘舞会开始啦！', 0, -500),
    GUD.click('PanelDancePreview.buttonToDanceDraw'),
    endStage(STAGE.preview),
    startStage(STAGE.color),
    GUD.closeAndSave(),
  ]);

  AddGuide('PANEL_DANCE_DRAW', [
    GUD.setBlockEnabled(false),
    GUD.playTalk('zlv_89'),
    GUD.showMsg('选一种颜色，来画魔法阵吧！', 0, -500),
    GUD.click('PanelDanceDraw.buttonColor0'),
    GUD.hideAll(),
    endStage(STAGE.color),
    startStage(STAGE.drawing),

    GUD.playTalk('zlv_90'),
    GUD.showMsg(DRAW_CIRCLE, 0, -500),
    drawCircle,
    GUD.waitForMsg('OPT_FINISH'),
    endStage(STAGE.drawing),
    startStage(STAGE.confirm),

    GUD.playTalk('zlv_91'),
    GUD.showMsg(CIRCLE_DONE, 0, -250),
    GUD.click('PanelDanceDraw.buttonOk'),
    endStage(STAGE.confirm),
    GUD.closeAndSave(),
  ]);

  // Both hints of the drawing panel listen for this one message.
  const key = 'PANEL_DANCE_ANY_OPT';
  // Wrapped in a step of its own, because `moveFingerTo` wants the position at once and the button
  // can be asked only when the panel is there.
  const pointAtOk: GuideStep = (guide) => GUD.moveFingerTo(registry.PanelDanceDraw.getButtonOkPos())(guide);
  AddGuide('PANEL_DANCE_DRAW_IDLE_DRAW', idleHint({ key, help: [GUD.showMsg(DRAW_CIRCLE, 0, -500), drawCircle] }));
  AddGuide('PANEL_DANCE_DRAW_IDLE_OK', idleHint({ key, help: [GUD.showMsg(CIRCLE_DONE, 0, -250), pointAtOk] }));
}
