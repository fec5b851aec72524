/** What a player notices while a new build of the game is published. The browser's side is in `test/browser/update`. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { press, takeItem } from './presses';
import { enterHub } from './services';

/** Publishes a new build, and returns what is open whenever the game starts again. */
function publish(game: Game) {
  const { host } = game.inside;
  const restarts: (readonly string[])[] = [];
  host.findNewBuild = (found) => found();
  host.reload = () => restarts.push(game.panels);
  return restarts;
}

test('a page that stays open gets the new build in the morning, as soon as nothing covers the hub', async () => {
  const game = await enterHub();
  const restarts = publish(game);
  press(game, 'PanelMain/cc_buttonEntrust');
  game.layAside(DAY);
  game.run(5);
  press(game, 'PanelPhone/cc_buttonClose');
  game.waitFor('PanelOffline');
  expect(restarts).toEqual([]);
  press(game, 'PanelOffline/cc_buttonClose');
  takeItem(game);
  expect(restarts).toEqual([['PanelMain']]);
});

test('who is told to restart, because her files are gone, gets the new build at once', async () => {
  const game = await enterHub();
  const restarts = publish(game);
  game.errors.expect(FAILED_LOAD);
  game.setConnection((url) => (url.startsWith('res/model') ? { failure: 404 } : {}));
  game.openSample('PanelPhoto');
  game.until(() => game.find('NetworkNotice') !== null);
  game.run(2);
  expect(restarts).toEqual([['PanelMain', 'PanelPhoto']]);
});
