import { Image } from './Image';

/** A bar whose length shows its `value`; the trough behind it is a separate picture. */
export class ProgressBar extends Image {
  #value = 1;

  /** The filled share of the bar, from 0 to 1. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#value = Math.min(1, Math.max(0, value));
    this.showPicture();
  }
  protected override get pictureWidth() {
    return this.width * this.#value;
  }
}
