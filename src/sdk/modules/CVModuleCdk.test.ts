/*
 * Redeems gift codes at a local HTTP server and checks what the game, the server and the
 * statistics receive. `redeem` starts the SDK with the server's address, sends the request, waits
 * for the server and returns just the redemption replies. Expecting a list with one element also
 * proves that each request is answered exactly once.
 */
import { expect, test } from 'vitest';
import { serverAnswers } from '../../platform/testing';
import { startSdk, startServer, WITHOUT_DEMO } from '../testing';

const GOODS = [{ goodsid: 2, count: 100 }];

async function redeem(address: string, cdkStr: string) {
  const { ask, replies } = startSdk({ s_sdk_cdk_url: address }, WITHOUT_DEMO);
  ask('/c/setVersion');
  ask('/c/useCdkey', { userId: 'u', cdkStr, channelId: '0', requestId: 'r' });
  await serverAnswers();
  return replies.filter(({ cmd }) => cmd === '/c/useCdkey').map(({ data }) => data);
}

// In the second row the quotes inside the list are not escaped, so the text parses only after
// `readAnswer` has removed the quotes around the list. The fourth row has the success code but no
// list, which counts as a failure.
test.each([
  [JSON.stringify({ code: '0', message: JSON.stringify(GOODS) }), { code: 1, data: GOODS }],
  [`{"code":"0","message":"${JSON.stringify(GOODS)}"}`, { code: 1, data: GOODS }],
  ['{"code":"-1","message":"兑换码不存在"}', { code: 0, data: [], message: '兑换码不存在' }],
  ['{"code":"0","message":"no goods"}', { code: 0 }],
  ['<html>', { code: 0 }],
])('the server says %s', async (text, answer) => {
  const asked: string[] = [];
  const address = await startServer((response, url) => {
    asked.push(url.search);
    response.end(text);
  });
  expect(await redeem(address, 'A&B=#1 好')).toMatchObject([answer]);
  // `&`, `=` and `#` must arrive encoded, or they would split or cut off the query.
  expect(asked).toEqual(['?userId=u&cdkStr=A%26B%3D%231%20%E5%A5%BD&appId=0&channelId=0&requestId=r']);
});

test('a server that does not respond gives an answer too', async () => {
  const address = await startServer((response) => response.destroy());
  expect(await redeem(address, 'A')).toMatchObject([{ code: 0, message: '请求超时' }]);
});

test('the statistics get the code with which the server has refused', async () => {
  const address = await startServer((response) => response.end('{"code":"-3","message":"已过期"}'));
  const { ask, sdk } = startSdk({ s_sdk_cdk_url: address }, WITHOUT_DEMO);
  ask('/c/useCdkey', { userId: 'u', cdkStr: 'A', channelId: '0', requestId: 'r' });
  await serverAnswers();
  // The second hyphen is the minus sign of the server's -3; the outcome sent to the game has the
  // code 0.
  expect(sdk.statisManager.counters.linesOf('commonEvent')).toEqual(['107--3: 1']);
});
