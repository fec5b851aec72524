/*
 * Builds lines of square sprites and compares the positions of the children with numbers worked
 * out by hand. The table checks the first layout for each setting. The later tests change children
 * afterwards and rely on the layout being put off until the next `step`, so that several changes
 * lead to one pass.
 */
import { beforeEach, expect, test } from 'vitest';
import { Sprite, stage } from '../../platform';
import { step } from '../../platform/testing';
import { clearStage } from '../testing';
import { UIHVLayout } from './UIHVLayout';

beforeEach(clearStage);

const box = (size: number, more: Partial<Sprite> = {}) =>
  Object.assign(new Sprite(), { width: size, height: size, ...more });
function makeLine(children: Sprite[], settings: Partial<UIHVLayout>) {
  const node = stage.addChild(new Sprite());
  for (const child of children) node.addChild(child);
  // These fields trigger no layout when set, so they are filled in before the step below.
  const layout = Object.assign(node.addComponent(UIHVLayout), settings);
  step(0);
  return { layout, places: () => node.children.map(({ x, y }) => [x, y]) };
}

// In the first case the line is 100 + 10 + 100 = 210 long, so it starts at -105 and the second box
// at -105 + 110 = 5. With a pivot of 50 at half scale, the box is 50 long and its origin lies 25
// behind its edge.
test.each<[string, Partial<UIHVLayout>, Sprite[], number[][]]>([
  [
    'is centred',
    { space: 10 },
    [box(100), box(100)],
    [
      [-105, 0],
      [5, 0],
    ],
  ],
  [
    'ends at its tail',
    { align: 'tail' },
    [box(100), box(50)],
    [
      [-150, 0],
      [-50, 0],
    ],
  ],
  [
    'goes down',
    { horizon: false, align: 'head', itemSize: 40 },
    [box(100), box(50)],
    [
      [0, 0],
      [0, 40],
    ],
  ],
  [
    'takes scale and pivot into account',
    { align: 'head' },
    [box(100, { pivotX: 50, scaleX: 0.5 }), box(10)],
    [
      [25, 0],
      [50, 0],
    ],
  ],
  [
    'skips hidden ones',
    { align: 'head' },
    [box(10), box(10, { visible: false }), box(10)],
    [
      [0, 0],
      [0, 0],
      [10, 0],
    ],
  ],
])('a line %s', (_title, settings, children, places) => {
  expect(makeLine(children, settings).places()).toEqual(places);
});

test('it closes gaps at the end of the frame in which a child was hidden, even if the child was added later', () => {
  const { layout, places } = makeLine([box(10), box(10)], { align: 'head' });
  const last = layout.addChild(box(30));
  // Adding a child only marks the layout as dirty, so the old length still holds.
  expect(layout.totalLen).toBe(20);
  step(0);
  expect([layout.totalLen, places()[2]]).toEqual([50, [20, 0]]);
  // With three children, -10 gives 3 - 10 + 1 = -6, which is raised to 0, the first place.
  layout.addChildAt(last, -10);
  last.visible = false;
  step(0);
  expect([layout.totalLen, places()]).toEqual([
    20,
    [
      [20, 0],
      [0, 0],
      [10, 0],
    ],
  ]);
  last.visible = true;
  // Showing the child made the layout dirty, without which this call would do nothing. It clears
  // the mark, so the call waiting for the end of the frame does not cut the tween short.
  layout.updateLayout(0.2);
  step(0.3);
  expect(places()).toEqual([
    [0, 0],
    [30, 0],
    [40, 0],
  ]);
});

test('a child that grows pushes the next one away', () => {
  const first = box(10);
  const second = box(10);
  makeLine([first, second], { align: 'head' });
  first.width = 25;
  step(0);
  expect(second.x).toBe(25);
});
