/** The wheel of furniture coins is a box with round corners; prizes and lights are spread evenly along its edge. */
export const WHEEL = { width: 552, height: 760 };

interface Track {
  readonly halfWidth: number;
  readonly halfHeight: number;
  readonly corner: number;
}

/**
 * The place after this fraction of the way around, clockwise from the middle of the top edge. 0, 0 is the wheel's
 * middle.
 */
export function placeOn({ halfWidth, halfHeight, corner }: Track, share: number) {
  const flat = halfWidth - corner;
  const upright = halfHeight - corner;
  /** A corner about its own middle. */
  const bend = (x: number, y: number, from: number) => ({
    length: (Math.PI / 2) * corner,
    at: (way: number) => ({
      x: x + corner * Math.sin(from + way / corner),
      y: y - corner * Math.cos(from + way / corner),
    }),
  });
  const sides = [
    { length: flat, at: (way: number) => ({ x: way, y: -halfHeight }) },
    bend(flat, -upright, 0),
    { length: 2 * upright, at: (way: number) => ({ x: halfWidth, y: -upright + way }) },
    bend(flat, upright, Math.PI / 2),
    { length: 2 * flat, at: (way: number) => ({ x: flat - way, y: halfHeight }) },
    bend(-flat, upright, Math.PI),
    { length: 2 * upright, at: (way: number) => ({ x: -halfWidth, y: upright - way }) },
    bend(-flat, -upright, 1.5 * Math.PI),
    { length: flat, at: (way: number) => ({ x: -flat + way, y: -halfHeight }) },
  ];
  let way = share * sides.reduce((sum, { length }) => sum + length, 0);
  for (const side of sides) {
    if (way <= side.length) return side.at(way);
    way -= side.length;
  }
  // Rounding leaves a tiny rest at the end of the last side.
  return { x: 0, y: -halfHeight };
}
