/** Dress-up levels and the pvp ladder; the talks before a level and the anchors of story scenes. */
import { keyed, ordered, twoLevel } from './shapes';
import type { GoalId, ItemId, Order, PartId, RoleId, Scored, Stars, StatisticsId, SwitchId, TalkId } from './types';

/** What a client asks for, and how she answers. */
export interface DressLevelRow extends Scored {
  id: number;
  /** The client. */
  roleId: RoleId;
  title: string;
  /** The doll starts in these; empty: in what she wears. */
  parts: readonly PartId[];
  /** Chat before the level. */
  talkId?: TalkId;
  /** Reward for passing. */
  itemId?: ItemId;
  itemCount?: number;
  /** Chat after it, when passed and when not: the client's text, the player's line, the client's reply. */
  sucText: string;
  failText: string;
  sucPlayerText: string;
  failPlayerText: string;
  sucNpcText: string;
  failNpcText: string;
  /** Counted at the end, passed or not. */
  statistics?: StatisticsId;
}

/** Commissions on the phone, in the order of play. */
export interface LevelRow extends DressLevelRow {
  /** Group. The rows of a group follow each other, groups count from 0; the phone plays group 0. */
  gid: number;
  /** Taken on when the game is first started. */
  unlockGoalId?: GoalId;
  switchId?: SwitchId;
}

/** Matches of the pvp ladder: nine for each of the ranks 0 to 4. The score is the opponent's. */
export interface PvpRow extends Scored {
  /** Quality of the opponent's parts, both ends included. */
  qualityMin: Stars;
  qualityMax: Stars;
}

/** For every match won, by rank. */
export interface PvpBaseAwardRow {
  items: readonly { readonly itemId: ItemId; readonly count: number }[];
}

/** Parts that the ladder gives for goals. */
export interface PvpPartAwardRow {
  partId: PartId;
  /** Its name tells how the part is earned. */
  goalId: GoalId;
  order: Order;
  /** 0 none. */
  statistics: StatisticsId | 0;
}

export interface TalkRow {
  id: TalkId;
  /**
   * A line is "role;text", the role "main" being the player's character; without ";" it has no speaker. "sound" and
   * "anim" take their id from the next entry, "btn" two buttons "text;command" from the next two.
   */
  cmds: readonly string[];
  /** Handed to whoever started the talk. */
  awardItem?: ItemId;
  itemCount?: number;
}

/** Named places on the stage of a story scene, in its own coordinates. */
export interface CinemaAnchorRow {
  key: string;
  x: number;
  y: number;
}

export interface CinemaModuleConfigRow {
  id: 1;
  /** Of text that types itself: pixels a second. */
  defaultTalkSpeed: number;
}

export const levelTables = {
  level_db: ordered<LevelRow>(),
  spe_level_db: ordered<DressLevelRow>(),
  pet_twd_level_db: keyed<DressLevelRow, number>(),
  candy_box_level_db: keyed<DressLevelRow, number>(),
  pvp_db: twoLevel<PvpRow, number>('idx'),
  pvp_base_award_db: ordered<PvpBaseAwardRow>('idx'),
  pvp_part_award_db: keyed<PvpPartAwardRow, PartId>('partId'),
  talk_db: keyed<TalkRow, TalkId>(),
  cinema_anchor_db: keyed<CinemaAnchorRow>('key'),
  cinema_module_config_db: keyed<CinemaModuleConfigRow, 1>(),
};
