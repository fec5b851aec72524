import { Color } from 'three';
import { stage } from '../2d/stage';
import { gl } from '../gl';
import { Ray, Vector3, Vector4, type XY, type XYZ } from '../math';
import type { RenderTexture } from '../pictures/RenderTexture';
import { CameraView } from './draw/CameraView';
import { DrawList, painter } from './draw/painter';
import { Sprite3D } from './Sprite3D';

/**
 * Draws its scene in every frame while it is active and has no `renderTarget`. It also converts between the stage and
 * the 3D world.
 */
export class Camera extends Sprite3D {
  accessor aspectRatio: number;
  /** May be negative for an orthographic camera. */
  accessor nearPlane: number;
  accessor farPlane: number;
  /** The angle from the top of the view to its bottom, in degrees. */
  accessor fieldOfView = 60;
  accessor orthographic = false;
  /** The height of an orthographic view, in world units. */
  accessor orthographicVerticalSize = 10;

  /**
   * What is cleared before drawing. "depth", the default, keeps what is already drawn below; "sky" clears like "color".
   * The first camera of a scene, and every drawing into a target, always get cleared depth.
   */
  accessor clearFlag: 'color' | 'sky' | 'depth' | 'nothing' = 'depth';
  accessor clearColor = new Vector4(0, 0, 0, 1);
  /** One bit for each layer that it draws, `1 << layer`; all by default. */
  accessor cullingMask = -1;
  /** The cameras of a scene draw in rising order. */
  accessor renderingOrder = 0;
  /** Null draws on the canvas. A camera with a target takes its size, and draws only through `render`. */
  accessor renderTarget: RenderTexture | null = null;
  readonly #lastView = new CameraView();

  /** An `aspect` of 0 uses the shape of the canvas or target. */
  constructor(aspect = 0, near = 0.01, far = 100) {
    super();
    this.aspectRatio = aspect;
    this.nearPlane = near;
    this.farPlane = far;
  }

  /** Draws once, now, even while inactive. Frames call this too, so a camera may replace it with its own function. */
  render(): void {
    const { scene, renderTarget } = this;
    if (renderTarget) renderTarget.hasDepth = !renderTarget.isFlat;
    if (!scene || renderTarget?.destroyed || !gl.ready) return;
    const list = new DrawList(this.#view, scene.drawn, this.cullingMask);
    // With nothing to draw, PixiJS may keep the GL state.
    if (!list.surfaces.length && !renderTarget && !this.#wipesColor) return;
    renderTarget?.changed();
    const draw = (isFlipped: boolean) => {
      this.#wipe(!!renderTarget || scene.takeFreshDepth());
      scene.light(this);
      painter.draw(gl.three!, list, isFlipped);
    };
    gl.drawOn(renderTarget?.pixiSource ?? null, draw, renderTarget?.hasDepth);
  }
  get #view(): CameraView {
    const { width, height } = this.#viewport;
    return this.#lastView.follow(this, this.aspectRatio || width / height);
  }
  get #wipesColor(): boolean {
    return this.clearFlag === 'color' || this.clearFlag === 'sky';
  }
  #wipe(needsDepth: boolean) {
    const three = gl.three!;
    if (this.#wipesColor) {
      const { x, y, z, w } = this.clearColor;
      three.setClearColor(new Color(x, y, z), w);
    }
    three.clear(this.#wipesColor, needsDepth || this.clearFlag !== 'nothing', false);
  }

  /** The size of the view, in the pixels that `viewportToRay` uses. */
  get #viewport(): { width: number; height: number } {
    if (this.renderTarget) return this.renderTarget;
    return { width: stage.width * stage.clientScaleX, height: stage.height * stage.clientScaleY };
  }

  /** Converts a point in stage units to the world; only for orthographic cameras. The depth z is kept. */
  screenToOrthographic(point: XYZ, out = new Vector3()): Vector3 {
    const { z } = point;
    const ray = this.viewportToRay({ x: point.x * stage.clientScaleX, y: point.y * stage.clientScaleY });
    const steps = ray.direction.z ? (z - ray.origin.z) / ray.direction.z : 0;
    ray.origin.add(ray.direction.mul(steps), out);
    out.z = z;
    return out;
  }
  /**
   * The ray through a point in canvas pixels (stage units times `stage.clientScaleX` and `Y`), or in the pixels of the
   * target if there is one.
   */
  viewportToRay(point: XY, out = new Ray()): Ray {
    const { width, height } = this.#viewport;
    const back = this.#view.inverse;
    const x = (point.x / width) * 2 - 1;
    const y = 1 - (point.y / height) * 2;
    back.transformCoordinate({ x, y, z: -1 }, out.origin);
    back.transformCoordinate({ x, y, z: 1 }, out.direction).sub(out.origin, out.direction).normalize(out.direction);
    return out;
  }
  /** Converts a world point to the pixels that `viewportToRay` uses. z runs from 0, near, to 1, far. */
  worldToViewport(point: XYZ, out = new Vector3()): Vector3 {
    const { width, height } = this.#viewport;
    const { x, y, z } = this.#view.viewProjection.transformCoordinate(point, out);
    return out.setTo(((x + 1) / 2) * width, ((1 - y) / 2) * height, (z + 1) / 2);
  }

  protected override createTwin(): Sprite3D {
    const { aspectRatio, nearPlane, farPlane, fieldOfView, orthographic, orthographicVerticalSize } = this;
    const { clearFlag, clearColor, cullingMask, renderingOrder } = this;
    return Object.assign(new Camera(aspectRatio, nearPlane, farPlane), {
      fieldOfView,
      orthographic,
      orthographicVerticalSize,
      clearFlag,
      clearColor: clearColor.clone(),
      cullingMask,
      renderingOrder,
    });
  }
}
