/** The coral nest is opened floor by floor, with a restart in between. Its things follow an event file. */
import { expect, test } from 'vitest';
import nest from '../../content/houses/scenes/House_SHC';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import type { Game } from './Game';
import { carry, enterHouse, GUEST, HOUSE, invite, leaveHouse, makeMoves, TEN_MINUTES, thing } from './houseVisits';
import { enterHub } from './services';

const NEST = 6;
const [toSecond, toThird] = nest.ways!;

const isOpen = (game: Game, floor: number) => game.registry.mgrRoleHouse.isFloorUnlock('House_SHC', floor);

test('half a riddle is still half solved after a restart, and a friend sits in the same place as before', async () => {
  const game = await enterHub();
  enterHouse(game, NEST);
  makeMoves(game, toSecond);
  game.run(3);
  expect([isOpen(game, 2), isOpen(game, 3)]).toEqual([true, false]);
  invite(game, 0);
  carry(game, GUEST, 'shc_chair');
  makeMoves(game, toThird.slice(0, 2));
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, NEST);
  const friend = thing(later, GUEST) as HousePartBase;
  expect([friend.parent!.name, friend.views.spineList[0]!.record.anim]).toEqual(['shcchair-seat', 'sit']);
  expect(later.find(`${HOUSE}/key31`)).toBeNull();
  makeMoves(later, toThird.slice(2));
  later.run(3);
  expect(isOpen(later, 3)).toBe(true);
});
