import { Sprite, Text, timer } from '../../platform';
import { parseRuns, type Run, tagStretches } from './richRuns';

interface Piece {
  readonly run: Run;
  readonly node: Text;
}

/** A text in several looks: "<color:#ff1e86 fontSize:18>12</>". Each stretch stays on one line. */
export class SimpleRichText extends Sprite {
  /** @public For texts that change while they are visible. */
  static readonly parseRich = tagStretches;

  // The look of stretches whose tags do not set it.
  fontSize = 20;
  color = '#ffffff';
  strokeColor = '';
  /** Width of all outlines. */
  stroke = 2;
  /** The gap between two stretches. */
  space = 0;
  /** The gap between two lines. */
  lineHeight = 2;
  /** Centred lines have their middle at x 0. */
  align: 'left' | 'center' = 'left';

  private _text = '';
  private usingTexts: Piece[] = [];
  private readonly textPools: Text[] = [];

  /** `look` can set any field, such as the place of the text. */
  constructor(text = '', look: Partial<SimpleRichText> = {}) {
    super();
    Object.assign(this, look);
    if (text) this.text = text;
  }

  get text() {
    return this._text;
  }
  set text(text: string) {
    this.setText(text);
  }
  setText(text: string) {
    this._text = text;
    this.build();
    return this;
  }
  /**
   * Adds to the text. It becomes visible with the next `build`; with `later` that runs at the end of the frame.
   * @public For texts that change while they are visible.
   */
  addText(text: string, later = false) {
    this._text += text;
    if (later) timer.callLater(this, this.build);
    return this;
  }
  /** @public For texts that change while they are visible. */
  clearText() {
    this._text = '';
    this.recoverAll();
    return this;
  }
  /** @public For texts with space between their lines. */
  setLineHeight(height: number) {
    this.lineHeight = height;
    return this;
  }

  build() {
    this.buildText(this._text);
  }
  /** Shows a text without keeping it. */
  buildText(text: string) {
    this.recoverAll();
    for (const run of parseRuns(text, this)) this.usingTexts.push({ run, node: this.show(run) });
    timer.callLater(this, this.layOut);
  }
  /** Lays the text out now, and returns its width with all lines end to end. */
  measure(): number {
    timer.runCallLater(this, this.layOut);
    return this.usingTexts.reduce((sum, { node }) => sum + node.width, 0);
  }
  /** Shows only this share of the characters, each in its place, as if the text were being typed. */
  showShare(share: number) {
    timer.runCallLater(this, this.layOut);
    let signs = Math.ceil(share * this.usingTexts.reduce((sum, { run }) => sum + run.text.length, 0));
    for (const { run, node } of this.usingTexts) {
      node.text = run.text.slice(0, Math.max(0, signs));
      signs -= run.text.length;
    }
  }
  /** Keeps the nodes of the text for the next one. */
  recoverAll() {
    for (const { node } of this.usingTexts) {
      node.removeSelf();
      this.textPools.push(node);
    }
    this.usingTexts = [];
  }
  private show({ text, font, fontSize, color, bold, strokeColor }: Run) {
    const stroke = strokeColor ? { stroke: this.stroke, strokeColor } : { stroke: 0 };
    const node = this.textPools.shift() ?? new Text();
    Object.assign(node, { text, font, fontSize, color, bold, ...stroke });
    return this.addChild(node);
  }

  private layOut() {
    const width = this.width || Infinity;
    let line: Text[] = [];
    let length = 0;
    let bottom = this.lineHeight;
    const endLine = () => {
      this.placeLine(line, length - this.space, bottom);
      line = [];
      length = 0;
    };
    let top = 0;
    for (const { run, node } of this.usingTexts) {
      if (run.startsLine || (line.length > 0 && length + node.width + this.space > width)) {
        endLine();
        top = bottom + this.lineHeight;
        bottom = 0;
      }
      line.push(node);
      length += node.width + this.space;
      bottom = Math.max(bottom, top + node.height);
    }
    endLine();
  }
  /** Places the nodes of a line on the same bottom edge. */
  private placeLine(line: readonly Text[], length: number, bottom: number) {
    let x = this.align === 'center' ? -length / 2 : 0;
    for (const node of line) {
      node.pivotY = node.height;
      node.pos(x, bottom);
      x += node.width + this.space;
    }
  }

  override destroy(destroyChildren?: boolean) {
    for (const node of this.textPools) node.destroy();
    super.destroy(destroyChildren);
  }
}
