import { system } from '#system';
import { gl } from '../gl';
import type { Rectangle } from '../math';
import { AlphaFilter, type Filter, Graphics, StencilMask } from '../pixi';
import { ColorFilter } from './ColorFilter';
import { Masking } from './Masking';
import type { Sprite } from './Sprite';

/** Filters are GPU programs: without a canvas there are none. */
const canFilter = system.canvas !== null;

/** A dream in lilac: black becomes #4a3490, and white #fcf6ff. In a plain grey, dolls would look like ghosts. */
const LILAC = [
  ...[178 / 255, 0, 0, 0, 74],
  ...[0, 194 / 255, 0, 0, 52],
  ...[0, 0, 111 / 255, 0, 144],
  ...[0, 0, 0, 1, 0],
];
let fadedLook: ColorFilter | null = null;
let layer: AlphaFilter | null = null;

/** The nodes that are shown as a finished picture. A lost graphics context loses these pictures. */
const stillNodes = new Set<Sprite>();
gl.onRestored(() => {
  for (const { pixi } of stillNodes) pixi.updateCacheTexture();
});

/**
 * Changes the look of a 2D node and everything below it: clipping, masks, colour filters, erasing. A node gets one with
 * the first of these properties; most never do.
 */
export class Effects2D {
  #scrollRect: Rectangle | null = null;
  #clip: { readonly shape: Graphics; readonly effect: StencilMask } | null = null;
  #mask: Sprite | null = null;
  #masking: Masking | null = null;
  #filters: readonly ColorFilter[] = [];
  #gray = false;
  #cacheAsBitmap = false;
  #isStill = false;
  #blendMode: 'normal' | 'destination-out' = 'normal';

  constructor(private readonly node: Sprite) {}

  get scrollRect(): Rectangle | null {
    return this.#scrollRect;
  }
  set scrollRect(rect: Rectangle | null) {
    this.#scrollRect = rect;
    if (!rect) {
      this.#endClip();
      return;
    }
    this.#clip ??= this.#startClip();
    this.#clip.shape.clear().rect(rect.x, rect.y, rect.width, rect.height).fill('#ffffff');
  }
  #startClip() {
    const shape = new Graphics();
    const effect = new StencilMask({ mask: shape });
    this.node.pixi.addChild(shape);
    this.node.pixi.addEffect(effect);
    return { shape, effect };
  }
  #endClip() {
    if (!this.#clip) return;
    this.node.pixi.removeEffect(this.#clip.effect);
    this.#clip.shape.destroy();
    this.#clip = null;
  }

  get mask(): Sprite | null {
    return this.#mask;
  }
  set mask(mask: Sprite | null) {
    if (mask === this.#mask) return;
    this.#masking?.end();
    this.#mask = mask;
    this.#masking = mask && new Masking(this.node, mask);
  }

  get filters(): readonly ColorFilter[] {
    return this.#filters;
  }
  set filters(filters: readonly ColorFilter[]) {
    this.#filters = filters;
    this.#applyFilters();
  }
  get gray(): boolean {
    return this.#gray;
  }
  set gray(gray: boolean) {
    this.#gray = gray;
    this.#applyFilters();
  }
  get cacheAsBitmap(): boolean {
    return this.#cacheAsBitmap;
  }
  set cacheAsBitmap(on: boolean) {
    this.#cacheAsBitmap = on;
    this.#applyFilters();
  }
  get isStill(): boolean {
    return this.#isStill;
  }
  set isStill(isStill: boolean) {
    this.#isStill = isStill;
    if (!canFilter || this.node.destroyed) return;
    if (isStill) stillNodes.add(this.node);
    else stillNodes.delete(this.node);
    const { pixi } = this.node;
    if (isStill && pixi.isCachedAsTexture) pixi.updateCacheTexture();
    else pixi.cacheAsTexture(isStill);
  }
  #applyFilters() {
    if (!canFilter) return;
    const filters: Filter[] = this.#filters.map((filter) => filter.pixi);
    if (this.#gray) {
      fadedLook ??= new ColorFilter().adjustSaturation(-55).add(LILAC);
      filters.push(fadedLook.pixi);
    }
    // Any filter first draws the node as one picture; this one does nothing else.
    if (this.#cacheAsBitmap && filters.length === 0) {
      layer ??= new AlphaFilter({ alpha: 1, resolution: 'inherit', antialias: 'inherit' });
      filters.push(layer);
    }
    this.node.pixi.filters = filters;
  }

  get blendMode(): 'normal' | 'destination-out' {
    return this.#blendMode;
  }
  set blendMode(mode: 'normal' | 'destination-out') {
    this.#blendMode = mode;
    this.node.pixi.blendMode = mode === 'normal' ? 'inherit' : 'erase';
  }

  /** Runs when the node is destroyed. */
  destroy(): void {
    stillNodes.delete(this.node);
    this.mask = null;
    this.scrollRect = null;
  }
}
