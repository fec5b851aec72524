import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import {
  AnimationClip,
  Animator,
  AnimatorState,
  AnimatorStateScript,
  Scene3D,
  Sprite3D,
  stage,
  timer,
  Vector3,
} from '../..';
import { step } from '../../testing';

const said: string[] = [];
class Listener extends AnimatorStateScript {
  name = '';
  protected override onEnter() {
    said.push(`enter ${this.name}`);
  }
  protected override onExit() {
    said.push(`exit ${this.name}`);
  }
}

/** Moves nodes along x from one place to another within a second. */
const clip = (ways: Record<string, [from: number, to: number]>, looping = false) =>
  new AnimationClip(
    1,
    looping,
    Object.entries(ways).map(([name, [from, to]]) => ({
      path: [name],
      part: 'position',
      times: Float32Array.of(0, 1),
      values: Float32Array.of(from, 0, 0, to, 0, 0),
    })),
  );

let model: Sprite3D;
let animator: Animator;
const x = (name: string) => model.getChildByName(name)!.transform.localPositionX;

function addState(name: string, of: AnimationClip) {
  const state = new AnimatorState(name, of);
  state.addScript(Listener).name = name;
  animator.layers[0]!.addState(state);
  return state;
}

beforeEach(() => {
  said.length = 0;
  const scene = stage.addChild(new Scene3D());
  model = new Sprite3D();
  for (const name of ['hand', 'hat']) model.addChild(new Sprite3D()).name = name;
  animator = model.addComponent(Animator);
  animator.addLayer('base');
  addState('walk', clip({ hand: [0, 10] }));
  addState('idle', clip({ hand: [100, 200], hat: [0, 5] }, true));
  scene.root.addChild(model);
});

afterEach(() => {
  stage.destroyChildren();
});

describe('playing', () => {
  test('moves no node until the animations of the frame, then shows exactly the requested place', () => {
    animator.play('walk', 0, 0.5);
    expect(x('hand')).toBe(0);
    step(0);
    expect(x('hand')).toBe(5);
    timer.once(1, animator, animator.play, 'walk', 0, 0.2);
    step(0);
    expect(x('hand')).toBeCloseTo(2);
  });
  test('an end is reported once and the last pose stays', () => {
    animator.play('walk');
    step(1);
    expect(said).toEqual(['enter walk']);
    step(2);
    expect(said).toEqual(['enter walk', 'exit walk']);
    expect(x('hand')).toBe(10);
    expect(animator.layers[0]!.playing?.name).toBe('walk');
  });
  test('a running state is only moved; one that has ended starts again', () => {
    animator.play('walk');
    step(0.5);
    animator.play('walk', 0, 1.5);
    step(0);
    animator.play('walk');
    expect(said).toEqual(['enter walk', 'exit walk', 'enter walk']);
    expect(x('hand')).toBe(10);
  });
  test('a loop never ends, and what is interrupted reports no end', () => {
    animator.play('idle');
    step(2.5);
    expect(x('hand')).toBeCloseTo(150, -0.8);
    animator.play('walk');
    step(0.5);
    animator.crossFade('idle', 0.1);
    step(3);
    expect(said).toEqual(['enter idle', 'enter walk', 'enter idle']);
  });
  test('speed 0 still shows the place', () => {
    animator.speed = 0;
    animator.play('walk', 0, 0.7);
    step(1);
    expect(x('hand')).toBeCloseTo(7);
  });
  test('unknown names, and animators without layers, do nothing', () => {
    animator.play('fly');
    animator.play();
    animator.crossFade('walk', 1, 3);
    new Sprite3D().addComponent(Animator).play('walk');
    step(0);
    expect(said).toEqual([]);
  });
});

describe('cross-fades', () => {
  test('lead from the current pose to the new clip in the given seconds', () => {
    animator.play('walk', 0, 1);
    step(0);
    animator.crossFade('idle', 0.5);
    step(0);
    expect(x('hand')).toBe(10);
    step(0.25);
    expect(x('hand')).toBeCloseTo((10 + 125) / 2, 0);
    step(0.25);
    expect(x('hand')).toBeCloseTo(150, 0);
  });
  test('work from a state to itself', () => {
    animator.play('walk');
    step(0.8);
    const before = x('hand');
    animator.crossFade('walk', 0.2);
    step(0);
    expect(x('hand')).toBeCloseTo(before);
    step(0.1);
    expect(x('hand')).toBeCloseTo((before + 1) / 2, 0);
    step(0.1);
    expect(x('hand')).toBeCloseTo(2);
    expect(said).toEqual(['enter walk', 'enter walk']);
  });
  test('happen at once if nothing is playing', () => {
    animator.crossFade('walk', 10, 0, 0.5);
    step(0);
    expect(x('hand')).toBe(5);
  });
});

test('an upper layer lies over the lower ones, as far as its weight says, and leaves nothing behind', () => {
  const upper = animator.addLayer('hands');
  upper.addState(new AnimatorState('hold', clip({ hand: [50, 50], hat: [8, 8] }).ofLimb('hand')));
  upper.addState(new AnimatorState('greet', clip({ hand: [0, 0], hat: [8, 8] })));
  const see = (weight: number) => {
    upper.weight = weight;
    step(0);
    return [x('hand'), x('hat')];
  };
  animator.speed = 0;
  animator.play('walk', 0, 0.5);
  animator.play('hold', 1);
  expect([see(1), see(0.5), see(0), see(1)]).toEqual([
    [50, 0],
    [27.5, 0],
    [5, 0],
    [50, 0],
  ]);
  animator.play('greet', 1);
  expect([see(1), see(0.5), see(0)]).toEqual([
    [0, 8],
    [2.5, 4],
    [5, 0],
  ]);
  see(1);
  animator.reset();
  expect([x('hand'), x('hat')]).toEqual([0, 0]);
});

describe('nodes', () => {
  test('those that no clip moves keep what code wrote; a clip that releases one puts it back', () => {
    const hat = model.getChildByName('hat')!;
    hat.transform.localPositionX = -1;
    animator.play('walk');
    step(0.5);
    expect(x('hat')).toBe(-1);
    animator.play('idle', 0, 0.8);
    step(0);
    expect(x('hat')).toBeCloseTo(4);
    animator.play('walk');
    step(0);
    expect(x('hat')).toBe(-1);
    hat.transform.localPositionX = 3;
    step(0);
    expect(x('hat')).toBe(3);
  });
  test('a replaced or renamed node is found again', () => {
    animator.speed = 0;
    animator.play('idle', 0, 0.2);
    step(0);
    model.getChildByName('hat')!.destroy();
    step(0);
    const other = model.addChild(new Sprite3D());
    step(0);
    expect(other.transform.localPositionX).toBe(0);
    other.name = 'hat';
    step(0);
    expect(x('hat')).toBe(1);
  });
});

test('the default state plays when the node starts, unless told otherwise', () => {
  const layer = animator.layers[0]!;
  layer.defaultState = layer.getState('idle');
  const awake = model.clone();
  const quiet = model.clone();
  quiet.getComponent(Animator)!.layers[0]!.playOnWake = false;
  stage.addChild(new Scene3D()).root.addChild(awake);
  awake.parent!.addChild(quiet);
  step(0);
  expect(awake.getChildByName('hand')!.transform.localPosition).toEqual(new Vector3(100, 0, 0));
  expect(quiet.getChildByName('hand')!.transform.localPosition).toEqual(new Vector3());
  quiet.active = false;
  quiet.getComponent(Animator)!.play();
  step(1);
  expect(quiet.getChildByName('hand')!.transform.localPosition).toEqual(new Vector3());
});
