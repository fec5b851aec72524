/** Runway contests: the duel before judges, the new-year show (3) and the quiz show (4). */
import { keyed } from './shapes';
import type { AnimationId, ContractIdx, Link, NpcId, PartId, Percent, Picture, Point, RoleId, Seconds } from './types';

export type OutfitUnitId = Link<'fashion_show_part_unit_mapping_db'>;

/** A duel in five rounds: three outfits each, the best of them, and the score of each. */
export interface FashionShowStageRow {
  id: number;
  title: string;
  /** Says the same without words. */
  sign: Picture;
  partIds1: readonly OutfitUnitId[];
  partIds2: readonly OutfitUnitId[];
  partIds3: readonly OutfitUnitId[];
  partIds4: readonly OutfitUnitId[];
  partIds5: readonly OutfitUnitId[];
  bestPartId1: OutfitUnitId;
  bestPartId2: OutfitUnitId;
  bestPartId3: OutfitUnitId;
  bestPartId4: OutfitUnitId;
  bestPartId5: OutfitUnitId;
  scores1: readonly number[];
  scores2: readonly number[];
  scores3: readonly number[];
  scores4: readonly number[];
  scores5: readonly number[];
}

/** Parts that are put on together. */
export interface FashionShowPartUnitMappingRow {
  id: OutfitUnitId;
  partIds: readonly PartId[];
  icon?: Picture;
}

export interface FashionShowConfigRow {
  id: 1;
  /** The judges, three of whom are drawn. */
  npcRoleIds: readonly NpcId[];
  /** The parts that the doll wears on the runway in addition to her own. */
  originPartIds: readonly PartId[];
}

/**
 * How a winner dances with her partner: four variants. The first clip plays once, the second repeats. If a partner has
 * two rows, the later one is used.
 */
export interface FashionShowResultAnimationRow {
  id: number;
  npcId: NpcId;
  roleBodyAnimationId1: readonly AnimationId[];
  roleBodyAnimationId2: readonly AnimationId[];
  npcBodyAnimationId1: readonly AnimationId[];
  npcBodyAnimationId2: readonly AnimationId[];
}

/** The opponents of the new-year show. The table needs at least two rows. */
export interface FashionShow3EnemyRow {
  id: number;
  contractIdx: ContractIdx;
  weight: number;
}

export interface FashionShow3StageRow {
  id: number;
  /** The host of the show. */
  npcId: NpcId;
  /** The character who stands beside the title, and her position. */
  roleId: RoleId;
  posRole?: Point;
  title: string;
  desc: string;
  winRate: Percent;
  /** The parts to choose from; each round needs at least three. */
  partIds1: readonly PartId[];
  partIds2: readonly PartId[];
  partIds3: readonly PartId[];
  partIds4: readonly PartId[];
  partIds5: readonly PartId[];
}

/** The dances of the winner and the host. Three are offered, so at least three of them must not be new. */
export interface FashionShow3AnimRow {
  id: number;
  /** Once new dances have been danced, one of them is always offered. */
  bNew?: boolean;
  iconTexture: Picture;
  avatarAnimId: AnimationId;
  faceAnimId?: AnimationId;
  /** The host's clip, for a man and for a woman. */
  npcNanAnimId: AnimationId;
  npcNvAnimId: AnimationId;
  animTime: Seconds;
}

/** A round of the quiz: guess the theme from the parts. */
export interface FashionShow4StageRow {
  id: number;
  /** The parts that are put on one after the other; there are at least five. */
  showPartIds: readonly PartId[];
  rightTitle: string;
  /** Themes that would be right as well, so they are never among the wrong answers. */
  alsoRightTitles: readonly string[];
  /** The opponent answers 2.5 s later than this. */
  enemyAnswerTime: Seconds;
}

/** Themes for the wrong answers: three for each round, besides the right ones. */
export interface FashionShow4TitleRow {
  id: number;
  title: string;
}

export const fashionShowTables = {
  fashion_show_stage_db: keyed<FashionShowStageRow, number>(),
  fashion_show_part_unit_mapping_db: keyed<FashionShowPartUnitMappingRow, OutfitUnitId>(),
  fashion_show_config_db: keyed<FashionShowConfigRow, 1>(),
  fashion_show_result_animation_db: keyed<FashionShowResultAnimationRow, number>(),
  fashion_show3_enemy_db: keyed<FashionShow3EnemyRow, number>(),
  fashion_show3_stage_db: keyed<FashionShow3StageRow, number>(),
  fashion_show3_anim_db: keyed<FashionShow3AnimRow, number>(),
  fashion_show4_stage_db: keyed<FashionShow4StageRow, number>(),
  fashion_show4_title_db: keyed<FashionShow4TitleRow, number>(),
};
