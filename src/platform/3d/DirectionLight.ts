import { Vector3 } from '../math';
import { Sprite3D } from './Sprite3D';

/**
 * Light from far away, along the way it looks. One counts in a scene: the active one made last. Without any, white
 * light falls along the camera's view.
 */
export class DirectionLight extends Sprite3D {
  static #count = 0;
  /** Lights are numbered in the order in which they were made. @internal */
  readonly number: number;
  /** Red, green, blue from 0 to 1; white at first. */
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
