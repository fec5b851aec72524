/*
 * Compares the hints that the album shows with the content tables they describe, so that a change
 * on one side alone fails here. The hints name staves, count stages and state conditions, and each
 * test checks one of these against its table.
 */
import { expect, test } from 'vitest';
import { PETID_DICT } from '../../src/features/collect/pets/petSources';
import { STAFFID_DICT } from '../../src/features/collect/staves/staffSources';
import staves from './collect_staff_db';
import chapters from './role_house_chapter_db';
import stages from './role_house_stage_config_db';

test('a staff that is won in pieces has the same name in the album and on the page that explains how', () => {
  const names: Readonly<Record<string, { readonly name: string } | undefined>> = staves;
  const promises = Object.entries(STAFFID_DICT).map(([id, { desc }]) => [names[id]?.name, desc] as const);
  // A staff without a row in the table has no name and fails too. Comparing with an empty list
  // makes a failure show the pairs that disagree.
  expect(promises.filter(([name, desc]) => !name || !desc.includes(name))).toEqual([]);
});

test('the page of the deer says how many stages bring a piece', () => {
  expect(PETID_DICT[1].note).toContain(`每玩完${stages['1'].maxProgress}关`);
});

test('a staff from a solved chapter requires nothing else', () => {
  const given = Object.values(chapters).flatMap((chapter) => ('rewardId' in chapter ? [chapter.rewardId] : []));
  // At least one chapter must give a staff that has a hint. Otherwise the next check would pass
  // without looking at anything.
  expect(given.filter((staff) => STAFFID_DICT[staff])).not.toEqual([]);
  expect(given.filter((staff) => STAFFID_DICT[staff]?.note)).toEqual([]);
});
