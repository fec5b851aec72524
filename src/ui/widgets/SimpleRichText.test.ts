import { beforeEach, expect, test } from 'vitest';
import { stage, type Text } from '../../platform';
import { step } from '../../platform/testing';
import { clearStage } from '../testing';
import { SimpleRichText } from './SimpleRichText';

let rich: SimpleRichText;
const pieces = () => rich.children as Text[];

beforeEach(() => {
  clearStage();
  rich = stage.addChild(new SimpleRichText());
});

test.each<[string, Partial<Text>[]]>([
  ['<color:#ffff00 fontSize:30>来跳</>', [{ text: '来跳', color: '#ffff00', fontSize: 30, stroke: 0 }]],
  ['没有标签', [{ text: '没有标签', color: '#111111', fontSize: 22, stroke: 0 }]],
  [
    '<color:#d76933>甲</>漏<bold:1>乙</>尾',
    [
      { text: '甲', color: '#d76933' },
      { text: '乙', bold: true, color: '#111111' },
    ],
  ],
  ['<strokeColor:#222222 color:#333333>丙</>', [{ color: '#333333', strokeColor: '#222222', stroke: 2 }]],
  ['<fontSize:30 font: res/font/num.fnt>8</>', [{ text: '8', font: 'res/font/num.fnt', fontSize: 30 }]],
])('%s', (text, expected) => {
  Object.assign(rich, { color: '#111111', fontSize: 22 });
  rich.text = text;
  expect(pieces()).toMatchObject(expected);
});

test('stretches fill lines up to the width and share their bottom edge', () => {
  Object.assign(rich, { width: 100, lineHeight: 8 });
  rich.text = '<fontSize:40>一</><fontSize:20>二二</><fontSize:20>三三\n四</>';
  const places = () => pieces().map(({ x, y }) => [x, y]);
  expect(places()).toEqual([
    [0, 0],
    [0, 0],
    [0, 0],
    [0, 0],
  ]);
  step(0);
  expect(places()).toEqual([
    [0, 48],
    [40, 48],
    [0, 80],
    [0, 112],
  ]);
  rich.align = 'center';
  rich.build();
  step(0);
  expect(places()[0]).toEqual([-40, 48]);
});

test('a new text reuses the nodes of the old one', () => {
  rich.text = '<color:#d76933>甲</><color:#d76933>乙</>';
  const before = [...pieces()];
  rich.clearText().addText('丙');
  expect(pieces()).toEqual([]);
  rich.addText('丁', true);
  step(0);
  expect(pieces()).toEqual([before[0]]);
  expect(pieces()[0]!.text).toBe('丙丁');
});

test('plain text gets its looks from markers', () => {
  const tagged = SimpleRichText.parseRich('12级', ['#111111', '#222222'], ['a', 'b'], [20, 30], [/\d/, /[^\d]/]);
  expect(tagged).toBe('<color:#222222 fontSize:30 font: b>12</><color:#111111 fontSize:20 font: a>级</>');
});
