/**
 * A child who stays: she looks at one thing after the other and never passes the curtain between two games, where
 * memory is freed. Her textures must keep to their budget all the same.
 */
import { expect, test } from 'vitest';
import type { AnyPanel } from '../../src/start/Sample';
import { pick, seededRandom } from '../seededRandom';
import { startWithEverything } from './everything';
import type { Game, Target } from './Game';
import { press, tapEntry } from './presses';
import { enterHub } from './services';
import { Child } from './wildTaps';

/** The budget, and what she sees in the seconds before the oldest pictures are freed. */
const LIMIT = 185;
const TAPS = 100;
const STARTS = ['PanelSuitType', 'PanelShopPart', 'PanelRoom', 'PanelCollectPetEmaki', 'PanelCardMain'] as const;

async function start() {
  const game = await enterHub();
  game.frameMs = 100;
  game.inside.takeLotterySuits();
  return game;
}

/** Taps what was tapped least, and comes back if that has led to the hub. Returns the most megabytes. */
function lookAround(game: Game, panel: AnyPanel): number {
  const random = seededRandom(5);
  const tries = new Map<string, number>();
  const homeward = new Set<string>();
  const keyOf = ({ path, place }: Target) => `${path} ${Math.round(place.x / 40)} ${Math.round(place.y / 40)}`;
  const triesOf = (target: Target) => tries.get(keyOf(target)) ?? 0;
  let most = 0;
  for (let tap = 0; tap < TAPS; tap++) {
    if (tap === 0 || game.panels.at(-1) === 'PanelMain') {
      game.playtest.enter(panel);
      game.until(() => game.playtest.isOpen(panel), 60);
      game.run(3);
    }
    const targets = game.targets.filter(({ path }) => !homeward.has(path));
    const least = Math.min(...targets.map(triesOf));
    const target = pick(
      targets.filter((one) => triesOf(one) === least),
      random,
    );
    if (target) {
      tries.set(keyOf(target), least + 1);
      game.tapAt(target.place.x, target.place.y);
    }
    game.run(1.5);
    if (target && game.panels.at(-1) === 'PanelMain') homeward.add(target.path);
    most = Math.max(most, game.playtest.textureMegabytes);
  }
  return most;
}

test.each(STARTS)('a child who looks around from %s', async (panel) => {
  expect(lookAround(await start(), panel)).toBeLessThan(LIMIT);
});

/** What has arrived is not needed for ever, even if something else is always on its way. */
let lostIcon = '';
const LINES = {
  'on a good line': () => ({}),
  'on a slow line': () => ({ delay: 3 }),
  'while the server is too busy for one icon': (url: string) => {
    if (url.includes('icon/part')) lostIcon ||= url;
    return url === lostIcon ? { failure: 503 } : {};
  },
};
test.each(Object.entries(LINES))('a child who looks at thirty suits %s', async (_, line) => {
  const game = await start();
  game.openPanel('PanelSuitType');
  game.setConnection(line);
  const weights: number[] = [];
  for (let suit = 0; suit < 30; suit++) {
    const { scrollView } = game.view<{ scrollView: Parameters<typeof tapEntry>[1] }>('PanelSuitType');
    tapEntry(game, scrollView, suit);
    game.waitFor('PanelSuitDetail', 60);
    game.run(1.5);
    weights.push(game.playtest.textureMegabytes);
    game.tap('PanelSuitDetail/cc_buttonClose');
    game.waitFor('PanelSuitType', 60);
  }
  expect(Math.max(...weights)).toBeLessThan(LIMIT);
});

test('a child who waits in the largest ceremony before she taps', async () => {
  const game = await startWithEverything();
  const page = 'PanelCollectRoleDetail';
  game.openPanel('PanelCollectRoleEmaki', { collectType: 3 });
  game.run(1);
  game.tap('PanelCollectRoleEmaki/cc_buttonRole34');
  press(game, `${page}/cc_buttonPowerWaterContract`, 'PanelDialog/cc_buttonYes');
  game.run(15);
  expect(game.playtest.textureMegabytes).toBeLessThan(LIMIT + 25);
  new Child(game, Math.random).goHome();
  expect(game.registry.mgrGame.contractIndex).toBe(34);
});
