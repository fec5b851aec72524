/** Lists that change in every frame are sent to the GPU in one piece: each piece costs several calls per frame. */
import { type BufferGeometry, DynamicDrawUsage, type InterleavedBuffer, InterleavedBufferAttribute } from 'three';
import { Surface } from '../draw/painter';
import type { Material } from '../material';

/**
 * A surface whose shader reads all values of a vertex from one list, where they are side by side in the order of
 * `columns`.
 */
export function interleaved(
  geometry: BufferGeometry,
  numbers: InterleavedBuffer,
  columns: Readonly<Record<string, number>>,
  material: Material,
): Surface {
  let offset = 0;
  for (const [name, size] of Object.entries(columns)) {
    geometry.setAttribute(name, new InterleavedBufferAttribute(numbers, size, offset));
    offset += size;
  }
  numbers.setUsage(DynamicDrawUsage);
  const surface = new Surface(geometry);
  surface.three.frustumCulled = false;
  surface.material = material;
  return surface;
}

/** Sends only this many vertices, from the start of the list. */
export function sendStart(numbers: InterleavedBuffer, count: number) {
  numbers.clearUpdateRanges();
  numbers.addUpdateRange(0, count * numbers.stride);
  numbers.needsUpdate = true;
}
