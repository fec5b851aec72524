import type { DropId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import { Mathf } from '../../core/tools/Mathf';
import { calcWheelTarget } from '../../core/tools/picks';
import { DROP_LOOP, DROP_TYPE, type DropEntry, type DropRow } from '../../tables/items';
import { SAVED } from '../saved';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { models } from './models';

interface Dropped extends ItemInfo {
  /** The index of this reward among the drop's entries. */
  index: number;
}

/** Rates are out of ten thousand, so this rate always wins. */
const CERTAIN = 10_000;

/**
 * Draws rewards. It only returns the result; the caller gives it to the player. Things that the player already has, and
 * may have only once, are skipped as long as the drop holds something else.
 */
export class mDrop extends _mBase {
  /**
   * Draws a drop. For a drop in order, a preview shows the next entry without using it up; other kinds are drawn as
   * usual.
   */
  makeDrop(id: DropId | undefined, preview = false): Dropped[] {
    const row = db.get_drop_db(id);
    if (row?.type === DROP_TYPE.inOrder) {
      const next = this.makeLottery(row.id, preview);
      return next ? [next] : [];
    }
    const draw = row && DRAWS[row.type];
    if (!draw || !models.mSwitch.check(row.switchId)) return [];
    const drops = draw(row);
    models.mSwitch.active(row.switchId);
    return drops;
  }

  makeLottery(id: DropId | undefined, preview = false): Dropped | undefined {
    const row = db.get_drop_db(id);
    if (row?.type !== DROP_TYPE.inOrder || !models.mSwitch.check(row.switchId)) return undefined;
    if (!preview) models.mSwitch.active(row.switchId);
    const position = this.nextPosition(row);
    const entry = row.items[position];
    if (!entry || (!preview && !this.moveOn(row, position + 1))) return undefined;
    return toDropped(entry, position);
  }

  /**
   * Where a drop in order continues. Earlier entries are not lost: the list may have grown, and whatever the player
   * lacks from it comes at the end.
   */
  private nextPosition({ id, items, loop = DROP_LOOP.stop }: Readonly<DropRow>) {
    const start = FileRecord.getData(SAVED.lotter_data)[id] ?? 0;
    const ahead = items.findIndex((item, position) => position >= start && !isSpare(item));
    if (ahead >= 0) return ahead;
    const [missed] = this.getMissingItems(id);
    return missed?.index ?? (loop === DROP_LOOP.stop ? items.length : start);
  }
  /** Moves a drop in order to its next entry. Returns false if the row does not say what follows the last one. */
  private moveOn({ id, items, loop = DROP_LOOP.stop }: Readonly<DropRow>, position: number) {
    const after = { [DROP_LOOP.stop]: items.length, [DROP_LOOP.restart]: 0, [DROP_LOOP.repeatLast]: items.length - 1 };
    const next = position < items.length ? position : after[loop];
    if (next === undefined) {
      Logger.error(`未知循环类型，lotteryId:[${id}]`);
      return false;
    }
    FileRecord.changeData(SAVED.lotter_data, { [id]: next });
    return true;
  }

  /** Everything that the drop could give, for showing to the player. */
  getAllDropItems(id: DropId | undefined): Dropped[] {
    return db.get_drop_db(id)?.items.map(toDropped) ?? [];
  }
  /** The clothes and other unique things in the drop that the player lacks. */
  getMissingItems(id: DropId | undefined): Dropped[] {
    return this.getAllDropItems(id).filter(({ itemId }) => models.mItem.isMissing(itemId));
  }
}

/** How drops are drawn that do not give their entries in order. */
const DRAWS: Readonly<Record<number, (row: Readonly<DropRow>) => Dropped[]>> = {
  [DROP_TYPE.eachByChance]: drawEach,
  [DROP_TYPE.oneByWeight]: drawOne,
};

const isSpare = ({ id }: DropEntry) => models.mItem.isSpare(id);

function toDropped({ id, min, max }: DropEntry, index: number): Dropped {
  return { itemId: id, count: Mathf.random(min, max), index };
}

function drawEach({ items }: Readonly<DropRow>) {
  return items.flatMap((entry, index) => (Mathf.random(CERTAIN) <= entry.rate ? toDropped(entry, index) : []));
}

/**
 * Draws at most one entry. The rates share one draw, and the rest of it gives nothing. A thing that the player need not
 * have twice is replaced by one of the others, according to their rates.
 */
function drawOne({ items }: Readonly<DropRow>) {
  let draw = Mathf.random(CERTAIN);
  const drawn = items.find(({ rate }) => {
    const isIt = draw <= rate;
    draw -= rate;
    return isIt;
  });
  if (!drawn) return [];
  const others = items.filter((entry) => !isSpare(entry));
  const won = (isSpare(drawn) && calcWheelTarget(others, 'rate')) || drawn;
  return [toDropped(won, items.indexOf(won))];
}
