/** Turns a skeleton file into a figure. A mistake in the file gives an error that says where it is. */
import { affineOf } from './affine';
import { type Animation, type Bone, type Color, EASES, Figure, type Key, type SkinPicture, type Slot } from './Figure';
import type { AnimationEntry, KeyEase, PictureEntry, Place, SkeletonFile } from './skeletonFile';

const EASE_NAMES = Object.keys(EASES);
const PLACE_KEYS = ['x', 'y', 'rotation', 'scaleX', 'scaleY'];

function fail(where: string, what: string): never {
  throw new Error(`${where}: ${what}`);
}

/** Fails on an unknown key, because a misspelt one would silently be ignored. */
function checkKeys(entry: object, where: string, allowed: readonly string[]) {
  const wrong = Object.keys(entry).find((key) => !allowed.includes(key));
  if (wrong) fail(where, `"${wrong}" is none of ${allowed.join(', ')}`);
}

function checkNames(entries: readonly { readonly name: string }[], where: string) {
  const names = entries.map(({ name }) => name);
  for (const [index, name] of names.entries()) {
    if (typeof name !== 'string' || names.indexOf(name) !== index) {
      fail(where, `the name "${name}" is wrong or used twice`);
    }
  }
}

function find(list: readonly { readonly name: string }[], name: string, where: string): number {
  const index = list.findIndex((entry) => entry.name === name);
  return index < 0 ? fail(where, `there is no "${name}", or only further down`) : index;
}

