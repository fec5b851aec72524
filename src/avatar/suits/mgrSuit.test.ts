import { afterEach, expect, test } from 'vitest';
import { replaceMembers } from '../../core/testing';
import { db } from '../../data/tables/db';
import { items } from '../../data/testing';
import { CURRENCY } from '../../tables/items';
import { PartGetter } from '../sources/PartGetter';
import { parts, shown, startWardrobe, suits } from '../testing';
import { mgrSuit } from './mgrSuit';

const tables = {
  item_db: {
    ...parts({ gown: {}, crown: {}, wand: {} }),
    ...items({ [CURRENCY.diamond]: {} }),
  },
  suit_db: suits({
    11: { parts: ['wand'], gid: 2, versionIdx: 3 },
    2: { parts: ['gown', 'crown'], gid: 1, diamondCount: 20 },
  }),
};
afterEach(() => {
  db.cop.b_version_open = [0];
});

test('a suit is complete with its last part, and its reward is given only once', () => {
  const { mItem } = startWardrobe(tables);
  mItem.addItem('gown', 1);
  expect([mgrSuit.getSuitTypeTitle('2'), mgrSuit.hasSuit('2'), mgrSuit.hasAwardSuit()]).toEqual([[1, 2], false, false]);
  mItem.addItem('crown', 1);
  expect([mgrSuit.getHasSuits(), mgrSuit.hasAwardSuit()]).toEqual([['2'], true]);
  expect(mgrSuit.getSuitAward('2', true)).toEqual({ itemId: CURRENCY.diamond, count: 60 });
  expect(shown).toEqual([{ itemId: CURRENCY.diamond, count: 60 }]);

  const again = startWardrobe(tables, { isNewPlayer: false });
  expect([mgrSuit.getSuitAward('2'), mgrSuit.hasAwardSuit(), again.mItem.getItemCount(CURRENCY.diamond)]).toEqual([
    undefined,
    false,
    60,
  ]);
});

test('suits of a later edition wait for it', () => {
  startWardrobe(tables);
  expect([mgrSuit.getAllSuits(), mgrSuit.getAllSuits(2)]).toEqual([['2'], []]);
  db.cop.b_version_open = [1, 3];
  expect([mgrSuit.getAllSuits(), mgrSuit.getAllSuits(2)]).toEqual([['2', '11'], ['11']]);
});

test('a missing part is returned if it comes from the wanted source', () => {
  const { mItem } = startWardrobe(tables);
  replaceMembers(PartGetter, { getPartJumpType: (partId) => (partId === 'crown' ? 7 : 8) });
  mItem.addItem('gown', 1);
  const named = [undefined, 0, 7, 8].map((source) => mgrSuit.getOnePartBySuitId('2', source));
  expect(named).toEqual(['crown', 'crown', 'crown', null]);
  mItem.addItem('crown', 1);
  expect(mgrSuit.getOnePartBySuitId('2')).toBeNull();
});
