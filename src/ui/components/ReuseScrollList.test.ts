/*
 * Drives a `ReuseScrollList` with simple `Row` items and checks which rows they show, where they
 * stand and how often they are filled. `makeList` puts a list on the stage and records created
 * items in `made` and filled rows in `changes`; `shown` condenses the visible items into one
 * string. Some tests call `_onScrolling` directly to apply a new position, others let frames pass
 * with `step`.
 */
import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { Sprite, stage } from '../../platform';
import { setConnection, setFiles, step, swipe } from '../../platform/testing';
import { clearStage } from '../testing';
import { LoadingWords } from './LoadingWords';
import { ReuseScrollList } from './ReuseScrollList';

/** An item that reports what it shows. */
class Row {
  readonly node = new Sprite();
  index = -1;
  isLoaded = true;
  setParent(parent: Sprite) {
    parent.addChild(this.node);
  }
  setPosition(x: number, y: number) {
    this.node.pos(x, y);
  }
  set enable(shown: boolean) {
    this.node.visible = shown;
  }
  dispose() {
    this.node.destroy();
  }
}

const DOT = createCanvas(1, 1).toBuffer('image/png');

/**
 * Both belong to the list made last, since `makeList` starts them anew. With two lists in one
 * test, `shown` describes only the second.
 */
let made: Row[];
let changes: number[];

/** A list of 100 x 250 whose cells are 100 wide and high: 4 items, unless told otherwise. */
function makeList(settings: Partial<ReuseScrollList<Row>> = {}) {
  const list = stage
    .addChild(Object.assign(new Sprite(), { width: 100, height: 250 }))
    .addComponent(ReuseScrollList<Row>);
  made = [];
  changes = [];
  list.onItemCreate = () => {
    const row = new Row();
    made.push(row);
    return row;
  };
  list.onItemChange = (row, index) => {
    row.index = index;
    changes.push(index);
  };
  // The settings come last, so they can replace the recording callbacks too.
  return Object.assign(list, settings);
}
/** The visible rows, by their places. */
const shown = () =>
  made
    .filter(({ node }) => node.visible)
    .sort((one, other) => one.node.y - other.node.y || one.node.x - other.node.x)
    .map(({ index, node }) => `${index}@${node.x},${node.y}`)
    .join(' ');

beforeEach(clearStage);

test('an empty window says that its items are loading, until the first one has', () => {
  const list = makeList();
  const isTelling = () => list.node.children.some((child) => child instanceof LoadingWords);
  const { onItemCreate } = list;
  list.onItemCreate = () => Object.assign(onItemCreate(), { isLoaded: false });
  // The words appear between 0.4 and 0.6 seconds after the list is filled, so a quick load never
  // shows them.
  list.updateList(9);
  step(0.4);
  expect(isTelling()).toBe(false);
  step(0.2);
  expect(isTelling()).toBe(true);
  made[0]!.isLoaded = true;
  step(0.1);
  expect(isTelling()).toBe(false);
});

test('an item that is filled for another row does not keep the previous picture', () => {
  const names = Array.from({ length: 9 }, (_, index) => `${index}.png`);
  setFiles(Object.fromEntries([...names, 'other.png'].map((name) => [name, DOT])));
  const list = makeList();
  list.onItemChange = (row, index) => row.node.loadImage(names[index]);
  const pictures = () => made.map(({ node }) => node.texture?.ready && node.texture.url).sort();
  list.updateList(9);
  step(0.1);
  expect(pictures()).toEqual(['0.png', '1.png', '2.png', '3.png']);
  // These two files take far longer than the steps below, so an item that waits for one has no
  // ready picture.
  setConnection((url) => ({ delay: ['5.png', 'other.png'].includes(url) ? 9 : 0 }));
  list.updateList(null, 3);
  step(0.1);
  // Rows 2 to 5 are now shown. The item of row 1 has passed to row 5, and its old picture is gone
  // although the new one has not arrived. `false` sorts as text, after the digits.
  expect(pictures()).toEqual(['2.png', '3.png', '4.png', false]);
  names[3] = 'other.png';
  // Without arguments the rows stay in place and are filled again, so row 3 drops its picture for
  // the slow one.
  list.updateList();
  step(0.1);
  expect(pictures()).toEqual(['2.png', '4.png', false, false]);
});

