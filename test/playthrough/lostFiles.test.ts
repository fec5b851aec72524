/**
 * Whatever files are lost or late, on whatever screen: the child sees that something is loading, never waits forever,
 * and gets home, even without a connection.
 *
 * Each run tests a few of the screens, different ones every day. `LOST_FILES=. npx vitest run
 * test/playthrough/lostFiles` tests all of them, which takes a quarter of an hour; `LOST_FILES=PanelRoom` tests those
 * with matching names.
 */
import { expect, test } from 'vitest';
import type { ContractIdx } from '../../src/contracts/rows';
import { POWER, type Power } from '../../src/contracts/shared';
import { PANEL_LAYER } from '../../src/core/panel/PANEL_LAYER';
import type { Sprite } from '../../src/platform';
import type { Delivery } from '../../src/platform/testing';
import type { AnyPanel } from '../../src/start/Sample';
import { LOSSES } from '../../tools/ErrorLog';
import { seededRandom } from '../seededRandom';
import { TODAY } from '../today';
import { freeMemory, type Game } from './Game';
import { homeOf } from './onHub';
import { ScreenWatch } from './ScreenWatch';
import { enterHub } from './services';
import { Child } from './wildTaps';

const WANTED = process.env.LOST_FILES;
const SEED = Number(process.env.LUCK ?? TODAY);
/** How many screens a run tests. */
const SHARE = 5;

const FRAME_MS = 100;
/** Used when only the way home matters. */
const LONG_FRAME_MS = 250;
/** How many seconds all files are late, and after how many the player must see that something is loading. */
const LATE = 4;
const MOMENT = 1;
/** The hub itself needs fewer megabytes of textures than this. */
const HUB_MEGABYTES = 110;
/** Nobody waits for a sound, and without the hub's own view there is no home. */
const NEVER_LOST = /\.mp3$|\/PanelMain\.json$/;
const PICTURE = /\.(png|webp|jpg)$/;

/** Something that loads files, started on the hub. */
interface Scene {
  readonly prepare?: (game: Game) => void;
  readonly begin: (game: Game) => void;
  /** Whether the player can see it. */
  readonly isThere: (game: Game) => boolean;
  /** Whether it ends on the hub with a new character, whose files must load. */
  readonly needsConnection?: boolean;
  /** Whether everything is right when the player is back on the hub. */
  readonly isWell?: (game: Game) => boolean;
}

/** The ceremony of a new character, before which another leaves. */
function ceremony(before: ContractIdx, nextContract: ContractIdx, powerId?: Power): Scene {
  return {
    prepare: ({ registry }) => registry.mgrGame.setContractRole(before, null),
    begin: ({ registry }) => {
      const scene = new registry.ContractAnim({ nextContract, powerId, finishCallback: () => scene.destroy() });
      registry.mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(scene);
      scene.startAnim();
    },
    isThere: (game) => game.find('finger') !== null,
    needsConnection: true,
    isWell: ({ registry }) => registry.mgrGame.contractIndex === nextContract,
  };
}
/** The doll falls asleep, and is woken: from a gem, or a human character from a book. */
function awakening(character: ContractIdx): Scene {
  const isAwake = (game: Game) => homeOf(game)?.avatar?.active === true;
  return {
    prepare: (game) => {
      game.registry.mgrGame.setContractRole(character, null);
      game.playtest.goHome();
      game.run(3);
      homeOf(game)?.gotoSleep();
      game.until(() => !isAwake(game), 20);
      game.run(2);
    },
    begin: (game) => homeOf(game)?.wakeup(),
    isThere: isAwake,
    isWell: isAwake,
  };
}
const OTHERS: Readonly<Record<string, Scene>> = {
  'a doll wakes up': awakening(1),
  'a human character wakes up': awakening(14),
  'the ceremony of a doll': ceremony(14, 6),
  'the ceremony of a human character': ceremony(1, 14),
  'the ceremony of fire': ceremony(1, 6, POWER.fire),
  'a contract with its own film': ceremony(1, 21),
};
const screen = (panel: AnyPanel): Scene => ({
  begin: ({ playtest }) => playtest.open(panel),
  isThere: ({ playtest }) => playtest.isOpen(panel),
});

/** Whether the connection is dead until the hub loads: another game may have freed the hub's files. */
let isOffline = false;
/** One game is used for scene after scene, as long as the player comes home from each and there is room. */
let running: Game | null = null;
async function atHome(): Promise<Game> {
  await freeMemory();
  if (running) return running;
  const game = await enterHub();
  game.frameMs = FRAME_MS;
  watchSigns(game);
  new ScreenWatch(game, ({ name }) => {
    if (name === 'PanelMain') isOffline = false;
  });
  return game;
}

const SIGNS = [
  'PanelCardFightingTransition',
  'PanelWait',
  'PanelPanelLoading',
  'PanelGameLoading1',
  'PanelSPELoading',
  'PanelLoading',
] as const;
function showsSign(game: Game) {
  const isShown = (panel: AnyPanel) =>
    game.find(panel)?.children.some(({ visible, alpha, name }) => visible && alpha > 0.3 && name !== 'TapShield');
  return game.pageNotices.length > 0 || SIGNS.some(isShown);
}

