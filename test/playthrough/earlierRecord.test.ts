/**
 * A child who played the very first version comes back: `earlierRecord.json` is what that version saved on the second
 * day.
 */
import { expect, test } from 'vitest';
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import { DAY } from '../../src/core/tools/seconds';
import earlier from './earlierRecord.json';
import { Game } from './Game';
import { helpClient } from './helpClient';
import { hubOf } from './onHub';
import { wakeDoll } from './services';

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
