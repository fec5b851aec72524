import { Vector3 } from '../math';
import { Sprite3D } from './Sprite3D';

/**
 * Light from far away, in the direction in which the node looks. A scene uses only one: the active one created last.
 * Without any, white light shines in the camera's direction.
 */
export class DirectionLight extends Sprite3D {
  static #count = 0;
  /** Lights are numbered in the order of their creation. @internal */
  readonly number: number;
  /** Red, green, blue from 0 to 1; white by default. */
  accessor color = new Vector3(1, 1, 1);

  constructor() {
    super();
    DirectionLight.#count += 1;
    this.number = DirectionLight.#count;
  }
  protected override createTwin(): Sprite3D {
    return Object.assign(new DirectionLight(), { color: this.color.clone() });
  }
}
