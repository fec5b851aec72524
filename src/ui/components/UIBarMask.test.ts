/*
 * Measures the mask that a bar draws, so the expected numbers are bounds in the bar's own pixels.
 * The table covers the direction of filling on a sprite of 200 by 40, together with the edge that
 * the bar reports. The other tests change a bar that is already drawn, through its width or a
 * tween.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { clearStage } from '../testing';
import { UIBarMask } from './UIBarMask';

beforeEach(clearStage);

function makeBar(settings: Partial<UIBarMask>) {
  const node = stage.addChild(Object.assign(new Sprite(), { width: 200, height: 40 }));
  return Object.assign(node.addComponent(UIBarMask), settings);
}
/** The visible part of the bar: left, top, right, bottom. */
function shown({ node }: UIBarMask) {
  const { left, top, right, bottom } = node.mask!.graphics.pixi.getLocalBounds();
  return [left, top, right, bottom];
}

// The rectangles are one pixel wider than the share: a quarter of 200 is 50, so the mask ends at
// 51. The half pie has its centre at (100, 20) and a radius of 100, hence 100 to 200 across and
// -80 to 120 down.
test.each<[Partial<UIBarMask>, number[], number]>([
  [{ progress: 0.25 }, [0, 0, 51, 40], 50],
  [{ progress: 0.25, reverse: true }, [150, 0, 201, 40], 150],
  [{ progress: 0.25, style: 'vertical' }, [0, 30, 201, 40], 30],
  [{ progress: 0.25, style: 'vertical', reverse: true }, [0, 0, 201, 10], 10],
  [{ progress: -3 }, [0, 0, 1, 1], 0],
  [{ progress: 0.5, style: 'radial' }, [100, -80, 200, 120], 0],
])('%o shows that part', ({ progress, ...settings }, part, edge) => {
  // Style and direction redraw nothing when set, so the progress has to come after them.
  const bar = makeBar(settings);
  bar.progress = progress!;
  expect(shown(bar)).toEqual(part.map((value) => expect.closeTo(value, 0)));
  expect(bar.progressPosition).toBe(edge);
});

test('it waits for the size of its picture', () => {
  const bar = makeBar({ progress: 0.5 });
  bar.node.width = 100;
  expect(shown(bar)).toEqual([0, 0, 51, 40]);
});

test('it moves to a new value and reports it', () => {
  const bar = makeBar({ progress: 0 });
  const seen: number[] = [];
  bar.progressTo(1, () => seen.push(bar.progress));
  step(0.15);
  expect(bar.progress).toBeCloseTo(0.5, 1);
  step(0.2);
  expect(seen).toEqual([1]);
});
