/**
 * A developer presses every button of the console in one new game, and every row of its lists, and gets home each time.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Sprite } from '../../src/platform';
import { enterHub } from './services';
import { Child } from './wildTaps';

/** A few frames per second are enough to see what happens. */
const FRAME_MS = 50;
/** The console scrolls before it shows anything lower. */
const MARGIN = 24;
/** These change the game permanently, so they come last. */
const LAST = ['编shader', '删除存档', '加快一天', '遍历变体'];

/** This button logs as an error that it no longer does anything. */
const DEAD = '释放prefab';

async function startInHub() {
  const game = await enterHub();
  game.frameMs = FRAME_MS;
  Object.assign(game.inside._G, { H5_TEST: true });
  return game;
}
let game = await startInHub();
/** One game is used for all buttons, as long as the player gets home. */
let isAtHome = true;
beforeEach(async () => {
  if (!isAtHome) game = await startInHub();
  isAtHome = false;
});

const { systemEntries, moduleEntries, featureEntries, oldFeatures, films, cardEntries, showEntries } = game.inside;

const LISTS: Readonly<Record<string, typeof films>> = {
  老系统: oldFeatures,
  Timeline动画: films,
  卡牌对战: cardEntries,
  时尚走秀: showEntries,
};
const buttons = [...systemEntries, ...moduleEntries, ...featureEntries].map(({ caption }) => caption);
const ways = buttons
  .filter((caption) => !LAST.includes(caption))
  .flatMap((button) => (LISTS[button] ?? [{ caption: '' }]).map(({ caption }) => [button, caption] as const));

function press(path: string) {
  const { height } = game.stage;
  const isBelow = (node: Sprite) => node.localToGlobal({ x: 0, y: node.height }).y > height - MARGIN;
  if (isBelow(game.find(path)!)) game.swipe({ x: 288, y: 900 }, { x: 288, y: 500 });
  game.waitToTap(path);
  game.tap(path);
  game.run(0.2);
}
const rowsOfList = () =>
  game.targets.flatMap(({ path, node: { name } }) =>
    path.startsWith('DebugList/') && !/^(|X|确定)$/.test(name) ? name : [],
  );

/**
 * Presses a button, chooses the row, and then the first or last one of each further list. Returns whether there was
 * one.
 */
function open(button: string, row = '', place: 0 | -1 = 0): boolean {
  if (!game.playtest.isOpen('DebugMain')) game.playtest.open('DebugMain');
  game.run(0.2);
  press(`DebugMain/${button}`);
  let next = row;
  let hasChoice = false;
  while (game.playtest.isOpen('DebugList')) {
    hasChoice ||= !next;
    press(`DebugList/${next || rowsOfList().at(place)}`);
    if (game.find('DebugList/确定')) press('DebugList/确定');
    next = '';
  }
  return hasChoice;
}
function goHome() {
  game.until(() => game.playtest.isQuiet(), 60);
  game.run(1);
  new Child(game, Math.random).goHome();
}

test('the console has all of its buttons', () => {
  expect(buttons).toHaveLength(84);
  expect(Object.values(LISTS).map((rows) => rows.length)).toEqual([60, 47, 16, 2]);
});

/** The player does not go home, so the next test gets a new game. */
test('the buttons give what they promise', () => {
  const { mgrCard, mgrGame, mgrRoleHouseStage } = game.registry;
  const counts = () => ({
    energy: mgrRoleHouseStage.energyCount,
    trades: mgrCard.dealCount,
    guesses: mgrGame.dollClothesChooseCount,
    card: mgrCard.getCardNum(57),
    chips: game.count('ltwj_chip'),
  });
  const before = counts();
  for (const button of ['仙子侦探探险体力+100', '卡牌交换次数+100', '定制娃娃次数增加2次', '增加40张伊珂芙卡']) {
    open(button);
  }
  for (let use = 0; use < 2; use++) {
    open('Timeline动画', '桐眸柯岑');
    goHome();
  }
  const { energy, trades, guesses, chips } = before;
  const card = mgrCard.getCardInfo(57)!.superEvolutionNum;
  expect(counts()).toEqual({
    energy: energy + 100,
    trades: trades + 100,
    guesses: guesses + 2,
    card,
    chips: chips + 12,
  });

  const [later, ...others] = Object.values(game.inside.db.get_card_db_map());
  Object.assign(later!, { versionIdx: 3 });
  Object.assign(game.inside.db.cop, { b_version_open: [1, 2] });
  open('卡牌对战', '清除卡牌存档');
  open('卡牌对战', '获取所有卡牌1张');
  expect(mgrCard.getAllHadCard()).toEqual(others.map(({ id }) => id));
});

test.each(ways)('%s %s', (button, row) => {
  if (button === DEAD) game.errors.expect(/这段调试代码已失效/);
  const hasChoice = open(button, row);
  goHome();
  if (hasChoice) {
    open(button, row, -1);
    goHome();
  }
  isAtHome = true;
});

test.each(LAST)('%s changes the game permanently', (button) => {
  open(button);
  game.run(5);
});
