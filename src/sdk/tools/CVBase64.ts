import { fromBase64, toBase64 } from '../../platform';

/** The 64 characters of standard Base64, and the one that fills the last group. */
const STANDARD = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';

const TWO_BYTE_LEAD = 0xc0;
const THREE_BYTE_LEAD = 0xe0;
const FOLLOWER = 0x80;
const SIX_BITS = 0x3f;

/**
 * Replaces each character of one alphabet with the one at the same position in the other, and drops all other
 * characters.
 */
function translate(text: string, from: string, to: string) {
  return Array.from(text, (sign) => to[from.indexOf(sign)] ?? '').join('');
}

/** This is UTF-8, except that each half of a surrogate pair gets its own three bytes. */
function toBytes(text: string) {
  const bytes = text.split('').flatMap((sign) => {
    const unit = sign.charCodeAt(0);
    const last = FOLLOWER | (unit & SIX_BITS);
    if (unit < 0x80) return [unit];
    if (unit < 0x800) return [TWO_BYTE_LEAD | (unit >> 6), last];
    return [THREE_BYTE_LEAD | (unit >> 12), FOLLOWER | ((unit >> 6) & SIX_BITS), last];
  });
  return Uint8Array.from(bytes);
}

function fromBytes(bytes: Uint8Array) {
  const reader = bytes.values();
  const follower = () => (reader.next().value ?? 0) & SIX_BITS;
  let text = '';
  for (const lead of reader) {
    if (lead < FOLLOWER) text += String.fromCharCode(lead);
    else if (lead < THREE_BYTE_LEAD) text += String.fromCharCode(((lead & 0x1f) << 6) | follower());
    else text += String.fromCharCode(((lead & 0x0f) << 12) | (follower() << 6) | follower());
  }
  return text;
}

/**
 * Base64 of texts in the format of the SDK's servers, with any alphabet of 65 characters. Line ends become "\n".
 * @public For the modules of channels.
 */
export const CVBase64 = {
  encode(text: string, alphabet = STANDARD): string {
    return translate(toBase64(toBytes(text.replaceAll('\r\n', '\n'))), STANDARD, alphabet);
  },

  /** Returns null if the text is not Base64. */
  decode(text: string, alphabet = STANDARD): string | null {
    const bytes = fromBase64(translate(text, alphabet, STANDARD));
    return bytes && fromBytes(bytes);
  },

  /** Writes "-" for "+" and "*" for "/". Returns null for an empty text. */
  encodeForUrl(text: string, alphabet = STANDARD): string | null {
    return CVBase64.encode(text, alphabet).replaceAll('+', '-').replaceAll('/', '*') || null;
  },

  decodeForUrl(text: string, alphabet = STANDARD): string | null {
    return text ? CVBase64.decode(text.replaceAll('-', '+').replaceAll('*', '/'), alphabet) : null;
  },
};
