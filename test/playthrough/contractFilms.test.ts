/** Characters who come and go in their own films, tapped through from the hub back to the hub. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { FILM_CUES } from '../../src/features/collect/contracts/filmCues';
import { contractFilmOf } from '../../src/features/collect/contracts/films/ownFilms';
import type { FilmCues } from '../../src/scripts/timeline/cues';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { enterHub, tapThrough } from './services';

function callCharacter(game: Game, nextContract: number) {
  const ceremony = new game.registry.ContractAnim({ nextContract, finishCallback: () => ceremony.destroy() });
  // Films lie over their ceremony, and over the panel to which it belongs.
  game.stage.addChildAt(ceremony, 0);
  ceremony.startAnim();
  game.until(() => !game.panels.includes('PanelMain'), 20);
}
function tapsOf(game: Game, character: number) {
  const film = contractFilmOf(game.registry.db.get_role_contract_db(character))!.film;
  const { stops }: FilmCues = FILM_CUES[film];
  return stops.filter(({ finger }) => finger).length;
}

test.each([
  { characters: [16, 18, 20, 22, 23, 24, 25] },
  { characters: [27, 32, 33, 34, 21, 26] },
  { characters: [28, 29, 31, 35, 36, 37] },
])('one after the other comes in her own film: $characters', async ({ characters }) => {
  const game = await enterHub();
  for (const character of characters) {
    callCharacter(game, character);
    expect([character, tapThrough(game)]).toEqual([character, tapsOf(game, character)]);
    expect(game.registry.mgrGame.contractIndex).toBe(character);
    game.run(1);
  }
  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrGame.contractIndex).toBe(characters.at(-1));
});

test('a player who taps all the time, and everywhere, misses no film and gets home', async () => {
  const game = await enterHub();
  for (const character of [35, 33]) {
    callCharacter(game, character);
    for (let tap = 0; tap < 400 && !game.panels.includes('PanelMain'); tap++) {
      game.tapAt((tap * 131) % 576, (tap * 197) % 1024);
      game.run(0.2);
    }
    game.waitFor('PanelMain', 20);
    expect(game.registry.mgrGame.contractIndex).toBe(character);
    game.run(1);
  }
});

test('without its file the film is skipped, and the character is there anyway', async () => {
  const game = await enterHub();
  game.errors.allow(FAILED_LOAD);
  game.errors.expect(/资源加载异常/);
  game.setConnection((url) => (url.includes('ykfqy') ? { failure: 404 } : {}));
  callCharacter(game, 20);
  expect(tapThrough(game)).toBe(0);
  expect(game.registry.mgrGame.contractIndex).toBe(20);
});

test('nobody waits for a ceremony that has closed while it was loading', async () => {
  const game = await enterHub();
  game.setConnection(() => ({ delay: 1 }));
  for (const seconds of [0.5, 1.5, 2.5]) {
    const ceremony = new game.registry.ContractAnim({ nextContract: 20 });
    game.stage.addChildAt(ceremony, 0);
    ceremony.startAnim();
    game.run(seconds);
    expect(game.playtest.isOpen('PanelWait')).toBe(true);
    ceremony.destroy();
    game.run(1);
    expect(game.playtest.isOpen('PanelWait')).toBe(false);
  }
});

test('the last character also leaves in a film if she herself is at the clock', async () => {
  const game = await enterHub();
  callCharacter(game, 20);
  tapThrough(game);
  game.run(1);
  callCharacter(game, 20);
  expect(tapThrough(game)).toBe(2);
});

test('after an update the page starts again only once the film has ended', async () => {
  const game = await enterHub();
  const { host, loader } = game.inside;
  const restarts: number[] = [];
  host.findNewBuild = (found) => found();
  host.reload = () => restarts.push(game.registry.mgrGame.contractIndex!);
  callCharacter(game, 21);
  loader.onLoss();
  game.run(2);
  expect(restarts).toEqual([]);
  tapThrough(game);
  game.run(5);
  expect(restarts).toEqual([21]);
});
