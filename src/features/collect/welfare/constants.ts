/** How many ads the deer costs, and how many the character. */
export const CALL_PET_ADV_COUNT = 4;
export const CONTRACT_NINGHENG_ADV_COUNT = 5;
