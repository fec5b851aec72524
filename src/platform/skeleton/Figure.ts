import { type Affine, affineOf, within } from './affine';
import type { KeyEase, Place, SheetEntry } from './skeletonFile';

/** Where everything is at one moment. */
export interface Pose {
  /** The bones, by their indexes in the figure. */
  readonly bones: readonly Affine[];
  /** The slots, from back to front. */
  readonly slots: readonly PosedSlot[];
  /** What the pose looks like, by skin, as far as it was needed. */
  readonly looks: Record<string, readonly DrawnSlot[]>;
}
interface PosedSlot {
  readonly slot: number;
  readonly bone: number;
  /** The picture's name in the skins. */
  readonly picture: string | null;
  readonly color: Color;
}
/** Red, green, blue and alpha, 0 to 255. */
export type Color = readonly number[];

/** A slot of a pose in a skin, as it is drawn. */
export interface DrawnSlot {
  readonly slot: number;
  /** Null for a slot that shows nothing. */
  readonly image: string | null;
  readonly place: Affine;
  /** As 0xRRGGBB. */
  readonly tint: number;
  readonly alpha: number;
}

export interface Key<Value> {
  readonly time: number;
  readonly value: Value;
  readonly ease: KeyEase;
}
export type Track<Value> = readonly Key<Value>[];

export interface Bone {
  readonly name: string;
  /** The index of the parent bone, or -1 for none. */
  readonly parent: number;
  readonly rest: Required<Place>;
}
export interface Slot {
  readonly name: string;
  readonly bone: number;
  readonly picture: string | null;
  readonly color: Color;
}
export interface SkinPicture {
  readonly image: string;
  readonly place: Affine;
}
export interface Animation {
  readonly name: string;
  readonly duration: number;
  readonly bones: readonly {
    readonly bone: number;
    readonly rotate: Track<readonly number[]>;
    readonly move: Track<readonly number[]>;
    readonly scale: Track<readonly number[]>;
  }[];
  readonly slots: readonly {
    readonly slot: number;
    readonly show: Track<string | null>;
    readonly color: Track<Color>;
  }[];
  /** Slots from back to front. */
  readonly order: Track<readonly number[]>;
}

/** Seconds, or poses, by which sums of frame times may miss a round number. */
export const TOLERANCE = 1e-6;

export const NO_PLACE: Affine = affineOf({});

export const EASES: Record<KeyEase, (t: number) => number> = {
  linear: (t) => t,
  step: () => 0,
  in: (t) => t * t,
  out: (t) => t * (2 - t),
  smooth: (t) => 0.5 - Math.cos(Math.PI * t) / 2,
};

/** The index of the last key at or before the time, or -1. */
function keyAt<Value>(track: Track<Value>, time: number): number {
  let index = track.length - 1;
  while (index >= 0 && track[index]!.time > time) index -= 1;
  return index;
}

function between(track: Track<readonly number[]>, time: number): readonly number[] | null {
  const index = Math.max(0, keyAt(track, time));
  const from = track[index];
  const to = track[index + 1];
  if (!from) return null;
  if (!to || time <= from.time) return from.value;
  const part = EASES[from.ease]((time - from.time) / (to.time - from.time));
  return from.value.map((value, i) => value + (to.value[i]! - value) * part);
}

/** A figure as described by its file. It returns the pose at any time and keeps the poses it has calculated. */
export class Figure {
  /** The calculated poses, by their number per second. */
  private readonly frames = new Map<Animation, Record<number, Pose[]>>();
  private readonly lastDrawn: DrawnSlot[] = [];

  constructor(
    private readonly bones: readonly Bone[],
    private readonly slots: readonly Slot[],
    /** Skin name -> picture name -> picture. */
    readonly skins: Readonly<Record<string, Readonly<Record<string, SkinPicture>>>>,
    readonly animations: readonly Animation[],
    readonly sheet: SheetEntry | null,
  ) {}

