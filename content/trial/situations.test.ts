/*
 * Checks the stage table of the trial for gaps that would show only during play: levels with too
 * few situations, parts that the wardrobe does not know, and acts that no outcome plays.
 */
import { expect, test } from 'vitest';
import stages from '../cfg/part_select_game_stage_db';
import { wardrobe } from '../models/wardrobe/wardrobe';

const rows = Object.values(stages);

test('every level has situations to choose from, even after the first three', () => {
  for (let level = 0; level < 15; level++) {
    // Levels 0 to 14 are checked. A row counts for each level in its list, so one situation can
    // serve several.
    expect(rows.filter(({ levels }) => levels.includes(level)).length, `level ${level}`).toBeGreaterThanOrEqual(4);
  }
});

test('both parts exist, and all six acts are played', () => {
  const known = new Set(wardrobe.map(({ id }) => id));
  // Strange rows are collected instead of counted, so a failure prints them with their ids.
  const strange = rows.filter(({ correctPartId, wrongPartId }) => !known.has(correctPartId) || !known.has(wrongPartId));
  expect(strange).toEqual([]);
  const acts = rows.flatMap(({ correctCinemaData, wrongCinemaData }) => [
    correctCinemaData.animIdx,
    wrongCinemaData.animIdx,
  ]);
  expect(new Set(acts).size).toBe(6);
});
