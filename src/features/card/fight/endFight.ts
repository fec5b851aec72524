/**
 * The end of a fight. A fight needs no player, so what was won counts as soon as it starts; the result screen only
 * shows it, and offers what an ad can add. The result is kept until the player has left its screen, even if the page
 * closes before.
 */
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrCard } from '../mgrCard';
import { holdTicket } from '../rules/tickets';
import { type FightResult, SAVED } from '../saved';
import { currencyOf } from './results/StageReward';
import type { Round } from './rounds';
import { type FightStage, type StageKey, stageOf } from './stageOf';

/** The ad point of the anniversary stages, which also give a card for an ad. */
export const CARD_AD = 'get_two_years_stage_card';

export function endFight(fight: StageKey, rounds: readonly Round[]) {
  const stage = stageOf(fight);
  const winRoundCount = rounds.filter(({ isWon }) => isWon).length;
  const loseRoundCount = rounds.length - winRoundCount;
  mgrCard.clearTempCardInfos();
  holdTicket(null);
  const hasWon = winRoundCount > loseRoundCount;
  if (!hasWon && stage?.ticketWhenLost) models.mItem.giveBack(stage.ticketWhenLost, 1);
  const won = stage && hasWon ? bookWin(stage) : {};
  FileRecord.setData(SAVED.card_result_due, { ...fight, winRoundCount, loseRoundCount, ...won });
}
/** Marks the stage as passed and gives its reward. Returns what the result still has to show. */
function bookWin({ family, id, rewards }: FightStage): Pick<FightResult, 'isCardOffered' | 'cards'> {
  const { collectReward1: currency, collectReward2, collectReward3 } = rewards;
  // In a seal stage the reward is a broken chain, and in a winter stage a piece of a card.
  if (family === 'seal' || family === 'winter') return {};
  if (family === 'twoYears') mgrCard.markCardTwoYearStagePass(id);
  if (family === 'newYear') mgrCard.markCardNewYearStagePass(id);
  // The currency comes together with this card: now, or later with the ad that the path offers.
  if (family === 'twoYears' && collectReward2?.length === 2 && mgrAdv.checkActive(CARD_AD)) {
    return { isCardOffered: true };
  }
  if (currency) models.mItem.give(currencyOf(currency));
  if (family === 'normal' || family === 'festival') return { cards: mgrCard.markCardStagePass(id) };
  if (family !== 'duel') return {};
  mgrCard.markPvpEnemyDefeated(id);
  return { cards: mgrCard.giveCards({ collectReward2, collectReward3 }) };
}

/**
 * Gives the card of an anniversary stage together with its currency, for the ad that the stage offers. Returns false if
 * the player has it already. `shown` runs when she has seen both.
 */
export function giveCardForAd(twoYearsStageId: number, shown?: Done): boolean {
  const stage = db.get_card_two_years_stage_db(twoYearsStageId);
  if (!stage || mgrCard.ismarkCardTwoYearStageReward(twoYearsStageId)) return false;
  mgrCard.markCardTwoYearStageReward(twoYearsStageId);
  _G.sendMsg('REFRESH_CARD_STAGE');
  const { collectReward1, collectReward2 } = stage;
  mgrCard.getReward({ collectReward1, collectReward2 }, false, shown);
  return true;
}

/** Opens the result that waits, if there is one. */
export function openResult(opened?: Done) {
  const result = FileRecord.getData(SAVED.card_result_due);
  if (!result) return;
  const { winterStageId, newYearStageId } = result;
  if (winterStageId) mgrAlert.openPanelLoading('PanelCardFightingResultWinter', result, opened);
  else if (newYearStageId) mgrAlert.openPanelLoading('PanelCardFightingResultNewYear', result, opened);
  else mgrAlert.openPanelLoading('PanelCardFightingResult', result, opened);
}
/**
 * Also runs when the player has taken what the result offers: it must not offer it again after a restart. If its screen
 * has closed before, the result that waits is that of the next fight.
 */
export const markResultSeen = () => FileRecord.setData(SAVED.card_result_due, null);
