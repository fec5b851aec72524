/**
 * A time zone in which it is about noon now. The game's day is the player's own, and much renews with it: a run there
 * never meets midnight by chance.
 */
export function zoneAtNoon(): string {
  const ahead = 12 - new Date().getUTCHours();
  // These names count the other way round: "Etc/GMT-5" is five hours ahead.
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
}
