import type { GuideKey, GuideNode } from '../../contracts/guide';
import type { PanelContexts, PanelName, PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { Timer } from '../../core/Timer';
import { Sprite, type XY } from '../../platform';
import { isShown } from '../../ui/helper/places';
import type { GuideStep } from './GuideScript';
import { GuideView } from './GuideView';
import { mgrGuide } from './mgrGuide';
import { frontPanel, panelOf, takesAllTaps } from './screenBelow';

type State = 'empty' | 'update' | 'wait_click' | 'wait_talk' | 'wait_free' | 'wait_time' | 'wait_msg' | 'wait_panel';

/** What a step points at: a node that a panel has registered, or a path of names from a panel's root. */
export type GuideTarget = GuideNode | `${PanelName}/${string}`;

/** The key that the guide waits for, and what happens if it comes in time. */
interface Awaited {
  readonly key: GuideKey | GuideTarget;
  readonly label?: GuideStep | null;
  readonly callback?: GuideStep;
}

/** For this many seconds a new bubble ignores taps, so that a double tap does not skip it. */
const READING_TIME = 0.6;
/** A child must not skip the tutorial by accident. */
const TAPS_TO_SKIP = 12;
/** After this many seconds a guide gives up if it blocks all taps and waits for something that cannot happen. */
const PATIENCE = 8;
/** The same for a player who has turned back: what was loading will not come. */
const PATIENCE_AFTER_TURN = 2;
/** The opacity of the skip button at first: it must not look like the next thing to tap. */
const FAINT = 0.4;

/**
 * Runs one guide script: step by step, until one of them waits for a tap, a time, a key or a panel. It never outlives
 * what it points at: it hides and ends with its panel, and continues if the player has done a step without it.
 */
export class PanelGuide extends GuideView {
  /** The index of the next step. */
  curStepIndex = 0;
  curState: State = 'empty';
  /** For use by scripts. They set it to "close" to end their own timers. */
  userData: unknown;

  private _clickHandler: Done | null = null;
  private awaited: Awaited | null = null;
  /** The remaining seconds of a pause, or of the wait for a key. */
  private curWaitTime = 0;
  private _waitPanel!: PanelTarget;
  private _jumpCount = 0;

  /**
   * The guide's panel: the one that has started it, and later the one that it points into or has waited for. There is
   * none if a panel has started the guide while it closed.
   */
  private home = frontPanel();
  /** The node below the hole that waits for a tap. */
  private target: Sprite | null = null;
  /** What the player has done since the guide last continued. She may be a moment ahead of it. */
  private heard: Awaited['key'][] = [];
  /** For how many seconds it has waited for the game while only the guide itself could be tapped. */
  private silence = 0;
  /** Whether the player has turned back from a loading screen since the guide last continued. */
  private hasTurnedBack = false;
  /** Whether the guide was ended on purpose. */
  private bSafeClose = false;

  constructor(context: PanelContexts['PanelGuide']) {
    super(context);
    // The game continues while the view loads. Its messages are kept, and handled after the first steps.
    this.registerMsg({
      GUD_COMPLETE_KEY: (key) => this.callIfLoaded(() => this.onMsgCompleteKey(key)),
      GUIDE_FORCE_CLOSE: (save) => this.forceClose(save),
      PANEL_STACK_CHANGED: () => this.followHome(),
      TURNED_BACK: () => {
        this.hasTurnedBack = true;
      },
    });
  }

  get curSteps(): readonly GuideStep[] {
    return this.context.script;
  }
  /** The data of the guide's event. */
  get params() {
    return this.context.context;
  }

  override buildUi() {
    super.buildUi();
    this.schedule(1, this.countSilence);
    this.switchToUpdateState();
  }

  // The steps.

  /**
   * Runs steps until one waits. The steps after a closing one still run; a script uses this to start the next guide.
   */
  nextStep() {
    while (this.curState === 'update') {
      const step = this.curSteps[this.curStepIndex];
      if (!step) return this.endOfScript();
      Logger.log('guide step:', this.curStepIndex);
      this.curStepIndex += 1;
      step(this);
    }
    this.followHome();
  }
  private endOfScript() {
    if (this.isDisposed) return;
    Logger.error('guide index out of range');
    this.close();
  }
  switchToUpdateState() {
    this.curState = 'update';
    this.nextStep();
  }
  /** Continues the script after the label. */
  gotoTag(label: GuideStep) {
    const index = this.curSteps.indexOf(label);
    if (index < 0) Logger.error('jumpToTag error');
    else this.curStepIndex = index + 1;
  }
  /** Stops the script: no further step runs. */
  stop() {
    this.curStepIndex = this.curSteps.length;
  }

  override update() {
    this.resNode.visible = !this.home?.isCovered;
    switch (this.curState) {
      case 'update':
        return this.nextStep();
      case 'wait_time':
      case 'wait_msg':
        return this.countDown();
      case 'wait_panel':
        return this.checkPanel();
      case 'wait_click':
        return this.checkTarget();
    }
  }
  private countDown() {
    this.curWaitTime -= Timer.deltaTime;
    if (this.curWaitTime > 0) return;
    this.awaited = null;
    this.switchToUpdateState();
  }

  // Waiting.

  /** A guide that has closed waits for nothing. */
  private hold(state: State) {
    this.silence = 0;
    this.hasTurnedBack = false;
    if (!this.isDisposed) this.curState = state;
  }
  wait(seconds: number) {
    this.curWaitTime = seconds;
    this.hold('wait_time');
  }

  /**
   * With the key the script continues after the label, if there is one. If the time runs out, it continues where it is.
   */
  waitForMsg(key: Awaited['key'], seconds: number, label?: GuideStep | null, callback?: GuideStep) {
    this.awaited = { key, label, callback };
    this.curWaitTime = seconds;
    this.hold('wait_msg');
    this.takeKey();
  }
  onMsgCompleteKey(key: GuideKey | GuideNode) {
    // A node that nobody is waiting for yet can be found later.
    if (key !== this.awaited?.key && mgrGuide.getRegisterNode(key as GuideNode)) return;
    this.heard.push(key);
    if (this.takeKey()) this.nextStep();
  }
  /** Ends the wait if its key has come. Earlier keys are dropped. */
  private takeKey() {
    const { awaited } = this;
    if (!awaited || this.curState !== 'wait_msg') return false;
    const place = this.heard.indexOf(awaited.key);
    if (place < 0) return false;
    this.heard = this.heard.slice(place + 1);
    this.awaited = null;
    if (awaited.label) this.gotoTag(awaited.label);
    this.curState = 'update';
    awaited.callback?.(this);
    return true;
  }

  setWaitPanel(panel: PanelTarget) {
    this._waitPanel = panel;
    this.hold('wait_panel');
  }
  checkPanel() {
    const panel = mgrPanel.findViewByName(this._waitPanel);
    if (!panel) return;
    this.home = panel;
    this.switchToUpdateState();
  }

  /** The action runs when the player taps the hole over the node. */
  waitForClick(target: Sprite, action: Done) {
    this.target = target;
    this._clickHandler = action;
    this.hold('wait_click');
  }
  /** If a button has disappeared, the player has pressed it before the guide pointed at it. */
  private checkTarget() {
    if (this.resNode.visible && !isShown(this.target)) this.leaveHole();
  }
  /** The mask would darken what the tap brings. If the next step points at something else, it stays. */
  private leaveHole() {
    this.setMaskVisible(false);
    this.switchToUpdateState();
  }
  on_click_centerNode() {
    Logger.log('click centerNode');
    if (this.curState !== 'wait_click') return;
    const action = this._clickHandler;
    this._clickHandler = null;
    this.heard = [];
    this.curState = 'update';
    try {
      action?.();
    } catch (error) {
      Logger.error('guide on click error:', error);
    }
    this.leaveHole();
  }

  // Talking.

  /** Shows the bubble at a position relative to the middle of the canvas. */
  showMsg(text: string, x = 0, y = 0, waitsForTap = false, isMirrored = false) {
    if (this.isDisposed) return;
    this.popBubble(text, x, y, isMirrored);
    if (waitsForTap) this.setStateToWaitTalk();
  }
  /** Shows the bubble after the delay, and waits for a tap on its mask. */
  showClickMsg(text: string, x: number, y: number, delay = 0, facesRight = true) {
    if (this.isDisposed) return;
    const show = () => {
      this.showMsg(text, x, y, false, !facesRight);
      this.showContinueHint();
    };
    if (delay > 0) this.scheduleOnce(delay, show);
    else show();
    this.hold('wait_free');
    this.scheduleOnce(delay + READING_TIME, this.setStateToWaitTalk);
  }
  setStateToWaitTalk() {
    this.hold('wait_talk');
  }
  on_click_msgMask() {
    Logger.log('click msgMask');
    if (this.curState === 'wait_talk') this.curState = 'update';
  }

  // The screen below.

  override moveTo(target: Sprite | XY, ...hole: [offset?: XY, width?: number, height?: number]) {
    if (target instanceof Sprite) this.home = panelOf(target) ?? this.home;
    super.moveTo(target, ...hole);
  }
  /** Once its panel has closed, a pause is over, and nothing else that it waits for can happen. */
  private followHome() {
    const isGone = !this.home || this.home.isClosing;
    if (!isGone || this.curState === 'update' || this.curState === 'wait_panel') return;
    if (this.curState === 'wait_time') this.switchToUpdateState();
    else this.forceClose();
  }
  /** No bug may lock a child out of the game for good: the game's own messages arrive within a few seconds. */
  private countSilence() {
    const waitsForGame = this.curState === 'wait_msg' || this.curState === 'wait_panel';
    this.silence = waitsForGame && takesAllTaps(this.resNode, this.centerNode.node) ? this.silence + 1 : 0;
    if (this.silence < (this.hasTurnedBack ? PATIENCE_AFTER_TURN : PATIENCE)) return;
    if (!this.hasTurnedBack) Logger.error('引导卡住:', mgrGuide.getCurGuideId(), this.curStepIndex);
    this.forceClose();
  }

  /** Returns null, with a warning, if the node does not exist. */
  findUi(target: GuideTarget): Sprite | null {
    const registered = mgrGuide.getRegisterNode(target as GuideNode);
    if (registered) return registered;
    const [panelName, ...path] = target.split('/') as [PanelName, ...string[]];
    if (path.length === 0) return warn('uiName错误:', target);
    const panel = mgrPanel.findViewByName(panelName);
    if (!panel) return warn('找不到 panel:', target);
    return panel.getChild(path.join('/')) ?? warn('找不到ui:', target);
  }

  // The end.

  on_click_btnJump() {
    this._jumpCount += 1;
    // The button becomes clearer with each tap, which tells grown-ups to go on.
    this.btnJump.node.alpha = Math.min(1, FAINT + ((1 - FAINT) * this._jumpCount) / TAPS_TO_SKIP);
    if (this._jumpCount < TAPS_TO_SKIP) return;
    mgrGuide.skipAll();
    this.closeGuide(true);
  }
  /** With `save` the script counts as finished. */
  closeGuide(save: boolean) {
    if (this.isDisposed) return;
    this.bSafeClose = true;
    mgrGuide.finish(save);
    this.close();
  }
  /** Stops the script: what it points at is gone, so none of its later steps may run. */
  forceClose(save = false) {
    this.stop();
    this.closeGuide(save);
  }
  /** Without its view the guide ends, and comes again another time. */
  protected override onResourceLoadedFail() {
    super.onResourceLoadedFail();
    this.forceClose();
  }

  override dispose() {
    super.dispose();
    if (this.bSafeClose) return;
    Logger.warn('意外退出引导:', mgrGuide.getCurGuideId(), this.curStepIndex);
    mgrGuide.finish(true);
  }
}

function warn(problem: string, target: GuideTarget): null {
  Logger.warn(problem, target);
  return null;
}
