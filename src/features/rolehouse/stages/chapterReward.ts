/** What a chapter of the detectives gives when all its stages are solved: a staff, or the parts of a suit. */
import { lotteryPartsOf } from '../../../avatar/parts/outfits';
import type { ItemInfo } from '../../../contracts/shared';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import type { HouseStageId, RoleHouseChapterRow } from '../../../tables/role-house';
import { mgrRoleHouseStage } from './mgrRoleHouseStage';

export function chapterOf(stageId: HouseStageId): Readonly<RoleHouseChapterRow> | undefined {
  return db.get_role_house_chapter_db(mgrRoleHouseStage.getChapterIdByStageId(stageId));
}

function rewardOf({ rewardId, rewardCount = 1, suitId }: Readonly<RoleHouseChapterRow>): ItemInfo[] {
  if (rewardId) return [{ itemId: rewardId, count: rewardCount }];
  const parts = suitId ? lotteryPartsOf(suitId) : [];
  return parts.map((itemId) => ({ itemId, count: 1 }));
}

const isSolved = ({ id }: Readonly<RoleHouseChapterRow>) => mgrRoleHouseStage.isAllStageFinished([id]);
/**
 * Whether the chapter is solved, but the player does not have its reward. Older versions of the game have lost some.
 */
export function isRewardMissing(chapter: Readonly<RoleHouseChapterRow>) {
  return isSolved(chapter) && rewardOf(chapter).some(({ itemId }) => !models.mItem.isOwned(itemId));
}
/** Gives the reward of a solved chapter, and returns it. */
export function takeReward(chapter: Readonly<RoleHouseChapterRow>): ItemInfo[] {
  return isSolved(chapter) ? rewardOf(chapter).map((item) => models.mItem.give(item)) : [];
}

/** The picture of the staff or of the suit. */
export function rewardPictureOf({ rewardId, suitId }: Readonly<RoleHouseChapterRow>) {
  return rewardId ? iconOf(rewardId) : (db.get_suit_db(suitId)?.icon ?? '');
}
