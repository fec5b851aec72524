/*
 * Leads the player through three questions about a dream and hands her answers to the result
 * screen. A subclass supplies the data of its dream and the context for the result. After the
 * entrance, switchRound shows one step and opens it for an answer; answer closes it, stores the
 * choice and moves on to the next step. The choice of step 2 is only used to fill the buttons of
 * step 3, so the result rests on the circle and the thing alone.
 */
import type { PanelContexts } from '../../../contracts/panels';
import type { DreamItemId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Label, type Sprite } from '../../../platform';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { growIn, playTextOneByOne, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { showOnly } from '../../../ui/helper/showOnly';
import { addUIButtonClick } from '../../../ui/helper/taps';
import type { Dream } from './dreams';

const DUST = EFFECT_DB_ID['83_ui_loop_bgpartcile_01'];
/** The values of a step's event. */
const STEP = { left: 0, answered: 1 } as const;

const GROW = 0.3;
/** How far away things start to slide in. */
const FROM = { title: -500, button: 500 };

/**
 * The nodes become fields without the cc_ prefix. In the numbers of the buttons the first digit is
 * the step and the second the choice, so 23 is the third choice of step 2.
 */
const NODES = {
  cc_spriteTitle: 'Sprite',
  cc_labelTitle: 'Label',
  ...numbered('cc_spriteNormal', [1, 2, 3], 'Sprite'),
  ...numbered('cc_spriteActive', [1, 2, 3], 'Sprite'),
  ...numbered('cc_boxStep', [1, 2, 3], 'Sprite'),
  ...numbered('cc_buttonStep', [11, 12, 13, 14, 21, 22, 23, 24, 31, 32, 33, 34], 'Sprite'),
  cc_nodeParticle: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

type Result = PanelContexts['PanelDreamTestResult'];

/**
 * A dream in three steps with four choices each: a magic circle, the place that it leads to, and a thing that the
 * player sees there.
 */
export abstract class DreamTestPanel extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  protected abstract readonly dream: Dream;

  /** The current step, from 1 to 3. */
  private curRound = 1;
  /** Whether the current step waits for its answer. */
  private isAsking = false;
  /**
   * The number from dream.circles, not the index of the button: the third button of FEELINGS gives
   * 7.
   */
  private circle = 0;
  /**
   * Filled by offerThings in the order of the buttons, so that the index of a button in step 3
   * finds its item.
   */
  private step3ItemIds: readonly DreamItemId[] = [];

  private get stepBoxes() {
    return [this.boxStep1, this.boxStep2, this.boxStep3];
  }
  private get emptyMarks() {
    return [this.spriteNormal1, this.spriteNormal2, this.spriteNormal3];
  }
  private get filledMarks() {
    return [this.spriteActive1, this.spriteActive2, this.spriteActive3];
  }
  private get buttons(): readonly (readonly Sprite[])[] {
    return [
      [this.buttonStep11, this.buttonStep12, this.buttonStep13, this.buttonStep14],
      [this.buttonStep21, this.buttonStep22, this.buttonStep23, this.buttonStep24],
      [this.buttonStep31, this.buttonStep32, this.buttonStep33, this.buttonStep34],
    ];
  }

  /** The context for the result screen. */
  protected abstract contextOf(resultArr: Result['resultArr']): Result;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(DUST);
  }

  override buildUi() {
    GameStatistics.statisOnStageStart(this.dream.stage);
    for (const box of this.stepBoxes) box.visible = false;
    // The marks start at scale 0 because answer grows them to full size.
    for (const mark of this.filledMarks) Object.assign(mark, PROP.SCALE0, { visible: false });
    for (const [step, buttons] of this.buttons.entries()) {
      for (const [index, button] of buttons.entries()) addUIButtonClick(button, () => this.answer(step + 1, index));
    }

    playUiBackOutFrom(this.spriteTitle, 0, FROM.title);
    for (const [index, mark] of this.emptyMarks.entries()) {
      growIn(mark, { delay: GROW + 0.2 * index, seconds: 0.2 });
    }
    // The first step starts once the close button has grown; the panel may be gone by then.
    growIn(this.buttonClose.node, { delay: GROW, grown: () => this.isDisposed || this.switchRound(1) });

    this.playEffectOn(DUST, this.nodeParticle);
  }

  private switchRound(round: number) {
    this.curRound = round;
    this.isAsking = true;
    playTextOneByOne(this.labelTitle, this.dream.titles[round - 1]!);
    showOnly(this.stepBoxes, this.stepBoxes[round - 1]);
    for (const [index, button] of this.buttons[round - 1]!.entries()) {
      const isLeft = index % 2 === 0;
      // Even indexes come from the left and odd ones from the right, and the second pair starts
      // 0.3 seconds after the first.
      playUiBackOutFrom(button, isLeft ? -FROM.button : FROM.button, 0, index < 2 ? 0 : 0.3);
    }
  }

  private answer(round: number, index: number) {
    // A step takes one answer. The check of the round also stops a tap on an earlier step's
    // button, since switchRound sets isAsking again at once.
    if (!this.isAsking || round !== this.curRound) return;
    this.isAsking = false;
    // Step 2 of GUARDIAN is event 70002; leaving during that step sends the same event with 0.
    GameStatistics.statisCommonEvent(this.dream.stepEvent + round, STEP.answered);
    const mark = this.filledMarks[round - 1]!;
    mark.visible = true;
    const grow = tween(mark, true).to(GROW, PROP.SCALE1, OPTION.BACK_OUT);
    if (round === 1) {
      this.circle = this.dream.circles[index]!;
      this.switchRound(2);
    } else if (round === 2) {
      this.offerThings(this.dream.places[index]!);
      this.switchRound(3);
    } else grow.call(() => whenInFront(this, () => this.showResult(this.step3ItemIds[index]!)));
    // Started last, because step 3 first adds a call to the tween. Steps 1 and 2 do not wait for
    // the mark to grow.
    grow.start();
  }
  /** Shows the things at the chosen place. */
  private offerThings(place: number) {
    this.step3ItemIds = db.get_dream_test_final_choose_db(place)?.dreamItemIds.slice(0, 4) ?? [];
    for (const [index, button] of this.buttons[2]!.entries()) {
      const thing = db.get_dream_item_db(this.step3ItemIds[index]);
      if (!thing) continue;
      button.getChildByName('itemIcon')?.loadImage(thing.icon);
      button.getChildByName('labelName', Label)!.text = thing.name;
    }
  }
  private showResult(seen: DreamItemId) {
    mgrAlert.openPanelLoading('PanelDreamTestResult', this.contextOf([this.circle, seen]), () => this.close());
  }

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(this.dream.stepEvent + this.curRound, STEP.left);
    // If the dream is finished instead, PanelDreamTestResult ends the stage and the recording in
    // its dispose.
    GameStatistics.statisOnStageEnd(this.dream.stage);
    mgrVideoRecorder.stopRecordGameVideo();
    this.close();
  }
}
