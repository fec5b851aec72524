import { system } from '#system';
import { Box } from '../2d/Box';
import { Graphics as PixiGraphics, VISIBLE } from '../pixi';
import { timer } from '../timer';
import type { BitmapFont } from './BitmapFont';
import { faceOf, facesVersion } from './faces';
import { breakEvenly, breakLines, type Line } from './lines';
import { Stamps } from './Stamps';
import { type Ink, sheet } from './sheet';

/** The height of a line, and the smallest size of a label that is too long, as factors of the font size. */
const LINE_HEIGHT = 1.2;
const SMALLEST = 0.5;
/** Characters are drawn at the smallest of these scales that need not be stretched further than `MOST_STRETCH`. */
const SCALES = [1, 1.5, 2, 3];
const MOST_STRETCH = 1.2;
/** Without a canvas, texts are measured but never drawn. */
const canDraw = system.canvas !== null;

interface TextLook {
  text: string;
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  stroke: number;
  strokeColor: string;
  align: 'left' | 'center' | 'right';
  valign: 'top' | 'middle' | 'bottom';
  wordWrap: boolean;
  leading: number;
  maxWidth: number;
  bgColor: string;
}

/** The text in lines. */
interface Layout {
  readonly lines: readonly Line[];
  /** Below 1 if a text is drawn smaller to fit. */
  readonly scale: number;
  readonly width: number;
  readonly height: number;
  /** The width, the number of lines that fit into a set height, and the version of the fonts: valid only for these. */
  readonly room: number | null;
  readonly rows: number;
  readonly fonts: number;
}

const countSigns = ({ lines }: Layout) => lines.reduce((sum, { signs }) => sum + signs.length, 0);

/** The share of the free space that is before the text. */
const BEFORE = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 };

/**
 * A text. Until they are set, `width` and `height` are those of the text, and change in the same call. With a set width
 * and `wordWrap` the height follows the lines. Lines break at "\n" and, between any two characters, at the width; the
 * lines of a centred text have about the same length.
 */
export class Text extends Box {
  /** The font of texts whose `font` is empty. */
  static defaultFont = 'sans-serif';
  /** By name; null while a font is loading. */
  static readonly #bitmapFonts: Record<string, BitmapFont | null> = {};
  static #bitmapFontsVersion = 0;

  /** Loads the font of a ".fnt" file when the first text needs it. Replace it with code that can read the format. */
  static loadBitmapFont: (url: string) => void = () => {};

  /** From now on `font = name` draws with this font, even in texts that used the name before. */
  static registerBitmapFont(name: string, font: BitmapFont): void {
    font.texture.addReference();
    Text.#bitmapFonts[name]?.texture.removeReference();
    Text.#bitmapFonts[name] = font;
    Text.#bitmapFontsVersion += 1;
  }

