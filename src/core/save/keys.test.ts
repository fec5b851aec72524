import { expect, test } from 'vitest';
import type { SaveKey } from './keys';

test('no two owners declare the same key', () => {
  const files = import.meta.glob<Record<string, SaveKey>>('../../**/saved.ts', { eager: true, import: 'SAVED' });
  const names = Object.values(files).flatMap(Object.keys);
  expect(names).toContain('items_data');
  expect(names.filter((name, place) => names.indexOf(name) !== place)).toEqual([]);
});
