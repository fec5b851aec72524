/** A puppet is a 2D figure that brings its own drawings. The builder packs them on one sheet beside its skeleton file. */
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';

export interface Puppet {
  /** The animation that it repeats until code asks for another. */
  readonly opening?: string;
  /** Making it takes a while, and tables need only its name. */
  readonly make: () => PuppetParts;
  /** Its head as SVG about 0, 0, to fill a round frame of radius 42. With it the puppet has "res/icon_head/ID.png". */
  readonly head?: () => string;
}

export interface PuppetParts extends Pick<SkeletonFile, 'bones' | 'slots' | 'animations'> {
  /** By the names that slots show. Equal drawings share their place on the sheet. */
  readonly drawings: Readonly<Record<string, PuppetDrawing>>;
}

export interface PuppetDrawing {
  /** It must stay within `REACH` of 0, 0. */
  readonly svg: string;
  /** The point of the drawing that lies on the bone; 0, 0 unless told. */
  readonly pivot?: readonly [x: number, y: number];
}

/** Design pixels. */
export const REACH = 220;
