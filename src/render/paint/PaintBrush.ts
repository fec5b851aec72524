import type { BrushId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { mgrRes } from '../../core/load/mgrRes';
import {
  type Material,
  type Quad,
  type RenderTexture,
  Sprite3D,
  type Texture,
  Texture2D,
  Vector4,
  type XY,
  type XYZW,
} from '../../platform';
import { createTextureFromData } from '../../ui/helper/pictures';
import { mgrMaterial } from '../materials/mgrMaterial';
import { NormalMaterial } from '../materials/NormalMaterial';
import { PaintMaterial } from '../materials/PaintMaterial';
import { OffScreenRender } from './OffScreenRender';

const FOLDER = 'res/paint/paint_brush/';
/**
 * The id, picture and size of each usual brush: 1 sprays colours, 4 cuts garments, and 5 stamps prints. Older designs
 * were printed with 3, which is so narrow that it left only crumbs of each print.
 */
const USUAL_BRUSHES = [
  [1, `${FOLDER}brush01.png`, 220],
  [3, `${FOLDER}brush01.png`, 100],
  [4, `${FOLDER}brush02.png`, 100],
  [5, `${FOLDER}brush02.png`, 300],
] as const;

const { RENDERMODE_OPAQUE: REPLACES, RENDERMODE_TRANSPARENT_BLEND_ADD: FILLS_UP } = NormalMaterial;

/** How many pixels a hand trembles to both sides. */
const JITTER = 2;
/** The tiling of a picture that is shown once, at its usual place. */
export const UNTILED = new Vector4(1, 1, 0, 0);

interface Tip {
  readonly texture: Texture;
  width: number;
  height: number;
}

/** A picture on a canvas: its place, and the material that draws it. */
interface DrawObject {
  readonly quad: Quad;
  readonly material: Material;
}

/** Paints on canvases, as long as it is in a 3D scene. The paint is there when the call returns. */
export class PaintBrush extends Sprite3D {
  static readonly pictures = [...new Set(USUAL_BRUSHES.map(([, url]) => url))];

  curBrushId: BrushId = 0;
  /** How much a stamp covers; the stamps of a stroke add up to 1 at most. */
  curFlowRate = 1;
  /** The canvas for the stamps. `drawWithPaint` sets it to its own target. */
  paintCavas: RenderTexture | null = null;
  curBrush: Tip | null = null;

  private readonly brushPools = new Map<BrushId, Tip>();
  private drawObjs: readonly DrawObject[] = [];
  private readonly offScreenRender = new OffScreenRender();
  private readonly stamp = Object.assign(new NormalMaterial(), { renderMode: FILLS_UP });
  private readonly copy = Object.assign(new NormalMaterial(), { renderMode: REPLACES });
  private readonly mix = new PaintMaterial();

  constructor() {
    super();
    for (const [id, url, size] of USUAL_BRUSHES) this.setbrush(id, url, size, size);
  }

  /** Whether the usual brushes have loaded. Nothing is stamped before that. */
  get bInitedBrush(): boolean {
    return USUAL_BRUSHES.every(([id]) => this.brushPools.has(id));
  }

  /**
   * Selects a brush, and loads it if it is new. Without a size it keeps the previous one, at first that of its picture.
   */
  setbrush(id: BrushId, url = '', width = 0, height = 0, ready: Done = () => {}) {
    this.curBrushId = id;
    const known = this.brushPools.get(id);
    if (known) {
      known.width = width || known.width;
      known.height = height || known.height;
      this.curBrush = known;
      ready();
    } else if (url) {
      mgrRes.loadTexture2D(url, (texture) => {
        if (!texture || this.destroyed) return;
        texture.lock = true;
        const tip = { texture, width: width || texture.width, height: height || texture.height };
        this.brushPools.set(id, tip);
        // Another brush may have been selected meanwhile.
        if (this.curBrushId === id) this.curBrush = tip;
        ready();
      });
    }
  }

  /** Stamps the brush at a point of the canvas, 0 to 1. Paintings that are saved have no `jitter`. */
  draw(uv: XY, jitter = false) {
    this.drawUvs([uv], jitter);
  }
  drawUvs(uvs: readonly XY[], jitter = false) {
    const { curBrush, paintCavas } = this;
    if (!paintCavas || !curBrush || !this.bInitedBrush || !this.canDraw) return;
    const { texture, width, height } = curBrush;
    const tremble = () => (jitter ? (Math.random() * 2 - 1) * JITTER : 0);
    Object.assign(this.stamp, { albedoTexture: texture, alpha: this.curFlowRate });
    const quads = uvs.map(({ x, y }) => ({
      x: x * paintCavas.width + tremble(),
      y: y * paintCavas.height + tremble(),
      width,
      height,
    }));
    this.offScreenRender.draw(paintCavas, this.stamp, quads);
  }
  /** Keeps pictures for `drawSetedObjects`. */
  setDrawObjs(objects: readonly DrawObject[]) {
    this.drawObjs = objects;
  }
  /** Draws the kept pictures on the current canvas, the later ones over the earlier ones. */
  drawSetedObjects() {
    if (!this.paintCavas || !this.canDraw) return;
    for (const { quad, material } of this.drawObjs) this.offScreenRender.draw(this.paintCavas, material, [quad]);
  }
  private get canDraw() {
    return !this.destroyed && !!this.scene;
  }

  /** Clears a canvas to transparent black. */
  reset(canvas: RenderTexture) {
    canvas.clear();
  }
  resetWidthWhite(canvas: RenderTexture) {
    this.resetWithTexture2d(canvas, Texture2D.white);
  }
  /** Fills a canvas with a picture. */
  resetWithTexture2d(canvas: RenderTexture, texture: Texture) {
    this.copy.albedoTexture = texture;
    this.offScreenRender.draw(canvas, this.copy, [whole(canvas)]);
  }

  /**
   * Lays a paint over a base, as strongly as the mask says, in the chosen channels; the target gets the result. Where a
   * rotated or smaller picture does not reach, the target does not change.
   */
  drawWithPaint(
    target: RenderTexture,
    base: Texture,
    mask: Texture,
    paint: Texture,
    tilingOffset: Vector4,
    red: boolean,
    green: boolean,
    blue: boolean,
    alpha: boolean,
    rotation = 0,
    scale = 1,
  ) {
    this.paintCavas = target;
    if (!this.canDraw) return;
    Object.assign(this.mix, {
      pageBase: base,
      paintMask: mask,
      paintTexture: paint,
      paintTilingOffset: tilingOffset,
      bBlendR: red,
      bBlendG: green,
      bBlendB: blue,
      bBlendA: alpha,
    });
    this.setDrawObjs([{ quad: whole(target, rotation, scale), material: this.mix }]);
    this.drawSetedObjects();
  }

  // The next two use the channels that are exactly 1 in a colour. The scratch canvas gets a copy of the canvas.

  /** Sets the chosen channels to 1, and keeps the others. */
  fillTexturePass(canvas: RenderTexture, scratch: RenderTexture, channels: XYZW) {
    this.passChannels(canvas, scratch, scratch, Texture2D.white, channels);
  }
  /** Keeps the chosen channels, and sets the others to 0. */
  clearTexturePass(canvas: RenderTexture, scratch: RenderTexture, channels: XYZW) {
    this.passChannels(canvas, scratch, mgrMaterial.EMPTY_TEX2D, scratch, channels);
  }
  private passChannels(
    canvas: RenderTexture,
    scratch: RenderTexture,
    base: Texture,
    paint: Texture,
    { x, y, z, w }: XYZW,
  ) {
    this.resetWithTexture2d(scratch, canvas);
    this.drawWithPaint(canvas, base, Texture2D.white, paint, UNTILED, x === 1, y === 1, z === 1, w === 1);
  }

  static createPureColorTexture({ x, y, z, w }: XYZW): Texture2D {
    const pixel = Uint8Array.from([x, y, z, w], (part) => part * 255);
    return createTextureFromData(pixel, 1, 1);
  }

  override destroy(destroyChildren = true) {
    this.offScreenRender.destroy();
    for (const material of [this.stamp, this.copy, this.mix]) material.destroy();
    super.destroy(destroyChildren);
  }
}

const whole = ({ width, height }: RenderTexture, rotation = 0, scale = 1): Quad => ({
  x: width / 2,
  y: height / 2,
  width: width * scale,
  height: height * scale,
  rotation,
});
