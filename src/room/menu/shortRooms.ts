/** The rooms of the special, butterfly and candy-box levels offer only a few tabs, drawn at random. */
import type { PartType } from '../../contracts/rows';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { MAKEUP_TYPES } from '../../data/constants/makeupTypes';
import { PART_TYPE } from '../../data/constants/PART_TYPE';

export const SHORT_ROOMS: readonly RoomType[] = [ROOM_TYPE.special, ROOM_TYPE.butterfly, ROOM_TYPE.candyBox];
/** How many tabs are drawn, and from which part types. */
export const SHORT_COUNT = 3;
export const SHORT_TYPES: readonly PartType[] = [
  ...MAKEUP_TYPES,
  PART_TYPE.sticker,
  PART_TYPE.headdress,
  PART_TYPE.necklace,
  PART_TYPE.gloves,
  PART_TYPE.wings,
  PART_TYPE.shoes,
];