  readonly #look: TextLook = {
    text: '',
    font: '',
    fontSize: 20,
    color: '#000000',
    bold: false,
    stroke: 0,
    strokeColor: '#000000',
    align: 'left',
    valign: 'top',
    wordWrap: false,
    leading: 0,
    maxWidth: Infinity,
    bgColor: '',
  };
  #layout: Layout | null = null;

  #stamps: Stamps | null = null;
  #background: PixiGraphics | null = null;
  /** Whether the drawn text is out of date. */
  #isStale = true;
  #drawnFonts: number | null = null;
  #drawnSheet = 0;
  #density = 0;

  get text(): string {
    return this.#look.text;
  }
  set text(text: string) {
    this.#change('text', `${text}`);
  }
  /** A family name, or the name of a bitmap font. Until that has loaded, the text is empty. */
  get font(): string {
    return this.#look.font;
  }
  set font(font: string) {
    if (font.endsWith('.fnt') && Text.#bitmapFonts[font] === undefined) {
      Text.#bitmapFonts[font] = null;
      Text.loadBitmapFont(font);
    }
    this.#change('font', font);
  }
  get fontSize(): number {
    return this.#look.fontSize;
  }
  set fontSize(size: number) {
    this.#change('fontSize', size);
  }
  get color(): string {
    return this.#look.color;
  }
  set color(color: string) {
    this.#change('color', color);
  }
  get bold(): boolean {
    return this.#look.bold;
  }
  set bold(bold: boolean) {
    this.#change('bold', bold);
  }
  /** Width of the outline, 0 for none. */
  get stroke(): number {
    return this.#look.stroke;
  }
  set stroke(width: number) {
    this.#change('stroke', width);
  }
  get strokeColor(): string {
    return this.#look.strokeColor;
  }
  set strokeColor(color: string) {
    this.#change('strokeColor', color);
  }
  get align(): 'left' | 'center' | 'right' {
    return this.#look.align;
  }
  set align(align: 'left' | 'center' | 'right') {
    this.#change('align', align);
  }
  get valign(): 'top' | 'middle' | 'bottom' {
    return this.#look.valign;
  }
  set valign(valign: 'top' | 'middle' | 'bottom') {
    this.#change('valign', valign);
  }
  get wordWrap(): boolean {
    return this.#look.wordWrap;
  }
  set wordWrap(wordWrap: boolean) {
    this.#change('wordWrap', wordWrap);
  }
  /** Extra space between lines. */
  get leading(): number {
    return this.#look.leading;
  }
  set leading(leading: number) {
    this.#change('leading', leading);
  }
  /** For a label without a set width: it is as wide as its text, but never wider than this. */
  get maxWidth(): number {
    return this.#look.maxWidth;
  }
  set maxWidth(width: number) {
    this.#change('maxWidth', width);
  }
  /** Fills the box behind the text; "" for none. */
  get bgColor(): string {
    return this.#look.bgColor;
  }
  set bgColor(color: string) {
    this.#change('bgColor', color);
  }

  #change<Name extends keyof TextLook>(name: Name, value: TextLook[Name]) {
    if (this.#look[name] === value) return;
    this.#look[name] = value;
    this.refresh();
  }
  /** Runs when the text or its look has changed. @internal */
  protected refresh(): void {
    this.#layout = null;
    this.#isStale = true;
    if (canDraw && !this.destroyed) this.#prepareViews();
    this.sizeChanged();
  }
  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#isStale = true;
  }

  /** The text that is drawn, which subclasses may replace. @internal */
  protected get shownText(): string {
    return this.#look.text;
  }
  /** @internal */
  protected get shownColor(): string {
    return this.#look.color;
  }
  /** Whether a single line that is longer than its box is drawn smaller. @internal */
  protected get shrinks(): boolean {
    return false;
  }

  /** The lines as they show. @public For tests. */
  get lines(): string[] {
    return this.#currentLayout.lines.map(({ signs }) => signs.join(''));
  }
  protected override get naturalSize() {
    return this.#currentLayout;
  }
  get #currentLayout(): Layout {
    const room = this.isWidthSet ? this.width : null;
    const lineHeight = this.#look.fontSize * LINE_HEIGHT + this.#look.leading;
    const rows = this.isHeightSet ? Math.floor((this.height + this.#look.leading) / lineHeight) : 0;
    const fonts = Text.#bitmapFontsVersion + facesVersion();
    const known = this.#layout;
    if (known?.room === room && known.rows === rows && known.fonts === fonts) return known;
    this.#layout = this.#arrange(room, rows, fonts);
    return this.#layout;
  }
  #arrange(room: number | null, rows: number, fonts: number): Layout {
    const { fontSize, leading, wordWrap, align } = this.#look;
    const text = this.#bitmapFont === null ? '' : this.shownText;
    const lines =
      wordWrap && room !== null && align === 'center'
        ? breakEvenly(text, room, this.#ruler(), rows)
        : breakLines(text, wordWrap ? room : null, this.#ruler(), rows);
    const longest = Math.max(...lines.map((line) => line.width));
    const limit = this.shrinks && !wordWrap ? (room ?? this.#look.maxWidth) : longest;
    const scale = longest > limit ? Math.max(SMALLEST, limit / longest) : 1;
    const height = text ? lines.length * (fontSize * LINE_HEIGHT + leading) - leading : 0;
    return { lines, scale, width: longest * scale, height, room, rows, fonts };
  }
  /** Returns a function for the width of each character. */
  #ruler(): (sign: string) => number {
    const { fontSize, bold } = this.#look;
    const bitmapFont = this.#bitmapFont;
    if (bitmapFont) return (sign) => bitmapFont.widthOf(sign) * (fontSize / bitmapFont.fontSize);
    const face = faceOf(this.#family, bold);
    return (sign) => face.widthOf(sign) * fontSize;
  }
  get #family(): string {
    return this.#look.font || Text.defaultFont;
  }
  get #bitmapFont(): BitmapFont | null | undefined {
    return Text.#bitmapFonts[this.#family];
  }

  #prepareViews() {
    if (this.#look.bgColor && !this.#background) {
      this.#background = new PixiGraphics();
      this.addView(this.#background, 0);
    }
    if (this.#stamps || (!this.shownText && !this.#look.bgColor)) return;
    this.#stamps = new Stamps();
    // Runs before each drawing in which the text may be visible.
    this.#stamps.view.onRender = () => this.#draw();
    this.addView(this.#stamps.view);
  }

  #draw() {
    const isDrawn = !this.#isStale && this.#drawnSheet === sheet.version;
    // A hidden text keeps what it has drawn as long as its characters are still on the sheet.
    if (isDrawn && this.#stamps!.view.globalDisplayStatus !== VISIBLE) return;
    const layout = this.#currentLayout;
    const density = this.#neededDensity();
    const hasNewFonts = this.#drawnFonts !== layout.fonts;
    if (isDrawn && !hasNewFonts && this.#density === density) return;
    if (this.#drawnFonts !== null && hasNewFonts) timer.callLater(this, this.sizeChanged);
    this.#isStale = false;
    this.#drawnFonts = layout.fonts;
    // If the sheet is cleared below, this text is drawn again in the next frame.
    this.#drawnSheet = sheet.version;
    this.#density = density;
    const { width, height } = this;
    this.#background?.clear();
    if (this.#look.bgColor) this.#background?.rect(0, 0, width, height).fill(this.#look.bgColor);

    const bitmapFont = this.#bitmapFont;
    if (bitmapFont) this.#drawPictures(bitmapFont, layout);
    else this.#drawInk(layout);
  }

  /** Canvas pixels per pixel of the text. */
  #neededDensity(): number {
    const { relativeGroupTransform: inStage, parentRenderGroup } = this.#stamps!.view;
    const { a, d } = parentRenderGroup.worldTransform;
    const scale = Math.hypot(inStage.a, inStage.b);
    return Math.max(Math.abs(a), Math.abs(d)) * (SCALES.find((step) => scale < step * MOST_STRETCH) ?? SCALES.at(-1)!);
  }

  /** Calls back with each character and its starting point: on its line, in the middle of the line's height. */
  #walk({ lines, scale, height }: Layout, call: (sign: string, x: number, y: number) => void) {
    const { align, valign, fontSize, leading } = this.#look;
    const widthOf = this.#ruler();
    let y = (this.height - height) * BEFORE[valign] + (fontSize * LINE_HEIGHT) / 2;
    for (const line of lines) {
      let x = (this.width - line.width * scale) * BEFORE[align];
      for (const sign of line.signs) {
        call(sign, x, y);
        x += widthOf(sign) * scale;
      }
      y += fontSize * LINE_HEIGHT + leading;
    }
  }

  #drawInk(layout: Layout) {
    const { bold, stroke, strokeColor, fontSize } = this.#look;
    const density = this.#density;
    const stamps = this.#stamps!;
    const face = faceOf(this.#family, bold);
    const size = fontSize * layout.scale * density;
    const font = face.css(size);
    const fill: Ink = { font, color: this.shownColor, outline: 0 };
    const outline: Ink = { font, color: strokeColor, outline: stroke * layout.scale * density };
    const count = countSigns(layout);
    stamps.begin(sheet.texture, stroke ? count * 2 : count);
    // All outlines are below all characters.
    for (const ink of stroke ? [outline, fill] : [fill]) {
      this.#walk(layout, (sign, x, y) => {
        const stamp = sheet.stamp(sign, ink);
        if (!stamp.width) return;
        // Whole canvas pixels keep the characters sharp.
        const left = (Math.round(x * density) + stamp.left) / density;
        const top = (Math.round(y * density + face.baseline * size) + stamp.top) / density;
        const { width, height } = stamp;
        stamps.add(
          left,
          top,
          width / density,
          height / density,
          stamp.x / sheet.width,
          stamp.y / sheet.height,
          width / sheet.width,
          height / sheet.height,
        );
      });
    }
    stamps.end();
    sheet.send();
  }

  #drawPictures(font: BitmapFont, layout: Layout) {
    const scale = (this.#look.fontSize / font.fontSize) * layout.scale;
    const stamps = this.#stamps!;
    stamps.begin(font.texture.bitmap.pixi, countSigns(layout));
    this.#walk(layout, (sign, x, y) => {
      const { uvs, trim } = font.glyph(sign)?.texture.pixi ?? {};
      if (!uvs || !trim) return;
      const top = y + (trim.y - font.fontSize / 2) * scale;
      const { x0, y0, x2, y2 } = uvs;
      stamps.add(x + trim.x * scale, top, trim.width * scale, trim.height * scale, x0, y0, x2 - x0, y2 - y0);
    });
    stamps.end();
  }
}
