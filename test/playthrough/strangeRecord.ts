/** A save record that no build has written: each value fits its shape, but most ids and numbers mean nothing. */
import { safeParse } from 'valibot';
import type { SaveKey } from '../../src/core/save/keys';
import type { Shape } from '../../src/core/save/shape';
import { Timer } from '../../src/core/Timer';

const owners = import.meta.glob<Record<string, SaveKey>>('../../src/**/saved.ts', { eager: true, import: 'SAVED' });
/** The keys of all owners. */
export const KEYS = Object.values(owners).flatMap((keys) => Object.values(keys));

const NUMBERS = [0, 1, 2, 5, 9999];
const TEXTS = ['1', '3', '1001', 'gone', ''];
const IDS = ['1', '2', '1001', 'gone'];
const CODES = [true, false, 0, 1, 2, 3, 4, '0', '1', '2', null];
const LENGTH = 3;

/** The parts of a shape, as its library keeps them. */
interface Inside {
  readonly type: string;
  readonly pipe?: readonly Inside[];
  /** What stands in an object, a list, a map, and in something that may be missing. */
  readonly entries?: Readonly<Record<string, Inside>>;
  readonly item?: Inside;
  readonly value?: Inside;
  readonly wrapped?: Inside;
}

/** Gives a value that fits the shape. */
function fill(shape: Shape, random: () => number): unknown {
  // Moments are sound by the clock.
  Timer.updateTime();
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];
  const make = (inside: Inside): unknown => {
    const { entries, item, value, wrapped } =
      [inside, ...(inside.pipe ?? [])].find((part) => part.entries ?? part.item ?? part.value ?? part.wrapped) ?? {};
    if (entries) return Object.fromEntries(Object.entries(entries).map(([name, field]) => [name, make(field)]));
    if (item) return Array.from({ length: LENGTH }, () => make(item));
    if (value) return Object.fromEntries(IDS.map((id) => [id, make(value)]));
    if (wrapped) return make(wrapped);
    if (inside.type === 'number') return pick(NUMBERS);
    if (inside.type === 'string') return pick(TEXTS);
    // A shape with a start value takes everything, and gives back what is sound.
    return pick(CODES.filter((code) => safeParse(inside as never, code).output === code));
  };
  return make(shape as unknown as Inside);
}

const DAMAGES = [null, 'text', 7.5, [[]], { a: [] }, true];
const DAMAGED = 0.3;

/** A record with all keys of the game. Some hold a value that was damaged. */
export const strangeRecord = (random: () => number) =>
  Object.fromEntries(
    KEYS.map(({ name, shape }) => [
      name,
      random() < DAMAGED ? DAMAGES[Math.floor(random() * DAMAGES.length)] : fill(shape, random),
    ]),
  );
