/** Checks the tables of the card stages against each other. */
import { describe, expect, test } from 'vitest';
import { twoYearsCards } from '../../src/features/card/constants';
import type { CardStageRow } from '../../src/tables/card-stages';
import newYearStages from '../cfg/card_new_year_stage_db';
import specialStages from '../cfg/card_special_stage_db';
import stages from '../cfg/card_stage_db';
import iceLotusStages from '../cfg/card_stage_ice_lotus_db';
import sealStages from '../cfg/card_stage_seal_db';
import winterStages from '../cfg/card_stage_winter_db';
import twoYearsStages from '../cfg/card_two_years_stage_db';

/**
 * Normal and festival stages share one table and are told apart by type. Object.values lists
 * whole-number keys in ascending order, so the checks below on first rows and on order depend on
 * the table's keys as well as on its ids.
 */
const paths: Readonly<Record<string, readonly Omit<CardStageRow, 'type'>[]>> = {
  normal: Object.values(stages).filter(({ type }) => type === 1),
  festival: Object.values(stages).filter(({ type }) => type === 2),
  twoYears: Object.values(twoYearsStages),
  newYear: Object.values(newYearStages),
};
const bosses = { specialStages, iceLotusStages, sealStages, winterStages };

test('the paths have all their stages, and start on the left', () => {
  const lengths = Object.fromEntries(Object.entries(paths).map(([name, rows]) => [name, rows.length]));
  expect(lengths).toEqual({ normal: 40, festival: 10, twoYears: 7, newYear: 12 });
  for (const rows of Object.values(paths)) {
    // The first id of a path is odd, and the next line wants ids without gaps, so odd and even ids
    // alternate along the path.
    expect(rows[0]!.id % 2).toBe(1);
    expect(rows.map(({ id }) => id)).toEqual(rows.map((_, index) => rows[0]!.id + index));
  }
});

test('every stage and every opponent has a different name', () => {
  const rows = [...Object.values(paths).flat(), ...Object.values(bosses).flatMap((family) => Object.values(family))];
  const names = rows.map(({ name }) => name);
  // indexOf finds the first row with a name, so what remains here is each repeat after it, and a
  // failure prints the shared names.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

describe('rewards', () => {
  const all = Object.values(paths).flat();
  test('each card is given only once', () => {
    // The second entry of collectReward2 is the count; rows without that reward pass.
    expect(all.filter(({ collectReward2 }) => collectReward2 && collectReward2[1] !== 1)).toEqual([]);
  });
  test('a fragment has a currency to hide behind', () => {
    expect(all.filter(({ fragmentReward, collectReward1 }) => fragmentReward && !collectReward1)).toEqual([]);
  });
  test("the new year's result can pay every row", () => {
    // A row whose only reward is collectReward3 fails here.
    expect(paths.newYear!.filter(({ collectReward1, collectReward2 }) => !collectReward1 && !collectReward2)).toEqual(
      [],
    );
  });
  test('the anniversary gives its seven cards', () => {
    // The order counts too: the stages must give the cards in the order of twoYearsCards.
    expect(paths.twoYears!.map(({ collectReward2 }) => collectReward2?.[0])).toEqual(twoYearsCards);
  });
});

test('each family of bosses has two of each difficulty', () => {
  for (const family of Object.values(bosses)) {
    // The types follow the row order, because two neighbouring rows share a difficulty: indexes 0
    // and 1 give 1, and 4 and 5 give 3.
    expect(Object.values(family).map(({ type }) => type)).toEqual([1, 1, 2, 2, 3, 3]);
  }
});
test('opponents with the same card require the same number of wins', () => {
  // The prefix keeps the two families apart, so a card that is in both may need different numbers
  // of wins.
  const needs = [
    ...Object.values(sealStages).map(({ rewardCardId, unsealNeedCount }) => [
      `sealed ${rewardCardId}`,
      unsealNeedCount,
    ]),
    ...Object.values(winterStages).map(({ rewardCardId, getNeedCount }) => [`winter ${rewardCardId}`, getNeedCount]),
  ];
  // Object.fromEntries keeps the last of equal keys, so the reversed copy lets the first row of
  // each card win. Later rows are then measured against it.
  const first = Object.fromEntries([...needs].reverse());
  expect(needs.filter(([card, need]) => first[card!] !== need)).toEqual([]);
});
