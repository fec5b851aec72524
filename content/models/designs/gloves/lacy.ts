/** Short gloves without fingers and a frill at the wrist. */
import { ARM } from '../../doll/bones';
import { aroundArm, forHands, glove } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { sheet, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { towards } from '../../shape/vectors';

export default forHands(async () => {
  const ring = aroundArm(0.298, 0.004, 24);
  const middle = ring[0]!.clone().lerp(ring[12]!, 0.5);
  const frill = (u: number, down: number) => {
    const i = Math.round(u * 24) % 24;
    const out = towards(middle, ring[i]!);
    return ring[i]!.clone()
      .addScaledVector(out, 0.013 * down + (i % 2 ? 0.003 : 0) * down)
      .addScaledVector(ARM, -0.02 * down);
  };
  return {
    cloth: Shape.join(
      await glove(0.296, stuff.on('feltLight'), { to: 0.356, triangles: 900 }),
      tube(ring, 0.0026, { isClosed: true, rings: 25, sides: 5, picture: stuff.on('silkDeep') }),
    ),
    frill: sheet(frill, { columns: 24, rows: 3, picture: stuff.on('lace'), repeats: 4 }),
  };
});
