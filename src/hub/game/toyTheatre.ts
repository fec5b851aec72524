/** An ad pays for a play in the toy theatre. It may end when the player is elsewhere; then she need not watch another one. */
export const toyTheatre = { isPaid: false };
