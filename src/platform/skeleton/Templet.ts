import { fromUtf8, unzip } from '../codecs';
import { EventDispatcher } from '../events';
import { loader } from '../files/loader';
import { host } from '../host/host';
import { Texture } from '../pictures/textures';
import { Armature, type FigurePictures } from './Armature';
import type { Figure } from './Figure';
import { readFigure } from './readFigure';
import type { SheetEntry } from './skeletonFile';

/**
 * A skeleton file (".sk"), read once and played by any number of figures. It also counts as destroyed if its pictures
 * were destroyed: figures keep them in memory, the templet itself does not.
 */
export class Templet extends EventDispatcher<{ COMPLETE: void; ERROR: void }> {
  #figure: Figure | null = null;
  #pictures: FigurePictures = {};
  /** The pictures that the templet has cut from the figure's sheet. */
  #regions: Readonly<Record<string, Texture>> = {};
  #hasFailed = false;
  #isDestroyed = false;

  /** Always sends either `COMPLETE` or `ERROR`; inside this call if the file is cached. */
  load(url: string): void {
    const cached = loader.getRes(url, 'buffer');
    if (cached) this.#read(url, cached);
    else loader.load(url, 'buffer', (bytes) => this.#read(url, bytes));
  }
  #read(url: string, bytes: Uint8Array | null) {
    const figure = bytes && parseFigure(url, bytes);
    if (figure) this.#loadPictures(url, figure);
    else this.#fail();
  }
  #fail() {
    this.#hasFailed = true;
    this.event('ERROR');
  }
  /** Loads the figure's pictures. If one is missing, the figure is still created. */
  #loadPictures(url: string, figure: Figure) {
    const folder = url.slice(0, url.lastIndexOf('/') + 1);
    const isThere = (image: string) => loader.getRes(folder + image, 'image') !== null;
    const finish = () => {
      const files = Object.fromEntries(figure.images.map((image) => [image, loader.getRes(folder + image, 'image')]));
      if (figure.sheet) this.#regions = cutRegions(figure.sheet, files[figure.sheet.image]);
      this.#pictures = { ...files, ...this.#regions };
      this.#figure = figure;
      this.event('COMPLETE');
    };
    if (figure.images.every(isThere)) finish();
    else {
      // Those that are there are requested too: so they stay until the others have come.
      loader.loadAll(
        figure.images.map((image) => ({ url: folder + image, type: 'image' })),
        finish,
      );
    }
  }

  get parsed(): boolean {
    return this.#figure !== null;
  }
  get parseFailed(): boolean {
    return this.#hasFailed;
  }
  /**
   * Creates a new figure. In mode 0 figures share their frames and keep the first skin; in 1 and 2 each has its own
   * skin.
   */
  buildArmature(mode: 0 | 1 | 2): Armature {
    if (!this.#figure) throw new Error('The skeleton file has not loaded yet.');
    return new Armature(this.#figure, this.#pictures, mode !== 0);
  }

  get destroyed(): boolean {
    return this.#isDestroyed || Object.values(this.#pictures).some((picture) => picture?.destroyed);
  }
  destroy(): void {
    this.#isDestroyed = true;
    this.silence();
    for (const region of Object.values(this.#regions)) if (region._referenceCount === 0) region.destroy();
  }
}

function cutRegions({ regions }: SheetEntry, sheet: Texture | null | undefined): Record<string, Texture> {
  if (!sheet) return {};
  return Object.fromEntries(Object.entries(regions).map(([name, region]) => [name, Texture.cut(sheet, ...region)]));
}

function parseFigure(url: string, bytes: Uint8Array): Figure | null {
  try {
    return readFigure(JSON.parse(fromUtf8(unzip(bytes) ?? bytes)));
  } catch (error) {
    host.console.error(`${url} is no figure: ${error instanceof Error ? error.message : error}`);
    return null;
  }
}
