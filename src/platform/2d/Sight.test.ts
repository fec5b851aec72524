import { beforeEach, expect, test } from 'vitest';
import { Rectangle } from '../math';
import { step, swipe, tap } from '../testing';
import { timer } from '../timer';
import { Sprite } from './Sprite';
import { stage } from './stage';

let taken: string[];

/** A button that notes each tap, and marks a repeated one, which must not cost the player anything. */
function button(name: string, x = 0, onTap = () => {}) {
  const node = stage.addChild(Object.assign(new Sprite(), { name, x, width: 100, height: 100 }));
  node.on('click', node, () => {
    taken.push(stage.isTapRepeated ? `${name} again` : name);
    onTap();
  });
  return node;
}

beforeEach(() => {
  stage.destroyChildren();
  stage.fit(576, 1024);
  stage.watch();
  taken = [];
  step(2);
});

const CHANGES: [string, (first: Sprite) => void][] = [
  ['comes', () => button('second')],
  ['moves', () => Object.assign(stage.getChildByName('other')!, { x: 0 })],
  ['is uncovered', (first) => first.destroy()],
  ['is shown', () => stage.getChildByName('hidden')!.setVisible(true)],
];
test.each(CHANGES)('what %s under the finger does not take the second half of a double tap', (_how, change) => {
  button('below');
  const first = button('first', 0, () => change(first));
  button('other', 300);
  button('hidden').visible = false;
  step(2);
  for (const pause of [0.1, 0.15, 0.2]) {
    tap(50, 50);
    step(pause);
  }
  expect(taken).toEqual(['first']);
  step(0.5);
  tap(50, 50);
  expect(taken).toHaveLength(2);
});

test.each([
  ['grown', { scaleX: 0 }, { scaleX: 1 }],
  ['slid in from outside', { x: -100 }, { x: 0 }],
  ['faded in', { alpha: 0 }, { alpha: 1 }],
])('a tap does not hit what has just %s there', (_how, before, after) => {
  const node = Object.assign(button('new'), before);
  step(2);
  Object.assign(node, after);
  step(0.2);
  tap(50, 50);
  expect(taken).toEqual([]);
  step(1);
  tap(50, 50);
  expect(taken).toEqual(['new']);
});

/** Taps for three seconds. */
function drum(pause = 0.17) {
  for (let passed = 0; passed < 3; passed += pause) {
    tap(50, 50);
    step(pause);
  }
}
test('a player who keeps tapping a button reaches nothing that appears after it, until she pauses', () => {
  button('first', 0, () => button('second'));
  step(2);
  drum();
  expect(taken).toEqual(['first']);
  step(0.5);
  tap(50, 50);
  expect(taken).toEqual(['first', 'second']);
});
test.each([
  ['comes', () => button('second')],
  ['moves', () => Object.assign(stage.getChildByName('second')!, { x: 0 })],
])(
  'what %s there does not stay deaf to a player who taps calmly, but she pays for nothing until she pauses',
  (_how, change) => {
    button('second', 300);
    const first = button('first', 0, () => {
      first.destroy();
      change();
    });
    step(2);
    drum(0.5);
    expect([...new Set(taken)]).toEqual(['first', 'second again']);
    step(0.5);
    tap(50, 50);
    expect(taken.at(-1)).toBe('second');
  },
);
test.each(['visible', 'x'] as const)('a button that was gone (%s) may mean something else', (field) => {
  const answer = button('answer', 0, () => {
    const before = answer[field];
    Object.assign(answer, { [field]: field === 'x' ? 300 : false });
    timer.once(400, answer, () => Object.assign(answer, { [field]: before }));
  });
  step(2);
  drum();
  expect(taken).toEqual(['answer']);
});
test('a player who keeps tapping an empty place reaches what appears there, but pays for nothing until she pauses', () => {
  step(2);
  drum();
  button('awaited');
  drum();
  expect([...new Set(taken)]).toEqual(['awaited again']);
  step(0.5);
  tap(50, 50);
  expect(taken.at(-1)).toBe('awaited');
});
test('taps that have done nothing do not silence the next ones', () => {
  const list = stage.addChild(Object.assign(new Sprite(), { width: 300, height: 100 }));
  list.on('mousedown', list, () => {});
  button('price', 20);
  step(2);
  tap(8, 50);
  step(0.2);
  swipe([50, 50], [8, 50]);
  step(0.2);
  for (let taps = 0; taps < 3; taps++) tap(50, 50);
  expect(taken).toEqual(['price', 'price again', 'price again']);
});

test('a player whose finger strays to the next button while she keeps tapping pays for one thing', () => {
  button('ad', 0, () => stage.payTap());
  button('price', 110);
  step(2);
  for (const x of [80, 90, 115]) {
    tap(x, 50);
    step(0.2);
  }
  step(0.5);
  tap(115, 50);
  expect(taken).toEqual(['ad', 'ad again', 'price again', 'price']);
});

test('two fingers that tap in turn pay for nothing that one of them has uncovered, until they pause', () => {
  button('price');
  const cover = button('cover');
  const close = button('close', 300, () => {
    for (const node of [cover, close]) node.destroy();
  });
  step(2);
  for (let taps = 0; taps < 6; taps++) {
    tap(taps % 2 ? 50 : 350, 50);
    step(0.17);
  }
  step(0.5);
  tap(50, 50);
  expect([...new Set(taken)]).toEqual(['close', 'price again', 'price']);
});

test('a player who keeps tapping a film pays for nothing that was behind its pictures', () => {
  button('price');
  const film = stage.addChild(Object.assign(new Sprite(), { width: 576, height: 1024, mouseEnabled: true }));
  film.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, '#000000');
  step(2);
  timer.once(500, film, () => film.destroy());
  drum();
  expect([...new Set(taken)]).toEqual(['price again']);
});

test('a player who taps one place after the other pays for what has just appeared', () => {
  button('first', 0, () => button('price', 300));
  step(2);
  tap(50, 50);
  step(0.5);
  tap(350, 50);
  expect(taken).toEqual(['first', 'price']);
});

test('what stands still loses no tap, however fast they come, and neither does what the player chases', () => {
  const still = button('still');
  const chased = button('chased', 200);
  step(2);
  for (let taps = 0; taps < 15; taps++) {
    chased.x += 20;
    tap(still.x + 50, 50);
    tap(chased.x + 50, 50);
  }
  expect(taken).toHaveLength(30);
});

test('a second tap while the game hung is not meant for what appears then', () => {
  button('first', 0, () => button('second'));
  step(2);
  tap(50, 50);
  step(0.8, 800);
  tap(50, 50);
  expect(taken).toEqual(['first']);
});

test('a tap beside the shape of a node reaches what the player sees there', () => {
  class Narrow extends Sprite {
    override get touchAreas() {
      return [new Rectangle(0, 0, 40, 100)];
    }
  }
  button('behind');
  const front = stage.addChild(Object.assign(new Narrow(), { width: 100, height: 100 }));
  front.on('click', front, () => taken.push('front'));
  step(2);
  tap(70, 50);
  step(2);
  tap(20, 50);
  expect(taken).toEqual(['behind', 'front']);
});
