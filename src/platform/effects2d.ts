/** What changes the look of a 2D node with all below it: clipping, masks, colour filters, erasing. */
import { system } from '#system';
import { ColorFilter } from './colorFilter';
import { solidDrawings } from './drawing';
import type { Rectangle } from './math';
import type { Sprite } from './node2d';
import { AlphaFilter, AlphaMask, Container, type Filter, Graphics, Matrix, StencilMask } from './pixi';

/** Filters are programs of the GPU: without a canvas there are none. */
const canFilter = system.canvas !== null;

let greyLook: ColorFilter | null = null;
let layer: AlphaFilter | null = null;

/** A node gets one with the first of these properties; most never do. */
export class Effects2D {
  private _scrollRect: Rectangle | null = null;
  private clip: { readonly shape: Graphics; readonly effect: StencilMask } | null = null;
  private _mask: Sprite | null = null;
  private masking: Masking | null = null;
  private _filters: readonly ColorFilter[] = [];
  private _gray = false;
  private _cacheAsBitmap = false;
  private _blendMode: 'normal' | 'destination-out' = 'normal';

  constructor(private readonly node: Sprite) {}

  get scrollRect(): Rectangle | null {
    return this._scrollRect;
  }
  set scrollRect(rect: Rectangle | null) {
    this._scrollRect = rect;
    const { pixi } = this.node;
    if (!rect) {
      if (!this.clip) return;
      pixi.removeEffect(this.clip.effect);
      this.clip.shape.destroy();
      this.clip = null;
      return;
    }
    if (!this.clip) {
      const shape = new Graphics();
      pixi.addChild(shape);
      this.clip = { shape, effect: new StencilMask({ mask: shape }) };
      pixi.addEffect(this.clip.effect);
    }
    this.clip.shape.clear().rect(rect.x, rect.y, rect.width, rect.height).fill('#ffffff');
  }

  get mask(): Sprite | null {
    return this._mask;
  }
  set mask(mask: Sprite | null) {
    if (mask === this._mask) return;
    this.masking?.end();
    this._mask = mask;
    this.masking = mask && new Masking(this.node, mask);
  }

  get filters(): readonly ColorFilter[] {
    return this._filters;
  }
  set filters(filters: readonly ColorFilter[]) {
    this._filters = filters;
    this.applyFilters();
  }
  get gray(): boolean {
    return this._gray;
  }
  set gray(gray: boolean) {
    this._gray = gray;
    this.applyFilters();
  }
  get cacheAsBitmap(): boolean {
    return this._cacheAsBitmap;
  }
  set cacheAsBitmap(on: boolean) {
    this._cacheAsBitmap = on;
    this.applyFilters();
  }
  private applyFilters() {
    if (!canFilter) return;
    const filters: Filter[] = this._filters.map((filter) => filter.pixi);
    if (this._gray) {
      greyLook ??= new ColorFilter().adjustSaturation(-100);
      filters.push(greyLook.pixi);
    }
    // Any filter draws the node as one picture first; this one does nothing else.
    if (this._cacheAsBitmap && filters.length === 0) {
      layer ??= new AlphaFilter({ alpha: 1, resolution: 'inherit', antialias: 'inherit' });
      filters.push(layer);
    }
    this.node.pixi.filters = filters;
  }

  get blendMode(): 'normal' | 'destination-out' {
    return this._blendMode;
  }
  set blendMode(mode: 'normal' | 'destination-out') {
    this._blendMode = mode;
    this.node.pixi.blendMode = mode === 'normal' ? 'inherit' : 'erase';
  }

  /** With the node. */
  destroy(): void {
    this.mask = null;
    this.scrollRect = null;
  }
}

const matrix = new Matrix();
const above = new Matrix();

/**
 * Shows a node only where its mask has drawn something.
 *
 * PixiJS draws no mask that is hidden, by itself or by a node above it, and fades it with them. So the mask's drawing
 * leaves its place in the tree and hangs in the masked node, in a carrier that keeps it where it was on the screen.
 */
class Masking {
  private readonly carrier = new Container();
  private effect: StencilMask | AlphaMask | null = null;

  constructor(
    private readonly node: Sprite,
    private readonly mask: Sprite,
  ) {
    mask.holdIn(new Container());
    mask.pixi.visible = true;
    this.carrier.addChild(mask.pixi);
    // Called before each drawing in which the node may show.
    this.carrier.onRender = () => this.follow();
    node.pixi.setMask({ channel: 'alpha' });
    node.pixi.addChild(this.carrier);
    this.chooseEffect();
  }

  end() {
    const { node, mask, carrier } = this;
    if (this.effect) node.pixi.removeEffect(this.effect);
    mask.holdIn(null);
    mask.pixi.visible = mask.visible;
    carrier.removeFromParent();
    carrier.destroy();
  }

  private follow() {
    if (this.mask.destroyed) {
      this.node.mask = null;
      return;
    }
    this.chooseEffect();
    this.place();
    let alpha = 1;
    for (let view: Container | null = this.node.pixi; view && !view.renderGroup; view = view.parent)
      alpha *= view.alpha;
    this.carrier.alpha = alpha > 0 ? 1 / alpha : 1;
  }

  /** Shapes cut with the stencil buffer. A picture, or anything half transparent, takes a pass of its own. */
  private chooseEffect() {
    const type = isSolid(this.mask.pixi) ? StencilMask : AlphaMask;
    if (this.effect instanceof type) return;
    if (this.effect) this.node.pixi.removeEffect(this.effect);
    this.effect = new type({ mask: this.carrier });
    this.node.pixi.addEffect(this.effect);
  }

  /** From the space of the mask's parent to that of the masked node. */
  private place() {
    matrix.identity();
    let isInside = !this.mask.parent;
    for (let each = this.mask.parent; each && !isInside; each = each.parent) {
      isInside = each === this.node;
      if (!isInside) matrix.prepend(localMatrix(each));
    }
    if (!isInside) {
      above.identity();
      for (let each: Sprite | null = this.node; each; each = each.parent) above.prepend(localMatrix(each));
      // A node without extent shows nothing, and there is no way back into its space.
      if (above.a * above.d === above.b * above.c) return;
      matrix.prepend(above.invert());
    }
    this.carrier.setFromMatrix(matrix);
  }
}

function localMatrix({ pixi }: Sprite): Matrix {
  pixi.updateLocalTransform();
  return pixi.localTransform;
}

function isSolid(view: Container): boolean {
  if (view.alpha < 1) return false;
  return view.children.length
    ? view.children.every(isSolid)
    : view.constructor === Container || solidDrawings.has(view);
}
