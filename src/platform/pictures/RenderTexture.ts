import { ExternalTexture, type Texture as ThreeTexture } from 'three';
import { system } from '#system';
import type { Sprite } from '../2d/Sprite';
import { gl } from '../gl';
import { loop } from '../loop';
import { Container, TextureSource } from '../pixi';
import { Texture2D } from './textures';

const CLEAR: [number, number, number, number] = [0, 0, 0, 0];

/** To smooth the edges, PixiJS draws this many samples of each pixel, and then the picture from them. */
const SAMPLES = 4;

/** A picture is copied when nobody has drawn on it for this many ms. */
const REST_MS = 1000;
/** The pictures that have changed since they were copied, by the time of the last change. */
const changes = new Map<RenderTexture, number>();

/**
 * A texture to draw into, by a camera (`camera.renderTarget`) or with `drawNode`. It starts transparent black and keeps
 * what is drawn; a later drawing is never hidden by the depth of an earlier one. Colours are multiplied by alpha.
 */
export class RenderTexture extends Texture2D {
  static readonly #holder = new Container();

  /**
   * Smooths the edges. Set it before the first drawing. Such a target loses what `setPixels` writes as soon as
   * something is drawn on it.
   */
  antialias = false;
  /** Whether cameras draw only flat pictures on it. These need no depth, which takes as much memory as the colours. */
  isFlat = false;
  /** @internal */
  hasDepth = false;
  /** The colours of what was drawn, in case the graphics card loses it: only one if all are the same. */
  #copy: Uint32Array | null = null;

  protected override createPixiSource(): TextureSource {
    const { pixelWidth: width, pixelHeight: height, antialias } = this;
    // WebGL keeps the order of the channels, whatever the format says, and only this format supports antialiasing.
    return new TextureSource({ width, height, antialias, format: 'bgra8unorm' });
  }
  /** The same pixels that PixiJS uses, shared on the GPU. */
  protected override createThree(): ThreeTexture {
    return new ExternalTexture();
  }
  /** With its depth, and with the samples that smooth the edges. */
  override get bytes(): number {
    const surfaces = this.hasDepth ? 2 : 1;
    const layers = this.antialias ? SAMPLES * surfaces + 1 : surfaces;
    return this.pixelWidth * this.pixelHeight * 4 * layers;
  }
  /** @internal */
  override get three(): ThreeTexture {
    if (this.destroyed) return super.three;
    const texture = super.three as ExternalTexture;
    texture.sourceTexture = gl.pixi?.texture.getGlSource(this.pixiSource).texture ?? null;
    return texture;
  }

  /** Runs when something draws on it. @internal */
  changed(): void {
    changes.set(this, loop.time);
  }
  /** Keeps a copy of what was drawn. @internal */
  copy(): void {
    changes.delete(this);
    if (!gl.ready || this.destroyed) return;
    const colors = this.#copy && this.#copy.length > 1 ? this.#copy : this.#allColors();
    this.getPixels(0, 0, undefined, undefined, new Uint8Array(colors.buffer));
    // A canvas that nobody has painted on yet takes no memory here.
    this.#copy = isPlain(colors) ? colors.slice(0, 1) : colors;
  }
  /** Puts the copy back. @internal */
  restore(): void {
    if (!this.#copy) return;
    const colors = this.#copy.length > 1 ? this.#copy : this.#allColors().fill(this.#copy[0]!);
    this.setPixels(new Uint8Array(colors.buffer));
  }
  #allColors() {
    return new Uint32Array(this.pixelWidth * this.pixelHeight);
  }
  override destroy(): void {
    changes.delete(this);
    this.#copy = null;
    super.destroy();
  }

  /** Clears the texture to transparent black. */
  clear(): void {
    if (!gl.ready || this.destroyed) return;
    this.changed();
    gl.pixi!.renderTarget.bind({ target: this.pixi, clear: true, clearColor: CLEAR });
  }

  /**
   * Draws a node and its children over what is there, before it returns. It uses the node's own scale, rotation and
   * alpha, not its parents', and its own position plus x, y. The node need not be on the stage. 3D scenes inside it
   * fill the whole target.
   */
  drawNode(node: Sprite, x: number, y: number): void {
    if (!gl.ready || this.destroyed) return;
    this.changed();
    const holder = RenderTexture.#holder;
    const { pixi } = node;
    const home = pixi.parent;
    const index = home?.getChildIndex(pixi) ?? 0;
    holder.position.set(x, y);
    holder.addChild(pixi);
    gl.render({ container: holder, target: this.pixi, clear: false });
    if (home) home.addChildAt(pixi, index);
    else holder.removeChild(pixi);
  }

  override setPixels(pixels: Uint8Array): void {
    if (this.destroyed) return;
    this.changed();
    const source = this.pixiSource;
    gl.pixi?.texture.initSource(source);
    Object.assign(source, { resource: pixels, uploadMethodId: 'buffer', alphaMode: 'premultiplied-alpha' });
    source.update();
    Object.assign(source, { resource: null, uploadMethodId: 'unknown' });
  }
  override getPixels(
    x = 0,
    y = 0,
    width = this.pixelWidth - x,
    height = this.pixelHeight - y,
    out: Uint8Array = new Uint8Array(width * height * 4),
  ): Uint8Array {
    if (!gl.ready || this.destroyed) return out;
    const { gl: context, renderTarget } = gl.pixi!;
    const { resolveTargetFramebuffer } = renderTarget.getGpuRenderTarget(renderTarget.getRenderTarget(this.pixi));
    // PixiJS remembers what is bound, so it must bind the framebuffer itself.
    renderTarget.adaptor.bindFramebuffer(resolveTargetFramebuffer);
    context.readPixels(x, y, width, height, context.RGBA, context.UNSIGNED_BYTE, out);
    return out;
  }
}

/** Whether all colours are the same. `every` would take eight times as long, a whole frame for a large canvas. */
function isPlain(colors: Uint32Array): boolean {
  for (let i = 1; i < colors.length; i++) if (colors[i] !== colors[0]) return false;
  return true;
}

// The graphics card may lose everything that was drawn: when a phone shows another app, or runs out of memory.
loop.on('draw', () => {
  for (const [picture, time] of changes) {
    // Copying takes time, so there is at most one copy per frame.
    if (loop.time - time >= REST_MS) return picture.copy();
  }
});
system.on('visibilitychange', (isHidden) => {
  if (isHidden) for (const picture of [...changes.keys()]) picture.copy();
});
gl.onRestored(() => {
  for (const picture of Texture2D.all) if (picture instanceof RenderTexture) picture.restore();
});
