/** Where particles start. */
import type { EmitterShape } from '../../files3d/format';
import { DEGREE, type Vector3 } from '../../math';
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
    const part = (shape.arc ?? 360) / 360;
    direction.setTo(Math.cos(angle * part), Math.sin(angle * part), 0);
    direction.mul(shape.radius * (shape.onEdge ? 1 : Math.sqrt(chance.next())), place);
  } else if (shape.type === 'cone') {
    const distance = Math.sqrt(chance.next());
    const tilt = shape.angle * distance * DEGREE;
    place.setTo(Math.cos(angle) * shape.radius * distance, 0, Math.sin(angle) * shape.radius * distance);
    direction.setTo(Math.cos(angle) * Math.sin(tilt), Math.cos(tilt), Math.sin(angle) * Math.sin(tilt));
  } else {
    const height = chance.next() * 2 - 1;
    const side = Math.sqrt(1 - height * height);
    direction.setTo(Math.cos(angle) * side, height, Math.sin(angle) * side);
    if (shape.type === 'sphere') direction.mul(shape.radius * (shape.onEdge ? 1 : Math.cbrt(chance.next())), place);
  }
}
