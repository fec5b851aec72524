/*
 * Drives the bridge through a page's start, with frames advanced by hand through `step`. Callbacks
 * write to the shared `heard` list, whose order shows which answers were held back and when they
 * were released.
 */
import { expect, test } from 'vitest';
import { registry } from '../../core/registry';
import { step } from '../../platform/testing';
import type { ReplyName } from '../bus/commands';
import { CVConfig } from '../settings/CVConfig';
import { SDKBridge } from './SDKBridge';

const heard: string[] = [];
const listen = (cmd: ReplyName, act = () => {}) =>
  SDKBridge.registerCmd(cmd, (data) => {
    // Noted before `act` runs, so a callback that throws still leaves its entry.
    heard.push(`${cmd} ${data.userData ?? ''}`.trim());
    act();
  });

test('in a page the game first learns its channel, and gets all answers in its own frames', () => {
  CVConfig.init({ i_sdk_debug_mode: 0 });
  listen('/c/getBaseChannelInfoResult');
  listen('/c/channelInfoResult');
  listen('/c/shareResult');
  listen('/c/installShortcutResult', () => {
    throw new Error('the game fails here');
  });

  SDKBridge.init();
  expect(registry.mgrNative.isAllowStartGame()).toBe(true);
  // These two are sent before the channel is known, and their answers come only after
  // `/c/setVersion` has been answered.
  SDKBridge.sendToSdk('/c/installShortcut', { userData: 'early' });
  SDKBridge.sendToSdk('/c/openShare', { userData: 'early' });
  SDKBridge.sendToSdk('/c/getBaseChannelInfo');
  expect(heard).toEqual([]);
  step(0);
  // `splice(0)` also empties the list, so the next check sees only later answers.
  expect(heard.splice(0)).toEqual(['/c/getBaseChannelInfoResult']);

  SDKBridge.sendToSdk('/c/setVersion');
  step(0);
  expect(heard).toEqual(['/c/channelInfoResult', '/c/installShortcutResult early']);
  step(0.1);
  expect(heard.at(-1)).toBe('/c/shareResult early');
});
