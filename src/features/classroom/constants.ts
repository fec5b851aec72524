/** Codes and numbers of the classroom. */
import type { ClassRoleId, QuestId } from '../../contracts/rows';

/** What a student is doing. */
export const CLASS_ROLE_STATE = { LOCKED: 0, FREE: 1, WAIT: 2, STUDY: 3, STAND: 4 } as const;

export const CLASS_COURSE = {
  PUZZLE: 'puzzle',
  MATCHING: 'matching',
  MATH: 'math',
  CANTEEN: 'canteen',
  MUSIC: 'MUSIC',
} as const;

/** Seconds until a new student arrives, and between two offers of one. */
export const STUDENT_READY_TIME = 300;
export const alertClassRoomRoleCd = 60;

/** The highest rank that a student can earn. */
export const MAX_LEVEL = 4;
/** Places in the room, and in the corridor. */
export const CLASS_SEAT_COUNT = 6;
export const CLASS_STAND_COUNT = 3;
/** These two stand beside the class until an ad unlocks them. */
export const BYSTANDERS: readonly [ClassRoleId, ClassRoleId] = [14, 15];

/** The quest that unlocks each student. */
export const ROLE_QUESTID: Readonly<Record<number, QuestId>> = {
  1: '5001',
  3: '5002',
  4: '5003',
  7: '5008',
  9: '5009',
};
