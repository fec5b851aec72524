/** Where pictures are and how fine they are, as the content build writes it into "fileconfig.json". */
export interface PictureTable {
  /** Atlas url -> url of each picture in it -> its place there, in pixels of the atlas. */
  readonly atlases: Readonly<Record<string, Readonly<Record<string, AtlasPlace>>>>;
  /**
   * Pixels to a design pixel, by the start of the url ("res/ui/"), for pictures and atlases; the first start that fits
   * counts, and all others have 1. A picture of 200 pixels and density 2 is 100 wide on the stage, and its `sizeGrid`
   * counts those 100.
   */
  readonly density: Readonly<Record<string, number>>;
  /** The urls of pictures that fill the screen. They are never seen small and get no mipmaps. */
  readonly backdrops?: readonly string[];
}

export type AtlasPlace = readonly [x: number, y: number, width: number, height: number];
