/*
 * Turns every choice of every round into a wardrobe id and checks the ids against two groups that
 * must not be offered. `piece` throws on a name that the wardrobe lacks, so one such name stops
 * both tests.
 */
import { expect, test } from 'vitest';
import config from '../cfg/fashion_show_config_db';
import { wardrobe } from '../models/wardrobe/wardrobe';
import { piece } from './pieces';
import { themes } from './themes';

const offered = themes.flatMap(({ rounds }) => rounds.flat()).map(piece);

test('no theme offers the dress that everybody wears at the start, because the change would not be visible', () => {
  expect(offered.filter((id) => config[1].originPartIds.includes(id))).toEqual([]);
});

test('no theme offers a parasol, because it hides the head of whoever stands behind it', () => {
  const parasols = wardrobe.filter(({ look }) => look?.piece === 'parasol').map(({ id }) => id);
  // Without any parasols in the list, the next check would pass without testing anything.
  expect(parasols.length).toBeGreaterThan(0);
  expect(offered.filter((id) => parasols.includes(id))).toEqual([]);
});
