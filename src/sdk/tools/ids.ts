/** Random ids of players and orders. */
import { Mathf } from '../../core/tools/Mathf';
import { generateUUID } from '../../core/tools/texts';
import { fromBase64, host, toBase64 } from '../../platform';

export const COMPRESSED_UUID_LENGTH = 22;
/** A compressed UUID starts with this many of its hexadecimal digits unchanged. */
export const PLAIN_UUID_DIGITS = 2;

/** These characters are not easily confused with each other. */
const READABLE_SIGNS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz123456789';
const USUAL_LENGTH = 32;
const ORDER_SIGNS = 7;

/** Shortens a UUID to 22 letters, digits, "-" and "_". */
export function compressUuid(uuid: string) {
  const digits = uuid.replaceAll('-', '');
  const pairs = digits.slice(PLAIN_UUID_DIGITS).match(/../g) ?? [];
  const bytes = Uint8Array.from(pairs, (pair) => Number.parseInt(pair, 16));
  return digits.slice(0, PLAIN_UUID_DIGITS) + toBase64(bytes, true);
}

/** Reverses `compressUuid`. Any other text is returned unchanged. @public For the modules of channels. */
export function decompressUuid(text: string) {
  const bytes = text.length >= COMPRESSED_UUID_LENGTH && fromBase64(text.slice(PLAIN_UUID_DIGITS));
  if (!bytes) return text;
  const pairs = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0'));
  const digits = text.slice(0, PLAIN_UUID_DIGITS) + pairs.join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

export function createRandomUserId() {
  return compressUuid(generateUUID());
}

export function createRandomString(length?: number) {
  const drawSign = () => READABLE_SIGNS[Mathf.random(0, READABLE_SIGNS.length - 1)];
  return Array.from({ length: length || USUAL_LENGTH }, drawSign).join('');
}

/** @public For the modules of channels. */
export function createRandomOrderId() {
  return `${host.now()}${createRandomString(ORDER_SIGNS)}`;
}
