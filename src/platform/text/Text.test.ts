import { expect, test, vi } from 'vitest';
import { BitmapFont, Label, Sprite, stage, startPlatform, Text, TextInput, Texture, Texture2D } from '..';
import { tap, type } from '../testing';

function label(more: Partial<Label>) {
  return Object.assign(new Label(), { fontSize: 20 }, more);
}

test('a text has its new size in the call that changes it', () => {
  const text = label({ text: '你好', anchorX: 0.5 });
  const sizes: number[] = [];
  text.on('resize', text, () => sizes.push(text.width));
  expect([text.width, text.height, text.pivotX]).toEqual([40, 24, 20]);
  text.text = '你好呀\n好';
  expect([text.width, text.height, text.pivotX]).toEqual([60, 48, 30]);
  text.text = '好呀你\n呀';
  text.fontSize = 10;
  expect([text.width, text.height]).toEqual([30, 24]);
  expect(sizes).toEqual([60, 30]);
  text.text = '';
  expect([text.width, text.height]).toEqual([0, 0]);
});

test('with a set width the height follows the lines', () => {
  const text = label({ text: '今天天气真好', leading: 6 });
  text.wordWrap = true;
  expect(text.height).toBe(24);
  text.width = 50;
  expect(text.height).toBe(3 * 24 + 2 * 6);
  text.height = 10;
  text.width = 200;
  expect(text.height).toBe(10);
});

test('a label can be as wide as its text, up to a limit', () => {
  const text = label({ text: '你好', maxWidth: 60 });
  expect(text.width).toBe(40);
  text.text = '你好呀你好';
  expect(text.width).toBe(60);
  text.width = 80;
  expect(text.width).toBe(80);
});

test('the first text with a bitmap font loads it, and is empty until then', () => {
  const load = vi.spyOn(Text, 'loadBitmapFont');
  const text = label({ font: 'digits.fnt', text: '1a22' });
  label({ font: 'digits.fnt', text: '1' });
  expect(load.mock.calls).toEqual([['digits.fnt']]);
  expect(text.width).toBe(0);
  const font = new BitmapFont();
  font.texture = new Texture2D(20, 10);
  font.fontSize = 10;
  font.letterSpacing = 1;
  for (const digit of ['1', '2']) {
    font.glyphs[digit.charCodeAt(0)] = { texture: Texture.cut(font.texture, 0, 0, 5, 10), advance: 5 };
  }
  Text.registerBitmapFont('digits.fnt', font);
  expect(text.width).toBe(3 * 6 * 2);
  text.font = '';
  expect(text.width).toBe(label({ text: '1a22' }).width);
});

test('a destroyed text accepts every write', () => {
  const parent = new Sprite();
  const text = parent.addChild(label({ text: 'a', bgColor: '#ffffff' }));
  parent.destroy();
  Object.assign(text, { text: 'b', bgColor: '', fontSize: 3, stroke: 2, width: 3, mask: new Sprite(), gray: true });
  expect(text.destroyed).toBe(true);
});

test('the player edits a text input; changes by code are silent', () => {
  startPlatform(576, 1024, () => {});
  const input = stage.addChild(new TextInput());
  Object.assign(input, { width: 100, height: 40, text: 'old', prompt: '…' });
  const heard: string[] = [];
  input.on('input', input, () => {
    heard.push(input.text);
    input.text = input.text.slice(0, 3);
  });
  type('nobody listens');
  tap(50, 20);
  type('12345');
  input.text = 'code';
  expect(heard).toEqual(['12345']);
  tap(300, 300);
  type('too late');
  expect([input.text, heard.length]).toEqual(['code', 1]);
});