function readColor(text: string, where: string): Color {
  if (!/^#([0-9a-f]{2}){3,4}$/i.test(text)) fail(where, `"${text}" is neither #rrggbb nor #rrggbbaa`);
  return [1, 3, 5, 7].map((at) => Number.parseInt(text.slice(at, at + 2) || 'ff', 16));
}

const restOf = ({ x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }: Place) => ({ x, y, rotation, scaleX, scaleY });

export function readFigure(file: SkeletonFile): Figure {
  if (file.format !== 'skeleton-1') fail('format', 'it must be "skeleton-1"');
  checkKeys(file, 'file', ['format', 'bones', 'slots', 'sheet', 'pictures', 'skins', 'animations']);
  checkNames(file.bones, 'bones');
  checkNames(file.slots, 'slots');
  checkNames(file.animations, 'animations');

  const bones = readBones(file);
  const skins = readSkins(file);
  const pictures = new Set(Object.values(skins).flatMap((skin) => Object.keys(skin)));
  const slots = readSlots(file, bones, pictures);
  const animations = file.animations.map((entry) => readAnimation(entry, { bones, slots, pictures }));
  return new Figure(bones, slots, skins, animations, file.sheet ?? null);
}

function readBones(file: SkeletonFile): Bone[] {
  const bones: Bone[] = [];
  for (const entry of file.bones) {
    const where = `bone ${entry.name}`;
    checkKeys(entry, where, ['name', 'parent', ...PLACE_KEYS]);
    const parent = entry.parent === undefined ? -1 : find(bones, entry.parent, where);
    bones.push({ name: entry.name, parent, rest: restOf(entry) });
  }
  return bones;
}

function readSkins(file: SkeletonFile): Record<string, Record<string, SkinPicture>> {
  const skins: Record<string, Record<string, SkinPicture>> = {};
  for (const [skin, own] of Object.entries(file.skins)) {
    const pictures: [string, PictureEntry][] = Object.entries({ ...file.pictures, ...own });
    skins[skin] = {};
    for (const [name, entry] of pictures) {
      checkKeys(entry, `picture ${name}`, ['image', ...PLACE_KEYS]);
      if (file.sheet && !file.sheet.regions[entry.image]) fail(`picture ${name}`, `the sheet has no "${entry.image}"`);
      skins[skin][name] = { image: entry.image, place: affineOf(entry) };
    }
  }
  if (Object.keys(skins).length === 0) fail('skins', 'there must be one at least');
  return skins;
}

/** What slots and animations may refer to. */
interface Parts {
  readonly bones: readonly Bone[];
  readonly slots: readonly Slot[];
  /** The names of the pictures of all skins. */
  readonly pictures: ReadonlySet<string>;
}

const readPicture = (name: string | null, pictures: Parts['pictures'], where: string) =>
  name === null || pictures.has(name) ? name : fail(where, `no skin has a picture "${name}"`);

function readSlots(file: SkeletonFile, bones: Parts['bones'], pictures: Parts['pictures']): Slot[] {
  return file.slots.map((entry) => {
    const { name, bone, show = name, color = '#ffffff' } = entry;
    const where = `slot ${name}`;
    checkKeys(entry, where, ['name', 'bone', 'show', 'color']);
    const picture = readPicture(show, pictures, where);
    return { name, bone: find(bones, bone, where), picture, color: readColor(color, where) };
  });
}

function readAnimation(entry: AnimationEntry, { bones, slots, pictures }: Parts): Animation {
  const { name, duration } = entry;
  const where = `animation ${name}`;
  checkKeys(entry, where, ['name', 'duration', 'bones', 'slots', 'order']);
  if (!(duration > 0)) fail(where, 'its duration must be above 0');
  const track = <Value>(keys: Keys | undefined, size: number, place: string, read: ReadValue<Value>) =>
    readTrack(keys ?? [], size, duration, `${where}, ${place}`, read);
  return {
    name,
    duration,
    bones: Object.entries(entry.bones ?? {}).map(([bone, keys]) => {
      checkKeys(keys, `${where}, ${bone}`, ['rotate', 'move', 'scale']);
      return {
        bone: find(bones, bone, where),
        rotate: track(keys.rotate, 1, `${bone} rotate`, readNumbers),
        move: track(keys.move, 2, `${bone} move`, readNumbers),
        scale: track(keys.scale, 2, `${bone} scale`, readNumbers),
      };
    }),
    slots: Object.entries(entry.slots ?? {}).map(([slot, keys]) => {
      checkKeys(keys, `${where}, ${slot}`, ['show', 'color']);
      return {
        slot: find(slots, slot, where),
        show: track(keys.show, 1, `${slot} show`, ([shown], at) => readPicture(shown as string | null, pictures, at)),
        color: track(keys.color, 1, `${slot} color`, ([color], at) => readColor(String(color), at)),
      };
    }),
    order: track(entry.order, 1, 'order', ([above], at) => readOrder(above as Record<string, string>, slots, at)),
  };
}

type Keys = readonly (readonly unknown[])[];
type ReadValue<Value> = (values: readonly unknown[], where: string) => Value;

/** Between the time and the ease of each key there are `size` values. */
function readTrack<Value>(keys: Keys, size: number, duration: number, where: string, read: ReadValue<Value>) {
  let last = -1;
  return keys.map((key): Key<Value> => {
    const at = `${where}, key ${JSON.stringify(key)}`;
    const time = Number(key[0]);
    const ease = String(key[size + 1] ?? 'linear');
    if (!(time > last && time <= duration)) fail(at, 'times must rise and end with the animation');
    if (!EASE_NAMES.includes(ease)) fail(at, `"${ease}" is none of ${EASE_NAMES.join(', ')}`);
    last = time;
    return { time, value: read(key.slice(1, size + 1), at), ease: ease as KeyEase };
  });
}

const readNumbers = (values: readonly unknown[], where: string) =>
  values.map((value) => (Number.isFinite(value) ? Number(value) : fail(where, `${value} is no number`)));

/** The slots from back to front, with each slot in `above` moved right above the other one. */
function readOrder(above: Readonly<Record<string, string>>, slots: readonly Slot[], where: string): number[] {
  const order = slots.map((_, index) => index);
  for (const [slot, below] of Object.entries(above)) {
    const moved = find(slots, slot, where);
    order.splice(order.indexOf(moved), 1);
    order.splice(order.indexOf(find(slots, below, where)) + 1, 0, moved);
  }
  return order;
}
