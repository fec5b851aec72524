/** Lists that change in every frame go to the GPU in one piece: each piece costs a frame several calls. */
import { type BufferGeometry, type InterleavedBuffer, InterleavedBufferAttribute } from 'three';

/** Lets a shader read all its values of a corner from one list, where they lie side by side in this order. */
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

/** Sends the first this many corners anew. */
export function sendStart(numbers: InterleavedBuffer, count: number) {
  numbers.clearUpdateRanges();
  numbers.addUpdateRange(0, count * numbers.stride);
  numbers.needsUpdate = true;
}
