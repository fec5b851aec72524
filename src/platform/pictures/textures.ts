/** Pictures: whole ones and parts of them, and their pixels on the GPU. */
import {
  ClampToEdgeWrapping,
  DataTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  LinearMipmapNearestFilter,
  NearestFilter,
  RepeatWrapping,
  Texture as ThreeTexture,
} from 'three';
import { system } from '#system';
import { gl } from '../gl';
import { BufferImageSource, ImageSource, Texture as PixiTexture, Rectangle, type TextureSource } from '../pixi';
import { Resource } from '../Resource';
import { PICTURE_UPLOAD } from './upload';

/** A canvas, an image or a bitmap of the page. */
export interface PagePicture {
  readonly width: number;
  readonly height: number;
}

/** How strongly a picture can be foreshortened without a blur, as the middle of a frame often is. */
const FLATTEST = 16;

/** All mipmaps together take another third of the memory. */
const WITH_MIPMAPS = 4 / 3;
const MIPMAP_FILTERS = {
  point: NearestFilter,
  bilinear: LinearMipmapNearestFilter,
  trilinear: LinearMipmapLinearFilter,
};

type WrapMode = 'clamp' | 'repeat';
type FilterMode = 'point' | 'bilinear' | 'trilinear';

/** What a texture shows of its bitmap, in design pixels. */
interface Part {
  /** Size of the texture. */
  readonly width: number;
  readonly height: number;
  /** Where the bitmap's corner is in the texture. */
  readonly originX: number;
  readonly originY: number;
  /** The rectangle of the texture that is filled from the bitmap. */
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}
const NOTHING: Part = { width: 0, height: 0, originX: 0, originY: 0, left: 0, top: 0, right: 0, bottom: 0 };

/**
 * A picture or a part of one. Everything that shows pictures uses it: 2D nodes, fonts, materials and brushes. A loaded
 * picture is a single `Texture`, whether it was requested as type "image" or "texture2D".
 */
