/** The items of the doll's room. */
export const ROOM_ITEM = {
  /** A spin of the wheel costs one. */
  ticket: 'dress_up_room_lottery_ticket',
  /** The next spin pays twice. */
  double: 'dress_up_room_lottery_double',
  /** Most parts are paid for with these. */
  coin: 'room_part_exchange_energy',
} as const;

/** The fox comes for four of these. */
export const FOX_CHIP = 'pet_dndh_chip';
export const FOX_CHIPS = 4;
