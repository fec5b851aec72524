import { afterEach, beforeEach, expect, test } from 'vitest';
import { ParticleSystem, Scene3D, Sprite3D, stage, TrailNode3D, Vector3, Vector4 } from '../..';
import type { ParticleData } from '../../files3d/format';
import { step } from '../../testing';
import { EffectMaterial } from './EffectMaterial';

let scene: Scene3D;
beforeEach(() => {
  scene = stage.addChild(new Scene3D());
});
afterEach(() => scene.destroy());

function effect(data: Partial<ParticleData>, material: EffectMaterial | null = null) {
  const system = new Sprite3D().addComponent(ParticleSystem);
  system.setUp(
    { duration: 1, startLifetime: [0.5, 0.5], startSize: [1, 1], shape: { type: 'point' }, ...data },
    material,
  );
  return system;
}
const alive = (system: ParticleSystem) => system.places.length;

test('rate and bursts fill it, and it dies out on its own', () => {
  const system = effect({ rate: 60, bursts: [{ time: 0.5, min: 5, max: 5 }], maxParticles: 200 });
  scene.root.addChild(system.owner);
  step(0.25);
  expect(alive(system)).toBe(15);
  step(0.3);
  expect(alive(system)).toBe(30 + 5);
  step(0.5);
  expect(system.isAlive).toBe(true);
  step(0.5);
  expect([alive(system), system.isAlive]).toEqual([0, false]);
});
test('a loop repeats its bursts; stop lets the living ones die out', () => {
  const system = effect({ looping: true, duration: 0.2, bursts: [{ time: 0, min: 1, max: 1 }] });
  scene.root.addChild(system.owner);
  step(0.45);
  expect(alive(system)).toBe(3);
  system.stop();
  step(0.3);
  expect(system.isAlive).toBe(true);
  step(0.3);
  expect(system.isAlive).toBe(false);
});
test('it waits for its delay, and for `play` if it does not play by itself', () => {
  const system = effect({ playOnAwake: false, rate: 60, startDelay: [0.5, 0.5] });
  scene.root.addChild(system.owner);
  step(1);
  expect(system.isAlive).toBe(false);
  system.play();
  step(0.45);
  expect([alive(system), system.isAlive]).toEqual([0, true]);
  step(0.2);
  expect(alive(system)).toBeGreaterThan(5);
  expect(system.time).toBeCloseTo(0.65, 1);
});
test('simulate gives the same picture each time, even at rest', () => {
  const system = effect({ rate: 100, startSpeed: [1, 5], shape: { type: 'circle', radius: 2 }, gravity: 3 });
  system.simulate(0.7, true);
  const first = system.places;
  expect(first).toHaveLength(50);
  system.simulate(0.1);
  system.simulate(0.7, true);
  expect(system.places).toEqual(first);
});
test.each([
  [1, 1],
  [-1, 1],
  [-1, -1],
])('a scale of %i, %i above it affects the pictures, not only their positions', (x, y) => {
  const system = effect({ rate: 60 }, new EffectMaterial('particles'));
  const holder = scene.root.addChild(new Sprite3D());
  holder.addChild(system.owner);
  holder.transform.localScale = new Vector3(2 * x, 2 * y, 2);
  step(0.1);
  const looks = system.surfaces()[0]!.three.geometry.getAttribute('a_Look');
  expect([looks.getZ(0), looks.getW(0)]).toEqual([x, y]);
});
test('particles in the world stay behind a node that moves', () => {
  const system = effect({ rate: 60, inWorld: true, startLifetime: [9, 9] });
  scene.root.addChild(system.owner).transform.localPosition = new Vector3(3, 0, 0);
  step(0.1);
  system.owner.transform.localPosition = new Vector3(7, 0, 0);
  step(0.1);
  expect(new Set(system.places.map(({ x }) => x))).toEqual(new Set([3, 7]));
});
test('they live on when their node moves to another scene, and disappear when it rests', () => {
  const system = effect({ rate: 60, startLifetime: [9, 9] });
  scene.root.addChild(system.owner);
  step(0.2);
  const other = stage.addChild(new Scene3D());
  other.root.addChild(system.owner);
  expect(alive(system)).toBe(12);
  other.destroy();
  expect(alive(system)).toBe(0);
});
test('a copy takes over changes made to the living one, and has its own particles', () => {
  const system = effect({ rate: 60 });
  system.startColorMin = system.startColorMax = new Vector4(1, 0, 0, 1);
  scene.root.addChild(system.owner);
  step(0.2);
  const copy = system.owner.clone().getComponent(ParticleSystem)!;
  expect(copy.startColorMax).toEqual(new Vector4(1, 0, 0, 1));
  expect(alive(copy)).toBe(0);
});

test('a trail follows its moving parent, and time 0 for one frame clears it', () => {
  const arm = scene.root.addChild(new Sprite3D());
  const trail = arm.addChild(new TrailNode3D());
  trail.setUp({ time: 0.5, width: [0, 1], color: [0, 1, 1, 1, 1] }, null);
  for (let frame = 0; frame < 60; frame++) {
    arm.transform.localPositionX += 0.1;
    step(0);
  }
  expect(trail.points[0]!.place.x).toBeCloseTo(6);
  expect(trail.points.at(-1)!.place.x).toBeCloseTo(3, 0);
  trail.time = 0;
  step(0);
  trail.time = 0.5;
  expect(trail.points.length).toBeLessThan(2);
});
