import type { ItemId } from '../../contracts/rows';
import { guarded } from '../../core/guarded';
import { FileRecord } from '../../core/save/FileRecord';
import type { SaveKey } from '../../core/save/keys';
import { SAVED } from '../saved';
import { models } from './models';

/** Where a daily count is stored. `read` returns undefined if nothing was saved yet. */
interface Place {
  readonly name: string;
  read(): number | undefined;
  write(count: number): void;
}
/** The number that the player gets each day. It may depend on how many free ones were left the day before. */
type Free = number | ((unused: number) => number);

/**
 * A number that is refilled for free each day: tickets, plays, lessons, energy. It only needs to be declared; a new day
 * refills it automatically.
 *
 * The player uses the free ones first. Those that were bought, won or earned stay until they are used, and a new day
 * adds to them.
 */
export class DailyCount {
  private static readonly all: DailyCount[] = [];

  constructor(
    private readonly place: Place,
    private readonly free: Free,
  ) {
    DailyCount.all.push(this);
  }
  static saved(key: SaveKey<number | undefined>, free: Free) {
    const write = (count: number) => FileRecord.setData(key, count);
    return new DailyCount({ name: key.name, read: () => FileRecord.getData(key), write }, free);
  }
  static ofField<Field extends string>(
    key: SaveKey<{ [Name in Field]?: number | undefined }>,
    field: NoInfer<Field>,
    free: Free,
  ) {
    const read = () => FileRecord.getData(key)[field];
    const write = (count: number) => FileRecord.setData(key, { ...FileRecord.getData(key), [field]: count });
    return new DailyCount({ name: `${key.name}.${field}`, read, write }, free);
  }
  /** Tickets in the player's bag, managed by `mItem`. */
  static ofItem(id: ItemId, free: Free) {
    const write = (count: number) => models.mItem.setItem(id, count);
    return new DailyCount({ name: id, read: () => models.mItem.getItemCount(id), write }, free);
  }

  get count(): number {
    return this.place.read() ?? this.freeAfter(0);
  }
  set count(count: number) {
    const left = Math.max(0, count);
    if (left < this.count) changeFree(this.place.name, left - this.count);
    this.place.write(left);
  }
  /** Returns what the player used for something that did not happen. For tickets in the bag, use `mItem.giveBack`. */
  giveBack(count: number) {
    changeFree(this.place.name, count);
    this.place.write(this.count + count);
  }
  private freeAfter(unused: number) {
    return typeof this.free === 'number' ? this.free : this.free(unused);
  }

  /** Refills all daily counts of the game. */
  static beginDay() {
    for (const each of this.all) guarded(`DailyCount ${each.place.name}`, () => each.fillUp());
  }
  private fillUp() {
    const { name } = this.place;
    const left = FileRecord.getData(SAVED.free_left)[name];
    // An older record does not tell them apart. Then as many as possible count as free.
    const unused = Math.min(this.count, Math.max(0, left ?? this.freeAfter(this.count)));
    const free = Math.max(unused, this.freeAfter(unused));
    this.place.write(this.count - unused + free);
    FileRecord.changeData(SAVED.free_left, { [name]: free });
  }
}

/**
 * Notes that some were used, as a negative change, or returned. The free ones are used first. Once these are gone, the
 * saved number goes below 0: it counts the others that were used, because they come back first.
 */
export function changeFree(name: string, change: number) {
  const free = FileRecord.getData(SAVED.free_left)[name];
  if (free !== undefined) FileRecord.changeData(SAVED.free_left, { [name]: free + change });
}
