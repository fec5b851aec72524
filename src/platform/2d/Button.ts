import { Label } from '../text/Label';
import { Image } from './Image';

/** A picture with a centred caption. Sends `click` like any node. */
export class Button extends Image {
  /** The button draws the caption, but it is not one of its children. */
  readonly #caption = new Label();

  constructor() {
    super();
    this.addView(this.#caption.pixi);
  }

  get label(): string {
    return this.#caption.text;
  }
  set label(text: string) {
    this.#caption.text = text;
    this.#center();
  }
  get labelSize(): number {
    return this.#caption.fontSize;
  }
  set labelSize(size: number) {
    this.#caption.fontSize = size;
    this.#center();
  }
  get labelColor(): string {
    return this.#caption.color;
  }
  set labelColor(color: string) {
    this.#caption.color = color;
  }

  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#center();
  }
  #center() {
    this.#caption.pos((this.width - this.#caption.width) / 2, (this.height - this.#caption.height) / 2);
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.removeView(this.#caption.pixi);
    super.destroy(destroyChildren);
    this.#caption.destroy();
  }
}
