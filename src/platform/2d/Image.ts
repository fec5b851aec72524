import type { SizeGrid } from '../pictures/drawPicture';
import { Box } from './Box';

/** A node that shows a picture, given by its path. */
export class Image extends Box {
  #skin = '';
  #sizeGrid = '';
  #parsedGrid: SizeGrid | null = null;

  /**
   * Path or web address; "" for none. A cached picture appears at once. One that loads late is dropped if the skin has
   * changed meanwhile; one that fails leaves the node empty.
   */
  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    if (skin === this.#skin) return;
    this.#skin = skin;
    this.loadImage(skin);
  }
  /** "top,right,bottom,left": borders that keep their size, in its own pixels. A fifth value 1 tiles the middle. */
  get sizeGrid(): string {
    return this.#sizeGrid;
  }
  set sizeGrid(text: string) {
    this.#sizeGrid = text;
    const [top = 0, right = 0, bottom = 0, left = 0, repeat = 0] = text.split(',').map(Number);
    this.#parsedGrid = text ? { top, right, bottom, left, tiled: repeat === 1 } : null;
    this.showPicture();
  }
  protected override get pictureGrid() {
    return this.#parsedGrid;
  }
}
