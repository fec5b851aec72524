/**
 * As soon as a screen can be seen, everybody who belongs there is there, and dressed: the player's doll, clients,
 * rivals, partners and pets. Nor is anything still loading over them. Files take their time here, and what nobody uses
 * is freed at once. The player's doll wears ordinary clothes, or a dress that the player has painted.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { Sprite, Sprite3D } from '../../src/platform';
import type { GModel } from '../../src/render/models/GModel';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import { todaysShare } from '../today';
import { freeMemory, type Game } from './Game';
import { paintDresses } from './ownDress';
import { PLAYS, startToPlay } from './plays';

const DAYS = 30;
/** How many seconds a file takes. */
const A_FILE = 0.3;
/** Nobody is missed for so many seconds, with frames of 0.05 s. */
const A_MOMENT = 0.11;
/** Whoever has been seen for so many seconds may change her clothes. */
const ARRIVED = 0.5;
/** After so many seconds a wait has its sign. */
const SIGN_APPEARS = 0.5;

/** A figure that loads. The names are those of private members. */
type Figure = (RoleAvatar | GModel) & { readonly destroyed: boolean };
interface Dressing {
  readonly loader: object | null;
  load(...order: unknown[]): void;
}
interface Absence {
  readonly who: string;
  readonly screen: PanelBase | undefined;
  readonly isOver: () => boolean;
  seconds: number;
}

/** Her shadow keeps the place of a rival until she has come. */
const HAS_SHADOW = 'features/fashion/shows/entries/ShowEntryPanel';
/** Whoever comes through them belongs to somebody else. */
const COMMON = /^(avatar\/(doll|npc|showcase)|core|platform|ui\/(base|loading)|render|start|hub\/alerts)\//;

let parts: readonly { readonly line: number; readonly file: string }[] | undefined;
/** The files whose functions are running, the innermost first. */
function runningFiles(): string[] {
  parts ??= readFileSync('.cache/game.js', 'utf8')
    .split('\n')
    .flatMap((text, line) => (/^\/\/ src\/\S+\.ts$/.test(text) ? { line, file: text.slice(7, -3) } : []));
  const { stackTraceLimit } = Error;
  Error.stackTraceLimit = 60;
  const { stack = '' } = new Error();
  Error.stackTraceLimit = stackTraceLimit;
  const lines = [...stack.matchAll(/game\.js:(\d+)/g)].map(([, line]) => Number(line));
  return lines.map((line) => parts!.findLast((part) => part.line < line)?.file ?? '');
}

