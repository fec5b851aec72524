/**
 * Samples a curve with the control points x0, y0, x1, y1, ... `order` 2 uses three points, 3 uses four, and so on;
 * `segments` is the number of pieces. Returns a flat list too, including the first and the last point.
 */
export function curvePoints(points: readonly number[], segments: number, order: number): number[] {
  const samples: number[] = [];
  for (let piece = 0; piece <= segments; piece++) {
    const t = piece / segments;
    const row = points.slice(0, 2 * (order + 1));
    for (let left = row.length - 2; left > 0; left -= 2) {
      for (let i = 0; i < left; i++) row[i] = row[i]! + (row[i + 2]! - row[i]!) * t;
    }
    samples.push(...row.slice(0, 2));
  }
  return samples;
}
