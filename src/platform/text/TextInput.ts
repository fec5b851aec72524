import { system } from '#system';
import { stage } from '../2d/stage';
import type { PointerInput } from '../events';
import { guarded } from '../loop';
import type { TextEditor, TextPlace } from '../system/types';
import { Label } from './Label';
import { Text } from './Text';

/** One line that the player can edit. Sends `input` on each edit by the player; listeners may rewrite `text`. */
export class TextInput extends Label {
  #prompt = '';
  #skin = '';
  #editor: TextEditor | null = null;

  constructor() {
    super();
    this.valign = 'middle';
    // A listener makes this node catch the pointer.
    this.on('mousedown', this, () => {});
  }

  override get text(): string {
    return super.text;
  }
  override set text(text: string) {
    super.text = text;
    this.#editor?.setText(super.text);
  }
  /** Shown while the text is empty. */
  get prompt(): string {
    return this.#prompt;
  }
  set prompt(prompt: string) {
    this.#prompt = prompt;
    this.refresh();
  }
  /** A picture behind the text, like the skin of an `Image`. */
  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    this.#skin = skin;
    this.loadImage(skin);
  }

  protected override get shownText() {
    if (this.#editor) return '';
    return this.text || this.#prompt;
  }
  /** The prompt is half as opaque as the text. */
  protected override get shownColor() {
    return this.text ? this.color : `${this.color.slice(0, 7)}80`;
  }

  override tappedInPage() {
    if (this.#editor) return;
    this.#editor = system.editText({
      ...this.#place,
      font: this.font || Text.defaultFont,
      color: this.color,
      align: this.align,
      text: this.text,
      onInput: (text) => guarded(() => this.#edited(text)),
      onEnd: () => this.#finish(),
    });
    stage.on('mousedown', this, this.#leave);
    stage.setTyping(this);
    this.refresh();
  }
  get #place(): TextPlace {
    const { x, y } = stage.toPage(this.localToGlobal({ x: 0, y: 0 }));
    const end = stage.toPage(this.localToGlobal({ x: this.width, y: this.height }));
    const height = end.y - y;
    return { x, y, width: end.x - x, height, fontSize: (this.fontSize * height) / this.height };
  }
  /** Runs when the canvas has moved in the page. @internal */
  followCanvas(): void {
    this.#editor?.moveTo(this.#place);
  }
  #edited(text: string) {
    super.text = text;
    this.event('input');
  }
  /** A press anywhere else ends the editing. */
  #leave({ target }: PointerInput) {
    if (target !== this) this.#editor?.close();
  }
  #finish() {
    this.#editor = null;
    stage.offCaller(this);
    stage.setTyping(null);
    this.refresh();
  }
  protected override onDisable() {
    this.#editor?.close();
  }
}
