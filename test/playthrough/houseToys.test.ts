/** Friends ride, rock and dress up in the houses, and still do so on the next visit. */
import { expect, test } from 'vitest';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import {
  carry,
  declinePuzzle,
  drop,
  enterHouse,
  GUEST,
  HOUSE,
  invite,
  leaveHouse,
  MAP,
  motionOf,
  TEN_MINUTES,
  thing,
} from './houseVisits';
import { enterHub, tapTwice } from './services';

test('a friend rides on the carousel, another one joins on the seesaw', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonRoleHouse');
  game.waitFor(MAP, 20);
  // An ad opens the castle.
  tapTwice(game, `${MAP}/cc_buttonHouse5`);
  game.waitFor(HOUSE, 40);
  game.run(5);
  declinePuzzle(game);

  invite(game, 1);
  carry(game, GUEST, 'carousel_old');
  const rider = thing(game, GUEST);
  expect(rider.parent!.parent).toBe(thing(game, 'carousel_old'));
  expect([motionOf(game, 'carousel_old'), motionOf(game, GUEST)]).toEqual(['play', 'sit']);
  const heights = [0, 1, 2].map(() => {
    game.run(0.3);
    return Math.round(rider.parent!.y);
  });
  expect(new Set(heights).size).toBeGreaterThan(1);

  carry(game, GUEST, 'seesaw', -88);
  expect(motionOf(game, 'carousel_old')).toBe('idle');
  expect(Math.round(thing(game, 'seesaw').rotation)).toBe(-15);
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 5);
  expect([thing(later, GUEST).parent!.name, Math.round(thing(later, 'seesaw').rotation)]).toEqual(['guadian1', -15]);
  carry(later, GUEST, 'carousel_old');
  expect(Math.round(thing(later, 'seesaw').rotation)).toBe(0);
});

test('a guest wears a hat to the table, and eats cake again and again', async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  invite(game, 3);
  carry(game, GUEST, 'tgz_stool');
  carry(game, 'tgz_party_hat', GUEST);
  expect(thing(game, 'tgz_party_hat').parent!.name).toBe('toufa');
  for (const look of ['dangao-1', 'dangao-2', 'dangao']) {
    carry(game, 'dangao', GUEST);
    expect((thing(game, 'dangao') as HousePartBase).partId).toBe(look);
  }
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 1);
  expect(thing(later, 'tgz_party_hat').parent!.parent).toBe(thing(later, GUEST));
});

test('a guest who gets something while she eats sleeps on afterwards, also if the child leaves meanwhile', async () => {
  const game = await enterHub();
  enterHouse(game, 2);
  invite(game, 3);
  carry(game, GUEST, 'ltw_lounger');
  const give = (name: string) => {
    drop(game, name, GUEST);
    game.run(0.2);
  };
  give('ltw_juice');
  expect(motionOf(game, GUEST)).toBe('eat');
  give('ltw_hat');
  expect(motionOf(game, GUEST)).toBe('happy');
  game.run(3);
  expect(motionOf(game, GUEST)).toBe('sleep');
  give('ltw_juice');
  leaveHouse(game);

  const later = await enterHub(game, TEN_MINUTES);
  enterHouse(later, 2);
  expect(motionOf(later, GUEST)).toBe('sleep');

  // As earlier versions saved her.
  (thing(later, GUEST) as HousePartBase).views.playAnim('eat');
  leaveHouse(later);
  enterHouse(later, 2);
  expect([motionOf(later, GUEST), thing(later, GUEST).parent!.parent!.name]).toEqual(['sleep', 'ltw_lounger']);
});
