import type { PanelContexts, PanelName } from '../../contracts/panels';
import { SimpleFSM } from '../../core/states/SimpleFSM';
import type { ValueOf } from '../../tables/types';
import { CINEMA_DISABLE_CLICK_TO_NEXT_CMDS, type CinemaData, type Clip } from './clips';
import { SKIP_TYPE_AUTO, SKIP_TYPE_CLICK, SKIP_TYPE_NONE, type SkipType } from './constants';
import { mgrCinema } from './mgrCinema';
import { clipsOf, findReplacedClips, holdsCommand } from './steps';

export type CinemaContext = PanelContexts['vCinemaDialog'];

export const CINEMA_STATE = {
  ST_LOAD_VIEW: 1,
  ST_LOAD_DATA: 2,
  ST_LOAD_POOL_OBJ: 3,
  ST_STEP: 5,
  ST_WAIT_CLICK: 6,
  ST_FINISH: 7,
  ST_WAIT_DIALOG_CLOSE: 10,
} as const;
const { ST_LOAD_VIEW, ST_LOAD_DATA, ST_LOAD_POOL_OBJ, ST_STEP, ST_WAIT_CLICK, ST_FINISH, ST_WAIT_DIALOG_CLOSE } =
  CINEMA_STATE;
type State = ValueOf<typeof CINEMA_STATE>;

/** A clip returns this duration if nothing more of its step may run. */
const HOLDS = -1;

/** What the player needs from the screen that shows the story. */
export interface CinemaScreen {
  /** Starts to load what these clips show. */
  cacheResources(clips: readonly Clip[]): void;
  readonly isCaching: boolean;
  /** While this is true, the step does not end by itself. */
  readonly isBusy: boolean;
  /** Whether a choice is on the screen. */
  readonly isAsking: boolean;
  onStepBegin(canSkip: boolean): void;
  /** Starts the clip, and returns how many seconds it takes. */
  startClip(clip: Clip, skipType: SkipType): number;
  /** Skips to the end of what the clip does. */
  finishClip(clip: Clip): void;
  showClickTip(isShown: boolean): void;
  hideMenu(): void;
  /** Hides the story once this view has opened. With null the story comes back. */
  makeWayFor(viewName: PanelName | null): void;
  clearStage(): void;
  finish(): void;
}

/** Plays the steps of a story: it starts their clips on time, waits for taps, and handles choices and skips. */
export class CinemaPlayer {
  cinemaData: CinemaData;
  step = 0;
  /** The step that a tap leads to. */
  nextStep = 0;

  private readonly machine = new SimpleFSM();
  /** Seconds since the step started, and how long it lasts at least. */
  private time = 0;
  private stepDuration = 0;
  /** The clips of this step that normal play has started. Each start of a step creates a new set. */
  private clipStartedFlags = new Set<Clip>();
  private readonly ignoreClipsWhenSkip = new Set<Clip>();
  private bSkipWaitClick = false;
  private bNeedUnloadAllWhenExecuteStep = false;
  private waitingDialogViewName: string | null = null;

  constructor(
    private readonly screen: CinemaScreen,
    private readonly context: CinemaContext,
  ) {
    this.cinemaData = { cinemaId: context.cinemaId, steps: [] };
    const { machine } = this;
    machine.registerState(ST_LOAD_VIEW, this, null, () => this.goTo(ST_LOAD_DATA));
    machine.registerState(ST_LOAD_DATA, this, this.loadScript);
    machine.registerState(ST_LOAD_POOL_OBJ, this, this.cacheFirstStep, this.beginWhenCached);
    machine.registerState(ST_STEP, this, this.beginStep, this.playStep);
    machine.registerState(ST_WAIT_CLICK, this, this.waitForTap, null, () => screen.showClickTip(false));
    machine.registerState(ST_WAIT_DIALOG_CLOSE, this, null, this.waitForView, () => screen.makeWayFor(null));
    machine.registerState(ST_FINISH, this, null, () => screen.finish());
    machine.setNextState(ST_LOAD_VIEW);
  }

  get state() {
    return this.machine.getState();
  }
  private get clips() {
    return clipsOf(this.cinemaData, this.step);
  }
  private get canSkip() {
    return mgrCinema.isStepCanSkip(this.cinemaData, this.step);
  }

  update(seconds: number) {
    this.machine.updateState(seconds);
  }
  /** Switches at once, so that a chain of switches ends inside one call. */
  private goTo(state: State) {
    this.machine.setNextState(state);
    this.update(0);
  }
  /** Plays a step from its start, even if another one is playing. */
  goToStep(step: number) {
    this.step = step;
    if (this.state === ST_STEP) this.beginStep();
    this.goTo(ST_STEP);
  }
  /** Plays the script that the context now names, instead of the current one. */
  restart() {
    this.screen.hideMenu();
    this.bNeedUnloadAllWhenExecuteStep = true;
    this.bSkipWaitClick = false;
    this.clipStartedFlags = new Set();
    this.goTo(ST_LOAD_VIEW);
  }

  private loadScript() {
    const { cinemaId, cinemaData, bReload } = this.context;
    const empty: CinemaData = { cinemaId, steps: [] };
    this.cinemaData = empty;
    const onLoaded = (loaded: CinemaData | null) => {
      const isStillWanted = !this.machine.destroyed && this.cinemaData === empty;
      if (!isStillWanted) return;
      this.cinemaData = loaded ?? empty;
      this.goTo(ST_LOAD_POOL_OBJ);
    };
    if (bReload) mgrCinema.releaseCinemaDataCache(cinemaId);
    if (cinemaData) onLoaded(cinemaData);
    else mgrCinema.loadCinemaData(cinemaId, onLoaded);
  }
  private cacheFirstStep() {
    const { beginStep = 0, replaceMap } = this.context;
    const clips = clipsOf(this.cinemaData, beginStep);
    for (const { cmd, clipData } of clips) {
      if (cmd === 'loadRes') clipData.resId1 = replaceMap?.[clipData.resId1] ?? clipData.resId1;
    }
    this.screen.cacheResources(clips);
  }
  private beginWhenCached() {
    if (this.screen.isCaching) return;
    const { beginStep = 0 } = this.context;
    if (this.cinemaData.steps[beginStep]) this.goToStep(beginStep);
    else this.goTo(ST_FINISH);
  }

