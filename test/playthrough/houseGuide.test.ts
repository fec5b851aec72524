/** The guide of the first house: the player calls a friend and gives her cake. */
import { expect, test } from 'vitest';
import { Game } from './Game';
import { tapSign } from './guideSigns';
import { enterHouse, GUEST, HOUSE, thing } from './houseVisits';
import { watchFinger } from './watchFinger';

test('the first guest comes and eats cake, as the guide says', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  const { mgrGuide } = game.registry;
  game.enterHub();
  mgrGuide.forceClose();
  enterHouse(game, 1);
  expect(mgrGuide.dispatchGuide('ENTER_ROLE_House_TGZ')).toBe(true);
  const obey = () => {
    tapSign(game);
    game.run(0.6);
  };
  for (let taps = 0; taps < 30 && !game.find(`${HOUSE}/${GUEST}`); taps++) obey();
  game.run(3);
  game.drag(watchFinger(game));
  game.run(2);
  expect(thing(game, 'dangao').parent!.name).toBe('tgzoven-top');
  for (let taps = 0; taps < 30 && mgrGuide.isGuiding; taps++) obey();
  expect(mgrGuide.isGuided('ENTER_ROLE_House_TGZ')).toBe(true);
});
