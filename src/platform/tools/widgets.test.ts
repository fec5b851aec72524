import { expect, test } from 'vitest';
import { CheckBox, Slider, stage, startPlatform, TabBar } from '..';
import { pointer, step, swipe, tap } from '../testing';

startPlatform(576, 1024, () => {});

test('the player moves a slider by its ticks, even from outside', () => {
  const slider = stage.addChild(new Slider());
  Object.assign(slider, { width: 100, height: 20, min: 1, max: 2, tick: 0.25, value: 1.1 });
  const values = [slider.value];
  slider.on('change', slider, () => values.push(slider.value));
  swipe([45, 10], [80, 200], [400, 200]);
  pointer('move', 10, 10);
  step(0);
  expect(values).toEqual([1, 1.5, 1.75, 2]);
  slider.destroy();
});

test('check boxes and tabs report taps that change something', () => {
  const box = stage.addChild(Object.assign(new CheckBox(), { width: 30, height: 30, label: '显示' }));
  const labels = ['一', '二'];
  const across = stage.addChild(Object.assign(new TabBar(), { y: 100, width: 205, height: 50, space: 5, labels }));
  const down = stage.addChild(
    Object.assign(new TabBar(), { x: 300, y: 100, width: 50, height: 205, space: 5, labels, vertical: true }),
  );
  const heard: unknown[] = [];
  box.on('change', box, () => heard.push(box.selected));
  across.on('change', across, () => heard.push(across.selectedIndex));
  down.on('change', down, () => heard.push(['down', down.selectedIndex]));
  box.selected = true;
  tap(10, 10);
  for (const x of [50, 50, 102, 110]) tap(x, 120);
  tap(320, 280);
  expect(heard).toEqual([false, 0, 1, ['down', 1]]);
});
