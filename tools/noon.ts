/**
 * A time zone in which it is about noon now. The game's day follows the player's clock, and much is reset with it: with
 * this time zone no test passes midnight by chance.
 */
export function zoneAtNoon(): string {
  const ahead = 12 - new Date().getUTCHours();
  // These names count in the opposite direction: "Etc/GMT-5" is five hours ahead.
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
}
