/** Cards of the second anniversary: the statistics count who gets them. */
export const twoYearsCards: readonly number[] = [161, 162, 163, 164, 165, 166, 167];

/** While `b_version_open` holds this edition, packs, festival cards and the hot path are those of the new year. */
export const NEW_YEAR_EDITION = 4;

/** The items that the card game takes and gives. */
export const CARD_ITEM = {
  /** A ticket for the stages of the normal, the festival and the anniversary's path. */
  ticket: '1007',
  specialTicket: '1008',
  iceLotusTicket: '1009',
  diamond: '1000',
  /** Packs and stages drop it; this many of them open the festival rewards. */
  festivalItem: 'festival_drop_item',
  /** What the reward cards of the special and of the ice lotus stages cost. */
  specialChip: 'cp_card_chip',
  iceLotusChip: 'tgr_card_chip',
} as const;

/** The pack whose first two openings are the same for everybody, and which is given for an ad. */
export const FIRST_PACK = 2;
