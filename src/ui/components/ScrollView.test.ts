/*
 * Drives a ScrollView with simulated fingers, wheel turns and frames, and checks where its content
 * comes to rest and which taps still count. Each test builds its view on a stage cleared
 * beforehand, feeds input to it and lets time pass with `step`, which takes seconds; `step(0)`
 * stands for a single frame. The window is 400 high, so content of height 1000 has 600 pixels to
 * scroll and its y runs from 0 to -600.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Sprite, stage } from '../../platform';
import { pointer, step, tap, turnWheel } from '../../platform/testing';
import { clearStage } from '../testing';
import { ScrollView } from './ScrollView';
import { UIButton } from './UIButton';
import { UIToggle } from './UIToggle';

/**
 * Belongs to the view made last, because `makeView` replaces it. A test with two views must keep
 * the first content itself.
 */
let content: Sprite;

/** A window of 200 x 400, and the content inside it. */
function makeView(height: number, settings: Partial<ScrollView> = {}) {
  const node = Object.assign(new Sprite(), { width: 200, height: 400 });
  content = node.addChild(Object.assign(new Sprite(), { width: 200, height }));
  const view = Object.assign(node.addComponent(ScrollView), settings);
  stage.addChild(node);
  step(0);
  return view;
}
/** Moves the finger up or down by this many pixels in each frame, and lifts it. */
function drag(perFrame: number, frames: number, lift = true) {
  // Halfway down the window, so the finger can move almost 200 pixels either way before it leaves
  // the window, which would end the drag.
  let y = 200;
  pointer('down', 100, y);
  step(0);
  for (let frame = 0; frame < frames; frame++) {
    y += perFrame;
    pointer('move', 100, y);
    step(0);
  }
  // The finger lifts where it last moved to, so the release adds a sample with time but no
  // distance to the flick.
  if (lift) pointer('up', 100, y);
}

/** Everything that can be tapped in a list, and what tells of it. */
const TAPPED: [string, (node: Sprite, call: () => void) => void][] = [
  [
    'button',
    (node, call) => {
      node.addComponent(UIButton).clickDelta = 0;
      node.on('uibutton_click', node, call);
    },
  ],
  [
    'toggle',
    (node, call) => {
      node.addComponent(UIToggle);
      node.on('ui_toggle', node, call);
    },
  ],
  ['plain node', (node, call) => node.on('click', node, call)],
];
/** A list that is filled by one thing to tap. `tapped` returns how often that was tapped since the last call. */
function makeTapped(listen: (node: Sprite, call: () => void) => void) {
  const view = makeView(2400);
  const call = vi.fn();
  // As large as the content, so a tap at 100, 100 hits it however far the list has scrolled.
  listen(content.addChild(Object.assign(new Sprite(), { width: 200, height: 2400 })), call);
  const tapped = () => {
    step(0);
    const { length } = call.mock.calls;
    // Without this, a second tap in the same test would count as 2.
    call.mockClear();
    return length;
  };
  return { view, tapped };
}

beforeEach(clearStage);

describe('under the finger', () => {
  test('the content follows it, at half its speed beyond an edge', () => {
    const view = makeView(1000);
    drag(-10, 5, false);
    expect(content.y).toBe(-50);
    expect(view.isScrolling).toBe(true);
    pointer('up', 100, 150);
    // Lets the glide of the first drag run out, so that the second drag starts from rest at the
    // top.
    step(10);
    view.scrollToTop();
    drag(10, 5, false);
    // The first step starts at the edge, not beyond it, and counts in full; the other four are
    // halved.
    expect(content.y).toBe(10 + 4 * 5);
  });
  test('it returns from beyond the edge without gliding', () => {
    const view = makeView(1000);
    drag(10, 5);
    // The content was let go at 30. The easing has covered about 83% of the way back after 0.3 of
    // its 1 second, which leaves some 5 pixels.
    step(0.3);
    expect(content.y).toBeGreaterThan(0);
    step(0.7);
    expect(content.y).toBe(0);
    expect(view.isAutoScrolling).toBe(false);
  });
  test('content that is smaller than its window does not move', () => {
    makeView(300);
    drag(-10, 5);
    step(1);
    expect(content.y).toBe(0);
  });
  test('leaving the window ends the drag', () => {
    const view = makeView(1000);
    drag(-10, 3, false);
    // Only x leaves the window, which is 200 wide. The release comes from `mouseout`, and the 30
    // pixels dragged so far are enough for a flick.
    pointer('move', 500, 170);
    step(0);
    expect([view.isScrolling, view.isAutoScrolling]).toEqual([false, true]);
  });
});

