import { beforeEach, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Sprite, stage, Texture2D } from '../../platform';
import { pointer, step } from '../../platform/testing';
import { clearStage, startPanels } from '../testing';
import { ReuseSprite } from './ReuseSprite';
import { ScreenPieceEffect } from './ScreenPieceEffect';
import { ScreenTouchEffect } from './ScreenTouchEffect';
import { SpriteSheet } from './SpriteSheet';

/** Notes what happens to it. */
class Spark {
  static readonly calls: string[] = [];
  constructor(readonly id: string) {}
  private note(call: string) {
    Spark.calls.push(call);
  }
  reuse() {
    this.note(`take ${this.id}`);
  }
  unuse() {
    this.note('back');
  }
  dispose() {}
  setParent() {}
  followTarget() {}
  play() {
    this.note('play');
  }
  setPosition({ x, y }: { x: number; y: number }) {
    this.note(`at ${x},${y}`);
  }
  stopAndPutback(linger: number) {
    this.note(`end ${linger}`);
  }
}
const heard = () => Spark.calls.splice(0).join(' ');

clearStage();
startPanels();
registry.Particle = Spark as unknown as typeof registry.Particle;
registry.mgrAlert = { scene3dfont: { root: null }, global2camera: (point: object) => point } as never;
beforeEach(() => heard());

test('a flying picture has a trail if there is a scene for it, a new one each time', () => {
  const plain = _G.poolManager.get(ReuseSprite, '131');
  expect(heard()).toBe('');
  _G.poolManager.put(plain);
  _G.effectScene = { root: null } as never;
  const flying = _G.poolManager.get(ReuseSprite, '131');
  _G.poolManager.put(flying);
  _G.poolManager.put(_G.poolManager.get(ReuseSprite, '131'));
  expect([flying, heard()]).toEqual([plain, 'take 131 play back take 131 play back']);
  _G.effectScene = undefined;
});

test('every press sparks under the finger; the effect follows the finger if asked to', () => {
  const tapping = new ScreenTouchEffect('106');
  tapping.setOffset(0, -5);
  pointer('down', 100, 100);
  step(0.3);
  expect(heard()).toBe('take 106 at 100,95 play');
  step(0.3);
  expect(heard()).toBe('end 1');
  pointer('up', 100, 100);
  step(0);
  tapping.enable = false;
  pointer('down', 100, 100);
  step(0);
  tapping.dispose();
  expect(heard()).toBe('');

  const trailing = new ScreenTouchEffect('7', true);
  pointer('up', 100, 100);
  pointer('down', 50, 50);
  step(1);
  pointer('move', 60, 50);
  step(0);
  pointer('up', 60, 50);
  step(0);
  expect(heard()).toBe('take 7 at 50,50 play at 60,50 end 1');
  trailing.dispose();
});

test('a flip-book plays from its first picture to its last and goes back', () => {
  const sheet = _G.poolManager.get(SpriteSheet);
  const pictures = [5, 6, 7].map(() => new Texture2D(1, 1));
  const load = vi.spyOn(registry.mgrRes, 'loadImage').mockImplementation((url, loaded) => {
    loaded?.(pictures[Number(/\d/.exec(url)) - 5]!);
  });
  sheet.loadTextures('res/fire_%d.png', 5, 7);
  load.mockRestore();
  sheet.fps = 10;
  sheet.play({ x: 3, y: 4 }, 1, 0.5, stage);
  const shown = [0, 0.1, 0.1, 0.3].map((seconds) => {
    step(seconds);
    return pictures.indexOf(sheet.texture as Texture2D);
  });
  expect([shown, sheet.x]).toEqual([[0, 1, 2, 2], 3]);
  step(0.8);
  expect(sheet.parent).toBe(stage);
  step(0.4);
  expect([sheet.parent, _G.poolManager.get(SpriteSheet)]).toEqual([null, sheet]);
});

test('a screen falls to pieces and reports when it is gone, even if there was nothing to see', () => {
  const gone = vi.fn();
  const screen = stage.addChild(Object.assign(new Sprite(), { width: 576, height: 1024 }));
  const effect = stage.addChild(new ScreenPieceEffect(screen));
  const last = effect.getChildByName('19_29')!;
  expect([effect.children.length, last.x, last.y, last.width, last.height]).toEqual([600, 565.5, 1032.5, 29, 35]);
  effect.playEffect(gone);
  step(1);
  expect([effect.getChildByName('0_0')!.alpha, gone.mock.calls.length]).toEqual([0, 0]);
  step(0.1);
  expect([effect.destroyed, gone.mock.calls.length]).toEqual([true, 1]);
  new ScreenPieceEffect(new Sprite()).playEffectRnd(gone);
  step(0.6);
  expect(gone).toHaveBeenCalledTimes(2);
});
