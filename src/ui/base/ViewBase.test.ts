import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { FRESH_SECONDS } from '../../core/load/freshness';
import { Timer } from '../../core/Timer';
import { classes, loader, Script, Sprite, sound, stage } from '../../platform';
import { step } from '../../platform/testing';
import { load, setViews, startPanels } from '../testing';
import { ReusePrefab } from './ReusePrefab';
import { ViewBase } from './ViewBase';
import { withNodes } from './withNodes';

class FakeButton extends Script {}
classes.register('script/extensions/component/UIButton', FakeButton);
startPanels();
const playSound = vi.spyOn(sound, 'playSound').mockReturnValue();

const URL = 'res/prefab/thing.json';
const button = (name: string, children: { type: string; name: string }[] = []) => ({ type: 'Sprite', name, children });
beforeEach(() => {
  playSound.mockClear();
  setViews({
    [URL]: [button('cc_ok'), button('box', [button('cc_ok'), button('cc_mute')]), { type: 'Label', name: 'cc_title' }],
  });
});

const NODES = { cc_ok: 'UIButton', cc_mute: 'UIButton', cc_title: 'Label', cc_gone: 'Label' } as const;

class Thing extends withNodes(ViewBase, NODES) {
  override resourceName = URL;
  override btnsClickSound = { mute: '' };
  readonly events: string[] = [];

  override onCreateComplete() {
    this.events.push('built');
  }
  on_click_ok() {
    this.events.push('ok');
  }
  on_click_mute() {
    this.events.push('mute');
  }
  override update() {
    this.events.push('update');
  }
}
const things: Thing[] = [];
afterEach(() => {
  for (const thing of things.splice(0)) if (!thing.isDisposed) thing.dispose();
});
function makeThing() {
  const thing = new Thing();
  things.push(thing);
  thing.create();
  load();
  return thing;
}

test('named nodes become fields; of two siblings the first wins, and both call the method', () => {
  const thing = makeThing();
  const [ok, box] = thing.resNode.children as [Sprite, Sprite];
  expect(thing.ok.owner).toBe(ok);
  expect([thing.title.name, thing.gone]).toEqual(['cc_title', undefined]);
  ok.event('uibutton_click');
  box.children[0]?.event('uibutton_click');
  expect(thing.events).toEqual(['built', 'ok', 'ok']);
});

test('clicks make at most one sound in a tenth of a second, silent ones never', () => {
  ViewBase.setClickSound('click', 'toggle');
  Timer.updateTime();
  const thing = makeThing();
  for (const each of [thing.mute, thing.ok, thing.ok]) each.owner.event('uibutton_click');
  expect(playSound.mock.calls).toEqual([['res/audio/click.mp3', 1]]);
});

test('changes made before the load are applied after it, with the values from that time', () => {
  const thing = new Thing();
  const point = { x: 5, y: 6 };
  thing.setPosition(point);
  thing.setParent(stage);
  thing.hide();
  point.x = 100;
  thing.create();
  load();
  expect([thing.x, thing.y, thing.getParent(), thing.enable]).toEqual([5, 6, stage, false]);
  thing.dispose();
});

test('timers, messages and updates end with the view', () => {
  const thing = makeThing();
  thing.setParent(stage);
  const call = vi.fn();
  thing.schedule(0.1, call);
  thing.registerMsg({ SYS_SHOW: call });
  step(0);
  expect(thing.events.at(-1)).toBe('update');
  thing.dispose();
  const { length } = thing.events;
  step(1);
  _G.sendMsg('SYS_SHOW');
  expect([call.mock.calls.length, thing.events.length]).toEqual([0, length]);
});

test('a view file stays in memory while a wrapper waits in the pool, and goes with the last one', () => {
  const thing = makeThing();
  thing.dispose();
  step(FRESH_SECONDS + 1);
  expect(loader.getRes(URL)).not.toBeNull();
  _G.poolManager.clean(ReusePrefab, URL);
  expect(loader.getRes(URL)).toBeNull();
});

test('a view around an existing node needs no file', () => {
  const error = vi.spyOn(Logger, 'error');
  const node = new Sprite();
  const thing = new Thing().createFromNode(node);
  thing.dispose();
  expect([node.destroyed, error.mock.calls]).toEqual([true, []]);
});

test('a subclass binds the nodes of its base and its own; the base does not get more', () => {
  class Boxed extends withNodes(Thing, { cc_box: 'Box' }) {}
  setViews({
    [URL]: [
      { type: 'Box', name: 'cc_box' },
      { type: 'Label', name: 'cc_title' },
    ],
  });
  const boxed = new Boxed();
  const thing = new Thing();
  boxed.create();
  thing.create();
  load();
  expect([boxed.box.name, boxed.title.name]).toEqual(['cc_box', 'cc_title']);
  // @ts-expect-error Only the subclass has the field.
  expect(thing.box).toBeUndefined();
});
