import { afterEach, expect, test, vi } from 'vitest';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { type Sprite, stage, TextInput, Vector4 } from '../../platform';
import { step, tap } from '../../platform/testing';
import { middleOf } from '../../ui/helper/places';
import { clearStage, load, startPanels } from '../../ui/testing';
import { hueAt, parseColor, shadeAt } from './colors';
import { DebugInput } from './DebugInput';
import { DebugList } from './DebugList';
import { ColorEditor } from './propEditors/ColorEditor';
import { PropEditorGroup } from './propEditors/PropEditorGroup';
import { SliderEditor } from './propEditors/SliderEditor';
import { TabEditor } from './propEditors/TabEditor';

clearStage();
startPanels();
afterEach(() => mgrPanel.disposeAllPanel());

const below = (node: Sprite): Sprite[] => [node, ...node.children.filter(({ visible }) => visible).flatMap(below)];
/** Taps the foremost node with this text. */
function press(text: string) {
  const node = below(stage).findLast((each) => ('text' in each ? each.text : 'label' in each && each.label) === text);
  if (!node) throw new Error(`Nothing says "${text}"`);
  const { x, y } = middleOf(node);
  tap(x, y);
  step(0.2);
}
function type(text: string) {
  const input = below(stage).findLast((node) => node instanceof TextInput) as TextInput;
  input.text = text;
  input.event('input');
  step(0);
  return input;
}

test('a list returns the index among all entries, and the choice survives the filter', () => {
  const chosen = vi.fn();
  const open = () => {
    DebugList.openList(['ab', 'b', 'cab'], chosen);
    load();
    step(0.1);
  };
  open();
  press('确定');
  type('ab');
  press('cab');
  type('b');
  press('确定');
  open();
  press('b');
  type('ca');
  press('确定');
  expect(chosen.mock.calls).toEqual([[2], [1]]);
  expect(mgrPanel.findPanel(DebugList)).toBeNull();
});

test('a list with a second button changes the chosen entry, or adds one if none is chosen', () => {
  const change = vi.fn();
  DebugList.openList(['a'], undefined, 1, change);
  load();
  press('修改');
  expect(change).not.toHaveBeenCalled();
  press('a');
  press('修改');
  DebugList.openSelect(['a'], undefined, 1, change);
  load();
  press('添加');
  expect(change.mock.calls).toEqual([[0], [undefined]]);
});

test('an input does not accept an empty text', () => {
  const typed = vi.fn();
  DebugInput.openInput('名字', typed);
  load();
  press('确定');
  expect(mgrPanel.findPanel(DebugInput)).not.toBeNull();
  type('小明');
  press('确定');
  expect(typed.mock.calls).toEqual([['小明']]);
});

test('editors change an object and its record', () => {
  const group = stage.addChild(
    new PropEditorGroup([
      [SliderEditor, '重力', 'gravity', [0, 1, 2]],
      [TabEditor, '', 'mode', ['甲', '乙']],
      [ColorEditor, '颜色', 'tint'],
    ]),
  );
  const object = { gravity: 3.456, mode: 0, tint: new Vector4(1, 0, 0, 0.5) };
  const record = { gravity: 0, mode: 0, tint: [1, 0, 0, 0.5] };
  group.setObject(object, record);
  step(0);
  // A value that the slider cannot show is kept.
  expect([object.gravity, record.gravity]).toEqual([3.456, 3.456]);

  tap(0.456 * 160, 35);
  expect([object.gravity, record.gravity]).toEqual([0.46, 0.46]);
  press('乙');
  expect([object.mode, record.mode]).toEqual([1, 1]);
  press('颜色');
  load();
  expect(type('FF800080').text).toBe('#ff8000');
  expect(object.tint).toEqual(new Vector4(1, 128 / 255, 0, 1));
  expect(record.tint).toEqual([1, 0.5, 0, 1]);
  tap(500, 100);
  press('重力[0.46]');
  group.destroy();
});

test('the colour selector offers all hues and their shades', () => {
  expect([0, 50, 100, 200].map(hueAt)).toEqual([
    { r: 255, g: 0, b: 0 },
    { r: 127, g: 255, b: 0 },
    { r: 0, g: 255, b: 255 },
    { r: 255, g: 0, b: 0 },
  ]);
  expect(hueAt(-1).a).toBe(0);
  const blue = { r: 0, g: 0, b: 255 };
  expect(shadeAt(200, 0, blue)).toEqual(blue);
  expect(shadeAt(70, 200, blue)).toEqual({ r: 0, g: 0, b: 0 });
  expect(['ff80', '#ff8000', 'gg8000'].map(parseColor)).toEqual([null, { r: 255, g: 128, b: 0, a: 255 }, null]);
});
