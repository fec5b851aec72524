/** Numbers of the tailor's shop and the nail shop. */

/**
 * Prefixes of the side items in the save record that hold the player's garments, one for the old format and one for the
 * new. The part's id follows.
 */
export const PART_DATA_PREFIX = '__PART_DATA_PREFIX__';
export const PART_DATA_PREFIX_NEW = '__PART_DATA_PREFIX_NEW__';

/** The size of the canvas on which a garment is painted, in pixels. */
export const DIY_QUALITY = 1;
export const DIY_WIDTH = 1500 * DIY_QUALITY;
export const DIY_HEIGHT = 1500 * DIY_QUALITY;

/** This part of a hand stands for the layout of its rings. */
export const RING_SCHEMATIC_PART_ID = 10000001;
/** How many customers come to the nail shop each day without an ad. */
export const FREE_STAGE_COUNT = 10;
/** The ad that draws nail parts, and the suit that they belong to. */
export const NAIL_LOTTERY = { ad: 'manicure_shop_lottery', suit: '1009' } as const;