describe('scrolling', () => {
  test('a few items show any row, each row always by the same one', () => {
    const list = makeList();
    list.updateList(1000);
    expect(shown()).toBe('0@0,0 1@0,100 2@0,200 3@0,300');
    // Row 5 is not visible yet, but its item is already fixed: with four items, rows 1 and 5 share
    // one.
    const five = list.getItem(5);
    changes = [];
    list.updateList(null, 500);
    // The list starts one row before the requested one, which stands at the top edge of the
    // window: 500 * 100 = 50000.
    expect(shown()).toBe('499@0,49900 500@0,50000 501@0,50100 502@0,50200');
    expect(list.content.y).toBe(-50000);
    list.updateList(null, 5);
    expect(list.getItem(5)).toBe(five);
    expect(five?.index).toBe(5);
    expect(made.length).toBe(4);
    // No row was filled on the way from one place to the other.
    expect(changes.length).toBeLessThanOrEqual(4 * 4);
  });
  test('several side by side, and to the right', () => {
    const list = makeList({ eachCount: 2, itemWidth: 50, itemAnchorX: 0.5 });
    list.updateList(9);
    list.scrollToBottom();
    list._onScrolling();
    // Nine rows in pairs make five lines, 500 high. The window of 250 starts at 250, inside the
    // line at 200, and row 8 stands alone in the last line.
    expect(shown()).toBe('4@25,200 5@75,200 6@25,300 7@75,300 8@25,400');
    const flat = makeList({ itemWidth: 50 });
    flat.setVerticle(false);
    flat.updateList(10, 4);
    expect(shown()).toBe('3@150,0 4@200,0 5@250,0');
  });
  test('pulled beyond its end, it hides the places without rows, and shows them again later', () => {
    const list = makeList();
    list.updateList(4);
    // Four rows are 400 high, so the content normally stops at -150. At -260 only rows 2 and 3
    // remain, and the other two items have no row to show.
    list.setContentPosition({ x: 0, y: -260 });
    list._onScrolling();
    expect(shown()).toBe('2@0,200 3@0,300');
    list.scrollToTop();
    list._onScrolling();
    expect(shown()).toBe('0@0,0 1@0,100 2@0,200 3@0,300');
  });
  test('a row can be centred', () => {
    const list = makeList();
    list.updateList(100);
    list.centerTo(50);
    // Centring goes by whole rows: row 49 stands at the top edge, which gives -4900.
    expect(list.content.y).toBe(-4900);
  });
});

test('a spread row reaches from edge to edge of the screen, or is centred if it is short', () => {
  stage.fit(500, 800);
  const list = makeList({ isSpread: true });
  const sheet = stage.addChild(Object.assign(new Sprite(), { x: -100, width: 700 }));
  sheet.addChild(list.node);
  list.setVerticle(false);
  const start = () => list.content.localToGlobal({ x: 0, y: 0 }).x;
  list.updateList(9);
  // Nine cells need 900, more than the screen's 500, so the list fills the screen even though its
  // parent starts at -100. Three cells need 300, which leaves (500 - 300) / 2 = 100 on either
  // side.
  expect([start(), list.width]).toEqual([0, 500]);
  list.updateList(3);
  expect(start()).toBe(100);
});