describe('after a flick', () => {
  // The last five samples are four steps of 10 pixels and the motionless release: 40 pixels in
  // five frames of 1/60 second make 480 per second. Brake 0.5 halves that to 240, and 0.7 times
  // 240 is 168.
  test.each([
    // 0.7 times the speed, which is 480 pixels per second minus the brake, plus a share of the 2000 pixels that can
    // scroll.
    { brake: 0.5, way: 168 + 472 },
    { brake: 0, way: 336 + 2000 },
    { brake: 1, way: 0 },
  ])('it glides according to its speed and length with brake $brake', ({ brake, way }) => {
    const view = makeView(2400, { brake });
    drag(-10, 5);
    step(0);
    step(1);
    expect(view.isAutoScrolling).toBe(way > 0);
    step(10);
    expect(view.isAutoScrolling).toBe(false);
    // The drag itself accounts for the 50. Without a brake the sum is -2386, which the end of the
    // content cuts to -2000. The precision of -1 allows 5 pixels of difference.
    expect(content.y).toBeCloseTo(Math.max(-2000, -50 - way), -1);
  });
  test('a slow finger is no flick', () => {
    const view = makeView(1000);
    drag(-10, 5, false);
    // The pause counts towards the sample that the release adds, so the samples last longer than
    // `FLICK_TIME`.
    step(0.6);
    pointer('up', 100, 150);
    step(0);
    expect([view.isAutoScrolling, content.y]).toEqual([false, -50]);
  });
  test('it runs a little beyond the edge and returns; without `elastic` it stops at the edge', () => {
    for (const elastic of [true, false]) {
      makeView(500, { elastic });
      let lowest = 0;
      drag(-15, 5);
      for (let frame = 0; frame < 300; frame++) {
        step(0);
        lowest = Math.min(lowest, content.y);
      }
      expect(content.y).toBeCloseTo(-100);
      expect(lowest < -101).toBe(elastic);
      expect(lowest).toBeGreaterThan(-130);
      // Both views lie at the same place, so the first would still be there under the second one's
      // finger.
      content.parent?.destroy();
    }
  });
  test('a press stops it where it is', () => {
    const view = makeView(2400);
    drag(-10, 5);
    step(0.2);
    const { y } = content;
    pointer('down', 100, 100);
    step(0.2);
    expect(content.y).toBeCloseTo(y, -1);
    expect(view.isAutoScrolling).toBe(false);
  });
});

describe.each(TAPPED)('a %s in it', (_kind, listen) => {
  test('is not tapped by a finger that scrolls', () => {
    const { tapped } = makeTapped(listen);
    // The steps are small but add up to 30 pixels. What counts is the distance from where the
    // content was pressed, not the single step.
    drag(-3, 10);
    expect(tapped()).toBe(0);
  });
  test('is tapped by a finger that slips a little, which does not throw the list', () => {
    const { view, tapped } = makeTapped(listen);
    // These 15 pixels stay within `TAP_DISTANCE`, so the content moves but is not carried, and the
    // release starts no flick.
    drag(-5, 3);
    expect([tapped(), view.isAutoScrolling]).toEqual([1, false]);
  });
  test('is not tapped by the finger that stops the list, but by the next one', () => {
    const { view, tapped } = makeTapped(listen);
    drag(-10, 5);
    step(0.3);
    tap(100, 100);
    expect([tapped(), view.isAutoScrolling]).toEqual([0, false]);
    tap(100, 100);
    expect(tapped()).toBe(1);
  });
  test('is tapped while code scrolls the list, and when a throw has all but ended', () => {
    const { view, tapped } = makeTapped(listen);
    // A scroll by code is not marked as thrown, so a press stops it without cancelling the tap.
    view.scrollToBottom(1);
    step(0.1);
    tap(100, 100);
    expect(tapped()).toBe(1);
    view.scrollToTop();
    drag(-10, 5);
    // The glide ends near -690. At -680 the rest of the way is shorter than `TAP_DISTANCE`, so the
    // press no longer counts as catching a flying list. The loop needs a glide that gets this far,
    // or it would not end.
    while (content.y > -680) step(0);
    expect(view.isAutoScrolling).toBe(true);
    tap(100, 100);
    expect(tapped()).toBe(1);
  });
});

