/** Ads for the deer, and for the character. */
export const CALL_PET_ADV_COUNT = 4;
export const CONTRACT_NINGHENG_ADV_COUNT = 5;
