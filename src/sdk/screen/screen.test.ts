/*
 * Drives the SDK's dialogs, web view and simulated ads with taps and swipes, and checks which
 * nodes, labels and callbacks result. Some tests build the drawing classes directly, others go
 * through the commands of a started SDK. All share one stage, which is emptied after each test;
 * getRootNode then makes a new root for the next one. Documents come from a local server, so those
 * tests wait for its answer before they look at the screen.
 */
import type { ServerResponse } from 'node:http';
import { afterEach, expect, test } from 'vitest';
import { stage, startPlatform } from '../../platform';
import { serverAnswers, swipe, tap } from '../../platform/testing';
import { findLabel, nodesNamed, startSdk, startServer, tapOn, until } from '../testing';
import { showPromptDialog } from './promptDialog';
import { type NationRequest, SimulatedAds } from './SimulatedAds';
import { showWebView } from './webView';

// The fixed coordinates in the tests depend on this size of the stage.
startPlatform(576, 1024, () => {});
afterEach(() => {
  stage.destroyChildren();
});

const count = (name: string) => nodesNamed(name).length;

test('a prompt closes only with a button, unless that button keeps it open', () => {
  const taps: string[] = [];
  // push returns the new length, so the first button's handler returns true and keeps the dialog
  // open. The empty title, content and second caption bring out the default texts.
  showPromptDialog('', '', [{ text: '再来', onTap: () => taps.push('again') > 0 }, { text: '' }]);
  expect(findLabel('标题') && findLabel('正文')).toBeDefined();
  // This hits the shade beside the dialog, which must not close it.
  tap(10, 10);
  tapOn('再来');
  tapOn('再来');
  expect([taps.length, count('SdkPrompt')]).toEqual([2, 1]);
  tapOn('按钮2');
  expect(count('SdkPrompt')).toBe(0);
});

test('there is only one privacy dialog at a time, and its links open their documents above it', async () => {
  const policyText = '条款。'.repeat(900);
  const url = await startServer((response) => response.end(JSON.stringify({ policyText })));
  const t_customer_service_info = ['help@example.com', 'QQ 123'];
  const { ask } = startSdk({ t_sdk_privacyPolicy_dataArray: [{ name: '政策', url }], t_customer_service_info });
  ask('/c/openAdvancedSetting');
  ask('/c/openAdvancedSetting');
  expect(count('SdkPrivacy')).toBe(1);
  expect(findLabel('        如果您')?.text).toContain('help@example.com、QQ 123');

  tapOn('《政策》');
  await serverAnswers();
  swipe([288, 600], [288, 400]);
  // The finger moves from 600 to 400, so the scrolled content must move up by 200. The text is
  // this long so that there is enough to scroll.
  expect(findLabel(policyText)?.parent?.y).toBeCloseTo(-200);
  tap(288, 500);
  expect([count('SdkWebView'), count('SdkPrivacy')]).toEqual([0, 1]);

  tapOn('返回');
  expect(count('SdkPrivacy')).toBe(0);
  ask('/c/openAdvancedSetting');
  expect(count('SdkPrivacy')).toBe(1);
});

test('a second web view replaces the first, whose late document is ignored', async () => {
  const waiting: ServerResponse[] = [];
  const url = await startServer((response) => waiting.push(response));
  showWebView('first', url);
  await until(() => waiting.length === 1);
  showWebView('second', url);
  await until(() => waiting.length === 2);
  // The first document is valid but arrives after the second view has opened, so its text must not
  // appear.
  waiting[0]?.end('{"policyText":"late"}');
  waiting[1]?.writeHead(404).end();
  await serverAnswers();
  expect([count('SdkWebView'), findLabel('late')]).toEqual([1, undefined]);
  expect(findLabel('暂时无法打开')).toBeDefined();
});

// The first answer is no JSON; the second is JSON without a policyText.
test.each(['<!DOCTYPE html><p>政策</p>', '{}'])(
  'a document that the web view cannot read is not just empty: %s',
  async (answer) => {
    const url = await startServer((response) => response.end(answer));
    showWebView('政策', url);
    await serverAnswers();
    expect(findLabel('暂时无法打开')).toBeDefined();
  },
);

/**
 * Records the callbacks in their order, with the reason itself for an error. No ad data is given,
 * so the ads show their default texts.
 */
function listen(heard: string[]): NationRequest {
  return {
    onShow: () => heard.push('show'),
    onClick: () => heard.push('click'),
    onClose: () => heard.push('close'),
    onError: (reason) => heard.push(reason),
  };
}

test('a banner stays after taps until it is closed, and a second one is refused meanwhile', () => {
  const ads = new SimulatedAds();
  const heard: string[] = [];
  ads.showNationBanner(listen(heard));
  ads.showNationBanner(listen(heard));
  // The banner is 576 / 3.5, about 165 high, so it starts near 859: this tap misses it and the
  // next one hits.
  tap(288, 850);
  tap(288, 870);
  tapOn('点击查看');
  tapOn(nodesNamed('close')[0]);
  // The banner is already closed here, so this must not add a second "close".
  ads.closeNationBanner();
  expect(heard).toEqual(['show', '已经有 banner 正在展示中', 'click', 'click', 'close']);
});

test.each([
  ['picture', ['show', 'click', 'close']],
  ['button', ['show', 'click', 'close']],
  ['close', ['show', 'close']],
])('a tap on the %s ends an interstitial with %j', (name, callbacks) => {
  const heard: string[] = [];
  new SimulatedAds().showNationInter(listen(heard));
  // The ad's content starts near 264, so this tap lands on the shade, and the next one on the
  // text. Neither may click or close the ad.
  tap(288, 100);
  tapOn('desc');
  tapOn(nodesNamed(name)[0]);
  expect([heard, count('SdkInterstitial')]).toEqual([callbacks, 0]);
});

test.each([
  ['1', ['SdkInterstitial']],
  ['2', ['SdkBanner']],
  ['3', []],
])('the ad %s with the tag "sdkApply" draws %j', (advId, names) => {
  const { ask } = startSdk();
  ask('/c/setVersion');
  expect(ask('/c/openAdv', { advId, tag: 'sdkApply' })).toMatchObject([{ cmd: '/c/openAdvResult', data: { code: 1 } }]);
  // Banner and interstitial hang directly under the SDK's root, which is a child of the stage, so
  // their names are two levels down.
  expect(stage.children.flatMap((root) => root.children.map(({ name }) => name))).toEqual(names);
});