describe('with a mouse wheel', () => {
  test.each([
    { list: 'a list', settings: {}, turns: [[0, 100]], place: [0, -100] },
    { list: 'a list, in small steps', settings: {}, turns: Array.from({ length: 30 }, () => [1, 4]), place: [0, -120] },
    {
      list: 'a list, in two quick steps',
      settings: {},
      turns: [
        [0, 100],
        [0, 100],
      ],
      place: [0, -200],
    },
    {
      list: 'a list, beyond both ends',
      settings: {},
      turns: [
        [0, 5000],
        [0, -9000],
      ],
      place: [0, 0],
    },
    { list: 'a row', settings: { horizontal: true, vertical: false }, turns: [[0, 100]], place: [-100, 0] },
    { list: 'a row, sideways', settings: { horizontal: true, vertical: false }, turns: [[70, 5]], place: [-70, 0] },
    { list: 'a map', settings: { horizontal: true }, turns: [[50, 100]], place: [-50, -100] },
  ])('$list follows it', ({ settings, turns, place }) => {
    makeView(1000, settings);
    // Gives the row and the map 600 pixels to scroll sideways. The plain lists ignore it, as they
    // move only up and down.
    content.width = 800;
    for (const [right = 0, down = 0] of turns) turnWheel(100, 100, right, down);
    // Longer than `WHEEL_TIME`, so the content has caught up with the last turn.
    step(1);
    expect([content.x, content.y]).toEqual(place.map((each) => expect.closeTo(each)));
  });
  test('it moves softly, and stays where it is pressed', () => {
    const view = makeView(1000);
    const places: number[] = [];
    turnWheel(100, 100, 0, 200);
    for (let frame = 0; frame < 5; frame++) {
      places.push(content.y);
      step(0);
    }
    expect(places).toEqual(places.toSorted((one, other) => other - one));
    expect(places[0]).toBeGreaterThan(-150);
    const { y } = content;
    pointer('down', 100, 100);
    turnWheel(100, 100, 0, 200);
    step(1);
    expect([content.y, view.isAutoScrolling]).toEqual([y, false]);
  });
  test('at its end it moves the list around it', () => {
    const outer = makeView(1000);
    const outerContent = content;
    const inner = makeView(500);
    outerContent.addChild(inner.node);
    // The inner list has only 100 pixels left. It takes the whole turn all the same and stops the
    // event, so the outer list gets none of the other 200.
    turnWheel(100, 100, 0, 300);
    step(1);
    expect([content.y, outerContent.y]).toEqual([-100, 0]);
    // Now the inner list cannot move and lets the event pass, so the outer one takes all 300.
    turnWheel(100, 100, 0, 300);
    step(1);
    expect([content.y, outerContent.y]).toEqual([-100, -300]);
    expect(outer.isAutoScrolling).toBe(false);
  });
});

describe('by code', () => {
  test('it scrolls to any share, at once or over time', () => {
    const view = makeView(1000);
    view.scrollToPercentVertical(0.5);
    expect(content.y).toBe(-300);
    view.scrollToPercentVertical(7);
    expect(content.y).toBe(-600);
    view.scrollToTop(1, false);
    // Without easing, half the time is half the way. With it, the content would already be near
    // -19.
    step(0.5);
    expect(content.y).toBeCloseTo(-300);
    step(0.6);
    expect(content.y).toBe(0);
    view.scrollToRight();
    expect(content.x).toBe(0);
  });
  test('it centres a place of the content, as far as the ends allow', () => {
    const view = makeView(1000);
    // The middle of the window is at 200, so the wanted tops are -300, -700 and 100; the last two
    // are brought back to the ends.
    const tops = [500, 900, 100].map((y) => {
      view.centerOn({ x: 0, y });
      return content.y;
    });
    expect(tops).toEqual([-300, -600, 0]);
    content.height = 300;
    view.centerOn({ x: 0, y: 250 });
    expect(content.y).toBe(0);
  });
  test('content that shrinks is brought back into the window, which follows its own size', () => {
    const view = makeView(1000);
    view.scrollToBottom();
    // The resize of the content triggers the correction: only 200 pixels can still scroll, so -600
    // becomes -200.
    content.height = 600;
    expect(content.y).toBe(-200);
    view.height = 500;
    expect(view.node.scrollRect?.height).toBe(500);
  });
});
