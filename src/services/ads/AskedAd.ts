import type { AdPoint, AdPoints } from '../../contracts/ads';
import type { AdResult } from '../../contracts/messages';
import type { AdOfQuestion } from '../../contracts/panels';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { stage } from '../../platform';
import { tellNoAd } from '../../ui/helper/tellNoAd';
import type { RewardTick } from '../../ui/widgets/RewardTick';
import { type Asker, areSame, mgrAdv } from './mgrAdv';

export const TOO_LATE = '广告来晚啦';
const LOST = '网络不太好';

type Question = Parameters<AdOfQuestion['closeWhenPaid']>[0];

/**
 * The ads that one panel plays for one point. A second tap while an ad is playing does nothing. Each ad pays once, even
 * if the panel has closed meanwhile.
 */
export class AskedAd<Name extends AdPoint> implements Asker, AdOfQuestion {
  isOver = false;
  /** The box in which the player chooses whether OK plays this ad, if there is one. */
  tick: RewardTick | null = null;
  private question: Question | null = null;
  /** The params of the list entry that the question is about, if there is one. */
  private questioned: AdPoints[Name] | null = null;

  /**
   * `watched` gets the params that were sent with the ad. The entries of a list share one point, but have different
   * params. If it returns false, the ad ended too late to give anything, and the player's next one is free. `failed`
   * runs after an ad that pays nothing, even if the panel has closed.
   */
  constructor(
    private readonly point: Name,
    private readonly watched: (params: AdPoints[Name]) => unknown,
    private readonly failed?: (params: AdPoints[Name]) => void,
  ) {}

  get isThere(): boolean {
    return mgrAdv.getActive(this.point);
  }
  /** Whether an ad is loading or playing. */
  get isPlaying(): boolean {
    return mgrAdv.isAsked(this);
  }

  /**
   * Returns whether an ad was started, or none was needed. With `skipCheck` it plays without drawing its chance. If
   * there is none now, the player is told so. However often she keeps tapping, she asks once.
   */
  play(params: AdPoints[Name], skipCheck = true): boolean {
    if (this.isOver) return false;
    if (stage.isTapRepeated) return this.isPlaying;
    if (mgrAdv.freeWishes(this.point) === 0) return this.request(params, skipCheck);
    if (this.watched(params) === false) return true;
    mgrAdv.addFreeWishes(this.point, -1);
    _G.sendMsg('ADV_SHOW_SUC', { advName: this.point, params } as AdResult);
    return true;
  }

  private request(params: AdPoints[Name], skipCheck: boolean): boolean {
    const isStarted = mgrAdv.dispatchAdv(this.point, params, skipCheck, false, this);
    if (isStarted) stage.payTap();
    else {
      tellNoAd();
      this.tick?.refuse();
    }
    return isStarted;
  }

  onAnswer(isWatched: boolean, params: AdPoints[Name]) {
    if (!isWatched) {
      this.tick?.refuse();
      return this.failed?.(params);
    }
    if (areSame(this.questioned ?? params, params)) this.question?.close(true);
    if (this.watched(params) === false) this.makeUp(TOO_LATE);
  }
  onSecondAd() {
    this.makeUp(TOO_LATE);
  }
  /**
   * The player has lost what the ad gave, so the next one is free. The button keeps its ad mark, so a message tells
   * her.
   */
  makeUp(reason = LOST) {
    mgrAdv.addFreeWishes(this.point, 1);
    registry.mgrAlert.alertText(`${reason}，下次不用看广告哦~`);
  }

  closeWhenPaid(question: Question, params: AdPoints[Name] | null = null) {
    this.question = question;
    this.questioned = params;
  }
  /** For a question about one entry of a list, which stays open if the ad of another entry pays. */
  with(params: AdPoints[Name]): AdOfQuestion {
    return { isThere: this.isThere, closeWhenPaid: (question) => this.closeWhenPaid(question, params) };
  }

  /** Runs when the panel closes. */
  dispose() {
    this.isOver = true;
  }
}

registry.AskedAd = AskedAd;
declare module '../../core/registry' {
  interface Registry {
    AskedAd: typeof AskedAd;
  }
}
