/** Where pictures are and their pixel density, as the content build writes it to "fileconfig.json". */
export interface PictureTable {
  /** Atlas url -> url of each picture in it -> its place there, in atlas pixels. */
  readonly atlases: Readonly<Record<string, Readonly<Record<string, AtlasPlace>>>>;
  /**
   * Pixels per design pixel, by the start of the url ("res/ui/"), for pictures and atlases; the first matching start
   * counts, and all others have 1. A picture of 200 pixels with density 2 is 100 wide on the stage, and its `sizeGrid`
   * uses those 100.
   */
  readonly density: Readonly<Record<string, number>>;
  /** The urls of pictures that fill the screen. They are never shown small, so they need no mipmaps. */
  readonly backdrops?: readonly string[];
}

export type AtlasPlace = readonly [x: number, y: number, width: number, height: number];
