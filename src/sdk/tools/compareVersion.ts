/**
 * Returns 1 if the first of two versions such as "1.10.2" is the later one, -1 if the second is, and otherwise 0.
 * @public For the modules of channels.
 */
export function compareVersion(one: string, other: string): number {
  const oneParts = one.split('.');
  const otherParts = other.split('.');
  for (let place = 0; place < Math.max(oneParts.length, otherParts.length); place++) {
    const difference = Number.parseInt(oneParts[place] ?? '0', 10) - Number.parseInt(otherParts[place] ?? '0', 10);
    // Parts that are not numbers count as equal.
    if (difference) return Math.sign(difference);
  }
  return 0;
}
