/** A furnished room can give a chip of the fox. */
export const FOX_CHIP = 'pet_dndh_chip';
