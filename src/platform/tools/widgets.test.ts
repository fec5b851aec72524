import { expect, test } from 'vitest';
import { CheckBox, Slider, stage, startPlatform, TabBar } from '..';
import { pointer, step, tap } from '../testing';

startPlatform(576, 1024, () => {});

test('the player moves a slider by its ticks, also from outside', () => {
  const slider = stage.addChild(new Slider());
  Object.assign(slider, { width: 100, height: 20, min: 1, max: 2, tick: 0.25, value: 1.1 });
  const values = [slider.value];
  slider.on('change', slider, () => values.push(slider.value));
  pointer('down', 45, 10);
  step(0);
  pointer('move', 80, 200);
  step(0);
  pointer('move', 400, 200);
  step(0);
  pointer('up', 400, 200);
  step(0);
  pointer('move', 10, 10);
  step(0);
  expect(values).toEqual([1, 1.5, 1.75, 2]);
  slider.destroy();
});

test('check boxes and tabs tell of taps that change something', () => {
  const box = stage.addChild(Object.assign(new CheckBox(), { width: 30, height: 30, label: '显示' }));
  const tabs = stage.addChild(
    Object.assign(new TabBar(), { y: 100, width: 205, height: 50, space: 5, labels: ['一', '二'] }),
  );
  const heard: unknown[] = [];
  box.on('change', box, () => heard.push(box.selected));
  tabs.on('change', tabs, () => heard.push(tabs.selectedIndex));
  box.selected = true;
  tap(10, 10);
  tap(50, 120);
  tap(102, 120);
  tap(110, 120);
  expect(heard).toEqual([false, 1]);
});
