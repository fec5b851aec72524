/** Dress-up levels and the pvp ladder; the talks before a level and the anchors of story scenes. */
import { keyed, ordered, twoLevel } from './shapes';
import type { GoalId, ItemId, Order, PartId, RoleId, Scored, Stars, StatisticsId, SwitchId, TalkId } from './types';

/** What a client asks for, and how she answers. */
export interface DressLevelRow extends Scored {
  id: number;
  /** The client. */
  roleId: RoleId;
  title: string;
  /** The parts that the doll wears at the start. If the list is empty, she starts in her current clothes. */
  parts: readonly PartId[];
  /** The chat before the level. */
  talkId?: TalkId;
  /** The reward for passing. */
  itemId?: ItemId;
  itemCount?: number;
  /** The chat after the level, when passed and when not: the client's text, the player's line, the client's reply. */
  sucText: string;
  failText: string;
  sucPlayerText: string;
  failPlayerText: string;
  sucNpcText: string;
  failNpcText: string;
  /** Statistics event: the level has ended, passed or not. */
  statistics?: StatisticsId;
}

/** Commissions on the phone, in the order of play. */
export interface LevelRow extends DressLevelRow {
  /**
   * The level's group. The rows of a group are next to each other, and groups are numbered from 0; the phone plays
   * group 0.
   */
  gid: number;
  /** A goal that starts to count when the game is first started. */
  unlockGoalId?: GoalId;
  switchId?: SwitchId;
  /** The index of an earlier level with the same wish. The file of the tables has its texts only once. */
  repeats?: number;
}
/** The columns that a level shares with the one it repeats. */
export const REPEATED_TEXTS = [
  'title',
  'sucText',
  'failText',
  'sucPlayerText',
  'failPlayerText',
  'sucNpcText',
  'failNpcText',
] as const;

/** Matches of the pvp ladder: nine for each of the ranks 0 to 4. The score is the opponent's. */
export interface PvpRow extends Scored {
  /** The range of the quality of the opponent's parts, both ends included. */
  qualityMin: Stars;
  qualityMax: Stars;
}

/** The reward for every match won, by rank. */
export interface PvpBaseAwardRow {
  items: readonly { readonly itemId: ItemId; readonly count: number }[];
}

/** Parts that the ladder gives for goals. */
export interface PvpPartAwardRow {
  partId: PartId;
  /** The goal that gives the part; its name tells the player what to do. */
  goalId: GoalId;
  order: Order;
  /** The statistics event of this reward, or 0 for none. */
  statistics: StatisticsId | 0;
}

export interface TalkRow {
  id: TalkId;
  /**
   * A line is "role;text"; the role "main" is the player's character, and without ";" it has no speaker. "sound" and
   * "anim" take their id from the next entry, "btn" two buttons "text;command" from the next two.
   */
  cmds: readonly string[];
  /** A present that is passed to the code that started the talk. */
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
  /** The speed of text that types itself, in pixels per second. */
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
