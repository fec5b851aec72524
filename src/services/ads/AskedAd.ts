import type { AdPoint, AdPoints } from '../../contracts/ads';
import type { AdResult } from '../../contracts/messages';
import { MsgHandler } from '../../core/MsgHandler';
import { mgrAdv } from './mgrAdv';

/**
 * The ads that one panel plays. A second tap while an ad is on its way does nothing, each ad that was asked for here pays
 * once, and it also pays when the panel has closed meanwhile.
 */
export class AskedAd<Name extends AdPoint> {
  private readonly messages = new MsgHandler();
  /** An ad is on its way. */
  isPlaying = false;
  /** A failed ad may be offered again by `mgrAdv`, so it is still owed. */
  private isOwed = false;
  private isOver = false;
  /** What went out with the ad. The entries of a list ask for the same point, each with its own words. */
  private words = '';

  /** `watched` gets the words that went out with the ad. */
  constructor(
    private readonly point: Name,
    private readonly watched: (params: AdPoints[Name] | null) => void,
  ) {
    const isOwn = ({ advName, params }: AdResult) => this.isOwed && advName === point && wordsOf(params) === this.words;
    this.messages.registerListeners({
      ADV_SHOW_SUC: (result) => isOwn(result) && this.end(result),
      ADV_SHOW_FAIL: (result) => isOwn(result) && this.end(),
    });
    this.messages.startProcMsg();
  }

  /** Answers whether an ad is on its way. With `skipCheck` it plays without a draw for its chance. */
  play(params: AdPoints[Name] | null = null, skipCheck = true): boolean {
    if (this.isPlaying || this.isOver) return this.isPlaying;
    this.words = wordsOf(params);
    this.isPlaying = mgrAdv.dispatchAdv(this.point, params, skipCheck);
    this.isOwed ||= this.isPlaying;
    return this.isPlaying;
  }
  private end(shown?: AdResult) {
    this.isPlaying = false;
    if (this.isOver) this.messages.stopProcMsg();
    if (!shown) return;
    this.isOwed = false;
    this.watched((shown.params ?? null) as AdPoints[Name] | null);
  }

  /** The panel closes. */
  dispose() {
    this.isOver = true;
    if (!this.isPlaying) this.messages.stopProcMsg();
  }
}

/** The words of an ad as they can be compared: they come back as a copy. */
function wordsOf(params: unknown) {
  return JSON.stringify(params ?? null);
}
