import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { countLevelStep, LEVEL_STEP } from '../../data/statistics/levels';
import { openWhereAsked } from '../../hub/game/afterGame';
import { AskedAd } from '../../services/ads/AskedAd';
import type { PanelBase } from '../../ui/base/PanelBase';
import { payLateAd } from './owedReward';
import { ADD_SCORE, countedLevel } from './shownLevel';

/** Statistics event: the player's reply to the offer of points for an ad. */
const ANSWER_EVENT = 5029;
const ANSWER = { noAd: 0, ad: 1 };

/**
 * The first screens of a result offer points for an ad, or show the look as it is. Either ends the level, and only
 * once, whatever is tapped or answered later.
 */
export class LevelEnd {
  hasCome = false;
  readonly ad: AskedAd<typeof ADD_SCORE>;

  /** `showWithBonus` runs when the ad has ended the level. */
  constructor(
    private readonly screen: PanelBase<PanelContexts['PanelOver']>,
    showWithBonus: Done,
  ) {
    const watched = () => (this.end(true) ? openWhereAsked(showWithBonus) : payLateAd());
    this.ad = screen.own(new AskedAd(ADD_SCORE, watched));
  }

  playAd() {
    if (this.hasCome || this.screen.isClosing || this.ad.isPlaying) return;
    GameStatistics.statisCommonEvent(ANSWER_EVENT, ANSWER.ad);
    this.ad.play();
  }
  /** Ends the level without the ad. Returns false if it has ended already, or the screen is closing. */
  refuseAd(): boolean {
    if (!this.end(false)) return false;
    GameStatistics.statisCommonEvent(ANSWER_EVENT, ANSWER.noAd);
    return true;
  }
  private end(hasBonus: boolean): boolean {
    const { isClosing, context } = this.screen;
    if (this.hasCome || isClosing) return false;
    this.hasCome = true;
    context.fOnClick?.(hasBonus);
    countLevelStep(countedLevel(context.roomType), hasBonus ? LEVEL_STEP.shownWithBonus : LEVEL_STEP.shownAsItIs);
    return true;
  }
}
