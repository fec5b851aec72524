/** Cards of the second anniversary, which the statistics count separately. */
export const twoYearsCards: readonly number[] = [161, 162, 163, 164, 165, 166, 167];

/** While `b_version_open` has this value, packs, festival cards and the hot path are those of the new year. */
export const NEW_YEAR_EDITION = 4;

export const CARD_MUSIC = { hall: 'kp_bj_01', fight: 'kp_bj_02' } as const;

/** The items that the card game takes and gives. */
export const CARD_ITEM = {
  /** A ticket for the stages of the normal, festival and anniversary paths. */
  ticket: '1007',
  specialTicket: '1008',
  iceLotusTicket: '1009',
  /** Packs and stages drop these; this many of them open the festival rewards. */
  festivalItem: 'festival_drop_item',
  /** The price of the reward cards of the special stages, and of the ice lotus stages. */
  specialChip: 'cp_card_chip',
  iceLotusChip: 'tgr_card_chip',
} as const;

/** The first two openings of this pack are the same for everybody. It is also the one that an ad gives. */
export const FIRST_PACK = 2;
