/**
 * A child who played the very first version comes back: `earlierRecord.json` is what that version saved on the second
 * day.
 */
import { expect, test } from 'vitest';
import { _G } from '../../src/core/_G';
import earlier from './earlierRecord.json';
import { Game } from './Game';
import { helpClient } from './helpClient';
import { hubOf } from './onHub';

const record = JSON.stringify(earlier);
/** The time until a little after it was saved. */
const A_DAY = 24 * 3600 + 600;

test('a record of the first version restores everything that the player owned', async () => {
  const game = await Game.startToTitle(await Game.start(), A_DAY, {
    changeStorage: (items) => {
      items[`record_game${_G.GAME_ID}`] = record;
    },
  });
  for (const [item, count] of Object.entries(earlier.items_data)) {
    expect(game.count(item), item).toBeGreaterThanOrEqual(count);
  }
  game.enterHub();
  game.tapAt(288, 512);
  game.run(12);
  const hub = hubOf(game);
  expect(hub.home.avatar!.getWearParts()).toMatchObject(earlier.KEY_PART_WEAR);
  expect(game.registry.mgrLevel.getLastLevel()).toBe(2);
  helpClient(game);
  expect(game.registry.mgrLevel.getLastLevel()).toBe(3);
});
