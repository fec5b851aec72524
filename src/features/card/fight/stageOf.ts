/** The stages that a fight can belong to. Every family has its own opponents, tickets, rewards and statistics. */
import type { PanelContexts } from '../../../contracts/panels';
import type { CardInfo, ContractIdx, ItemId, StatisticsId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { CARD_STAGE_TYPE, type CardOpponent } from '../../../tables/card-stages';
import type { CardRewards } from '../../../tables/cards';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';

/** Names a stage by one of its fields. */
export type StageKey = PanelContexts['PanelCardStagePreview'];

export type StageFamily =
  'special' | 'iceLotus' | 'seal' | 'winter' | 'newYear' | 'normal' | 'festival' | 'twoYears' | 'duel';

export interface FightStage {
  readonly family: StageFamily;
  /** The id of the stage's row. For a duel, the opponent's place in the list. */
  readonly id: number;
  /** Duels have no name. */
  readonly name?: string;
  readonly cards: readonly CardInfo[];
  readonly character: ContractIdx;
  /** The guardians who show up beside the opponent's cards. A duel draws them. */
  readonly guardians?: readonly ContractIdx[];
  readonly rewards: CardRewards;
  /** The ticket that comes back when the player leaves before the fight, and when she loses it. */
  readonly ticketWhenLeft?: ItemId;
  readonly ticketWhenLost?: ItemId;
  /** Levels of the statistics: the preview opens, the player leaves it, the fight ends. */
  readonly levels: { readonly opened?: StatisticsId; readonly left?: StatisticsId; readonly ended?: StatisticsId };
}

/** Finds the stage that a panel was opened for. Null when the tables have lost it. */
export function stageOf(key: StageKey): FightStage | null {
  const { specialStageId, iceLotusStageId, sealStageId, winterStageId, newYearStageId, stageId, twoYearsStageId } = key;
  if (specialStageId) {
    const row = db.get_card_special_stage_db(specialStageId);
    return row ? { ...boss('special', row, 35009), ticketWhenLeft: CARD_ITEM.specialTicket } : null;
  }
  if (iceLotusStageId) {
    const row = db.get_card_stage_ice_lotus_db(iceLotusStageId);
    return row ? { ...boss('iceLotus', row, 43000), ticketWhenLeft: CARD_ITEM.iceLotusTicket } : null;
  }
  if (sealStageId) {
    const row = db.get_card_stage_seal_db(sealStageId);
    return row ? boss('seal', row, 50001) : null;
  }
  if (winterStageId) {
    const row = db.get_card_stage_winter_db(winterStageId);
    return row ? boss('winter', row, 52000) : null;
  }
  if (newYearStageId) {
    const row = db.get_card_new_year_stage_db(newYearStageId);
    const level = 59000 + newYearStageId;
    return row ? { ...opponent('newYear', row), levels: { opened: level, ended: level } } : null;
  }
  if (stageId) {
    const row = db.get_card_stage_db(stageId);
    if (!row) return null;
    return {
      ...opponent(row.type === CARD_STAGE_TYPE.festival ? 'festival' : 'normal', row),
      ticketWhenLeft: CARD_ITEM.ticket,
      ticketWhenLost: CARD_ITEM.ticket,
      levels: { opened: 39100 + stageId, left: 29100 + stageId, ended: 30001 + stageId },
    };
  }
  if (twoYearsStageId) {
    const row = db.get_card_two_years_stage_db(twoYearsStageId);
    if (!row) return null;
    const { statusId } = row;
    return {
      ...opponent('twoYears', row),
      ticketWhenLost: CARD_ITEM.ticket,
      levels: { opened: statusId, left: statusId, ended: statusId },
    };
  }
  return duel(key.index ?? 0);
}

function opponent(family: StageFamily, row: Readonly<CardOpponent & CardRewards>): FightStage {
  const { id, name, firstCardInfo, secondCardInfo, thirdCardInfo, enemyRoleIdx } = row;
  const { enemyFairyIdx1, enemyFairyIdx2, enemyFairyIdx3 } = row;
  return {
    family,
    id,
    name,
    cards: [firstCardInfo, secondCardInfo, thirdCardInfo],
    character: enemyRoleIdx,
    guardians: [enemyFairyIdx1, enemyFairyIdx2, enemyFairyIdx3],
    rewards: row,
    levels: {},
  };
}
/** Bosses of one difficulty share a level, counted from the first one of their family. */
function boss(family: StageFamily, row: Readonly<CardOpponent & CardRewards & { type: number }>, first: StatisticsId) {
  const level = first + row.type;
  return { ...opponent(family, row), levels: { opened: level, left: level, ended: level } };
}

/** An opponent of the arena. Her face is drawn each time. */
function duel(index: number): FightStage | null {
  const rival = mgrCard.getPvpEnemyDatas()[index];
  const range = rival && db.get_card_pvp_range_db(`${rival.diffficulty}`);
  if (!range) return null;
  return {
    family: 'duel',
    id: index,
    cards: rival.cardData.map(({ cardId, count }): CardInfo => [cardId, count]),
    character: randomOne(range.roleIds) ?? 0,
    rewards: range,
    levels: {},
  };
}
