/** The prize wheel, with a small server of its own: draws, prizes by post, and the exchange of points. */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { PrizeItems } from '../../src/contracts/messages';
import { randomOne } from '../../src/core/tools/picks';
import { HOUR, MINUTE } from '../../src/core/tools/seconds';
import type { Label, TextInput } from '../../src/platform';
import { CURRENCY } from '../../src/tables/items';
import type { LuckyDraw } from '../../tools/luckyDraw/LuckyDraw';
import { serveLuckyDraw } from '../../tools/luckyDraw/serveLuckyDraw';
import type { Game } from './Game';
import { clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const CARD = 'PanelDrawPropaganda';
const WHEEL = 'PanelTurnTable';
const EXCHANGE = 'PanelPointsExchange';
const QUESTION = 'PanelAddressTipDialog';
const FORM = 'PanelAddress';
const TEN_DIAMONDS = 1;
const THIRTY_POINTS = 3;
const DOLL = 11;
const UNKNOWN = 99;
/** The server's answers are valid for this long. */
const LATER = 31;

async function serve(...prizes: number[]) {
  const { settings, draw, close } = await serveLuckyDraw();
  draw.nextPrizes.push(...prizes);
  useServer(settings, close);
  return draw;
}
/** The server does what it is asked next, but its answer gets lost. */
function loseAnswer(draw: LuckyDraw) {
  const answer = draw.answer.bind(draw);
  vi.spyOn(draw, 'answer').mockImplementationOnce((path, fields) => {
    answer(path, fields);
    return null;
  });
}
function useServer(settings: string, close: () => void) {
  vi.stubEnv('VITE_SDK_SETTINGS', settings);
  onTestFinished(() => {
    vi.unstubAllEnvs();
    close();
  });
}
async function answered(game: Game) {
  await game.serverAnswers();
  game.run(1);
}
async function openWheel(game: Game) {
  // The panel's sample would contain its own answers.
  game.openPanel(WHEEL);
  await answered(game);
}
const fill = (game: Game, input: string, text: string) => {
  (game.find(`${FORM}/cc_${input}`) as TextInput).text = text;
};
/** Taps an offer in the exchange. */
function choose(game: Game, name: string) {
  const isIt = (label: Label | null) => label?.text === name;
  game.tap(game.targets.find(({ node }) => isIt(node.getChildByName('cc_rewardName') as Label | null))!.node);
  game.run(1);
}

test('with the settings that the tool prints, the poster opens on the hub', async () => {
  const { settings, close } = await serveLuckyDraw({ hasPoster: true });
  useServer(settings, close);
  const game = await enterHub(undefined, 0, { withGreetings: true });
  game.tap(`${CARD}/cc_buttonOk`);
  game.waitFor(WHEEL);
  await answered(game);
  expect(game.textOf(`${WHEEL}/cc_labelDrawTime`)).toBe('剩余次数：5');
});

test('from the poster to diamonds, a doll by post and an exchange', async () => {
  await serve(TEN_DIAMONDS, DOLL);
  const game = await enterHub();
  const gained = watchPurse(game);
  game.openSample(CARD);
  game.run(1);
  tapTwice(game, `${CARD}/cc_buttonOk`);
  game.waitFor(WHEEL);
  await answered(game);
  expect([game.textOf(`${WHEEL}/cc_labelDrawTime`), game.panels]).toEqual(['剩余次数：5', ['PanelMain', WHEEL]]);

  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  expect([gained().diamonds, game.count(CURRENCY.drawPoints)]).toEqual([10, 10]);
  game.run(3);
  expect(clearRewards(game)).toHaveLength(2);
  expect(game.textOf(`${WHEEL}/cc_labelDrawTime`)).toBe('剩余次数：4');

  // The second draw costs an ad, and wins a doll.
  game.tap(`${WHEEL}/cc_buttonDraw`);
  game.run(2);
  await answered(game);
  game.waitFor(QUESTION);
  expect(game.textOf(`${QUESTION}/cc_descLabel`)).toContain('【仙子娃娃】');
  game.tap(`${QUESTION}/cc_buttonYes`);
  game.waitFor(FORM);
  fill(game, 'inputPhoneNumber', '138-0013-8000');
  fill(game, 'inputAddress', '花园路一号');
  game.tap(`${FORM}/cc_buttonYes`);
  game.run(1);
  expect(game.panels).toContain(FORM);
  fill(game, 'inputName', '小雅');
  tapTwice(game, `${FORM}/cc_buttonYes`);
  await answered(game);
  expect(clearRewards(game)).toEqual(['地址填写成功，奖品将在7个工作日内寄出。']);

  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.waitFor(EXCHANGE);
  await answered(game);
  choose(game, '金币x1000');
  game.tap('PanelDialog/cc_buttonYes');
  await answered(game);
  expect([gained().coins, game.count(CURRENCY.drawPoints)]).toEqual([1000, 10]);
  expect(clearRewards(game)).toHaveLength(1);
  // It was the last of its kind.
  choose(game, '金币x1000');
  await answered(game);
  game.errors.expect(/积分不足/);
  // She taps again while the server thinks.
  for (let tap = 0; tap < 2; tap++) choose(game, '仙子娃娃');
  await answered(game);
  expect(clearRewards(game)).toEqual(['积分不足']);
  expect([gained().coins, game.count(CURRENCY.drawPoints)]).toEqual([1000, 10]);

  const later = await enterHub(game, HOUR);
  later.openSample(FORM);
  later.run(1);
  expect(later.textOf(`${FORM}/cc_inputPhoneNumber`)).toBe('13800138000');
});

test('the question where to send a doll waits while the player looks at the exchange', async () => {
  await serve(DOLL);
  const game = await enterHub();
  await openWheel(game);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.run(10);
  expect(game.panels).toEqual(['PanelMain', WHEEL, EXCHANGE]);
  game.tap(`${EXCHANGE}/cc_btnClose`);
  game.waitFor(QUESTION, 3);
});

test('a player who taps while the server thinks draws once, and sees how many points she has won', async () => {
  await serve(THIRTY_POINTS);
  const game = await enterHub();
  await openWheel(game);
  for (let tap = 0; tap < 3; tap++) {
    game.tap(`${WHEEL}/cc_buttonDraw`);
    game.run(1);
  }
  await answered(game);
  game.run(6);
  expect(clearRewards(game)).toEqual(['抽奖积分*40']);
  expect([game.textOf(`${WHEEL}/cc_labelDrawTime`), game.count(CURRENCY.drawPoints)]).toEqual(['剩余次数：4', 40]);
});

/** Draws twice, the second time for an ad, and exchanges points. Each time the answer gets lost at first. */
test('what the server has given without its answer arriving comes with the next tap', async () => {
  const draw = await serve(TEN_DIAMONDS, TEN_DIAMONDS);
  const game = await enterHub();
  const gained = watchPurse(game);
  await openWheel(game);
  for (const diamonds of [10, 20]) {
    loseAnswer(draw);
    game.tap(`${WHEEL}/cc_buttonDraw`);
    game.run(2);
    await answered(game);
    expect(gained().diamonds).toBe(diamonds - 10);
    game.tap(`${WHEEL}/cc_buttonDraw`);
    await answered(game);
    game.run(4);
    expect([gained().diamonds, clearRewards(game)]).toEqual([diamonds, ['抽奖积分*10', '钻石*10']]);
  }
  expect(game.textOf(`${WHEEL}/cc_labelDrawTime`)).toBe('剩余次数：3');

  // The list of offers gets lost, too, but the wheel had one.
  loseAnswer(draw);
  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.waitFor(EXCHANGE);
  await answered(game);
  loseAnswer(draw);
  for (const coins of [0, 1000]) {
    choose(game, '金币x1000');
    game.tap('PanelDialog/cc_buttonYes');
    await answered(game);
    expect(gained().coins).toBe(coins);
  }
  expect(game.count(CURRENCY.drawPoints)).toBe(10);
});

test('what the server has given after the page was closed comes on the next visit, once', async () => {
  const draw = await serve(TEN_DIAMONDS, TEN_DIAMONDS);
  const game = await enterHub();
  await openWheel(game);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  game.run(4);
  clearRewards(game);
  const gained = watchPurse(game);

  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.waitFor(EXCHANGE);
  await answered(game);
  loseAnswer(draw);
  choose(game, '金币x1000');
  game.tap('PanelDialog/cc_buttonYes');
  await answered(game);
  game.tap(`${EXCHANGE}/cc_btnClose`);
  game.run(1);
  // The page closes before the answer. This draw costs an ad.
  game.tap(`${WHEEL}/cc_buttonDraw`);
  game.run(2);

  let last = game;
  for (const shown of [['金币*1000', '钻石*10'], []]) {
    last = await enterHub(last, MINUTE);
    for (let answer = 0; answer < 3; answer++) await answered(last);
    expect(clearRewards(last)).toEqual(shown);
    expect([gained(last), last.count(CURRENCY.drawPoints)]).toEqual([{ coins: 1000, diamonds: 10 }, 10]);
  }
  await openWheel(last);
  expect(last.textOf(`${WHEEL}/cc_labelDrawTime`)).toBe('剩余次数：3');
});

test('an offer that was too expensive is not bought later, when the player has enough points', async () => {
  const draw = await serve(TEN_DIAMONDS, THIRTY_POINTS);
  const game = await enterHub();
  await openWheel(game);
  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.waitFor(EXCHANGE);
  await answered(game);
  loseAnswer(draw);
  choose(game, '金币x1000');
  await answered(game);
  game.tap(`${EXCHANGE}/cc_btnClose`);
  game.run(1);
  for (const points of [10, 50]) {
    game.tap(`${WHEEL}/cc_buttonDraw`);
    game.run(2);
    await answered(game);
    game.run(6);
    clearRewards(game);
    expect(game.count(CURRENCY.drawPoints)).toBe(points);
  }
  const later = await enterHub(game, MINUTE);
  for (let answer = 0; answer < 3; answer++) await answered(later);
  expect([clearRewards(later), later.count(CURRENCY.drawPoints)]).toEqual([[], 50]);
});

/** On a bad line, a child draws, exchanges points, closes screens and the page, and has what the server has given. */
test('whatever the connection does, each prize comes once', async () => {
  const draw = await serve(TEN_DIAMONDS, 2, THIRTY_POINTS, 7, 8);
  const answer = draw.answer.bind(draw);
  const given = new Map<string, PrizeItems>();
  let lost = 0.5;
  vi.spyOn(draw, 'answer').mockImplementation((path, fields) => {
    const result = answer(path, fields) as { virtualItem?: PrizeItems } | null;
    const id = fields.get('requestId');
    if (id && result?.virtualItem) given.set(id, result.virtualItem);
    return Math.random() < lost ? null : result;
  });
  const sum = (item: string) =>
    [...given.values()].flat().reduce((count, [itemId, more]) => count + (itemId === item ? more : 0), 0);

  let game = await enterHub();
  const gained = watchPurse(game);
  const settle = async () => {
    game.errors.allow(/积分不足|今天的抽奖次数已经用完|已达到兑换上限/);
    for (let second = 0; second < 6; second++) await answered(game);
    clearRewards(game);
  };
  const nextVisit = async () => {
    game = await enterHub(game, MINUTE);
  };
  const endings = [settle, nextVisit, () => game.playtest.closeAllBut('PanelMain')];
  for (let turn = 0; turn < 10; turn++) {
    game.openSample(WHEEL);
    game.run(1);
    game.tap(`${WHEEL}/cc_buttonDraw`);
    game.run(1);
    await randomOne(endings)!();
    await settle();

    game.openSample(EXCHANGE);
    game.run(1);
    choose(game, randomOne(['金币x1000', '委托券x5'])!);
    if (game.playtest.isOpen('PanelDialog')) game.tap('PanelDialog/cc_buttonYes');
    await randomOne(endings)!();
    await settle();
    game.playtest.closeAllBut('PanelMain');
  }
  lost = 0;
  await nextVisit();
  await settle();
  expect(gained(game)).toEqual({ diamonds: sum(CURRENCY.diamond), coins: sum(CURRENCY.coin) });
});

test('a player who leaves before the answer still gets the prize', async () => {
  await serve(TEN_DIAMONDS, DOLL);
  const game = await enterHub();
  const gained = watchPurse(game);
  const drawAndLeave = async () => {
    await openWheel(game);
    game.tap(`${WHEEL}/cc_buttonDraw`);
    // The second draw costs an ad.
    game.run(2);
    game.tap(`${WHEEL}/cc_buttonClose`);
    game.run(1);
    await answered(game);
  };
  await drawAndLeave();
  expect([gained().diamonds, clearRewards(game), game.panels]).toEqual([10, ['钻石*10'], ['PanelMain']]);
  await drawAndLeave();
  game.run(LATER);

  // The doll still needs an address.
  await openWheel(game);
  game.waitFor(QUESTION);
  game.tap(`${QUESTION}/cc_buttonNo`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain', WHEEL]);
});

test('a player who leaves while the wheel turns is told on the hub what she has won', async () => {
  await serve(TEN_DIAMONDS);
  const game = await enterHub();
  await openWheel(game);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  game.tap(`${WHEEL}/cc_buttonClose`);
  game.run(1);
  expect([game.panels, clearRewards(game)]).toEqual([['PanelMain', 'PanelItemGet'], ['钻石*10']]);
});

test('as long as a draw is unanswered, the player may have more points, so an exchange asks first', async () => {
  const draw = await serve(THIRTY_POINTS);
  const game = await enterHub();
  await openWheel(game);
  loseAnswer(draw);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  game.tap(`${WHEEL}/cc_buttonPointsExchange`);
  game.waitFor(EXCHANGE);
  await answered(game);
  choose(game, '金币x1000');
  expect(game.textOf('PanelDialog/cc_descLabel')).toContain('金币x1000');
});

test('a prize that is not on the wheel does not stop it', async () => {
  await serve(UNKNOWN, TEN_DIAMONDS);
  const game = await enterHub();
  await openWheel(game);
  game.errors.expect(/奖励异常/);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  await answered(game);
  game.waitFor(QUESTION);
  expect(game.textOf(`${QUESTION}/cc_descLabel`)).toContain('【神秘大奖】');
  game.tap(`${QUESTION}/cc_buttonNo`);
  game.run(1);
  const gained = watchPurse(game);
  game.tap(`${WHEEL}/cc_buttonDraw`);
  game.run(2);
  await answered(game);
  expect(gained().diamonds).toBe(10);
});

test('a late server leads to a dialog, and the wheel asks again at once', async () => {
  await serve();
  const game = await enterHub();
  game.openSample(CARD);
  game.run(1);
  game.tap(`${CARD}/cc_buttonOk`);
  game.waitFor(WHEEL);
  game.run(6);
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('网络超时请关闭重试');
  game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
  await openWheel(game);
  expect(game.textOf(`${WHEEL}/cc_labelDrawTime`)).toBe('剩余次数：5');
});

test('the news about winners continue after a pause', async () => {
  const game = await enterHub();
  game.openSample(WHEEL);
  game.run(1);
  game.inside.testing.passTime(100);
  game.run(0.1);
  const lines = game.find(`${WHEEL}/cc_imageRoot`)!.children;
  const window = game.find(`${WHEEL}/cc_spriteMask`)!;
  expect(Math.min(...lines.map(({ y }) => y))).toBeLessThanOrEqual(0);
  expect(Math.max(...lines.map(({ y, height }) => y + height))).toBeGreaterThanOrEqual(window.height);
});

wildTaps(CARD);
wildTaps(WHEEL);
wildTaps(EXCHANGE);
