import { expect, test } from 'vitest';
import { FileRecord } from '../../core/save/FileRecord';
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';
import { items, startData } from '../testing';
import { DailyCount } from './DailyCount';
import { models } from './models';

const SAVED = saveKeys({
  plays: shape.optional(shape.number()),
  lessons: shape.fields({ left: shape.optional(shape.number()) }),
});
const inBag = (id: string) => ({
  giveBack: (count: number) => models.mItem.giveBack(id, count),
  get count() {
    return models.mItem.getItemCount(id);
  },
  set count(count) {
    const change = count - this.count;
    if (change > 0) models.mItem.addItem(id, change);
    else models.mItem.subItem(id, -change);
  },
});

DailyCount.ofItem('ticket', 3);
const counts = {
  'a number': DailyCount.saved(SAVED.plays, 3),
  'a field': DailyCount.ofField(SAVED.lessons, 'left', () => 3),
  'tickets in her bag': inBag('ticket'),
};

test.each(Object.entries(counts))(
  '%s: free ones are refilled, and others stay until the player uses them',
  (_, held) => {
    startData({ item_db: items({ ticket: {} }) });
    const nextMorning = (...changes: readonly number[]) => {
      for (const change of changes) held.count += change;
      DailyCount.beginDay();
      return held.count;
    };
    expect(nextMorning()).toBe(3);
    // Unused free ones do not pile up.
    expect([nextMorning(), nextMorning(-2)]).toEqual([3, 3]);
    // The player buys four when no free one is left, and uses one of them.
    expect(nextMorning(-3, 4, -1)).toBe(6);
    // The free ones are used first, no matter when the player bought the others.
    expect([nextMorning(2, -4), nextMorning(-5)]).toEqual([7, 5]);
    expect(nextMorning(-5)).toBe(3);

    // What is returned is as it was before: a free one, or one that the player has bought.
    const useAndReturn = (count: number) => {
      held.count -= count;
      held.giveBack(count);
    };
    useAndReturn(1);
    expect([held.count, nextMorning()]).toEqual([3, 3]);
    held.count += 2;
    held.count -= 3;
    useAndReturn(1);
    expect([held.count, nextMorning()]).toEqual([2, 5]);
    useAndReturn(4);
    expect([held.count, nextMorning()]).toEqual([5, 5]);
  },
);

test('if an older record does not say what was free, nothing is lost either', () => {
  startData({});
  FileRecord.setData(SAVED.plays, 8);
  DailyCount.beginDay();
  expect(counts['a number'].count).toBe(8);
  startData({});
  FileRecord.setData(SAVED.plays, 1);
  DailyCount.beginDay();
  expect(counts['a number'].count).toBe(3);
});
