/**
 * The file of a 2D figure (".sk"): JSON, plain or gzipped.
 *
 * Lengths are design pixels with y downwards, angles degrees clockwise, times seconds. The figure stands at its own
 * origin: put the first bone where that shall be, for example between the feet.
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
  /** The bones, parents first. What a bone leaves out is 0, or 1 for its scale. */
  readonly bones: readonly ({ readonly name: string; readonly parent?: string } & Place)[];
  /** The slots, from back to front. */
  readonly slots: readonly SlotEntry[];
  /** One file that holds all pictures. Without it each picture is a file of its own. */
  readonly sheet?: SheetEntry;
  /** The pictures that all skins share. */
  readonly pictures?: Readonly<Record<string, PictureEntry>>;
  /** Each skin adds pictures or replaces shared ones. The first skin shows at the start. */
  readonly skins: Readonly<Record<string, Readonly<Record<string, PictureEntry>>>>;
  readonly animations: readonly AnimationEntry[];
}

/** A position, turn and scale, relative to the parent. */
export interface Place {
  readonly x?: number;
  readonly y?: number;
  readonly rotation?: number;
  readonly scaleX?: number;
  readonly scaleY?: number;
}

/** A place in the drawing order that hangs on a bone. */
export interface SlotEntry {
  readonly name: string;
  readonly bone: string;
  /** The picture on show at first: the slot's own name unless it says otherwise, null for none. */
  readonly show?: string | null;
  /** "#rrggbb" or "#rrggbbaa" */
  readonly color?: string;
}

export interface SheetEntry {
  /** Path from the folder of the skeleton file. */
  readonly image: string;
  /** Where each picture lies on the sheet. */
  readonly regions: Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>>;
}

/** The place is that of the picture's middle, seen from the bone. */
export interface PictureEntry extends Place {
  /** Path from the folder of the skeleton file, or the name of a region when the figure has a sheet. */
  readonly image: string;
}

/** How a value moves from one key to the next. */
export type KeyEase = 'linear' | 'step' | 'in' | 'out' | 'smooth';

/** For a loop without a jump the last key repeats the first. */
export interface AnimationEntry {
  readonly name: string;
  readonly duration: number;
  readonly bones?: Readonly<Record<string, BoneKeys>>;
  readonly slots?: Readonly<Record<string, SlotKeys>>;
  /** From that time on, each slot named is drawn just above the other one; {} puts all back. */
  readonly order?: readonly (readonly [time: number, above: Readonly<Record<string, string>>])[];
}
/** The keys of a bone, which are added to its rest pose; `scale` multiplies it. */
export interface BoneKeys {
  readonly rotate?: readonly (readonly [time: number, degrees: number, ease?: KeyEase])[];
  readonly move?: readonly (readonly [time: number, x: number, y: number, ease?: KeyEase])[];
  readonly scale?: readonly (readonly [time: number, x: number, y: number, ease?: KeyEase])[];
}
export interface SlotKeys {
  readonly show?: readonly (readonly [time: number, picture: string | null])[];
  readonly color?: readonly (readonly [time: number, color: string, ease?: KeyEase])[];
}