describe('a change of the rows', () => {
  test('leaves the list where it is, even between two rows', () => {
    const list = makeList();
    list.updateList(20);
    list.setContentPosition({ x: 0, y: -530 });
    list._onScrolling();
    list.updateList(21);
    expect(list.content.y).toBe(-530);
    list.updateList(6);
    // Six rows are 600 high, so the list can go no further than 250 - 600 = -350 and is moved back
    // to there.
    expect([list.content.y, shown()]).toEqual([-350, '3@0,300 4@0,400 5@0,500']);
    list.updateList(0);
    expect([list.content.y, shown()]).toEqual([0, '']);
  });
  test('leaves no gap if it comes while the list springs back from beyond its edge', () => {
    const list = makeList();
    list.updateList(20);
    swipe([50, 20], [50, 60], [50, 100], [50, 140]);
    step(0.1);
    expect(list.content.y).toBeGreaterThan(0);
    // This update comes in the middle of the spring back and must not stop it halfway.
    list.updateList(20);
    step(2);
    expect(list.content.y).toBe(0);
  });
  test('fills items again that show the same row only if asked to', () => {
    const list = makeList();
    list.updateList(3);
    changes = [];
    list.updateItems(false);
    expect(changes).toEqual([]);
    list.updateItem(1);
    // No item shows row 7 of a list of three, so this fills nothing.
    list.updateItem(7);
    list.updateItems();
    expect(changes).toEqual([1, 0, 1, 2]);
  });
});

test('items may be created one by one, each once the previous one has loaded', () => {
  const complete = vi.fn();
  const list = makeList({ itemCreateDeltaFrame: 3, onItemCreateComplete: complete });
  list.updateList(100, 50);
  const madeAfter = (frames: number) => {
    step(frames / 60);
    return made.length;
  };
  // Each item waits three frames and is created in the fourth. The calls run in the order of the
  // array, each adding to the frames before it.
  expect([madeAfter(3), madeAfter(1), madeAfter(3), madeAfter(1)]).toEqual([0, 1, 1, 2]);
  made[1]!.isLoaded = false;
  expect(madeAfter(20)).toBe(2);
  made[1]!.isLoaded = true;
  // The two remaining items take four frames each. Completion is reported one frame after the last
  // of them.
  expect([madeAfter(8), complete.mock.calls.length, madeAfter(1), complete.mock.calls.length]).toEqual([4, 0, 4, 1]);
  expect(shown()).toBe('49@0,4900 50@0,5000 51@0,5100 52@0,5200');
});

test('lines between the rows move too; without a space between the rows there are none', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const sections = { sectionRes: 'res/line.png', sectionSpace: 100, sectionOffsetY: 95 };
  const list = makeList(sections);
  const lines = () => list.content.children.filter((node) => !made.some((row) => row.node === node));
  list.updateList(100, 50);
  expect(
    lines()
      .map(({ y }) => y)
      .sort(),
  ).toEqual([4995, 5095, 5195, 5295]);

  makeList({ ...sections, sectionSpace: 0 }).updateList(10);
  // The zero space costs only the lines: the items are still created.
  expect(made.length).toBe(4);
  expect(error.mock.calls).toEqual([["ReuseScrollList init: [sectionSpace] can't be 0."]]);
});

test('it clears its items once, with the panel or before it', () => {
  const clear = vi.fn();
  const list = makeList({ onItemClear: clear });
  list.updateList(10);
  list.clearAllItems();
  list.node.destroy();
  // Destroying the node after `clearAllItems` must not report the items a second time.
  expect(clear.mock.calls.map(([row]) => row)).toEqual(made);
});

test('a walk in order ends with the last row, even if there are more items', () => {
  const list = makeList();
  list.updateList(2);
  const visited: number[] = [];
  list.foreachItemsByOrder(({ index }) => void visited.push(index));
  expect(visited).toEqual([0, 1]);
});

test('the owner hears of scrolling in each frame in which items are still created, for the last time before the end', () => {
  const list = makeList({ itemCreateDeltaFrame: 1 });
  list.updateList(10);
  const heard: string[] = [];
  list.onItemScroll = () => heard.push(`${made.length} made`);
  list.onItemCreateComplete = () => heard.push('complete');
  step(1);
  // With a wait of one frame, an item comes every second frame, and the owner is called after the
  // creation in that frame. The ninth call is the last, though `step` runs on for a whole second.
  expect(heard).toEqual([...[0, 1, 1, 2, 2, 3, 3, 4, 4].map((count) => `${count} made`), 'complete']);
});
