/** The leaderboards, and the visit to a champion. Nothing gives a reward here. */
import { expect, test } from 'vitest';
import type { PanelSuitDetail } from '../../src/avatar/suits/detail/PanelSuitDetail';
import { DAY } from '../../src/core/tools/seconds';
import type { PanelRankHuDong } from '../../src/hub/ranks/champion/PanelRankHuDong';
import type { Label, Sprite } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press } from './presses';
import { declineLottery, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const RANKS = 'PanelRank';
const CHAMPION = 'PanelRankHuDong';

function openRanks(game: Game) {
  game.goTo(JUMP_PANEL.RANK, RANKS);
  game.run(1.5);
}
const textIn = (row: Sprite, name: string) => (row.getChildByName(name) as Label).text;
const rows = (game: Game) => entriesOf(game, `${RANKS}/cc_scroll`);
const ownRow = (game: Game) => rows(game).find((row) => row.getChildByName('own')!.visible);
const namesOf = (game: Game) => rows(game).map((row) => textIn(row, 'name'));
const champions = (game: Game) => [1, 2, 3].map((place) => textIn(game.find(`${RANKS}/cc_rank${place}`)!, 'name'));

test('the player is on each board, which is the same on the next day until she gets better', async () => {
  const game = await enterHub();
  openRanks(game);
  const { playerName } = game.registry.mgrRank;
  for (const tab of ['cc_toggle0', 'cc_toggle2', 'cc_toggle1']) {
    game.tap(`${RANKS}/${tab}`);
    game.run(2);
    expect(textIn(ownRow(game)!, 'name')).toBe(playerName);
    expect(game.textOf(`${RANKS}/cc_myRankItem/name`)).toBe(`我的排名：第${textIn(ownRow(game)!, 'rank')}名`);
  }
  const board = namesOf(game);
  const podium = champions(game);
  game.tap(`${RANKS}/cc_btnClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);

  const nextDay = await enterHub(game, DAY);
  openRanks(nextDay);
  nextDay.tap(`${RANKS}/cc_toggle1`);
  nextDay.run(2);
  expect([namesOf(nextDay), champions(nextDay)]).toEqual([board, podium]);

  nextDay.tap(`${RANKS}/cc_btnClose`);
  nextDay.registry.mgrRank.commit(7, 1);
  nextDay.run(2);
  const later = await enterHub(nextDay, 60);
  openRanks(later);
  later.tap(`${RANKS}/cc_toggle1`);
  later.run(2);
  expect([textIn(ownRow(later)!, 'desc'), champions(later)]).toEqual(['7', podium]);
});

test('a tap on a player shows what she wears, and she still wears it on the next day', async () => {
  const game = await enterHub();
  openRanks(game);
  const outfitOf = (player: Game) => {
    player.tap(`${RANKS}/cc_rank2/head`);
    player.waitFor('PanelSuitDetail');
    declineLottery(player);
    const panel = player.view<PanelSuitDetail>('PanelSuitDetail');
    return panel.context?.suitIdOrParts;
  };
  const outfit = outfitOf(game);
  expect(outfit).toContainEqual(expect.stringMatching(/^12/));
  expect(game.panels).toEqual(['PanelMain', 'PanelSuitDetail']);
  game.run(2);
  const nextDay = await enterHub(game, DAY);
  openRanks(nextDay);
  expect(outfitOf(nextDay)).toEqual(outfit);
});

test('the player visits the champion, looks at her outfit, and sends a phrase that flies past', async () => {
  const game = await enterHub();
  openRanks(game);
  game.tap(`${RANKS}/cc_buttonHuDong`);
  press(game, `${CHAMPION}/cc_buttonSee`);
  game.run(1);
  game.tap(game.find(`${CHAMPION}/cc_reuseScrollParts`)!.children[0]!.children[0]!);
  press(game, 'PanelPartInfo/cc_buttonClose');
  game.run(1);

  game.tap(`${CHAMPION}/cc_buttonInput`);
  game.run(1);
  expect(game.find(`${CHAMPION}/cc_partList`)).toBeNull();
  const phrase = game.find(`${CHAMPION}/cc_reuseScrollInput`)!.children[0]!.children[2]!;
  tapTwice(game, phrase);
  game.run(1);
  const comments = game.find(`${CHAMPION}/cc_topNode`)!.children.at(-1)!.children;
  const mine = comments.filter(({ children: [ribbon] }) => ribbon!.visible);
  expect(mine.map(({ children }) => (children.at(-1) as Label).text)).toEqual([
    game.registry.db.game_cnf.bullet_chat_texts[2],
  ]);
  game.tap(`${CHAMPION}/cc_btnClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain', RANKS]);
});

test('two fingers bring the champion closer, but not beyond the edge of the stage', async () => {
  const game = await enterHub();
  game.openSample(CHAMPION);
  game.run(2);
  const { pointer } = game.inside.testing;
  const champion = game.view<PanelRankHuDong>(CHAMPION);
  const distance = () => champion.camera.transform.localPosition.z;
  const pinch = (from: number, to: number) => {
    pointer('down', 288 - from / 2, 500, 1);
    pointer('down', 288 + from / 2, 500, 2);
    for (let share = 0; share <= 1; share += 0.1) {
      pointer('move', 288 + (from + (to - from) * share) / 2, 500, 2);
      game.run(0);
    }
    pointer('up', 288, 500, 1);
    pointer('up', 288, 500, 2);
    game.run(0);
  };
  const before = distance();
  pinch(100, 100);
  expect(distance()).toBe(before);
  pinch(60, 260);
  expect(distance()).toBeLessThan(before);
  for (let turn = 0; turn < 12; turn++) pinch(60, 520);
  expect(distance()).toBeCloseTo(before / 2);
  for (let turn = 0; turn < 24; turn++) pinch(520, 60);
  expect(distance()).toBeCloseTo(before * 2);
});

test('three gifts a day, each a minute after the one before', async () => {
  const game = await enterHub();
  const { mgrRankHuDong } = game.registry;
  game.openSample(CHAMPION);
  const isInvited = () => game.find(`${CHAMPION}/cc_giftTip2`) !== null;
  for (let gift = 0; gift < 3; gift++) {
    expect(isInvited()).toBe(false);
    game.run(61);
    expect(isInvited()).toBe(true);
    mgrRankHuDong.giftFinish();
    game.run(1);
  }
  game.run(61);
  expect([isInvited(), mgrRankHuDong.giftCount]).toEqual([false, 0]);
  const sameDay = await enterHub(game, 60);
  expect(sameDay.registry.mgrRankHuDong.giftCount).toBe(0);
  const nextDay = await enterHub(sameDay, DAY);
  expect(nextDay.registry.mgrRankHuDong.giftCount).toBe(3);
});

test('after two months, the invented players of a ranking still differ', async () => {
  const game = await enterHub();
  const { mgrRoleHouseStage, mgrSkating } = game.registry;
  for (let day = 0; day < 60; day++) {
    mgrSkating.beginDay();
    mgrRoleHouseStage.beginDay();
  }
  const times = mgrSkating.getStageRandDatas(1)!.map(({ time }) => time);
  const titles = mgrRoleHouseStage.getRankDatas(1, 50).map(({ titleCount }) => titleCount);
  // All skaters arrive within the few seconds before the clock ends the run.
  expect(new Set(times).size).toBeGreaterThan(2);
  expect(new Set(titles).size).toBeGreaterThan(5);
});

wildTaps(RANKS);
wildTaps(CHAMPION);
