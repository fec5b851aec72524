/*
 * Drives the loading screens, the title and the waiting sign frame by frame, and checks what they
 * show, which callbacks and messages they give, and when they close. The setup fills `registry`
 * with partial managers and registers the views before a test opens its first panel. From there a
 * test opens a panel, lets frames pass with `run` or `step`, and looks at the result. Later tests
 * inherit what earlier ones put into `registry` and `_G`, and the waits in `waits.ts` also outlive
 * a test, so each test has to end the waits it begins.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { listen } from '../../data/testing';
import { AnimationClip, type ClassOf, loader as files, host, Sprite, stage, timer } from '../../platform';
import { step, tap } from '../../platform/testing';
import { CoverScene } from '../base/CoverScene';
import { PanelBase } from '../base/PanelBase';
import { clearStage, openPanel, screenOf, setViews, startPanels } from '../testing';
import { PanelGameLoading1 } from './PanelGameLoading1';
import { PanelLoading } from './PanelLoading';
import { PanelPanelLoading } from './PanelPanelLoading';
import { PanelSPELoading } from './PanelSPELoading';
import { PanelSplash } from './PanelSplash';
import { PanelWait } from './PanelWait';
import { beginWait } from './waits';

const info = { gameName: '', isShowLicenceInfo: true, licenceInfo: '', isShowAgeLevelInfo: true };
host.console.error = () => {};
clearStage();
startPanels({ SPINE_DB_ID: { qieping: 'qieping' }, get_spine_db: () => undefined });
registry.mgrSdk = partly({ getBaseChannelInfo: () => partly(info) });
registry.mgrAlert = partly({ playParticleEffect: () => null });
registry.mgrGame = partly({ contractIndex: 1 });
registry.SDKBridge = partly({ init() {}, registerCmd() {}, sendToSdk() {} });
const views = [PanelLoading, PanelSplash, PanelGameLoading1];
// The views come from the nodes that the classes declare, so a node added to a class needs no
// change here. `PanelSPELoading` is not listed because it makes its own root.
setViews({
  ...Object.fromEntries(views.map((type) => [type.name, screenOf(new type(undefined)._exportNodeInfo)])),
  Target: [],
  'res/prefab/house.json': [],
});

/**
 * `preloads` is not reset between tests. The curtain test expects exactly 1, so no test before it
 * may load a `Target`. Subclasses that override `addPreloadRes` do not count.
 */
class Target extends PanelBase<{ word: string }> {
  override resourceName = 'res/ui/Target.json';
  static preloads = 0;
  override addPreloadRes(loader: ResLoader) {
    loader.addCall((next) => next());
    Target.preloads += 1;
  }
}
/**
 * Brings the game's clock up to date first, as `run` does before each frame.
 */
function open<Panel extends PanelBase>(type: ClassOf<Panel>, context?: object): Panel {
  Timer.updateTime();
  return openPanel(type, context);
}
/** Runs the frames of this many seconds with the game's clock. */
function run(seconds: number) {
  // The end is a frame number: `run(0.7)` lasts 42 frames.
  const end = timer.frame + Math.round(seconds * 60);
  while (timer.frame < end) {
    Timer.updateTime();
    step(0);
  }
}
const heard: string[] = [];
listen({
  LOADING_COMPLETED: () => heard.push('LOADING_COMPLETED'),
  START_GAME: () => heard.push('START_GAME'),
});

afterEach(() => {
  mgrPanel.disposeAllPanel();
  // The listeners above hold this very array, so it is emptied, not replaced.
  heard.length = 0;
});

test('the bar never goes back, waits for the files, and fills up at the end', () => {
  const panel = open(PanelLoading);
  const shown = (frames: number) => {
    step(frames / 60);
    return panel.progressLabel.text;
  };
  // The smaller value comes second and must not pull the bar back. The frames add up: after 5 the
  // bar is still on its way at 10%, and after 35 it rests at 30%.
  _G.sendMsg('RES_LOAD_PROGRESS', 0.3);
  _G.sendMsg('RES_LOAD_PROGRESS', 0.2);
  expect([shown(5), shown(30)]).toEqual(['10%', '30%']);
  _G.sendMsg('RES_LOAD_END');
  expect([shown(1), shown(1), shown(1)]).toEqual(['97%', '99%', '100%']);
  expect(heard).toEqual([]);
  // `LOADING_COMPLETED` comes one frame after the label has reached 100%, so the player gets to
  // see the full bar.
  step(0);
  expect([heard, panel.isDisposed]).toEqual([['LOADING_COMPLETED'], true]);
});

