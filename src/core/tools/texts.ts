/** Reads and writes texts: numbers, names, paths, colours. */
import { host, md5, Vector4 } from '../../platform';

/** The whole number at the start of the value's text, or `otherwise` if there is none. */
export function safeParseInt<Default>(value: unknown, otherwise: Default, radix?: number): number | Default {
  const number = Number.parseInt(String(value), radix);
  return Number.isNaN(number) ? otherwise : number;
}
export function safeParseFloat<Default>(value: unknown, otherwise: Default): number | Default {
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? otherwise : number;
}
/** Reads a flag. The texts "0" and "false" also count as false. */
export function safeParseBool(value: unknown) {
  return !!value && !['0', 'false'].includes(String(value).toLowerCase());
}
/** Splits a text into whole numbers. Pieces that are no numbers become null. */
export function splitToNumber(text: string, separator: string): (number | null)[] {
  return text && separator ? text.split(separator).map((piece) => safeParseInt(piece, null)) : [];
}

/** For sorting texts by the codes of their characters, which is the same on every device. */
export function compareTexts(one: string, other: string) {
  if (one === other) return 0;
  return one < other ? -1 : 1;
}

/** The width of a text: a letter counts 1, a Chinese character 2, and so does "^". */
export function utf8Len(text: string) {
  return text.split('').reduce((sum, sign) => sum + (sign === '^' || sign.charCodeAt(0) > 127 ? 2 : 1), 0);
}
/** @public For numbers of a fixed width. */
export function formatNumber(value: number, fill: string, width: number) {
  return `${Math.floor(value)}`.padStart(width, fill);
}

/** The file name of a path, with its extension. */
export function getFileName(path: string) {
  return path.slice(path.lastIndexOf('/') + 1);
}
/** The folder of a path with its last "/", or ";;" if there is no folder. */
export function getPath(path: string) {
  const end = path.lastIndexOf('/');
  return end > 0 ? path.slice(0, end + 1) : ';;';
}

/** @public For requests with a signature. */
export function getMd5(text: string | null | undefined) {
  return md5(text ?? 'null');
}
/** Creates a UUID from the time and random numbers. */
export function generateUUID() {
  let rest = host.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor((rest + 16 * Math.random()) % 16);
    rest = Math.floor(rest / 16);
    return (letter === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
}

/** Clears a bit of a value. @public For flags that share one number. */
export function bitSub(value: number, bit: number) {
  return value & ~bit;
}

/** Writes a colour whose channels run from 0 to 255 as "#rrggbb". */
export function toHexColor({ r, g, b }: { r: number; g: number; b: number }) {
  return `#${[r, g, b].map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
/** Reads "#rrggbb" or "#rrggbbaa", with or without "#", as numbers from 0 to 1. */
export function toLayaColor(text: string) {
  const digits = text.replace(/^#/, '');
  if (digits.length !== 6 && digits.length !== 8) return null;
  const channel = (at: number) => Number.parseInt(digits.slice(at, at + 2) || 'ff', 16) / 255;
  return new Vector4(channel(0), channel(2), channel(4), channel(6));
}
