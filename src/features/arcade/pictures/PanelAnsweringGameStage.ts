/*
 * Runs a stage of the picture quiz as a state machine that update drives. A question is typed out,
 * then taps on the picture are paid for and judged until its answers are found, and a light flies
 * to its mark before curStep moves on. When no question is left, the stage is recorded and the
 * result panel opens. Taps, tweens and the hint ad come from outside and change the state through
 * go. The states share the last tap, the answers found and the hint effects.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PROP, stringOneByOne, tween } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { MUSIC } from '../../../data/constants/MUSIC';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Sprite, type XY } from '../../../platform';
import type { Particle } from '../../../render/models/Particle';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import type { ValueOf } from '../../../tables/types';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { playVerdict } from '../../../ui/effects/verdict';
import { placeIn } from '../../../ui/helper/places';
import { SpineNode } from '../../../ui/spine/SpineNode';
import { AnsweringGameStageProgressItem } from './AnsweringGameStageProgressItem';
import { askForEnergy, ENERGY_AD } from './energy';
import { CHAPTER, mgrAnsweringGame } from './mgrAnsweringGame';
import { questionsOf } from './questionsOf';
import type { StagePicture } from './StagePicture';
import { offerShare } from './share';
import { ANSWERING_STAGE } from './stagePictures';

const ANSWERING_STATE = {
  SHOW_QUESTION: 0,
  WAIT_SELECT: 1,
  SHOW_SELECT_RESULT: 2,
  SHOW_TIPS: 3,
  QUESTION_FINISH: 4,
} as const;
type AnsweringState = ValueOf<typeof ANSWERING_STATE>;

const TIPS_AD = 'answering_game_tips';
/** This place of `jump_icon_switch` shows the icon of another game. */
const ICON_SLOT = 6;
const HINT = '149';
const TRAIL = '83_e_trail_green_01';

/** Statistics event of the first question of stage 0; ten more for each stage, one more for each question. */
const QUESTION_EVENT = 25010;
const HAPPENS = { leaves: 0, wantsHint: 1, solves: 2 };
/** The time spent in stage 0. */
const STAGE_TIME = 25008;

/** Seconds. */
const PER_SIGN = 0.1;
const WRONG_STAYS = 2;
const RIGHT_STAYS = 1;
const TRAIL_FLIES = 0.3;
/**
 * Longer than the flight, so the trail still plays for 0.2 seconds after the light has arrived.
 */
const TRAIL_PLAYS = 0.5;
/** The size of the thing that the mark for a right answer fits exactly. */
const RIGHT_MARK = { width: 122, height: 108 };
const FLOATS = { y: -50, seconds: 0.5 };

const NODES = {
  cc_nodeCenter: 'Sprite',
  cc_labelEnergy: 'Label',
  cc_buttonStrengthAdd: 'UIButton',
  cc_nodeEnergyChange: 'Sprite',
  cc_labelEnergyChange: 'Label',
  cc_labelStageShortName: 'Label',
  cc_labelStageName: 'Label',
  cc_layoutProgress: 'UIHVLayout',
  cc_imageQuestion: 'Image',
  cc_labelQuestion: 'Label',
  cc_nodeTips: 'Sprite',
  cc_buttonTips: 'UIButton',
  cc_gameIcon: 'Sprite',
} as const;

/** A tap to be judged: on an area, or on a part of the picture where nothing is asked for. */
type Selected = { readonly answerId: number; readonly btnNode: Sprite } | { readonly worldPos: XY };