test('the curtain stays for its time, and the panel behind it loads once', () => {
  const context = { panel: Target, context: { word: 'hello' }, onOpenBefore: vi.fn() };
  const curtain = open(PanelGameLoading1, context);
  const first = curtain.roleSprite.skin;
  run(0.7);
  expect(context.onOpenBefore).toHaveBeenCalledTimes(1);
  // The times add up: at 2.3 seconds the target is not there yet, at 2.7 it is open under the
  // curtain, and at 3.8 the curtain has gone.
  run(1.6);
  expect(mgrPanel.findPanel(Target) === null).toBe(true);
  run(0.4);
  expect(mgrPanel.findPanel(Target)?.context).toEqual({ word: 'hello' });
  expect([Target.preloads, curtain.isDisposed]).toEqual([1, false]);
  run(1.1);
  expect(curtain.isDisposed).toBe(true);
  expect(open(PanelGameLoading1, { panel: Target }).roleSprite.skin).not.toBe(first);
});

test('the curtain frees what the last game has left, but nothing that the next one has loaded in a step', () => {
  const load = (url: string) => files.putRes(url, 'animationClip', new AnimationClip(1, false, []));
  class Next extends Target {
    override addPreloadRes(loader: ResLoader) {
      // Runs as a step of the curtain's loading, so this clip arrives after `last.lani`, which is
      // in memory before the curtain opens.
      loader.addCall((next) => {
        load('next.lani');
        next();
      });
    }
  }
  load('last.lani');
  open(PanelGameLoading1, { panel: Next });
  run(2.8);
  expect(mgrPanel.findPanel(Next)).not.toBeNull();
  expect(['last.lani', 'next.lani'].filter((url) => files.urls.includes(url))).toEqual(['next.lani']);
});

test('who turns back from the curtain leaves nothing of the next game in memory', () => {
  const home = vi.fn<(done: Done) => void>((done) => done());
  // A way back needs a `contractIndex` that is not null and a finished tutorial.
  registry.mgrGame = partly({ contractIndex: 1, tryEnterMain: home });
  registry.mgrGuide = partly({ isTutorialOver: true });
  class House extends Target {
    override addPreloadRes(loader: ResLoader) {
      loader.addCall((next) => {
        const house = new ResLoader();
        house.addPrefab2D('res/prefab/house.json');
        house.setParent(loader);
        house.setLoadingCallback(() => next());
        // The first step ends once the prefab has loaded, but the second never calls its `next`.
        // So the prefab is held by a load that cannot finish, and turning back has to release it.
        house.loadAll();
      });
      // The connection dies.
      loader.addCall(() => {});
    }
  }
  const curtain = open(PanelGameLoading1, { panel: House });
  // `offerWayBack` waits 5 seconds and then looks once a second, so the button comes after about
  // 6.
  run(7);
  const house = files.getRes('res/prefab/house.json', 'prefab')!;
  expect(house._referenceCount).toBe(1);
  curtain.resNode.getChildByName('wayBack')!.event('click');
  run(1);
  expect([house._referenceCount, home.mock.calls.length]).toEqual([0, 1]);
});

test('the last screen stays until the files have loaded, then crumbles to show the next one', () => {
  _G.requireModule = () => Target;
  Object.assign(mgrPanel.getLayerNode(PANEL_LAYER.UI), { width: 576, height: 1024 });
  const tips = mgrPanel.getLayerNode(PANEL_LAYER.TIP);
  let next = () => {};
  const loader = new ResLoader();
  // The loader calls this only once the panel has started it, so `next` does nothing useful before
  // `open`.
  loader.addCall((done) => {
    next = done;
  });
  const callback = vi.fn();
  open(PanelSPELoading, { loader, panel: 'PanelTarget', callback });
  run(0.5);
  expect([mgrPanel.findPanel(Target), tips.children.length]).toEqual([null, 1]);
  // Completes the loader. `onLoadComplete` then opens the target, and `callback` is handed on to
  // the crumbling effect, which is why it is checked a second later.
  next();
  run(0.5);
  expect([mgrPanel.findPanel(Target)?.isLoaded, mgrPanel.findPanel(PanelSPELoading)]).toEqual([true, null]);
  run(1);
  expect([tips.children.length, callback.mock.calls.length]).toEqual([0, 1]);
});

