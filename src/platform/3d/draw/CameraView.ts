import { DEGREE, Matrix4x4, Vector3 } from '../../math';
import type { Camera } from '../Camera';

const projection = new Matrix4x4();
const view = new Matrix4x4();

/** How a camera sees the world. Cameras mostly stand still, so this is recalculated only after a change. */
export class CameraView {
  readonly position = new Vector3();
  readonly forward = new Vector3();
  readonly right = new Vector3();
  readonly up = new Vector3();
  /** From the world to -1..1 on each axis, with x and y as on the screen. */
  readonly viewProjection = new Matrix4x4();
  #inverse: Matrix4x4 | null = null;
  /** The settings from which the matrices were calculated. */
  #known = { version: -1, orthographic: false, opening: 0, aspect: 0, near: 0, far: 0 };

  /** The inverse of `viewProjection`. */
  get inverse(): Matrix4x4 {
    this.#inverse ??= this.viewProjection.invert();
    return this.#inverse;
  }

  /** Updates the view to match the camera. */
  follow(camera: Camera, aspect: number): this {
    const { transform, orthographic, nearPlane: near, farPlane: far } = camera;
    const { version } = transform;
    const opening = orthographic ? camera.orthographicVerticalSize : camera.fieldOfView;
    const known = this.#known;
    const isSameLens = known.orthographic === orthographic && known.opening === opening && known.aspect === aspect;
    if (known.version === version && isSameLens && known.near === near && known.far === far) return this;
    this.#known = { version, orthographic, opening, aspect, near, far };

    const m = transform.getView(view).elements;
    transform.getPosition(this.position);
    this.right.setTo(m[0]!, m[4]!, m[8]!);
    this.up.setTo(m[1]!, m[5]!, m[9]!);
    this.forward.setTo(-m[2]!, -m[6]!, -m[10]!);
    this.#project(projection.elements);
    projection.mul(view, this.viewProjection);
    this.#inverse = null;
    return this;
  }
  #project(out: Float32Array) {
    const { orthographic, opening, aspect, near, far } = this.#known;
    const depth = far - near;
    out[5] = orthographic ? 2 / opening : 1 / Math.tan((opening / 2) * DEGREE);
    out[0] = out[5] / aspect;
    out[10] = (orthographic ? -2 : -(far + near)) / depth;
    out[11] = orthographic ? 0 : -1;
    out[14] = (orthographic ? -(far + near) : -2 * far * near) / depth;
    out[15] = orthographic ? 1 : 0;
  }
}
