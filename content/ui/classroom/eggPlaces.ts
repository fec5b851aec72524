/** Where the eggs are on the ledge of the blackboard: their middles, from the left end of its picture. */
export const EGG_PLACES = [85, 235, 385];
