/*
 * Gathers the keys that the `saved.ts` files export as `SAVED` and checks that no two distinct key
 * objects have one name.
 */
import { expect, test } from 'vitest';
import type { SaveKey } from './keys';

test('no two owners declare the same key', () => {
  const files = import.meta.glob<Record<string, SaveKey>>('../../**/saved.ts', { eager: true, import: 'SAVED' });
  // An owner may share a key with others.
  const keys = new Set(Object.values(files).flatMap((saved) => Object.values(saved)));
  const names = [...keys].map(({ name }) => name);
  // Without this, a glob that matches nothing would pass the next check.
  expect(names).toContain('items_data');
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
});
