/** What the screens of the star signs share. */
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';

/** The statistics stage that lasts from the book to the end of the show. */
export const STAGE = 20841;
/** The character whose chips the signs give. */
export const CHIP_GIVER = ROLEIDX_NAME_MAP.PZ;
/** The suit that the signs give when the player has all chips. */
export const SUIT = SUITID_NAME_MAP.GLGZ;
