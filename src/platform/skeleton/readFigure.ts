/** Turns a skeleton file into a figure. A mistake in the file ends in an error that says where it is. */
import { affineOf } from './affine';
import {
  type Animation,
  type Bone,
  type Color,
  Figure,
  type Key,
  type SkinPicture,
  type Slot,
  type Track,
} from './Figure';
import type { AnimationEntry, KeyEase, PictureEntry, Place, SkeletonFile } from './skeletonFile';

const EASE_NAMES: readonly string[] = ['linear', 'step', 'in', 'out', 'smooth'] satisfies KeyEase[];
const PLACE_KEYS = ['x', 'y', 'rotation', 'scaleX', 'scaleY'];

function fail(where: string, what: string): never {
  throw new Error(`${where}: ${what}`);
}

/** Fails on an unknown key, since a misspelt one would be passed over in silence. */
function checkKeys(entry: object, where: string, allowed: readonly string[]) {
  const wrong = Object.keys(entry).find((key) => !allowed.includes(key));
  if (wrong) fail(where, `"${wrong}" is none of ${allowed.join(', ')}`);
}

function checkNames(entries: readonly { readonly name: string }[], where: string) {
  const names = entries.map(({ name }) => name);
  for (const [index, name] of names.entries()) {
    if (typeof name !== 'string' || names.indexOf(name) !== index)
      fail(where, `the name "${name}" is wrong or used twice`);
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

  const bones: Bone[] = [];
  for (const entry of file.bones) {
    const where = `bone ${entry.name}`;
    checkKeys(entry, where, ['name', 'parent', ...PLACE_KEYS]);
    const parent = entry.parent === undefined ? -1 : find(bones, entry.parent, where);
    bones.push({ name: entry.name, parent, rest: restOf(entry) });
  }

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

  const known = new Set(Object.values(skins).flatMap((skin) => Object.keys(skin)));
  const readPicture = (name: string | null, where: string) =>
    name === null || known.has(name) ? name : fail(where, `no skin has a picture "${name}"`);
  const slots: Slot[] = file.slots.map((entry) => {
    const { name, bone, show = name, color = '#ffffff' } = entry;
    const where = `slot ${name}`;
    checkKeys(entry, where, ['name', 'bone', 'show', 'color']);
    return { name, bone: find(bones, bone, where), picture: readPicture(show, where), color: readColor(color, where) };
  });

  const readAnimation = (entry: AnimationEntry): Animation => {
    const { name, duration } = entry;
    const where = `animation ${name}`;
    checkKeys(entry, where, ['name', 'duration', 'bones', 'slots', 'order']);
    if (!(duration > 0)) fail(where, 'its duration must be above 0');

    /** `size` values stand between the time and the ease of each key. */
    const readTrack = <Value>(
      keys: readonly (readonly unknown[])[] | undefined,
      size: number,
      place: string,
      read: (values: readonly unknown[], at: string) => Value,
    ): Track<Value> => {
      let last = -1;
      return (keys ?? []).map((key): Key<Value> => {
        const at = `${where}, ${place}, key ${JSON.stringify(key)}`;
        const time = Number(key[0]);
        const ease = String(key[size + 1] ?? 'linear');
        if (!(time > last && time <= duration)) fail(at, 'times must rise and end with the animation');
        if (!EASE_NAMES.includes(ease)) fail(at, `"${ease}" is none of ${EASE_NAMES.join(', ')}`);
        last = time;
        return { time, value: read(key.slice(1, size + 1), at), ease: ease as KeyEase };
      });
    };
    const readNumbers = (values: readonly unknown[], at: string) =>
      values.map((value) => (Number.isFinite(value) ? Number(value) : fail(at, `${value} is no number`)));
    const readOrder = (above: Readonly<Record<string, string>>, at: string) => {
      const order = slots.map((_, index) => index);
      for (const [slot, below] of Object.entries(above)) {
        order.splice(order.indexOf(find(slots, slot, at)), 1);
        order.splice(order.indexOf(find(slots, below, at)) + 1, 0, find(slots, slot, at));
      }
      return order;
    };

    return {
      name,
      duration,
      bones: Object.entries(entry.bones ?? {}).map(([bone, keys]) => {
        checkKeys(keys, `${where}, ${bone}`, ['rotate', 'move', 'scale']);
        return {
          bone: find(bones, bone, where),
          rotate: readTrack(keys.rotate, 1, `${bone} rotate`, readNumbers),
          move: readTrack(keys.move, 2, `${bone} move`, readNumbers),
          scale: readTrack(keys.scale, 2, `${bone} scale`, readNumbers),
        };
      }),
      slots: Object.entries(entry.slots ?? {}).map(([slot, keys]) => {
        checkKeys(keys, `${where}, ${slot}`, ['show', 'color']);
        return {
          slot: find(slots, slot, where),
          show: readTrack(keys.show, 1, `${slot} show`, ([name], at) => readPicture(name as string | null, at)),
          color: readTrack(keys.color, 1, `${slot} color`, ([color], at) => readColor(String(color), at)),
        };
      }),
      order: readTrack(entry.order, 1, 'order', ([above], at) => readOrder(above as Record<string, string>, at)),
    };
  };
  return new Figure(bones, slots, skins, file.animations.map(readAnimation), file.sheet ?? null);
}
