import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { host, loader, stage } from '../../platform';
import { setFiles, step } from '../../platform/testing';
import { load, startPanels } from '../testing';
import { Spine } from './Spine';
import { SpineNode } from './SpineNode';
import { SpineResNode } from './SpineResNode';

const row = { skeletonData: 'cat.sk', aniMode: 1, skin: 'normal', scaleX: 2, scaleY: 2, timeScale: 1, anim: 'idle' };
const rows = { cat: { ...row, loop: true }, lost: { ...row, skeletonData: 'lost.sk' }, later: row } as const;
startPanels({ get_spine_db: (id: keyof typeof rows) => rows[id] });

const animation = (name: string) => ({ name, duration: 1 });
const cat = {
  format: 'skeleton-1',
  bones: [{ name: 'body' }],
  slots: [{ name: 'dress', bone: 'body', show: null }],
  skins: { normal: {}, red: {} },
  animations: ['idle', 'jump', 'sleep'].map(animation),
};
host.console.error = () => {};
beforeEach(() => setFiles({ 'cat.sk': cat }));

function take() {
  const spine = _G.poolManager.get(Spine, 'cat');
  spine.setParent(stage);
  return spine;
}

test('a figure plays what was requested while it loaded, in turn, and repeats the last', () => {
  const fetch = vi.spyOn(loader, 'load');
  const spine = take();
  spine.playAnims('idle', 'jump', 'sleep');
  new Spine('later').create();
  expect(spine.curAnimName).toBeNull();
  load();
  expect(fetch).toHaveBeenCalledOnce();
  const played = [0.5, 1, 1, 1].map((seconds) => {
    step(seconds);
    return spine.curAnimName;
  });
  expect(played).toEqual(['idle', 'jump', 'sleep', 'sleep']);
  spine.playAnims('jump', 'idle');
  spine.stop();
  step(1.5);
  expect(spine.curAnimName).toBeNull();
  // Nothing is left of an earlier request when another one has taken its place.
  spine.playAnims('jump', 'idle');
  spine.play('sleep', false);
  step(1.5);
  expect(spine.curAnimName).toBe('sleep');
  _G.poolManager.put(spine);
});

test('a figure from the pool is like new', () => {
  const spine = take();
  const heard = vi.fn();
  spine.setCompleteListener({}, heard, false);
  spine.setScale(5);
  spine.setAlpha(0);
  spine.setTimeScale(3);
  spine.setSkin('red');
  spine.play('jump');
  _G.poolManager.put(spine);
  expect(spine.getParent()).toBeNull();
  const showSkin = vi.spyOn(spine.resNode, 'showSkin');
  const again = take();
  expect(showSkin.mock.calls).toEqual([['normal']]);
  const { scaleX, alpha, visible, playbackRate } = again.getSkeleton();
  expect([again, scaleX, alpha, visible, playbackRate, again.curAnimName]).toEqual([spine, 2, 1, true, 1, 'idle']);
  step(2);
  expect(heard).not.toHaveBeenCalled();
});

test('a file that failed once is read again for the next figure', () => {
  const done = vi.fn();
  Spine.preload('lost.sk', done);
  const waiting = new SpineResNode('lost.sk');
  step(0);
  load();
  expect([done.mock.calls.length, waiting.animNames]).toEqual([1, []]);
  setFiles({ 'lost.sk': cat });
  const created = vi.fn();
  new Spine('lost').create(created);
  waiting.play('jump');
  waiting.create();
  load();
  expect([created.mock.calls, waiting.curAnimName]).toEqual([[[true]], 'jump']);
});

test('figures that are nodes load at the end of the frame', () => {
  const node = stage.addChild(new SpineNode('cat'));
  const own = stage.addChild(new SpineResNode('cat.sk', 0, false));
  own.playFirstAnim(false);
  step(0);
  load();
  expect([node.getSkeleton().scaleX, node.curAnimName, node.isLoop]).toEqual([2, 'idle', true]);
  expect([own.curAnimName, own.isLoop, own.getAnimDuration('jump'), own.getAnimDuration('none')]).toEqual([
    'idle',
    false,
    1,
    0,
  ]);
});
