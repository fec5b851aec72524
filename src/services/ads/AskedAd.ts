import type { AdPoint, AdPoints } from '../../contracts/ads';
import type { AdResult } from '../../contracts/messages';
import { MsgHandler } from '../../core/MsgHandler';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { SAVED } from '../saved';
import { mgrAdv, wordsOf } from './mgrAdv';

/** The ad sign stays on the button, so the player is told that she needs no ad. */
const FREE_NEXT_TIME = '广告来晚啦，下次不用看广告哦~';

interface Payee {
  /** Somebody else has asked for the same ad. */
  giveUp(): void;
}
/**
 * Who is paid for an ad, by its point and words: whoever has asked for it last. A player who leaves a screen and opens it
 * again can only ask for the ad that is still on its way. After a failure it stays owed, because `mgrAdv` may offer it again.
 */
const payees = new Map<string, Payee>();

/**
 * The ads that one panel plays. A second tap while an ad is on its way does nothing, each ad that was asked for here pays
 * once, and it also pays when the panel has closed meanwhile.
 */
export class AskedAd<Name extends AdPoint> implements Payee {
  private readonly messages = new MsgHandler();
  /** An ad is on its way. */
  isPlaying = false;
  private isOver = false;

  /**
   * `watched` gets the words that went out with the ad. The entries of a list ask for one point, each with its own words. It
   * answers false when it comes too late to give anything: then the player has a wish free.
   */
  constructor(
    private readonly point: Name,
    private readonly watched: (params: AdPoints[Name] | null) => unknown,
  ) {
    const isOwn = (result: AdResult) => payees.get(wordsOf(result)) === this;
    this.messages.registerListeners({
      ADV_SHOW_SUC: (result) => isOwn(result) && this.pay(result),
      ADV_SHOW_FAIL: (result) => {
        if (isOwn(result)) this.isPlaying = false;
      },
    });
    this.messages.startProcMsg();
  }

  /** Answers whether an ad is on its way, or none was needed. With `skipCheck` it plays without a draw for its chance. */
  play(params: AdPoints[Name] | null = null, skipCheck = true): boolean {
    if (this.isPlaying || this.isOver) return this.isPlaying;
    if (this.freeWishes > 0) {
      if (this.watched(params) !== false) this.freeWishes -= 1;
      return true;
    }
    this.isPlaying = mgrAdv.dispatchAdv(this.point, params, skipCheck);
    if (!this.isPlaying) return false;
    const words = wordsOf({ advName: this.point, params } as AdResult);
    const before = payees.get(words);
    payees.set(words, this);
    if (before !== this) before?.giveUp();
    return true;
  }
  private pay(result: AdResult) {
    payees.delete(wordsOf(result));
    this.giveUp();
    if (this.watched((result.params ?? null) as AdPoints[Name] | null) !== false) return;
    this.freeWishes += 1;
    registry.mgrAlert.alertText(FREE_NEXT_TIME);
  }
  private get freeWishes() {
    return FileRecord.getData(SAVED.free_wishes)[this.point] ?? 0;
  }
  private set freeWishes(count: number) {
    FileRecord.setData(SAVED.free_wishes, { ...FileRecord.getData(SAVED.free_wishes), [this.point]: count });
  }
  giveUp() {
    this.isPlaying = false;
    this.stopWhenPaid();
  }

  /** The panel closes. */
  dispose() {
    this.isOver = true;
    this.stopWhenPaid();
  }
  private stopWhenPaid() {
    if (this.isOver && ![...payees.values()].includes(this)) this.messages.stopProcMsg();
  }
}

registry.AskedAd = AskedAd;
declare module '../../core/registry' {
  interface Registry {
    AskedAd: typeof AskedAd;
  }
}
