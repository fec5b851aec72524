/** Width of the street on which waste is sorted; a quarter of it is one lane. */
export const LAJI_WIDTH = 588;
