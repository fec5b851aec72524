/** Reads what `pack` has written. */
import { fromUtf8, unzip } from '../codecs';
import { unzipFile } from '../files/unzipFile';
import { type List, MARK, type Place } from './pack';

function fromDifferences<Values extends Uint16Array | Uint32Array>(values: Values, columns: number): Values {
  for (let index = columns; index < values.length; index++) values[index]! += values[index - columns]!;
  return values;
}

function readList(bytes: Uint8Array, place: Place): List {
  const { at, count } = place;
  const cut = (size: number) => bytes.slice(at, at + count * size).buffer;
  if (place.kind === 'coarse') {
    const { lowest, step } = place;
    const columns = lowest.length;
    const places = fromDifferences(new Uint16Array(cut(2)), columns);
    // For the long lists of meshes this loop is several times faster than `from` with a function.
    const numbers = new Float32Array(count);
    for (let column = 0; column < columns; column++) {
      const low = lowest[column]!;
      const width = step[column]!;
      for (let index = column; index < count; index += columns) numbers[index] = low + places[index]! * width;
    }
    return numbers;
  }
  if (place.kind === 'float') return new Float32Array(cut(4));
  if (place.kind === 'whole32') return fromDifferences(new Uint32Array(cut(4)), 1);
  return new Uint32Array(fromDifferences(new Uint16Array(cut(2)), 1));
}

export function readWhole(whole: Uint8Array): unknown {
  const headerEnd = 4 + new DataView(whole.buffer, whole.byteOffset).getUint32(0, true);
  const lists = whole.subarray(headerEnd);
  return JSON.parse(fromUtf8(whole.subarray(4, headerEnd)), (_key, value) =>
    value?.$list ? readList(lists, value.$list as Place) : value,
  );
}

const isPacked = (file: Uint8Array) => MARK.every((value, index) => file[index] === value);

/** Returns null for other bytes. */
export function unpack(file: Uint8Array): unknown {
  const whole = isPacked(file) ? unzip(file.subarray(MARK.length)) : null;
  return whole && readWhole(whole);
}
/** Unzips a large file, for `readWhole`, while the game continues. */
export function unzipPacked(file: Uint8Array, done: (whole: Uint8Array | null) => void): void {
  if (isPacked(file)) unzipFile(file.subarray(MARK.length), done);
  else done(null);
}
