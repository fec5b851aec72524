/** Many texts in one file: a line with their lengths in bytes, then the texts. Each is read when it is needed. */
import { fromUtf8, toUtf8 } from '../codecs';

const LINE_END = 10;

export function joinTexts(texts: Readonly<Record<string, string>>): Uint8Array {
  const lengths = Object.entries(texts).map(([name, text]) => [name, toUtf8(text).length]);
  return toUtf8([JSON.stringify(Object.fromEntries(lengths)), '\n', ...Object.values(texts)].join(''));
}

/** The bytes of each text by its name. */
export function splitTexts(file: Uint8Array): Map<string, Uint8Array> {
  const lineEnd = file.indexOf(LINE_END);
  const lengths: Record<string, number> = JSON.parse(fromUtf8(file.subarray(0, lineEnd)));
  const texts = new Map<string, Uint8Array>();
  let start = lineEnd + 1;
  for (const [name, length] of Object.entries(lengths)) {
    texts.set(name, file.subarray(start, start + length));
    start += length;
  }
  return texts;
}