/** Returns who comes too late, and the signs of loading that nobody has asked for. */
function watchStages(game: Game): Set<string> {
  const { inside, registry } = game;
  const { RoleAvatar, GModel, CoverScene, timer, Timer, isInside, isShown } = inside;
  const late = new Set<string>();
  const absent = new Map<Figure, Absence>();
  /** The dolls who have just come, and for how many seconds each has been seen. */
  const fresh = new Map<Figure, number>();
  const known = new WeakSet<object>();
  const screens = () => registry.mgrPanel.getDialogViewStack();
  const isCurtainClosed = () => {
    const curtain = game.view<{ bg?: Sprite } | null>('PanelGameLoading1');
    return (curtain?.bg?.alpha ?? 0) > 0.9;
  };

  let touched = 0;
  const { tapAt } = game;
  game.tapAt = (x, y) => {
    touched = Timer.elapsed;
    tapAt.call(game, x, y);
  };

  const expectSoon = (figure: Figure, kind: string, isOver: () => boolean, files = runningFiles()) => {
    const owner = files.find((file) => !COMMON.test(file));
    if (absent.has(figure) || owner === HAS_SHADOW) return;
    absent.set(figure, { who: `${kind} of ${owner}`, screen: screens().at(-1), isOver, seconds: 0 });
  };
  const dolls = RoleAvatar.prototype as unknown as Dressing;
  const { load } = dolls;
  dolls.load = function (this: Dressing, ...order) {
    load.apply(this, order);
    const doll = this as unknown as RoleAvatar;
    if (!known.has(doll)) fresh.set(doll, 0);
    known.add(doll);
    if (!this.loader || doll.destroyed) return;
    if (!doll.isInit) expectSoon(doll, 'the doll', () => doll.isInit);
    else if (fresh.has(doll) && Timer.elapsed > touched + 0.1) expectSoon(doll, 'clothes', () => !this.loader);
  };
  const { create } = GModel.prototype;
  GModel.prototype.create = function (loaded) {
    create.call(this, loaded);
    if (this.callable || this.destroyed) return;
    const files = runningFiles();
    if (files.some((file) => /(NpcModel|GPet)$/.test(file))) expectSoon(this, 'a figure', () => this.callable, files);
  };

  const isActive = (node: Sprite3D): boolean => node.active && (!node.parent || isActive(node.parent as Sprite3D));
  /** Whether the screen can be seen on which somebody is missing. A film only starts when its figures are dressed. */
  const isMissed = (figure: Figure, { screen }: Absence) => {
    const scene = ('resNode' in figure ? figure.resNode : figure)?.scene ?? null;
    const place = screens().find(({ resNode }) => isInside(scene, resNode)) ?? screen;
    return !CoverScene.isPlaying && !!place && !place.isDisposed && isShown(place.resNode);
  };
  /** Some wait behind the scenes. */
  const hasAppeared = (figure: Figure) =>
    !('resNode' in figure) || (!!figure.resNode?.parent && isActive(figure.resNode));

  let wait: PanelBase | null = null;
  const { openPanelInstance } = registry.mgrPanel;
  registry.mgrPanel.openPanelInstance = function (this: typeof registry.mgrPanel, panel, ...order) {
    // The next screen may load while this one is still open.
    if (panel.resourceName === 'PanelWait') wait = runningFiles().includes('core/panel/LoadShield') ? null : panel;
    return openPanelInstance.call(this, panel, ...order);
  };
  const opened = new WeakMap<PanelBase, number>();
  let waited = 0;
  let signed = 0;
  timer.frameLoop(1, {}, () => {
    const seconds = game.frameMs / 1000;
    const top = screens().at(-1);
    const isClosed = isCurtainClosed();
    for (const [figure, absence] of absent) {
      if (!figure.destroyed && !absence.isOver()) {
        if (!isClosed && isMissed(figure, absence)) absence.seconds += seconds;
        continue;
      }
      absent.delete(figure);
      if (absence.seconds < A_MOMENT || !hasAppeared(figure)) continue;
      late.add(`${absence.who}: ${absence.seconds.toFixed(2)} s`);
    }
    for (const [doll, seen] of fresh) {
      if (doll.destroyed || seen > ARRIVED) fresh.delete(doll);
      else if (!isClosed && !absent.has(doll)) fresh.set(doll, seen + seconds);
    }
    if (isClosed || !top) return;
    if (!opened.has(top)) opened.set(top, Timer.elapsed);
    waited = wait && !wait.isClosing && !wait.isDisposed ? waited + seconds : 0;
    const isUnasked = touched < opened.get(top)! && opened.get(top)! < Timer.elapsed;
    signed = waited > SIGN_APPEARS && isUnasked ? signed + seconds : 0;
    if (signed > A_MOMENT) late.add(`the sign of loading over ${top.panelName}`);
  });
  return late;
}

async function start(isOwnDress: boolean) {
  const game = await startToPlay();
  if (isOwnDress) paintDresses(game);
  // A spy would keep each game in memory after its end.
  Object.defineProperty(game.inside.loader, 'gpuMemory', { get: () => Infinity });
  game.run(8);
  game.setConnection(() => ({ delay: A_FILE }));
  return game;
}

const LOOKS = ['ordinary clothes', 'a dress of her own'] as const;
const plays = todaysShare(PLAYS, DAYS).flatMap(([name, play]) => LOOKS.map((look) => [name, look, play] as const));
test.each(plays)('%s in %s: everybody is there in time', async (_, look, play) => {
  const game = await start(look !== LOOKS[0]);
  const late = watchStages(game);
  await play(game);
  game.run(3);
  expect([...late]).toEqual([]);
});

let game: Game | null = await start(false);
let late = watchStages(game);
const panels = game.playtest.allPanels.filter((panel) => !/^(Debug|Editor|Sdk|PanelGuide$)/.test(panel));
beforeEach(freeMemory);

test.each(todaysShare(panels, DAYS))('%s opens with everybody', async (panel) => {
  if (!game) {
    game = await start(false);
    late = watchStages(game);
  }
  const running = game;
  // After a failure another game starts.
  game = null;
  running.playtest.closeAllBut();
  running.run(7);
  running.inside._G.poolManager.releaseLeftovers();
  late.clear();
  running.openSample(panel);
  running.run(5);
  expect([...late]).toEqual([]);
  game = running;
});
