/*
 * Sets values and states on the two model materials and reads back the defines, blending and
 * progress that result; nothing is drawn. Where time matters, frames are stepped by hand, so that
 * a fire or a dissolve can be checked halfway, at its end and after it was stopped.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { Texture2D, Vector4 } from '../../platform';
import { step } from '../../platform/testing';
import { CartoonMaterial } from './CartoonMaterial';
import { CLEAR_PICTURE } from './CLEAR_PICTURE';
import { MATERIAL_STATE } from './MATERIAL_STATE';
import { PaintMaterialTest } from './PaintMaterialTest';

beforeAll(() => {
  CartoonMaterial.initShader();
  PaintMaterialTest.initShader();
});

test('values stay within their ranges, and a neutral tint costs nothing', () => {
  const material = new CartoonMaterial();
  // The width is capped at 0.05 and the identity at 10, while the time wraps around: 7.75 becomes
  // 0.75.
  Object.assign(material, { outlineWidth: 0.3, time01: 7.75, albedoIdentity: 12 });
  expect([material.outlineWidth, material.time01, material.albedoIdentity]).toEqual([0.05, 0.75, 10]);
  expect(material.hasDefine('ALBEDO_COLOR')).toBe(true);
  material.albedoIdentity = 0.5;
  expect(material.hasDefine('ALBEDO_COLOR')).toBe(false);
  // Alpha counts as part of the tint, so a white colour still needs the define when its alpha is
  // not 1.
  material.albedoColor = new Vector4(1, 1, 1, 0);
  expect(material.hasDefine('ALBEDO_COLOR')).toBe(true);
});

test('the normal state restores the render mode that was set, and only that', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const material = new CartoonMaterial();
  // No render mode has been set yet, so returning to normal has nothing to restore, and the
  // blending and queue of the rim stay.
  material.setState(MATERIAL_STATE.fireRim);
  material.setState(MATERIAL_STATE.normal);
  expect([material.blend, material.renderQueue]).toEqual([true, 2450]);
  material.renderMode = CartoonMaterial.RENDERMODE_OPAQUE;
  material.setState(MATERIAL_STATE.waterRim);
  // This material has no define for `masked`: it logs an error and drops the rim's define, but
  // keeps its blending until the normal state applies the opaque mode again.
  material.setState(MATERIAL_STATE.masked);
  expect([material.blend, material.hasDefine('DEF_FIRE_RIM'), error.mock.calls]).toEqual([
    true,
    false,
    [['CartoonMaterial no state:', MATERIAL_STATE.masked]],
  ]);
  material.setToNormal();
  expect([material.blend, material.renderQueue]).toEqual([false, 2000]);
  // Not a known mode, so it is taken as a render queue and leaves the blending alone.
  material.renderMode = 2999;
  expect([material.blend, material.renderQueue]).toEqual([false, 2999]);
});

test('a fire burns until the state changes', () => {
  const material = new CartoonMaterial();
  // The state has to come before `startTime`, because a change of state stops the timer.
  material.setState(MATERIAL_STATE.burning);
  material.startTime(3);
  const burn = () => {
    step(0.1);
    Timer.updateTime();
    step(0);
    return material.time01;
  };
  // The model may dissolve meanwhile, and come back.
  const noise = new Texture2D(1, 1);
  material.noiseTexture = noise;
  for (const clouds of [new Texture2D(1, 1), null]) material.disNoiseTexture = clouds;
  expect(material.noiseTexture).toBe(noise);
  const first = burn();
  const last = burn();
  material.setToNormal();
  // The second `burn` runs after the return to normal, so an unchanged time proves that the timer
  // was stopped.
  expect([last === first, burn() === last]).toEqual([false, true]);
});

test('without a cut picture nothing is cut, and the last one stays', () => {
  const material = new CartoonMaterial();
  const cut = new Texture2D(1, 1);
  material.cutTexture = cut;
  // Null just switches the define off; the picture remains stored.
  material.cutTexture = null;
  expect([material.cutTexture, material.hasDefine('SHADERDEFINE_CUT_TEXTURE')]).toEqual([cut, false]);
});

test('a painted model dissolves in and out in its time', () => {
  const material = new PaintMaterialTest();
  const done = vi.fn();
  material.playDissolveOut(1, 0.5, done);
  // Half a second of this is the delay, so the dissolve of one second is halfway and `done` has
  // not been called.
  step(1);
  expect([material.state, done.mock.calls.length]).toEqual([MATERIAL_STATE.dissolving, 0]);
  expect(material.transition).toBeCloseTo(0.5, 1);
  step(0.6);
  expect([material.transition, done.mock.calls.length]).toEqual([1, 1]);
  material.playDissolveIn(1);
  step(1.1);
  expect([material.transition, material.state]).toEqual([0, MATERIAL_STATE.normal]);
});

test('the transition of a destroyed material reads 0, even if a late tween writes it', () => {
  const material = new PaintMaterialTest();
  material.playDissolveOut(1);
  step(0.5);
  material.destroy();
  expect(material.transition).toBe(0);
  // Gives a tween that is still running the chance to write to the destroyed material.
  step(0.2);
  expect(material.transition).toBe(0);
});

test.each([CartoonMaterial, PaintMaterialTest])('a clear picture is drawn only if something shows on it', (type) => {
  const clear = new Texture2D(1, 1);
  clear.setUrl(CLEAR_PICTURE);
  // Blending is set because an unblended material never counts as clear.
  const material = Object.assign(new type(), { albedoTexture: clear, blend: true });
  expect(material.isClear).toBe(true);
  // It burns, or is painted on.
  material.setState(type === CartoonMaterial ? MATERIAL_STATE.burning : MATERIAL_STATE.masked);
  expect(material.isClear).toBe(false);
  material.setToNormal();
  // Blending stays on, so the other picture alone must make the difference.
  Object.assign(material, { albedoTexture: new Texture2D(1, 1), blend: true });
  expect(material.isClear).toBe(false);
});
