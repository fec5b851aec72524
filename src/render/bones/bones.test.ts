/*
 * Builds small skeletons from named nodes, adds managers to them and steps through frames to check
 * where the bones end up. A fresh scene comes first, then the nodes, then the manager; after that
 * a test moves a node and compares world positions with the pose that stiff bones would have. A
 * short step shows the lag right after a move, and a longer one lets the bones settle. Some tests
 * look instead at which nodes received a component.
 */
import { beforeEach, expect, test } from 'vitest';
import { Scene3D, SkinnedMeshRenderer, Sprite3D, stage, Vector3 } from '../../platform';
import { step } from '../../platform/testing';
import { Bone } from './Bone';
import { BoneBinder } from './BoneBinder';
import { BoneCollider } from './BoneCollider';
import { BoneManager } from './BoneManager';

let root: Sprite3D;
beforeEach(() => {
  // The stage is shared by all tests here, so the last test's skeletons must go before a new scene
  // is added.
  stage.destroyChildren();
  root = stage.addChild(new Scene3D()).root;
});

function add(parent: Sprite3D, name: string, x = 0, y = 0) {
  const node = parent.addChild(new Sprite3D());
  node.name = name;
  node.transform.localPosition = new Vector3(x, y, 0);
  return node;
}
/** A ribbon of three bones, attached to the head. */
function makeRibbon() {
  // The offsets are local and add up: in the world the bones rest at heights of 1.5, 1.4 and 1.3.
  const head = add(root, 'head', 0, 1.5);
  const top = add(head, 'pd_1');
  const middle = add(top, 'pd_2', 0, -0.1);
  const end = add(middle, 'pd_3', 0, -0.1);
  return { head, top, middle, end };
}
const place = (node: Sprite3D) => node.transform.position;
const move = (node: Sprite3D, x: number) => {
  node.transform.localPositionX = x;
};

test('a ribbon lags behind, never far, keeps its length and comes to rest', () => {
  const { head, top, middle, end } = makeRibbon();
  const manager = head.addComponent(BoneManager);
  step(0);
  // Without gravity the rest pose follows from the offsets alone, which the exact positions below
  // rely on.
  manager.setGravity(new Vector3());
  move(head, 0.005);
  step(0);
  // A chain's first bone does not swing.
  expect(place(top).x).toBeCloseTo(0.005);
  // The head moved by 0.005, so after one frame the second bone has covered between a fifth and
  // two fifths of the way.
  expect(place(middle).x).toBeGreaterThan(0.001);
  expect(place(middle).x).toBeLessThan(0.002);
  // A jump, as after a long frame.
  move(head, 3);
  step(0);
  // Measured from where a stiff bone would be, 3 across and 1.4 up. The head jumped by almost 3,
  // yet the lag must stay at about 0.01.
  const lag = place(middle).distance(new Vector3(3, 1.4, 0));
  expect(lag).toBeGreaterThan(0.009);
  expect(lag).toBeLessThan(0.0101);
  expect(place(end).distance(place(middle))).toBeLessThan(0.1001);
  step(1);
  // One second is enough to settle. The further frame checks that the bone has really stopped and
  // is not just passing through its rest position.
  const rest = place(end);
  expect(rest.distance(new Vector3(3, 1.3, 0))).toBeLessThan(0.0001);
  step(0);
  expect(place(end).distance(rest)).toBeLessThan(0.0001);
});

test('where a bone splits into several, they are held still, and those further down still swing', () => {
  const { head, middle, end } = makeRibbon();
  const left = add(end, 'pd_4', -0.1);
  const right = add(end, 'pd_5', 0.1);
  const tip = add(right, 'pd_6', 0, -0.1);
  head.addComponent(BoneManager);
  step(0.1);
  move(head, 1);
  step(0);
  // Takes the x that a stiff bone would have. With the head at 1, that is 0.9 for `left`, and 1.1
  // for `tip`, which hangs straight below `right`.
  const lags = (node: Sprite3D, x: number) => Math.abs(place(node).x - x) > 0.001;
  // The bone above the fork is held still too, not just the branches; `tip` swings although its
  // parent is one of those branches.
  expect([lags(middle, 1), lags(left, 0.9), lags(tip, 1.1)]).toEqual([false, false, true]);
});