test('the small overlay reports how the panel behind it has opened, and closes', () => {
  vi.spyOn(Logger, 'error').mockReturnValue();
  _G.requireModule = () => null;
  const callback = vi.fn();
  // The class opens directly and reports true. The name goes through `requireModule`, which gives
  // null here, and reports false.
  for (const panelClass of [Target, 'PanelMissing']) {
    const overlay = open(PanelPanelLoading, { panelClass, callback });
    step(0.3);
    expect(overlay.isDisposed).toBe(true);
  }
  expect(callback.mock.calls.map(([created]) => created)).toEqual([true, false]);
});

/**
 * Finds no way back, so a wait with it cannot be skipped.
 */
const nothing = () => null;

test('one sign serves everybody who waits, and stays until the last one is done', () => {
  const isShown = () => mgrPanel.findPanel(PanelWait) !== null;
  const endFirst = beginWait(nothing);
  const endSecond = beginWait(nothing);
  step(1);
  // Another load ends.
  _G.sendMsg('RES_LOAD_END');
  endFirst();
  // Ending a wait twice counts once: `waits.delete` returns false the second time, and the second
  // wait still holds the sign.
  endFirst();
  step(0.3);
  expect(isShown()).toBe(true);
  endSecond();
  // Somebody starts to wait while the sign is fading out.
  const endThird = beginWait(nothing);
  step(0.3);
  // `beginWait` does not reuse a sign that is closing. It opens a new one, so the sign found here
  // is not closing.
  expect([isShown(), mgrPanel.findPanel(PanelWait)?.isClosing]).toEqual([true, false]);
  endThird();
  step(0.3);
  expect(isShown()).toBe(false);
});

test('the sign does not fade out over the face of whoever comes in a ceremony', () => {
  const endWait = beginWait(nothing);
  step(1);
  const ceremony = stage.addChild(new (class extends CoverScene {})());
  endWait();
  // No frame has passed since `endWait`, so the sign must have gone at once.
  expect(mgrPanel.findPanel(PanelWait)).toBeNull();
  // `afterEach` disposes panels only, so the scene has to be removed here.
  ceremony.destroy();
});

test('the way back is there only while it leads back', () => {
  registry.mgrGame = partly({ contractIndex: 1 });
  registry.mgrGuide = partly({ isTutorialOver: true });
  const isOffered = () => mgrPanel.findPanel(PanelWait)?.resNode.getChildByName('wayBack')?.visible;
  const endFirst = beginWait(() => () => {});
  step(7);
  expect(isOffered()).toBe(true);
  // Begins before the first wait ends, so the same sign stays with its button. At its next look,
  // within a second, no wait offers a way back, and the button is hidden but not removed.
  const endSecond = beginWait(nothing);
  endFirst();
  step(1);
  expect(isOffered()).toBe(false);
  endSecond();
});

test('the title starts the game once, and stays until the next screen has opened', () => {
  const panel = open(PanelSplash);
  expect([panel.logo.visible, panel.licenceInfo.visible]).toEqual([true, false]);
  tap(50, 60);
  // `startGame` sends its message on every call, so the second tap must not get that far.
  tap(50, 60);
  run(3);
  expect([heard, panel.isDisposed]).toEqual([['START_GAME'], false]);
  // The target takes the focus from the title, which then closes on a later frame because the game
  // has started.
  open(Target);
  run(0.1);
  expect(panel.isDisposed).toBe(true);
});

// After 2 seconds the sign has no way back yet; after 8 the button is there too. Neither may
// swallow a tap once the wait is over.
test.each([2, 8])('a wait of %s seconds hides nothing, so the first tap after it counts', (seconds) => {
  const target = mgrPanel.getLayerNode(PANEL_LAYER.UI).addChild(new Sprite());
  const hear = vi.fn();
  Object.assign(target, { width: 100, height: 100 }).on('click', target, hear);
  stage.watch();
  step(2);
  const endWait = beginWait(() => () => {});
  step(seconds);
  tap(50, 50);
  expect(hear).not.toHaveBeenCalled();
  endWait();
  step(0.25);
  tap(50, 50);
  expect(hear).toHaveBeenCalledTimes(1);
});
