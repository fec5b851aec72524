/** The four pieces into which the book of rain breaks. Together they are the open book of her staff. */
import { outlineOf } from '../../models/bake/outline';
import { HALVES, pieceOfBook } from '../../models/designs/staves/mistBook';
import type { Slot } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { LINE } from '../../models/sewing/magicStaff';
import { Shape } from '../../models/shape/Shape';
import { designPicture } from '../../models/wardrobe/designs';
import type { Thing } from '../language/things';
import { moved, upright } from './forms';

const texture = designPicture('mistBook', 'sky');

/** The pages of a piece, and then the line around them. It faces -y, with its top end at +z. */
export function pieceSlots(index: number): Slot[] {
  const shape = pieceOfBook(HALVES[index]!);
  const material = { type: 'unlit', texture } as const;
  return [
    { shape, material },
    { shape: outlineOf(shape).color(...LINE), material },
  ];
}

/** A flying piece: 0 and 1 are the top ones, and 0 and 2 those on the left of the screen. */
export function bookPiece(index: number): Thing {
  const slots = pieceSlots(index);
  const [x, y] = HALVES[index]!;
  const whole = moved(upright(Shape.join(...slots.map(({ shape }) => shape))), -0.06 * x, -0.04 * y);
  const model = modelOfShape('piece', 'piece', whole, slots[0]!.material);
  return { model, tone: 'sky', height: 0.1, floats: true };
}
