/** Wish cards: a magic back, and five faces. They are side by side in one picture. */
import type { ToneName } from '../../kit/theme/color';
import { modelOf } from '../../models/file/model';
import { sheet, tube } from '../../models/shape/forms';
import { mix } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { build, type Thing } from '../language/things';
import { SceneTree } from '../making/SceneTree';

/**
 * Builds a flat card from two picture sides and a golden edge. Both pictures are cells of one
 * texture: cell 0 is the back, and the number of the card picks the other. The sides and the edge
 * are separate models, joined in one tree.
 */
const HALF = { across: 0.17, up: 0.27 };
/** The back and the faces. */
const CELLS = 6;

function face(cell: number, side: 1 | -1) {
  // The margins keep neighbouring cells out of the picture: cell 3 runs from 3.02 / 6 to 3.98 / 6.
  const picture = (u: number, down: number) => [(cell + mix(0.02, 0.98, u)) / CELLS, mix(0.01, 0.99, down)] as const;
  // Side -1 flips both x and z, which is a half turn about the upright axis, so the picture is not
  // mirrored when seen from behind.
  const at = (u: number, down: number) =>
    v(side * mix(-HALF.across, HALF.across, u), mix(HALF.up, -HALF.up, down), side * 0.004);
  return sheet(at, { columns: 1, rows: 1, picture });
}

/** The card of a key, 1 to 5. It shows its back to the viewer. */
export function card(number: number, tone: ToneName): Thing {
  const material = { type: 'unlit', texture: 'res/texture/seal/cards.png' } as const;
  const corners = [v(-1, 1, 0), v(1, 1, 0), v(1, -1, 0), v(-1, -1, 0)];
  // Each side gives 12 points and stops short of the next corner, with which the following side
  // begins. That makes 48 points without a double, and the tube closes the loop.
  const edge = corners.flatMap((corner, index) => {
    const next = corners[(index + 1) % corners.length]!;
    return Array.from({ length: 12 }, (_, step) =>
      corner
        .clone()
        .lerp(next, step / 12)
        .multiply(v(HALF.across, HALF.up, 1)),
    );
  });
  const tree = new SceneTree();
  tree.model(
    'faces',
    modelOf({
      name: 'card',
      meshes: [{ name: 'card', slots: [face(0, 1), face(number, -1)].map((shape) => ({ shape, material })) }],
    }),
  );
  tree.model(
    'edge',
    build(tone, { height: 1 }, (ramps) => [
      ramps.paint('gold', tube(edge, 0.011, { rings: 97, sides: 5, isClosed: true })),
    ]).model,
  );
  return { model: tree.file, tone, height: 2 * HALF.up, floats: true };
}