export class Texture extends Resource {
  /** Cuts a part from a texture. What is outside the source shows nothing; the offset moves the picture in its node. */
  static cut(source: Texture, x: number, y: number, width: number, height: number, offsetX = 0, offsetY = 0): Texture {
    const { part } = source;
    const moveX = offsetX - x;
    const moveY = offsetY - y;
    const texture = new Texture(null);
    texture.#show(source.bitmap, {
      width,
      height,
      originX: part.originX + moveX,
      originY: part.originY + moveY,
      left: Math.max(part.left, x) + moveX,
      top: Math.max(part.top, y) + moveY,
      right: Math.min(part.right, x + width) + moveX,
      bottom: Math.min(part.bottom, y + height) + moveY,
    });
    return texture;
  }

  #shown: Texture2D | null = null;
  /** @internal */
  part: Part = NOTHING;
  #pixi: PixiTexture | null = null;

  /**
   * A texture that shows all of its source. Only the platform itself uses null: it adds the picture later with `fill`.
   */
  constructor(source: Texture | PagePicture | null) {
    super();
    if (source) this.fill(source);
    else this.setReady(false);
  }

  /** Gives a waiting texture its picture. @internal */
  fill(source: Texture | PagePicture): void {
    if (source instanceof Texture) this.#show(source.bitmap, source.part);
    else {
      const bitmap = Texture2D.of(source);
      bitmap.freeWhenUnused = true;
      this.#show(bitmap, bitmap.part);
    }
  }
  #show(bitmap: Texture2D, part: Part) {
    if (this.destroyed) return;
    this.#shown = bitmap;
    this.part = part;
    bitmap.regions += 1;
    bitmap._referenceCount += this._referenceCount;
    if (this.lock) bitmap.regionLocks += 1;
    this.setReady(true);
  }

  /** Size in design pixels, 0 until the picture is `ready`. */
  get width(): number {
    return this.part.width;
  }
  get height(): number {
    return this.part.height;
  }

  /** Whether nothing shines through it. @internal */
  get isOpaque(): boolean {
    return this.bitmap.hasNoAlpha && this.part === this.bitmap.part;
  }

  /** The texture as PixiJS draws it; this changes once the picture has loaded. @internal */
  get pixi(): PixiTexture {
    if (!this.ready || this.destroyed) return PixiTexture.EMPTY;
    this.#pixi ??= pixiRegion(this.bitmap.pixiSource, this.part);
    return this.#pixi;
  }

  override get lock(): boolean {
    return super.lock;
  }
  override set lock(lock: boolean) {
    if (lock === super.lock || this.destroyed) return;
    super.lock = lock;
    if (this.#shown) this.#shown.regionLocks += lock ? 1 : -1;
  }
  override get _referenceCount(): number {
    return super._referenceCount;
  }
  override set _referenceCount(count: number) {
    if (this.destroyed) return;
    if (this.#shown) this.#shown._referenceCount += count - super._referenceCount;
    super._referenceCount = count;
  }

  /** With `force` the pixels are destroyed too, even if other textures show them. */
  override destroy(force = false): void {
    if (this.destroyed) return;
    const bitmap = this.#shown;
    this.lock = false;
    this._referenceCount = 0;
    super.destroy();
    if (this.#pixi) {
      // Nodes may keep showing it; they then show nothing. The empty source lasts, so it must not know the texture.
      const { source } = PixiTexture.EMPTY;
      this.#pixi.source = source;
      this.#pixi.update();
      source.off('resize', this.#pixi.update, this.#pixi);
    }
    if (!bitmap) return;
    bitmap.regions -= 1;
    if (force || (bitmap.freeWhenUnused && bitmap.regions === 0)) bitmap.destroy();
  }

  /** The pixels behind the texture. Materials show all of them, and the members below use them. */
  get bitmap(): Texture2D {
    return this.#shown ?? Texture2D.none;
  }
  /** How materials read beyond the edges. Loaded pictures repeat; by default all others clamp. */
  get wrapModeU(): WrapMode {
    return this.bitmap.wrapModeU;
  }
  set wrapModeU(mode: WrapMode) {
    this.bitmap.wrapModeU = mode;
  }
  get wrapModeV(): WrapMode {
    return this.bitmap.wrapModeV;
  }
  set wrapModeV(mode: WrapMode) {
    this.bitmap.wrapModeV = mode;
  }
  get filterMode(): FilterMode {
    return this.bitmap.filterMode;
  }
  set filterMode(mode: FilterMode) {
    this.bitmap.filterMode = mode;
  }
  /**
   * Writes all pixels, in the format of `getPixels`. 2D nodes expect colours multiplied by alpha. Not for loaded
   * pictures.
   */
  setPixels(pixels: Uint8Array): void {
    this.bitmap.setPixels(pixels);
  }
  /** Reads a part, by default everything, into `out` or a new array. This is slow. */
  getPixels(x?: number, y?: number, width?: number, height?: number, out?: Uint8Array): Uint8Array {
    return this.bitmap.getPixels(x, y, width, height, out);
  }
  /** Call this after `setPixels` if the picture is seen from far away. Loaded pictures already have mipmaps. */
  generateMipmap(): void {
    this.bitmap.generateMipmap();
  }
}

/** A texture with its own pixels: red, green, blue, alpha, 8 bits each. The top row comes first, at v = 0. */
export class Texture2D extends Texture {
  /** All bitmaps that exist, for the loader's lists. @internal */
  static readonly all = new Set<Texture2D>();
  /** A white pixel, which always exists. */
  static readonly white = Texture2D.#dot(255);
  /** Replaces a picture that has not loaded yet: a transparent pixel. @internal */
  static readonly none = Texture2D.#dot(0);

  static #dot(channel: number): Texture2D {
    const bitmap = new Texture2D(1, 1);
    bitmap.setPixels(new Uint8Array(4).fill(channel));
    bitmap.lock = true;
    bitmap.#isLasting = true;
    return bitmap;
  }
  /** The pixels of a page picture, with this many of them per design pixel. @internal */
  static of(picture: PagePicture, density = 1, mayShrink = true, isFor2D = false): Texture2D {
    const bitmap = new Texture2D(picture.width, picture.height);
    bitmap.#picture = picture;
    bitmap.#density = density;
    bitmap.#mayShrink = mayShrink;
    bitmap.#isFor2D = isFor2D;
    bitmap.part = whole(picture.width / density, picture.height / density);
    return bitmap;
  }

  /** Whether the bitmap is permanent and cannot be destroyed. */
  #isLasting = false;
  /** How many textures show it, and how many of them are locked. @internal */
  regions = 0;
  /** @internal */
  regionLocks = 0;
  /** Whether it was created for its textures and is freed with the last of them. @internal */
  freeWhenUnused = false;
  /** Whether it was loaded from a file without alpha. @internal */
  hasNoAlpha = false;

  readonly pixelWidth: number;
  readonly pixelHeight: number;
  #density = 1;
  /** Whether 2D nodes may show it much smaller than it is. Then it gets mipmaps there. */
  #mayShrink = false;
  /** Whether the colours of its picture are multiplied by alpha. */
  #isFor2D = false;
  /** The picture or the pixels that it holds; neither if they exist only on the GPU. */
  #picture: PagePicture | null = null;
  #pixels: Uint8Array | null = null;

  #modeU: WrapMode = 'clamp';
  #modeV: WrapMode = 'clamp';
  #filter: FilterMode = 'bilinear';
  #mipmaps = false;
  #pixiSource: TextureSource | null = null;
  #three: ThreeTexture | null = null;

  /** A new bitmap is transparent black, without mipmaps. */
  constructor(width: number, height: number) {
    super(null);
    this.pixelWidth = Math.max(1, Math.floor(width));
    this.pixelHeight = Math.max(1, Math.floor(height));
    this.part = whole(this.pixelWidth, this.pixelHeight);
    this.setReady(true);
    Texture2D.all.add(this);
  }

  override get width(): number {
    return this.pixelWidth;
  }
  override get height(): number {
    return this.pixelHeight;
  }
  override get bitmap(): Texture2D {
    return this;
  }
  override get lock(): boolean {
    return super.lock || this.regionLocks > 0;
  }
  override set lock(lock: boolean) {
    super.lock = lock;
  }

  /** Its size on the GPU. @internal */
  get bytes(): number {
    const isFor2D = this.#pixiSource ? gl.holds(this.#pixiSource) : !this.#three;
    const copies = Number(isFor2D) + Number(!!this.#three);
    return this.pixelWidth * this.pixelHeight * 4 * (this.#mayShrink || this.#mipmaps ? WITH_MIPMAPS : 1) * copies;
  }

  /** Whether the GPU holds it although no 2D node has shown it for this many seconds. @internal */
  isUnseen(seconds: number): boolean {
    const source = this.#pixiSource;
    if (!gl.pixi || !source || !this.#picture || this.lock) return false;
    return gl.holds(source) && gl.pixi.gc.now - source._gcLastUsed > seconds * 1000;
  }

  /** The pixels as PixiJS stores them, with colours multiplied by alpha. @internal */
  get pixiSource(): TextureSource {
    if (this.destroyed) return PixiTexture.EMPTY.source;
    if (!this.#pixiSource) {
      this.#pixiSource = this.createPixiSource();
      this.#updateSampling();
    }
    return this.#pixiSource;
  }
  protected createPixiSource(): TextureSource {
    if (this.#picture) {
      const resource = this.#picture as ImageBitmap;
      const source = new ImageSource({
        resource,
        resolution: this.#density,
        autoGenerateMipmaps: this.#mayShrink,
        maxAnisotropy: this.#mayShrink ? FLATTEST : 1,
      });
      if (this.#isFor2D) source.alphaMode = 'premultiplied-alpha';
      else source.uploadMethodId = PICTURE_UPLOAD;
      // PixiJS would free those of a screen that has been covered for a minute, however much memory there is.
      source.autoGarbageCollect = false;
      return source;
    }
    return new BufferImageSource({
      resource: this.#ownPixels(),
      width: this.pixelWidth,
      height: this.pixelHeight,
      format: 'rgba8unorm',
      alphaMode: 'premultiplied-alpha',
    });
  }
  #ownPixels(): Uint8Array {
    this.#pixels ??= new Uint8Array(this.pixelWidth * this.pixelHeight * 4);
    return this.#pixels;
  }

  /** The pixels as three.js stores them: unchanged, with the top row at v = 0. @internal */
  get three(): ThreeTexture {
    if (this.destroyed) return Texture2D.none.three;
    this.#three ??= this.createThree();
    return this.#three;
  }
  protected createThree(): ThreeTexture {
    const texture = this.#picture
      ? new ThreeTexture(this.#picture as ImageBitmap)
      : new DataTexture(this.#ownPixels(), this.pixelWidth, this.pixelHeight);
    texture.flipY = false;
    this.#applySampling(texture);
    texture.needsUpdate = true;
    return texture;
  }
  #applySampling(texture: ThreeTexture) {
    texture.wrapS = this.#modeU === 'repeat' ? RepeatWrapping : ClampToEdgeWrapping;
    texture.wrapT = this.#modeV === 'repeat' ? RepeatWrapping : ClampToEdgeWrapping;
    texture.magFilter = this.#filter === 'point' ? NearestFilter : LinearFilter;
    texture.minFilter = this.#mipmaps ? MIPMAP_FILTERS[this.#filter] : texture.magFilter;
    texture.generateMipmaps = this.#mipmaps;
  }
  #updateSampling() {
    if (this.#pixiSource) {
      const { style } = this.#pixiSource;
      style.scaleMode = this.#filter === 'point' ? 'nearest' : 'linear';
      // Otherwise the opposite edge of a loaded picture would show through.
      if (!this.#picture) {
        style.addressModeU = this.#modeU === 'repeat' ? 'repeat' : 'clamp-to-edge';
        style.addressModeV = this.#modeV === 'repeat' ? 'repeat' : 'clamp-to-edge';
      }
      style.update();
    }
    if (!this.#three) return;
    this.#applySampling(this.#three);
    this.#three.needsUpdate = true;
  }

  override get wrapModeU(): WrapMode {
    return this.#modeU;
  }
  override set wrapModeU(mode: WrapMode) {
    if (mode === this.#modeU) return;
    this.#modeU = mode;
    this.#updateSampling();
  }
  override get wrapModeV(): WrapMode {
    return this.#modeV;
  }
  override set wrapModeV(mode: WrapMode) {
    if (mode === this.#modeV) return;
    this.#modeV = mode;
    this.#updateSampling();
  }
  override get filterMode(): FilterMode {
    return this.#filter;
  }
  override set filterMode(mode: FilterMode) {
    this.#filter = mode;
    this.#updateSampling();
  }
  override generateMipmap(): void {
    this.#mipmaps = true;
    this.#updateSampling();
  }

  override setPixels(pixels: Uint8Array): void {
    if (this.destroyed) return;
    if (this.#picture) throw new Error('A loaded picture keeps its pixels: make a Texture2D.');
    const own = this.#ownPixels();
    own.set(pixels.subarray(0, own.length));
    this.#pixiSource?.update();
    if (this.#three) this.#three.needsUpdate = true;
  }
  override getPixels(
    x = 0,
    y = 0,
    width = this.pixelWidth - x,
    height = this.pixelHeight - y,
    out: Uint8Array = new Uint8Array(width * height * 4),
  ): Uint8Array {
    const all = this.#readAll();
    for (let row = 0; row < height; row++) {
      const start = ((y + row) * this.pixelWidth + x) * 4;
      out.set(all.subarray(start, start + width * 4), row * width * 4);
    }
    return out;
  }
  /** Reads all pixels, with colours multiplied by alpha, as in PixiJS. */
  #readAll(): Uint8Array {
    if (!this.#picture) return this.#ownPixels();
    const canvas = system.createCanvas(this.pixelWidth, this.pixelHeight);
    const pen = canvas.getContext('2d')!;
    pen.drawImage(system.drawable(this.#picture), 0, 0);
    const { data } = pen.getImageData(0, 0, this.pixelWidth, this.pixelHeight);
    for (let i = 0; i < data.length; i += 4) {
      const alpha = data[i + 3]! / 255;
      for (let channel = i; channel < i + 3; channel++) data[channel] = data[channel]! * alpha;
    }
    return new Uint8Array(data.buffer);
  }

  /**
   * Exchanges the decoded picture for the same one as the browser keeps it: packed, in a small part of the memory. It
   * is decoded anew when its pixels are needed again, as after a lost context. @internal
   */
  pack(packed: PagePicture): void {
    if (this.destroyed) return;
    closePicture(this.#picture);
    this.#picture = packed;
    // The browser multiplies its colours while it decodes.
    this.#isFor2D = false;
    if (this.#pixiSource) {
      Object.assign(this.#pixiSource, { resource: packed, alphaMode: 'premultiply-alpha-on-upload' });
    }
    if (this.#three) this.#three.image = packed;
  }

  override destroy(): void {
    if (this.destroyed || this.#isLasting) return;
    Texture2D.all.delete(this);
    const source = this.#pixiSource;
    super.destroy();
    this.#three?.dispose();
    closePicture(this.#picture);
    this.#picture = null;
    this.#pixels = null;
    if (!source) return;
    // Nodes and textures may still show it, so PixiJS keeps the source, with a single transparent pixel.
    source.unload();
    source.emit('destroy', source);
    Object.assign(source, { resource: null, uploadMethodId: 'unknown' });
    source.resize(1, 1, 1);
  }
}

/** Six pictures around a scene. */
export class TextureCube extends Resource {}

/** Frees the pixels of a bitmap now. Both libraries may keep the bitmap itself for long. */
function closePicture(picture: PagePicture | null) {
  if (picture && 'close' in picture) (picture as ImageBitmap).close();
}

/** A texture without border or offset. */
function whole(width: number, height: number): Part {
  return { width, height, originX: 0, originY: 0, left: 0, top: 0, right: width, bottom: height };
}

/** A part of a bitmap for PixiJS; nothing if the part is outside it. */
function pixiRegion(source: TextureSource, part: Part): PixiTexture {
  const { width, height, originX, originY, left, top, right, bottom } = part;
  if (right <= left || bottom <= top) return PixiTexture.EMPTY;
  return new PixiTexture({
    source,
    frame: new Rectangle(left - originX, top - originY, right - left, bottom - top),
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(left, top, right - left, bottom - top),
  });
}
