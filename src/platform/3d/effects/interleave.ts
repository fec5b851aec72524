/** Lists that change in every frame are sent to the GPU in one piece: each piece costs several calls per frame. */
import { type BufferGeometry, type InterleavedBuffer, InterleavedBufferAttribute } from 'three';

/** Lets a shader read all values of a vertex from one list, where they are side by side in this order. */
export function interleave(
  geometry: BufferGeometry,
  numbers: InterleavedBuffer,
  columns: Readonly<Record<string, number>>,
) {
  let offset = 0;
  for (const [name, size] of Object.entries(columns)) {
    geometry.setAttribute(name, new InterleavedBufferAttribute(numbers, size, offset));
    offset += size;
  }
}

/** Sends only this many vertices, from the start of the list. */
export function sendStart(numbers: InterleavedBuffer, count: number) {
  numbers.clearUpdateRanges();
  numbers.addUpdateRange(0, count * numbers.stride);
  numbers.needsUpdate = true;
}
