/** Packs plain data with long lists of numbers into few bytes: a JSON header, then the lists. */
import { toUtf8, zlib } from '../codecs';

/** The mark at the start of every file, with the version of the format. */
export const MARK = toUtf8('3D01');

export type List = Float32Array | Uint32Array;

/** Numbers that may be rounded to 65,536 steps between the smallest and the largest value of each column. */
export class Coarse {
  constructor(
    readonly numbers: Float32Array,
    readonly columns: number,
  ) {}
}

/** Where a list is among the bytes, and how it is stored. */
export type Place =
  | { readonly kind: 'float' | 'whole32' | 'whole16'; readonly at: number; readonly count: number }
  | {
      readonly kind: 'coarse';
      readonly at: number;
      readonly count: number;
      readonly lowest: readonly number[];
      readonly step: readonly number[];
    };

const STEPS = 65535;

/** Stores the differences between neighbours. They are small, and so pack better than the values. */
function toDifferences<Values extends Uint16Array | Uint32Array>(values: Values, columns: number): Values {
  for (let index = values.length - 1; index >= columns; index--) values[index]! -= values[index - columns]!;
  return values;
}

class Writer {
  readonly chunks: Uint8Array[] = [];
  private length = 0;

  private put(list: Float32Array | Uint32Array | Uint16Array): { at: number; count: number } {
    const at = this.length;
    this.chunks.push(new Uint8Array(list.buffer, list.byteOffset, list.byteLength));
    this.length += list.byteLength;
    return { at, count: list.length };
  }
  add(list: List | Coarse): Place {
    if (list instanceof Coarse) return this.addCoarse(list);
    if (list instanceof Float32Array) return { kind: 'float', ...this.put(list) };
    const isShort = list.every((value) => value <= STEPS);
    return isShort
      ? { kind: 'whole16', ...this.put(toDifferences(Uint16Array.from(list), 1)) }
      : { kind: 'whole32', ...this.put(toDifferences(Uint32Array.from(list), 1)) };
  }
  private addCoarse({ numbers, columns }: Coarse): Place {
    const lowest = Array<number>(columns).fill(Infinity);
    const highest = Array<number>(columns).fill(-Infinity);
    for (const [index, value] of numbers.entries()) {
      const column = index % columns;
      lowest[column] = Math.min(lowest[column]!, value);
      highest[column] = Math.max(highest[column]!, value);
    }
    const step = lowest.map((low, column) => (highest[column]! - low) / STEPS || 1);
    const places = Uint16Array.from(numbers, (value, index) =>
      Math.round((value - lowest[index % columns]!) / step[index % columns]!),
    );
    return { kind: 'coarse', ...this.put(toDifferences(places, columns)), lowest, step };
  }
}

function join(parts: readonly Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

export function pack(data: unknown): Uint8Array {
  const writer = new Writer();
  const isList = (value: unknown) =>
    value instanceof Float32Array || value instanceof Uint32Array || value instanceof Coarse;
  const header = toUtf8(JSON.stringify(data, (_key, value) => (isList(value) ? { $list: writer.add(value) } : value)));
  const headerLength = new Uint8Array(Uint32Array.of(header.length).buffer);
  return join([MARK, zlib(join([headerLength, header, ...writer.chunks]))]);
}
