/*
 * Plays effects on a stage whose clock the tests move by hand, and checks how long they take, how
 * they look midway and what they leave behind. A fresh node and a cleared `done` precede each
 * test; `length` steps frames until `done` has run. The star tests fill that node with a row of
 * five images and read its visibility and scale.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { Image, Label, Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { CURRENCY } from '../../tables/items';
import { UIHVLayout } from '../components/UIHVLayout';
import { clearStage, startPanels } from '../testing';
import { fadeBack, fadeOut, playStampEffect, playTextOneByOne } from './entrances';
import { playBlackFlash } from './flashes';
import { playBezierToBySpeed, playItemScaleAndJumpToEmpty } from './flights';
import { playElasticAndMove, playScaleAndJump } from './jumps';
import { playRotShake } from './loops';
import { ReuseSprite } from './ReuseSprite';
import { changeStars, setStars } from './stars';

const done = vi.fn();
let node: Sprite;

clearStage();
// Only the coin has a row, so an item with another id has no icon to fly.
startPanels({ get_item_db: (id: string) => (id === CURRENCY.coin ? { icon: 'res/coin.png' } : undefined) });

beforeEach(() => {
  done.mockClear();
  node = stage.addChild(Object.assign(new Sprite(), { width: 100, height: 100 }));
});

/** Seconds until `done` runs. */
function length() {
  // The limit of 600 frames ends the wait for an effect that never calls back; NaN then fails the
  // comparison.
  for (let frames = 1; frames < 600; frames++) {
    step(0);
    if (done.mock.calls.length > 0) return frames / 60;
  }
  return Number.NaN;
}

// Times are the sums of the steps up to the callback. A jump is 0.2 s of popping up plus 0.3 to 1
// s for 100 to 800 pixels: 450 is halfway, so 0.2 + 0.65 = 0.85. Speed 0 falls back to 500, so
// 1000 pixels take 2 s. Black reports when the screen is dark, before its hold.
test.each<[string, number, () => void]>([
  ['a near jump', 0.5, () => playScaleAndJump(node, { x: 50, y: 0 }, 1, 1, 1, done)],
  ['a far jump', 0.85, () => playScaleAndJump(node, { x: 450, y: 0 }, 1, 1, 1, done)],
  ['the farthest jump', 1.2, () => playScaleAndJump(node, { x: 0, y: 1000 }, 1, 1, 1, done)],
  ['a flight', 2, () => playBezierToBySpeed('res/a.png', { x: 0, y: 0 }, { x: 0, y: 1000 }, 0, 1, done)],
  ['a shake', 1.03, () => playRotShake(node, 1, done)],
  ['black', 0.3, () => playBlackFlash(0.1, done)],
  ['a stamp', 0.7, () => playStampEffect(node, done, 0.5)],
  ['a glide', 1.8, () => playElasticAndMove(node, { x: 9, y: 9 }, { x: -1, y: 1 }, false, done)],
])('%s takes %f s', (_name, seconds, play) => {
  node.rotation = 7;
  play();
  expect(length()).toBeCloseTo(seconds, 1);
  // The shake must return to the angle it started from, not to 0.
  expect(node.rotation).toBeCloseTo(7);
});

test('a node that comes back while it still fades does not blink', () => {
  fadeOut(node, 1);
  step(0.5);
  fadeBack(node, 1);
  expect(node.alpha).toBeCloseTo(0.5, 1);
  step(1.1);
  expect([node.visible, node.alpha]).toEqual([true, 1]);
  fadeOut(node, 1);
  step(1.1);
  fadeBack(node, 1);
  // Once hidden, the node starts again from alpha 0, even before the next frame.
  expect([node.visible, node.alpha]).toEqual([true, 0]);
});

test('text is typed character by character', () => {
  const label = stage.addChild(new Label());
  playTextOneByOne(label, '', done);
  // Empty text has nothing to wait for, so `done` runs without a step.
  expect(done).toHaveBeenCalledTimes(1);
  playTextOneByOne(label, '你好呀', done);
  // The first 0.05 s puts each later look midway between two characters.
  const shown = [0.05, 0.1, 0.1, 0.1].map((seconds) => {
    step(seconds);
    return label.text;
  });
  expect(shown).toEqual(['', '你', '你好', '你好呀']);
  expect(done).toHaveBeenCalledTimes(2);
});

test('an item flies from place to place and back into the pool', () => {
  const tips = () => mgrPanel.getLayerNode(PANEL_LAYER.TIP).children;
  playItemScaleAndJumpToEmpty(CURRENCY.coin, { x: 10, y: 20 }, { x: 200, y: 20 }, null, done);
  playItemScaleAndJumpToEmpty('77', { x: 10, y: 20 }, { x: 200, y: 20 }, null, done);
  const [flying, ...others] = tips();
  expect([others, flying!.x]).toEqual([[], 10]);
  // The picture goes back to the pool just before `done` runs, so the layer must be empty by now.
  length();
  expect([tips().length, done.mock.calls.length]).toEqual([0, 1]);
  // The next user must see the picture, whatever the last flight did to it.
  const again = _G.poolManager.get(ReuseSprite, '131');
  expect([again, again.alpha, again.scaleX, again.visible]).toEqual([flying, 1, 1, true]);
  _G.poolManager.put(again);
});

describe('stars', () => {
  let row: UIHVLayout;
  // A 0 is a star that is visible but has not grown yet, unlike a hidden one.
  const seen = () => row.node.children.map(({ visible, scaleX }) => (visible ? Math.round(scaleX * 10) / 10 : '-'));
  beforeEach(() => {
    for (let count = 0; count < 5; count++) node.addChild(Object.assign(new Image(), { width: 30, height: 30 }));
    row = node.addComponent(UIHVLayout);
    step(0);
  });

  test('show how many there are, one after the other if asked to', () => {
    setStars(row, 3, 5);
    expect(seen()).toEqual([1, 1, 1, '-', '-']);
    setStars(row, 2, 5, true, 0.5);
    step(0.55);
    const [first, second] = seen();
    expect(first).toBeGreaterThan(0);
    expect(second).toBe(0);
    step(0.4);
    expect(seen()).toEqual([1, 1, '-', '-', '-']);
    // Two stars of width 30, side by side and centred on 0, start at -30 and 0; a single one
    // starts at -15.
    expect(row.node.children.slice(0, 2).map(({ x }) => x)).toEqual([-30, 0]);
  });
  test('come from the first and go from the last, and the row closes its gaps', () => {
    setStars(row, 3, 5);
    changeStars(row, 1, 5);
    step(0.1);
    expect(seen().slice(0, 2)).toEqual([1, 1]);
    expect(seen()[2]).not.toBe(1);
    step(0.6);
    expect(seen()).toEqual([1, '-', '-', '-', '-']);
    expect(row.node.children[0]!.x).toBeCloseTo(-15);
    changeStars(row, 2, 5);
    step(0.6);
    expect(seen()).toEqual([1, 1, '-', '-', '-']);
    expect(row.node.children.slice(0, 2).map(({ x }) => Math.round(x))).toEqual([-30, 0]);
  });
  test('more than the row has are an error', () => {
    const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
    setStars(row, 1, 6);
    expect(error.mock.calls).toEqual([['UIHelper.setStars error: max > numChildren.']]);
    // The refused call leaves the row as it was, with all five showing.
    expect(seen()).toEqual([1, 1, 1, 1, 1]);
  });
});
