import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../../contracts/shared';
import { models } from '../../../data/models/models';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { HOMEWORK_RATING } from '../../../tables/classroom';
import { mgrClassRoom } from '../mgrClassRoom';
import type { Course } from './courses';
import { seatedStudent } from './seatedStudent';

/** What the result of a student's homework shows. It has already been counted. */
export interface Marked {
  readonly seatIdx: number;
  /** The points of each row, from 0 to 100. */
  readonly points: readonly number[];
  readonly pay: readonly ItemInfo[];
}

/** The score for these rows. */
export const scoreOf = (points: readonly number[]) =>
  Math.ceil(points.reduce((sum, each) => sum + each, 0) / points.length);

const REWARD = { drop: '30', reason: ITEM_REASON.classroom } as const;

/** Books what the marked homework costs and earns, before any screen shows it. Returns what the player is paid. */
export function endHomework({ hasHonours, chip }: Course, seatIdx: number, rating: number): readonly ItemInfo[] {
  const pay = models.mItem.giveAll(models.mDrop.makeDrop(REWARD.drop), REWARD.reason);
  const student = seatedStudent(seatIdx);
  if (student && hasHonours && rating === HOMEWORK_RATING.praise) mgrClassRoom.addRoleFlowerCount(student.roleId);
  mgrClassRoom.finishCourse();
  if (chip !== undefined) noteChipOffer(chip);
  return pay;
}
