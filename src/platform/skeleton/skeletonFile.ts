/**
 * The file of a 2D figure (".sk"): JSON, plain or gzipped.
 *
 * Lengths are design pixels with y downwards, angles degrees clockwise, times seconds. The figure stands at its own
 * origin: put the first bone where that should be, for example between the feet.
 *
 *     {
 *       "format": "skeleton-1",
 *       "bones": [{ "name": "body" }, { "name": "head", "parent": "body", "y": -58 }],
 *       "slots": [{ "name": "dress", "bone": "body" }, { "name": "face", "bone": "head" }],
 *       "pictures": { "face": { "image": "girl/face.png", "y": -44 } },
 *       "skins": { "normal": { "dress": { "image": "girl/dress.png", "y": -8 } } },
 *       "animations": [
 *         { "name": "idle", "duration": 2,
 *           "bones": { "head": { "rotate": [[0, -2, "smooth"], [1, 2, "smooth"], [2, -2]] } } }
 *       ]
 *     }
 */
export interface SkeletonFile {
  readonly format: 'skeleton-1';
  /** The bones, parents first. Missing values are 0, or 1 for the scale. */
  readonly bones: readonly ({ readonly name: string; readonly parent?: string } & Place)[];
  /** The slots, from back to front. */
  readonly slots: readonly SlotEntry[];
  /** One file that contains all pictures. Without it each picture has its own file. */
  readonly sheet?: SheetEntry;
  /** The pictures that all skins share. */
  readonly pictures?: Readonly<Record<string, PictureEntry>>;
  /** Each skin adds pictures or replaces shared ones. The first skin is visible at the start. */
  readonly skins: Readonly<Record<string, Readonly<Record<string, PictureEntry>>>>;
  readonly animations: readonly AnimationEntry[];
}

/** A position, rotation and scale, relative to the parent. */
export interface Place {
  readonly x?: number;
  readonly y?: number;
  readonly rotation?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
}

/** A place in the drawing order that is attached to a bone. */
interface SlotEntry {
  readonly name: string;
  readonly bone: string;
  /** The first picture: by default the one with the slot's own name, null for none. */
  readonly show?: string | null;
  /** "#rrggbb" or "#rrggbbaa" */
  readonly color?: string;
}

export interface SheetEntry {
  /** Path from the folder of the skeleton file. */
  readonly image: string;
  /** Where each picture is on the sheet. */
  readonly regions: Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>>;
}

/** The position is that of the picture's centre, relative to the bone. */
export interface PictureEntry extends Place {
  /** Path from the folder of the skeleton file, or the name of a region if the figure has a sheet. */
  readonly image: string;
}

/** How a value moves from one key to the next. */
export type KeyEase = 'linear' | 'step' | 'in' | 'out' | 'smooth';

/** For a loop without a jump, the last key repeats the first. */
export interface AnimationEntry {
  readonly name: string;
  readonly duration: number;
  readonly bones?: Readonly<Record<string, BoneKeys>>;
  readonly slots?: Readonly<Record<string, SlotKeys>>;
  /** From this time on, each listed slot is drawn just above the other one; {} restores the usual order. */
  readonly order?: readonly (readonly [time: number, above: Readonly<Record<string, string>>])[];
}
/** The keys of a bone. They are added to its rest pose; `scale` multiplies it. */
export interface BoneKeys {
  readonly rotate?: readonly (readonly [time: number, degrees: number, ease?: KeyEase])[];
  readonly move?: readonly (readonly [time: number, x: number, y: number, ease?: KeyEase])[];
  readonly scale?: readonly (readonly [time: number, x: number, y: number, ease?: KeyEase])[];
}
export interface SlotKeys {
  readonly show?: readonly (readonly [time: number, picture: string | null])[];
  readonly color?: readonly (readonly [time: number, color: string, ease?: KeyEase])[];
}
