import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';

/** The levels by number: nine with a chip, two special ones that an ad opens, and the endless one. */
export const SPECIAL_LEVELS = [10, 11] as const;
export const ENDLESS_LEVEL = 21;

/** Item "peizheng_staves_chip": nine of them free a staff. */
export const STAFF_CHIP = 'peizheng_staves_chip';
export const STAFF_CHIPS = 9;
export const STAFF = STAFFID_NAME_MAP.PZFZ;
