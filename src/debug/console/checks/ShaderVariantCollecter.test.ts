/*
 * Runs the collector on one effect, with an invented list of two variants and a clock moved by
 * hand, and checks what reaches the save server.
 */
import { expect, test, vi } from 'vitest';
import { decompressFromBase64 } from '../../../core/tools/packing';
import { host, shaderDebug } from '../../../platform';
import { step } from '../../../platform/testing';
import { makeModels } from '../../../render/testing';
import { GameRemoteRouter } from '../../editors/link/GameRemoteRouter';
import { ShaderVariantCollecter } from './ShaderVariantCollecter';

const variant = (shaderName: string) => ({ shaderName, subShaderIndex: 0, passIndex: 0, defineNames: ['BONE'] });

test('what an effect needs is recorded when its time is over, and kept until the save server is available', () => {
  host.console.error = () => {};
  makeModels({ plain: [] });
  const sendMsgToServer = vi.fn();
  const create = vi.spyOn(GameRemoteRouter, 'create').mockReturnValue();
  vi.spyOn(shaderDebug, 'debugShaderVariantCollection', 'get').mockReturnValue({
    variantCount: 2,
    getByIndex: (index) => variant(['particles', 'Lit'][index]!),
    clear() {},
  });
  new ShaderVariantCollecter('Lit').start();
  // The last particles live for a second.
  step(0.9);
  expect(create).not.toHaveBeenCalled();
  // Now 1.2 seconds have passed, more than the one second of life plus the margin of 0.05. As
  // there is no connection yet, the first attempt to save asks for one.
  step(0.3);
  expect(create).toHaveBeenCalledOnce();
  GameRemoteRouter.instance = { sendMsgToServer };
  // Passes the 3 seconds until the next attempt, which finds the instance set above.
  step(3.1);
  const [variants, log] = sendMsgToServer.mock.calls.map(([{ data }]) => data);
  // `Lit` was given to the constructor as a shader to ignore, so one of the two variants is left.
  expect(JSON.parse(decompressFromBase64(variants.data))).toEqual({ '1': [variant('particles')] });
  expect(log.data).toContain('模型id:[1] 粒子时间:[1.00]');
});
