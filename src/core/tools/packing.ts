/** Packs texts and bytes for storage. Saved data must stay readable for years, so the formats must never change. */
import { fromBase64, fromUtf8, gzip, toBase64, toUtf8, unzip, zlib } from '../../platform';
import { Logger } from '../Logger';

/** Writes bytes as a text with one character per byte. */
const toByteText = (bytes: Uint8Array) => Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
const fromByteText = (text: string) => Uint8Array.from(text, (sign) => sign.charCodeAt(0));

/** Packs a text. The result has one character per packed byte. @public For long texts in the record. */
export function compress(text: string) {
  return toByteText(gzip(toUtf8(text)));
}
/** Unpacks the result of `compress`. Returns null if it is broken. @public For long texts in the record. */
export function decompress(data: string | Uint8Array): string | null {
  const bytes = unzip(typeof data === 'string' ? fromByteText(data) : data);
  if (!bytes) Logger.catchError('Tools.decompress', new Error('not packed'));
  return bytes && fromUtf8(bytes);
}

export function compressToBase64(text: string) {
  return toBase64(gzip(toUtf8(text)));
}
/** Unpacks the result of `compressToBase64`. Throws if the text is broken. */
export function decompressFromBase64(text: string) {
  const packed = fromBase64(text);
  const bytes = packed && unzip(packed);
  if (!bytes) throw new Error('Tools.decompressFromBase64: the text is broken');
  return fromUtf8(bytes);
}

/** @public For long lists of numbers in the record. */
export function compressArr(bytes: Uint8Array) {
  return zlib(bytes);
}
/** Unpacks bytes. Returns undefined if they are broken. @public For long lists of numbers in the record. */
export function decompressArr(bytes: Uint8Array): Uint8Array | undefined {
  const plain = unzip(bytes);
  if (!plain) Logger.catchError('Tools.decompressArr', new Error('not packed'));
  return plain ?? undefined;
}
/** Unpacks bytes to a text. Bytes that are not packed are read as they are. */
export function decompressArrToStr(bytes: Uint8Array) {
  const plain = unzip(bytes);
  if (!plain) Logger.log('Tools.decompressArrToStr 解压失败，直接使用');
  return fromUtf8(plain ?? bytes);
}

/**
 * Despite its name this does not write Base64, but one character per byte.
 * @public For files that are sent as text.
 */
export function arrayBufferToBase64(bytes: Uint8Array) {
  return toByteText(bytes);
}
