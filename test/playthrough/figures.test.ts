/** The 2D people, as they were built, in the running game. */
import { expect, test } from 'vitest';
import { enterHub } from './services';

test('a person is loaded when the game needs her, from two files, and plays', async () => {
  const game = await enterHub();
  const { _G, loader, Spine, stage } = game.inside;
  const filesOfPeople = () => loader.urls.filter((url) => url.startsWith('res/spine/'));
  expect(filesOfPeople()).toEqual([]);

  const girl = _G.poolManager.get(Spine, 'q_kecen');
  girl.setParent(stage);
  game.until(() => girl.isLoaded);
  expect(filesOfPeople()).toEqual(['res/spine/q_kecen.sk', 'res/spine/q_kecen.webp']);
  expect(girl.curAnimName).toBe('idle');
  const sheet = loader.getRes('res/spine/q_kecen.webp', 'image')!.bitmap;
  expect(sheet.regions).toBeGreaterThan(40);

  const hand = girl.getSkeleton().getBone('shouchiwu')!;
  const hanging = hand.resultMatrix.ty;
  girl.playAnims('wave', 'idle');
  game.run(0.5);
  expect(hand.resultMatrix.ty).toBeLessThan(hanging - 50);
  game.run(2);
  expect(girl.curAnimName).toBe('idle');

  girl.dispose();
  expect(sheet._referenceCount).toBe(0);
});
