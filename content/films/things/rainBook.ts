/** The four pieces into which the book of rain breaks. Together they are the open book of her staff. */
import { outlineOf } from '../../models/bake/outline';
import { HALVES, pieceOfBook } from '../../models/designs/staves/mistBook';
import { modelOf, type Slot } from '../../models/file/model';
import { LINE } from '../../models/sewing/magicStaff';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { designPicture } from '../../models/wardrobe/designs';
import type { Thing } from '../language/things';

const texture = designPicture('mistBook', 'sky');

/** The pages of a piece, and then the line around them. It faces -y, with its top end at +z. */
export function pieceSlots(index: number): Slot[] {
  const shape = pieceOfBook(HALVES[index]!);
  const material = { type: 'unlit', texture } as const;
  return [
    { shape, material },
    { shape: outlineOf(shape).colour(...LINE), material },
  ];
}

/** A flying piece: 0 and 1 are the top ones, and 0 and 2 those on the left of the screen. */
export function bookPiece(index: number): Thing {
  const slots = pieceSlots(index);
  const upright = ({ x, y, z }: ReturnType<typeof v>) => v(x, z, -y);
  const middle = pieceMiddle(index);
  for (const { shape } of slots) {
    for (const { place, normal } of shape.corners) {
      place.copy(upright(place)).sub(middle);
      normal.copy(upright(normal));
    }
  }
  const whole = Shape.join(...slots.map(({ shape }) => shape));
  const model = modelOf({
    name: 'piece',
    meshes: [{ name: 'piece', slots: [{ shape: whole, material: slots[0]!.material }] }],
  });
  return { model, tone: 'sky', height: 0.1, floats: true };
}
function pieceMiddle(index: number) {
  const [x, y] = HALVES[index]!;
  return v(x * 0.06, y * 0.04, 0);
}
