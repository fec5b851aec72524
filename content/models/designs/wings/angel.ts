/** Feathers in three rows. */
import { path } from '../../../art/svg';
import { Swatches } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fade } from '../../sewing/swatches';
import { beating, bothWings, wingBones } from '../../sewing/wings';
import { sheet } from '../../shape/forms';
import { degrees, mix } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Builds two feathered wings from flat sheets and draws the one picture they share. Each row
 * blends its feathers between a first and a last one, `feather` turns those numbers into two
 * sheets back to back, and `bothWings` receives the joined rows of a single wing. The name
 * `feather` links the picture to the sheets through `cloth`.
 */
const cloth = new Swatches({ feather: [64, 256] });

/** The root of a feather, its direction (0 is up, 90 is outwards), and its size. */
type Feather = [x: number, y: number, turn: number, length: number, width: number];
function feather([x, y, turn, length, width]: Feather, depth: number): Shape {
  const out = Math.sin(degrees(turn));
  const up = Math.cos(degrees(turn));
  // Side 1 and side -1 give two faces 0.0032 apart.
  const at = (side: number) => (u: number, down: number) => {
    // Signed distance from the quill. The profile is about 0.56 of the width at the root, swells,
    // and ends at 0.27, so the tip stays blunt. The sine never goes negative here, which the
    // fractional power needs.
    const half = width * Math.sin(Math.PI * (0.1 + 0.86 * down) ** 0.9) ** 0.6 * (u - 0.5) * 2;
    const far = length * down;
    const bend = 0.16 * length * down * down;
    // Length runs along (out, up) and width along (up, -out), at a right angle to it. The bend
    // grows with the square of `down`, so the root stays in place and a feather of 0.27 drops
    // 0.043 at its tip.
    return v(
      x + out * far + up * half,
      y + up * far - out * half - bend,
      depth - 0.16 * (x + out * far) + side * 0.0016 - 0.012 * (u - 0.5) ** 2,
    );
  };
  // One face is turned, so that the pair looks opposite ways.
  const options = { columns: 3, rows: 6, picture: cloth.on('feather') };
  return Shape.join(sheet(at(1), { ...options, isTurned: true }), sheet(at(-1), { ...options, line: 0 }));
}
/** Feathers that change evenly from the first one to the last. */
const row = (count: number, from: Feather, to: Feather, depth: number) =>
  Array.from({ length: count }, (_, i) =>
    feather(from.map((value, k) => mix(value, to[k]!, i / (count - 1))) as Feather, depth),
  );

export default {
  bones: wingBones,
  animator: beating(3, 9),
  triangles: 2100,
  // The shorter rows lie 0.008 apart in depth, so they overlap the longer ones without sharing a
  // plane. A row needs at least two feathers, because the blend divides by the count less one.
  shapes: () => ({
    cloth: bothWings(
      Shape.join(
        ...row(9, [0.03, 1.05, 172, 0.16, 0.024], [0.2, 1.27, 62, 0.27, 0.03], -0.1),
        ...row(8, [0.03, 1.08, 158, 0.11, 0.022], [0.18, 1.28, 56, 0.17, 0.027], -0.092),
        ...row(6, [0.035, 1.11, 140, 0.07, 0.02], [0.16, 1.285, 50, 0.1, 0.024], -0.084),
      ),
    ),
  }),
  picture: ({ light, main }) =>
    cloth.draw(
      {
        feather:
          fade(256, '#ffffff', '#ffffff', light, main) + path('M32,0 V240', { stroke: '#fff', 'stroke-width': 4 }),
      },
      128,
    ),
} satisfies Design;