test('bones stay out of the balls; the ball between the legs stays in the middle; the same holds for a doll of twice the size', () => {
  for (const scale of [1, 2]) {
    const doll = add(root, 'doll');
    doll.transform.localScale = new Vector3(scale, scale, scale);
    const skirt = add(add(doll, 'hip', 0, 1), 'qb_1');
    const hem = add(skirt, 'qb_2', 0, -0.2);
    add(doll, 'PZD_L1', -0.1, 0.8);
    const right = add(doll, 'PZD_R1', 0.1, 0.8);
    // It starts far away, so it can end up between the other two balls only if the manager moves
    // it there.
    const middle = add(doll, 'PZD_4', 7, 7);
    const manager = doll.addComponent(BoneManager);
    manager.onStarted = () => {
      manager.setGravity(new Vector3());
      manager.setCollider1Size(0);
      manager.setCollider4Size(0.05);
    };
    // The midpoint between -0.1 and 0.12 is 0.01. Moving one side after the setup shows that the
    // middle ball keeps following, rather than being placed once.
    right.transform.localPositionX = 0.12;
    step(0.5);
    expect(place(middle).x).toBeCloseTo(0.01 * scale);
    // Hanging straight, the hem would be 0.01 from the ball's centre. It must be pushed out to
    // 0.08, which is beyond the ball's own size of 0.05, and twice as far for the doll of scale 2.
    expect(place(hem).distance(place(middle))).toBeCloseTo(0.08 * scale, 3);
  }
});

test('a ball has the size from the settings, under the first manager as well as a later one', () => {
  const { head } = makeRibbon();
  const node = add(head, 'PZD_L1');
  // The second round meets the component that the first manager left on the node. A size that
  // built on the earlier one would differ here.
  for (const _ of ['first', 'later']) {
    const manager = head.addComponent(BoneManager);
    manager.onStarted = () => manager.setCollider1Size(0.045);
    step(0.1);
    expect(node.getComponent(BoneCollider)).toMatchObject({ size: 0.045, preRadius: 0.025 });
    manager.destroy();
  }
});

test('a chain of any names swings when it is added from its root, down to the hand', () => {
  const top = add(root, 'a');
  const next = add(top, 'b');
  const aside = add(top, 'c');
  const hand = add(next, 'Guadian_shouchi');
  root.addComponent(BoneManager).AddBoneFromRoot(top);
  // No frame has run yet, so the bones must exist as soon as the call returns. Of the two children
  // of `top`, the chain takes the one added first, and it stops before the hand.
  expect([top, next, aside, hand].map((node) => !!node.getComponent(Bone))).toEqual([true, true, false, false]);
});

test('a second manager finds the bones and balls of the first; what is in the hand never swings', () => {
  const { head, end } = makeRibbon();
  add(head, 'PZD_1');
  // Its name is like those of the swinging bones, so its place below the hand is what excludes it.
  const held = add(add(end, 'Guadian_shouchi'), 'pd_9');
  head.addComponent(BoneManager).destroy();
  const bone = end.getComponent(Bone);
  // The first child of the head is the ribbon, the second is the ball.
  const ball = head.children[1]!.getComponent(BoneCollider);
  head.addComponent(BoneManager);
  expect([end.getComponent(Bone), head.children[1]!.getComponent(BoneCollider)]).toEqual([bone, ball]);
  expect(held.getComponent(Bone)).toBeNull();
});

test.each([
  { hangsOn: 'pd_1', swings: false },
  { hangsOn: 'head', swings: true },
])('the own bones of a worn garment swing only while a mesh needs them: $hangsOn', ({ hangsOn, swings }) => {
  const { head, top, middle } = makeRibbon();
  head.addComponent(BoneManager);
  const mesh = add(root, 'mesh').addComponent(SkinnedMeshRenderer);
  // The bone that the mesh uses is the one difference between the two cases.
  mesh.bones = [hangsOn === 'head' ? head : top];
  const lagsAt = (x: number) => {
    step(0.1);
    move(head, x);
    step(0);
    // The second bone has no sideways offset, so a stiff one would be exactly at `x` after the
    // head's move.
    return x - place(middle).x > 0.001;
  };
  const binder = new BoneBinder();
  binder.rebindBone(add(root, 'body'), head, [mesh]);
  expect(lagsAt(1)).toBe(swings);
  binder.unbindBone();
  // Once unbound, the bones swing again in both cases, including the one where binding had stopped
  // them.
  expect(lagsAt(2)).toBe(true);
});
