/** Cards of the second anniversary: the statistics count who gets them. */
export const twoYearsCards: readonly number[] = [161, 162, 163, 164, 165, 166, 167];
