/**
 * The end of a fight. What it has won counts at once; its result only shows that, and offers what an ad can add. It waits for
 * the player until she has left it, also when the page closes before.
 */
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrCard } from '../mgrCard';
import { holdTicket } from '../rules/tickets';
import { type FightResult, SAVED } from '../saved';
import { currencyOf } from './results/StageReward';
import { type FightStage, type StageKey, stageOf } from './stageOf';

/** The anniversary's stages also give a card, for an ad. */
export const CARD_AD = 'get_two_years_stage_card';

export function endFight(fight: StageKey, winRoundCount: number, loseRoundCount: number) {
  const stage = stageOf(fight);
  mgrCard.clearTempCardInfos();
  holdTicket(null);
  const hasWon = winRoundCount > loseRoundCount;
  if (!hasWon && stage?.ticketWhenLost) models.mItem.addItem(stage.ticketWhenLost, 1);
  const won = stage && hasWon ? bookWin(stage) : {};
  FileRecord.setData(SAVED.card_result_due, { ...fight, winRoundCount, loseRoundCount, ...won });
}
/** Passes the stage and gives its reward. Answers what the result has to show of it. */
function bookWin({ family, id, rewards }: FightStage): Pick<FightResult, 'isCardOffered' | 'cards'> {
  const { collectReward1: currency, collectReward2, collectReward3 } = rewards;
  // The reward of a sealed card is a broken chain, and that of the winter a piece of a card.
  if (family === 'seal' || family === 'winter') return {};
  if (family === 'twoYears') mgrCard.markCardTwoYearStagePass(id);
  if (family === 'newYear') mgrCard.markCardNewYearStagePass(id);
  // The currency comes with this card: now, or later for the ad that the path offers.
  if (family === 'twoYears' && collectReward2?.length === 2 && mgrAdv.checkActive(CARD_AD)) {
    return { isCardOffered: true };
  }
  if (currency) {
    const { itemId, count } = currencyOf(currency);
    models.mItem.addItem(itemId, count);
  }
  if (family === 'normal' || family === 'festival') return { cards: mgrCard.markCardStagePass(id) };
  if (family !== 'duel') return {};
  mgrCard.markPvpEnemyDefeated(id);
  return { cards: mgrCard.giveCards({ collectReward2, collectReward3 }) };
}

/** Opens the result that waits, and answers whether there is one. */
export function openResult(opened?: () => void): boolean {
  const result = FileRecord.getData(SAVED.card_result_due);
  if (!result) return false;
  const { winterStageId, newYearStageId } = result;
  if (winterStageId) mgrAlert.openPanelLoading('PanelCardFightingResultWinter', result, opened);
  else if (newYearStageId) mgrAlert.openPanelLoading('PanelCardFightingResultNewYear', result, opened);
  else mgrAlert.openPanelLoading('PanelCardFightingResult', result, opened);
  return true;
}
export const markResultSeen = () => FileRecord.setData(SAVED.card_result_due, null);