  private beginStep() {
    this.time = 0;
    this.clipStartedFlags = new Set();
    this.waitingDialogViewName = null;
    this.nextStep = this.step + 1;
    this.stepDuration = Math.max(0, ...this.clips.map(({ beginTime }) => beginTime));
    this.screen.onStepBegin(this.canSkip);
  }

  private playStep(seconds: number) {
    if (this.bNeedUnloadAllWhenExecuteStep) this.screen.clearStage();
    this.bNeedUnloadAllWhenExecuteStep = false;
    if (!this.cinemaData.steps[this.step]) return this.goTo(ST_FINISH);
    if (this.step < (this.context.autoSkipToStep ?? 0) && this.canSkip) return this.skipStep();
    this.context.autoSkipToStep = undefined;

    for (const clip of this.clips) {
      if (this.clipStartedFlags.has(clip) || this.time < clip.beginTime) continue;
      this.clipStartedFlags.add(clip);
      const duration = this.startClip(clip, SKIP_TYPE_NONE);
      if (duration < 0) return;
      this.stepDuration = Math.max(this.stepDuration, clip.beginTime + duration);
    }
    if (!this.screen.isBusy && this.time >= this.stepDuration) this.goTo(ST_WAIT_CLICK);
    else this.time += seconds;
  }

  /** Returns how many seconds the clip takes, or `HOLDS`. */
  private startClip(clip: Clip, skipType: SkipType): number {
    switch (clip.cmd) {
      case 'setNextStep':
        this.nextStep = clip.clipData.step;
        return 0;
      case 'skipWaitClick':
        this.bSkipWaitClick = true;
        return 0;
      case 'waitDialogClose':
        this.waitingDialogViewName = clip.clipData.viewName;
        this.machine.setNextState(ST_WAIT_DIALOG_CLOSE);
        return HOLDS;
      default: {
        const started = this.clipStartedFlags;
        const duration = this.screen.startClip(clip, skipType);
        // Listeners for a message of the script may close the story, or play another one.
        const isSameStep = !this.machine.destroyed && this.clipStartedFlags === started;
        return isSameStep ? duration : HOLDS;
      }
    }
  }

  /** Skips to the end of all clips of the step, and returns whether one of them holds. */
  private finishClips(skipType: SkipType): boolean {
    if (this.state !== ST_STEP) return false;
    for (const clip of this.clips) {
      if (this.ignoreClipsWhenSkip.has(clip)) continue;
      if (!this.clipStartedFlags.has(clip) && this.startClip(clip, skipType) < 0) return true;
      this.screen.finishClip(clip);
    }
    return false;
  }
  private skipStep() {
    if (this.finishClips(SKIP_TYPE_AUTO)) return;
    // The skipped step does not wait anyway. Its flag would make the story skip the choice at which it should stop.
    this.bSkipWaitClick = false;
    this.goToStep(this.nextStep);
  }

  private waitForTap() {
    if (!this.bSkipWaitClick) return this.screen.showClickTip(true);
    this.bSkipWaitClick = false;
    this.goToStep(this.nextStep);
  }
  private waitForView() {
    const viewName = this.waitingDialogViewName!;
    if (mgrCinema.isWaitingForView(viewName)) this.screen.makeWayFor(viewName);
    else this.goToStep(this.nextStep);
  }

  /** The first tap ends the step, the next one continues. */
  tap() {
    if (this.waitingDialogViewName !== null) return;
    switch (this.state) {
      case ST_STEP:
        if (!this.finishClips(SKIP_TYPE_CLICK)) this.goTo(ST_WAIT_CLICK);
        break;
      case ST_WAIT_CLICK:
        if (!holdsCommand(this.cinemaData, this.step, CINEMA_DISABLE_CLICK_TO_NEXT_CMDS)) this.goToStep(this.nextStep);
        else if (!this.screen.isAsking) this.chooseFirstAnswer();
        break;
      case ST_FINISH:
        this.screen.finish();
    }
  }
  /** An answer without a step leads to the next one. */
  choose(jumpStep: number | undefined) {
    this.screen.hideMenu();
    this.goToStep(jumpStep === undefined || Number.isNaN(jumpStep) ? this.nextStep : jumpStep);
  }
  /** A choice that cannot be shown must not trap the player in the story. */
  private chooseFirstAnswer() {
    this.choose(this.clips.find((clip) => clip.cmd === 'menuJump')?.clipData.jumpSteps[0]);
  }

  /** Skips to the next step that cannot be skipped, or else to the end. */
  skip() {
    if (!this.canSkip) return;
    const walked = mgrCinema.analyzeSkipSteps(this.cinemaData, this.step);
    if (mgrCinema.isStepCanSkip(this.cinemaData, walked.at(-1) ?? this.step)) {
      this.machine.setNextState(ST_FINISH);
      return;
    }
    for (const clip of findReplacedClips(this.cinemaData, walked)) this.ignoreClipsWhenSkip.add(clip);
    this.context.autoSkipToStep = Infinity;
    this.skipStep();
  }

  dispose() {
    this.machine.dispose();
  }
}
