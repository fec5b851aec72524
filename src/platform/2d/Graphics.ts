import { DEGREE } from '../math';
import type { Texture } from '../pictures/textures';
import { type Container, GraphicsContext, Graphics as PixiGraphics } from '../pixi';

/** Drawings that contain only shapes, with nothing half transparent. @internal */
export const solidDrawings = new WeakSet<Container>();

/** Whether a colour is "#rrggbbaa". */
const hasAlpha = (color: string | null) => color?.length === 9;

/**
 * The drawing of a 2D node. Colours are text: "#rrggbb" or "#rrggbbaa". Drawings stay until `clear`. A `fill` or `line`
 * of null is left out; outlines are 1 wide by default.
 */
export class Graphics {
  private context = new GraphicsContext();
  /** @internal */
  readonly pixi = new PixiGraphics(this.context);
  /** The pictures that `drawTexture` has drawn, or will draw once they have loaded. */
  private readonly pictures = new Set<Texture>();

  constructor() {
    solidDrawings.add(this.pixi);
  }

  clear(): void {
    for (const texture of this.pictures) {
      texture.offCaller(this);
      texture.removeReference();
    }
    this.pictures.clear();
    solidDrawings.add(this.pixi);
    this.context.clear();
  }

  /** Runs when the node is destroyed. Later drawings are invisible and do no harm. @internal */
  destroy(): void {
    this.clear();
    this.pixi.destroy({ context: true });
    this.context = new GraphicsContext();
  }

  drawRect(
    x: number,
    y: number,
    width: number,
    height: number,
    fill: string | null,
    line: string | null = null,
    lineWidth = 1,
  ): void {
    this.context.beginPath().rect(x, y, width, height);
    this.paint(fill, line, lineWidth);
  }

  drawRoundRect(
    x: number,
    y: number,
    width: number,
    height: number,
    radius: number,
    fill: string | null,
    line: string | null = null,
    lineWidth = 1,
  ): void {
    this.context.beginPath().roundRect(x, y, width, height, radius);
    this.paint(fill, line, lineWidth);
  }

  drawCircle(
    x: number,
    y: number,
    radius: number,
    fill: string | null,
    line: string | null = null,
    lineWidth = 1,
  ): void {
    this.context.beginPath().circle(x, y, radius);
    this.paint(fill, line, lineWidth);
  }

  /** Draws a slice of a circle. Its angles are degrees clockwise, and 0 points right. */
  drawPie(x: number, y: number, radius: number, start: number, end: number, fill: string): void {
    const path = this.context.beginPath();
    if (Math.abs(end - start) >= 360) path.circle(x, y, radius);
    else {
      path.moveTo(x, y);
      path.arc(x, y, radius, start * DEGREE, end * DEGREE, end < start);
      path.closePath();
    }
    this.paint(fill, null, 0);
  }

  drawLine(fromX: number, fromY: number, toX: number, toY: number, line: string, lineWidth: number): void {
    this.drawLines([fromX, fromY, toX, toY], line, lineWidth);
  }

  /** Draws a line through the points x0, y0, x1, y1, ... */
  drawLines(points: readonly number[], line: string, lineWidth: number): void {
    const path = this.context.beginPath();
    for (let i = 0; i + 1 < points.length; i += 2) {
      if (i === 0) path.moveTo(points[i]!, points[i + 1]!);
      else path.lineTo(points[i]!, points[i + 1]!);
    }
    this.paint(null, line, lineWidth);
  }

  /** Draws a picture, by default in its own size. A picture that is still loading is drawn once it has loaded. */
  drawTexture(texture: Texture, x: number, y: number, width?: number, height?: number): void {
    solidDrawings.delete(this.pixi);
    if (!this.pictures.has(texture)) texture.addReference();
    this.pictures.add(texture);
    if (!texture.ready) {
      texture.once('ready', this, () => this.drawTexture(texture, x, y, width, height));
      return;
    }
    const { orig, trim } = texture.pixi;
    const scaleX = (width ?? texture.width) / orig.width;
    const scaleY = (height ?? texture.height) / orig.height;
    if (!trim || !scaleX || !scaleY) return;
    this.context.texture(
      texture.pixi,
      0xffffff,
      x + trim.x * scaleX,
      y + trim.y * scaleY,
      trim.width * scaleX,
      trim.height * scaleY,
    );
  }

  private paint(fill: string | null, line: string | null, lineWidth: number) {
    if (fill) this.context.fill(fill);
    if (line) this.context.stroke({ color: line, width: lineWidth, join: 'round' });
    if (hasAlpha(fill) || hasAlpha(line)) solidDrawings.delete(this.pixi);
  }
}
