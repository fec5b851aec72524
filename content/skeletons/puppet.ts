/** A puppet is a 2D figure with its own drawings. The builder packs them on one sheet beside its skeleton file. */
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';

export interface Puppet {
  /** The animation that it repeats until code plays another. */
  readonly opening?: string;
  /** The names of its skins, if it has several. The first one is visible at the start. */
  readonly skins?: readonly string[];
  /** Making it takes a while, and tables only need its name. */
  readonly make: () => PuppetParts;
  /** Its head as SVG around 0, 0, for a round frame of radius 42. With it, the puppet has "res/icon_head/ID.png". */
  readonly head?: () => string;
}

export interface PuppetParts extends Pick<SkeletonFile, 'bones' | 'slots' | 'animations'> {
  /** SVG by the names that slots show, each drawn around its bone. Equal drawings share their place on the sheet. */
  readonly drawings: Readonly<Record<string, string>>;
  /** The drawings that only one skin has, by its name. */
  readonly ofSkins?: Readonly<Record<string, Readonly<Record<string, string>>>>;
}

/** How far a drawing may reach from its bone, in design pixels. */
export const REACH = 320;
