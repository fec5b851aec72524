/**
 * A child who played the very first version comes back: `earlierRecord.json` is what that version saved on the second
 * day.
 */
import { expect, test } from 'vitest';
import { readTables } from '../../content/pipeline/tables';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { DAY } from '../../src/core/tools/seconds';
import type { Configuration } from '../../src/tables/registry';
import earlier from './earlierRecord.json';
import { Game } from './Game';
import { helpClient } from './helpClient';
import { hubOf } from './onHub';
import { mainQuestsOf, wakeDoll } from './services';

const stored = { [STORAGE_KEY]: JSON.stringify(earlier) };
/** The time until a little after it was saved. */
const A_DAY = DAY + 600;

test('a record of the first version restores everything that the player owned', async () => {
  const game = await Game.startToTitle(await Game.start(), A_DAY, { stored });
  for (const [item, count] of Object.entries(earlier.items_data)) {
    expect(game.count(item), item).toBeGreaterThanOrEqual(count);
  }
  game.enterHub();
  wakeDoll(game);
  expect(hubOf(game).home.avatar!.getWearParts()).toMatchObject(earlier.KEY_PART_WEAR);
  expect(game.registry.mgrLevel.getLastLevel()).toBe(2);
  helpClient(game);
  expect(game.registry.mgrLevel.getLastLevel()).toBe(3);
});

test('what a player has long done also counts for new quests', async () => {
  const { suit_db } = (await readTables()) as unknown as Configuration;
  const parts = Object.values(suit_db).flatMap((suit) => suit.parts);
  const record = {
    ...earlier,
    items_data: { ...earlier.items_data, ...Object.fromEntries(parts.map((id) => [id, 1])) },
    up_data: { ...earlier.up_data, levels: { role_level: 60, cat: 1 } },
    role_house_finished_stage_ids: Object.fromEntries(Array.from({ length: 40 }, (_, stage) => [stage + 1, true])),
    KEY_LAST_LEVEL: { 0: { index: 59, bPass: true } },
  };
  const game = await Game.startToTitle(await Game.start(), A_DAY, {
    stored: { [STORAGE_KEY]: JSON.stringify(record) },
  });
  const { mQuest } = game.inside.models;
  const isLeft = (action: string) =>
    mainQuestsOf(game).flatMap(({ id, name }) =>
      mQuest.getActionId(id) === action && mQuest.isUpdatable(id) ? name : [],
    );
  expect(isLeft('NEW_SUIT')).toEqual([]);
  expect(isLeft('LEVEL_UP')).toEqual([]);
  expect(isLeft('HOUSE_PUZZLE')).toEqual([]);
  expect(isLeft('LEVEL_FINISH')).toEqual(['第65位客人', '第100位客人', '第135位客人', '第170位客人']);
});
