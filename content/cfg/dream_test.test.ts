import { expect, test } from 'vitest';
import { dreams, LONGEST } from '../dreams/dreams';
import places from './dream_test_final_choose_db';
import results from './dream_test_result_db';

const rows = Object.values(results);

test('every way through a dream ends with a character, and another circle leads to another character', () => {
  const finds = dreams.flatMap((dream) =>
    dream.places.flatMap(({ id }) => places[id]!.dreamItemIds.map((seen) => ({ dream, seen }))),
  );
  for (const { dream, seen } of finds) {
    const met = dream.circles.map((_, circle) => {
      const found = rows.filter(
        ({ selectIdArr: [first, last] }) => first === dream.firstCircle + circle && last === seen,
      );
      expect(found).toHaveLength(1);
      return found[0]!.name;
    });
    expect(new Set(met).size).toBe(met.length);
  }
});

test('every character can be met, every print can be lit, and no two ways end with the same words', () => {
  const everybody = dreams.reduce((sum, { meetings }) => sum + meetings.length, 0);
  expect(new Set(rows.map(({ name }) => name)).size).toBe(everybody);
  expect(new Set(rows.map(({ desc }) => desc)).size).toBe(rows.length);
  const guarded = rows.filter(({ selectIdArr: [circle] }) => circle < dreams[1].firstCircle);
  expect(new Set(guarded.map(({ printingId }) => printingId)).size).toBe(9);
});

test('each line of a result fits', () => {
  const lines = rows.flatMap(({ desc }) => desc.split('\\n'));
  expect(lines.filter((line) => line.length > LONGEST)).toEqual([]);
});
