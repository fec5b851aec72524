import { afterEach, describe, expect, it, vi } from 'vitest';
import { loader } from '../files/loader';
import { Rectangle } from '../math';
import { Texture2D } from '../pictures/textures';
import { step } from '../testing';
import { Box } from './Box';
import { Image } from './Image';
import { Sprite } from './Sprite';
import { stage } from './stage';

function box(x: number, y: number, width: number, height: number, ...children: Sprite[]) {
  const node = new Sprite();
  Object.assign(node, { x, y, width, height });
  for (const child of children) node.addChild(child);
  return node;
}
/** The nodes in the order in which PixiJS draws them. */
const drawn = (parent: Sprite) =>
  parent.children.toSorted((a, b) => parent.pixi.children.indexOf(a.pixi) - parent.pixi.children.indexOf(b.pixi));

afterEach(() => {
  stage.destroyChildren();
});

describe('places', () => {
  it('are rotated, scaled and moved around the pivot, and back', () => {
    const child = Object.assign(new Sprite(), { x: 10, y: 20, pivotX: 5, pivotY: 5, rotation: 90, scaleX: 2 });
    const parent = stage.addChild(box(100, 0, 0, 0, child));
    parent.scaleY = -1;
    const point = child.localToGlobal({ x: 8, y: 5 });
    expect(point.x).toBeCloseTo(110);
    expect(point.y).toBeCloseTo(-26);
    const back = child.globalToLocal(point);
    expect(back.x).toBeCloseTo(8);
    expect(back.y).toBeCloseTo(5);
    expect(child.localToAncestor({ x: 5, y: 5 }, parent)).toEqual({ x: 10, y: 20 });
  });

  it('cover the boxes of all visible nodes below', () => {
    const hidden = box(-500, 0, 10, 10);
    hidden.visible = false;
    const node = box(10, 10, 0, 0, box(-5, 0, 10, 10), box(20, 20, 10, 10), hidden);
    node.scaleX = 2;
    expect(node.getBounds()).toEqual(new Rectangle(0, 10, 70, 30));
    expect(box(10, 10, 0, 0).getBounds()).toEqual(new Rectangle(10, 10, 0, 0));
  });
});

describe('size', () => {
  it('is the picture until it is set, and never touches the scale', () => {
    const node = new Sprite();
    const resized = vi.fn();
    node.on('resize', node, resized);
    node.texture = new Texture2D(40, 20);
    expect([node.width, node.height, node.isWidthSet]).toEqual([40, 20, false]);
    node.width = 80;
    node.scaleX = 3;
    expect([node.width, node.height, node.scaleX, node.displayWidth]).toEqual([80, 20, 3, 240]);
    expect(resized).toHaveBeenCalledTimes(2);
    node.width = 80;
    node.texture = null;
    expect([node.width, node.height]).toEqual([80, 0]);
    expect(resized).toHaveBeenCalledTimes(3);
  });

  it('moves what is attached to the edges of a parent, and takes the anchor along', () => {
    const parent = box(0, 0, 200, 100);
    const right: Box = Object.assign(new Box(), { width: 50, height: 10, anchorX: 1, right: 10, centerY: 5 });
    const wide: Box = Object.assign(new Box(), { left: 10, right: 20, anchorX: 0.5 });
    parent.addChild(right);
    parent.addChild(wide);
    expect([right.x, right.y, right.pivotX]).toEqual([190, 50, 50]);
    expect([wide.x, wide.width, wide.pivotX]).toEqual([95, 170, 85]);
    parent.width = 400;
    right.width = 100;
    expect([right.x, right.pivotX, wide.x, wide.width]).toEqual([390, 100, 195, 370]);
    right.right = null;
    parent.width = 300;
    expect(right.x).toBe(390);
  });
});

it('drops a late picture if another was requested, and counts what is shown', () => {
  const early = new Texture2D(10, 10);
  const late = new Texture2D(20, 20);
  const answers: Record<string, (texture: Texture2D | null) => void> = {};
  const load = vi.spyOn(loader, 'load').mockImplementation((url, _type, complete) => {
    answers[url] = complete as (texture: Texture2D | null) => void;
  });
  const image = new Image();
  image.skin = 'early.png';
  image.skin = 'late.png';
  answers['late.png']!(late);
  answers['early.png']!(early);
  expect([image.width, early._referenceCount, late._referenceCount]).toEqual([20, 0, 1]);
  image.skin = 'broken.png';
  answers['broken.png']!(null);
  expect([image.width, image.texture, late._referenceCount]).toEqual([0, null, 0]);
  image.skin = 'early.png';
  image.destroy();
  answers['early.png']!(early);
  expect(early._referenceCount).toBe(0);
  load.mockRestore();
});

it('sorts the child list itself by `zOrder` at the end of the frame; equal ones keep their order', () => {
  const nodes = [3, 0, 3, -1.5, 0].map((zOrder, index) =>
    Object.assign(new Sprite(), { zOrder, name: `${index}:${zOrder}` }),
  );
  const parent = stage.addChild(box(0, 0, 0, 0, ...nodes));
  const names = () => parent.children.map(({ name }) => name);
  expect(names()[0]).toBe('0:3');
  step(0);
  expect(names()).toEqual(['3:-1.5', '1:0', '4:0', '0:3', '2:3']);
  expect(drawn(parent)).toEqual(parent.children);
  parent.setChildIndex(nodes[2]!, 0);
  parent.addChild(Object.assign(new Sprite(), { name: 'new:0' }));
  step(0);
  expect(names()).toEqual(['3:-1.5', '1:0', '4:0', 'new:0', '2:3', '0:3']);
  expect(drawn(parent)).toEqual(parent.children);
});

it('sends `visible` only when it really changes', () => {
  const node = new Sprite();
  const changed = vi.fn();
  node.on('visible', node, changed);
  node.visible = true;
  node.setVisible(false);
  node.visible = false;
  expect(changed).toHaveBeenCalledOnce();
});
