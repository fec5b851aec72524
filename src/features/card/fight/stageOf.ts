/** The stages that a fight can belong to. Every family has its own opponents, tickets, rewards and statistics. */
import type { PanelContexts } from '../../../contracts/panels';
import type { CardInfo, ContractIdx, ItemId, StatisticsId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import {
  CARD_STAGE_TYPE,
  type CardOpponent,
  type CardStageRow,
  type CardTwoYearsStageRow,
} from '../../../tables/card-stages';
import type { CardRewards } from '../../../tables/cards';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';
import type { ArenaOpponent } from '../saved';

/**
 * Statistics levels. For a boss, the difficulty is added to the level of the family; for all others, the id of the
 * stage. The last three are those of the normal path and of the festival's.
 */
export const FIRST_LEVEL = {
  special: 35009,
  iceLotus: 43000,
  seal: 50001,
  winter: 52000,
  newYear: 59000,
  preview: 39100,
  left: 29100,
  fight: 30001,
};

/** Names a stage by one of its fields. */
export type StageKey = PanelContexts['PanelCardStagePreview'];

export type StageFamily =
  'special' | 'iceLotus' | 'seal' | 'winter' | 'newYear' | 'normal' | 'festival' | 'twoYears' | 'duel';

export interface FightStage {
  readonly family: StageFamily;
  /** The id of the stage's row. For a duel, the opponent's place in the arena; -1 if she is no longer there. */
  readonly id: number;
  readonly rival?: ArenaOpponent;
  /** Duels have no name. */
  readonly name?: string;
  readonly cards: readonly CardInfo[];
  readonly character: ContractIdx;
  /** The guardians who appear beside the opponent's cards. A duel draws them. */
  readonly guardians?: readonly ContractIdx[];
  readonly rewards: CardRewards;
  /** The ticket that is returned when the player leaves before the fight, and when she loses it. */
  readonly ticketWhenLeft?: ItemId;
  readonly ticketWhenLost?: ItemId;
  /** Statistics levels: the preview opens, the player leaves it, the fight ends. */
  readonly levels: { readonly opened?: StatisticsId; readonly left?: StatisticsId; readonly ended?: StatisticsId };
}

/** Finds the stage that a panel was opened for, or null if the tables no longer have it. */
export function stageOf(key: StageKey): FightStage | null {
  const { specialStageId, iceLotusStageId, sealStageId, winterStageId, newYearStageId, stageId, twoYearsStageId } = key;
  if (specialStageId) return boss('special', db.get_card_special_stage_db(specialStageId), CARD_ITEM.specialTicket);
  if (iceLotusStageId) {
    return boss('iceLotus', db.get_card_stage_ice_lotus_db(iceLotusStageId), CARD_ITEM.iceLotusTicket);
  }
  if (sealStageId) return boss('seal', db.get_card_stage_seal_db(sealStageId));
  if (winterStageId) return boss('winter', db.get_card_stage_winter_db(winterStageId));
  if (newYearStageId) return newYearStage(db.get_card_new_year_stage_db(newYearStageId));
  if (stageId) return pathStage(db.get_card_stage_db(stageId));
  if (twoYearsStageId) return twoYearsStage(db.get_card_two_years_stage_db(twoYearsStageId));
  return duel(key.rival ?? mgrCard.getPvpEnemyDatas()[key.index ?? 0]);
}

type Opponent = Readonly<CardOpponent & CardRewards>;
function opponent(family: StageFamily, row: Opponent): FightStage {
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
/** Bosses of the same difficulty share a level, counted from the first one of their family. */
function boss(
  family: 'special' | 'iceLotus' | 'seal' | 'winter',
  row: (Opponent & { readonly type: number }) | undefined,
  ticketWhenLeft?: ItemId,
): FightStage | null {
  if (!row) return null;
  const level = FIRST_LEVEL[family] + row.type;
  return { ...opponent(family, row), ticketWhenLeft, levels: { opened: level, left: level, ended: level } };
}
function newYearStage(row: Opponent | undefined): FightStage | null {
  if (!row) return null;
  const level = FIRST_LEVEL.newYear + row.id;
  return { ...opponent('newYear', row), levels: { opened: level, ended: level } };
}
function pathStage(row: Readonly<CardStageRow> | undefined): FightStage | null {
  if (!row) return null;
  const { preview, left, fight } = FIRST_LEVEL;
  return {
    ...opponent(row.type === CARD_STAGE_TYPE.festival ? 'festival' : 'normal', row),
    ticketWhenLeft: CARD_ITEM.ticket,
    ticketWhenLost: CARD_ITEM.ticket,
    levels: { opened: preview + row.id, left: left + row.id, ended: fight + row.id },
  };
}
function twoYearsStage(row: Readonly<CardTwoYearsStageRow> | undefined): FightStage | null {
  if (!row) return null;
  const { statusId } = row;
  return {
    ...opponent('twoYears', row),
    ticketWhenLeft: CARD_ITEM.ticket,
    ticketWhenLost: CARD_ITEM.ticket,
    levels: { opened: statusId, left: statusId, ended: statusId },
  };
}

/** An opponent of the arena. Her face is drawn at random each time. */
function duel(rival: ArenaOpponent | undefined): FightStage | null {
  const range = rival && db.get_card_pvp_range_db(rival.diffficulty);
  if (!range) return null;
  return {
    family: 'duel',
    id: mgrCard.getPvpEnemyDatas().indexOf(rival),
    rival,
    cards: rival.cardData.map(({ cardId, count }): CardInfo => [cardId, count]),
    character: randomOne(range.roleIds) ?? 0,
    rewards: range,
    levels: {},
  };
}
