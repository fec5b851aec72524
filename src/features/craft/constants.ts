/** Numbers of the tailor's and the nail shop. */

/** Side items of the save record that hold the player's garments, in the old and in the new form, by part. */
export const PART_DATA_PREFIX = '__PART_DATA_PREFIX__';
export const PART_DATA_PREFIX_NEW = '__PART_DATA_PREFIX_NEW__';

/** Side of the canvas on which a garment is painted, in pixels. */
export const DIY_QUALITY = 1;
export const DIY_WIDTH = 1500 * DIY_QUALITY;
export const DIY_HEIGHT = 1500 * DIY_QUALITY;

/** Among the parts of a hand this one stands for the layout of its rings. */
export const RING_SCHEMATIC_PART_ID = 10000001;
/** How many customers come to the nail shop by themselves each day. */
export const FREE_STAGE_COUNT = 10;
/** The ad that draws parts, and the only nail suit to which they belong. */
export const NAIL_LOTTERY = { ad: 'manicure_shop_lottery', suit: '1009' } as const;
