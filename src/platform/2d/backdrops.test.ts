import { expect, test } from 'vitest';
import { Scene3D, Sprite, stage, startPlatform, Texture2D } from '..';
import { isBehindBackdrop } from './backdrops';

startPlatform(576, 1024, () => {});

/** A scene on one screen, and a picture on the screen above it. */
function makeScreens() {
  stage.destroyChildren();
  const below = stage.addChild(new Sprite());
  const above = stage.addChild(new Sprite());
  const scene = below.addChild(new Scene3D());
  const picture = above.addChild(new Sprite());
  const bitmap = new Texture2D(768, 1252);
  bitmap.hasNoAlpha = true;
  picture.texture = bitmap;
  picture.pos(-96, -114);
  return { above, scene, picture };
}
type Screens = ReturnType<typeof makeScreens>;

test('a scene is behind a picture that fills the screen above it', () => {
  expect(isBehindBackdrop(makeScreens().scene)).toBe(true);
});

test.each<[string, (screens: Screens) => void]>([
  ['is still fading in', ({ above }) => Object.assign(above, { alpha: 0.99 })],
  ['is hidden', ({ above }) => above.setVisible(false)],
  ['leaves an edge free', ({ picture }) => picture.pos(1, -114)],
  ['grows into its place', ({ above }) => Object.assign(above, { scaleX: 0.5 })],
  ['is turned', ({ picture }) => Object.assign(picture, { rotation: 20 })],
  ['is clipped', ({ above }) => Object.assign(above, { mask: new Sprite() })],
  ['lies lower', ({ above }) => stage.setChildIndex(above, 0)],
  ['stands on a screen that was removed', ({ above }) => above.removeSelf()],
  ['has gone', ({ picture }) => picture.destroy()],
  ['has been replaced by another', ({ picture }) => Object.assign(picture, { texture: new Texture2D(768, 1252) })],
])('a scene is drawn if the picture %s', (_when, change) => {
  const screens = makeScreens();
  change(screens);
  expect(isBehindBackdrop(screens.scene)).toBe(false);
});
