import { fromBase64, sha256 } from '../../platform';

const EXPONENT = 65537n;
/** These bytes before the digest mark it as SHA-256. */
const SHA256_MARK = '3031300d060960864801650304020105000420';
/** The minimum length of a key in bytes; shorter keys can be broken. */
const SHORTEST_KEY = 256;

const toNumber = (bytes: Uint8Array) => bytes.reduce((number, byte) => (number << 8n) | BigInt(byte), 0n);

function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = 1n;
  for (let left = exponent, square = base; left > 0n; left >>= 1n, square = (square * square) % modulus) {
    if (left & 1n) result = (result * square) % modulus;
  }
  return result;
}

/**
 * Whether the owner of the key has signed the bytes (RSA with SHA-256, PKCS #1). `key` is its modulus; key and
 * signature are in Base64.
 */
export function isSigned(bytes: Uint8Array, signature: string, key: string): boolean {
  const signed = fromBase64(signature);
  const modulus = fromBase64(key);
  if (!signed || !modulus || modulus.length < SHORTEST_KEY || signed.length !== modulus.length) return false;
  const number = toNumber(signed);
  const limit = toNumber(modulus);
  if (number >= limit) return false;
  const end = `00${SHA256_MARK}${sha256(bytes)}`;
  const wanted = `0001${end.padStart(2 * modulus.length - 4, 'f')}`;
  return (
    power(number, EXPONENT, limit)
      .toString(16)
      .padStart(2 * modulus.length, '0') === wanted
  );
}
