import type { PictureTable } from './pictureTable';
import { Texture } from './textures';

/** Knows which picture is in which atlas, and the pixel density of each file. */
export class PictureAtlases {
  private table: PictureTable = { atlases: {}, density: {} };
  private readonly pages: Record<string, string> = {};

  setTable(table: PictureTable): void {
    this.table = table;
    for (const [page, places] of Object.entries(table.atlases)) {
      for (const url of Object.keys(places)) this.pages[url] = page;
    }
  }

  /** Pixels per design pixel. */
  densityOf(url: string): number {
    const entry = Object.entries(this.table.density).find(([start]) => url.startsWith(start));
    return entry?.[1] ?? 1;
  }
  isBackdrop(url: string): boolean {
    return this.table.backdrops?.includes(url) ?? false;
  }
  isAtlas(url: string): boolean {
    return url in this.table.atlases;
  }
  /** Whether the picture is never used in materials. */
  isFor2D(url: string): boolean {
    return this.isAtlas(url) || this.isBackdrop(url);
  }
  /** The atlas that contains the picture; undefined for a picture with its own file. */
  atlasOf(url: string): string | undefined {
    return this.pages[url];
  }
  picturesOf(atlas: string): readonly string[] {
    return Object.keys(this.table.atlases[atlas] ?? {});
  }

  cut(url: string, page: Texture): Texture | null {
    const atlas = this.pages[url];
    if (!atlas) return null;
    const density = this.densityOf(atlas);
    const [x, y, width, height] = this.table.atlases[atlas]![url]!;
    return Texture.cut(page, x / density, y / density, width / density, height / density);
  }
}
