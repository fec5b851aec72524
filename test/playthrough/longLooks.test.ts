/**
 * A child who takes her time before each tap, and whose ads are long, on a device with so little memory that everything
 * is freed as soon as possible. What a screen has loaded ahead must still be there when it is needed, neither late nor
 * missing. And whoever finds a file missing that was freed must load it again, not do without it.
 */
import { expect, test, vi } from 'vitest';
import { FRESH_SECONDS } from '../../src/core/load/freshness';
import type { Loader, ResourceType } from '../../src/platform';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import { todaysShare } from '../today';
import { holdAds } from './channel';
import type { Game } from './Game';
import { PLAYS, startToPlay } from './plays';

const DAYS = 20;
/** Memory is freed once a second. */
const A_LOOK = 2 * FRESH_SECONDS + 2;
/** How many seconds an ad takes. */
const AN_AD = 20;
/** So many seconds after a loader has started, the screen that has waited for the files is open. */
const OPENING = 4;
/** After so many seconds without a request, whoever has looked for a file does without it. */
const PATIENCE = 1;

/**
 * A doll changes as soon as all of her new clothes are there. So they may be loaded anew each time, but not before she
 * has worn what was loaded ahead for her.
 */
const WORN = /^res\/(model|texture)\//;
/** It loads with whatever model it lies on. */
const TEXTURE = /^res\/texture\//;
/** Here the clothes of each contestant load anew while the one before her still reacts. */
const MIRROR = 'PanelSzz';

/** The private members of the loaders that this test watches. */
interface Requests {
  request(url: string, type: ResourceType, ...more: unknown[]): void;
  putRes(url: string, ...more: unknown[]): void;
}

/** Returns the files that a screen has loaded ahead, and that were gone when it needed them. */
function watchAhead({ inside, registry }: Game): ReadonlySet<string> {
  const { ResLoader, Resource, timer } = inside;
  const loader = inside.loader as unknown as Omit<Loader, 'request' | 'putRes'> & Requests;
  const { request, getRes, putRes } = loader;
  const { add, loadAll } = ResLoader.prototype;
  const { addReference } = Resource.prototype;
  const topScreen = () => registry.mgrPanel.getDialogViewStack().at(-1);
  /** The loaded files by their urls, each with the screen for which it was loaded. */
  const ahead = new Map<string, { readonly screen: PanelBase; readonly file: object }>();
  /** The files that somebody has used or kept. */
  const used = new WeakSet<object>();
  const lost = new Set<string>();
  /** All files that have ever been in memory. */
  const known = new Set(loader.urls);
  /** When somebody has looked for a file in vain. */
  const sought = new Map<string, number>();
  const mayLoadAnew = (url: string) => {
    const { screen, file } = ahead.get(url) ?? {};
    return WORN.test(url) && !!file && (used.has(file) || screen?.panelName === MIRROR);
  };
  const isNeeded = (url: string) => ahead.get(url)?.screen.isDisposed === false;
  const tell = (url: string) => lost.add(`${url} of ${(ahead.get(url)?.screen ?? topScreen())?.panelName}`);

  const wanted = new WeakMap<object, string[]>();
  ResLoader.prototype.add = function (items, type) {
    const urls = [items].flat().flatMap((item) => (typeof item === 'string' ? item : (item?.url ?? [])));
    wanted.set(this, [...(wanted.get(this) ?? []), ...urls]);
    add.call(this, items, type);
  };
  ResLoader.prototype.loadAll = function () {
    timer.once(OPENING * 1000, {}, () => {
      const screen = topScreen();
      for (const url of wanted.get(this) ?? []) {
        const file = getRes.call(loader, url);
        if (screen && file) ahead.set(url, { screen, file });
      }
    });
    loadAll.call(this);
  };
  Resource.prototype.addReference = function () {
    used.add(this);
    addReference.call(this);
  };
  loader.putRes = function (url, ...more) {
    known.add(url);
    putRes.call(this, url, ...more);
    sought.delete(url);
  };
  loader.request = function (url, type, ...more) {
    const isDressing = mayLoadAnew(url) && (ResLoader.isAwaited || TEXTURE.test(url));
    if (isNeeded(url) && !isDressing && !getRes.call(loader, url, type)) tell(url);
    request.call(this, url, type, ...more);
    sought.delete(url);
  };
  loader.getRes = ((url: string, type: ResourceType) => {
    const found = getRes.call(loader, url, type);
    if (found === null && known.has(url) && !sought.has(url)) sought.set(url, timer.seconds);
    return found;
  }) as typeof getRes;
  timer.loop(PATIENCE * 1000, {}, () => {
    for (const [url, time] of sought) if (timer.seconds > time + PATIENCE) tell(url);
  });
  return lost;
}

/** Every ad takes its time. */
function playLongAds(game: Game) {
  const { run } = game;
  const ads = holdAds(game);
  game.run = (seconds) => {
    run.call(game, seconds);
    if (ads.count === 0) return;
    run.call(game, AN_AD);
    while (ads.count > 0) ads.end();
    run.call(game, seconds);
  };
}
/** She looks at everything for a while before she taps it. Some things are gone by then. */
function lookLong(game: Game) {
  const { lookAt } = game;
  game.lookAt = (target) => {
    game.run(A_LOOK);
    return lookAt.call(game, target);
  };
  game.tap = (target) => {
    game.run(A_LOOK);
    const node = typeof target === 'string' ? game.find(target) : target;
    if (!node || !game.placeOf(node)) return;
    const { x, y } = lookAt.call(game, target);
    game.tapAt(x, y);
  };
}

test.each(todaysShare(PLAYS, DAYS))('%s keeps what it has loaded ahead', async (_, way) => {
  const game = await startToPlay();
  vi.spyOn(game.inside.loader, 'gpuMemory', 'get').mockReturnValue(Infinity);
  const lost = watchAhead(game);
  playLongAds(game);
  lookLong(game);
  await way(game);
  expect([...lost]).toEqual([]);
});
