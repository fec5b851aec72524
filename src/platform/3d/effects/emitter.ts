/** Where particles start. */
import type { EmitterShape } from '../../files3d/format';
import type { Vector3 } from '../../math';
import type { Chance } from './Chance';

/** A random point in the shape, and the direction in which the particle flies from there. */
export function findStart(shape: EmitterShape, chance: Chance, place: Vector3, direction: Vector3) {
  place.setTo(0, 0, 0);
  const angle = chance.next() * 2 * Math.PI;
  if (shape.type === 'box') {
    const [x, y, z] = shape.size;
    place.setTo((chance.next() - 0.5) * x, (chance.next() - 0.5) * y, (chance.next() - 0.5) * z);
    direction.setTo(0, 1, 0);
  } else if (shape.type === 'circle') {
    direction.setTo(Math.cos(angle), Math.sin(angle), 0);
    direction.mul(shape.radius * (shape.onEdge ? 1 : Math.sqrt(chance.next())), place);
  } else {
    const height = chance.next() * 2 - 1;
    const side = Math.sqrt(1 - height * height);
    direction.setTo(Math.cos(angle) * side, height, Math.sin(angle) * side);
  }
}
