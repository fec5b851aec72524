import { expect, test, vi } from 'vitest';
import { HttpRequest } from '../../../platform';
import { CVConfig } from '../../../sdk/settings/CVConfig';
import { mgrSdk } from '../../../services/channel/mgrSdk';
import { CURRENCY } from '../../../tables/items';
import { readShipping } from './delivery';
import { mgrLuckDraw } from './mgrLuckDraw';
import { listChances } from './PanelRewardProbability';
import { sortOffers, spreadPrizes } from './prizes';

/** G is a prize in the game, R a real one that is sent by post. */
test.each([
  ['G1 G2 G3 G4 G5 G6 G7 G8 R1 R2 R3 R4', 'G1 R4 G2 R3 G3 R2 G4 R1 G5 G6 G7 G8'],
  ['R1 G1 R2 G2 R3 G3 R4 G4 R5 G5 R6 G6', 'G1 R6 G2 R5 G3 R4 G4 R3 G5 R2 R1 G6'],
  ['G1 G2 G3', 'G1 G2 G3'],
  ['R1 R2 R3', 'R2 R1 R3'],
])('%s are spread over the wheel', (prizes, spread) => {
  const list = prizes
    .split(' ')
    .map((name) => ({ name, virtualItem: name[0] === 'G' ? [[CURRENCY.diamond, 1] as [string, number]] : [] }));
  expect(
    spreadPrizes(list)
      .map(({ name }) => name)
      .join(' '),
  ).toBe(spread);
});

test('the most likely prize comes first', () => {
  const prizes = [1, 1, 2, undefined].map((weight, place) => ({ itemName: `${place}`, weight }));
  expect(listChances(prizes).map(({ name, rate }) => `${name}: ${rate}`)).toEqual([
    '2: 50%',
    '0: 25%',
    '1: 25%',
    '3: 0%',
  ]);
  expect(listChances([1, 2].map((weight) => ({ itemName: '', weight })))[0]?.rate).toBe('66.6667%');
});

test('offers that the player can take come first', () => {
  const offers = ['b2', 'c1', 'a2', 'a1'].map((itemName) => ({ itemName, status: Number(itemName[1]) }));
  expect(sortOffers(offers).map(({ itemName }) => itemName)).toEqual(['a1', 'c1', 'a2', 'b2']);
});

const WRONG = { phone: '请输入正确的电话号码！', address: '请输入正确的配送地址！', name: '请输入正确的用户名！' };
test.each([
  ['138-0013 8000', '花园路一号', '小雅', { phoneNumber: 13800138000, address: '花园路一号', userName: '小雅' }],
  ['138', '花园路一号', '小雅', WRONG.phone],
  ['13800138000 转 12', '花园路一号', '小雅', WRONG.phone],
  ['23800138000', '花园路一号', '小雅', WRONG.phone],
  ['13800138000', '花园路一', '小雅', WRONG.address],
  ['13800138000', '花园路一号', '雅', WRONG.name],
])('the form with %s, %s and %s', (phone, address, name, answer) => {
  expect(readShipping(phone, address, name)).toEqual(answer);
});

test.each([
  { server: 'https://draw.example.com/', app: 'fairy', sent: 'https://draw.example.com/roulettedraw/luckydraw' },
  { server: 'http://127.0.0.1:5180', app: 'fairy', sent: 'http://127.0.0.1:5180/roulettedraw/luckydraw' },
  { server: 'http://draw.example.com', app: 'fairy', sent: undefined },
  { server: 'http://127.0.0.1:80@example.com/', app: 'fairy', sent: undefined },
  { server: 'https://draw.example.com', app: '', sent: undefined },
  { server: '', app: 'fairy', sent: undefined },
])('a request of "$app" to "$server" goes to $sent', ({ server, app, sent }) => {
  const send = vi
    .spyOn(HttpRequest.prototype, 'send')
    .mockReset()
    .mockImplementation(() => {});
  CVConfig.init({ i_sdk_debug_mode: 0, s_lucky_draw_url: server });
  Object.assign(mgrSdk, { uuid: 'a&b', channelUserId: 'c', copChannelId: '0', appIdOrPkgName: app });
  const lost = vi.fn();
  mgrLuckDraw.requestLuckyDraw(lost);
  const fields = expect.stringMatching(/^userId=a%26b&openId=c&copChannelId=0&appId=fairy&requestId=[\w-]+$/);
  expect(send.mock.calls[0]?.slice(0, 2)).toEqual(sent && [sent, fields]);
  // The connection fails.
  (send.mock.contexts[0] as HttpRequest | undefined)?.event('ERROR', '');
  expect(lost).toHaveBeenCalledTimes(1);
});
