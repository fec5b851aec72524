/**
 * The contract indexes of characters whose dress reaches the floor. A raised foot would come through it. They are
 * listed here, so that films need not load the whole wardrobe.
 */
export const GOWNED: readonly number[] = [2, 5, 9, 10, 11, 13, 15, 22, 23, 25, 26, 27, 30, 31, 34, 102];