/** These take a touch anywhere on the screen. All others of that size only block taps. */
const LARGE_TARGETS = /^(finger|cc_boxTearCard)$/;
function canAct(game: Game) {
  const { width, height } = game.stage;
  const isTarget = ({ name, width: w, height: h }: Sprite) => w < width || h < height || LARGE_TARGETS.test(name);
  return !!game.find('finger') || game.targets.some(({ node }) => isTarget(node));
}
/** Reports when the player waits for files longer than a moment without seeing why. */
function watchSigns(game: Game) {
  const { timer, ResLoader } = game.inside;
  let frames = 0;
  timer.frameLoop(1, {}, () => {
    const isInTheDark = ResLoader.isAwaited && !showsSign(game) && !canAct(game);
    frames = isInTheDark ? frames + 1 : 0;
    if (frames * game.frameMs > 1.5 * MOMENT * 1000) {
      game.errors.add(`Nothing shows that something is loading; these are open: ${game.panels}`);
    }
  });
}

/** Makes the next visit request the same files again. */
function forget({ inside }: Game, files: Iterable<string>) {
  const { _G, GModel, loader, Model, Particle, Spine } = inside;
  for (const type of [GModel, Model, Particle, Spine]) _G.poolManager.clean(type);
  for (const url of files) loader.clearRes(url);
}

/** Starts a scene with this connection, and lets the child find the way home. Returns the files that were requested. */
async function visit(scene: Scene, deliveryOf: (url: string) => Delivery, isLate: boolean) {
  const game = await atHome();
  running = null;
  const files = new Set<string>();
  scene.prepare?.(game);
  game.errors.allow(...LOSSES);
  game.setConnection((url) => {
    const file = url.replace(/\?.*/, '');
    if (!NEVER_LOST.test(file)) files.add(file);
    return deliveryOf(file);
  });
  game.frameMs = isLate ? FRAME_MS : LONG_FRAME_MS;
  scene.begin(game);
  game.run(MOMENT);
  const isWaiting = files.size > 0 && !scene.isThere(game) && !canAct(game);
  if (isLate && isWaiting) expect(showsSign(game), 'the player sees that something is loading').toBe(true);
  game.until(() => game.playtest.isQuiet() || showsSign(game) || canAct(game), 60);
  const child = new Child(game, seededRandom(SEED));
  try {
    child.goHome();
  } catch (error) {
    throw new Error(`${error}\nThe last moves were:\n${child.moves.slice(-6).join('\n')}`);
  }
  game.setConnection(() => ({}));
  game.until(() => game.pageNotices.length === 0 && !showsSign(game) && scene.isWell?.(game) !== false, 30);
  forget(game, files);
  // What was forgotten while somebody needed it stays in memory. Before it piles up, another game begins.
  game.inside._G.poolManager.releaseLeftovers();
  if (game.playtest.textureMegabytes < HUB_MEGABYTES) running = game;
  return [...files];
}

const random = seededRandom(SEED);
function pick<Item>(items: readonly Item[], count: number): readonly Item[] {
  const left = [...items];
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(random() * left.length, 1)[0]!);
}

/** These are not opened: they come before the hub, only show that the player must wait, or come with an ad. */
const NOT_OPENED = /^Panel(Main|Splash|Loading|GameLoading1|PanelLoading|SPELoading|Wait|WaitTime|NativeAdv|Mask)$/;

const first = await atHome();
running = first;
const scenes: [string, Scene][] = [
  ...Object.entries(OTHERS),
  ...first.playtest.allPanels
    .filter((panel) => !NOT_OPENED.test(panel))
    .map((panel): [string, Scene] => [panel, screen(panel)]),
];
const chosen = WANTED
  ? scenes.filter(([name]) => new RegExp(WANTED).test(name))
  : [...pick(Object.entries(OTHERS), 1), ...pick(scenes, SHARE - 1)];

const halvesOf = (files: readonly string[]) => {
  const middle = Math.ceil(files.length / 2);
  return [files.slice(0, middle), files.slice(middle)];
};

/** Files of one type are lost together: a screen that works without all pictures works without each of them. */
function byKind(files: readonly string[]): string[][] {
  const kinds = new Map<string, string[]>();
  for (const file of files) {
    const kind = file.replace(PICTURE, '.picture').replace(/.*\./, '');
    kinds.set(kind, [...(kinds.get(kind) ?? []), file]);
  }
  return [...kinds.values()];
}

test.each(chosen)('%s: no missing file blocks the game', async (_, scene) => {
  const problems: string[] = [];
  const tryOut = async (what: string, deliveryOf: (url: string) => Delivery, isLate = false) => {
    try {
      return await visit(scene, deliveryOf, isLate);
    } catch (error) {
      problems.push(`${what}: ${error}`);
      return null;
    }
  };
  /** Loses these files. Those that are requested only if the others load get a separate visit. */
  const lose = async (files: readonly string[], failure: number): Promise<void> => {
    const lost = new Set<string>();
    const connection = (url: string) => {
      if (!files.includes(url)) return {};
      lost.add(url);
      return { failure };
    };
    const isWell = await tryOut(`without ${files.join()}`, connection);
    const others = files.filter((file) => !lost.has(file));
    if (isWell && lost.size > 0 && others.length > 0) await lose(others, failure);
    // Finds out which file is to blame.
    if (!isWell && lost.size > 1) for (const half of halvesOf([...lost])) await lose(half, failure);
  };

  const files = await tryOut('with all files', () => ({}));
  await tryOut('with late files', () => ({ delay: LATE }), true);
  if (!scene.needsConnection) {
    isOffline = true;
    await tryOut('without a connection', () => (isOffline ? { failure: 0 } : {}));
  }
  // Some files do not exist, and for some the connection fails.
  for (const [index, kind] of byKind(files ?? []).entries()) await lose(kind, index % 2 === 0 ? 404 : 0);
  expect(problems).toEqual([]);
});
