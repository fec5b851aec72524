/** The hub's activities and its fun games: each leads into its game. */
import { expect, test, vi } from 'vitest';
import { hotPlays } from '../../content/hot/plays';
import type { Game } from './Game';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const LONG = { timeout: 300_000 };
const LIST = 'PanelHotActivity';
const PLAYS = 'PanelHotPlay';
const jumps = (game: Game) => vi.spyOn(game.registry.mgrJumpPanel, 'jumpTo').mockImplementation(() => {});

test('the player goes from the hub through the list into a game', LONG, async () => {
  const game = await enterHub();
  vi.spyOn(game.registry.mgrAdv, 'checkActive').mockReturnValue(false);
  game.registry.db.cop.hot_activity_list_v2 = [78];
  game.tap('PanelMain/cc_buttonHotActivity');
  game.until(() => game.playtest.canTap(`${LIST}/cc_buttonGo`), 20);
  tapTwice(game, `${LIST}/cc_buttonGo`);
  game.waitFor('PanelStory', 30);
  expect(game.panels).not.toContain(LIST);
});

test('each activity of the edition leads somewhere else, and a second face takes over', LONG, async () => {
  const game = await enterHub();
  vi.spyOn(game.registry.mgrAdv, 'checkActive').mockReturnValue(false);
  const went = jumps(game);
  const rows = Object.values(game.registry.db.get_hot_activity_db_map());
  const open = (id: number) => {
    game.registry.db.cop.hot_activity_list_v2 = [id];
    game.openSample(LIST);
    game.run(1);
    game.tap(`${LIST}/cc_buttonGo`);
    game.run(1);
    return went.mock.lastCall?.[0];
  };
  expect(rows.map(({ id }) => open(id))).toEqual(rows.map(({ jumpId }) => jumpId));

  const changing = rows.find(({ v2Func }) => v2Func)!;
  vi.spyOn(game.registry.mgrGame, changing.v2Func!).mockReturnValue(true);
  expect(open(changing.id)).toBe(changing.jumpId2);
});

test('an ad opens a house when the channel asks for it, once, and the player can go there', LONG, async () => {
  const game = await enterHub();
  vi.spyOn(game.registry.mgrAdv, 'checkActive').mockImplementation((name) => name === 'unlock_role_house_wgl');
  Object.assign(game.registry.db.cop, { b_hot_active_unlock: 1, hot_activity_list_v2: [66, 65] });
  game.openSample(LIST);
  game.run(1);
  tapTwice(game, `${LIST}/cc_buttonUnlock`);
  game.run(8);
  expect(game.registry.mgrRoleHouse.getRoleHouseAdvCount('House_WGL')).toBe(1);
  expect(game.playtest.canTap(`${LIST}/cc_buttonUnlock`)).toBe(false);
  game.registry.db.cop.hot_activity_list_v2 = [65];
  game.playtest.close(LIST);
  game.openSample(LIST);
  game.run(1);
  game.tap(`${LIST}/cc_buttonGo`);
  game.waitFor('PanelRoleHouse', 30);
});

test('each of the fun games has its button', LONG, async () => {
  const game = await enterHub();
  const went = jumps(game);
  game.tap('PanelMain/cc_buttonHotPlay');
  game.waitFor(PLAYS);
  game.run(1);
  for (const button of Object.keys(hotPlays).filter((name) => name !== 'Story')) {
    game.tap(`${PLAYS}/cc_button${button}`);
    game.run(1);
  }
  expect(went.mock.calls.map(([id]) => id)).toEqual([75, 51, 73, 77]);
});

wildTaps(LIST);
wildTaps(PLAYS);
