import { isBehindBackdrop } from '../2d/backdrops';
import { Sprite } from '../2d/Sprite';
import { gl } from '../gl';
import { host } from '../host/host';
import { guarded, loop } from '../loop';
import { Vector3 } from '../math';
import { RenderContainer, VISIBLE } from '../pixi';
import type { Resource } from '../Resource';
import { Camera } from './Camera';
import { DirectionLight } from './DirectionLight';
import { Drawn } from './draw/painter';
import { drawing } from './draw/program';
import { Sprite3D } from './Sprite3D';

const WHITE = new Vector3(1, 1, 1);

/**
 * A 3D world that stands in the 2D tree like any node and is drawn exactly there: over the nodes before it, under those
 * after it. It always fills the whole canvas, whatever the position, size, alpha or masks of its parents, and never
 * catches the pointer. Do not put it into nodes with filters, `gray`, `cacheAsBitmap` or a picture as mask.
 *
 * Behind an opaque picture that fills the screen it is not drawn, once it has been drawn at least once.
 *
 * It can be removed from its parent and added elsewhere as a whole. Its nodes rest while it is off the stage or not
 * active; `visible` false only hides them.
 */
export class Scene3D extends Sprite {
  static #hasWarned = false;

  /** Holds the 3D nodes. */
  readonly root = new Sprite3D();
  /** Meshes and materials that are destroyed with the scene: those from its file, and those that the game adds. */
  readonly resources: Resource[] = [];

  /** The value of `Sprite3D.changes` when the lists below were collected. */
  #changes = -1;
  /** The same value at the last drawing. */
  #drawnChanges = -1;
  #cameras: Camera[] = [];
  #light: DirectionLight | null = null;
  #drawn: Drawn[] = [];
  #hasFreshDepth = false;

  constructor() {
    super();
    this.root.outerNode = this;
    this.innerNode = this.root;
    this.mouseEnabled = false;
    const view = new RenderContainer(() => this.#draw());
    // PixiJS would skip it below a parent whose alpha is 0.
    Object.defineProperty(view, 'isRenderable', { get: () => view.localDisplayStatus === VISIBLE });
    this.addView(view);
  }

  override destroy(destroyChildren = true): void {
    super.destroy(destroyChildren);
    this.root.destroy();
    for (const resource of this.resources) resource.destroy();
  }

  /** What the active nodes show. @internal */
  get drawn(): readonly Drawn[] {
    this.#refresh();
    return this.#drawn;
  }
  /** Collects what there is to draw, but only if a tree has changed. */
  #refresh() {
    if (this.#changes === Sprite3D.changes) return;
    this.#changes = Sprite3D.changes;
    this.#cameras = [];
    this.#light = null;
    this.#drawn = [];
    this.#collect(this.root);
  }
  #collect(node: Sprite3D) {
    if (!node.active) return;
    if (node instanceof Camera) this.#cameras.push(node);
    if (node instanceof DirectionLight && node.number > (this.#light?.number ?? 0)) this.#light = node;
    for (const part of node.nodeParts) if (part instanceof Drawn) this.#drawn.push(part);
    for (const child of node.children) this.#collect(child);
  }

  /** Whether its nodes are active, on the stage or in a tree that is drawn into a picture. */
  get #isActive(): boolean {
    for (let node: Sprite | null = this; node; node = node.parent) if (!node.active) return false;
    return true;
  }
  /** Draws its cameras at PixiJS's current position in the drawing order. */
  #draw() {
    if (!this.#isActive) return;
    if (gl.isOnLayer) {
      if (!Scene3D.#hasWarned) host.console.warn('A 3D scene below a filter or a mask of pictures is left out.');
      Scene3D.#hasWarned = true;
      return;
    }
    this.#refresh();
    // New things are drawn anyway, so that they are ready on the GPU when the backdrop disappears.
    const isNew = this.#changes !== this.#drawnChanges;
    this.#drawnChanges = this.#changes;
    if (!isNew && gl.isOnCanvas && isBehindBackdrop(this)) return;
    const cameras = this.#cameras.filter((camera) => !camera.renderTarget);
    cameras.sort((a, b) => a.renderingOrder - b.renderingOrder);
    this.#hasFreshDepth = true;
    for (const camera of cameras) guarded(() => camera.render());
    this.#hasFreshDepth = false;
  }
  /** True once for each drawing of the scene: the depth that other scenes left must not hide this one. @internal */
  takeFreshDepth(): boolean {
    const isFirst = this.#hasFreshDepth;
    this.#hasFreshDepth = false;
    return isFirst;
  }

  /** Sets the light for the next drawing: the scene's light, or light in the camera's direction. @internal */
  light(camera: Camera): void {
    this.#refresh();
    const { value } = drawing.u_SunLight;
    (this.#light ?? camera).transform.getForward(value.direction);
    value.color = this.#light?.color ?? WHITE;
    drawing.u_Time.value = loop.time / 1000;
  }
}