/** A stage of the picture quiz: the answers to its questions are tapped in a picture. */
export class PanelAnsweringGameStage extends withNodes(
  PanelBase3D<PanelContexts['PanelAnsweringGameStage'] | undefined>,
  NODES,
) {
  private readonly fsm = this.own(new SimpleFSM());
  /**
   * Read once, because finishStage can move getCurStageId on while this panel still needs its own
   * stage.
   */
  private readonly stageId = this.context?.stageId ?? mgrAnsweringGame.getCurStageId(CHAPTER);
  private curStep = 0;
  /**
   * The answers found for the question at curStep. Each new question starts with an empty list.
   */
  private curCorrectAnswers: number[] = [];
  /**
   * The tap that judge looks at. It is kept after the judging, because the trail starts from its
   * area.
   */
  private curSelectAnswerData: Selected | null = null;
  private progressItems: AnsweringGameStageProgressItem[] = [];
  private rightMarks: SpineNode[] = [];
  /** The marks for right answers stay at least until this time. */
  private marksEnd = 0;
  /**
   * The hints now on the picture. While there are some, a judged tap leads back to SHOW_TIPS
   * instead of WAIT_SELECT.
   */
  private effects: Particle[] = [];
  /** The ad for a hint ended while no question was open, so the next question gets the hint. */
  private isHintOwed = false;
  private bClicking = false;
  private stageItem: StagePicture | null = null;
  private bgmMusicId: SoundId | undefined;
  /**
   * Where the energy change stands at rest. The tween moves the node, so each float starts from
   * this stored place.
   */
  private floatStart = { x: 0, y: 0 };

  private readonly tipsAd = this.own(
    new AskedAd(TIPS_AD, () => {
      // Once the panel is closing or the last question is solved, no question could use the hint.
      if (this.isClosing || !this.isQuestionLeft) return false;
      this.isHintOwed = true;
      // In the other states the debt simply stays, and waitSelect looks at it when the next wait
      // begins.
      if (this.fsm.getState() === ANSWERING_STATE.WAIT_SELECT) this.go(ANSWERING_STATE.SHOW_TIPS);
    }),
  );

  private get questions() {
    return questionsOf(this.stageId);
  }
  private get question() {
    return this.questions[this.curStep];
  }
  private get isQuestionLeft() {
    const isSolved = this.fsm.getState() === ANSWERING_STATE.QUESTION_FINISH;
    // In QUESTION_FINISH curStep still points at the solved question, so that one is counted as
    // done. With 3 questions and curStep 2, one is left while it is open (2 < 3), but none once it
    // is solved (3 < 3 fails).
    return this.curStep + Number(isSolved) < this.questions.length;
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D('res/prefab/AnsweringGameStageProgressItem.json');
    loader.addParticleId(HINT, TRAIL);
    loader.addSpine('ui_zhenque', 'ui_cuowu');
    // A late sign would leave that of the question before.
    loader.addImage(...this.questions.map(({ sign }) => sign));
  }
  override buildUi() {
    const [first] = this.questions;
    // Leaves before the music changes, so dispose has no earlier music to bring back.
    if (!first) return this.close(true);

    // Must be read before playMusic, or it would name the music of this panel.
    this.bgmMusicId = mgrSound.getPlayingMusicSoundId();
    mgrSound.playMusic(MUSIC.cottage);
    const { x, y } = this.nodeEnergyChange;
    this.floatStart = { x, y };
    this.refreshEnergy();
    this.buttonStrengthAdd.node.visible = mgrAdv.checkActive(ENERGY_AD);
    this.own(MoreGameIcon.addTo(this.gameIcon, ICON_SLOT));
    this.createScene3DEffect();

    this.labelQuestion.visible = false;
    // The guide's node is registered before the guide is dispatched at the end of this method.
    if (this.stageId === '1') mgrGuide.registerGuideNode('ANSWERING_GAME_STAGE_QUESTION', this.labelQuestion.parent!);
    this.labelStageShortName.text = this.stageId;
    this.labelStageName.text = first.name;
    this.addPicture();
    this.addProgress();
    this.offerHint();
    // The first question sets the focus on its progress mark, so the marks have to exist before
    // the states start.
    this.registerStates();
    // The count in the message is used as the signed change, while the total is read from the
    // manager.
    this.registerMsg({ ANSWERING_GAME_ENERGY_COUNT_CHANGE: ({ count }) => this.refreshEnergy(count) });
    if (this.stageId === '1') mgrGuide.dispatchGuide('ENTER_ANSWERING_GAME_STAGE');
  }
  private addPicture() {
    const Picture = ANSWERING_STAGE[this.stageId];
    if (!Picture) return;
    this.stageItem = this.own(
      new Picture({
        fOnClickBtn: (answerId, btnNode) => this.onSelect({ answerId, btnNode }),
        // A tap beside the areas takes the same way as one on an area: it costs the same and is
        // judged as wrong.
        fOnClickBg: (worldPos) => this.onSelect({ worldPos }),
      }),
    );
    this.stageItem.addTo(this.nodeCenter);
  }
  private addProgress() {
    this.progressItems = this.questions.map(() => {
      const item = this.own(new AnsweringGameStageProgressItem());
      item.create();
      item.callIfLoaded(() => {
        this.layoutProgress.addChild(item.node);
      });
      return item;
    });
    // There is at least one mark here, since buildUi has already left for a stage without
    // questions.
    this.progressItems.at(-1)!.hideLine();
  }
  private offerHint() {
    this.nodeTips.visible = false;
    this.buttonTips.node.visible = mgrAdv.offer(TIPS_AD);
  }

  // The states.

  private registerStates() {
    const { SHOW_QUESTION, WAIT_SELECT, SHOW_SELECT_RESULT, SHOW_TIPS, QUESTION_FINISH } = ANSWERING_STATE;
    this.fsm.registerState(SHOW_QUESTION, this, this.showQuestion);
    // The last function undoes what waitSelect shows, so the hint button can only be seen while a
    // tap is awaited.
    this.fsm.registerState(WAIT_SELECT, this, this.waitSelect, null, () => {
      this.nodeTips.visible = false;
    });
    this.fsm.registerState(SHOW_SELECT_RESULT, this, this.judge);
    this.fsm.registerState(SHOW_TIPS, this, this.showHints);
    this.fsm.registerState(QUESTION_FINISH, this, this.finishQuestion);
    this.go(SHOW_QUESTION);
  }
  private go(state: AnsweringState) {
    this.fsm.setNextState(state);
  }
  override update() {
    this.fsm.updateState(0);
  }

  private showQuestion() {
    const { question, stageId } = this;
    if (!question) {
      // Recorded before the result panel opens, because that panel asks getCurStageId whether
      // another stage follows.
      mgrAnsweringGame.finishStage(CHAPTER, stageId);
      noteChipOffer(ROLEIDX_NAME_MAP.NH);
      const fOnClose = () => this.close();
      // This panel stays open under the result, which closes it through fOnClose.
      whenInFront(this, () => mgrAlert.openPanelLoading('PanelAnsweringGameStageResult', { stageId, fOnClose }));
      return;
    }
    this.progressItems[this.curStep]!.setFocus();
    this.curCorrectAnswers = [];
    this.curSelectAnswerData = null;
    const { question: text, sign } = question;
    this.imageQuestion.loadImage(sign);
    this.labelQuestion.text = '';
    this.labelQuestion.visible = true;
    // A question of 20 signs takes 0.1 * 20 = 2 seconds. Taps are ignored until then, because
    // WAIT_SELECT only follows the full text.
    tween(this.labelQuestion, true)
      .then(stringOneByOne(PER_SIGN * text.length, text))
      .call(() => this.go(ANSWERING_STATE.WAIT_SELECT))
      .start();
  }
  private waitSelect() {
    this.nodeTips.visible = true;
    if (this.isHintOwed) this.go(ANSWERING_STATE.SHOW_TIPS);
  }

  private judge() {
    const selected = this.curSelectAnswerData!;
    const { answerIds } = this.question!;
    // Being on an area is not enough: an area whose id belongs to no answer of this question is
    // judged as wrong too.
    if ('answerId' in selected && answerIds.includes(selected.answerId)) {
      this.showRight(selected.btnNode);
      this.curCorrectAnswers.push(selected.answerId);
      this.checkAnswers(answerIds.length);
    } else {
      this.showWrong(selected);
      this.askOn();
    }
  }
  private checkAnswers(wanted: number) {
    // Comparing lengths is enough, because onSelect drops answers that were already found. With 3
    // wanted, the third right tap finishes the question.
    if (this.curCorrectAnswers.length >= wanted) this.go(ANSWERING_STATE.QUESTION_FINISH);
    else this.askOn();
  }
  /** Another hint is only offered while none is shown. */
  private askOn() {
    this.go(this.effects.length ? ANSWERING_STATE.SHOW_TIPS : ANSWERING_STATE.WAIT_SELECT);
  }
  private showRight(area: Sprite) {
    const mark = area.addChild(new SpineNode('ui_zhenque'));
    mark.pos(area.width / 2, area.height / 2);
    // Stretches the mark to the area: one of 244 by 108 gives the scales 2 and 1.
    mark.scaleX = area.width / RIGHT_MARK.width;
    mark.scaleY = area.height / RIGHT_MARK.height;
    this.rightMarks.push(mark);
    this.marksEnd = Timer.time + RIGHT_STAYS;
    playVerdict(true);
  }
  private showWrong(selected: Selected) {
    const mark = new SpineNode('ui_cuowu');
    if ('btnNode' in selected) {
      const { btnNode } = selected;
      btnNode.addChild(mark);
      mark.pos(btnNode.width / 2, btnNode.height / 2);
    } else {
      // A miss has no area to carry the mark, so the mark goes on the panel itself, at the tapped
      // place converted to the panel's coordinates.
      this.resNode.addChild(mark);
      const { x, y } = this.resNode.globalToLocal({ ...selected.worldPos });
      mark.pos(x, y);
    }
    this.scheduleOnce(WRONG_STAYS, () => mark.destroy());
    playVerdict(false);
  }

  /** Marks all answers of the question until it is solved, including those already found. */
  private showHints() {
    this.isHintOwed = false;
    // The state is entered again after each tap judged while hints are shown, and the effects must
    // not be added twice.
    if (this.effects.length) return;
    for (const answerId of this.question!.answerIds) {
      const area = this.stageItem?.getArea(answerId);
      if (area) this.effects.push(this.playEffectOn(HINT, area));
    }
  }

  private finishQuestion() {
    // The effects are removed by id, one call for each of them. The splice also empties the list,
    // so the next question starts without hints.
    for (const _ of this.effects.splice(0)) this.removeEffect(HINT);
    // Moved to a list of their own, because the next question may add new marks before these are
    // destroyed.
    const marks = this.rightMarks.splice(0);
    // The last mark gets its full second: if it was set at 12.0 and this runs at 12.1, 0.9 seconds
    // remain. The maximum keeps the wait from going below zero.
    this.scheduleOnce(Math.max(0, this.marksEnd - Timer.time), () => {
      for (const mark of marks) mark.destroy();
    });
    this.sendTrail(() => this.goOn());
  }
  /** A light flies from the last answer to the question's mark. */
  private sendTrail(arrived: Done) {
    const selected = this.curSelectAnswerData;
    const item = this.progressItems[this.curStep];
    // Without a tapped area or a loaded mark there is no flight, but arrived must still run, or
    // the quiz would stop here.
    if (!selected || !('btnNode' in selected) || !item?.isLoaded) return arrived();
    const light = this.resNode.addChild(new Sprite());
    const start = placeIn(this.resNode, selected.btnNode);
    light.pos(start.x, start.y);
    const { x, y } = placeIn(this.resNode, item.line);
    const trail = this.playEffectOn(TRAIL, light);
    tween(light).to(TRAIL_FLIES, { x, y }).call(arrived).start();
    // The quiz goes on at 0.3 seconds, when the light arrives. The trail stops at 0.5, and the
    // light stays until 1.0 so that the trail can fade under it.
    this.scheduleOnce(TRAIL_PLAYS, () => trail.stop());
    this.scheduleOnce(2 * TRAIL_PLAYS, () => {
      this.removeEffect(TRAIL);
      light.destroy();
    });
  }
  private goOn() {
    if (this.isDisposed) return;
    // Counted before curStep moves on, because the event's number contains it.
    this.count(HAPPENS.solves);
    this.progressItems[this.curStep]!.setFinished();
    this.curStep += 1;
    this.go(ANSWERING_STATE.SHOW_QUESTION);
  }

  // Taps.

  private onSelect(selected: Selected) {
    // This check also starts the pause, so a tap that is dropped further down counts for it as
    // well.
    if (this.isCoolingDown()) return;
    const state = this.fsm.getState();
    // While hints are shown, taps count as usual. In the other states they are dropped before
    // anything is paid.
    if (state !== ANSWERING_STATE.WAIT_SELECT && state !== ANSWERING_STATE.SHOW_TIPS) return;
    // Another finger was faster in this frame.
    if (this.fsm.isSwitching) return;
    if ('answerId' in selected && this.curCorrectAnswers.includes(selected.answerId)) return;
    // In spite of the parameter's name, 1 means that taps cost nothing.
    const isFree = db.cop.b_answering_game_cost_energy === 1;
    // Paid after the checks above, so a dropped tap is free, but before the judging, so a wrong
    // answer costs as much as a right one. When the energy is short, the state stays as it is and
    // the player can tap again later.
    if (!isFree && !mgrAnsweringGame.tryCostEnergy(1)) return askForEnergy();
    this.curSelectAnswerData = selected;
    this.go(ANSWERING_STATE.SHOW_SELECT_RESULT);
  }
  /** Whether a tap comes too early. A server can set a pause between taps. */
  private isCoolingDown(): boolean {
    const pause = db.cop.answering_game_click_cd;
    // A pause of 0 turns the limit off.
    if (!pause) return false;
    if (this.bClicking) {
      mgrAlert.alertText('请稍后再点~');
      return true;
    }
    this.bClicking = true;
    this.scheduleOnce(pause, () => {
      this.bClicking = false;
    });
    return false;
  }

  private refreshEnergy(change = 0) {
    const float = this.nodeEnergyChange;
    this.labelEnergy.text = `${mgrAnsweringGame.getEnergyCount()}`;
    float.visible = change !== 0;
    // A plain refresh, as in buildUi, ends here with the float hidden.
    if (!change) return;
    this.labelEnergyChange.text = change > 0 ? `+${change}` : `${change}`;
    // A float that is still on its way is put back to its start before the new one begins.
    Object.assign(float, this.floatStart, PROP.ALPHA1);
    tween(float, true)
      .to(FLOATS.seconds, { y: this.floatStart.y + FLOATS.y, alpha: 0 })
      .start();
  }
  private count(what: number) {
    // The second question of stage 3 counts as 25010 + 30 + 1 = 25041.
    GameStatistics.statisCommonEvent(QUESTION_EVENT + 10 * Number(this.stageId) + this.curStep, what);
  }

  on_click_buttonStrengthAdd() {
    mgrAlert.openPanelLoading('PanelAnsweringGameEnergyAdd', { bAdd: true });
  }
  on_click_buttonTips() {
    // While hints are shown the state is SHOW_TIPS, so no second ad can be asked for.
    if (this.fsm.getState() !== ANSWERING_STATE.WAIT_SELECT) return;
    this.count(HAPPENS.wantsHint);
    this.tipsAd.play();
  }
  override on_click_buttonClose() {
    const leave = () => {
      // The question may be answered when the panel is already closing. Then nothing is counted or
      // offered again.
      if (this.isClosing) return;
      this.count(HAPPENS.leaves);
      offerShare({});
      this.close();
    };
    mgrAlert.askBeforeLeaving('退出将丢失本次答题进度，是否现在退出？', leave);
  }

  override dispose() {
    // A stage without questions closed itself in buildUi, so no time is reported for it.
    if (this.questions.length) GameStatistics.statisOnStageEnd(STAGE_TIME + Number(this.stageId));
    if (this.bgmMusicId) mgrSound.playMusic(this.bgmMusicId);
    super.dispose();
  }
}