  get slotCount(): number {
    return this.slots.length;
  }
  /** All picture files. */
  get images(): string[] {
    if (this.sheet) return [this.sheet.image];
    const pictures = Object.values(this.skins).flatMap((skin) => Object.values(skin));
    return [...new Set(pictures.map(({ image }) => image))];
  }
  /** The index of a bone, or -1 if there is none with that name. */
  boneIndex(name: string): number {
    return this.bones.findIndex((bone) => bone.name === name);
  }

  /** How many poses an animation has at `rate` poses per second. The last one is its exact end. */
  frameCount(animation: Animation, rate: number): number {
    return Math.ceil(animation.duration * rate - TOLERANCE) + 1;
  }
  frame(animation: Animation, rate: number, index: number): Pose {
    let rates = this.frames.get(animation);
    if (!rates) {
      rates = {};
      this.frames.set(animation, rates);
    }
    rates[rate] ??= [];
    const frames = rates[rate];
    frames[index] ??= this.pose(animation, Math.min(index / rate, animation.duration));
    return frames[index];
  }

  /** The pose at a time of an animation; without an animation, the rest pose. */
  pose(animation: Animation | null, time: number): Pose {
    const places = this.bones.map(({ rest }) => ({ ...rest }));
    for (const { bone, rotate, move, scale } of animation?.bones ?? []) {
      const place = places[bone]!;
      const [degrees = 0] = between(rotate, time) ?? [];
      const [x = 0, y = 0] = between(move, time) ?? [];
      const [scaleX = 1, scaleY = 1] = between(scale, time) ?? [];
      place.rotation += degrees;
      place.x += x;
      place.y += y;
      place.scaleX *= scaleX;
      place.scaleY *= scaleY;
    }
    const bones: Affine[] = [];
    for (const [index, { parent }] of this.bones.entries()) {
      const own = affineOf(places[index]!);
      bones.push(parent < 0 ? own : within(bones[parent]!, own));
    }

    const slots = this.slots.map(({ bone, picture, color }, slot) => ({ slot, bone, picture, color }));
    for (const { slot, show, color } of animation?.slots ?? []) {
      const posed = slots[slot]!;
      const shown = show[keyAt(show, time)];
      if (shown) posed.picture = shown.value;
      posed.color = between(color, time) ?? posed.color;
    }
    const order = animation?.order[keyAt(animation.order, time)]?.value;
    return { bones, slots: order ? order.map((slot) => slots[slot]!) : slots, looks: {} };
  }

  /** What a pose looks like in a skin, from back to front. */
  look(pose: Pose, skin: string): readonly DrawnSlot[] {
    pose.looks[skin] ??= pose.slots.map((slot) => this.drawSlot(slot, pose.bones, skin));
    return pose.looks[skin];
  }
  /** Returns the same object again if the slot looks as in the previous pose. */
  private drawSlot({ slot, bone, picture: name, color }: PosedSlot, bones: readonly Affine[], skin: string): DrawnSlot {
    const picture = name === null ? undefined : this.skins[skin]?.[name];
    const [red = 0, green = 0, blue = 0, alpha = 0] = color;
    const drawn = {
      slot,
      image: picture?.image ?? null,
      place: picture ? within(bones[bone]!, picture.place) : NO_PLACE,
      tint: (Math.round(red) << 16) | (Math.round(green) << 8) | Math.round(blue),
      alpha: alpha / 255,
    };
    const last = this.lastDrawn[slot];
    if (last && looksLike(last, drawn)) return last;
    this.lastDrawn[slot] = drawn;
    return drawn;
  }
}

function looksLike(one: DrawnSlot, other: DrawnSlot): boolean {
  if (one.image !== other.image || one.tint !== other.tint || one.alpha !== other.alpha) return false;
  const { place } = other;
  return Object.entries(one.place).every(([axis, value]) => value === place[axis as keyof Affine]);
}
