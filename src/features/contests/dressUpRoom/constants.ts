/** The items of the doll's room. */
export const ROOM_ITEM = {
  /** A spin of the wheel costs one ticket. */
  ticket: 'dress_up_room_lottery_ticket',
  /** Doubles the prize of the next spin. */
  double: 'dress_up_room_lottery_double',
  /** The price of most parts. */
  coin: 'room_part_exchange_energy',
} as const;

/** A furnished room can give a chip of the fox. */
export const FOX_CHIP = 'pet_dndh_chip';
