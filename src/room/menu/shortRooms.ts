/** The rooms of the special, butterfly and candy-box levels offer only a few tabs, drawn by chance. */
import type { PartType } from '../../contracts/rows';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';

export const SHORT_ROOMS: readonly RoomType[] = [ROOM_TYPE.special, ROOM_TYPE.butterfly, ROOM_TYPE.candyBox];
/** How many tabs are drawn, and from which types of parts. */
export const SHORT_COUNT = 3;
export const SHORT_TYPES: readonly PartType[] = [0, 1, 2, 3, 4, 5, 6, 7, 10, 11, 13, 14];
