/*
 * Sets up card fights and shows them before, during and after play. `openFight` gives the player
 * cards, draws the rounds, ends the fight and then opens the panel with those rounds. The result
 * panels need no fight, since their contexts carry the score.
 */
import type { CardInfo } from '../../contracts/rows';
import { endFight } from '../../features/card/fight/endFight';
import { drawRounds } from '../../features/card/fight/rounds';
import { stageOf } from '../../features/card/fight/stageOf';
import { mgrCard } from '../../features/card/mgrCard';
import { mgrAlert } from '../../hub/mgrAlert';
import { nothing, type Samples } from '../Sample';

const HERS = [1, 6, 48] as const;
const STAGE = 3;

/** Gives the player some cards, one of them evolved twice, and two guardians. */
function collectCards() {
  for (const cardId of [...HERS, 7, 12, 30, 42]) mgrCard.addCardNum(cardId);
  // Runs five times, so with the copy from the loop above card 1 has been added six times.
  for (let copies = 1; copies < 6; copies++) mgrCard.addCardNum(HERS[0]);
  mgrCard.setCardFairy(HERS[0], 1);
  mgrCard.setCardFairy(HERS[2], 0);
  mgrCard.setInBattleCards({ 1: HERS[0], 2: HERS[1], 3: HERS[2] });
}
function openFight(panel: 'PanelCardFightingTransition' | 'PanelCardFighting') {
  collectCards();
  const fight = { stageId: STAGE };
  const cards: CardInfo[] = [
    [7, 2],
    [52, 2],
    [33, 1],
  ];
  // `cards` stands after the spread and so replaces any cards of the stage. The `!` relies on
  // stage 3 being in the tables.
  const rounds = drawRounds({ ...stageOf(fight)!, cards });
  // Gets the same `rounds` as the panel below, so the recorded fight and the shown one agree.
  endFight(fight, rounds);
  mgrAlert.openPanelLoading(panel, { ...fight, enemyRoleIdx: 14, myRoleIdx: 1, rounds });
}
const won = { winRoundCount: 2, loseRoundCount: 1 };

export default {
  PanelCardStagePreview: {
    prepare: collectCards,
    context: { stageId: STAGE },
    isComplete: 'cc_buttonFight',
  },
  PanelCardBattleChange: { prepare: collectCards, context: { cardIndex: 1, fOnClick: nothing } },
  PanelCardFightingTransition: { open: () => openFight('PanelCardFightingTransition') },
  PanelCardFighting: { open: () => openFight('PanelCardFighting') },
  PanelCardFightingResult: { context: { stageId: STAGE, ...won } },
  PanelCardFightingResultNewYear: { context: { newYearStageId: 1, ...won } },
  PanelCardFightingResultWinter: { context: { winterStageId: 1, ...won } },
} satisfies Samples;
