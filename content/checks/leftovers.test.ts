/*
 * Runs two of the finders on small inputs, the table one against the real sources in src.
 */
import { expect, test } from 'vitest';
import { findEmptyTables, findUndrawnPictures } from './leftovers';

test('a table may only be empty if no code reads it', () => {
  // With no rows passed, each registered table counts as empty, so the search for a reader alone
  // decides which are reported.
  const names = findEmptyTables({}).map((fault) => fault.replace(/:.*/, ''));
  expect(names).toEqual(expect.arrayContaining(['item_db', 'level_db', 'dress_up_room_lottery_db']));
  expect(names).not.toContain('lottery_db');
});

test('a picture that a view names must exist', () => {
  const image = (skin: string) => ({ type: 'Image', props: { skin } });
  const root = { type: 'View', props: {}, children: [image('res/a.png'), image('res/b.png')] };
  const faults = findUndrawnPictures([{ source: 'PanelA.ts', root }], new Set(['res/a.png']));
  expect(faults).toEqual(['PanelA.ts: nobody drew res/b.png']);
});
