import { generateUUID } from '../../core/tools/texts';
import { toBase64 } from '../../platform';

/** Tells this player from all others: 22 letters, digits, "-" and "_". */
export function createRandomUserId() {
  const digits = generateUUID().replaceAll('-', '');
  const pairs = digits.slice(2).match(/../g) ?? [];
  const bytes = Uint8Array.from(pairs, (pair) => Number.parseInt(pair, 16));
  return digits.slice(0, 2) + toBase64(bytes, true);
}
