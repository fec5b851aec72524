/** A long visit, in a dress that the player has painted: what the games have shown does not pile up in memory. */
import { queryObjects } from 'node:v8';
import { expect, test, vi } from 'vitest';
import type { AnyPanel } from '../../src/start/Sample';
import { JUMP_PANEL } from '../../src/tables/codes';
import { todaysShare } from '../today';
import { comeHome } from './atHome';
import { freeMemory, Game } from './Game';
import { paintDresses } from './ownDress';
import { PLAYS, startToPlay } from './plays';
import { declineLottery, enterHub } from './services';

/** The megabytes of the colours and prints on her dress. */
const PAINT = 20;
/** If nothing of the earlier games were freed, the last ones would exceed this. */
const LIMIT = 175 + PAINT;
/** A show takes up to 185, with the clothes that it has drawn. Those of a second show would be added. */
const SHOWS_LIMIT = 190 + PAINT;
/** A single picture that is not forgotten takes six objects, and the games show hundreds. */
const MORE_OBJECTS = 500;
/** How many seconds the curtain takes between two screens. */
const CURTAIN = 6;
const SCREENS = [
  'PanelOutside',
  'PanelInside',
  'PanelMangHe',
  'PanelSummerParkour',
  'PanelCollectRoleEmaki',
  'PanelSkatingSuit',
  'PanelShoeSelect',
  'PanelManicure',
  'PanelSzz',
  'PanelDressUpRoomMain',
  'PanelCardMain',
] as const;

test.each([
  ['A slow child', 20],
  ['A child who runs from game to game', 4],
])('%s keeps the textures below their limit', async (_child, seconds) => {
  const game = await Game.startToTitle();
  game.setConnection(() => ({ delay: 0.2 }));
  game.enterHub();
  paintDresses(game);
  game.frameMs = 100;
  const { playtest } = game;
  const weights: number[] = [];
  for (const screen of SCREENS) {
    playtest.enter(screen);
    game.run(CURTAIN + seconds);
    expect(playtest.isOpen(screen)).toBe(true);
    weights.push(playtest.textureMegabytes);
    playtest.goHome();
    game.run(CURTAIN + seconds);
  }
  expect(Math.max(...weights)).toBeLessThan(LIMIT);
});

test('games that lead to each other make room for the next, even while it loads', async () => {
  const game = await Game.startToTitle();
  game.setConnection(() => ({ delay: 0.1 }));
  game.enterHub();
  paintDresses(game);
  game.frameMs = 100;
  const { playtest } = game;
  let most = 0;
  for (const screen of ['PanelManicure', 'PanelSuitDetailDaiRong', 'PanelDIYOperationMain', 'PanelSzz'] as const) {
    playtest.enter(screen);
    for (let frame = 0; frame < 100; frame++) {
      game.run(0);
      most = Math.max(most, playtest.textureMegabytes);
    }
    expect(playtest.isOpen(screen)).toBe(true);
  }
  expect(most).toBeLessThan(LIMIT);
});

test('shows that follow each other make room for the next', async () => {
  const game = await enterHub();
  paintDresses(game);
  game.frameMs = 100;
  const { playtest, registry } = game;
  registry.mgrFashionShow3.fashionShow3Count = 5;
  playtest.enter('PanelFashionShow3Main');
  const weights: number[] = [];
  for (let show = 0; show < 4; show++) {
    game.waitToTap('PanelFashionShow3Main/cc_buttonBegin', 20);
    game.run(1);
    game.tap('PanelFashionShow3Main/cc_buttonBegin');
    game.waitToTap('PanelFashionShow3/cc_buttonClose', 30);
    weights.push(playtest.textureMegabytes);
    game.tap('PanelFashionShow3/cc_buttonClose');
  }
  expect(Math.max(...weights)).toBeLessThan(SHOWS_LIMIT);
});

test('on a slow device, the makeup room opens again even if the hub frees its scene on the way', async () => {
  const game = await enterHub();
  const memory = vi.spyOn(game.inside.loader, 'gpuMemory', 'get').mockReturnValue(0);
  game.goTo(JUMP_PANEL.ROOM, 'PanelRoom');
  declineLottery(game);
  game.tap('PanelRoom/cc_btnBack');
  game.waitFor('PanelMain');
  game.run(2);

  // The hub is visible for a moment when the album above it closes.
  game.openPanel('PanelSuitType');
  memory.mockReturnValue(Infinity);
  game.frameMs = 50;
  game.goTo(JUMP_PANEL.ROOM, 'PanelRoom');
});

test('when the title frees its pictures, the curtain keeps those that it will need for the first game', async () => {
  const game = await Game.startToTitle();
  const { loader } = game.inside;
  const { loadList = [] } = loader.getRes('res/ui/PanelGameLoading1.json', 'prefab')!.json;
  game.enterHub();
  game.run(1);
  expect(loadList.filter((url) => loader.getRes(url) === null)).toEqual([]);
});

test('games that are played again leave nothing behind', async () => {
  const game = await enterHub();
  game.frameMs = 100;
  const { playtest } = game;
  const visit = (screen: AnyPanel) => {
    playtest.enter(screen);
    game.run(CURTAIN + 4);
    expect(playtest.isOpen(screen)).toBe(true);
    const pictures = playtest.largestTextures.filter(([megabytes]) => megabytes >= 1).map(([, url]) => url);
    playtest.goHome();
    game.run(CURTAIN + 4);
    return pictures;
  };
  /** All objects that are still in use. */
  const countObjects = async () => {
    await freeMemory();
    return queryObjects(Object, { format: 'count' });
  };

  const atFirst = visit('PanelRank');
  for (const screen of SCREENS) visit(screen);
  const added = visit('PanelRank').filter((url) => !atFirst.includes(url));
  // The curtain shows another fairy each time.
  expect(added.filter((url) => !url.startsWith('res/ui/pnl_loading/role'))).toEqual([]);

  const before = await countObjects();
  for (const screen of SCREENS) visit(screen);
  visit('PanelRank');
  expect((await countObjects()) - before).toBeLessThan(MORE_OBJECTS);
});

/** The returned function lists the effects that still exist although nobody can see them any more. */
function watchEffects({ inside: { _G, Particle } }: Game) {
  type Effect = InstanceType<typeof Particle>;
  const live = new Set<Effect>();
  const effects: { onResourceLoaded(file: unknown): void; dispose(): void } = Object.getPrototypeOf(Particle.prototype);
  const { onResourceLoaded, dispose } = effects;
  effects.onResourceLoaded = function (this: Effect, file) {
    live.add(this);
    onResourceLoaded.call(this, file);
  };
  effects.dispose = function (this: Effect) {
    live.delete(this);
    dispose.call(this);
  };
  return () => {
    _G.poolManager.clean(Particle);
    return [...live].filter(({ resNode }) => !resNode.activeInHierarchy).map(({ effectId }) => effectId);
  };
}

test.each(todaysShare(PLAYS, 8))('the effects of %s end with it', async (_, play) => {
  const game = await startToPlay();
  const findLost = watchEffects(game);
  await play(game);
  comeHome(game);
  game.run(3);
  expect(findLost()).toEqual([]);
});
