/**
 * Every character that texts show is drawn once, in its font, size and colour, onto one sheet on the GPU. A text is
 * then a few rectangles of that sheet: changing it draws and uploads nothing, and all texts are drawn together.
 */
import { system } from '#system';
import { gl } from '../gl';
import { loop } from '../loop';
import { ExtensionType, extensions, type GlTexture, Texture, TextureSource } from '../pixi';

const SIGN_UPLOAD = 'signs';

const WIDTH = 2048;
const FIRST_HEIGHT = 1024;
const LAST_HEIGHT = 4096;
/**
 * The sheet is cleared when it is this full, but only between two frames: in the middle of one, texts would lose their
 * characters.
 */
const FULL = 0.7;
/** A sheet that is full again after fewer frames than this is too small for what is visible. */
const SOON = 600;
/**
 * Free pixels around each character, so that neither its neighbours nor earlier contents of the sheet show at its
 * edges.
 */
const GAP = 1;

/** The look of a character, in canvas pixels. */
export interface Ink {
  /** The font in the form that a canvas needs, with its size. */
  readonly font: string;
  readonly color: string;
  /** The width of an outline; 0 fills the character instead. */
  readonly outline: number;
}

/** A character on the sheet, and the offset of its rectangle from the character's starting point. */
export interface Stamp {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly left: number;
  readonly top: number;
}
const BLANK: Stamp = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };

class Sheet {
  /** Changes when the sheet is cleared. Earlier stamps are then no longer valid. */
  version = 0;
  height = FIRST_HEIGHT;
  readonly width = WIDTH;
  readonly texture: Texture;

  private readonly source = new TextureSource({ width: WIDTH, height: FIRST_HEIGHT, format: 'rgba8unorm' });
  private readonly stamps = new Map<string, Stamp>();
  private readonly uploads: { readonly x: number; readonly y: number; readonly pixels: ImageData }[] = [];
  private pen: CanvasRenderingContext2D | null = null;
  /** Where the next character goes, in rows from the top. */
  private x = 0;
  private y = 0;
  private rowHeight = 0;
  private lastStart = 0;

  constructor() {
    this.source.uploadMethodId = SIGN_UPLOAD;
    this.texture = new Texture({ source: this.source });
    gl.onRestored(() => this.startAnew());
    loop.on('later', () => {
      if (this.y > this.height * FULL) this.startAnew();
    });
  }

  stamp(sign: string, ink: Ink): Stamp {
    const key = `${sign}|${ink.outline}|${ink.color}|${ink.font}`;
    let stamp = this.stamps.get(key);
    if (!stamp) {
      stamp = this.draw(sign, ink);
      this.stamps.set(key, stamp);
    }
    return stamp;
  }

  private draw(sign: string, { font, color, outline }: Ink): Stamp {
    this.pen ??= system.createCanvas(64, 64).getContext('2d', { willReadFrequently: true })!;
    const { pen } = this;
    const { canvas } = pen;
    pen.font = font;
    const box = pen.measureText(sign);
    const border = Math.ceil(outline / 2) + 1 + GAP;
    const left = Math.ceil(box.actualBoundingBoxLeft) + border;
    const top = Math.ceil(box.actualBoundingBoxAscent) + border;
    const width = left + Math.ceil(box.actualBoundingBoxRight) + border;
    const height = top + Math.ceil(box.actualBoundingBoxDescent) + border;
    if (width <= 2 * border || height <= 2 * border || width > WIDTH || height > this.height) return BLANK;

    if (canvas.width < width || canvas.height < height) {
      canvas.width = Math.max(canvas.width, width);
      canvas.height = Math.max(canvas.height, height);
      pen.font = font;
    } else pen.clearRect(0, 0, width, height);
    if (outline) {
      pen.lineJoin = 'round';
      pen.lineWidth = outline;
      pen.strokeStyle = color;
      pen.strokeText(sign, left, top);
    } else {
      pen.fillStyle = color;
      pen.fillText(sign, left, top);
    }
    const { x, y } = this.findRoom(width, height);
    this.uploads.push({ x, y, pixels: pen.getImageData(0, 0, width, height) });
    return {
      x: x + GAP,
      y: y + GAP,
      width: width - 2 * GAP,
      height: height - 2 * GAP,
      left: GAP - left,
      top: GAP - top,
    };
  }

  private findRoom(width: number, height: number) {
    if (this.x + width > WIDTH) {
      this.x = 0;
      this.y += this.rowHeight;
      this.rowHeight = 0;
    }
    if (this.y + height > this.height) this.startAnew();
    const place = { x: this.x, y: this.y };
    this.x += width;
    this.rowHeight = Math.max(this.rowHeight, height);
    return place;
  }

  private startAnew() {
    if (loop.frame - this.lastStart < SOON && this.height < LAST_HEIGHT) {
      this.height *= 2;
      this.source.resize(WIDTH, this.height);
    }
    this.lastStart = loop.frame;
    this.version += 1;
    this.stamps.clear();
    this.uploads.length = 0;
    this.x = 0;
    this.y = 0;
    this.rowHeight = 0;
  }

  /** Sends new characters to the GPU; call this before they are drawn. */
  send() {
    if (this.uploads.length) this.source.update();
  }
  /** PixiJS calls this after `send`, and when the texture is created. */
  upload(texture: GlTexture, context: WebGL2RenderingContext) {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== WIDTH || texture.height !== this.height) {
      context.texImage2D(target, 0, internalFormat, WIDTH, this.height, 0, format, type, null);
      texture.width = WIDTH;
      texture.height = this.height;
    }
    for (const { x, y, pixels } of this.uploads) context.texSubImage2D(target, 0, x, y, format, type, pixels);
    this.uploads.length = 0;
  }
}

export const sheet = new Sheet();

extensions.add({
  type: ExtensionType.TextureUploaderWebGL,
  name: SIGN_UPLOAD,
  ref: {
    id: SIGN_UPLOAD,
    upload: (_source: TextureSource, texture: GlTexture, context: WebGL2RenderingContext) =>
      sheet.upload(texture, context),
  },
});
