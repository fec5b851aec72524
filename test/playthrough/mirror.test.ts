/** The magic mirror: the player rates dolls, wins a prize for her votes, enters her own outfit and sees it perform. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Image } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { followSigns } from './followSigns';
import { Game } from './Game';
import { skipFirstRun } from './guideSigns';
import { enterMirror, MIRROR, vote } from './mirrorPlay';
import { press } from './presses';
import { handIn, Room } from './Room';
import { beginDailyQuest, clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const BOARD = 'PanelLottery';
/** The first prize of the first board. */
const DRESS = '12007';

function openBoard(game: Game) {
  game.tap(`${MIRROR}/cc_buttonSzzAward`);
  game.waitFor(BOARD);
  game.run(2);
}

test.each([
  { visit: 'first', withGuides: true, voice: 'zlv_75' },
  { visit: 'next', withGuides: false, voice: 'zlv_13' },
])('on the $visit visit only one voice greets the player', async ({ withGuides, voice }) => {
  const game = await Game.newPlayer({ withGuides });
  if (withGuides) skipFirstRun(game);
  game.enterHub();
  game.run(3);
  game.heard.clear();
  game.goTo(JUMP_PANEL.SZZ, MIRROR);
  game.run(3);
  expect([...game.heard].filter((id) => id.startsWith('zlv_'))).toEqual([voice]);
});

test("a vote, a prize, the player's own outfit on the stage, and all of it on the next day", async () => {
  const game = await enterHub();
  const { mgrSzz, mgrPart } = game.registry;
  enterMirror(game);
  expect(game.panels).not.toContain('PanelMain');

  const tickets = game.count(CURRENCY.likeTicket);
  const name = game.textOf(`${MIRROR}/cc_roleName`);
  const isQuestDone = beginDailyQuest(game, '8105');
  vote(game, 3);
  expect(isQuestDone()).toBe(true);
  expect([game.count(CURRENCY.likeTicket), mgrSzz.likeCount]).toEqual([tickets - 1, 12]);
  expect(game.textOf(`${MIRROR}/cc_roleName`)).not.toBe(name);

  const gained = watchPurse(game);
  openBoard(game);
  tapTwice(game, `${BOARD}/cc_buttonLottery`);
  // The player has it at once, though it is shown later.
  expect(game.count(DRESS)).toBe(1);
  game.run(3);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(DRESS), gained(), mgrSzz.awardIndex, mgrSzz.likeCount]).toEqual([
    1,
    { coins: 0, diamonds: 0 },
    1,
    0,
  ]);
  expect(game.textOf(`${BOARD}/cc_labelTip`)).toBe('还需评分12次才能抽取');
  game.tap(`${BOARD}/cc_buttonClose`);
  game.run(1);

  game.tap(`${MIRROR}/cc_buttonJoin`);
  const room = new Room(game);
  room.openList(PART_TYPE.dress);
  room.scrollTo(({ partId }) => partId === DRESS);
  room.tapPart(DRESS);
  // The mirror asks for no style, so there are no stars that could call an outfit poor.
  expect(game.playtest.find('PanelRoom/cc_scoreNode')).toBeNull();
  const worn = mgrPart.partsWear[PART_TYPE.dress];
  handIn(game);
  game.waitFor('PanelSzzShow', 20);
  game.run(1);
  expect(mgrSzz.getMyParts()?.[PART_TYPE.dress]).toBe(DRESS);
  // The doll on the hub still wears her own dress.
  expect(mgrPart.partsWear[PART_TYPE.dress]).toBe(worn);

  game.tap('PanelSzzShow/cc_buttonAnim2');
  press(game, 'PanelJoinSuc/cc_buttonOk');
  game.run(1);
  expect(game.panels).toEqual([MIRROR]);
  game.tap(`${MIRROR}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);

  const nextDay = await enterHub(game, DAY);
  const contest = nextDay.registry.mgrSzz;
  expect([contest.getMyParts()?.[PART_TYPE.dress], contest.awardIndex, nextDay.count(DRESS)]).toEqual([DRESS, 1, 1]);
  enterMirror(nextDay);
  for (let votes = 0; votes < 12; votes++) vote(nextDay, 2);
  // After the last ticket, an ad pays for each vote.
  expect(contest.likeCount).toBe(12);
  openBoard(nextDay);
  nextDay.tap(`${BOARD}/cc_buttonLottery`);
  nextDay.run(3);
  expect(clearRewards(nextDay)).toHaveLength(1);
  expect(contest.awardIndex).toBe(2);

  // A player who collects the suit of this board returns to its page.
  nextDay.registry.mgrCollect.setCollectSuitId('7');
  nextDay.tap(`${BOARD}/cc_buttonClose`);
  nextDay.run(1);
  nextDay.tap(`${MIRROR}/cc_buttonClose`);
  nextDay.waitFor('PanelSuitDetail', 20);
});

test('after the last prize of a board the next board comes, even if the player has its first prize already', async () => {
  const game = await enterHub();
  const { mgrSzz, db } = game.registry;
  const prizes = game.inside.models.mDrop.getAllDropItems(db.game_cnf.szz_lottery_drop_id).map(({ itemId }) => itemId);
  const [last, ...next] = prizes.slice(7, 16);
  for (const itemId of [...prizes.slice(0, 7), next[0]!]) game.give(itemId, 1);
  const icons = (itemIds: readonly string[]) => itemIds.map((itemId) => db.get_item_db(itemId)!.icon).sort();
  const shown = () =>
    game
      .find(`${BOARD}/cc_itemNode`)!
      .children.map((cell) => (cell.getChildByName('icon') as Image).skin)
      .sort();

  enterMirror(game);
  vote(game, 3);
  openBoard(game);
  expect(shown()).toEqual(icons(prizes.slice(0, 8)));
  game.tap(`${BOARD}/cc_buttonLottery`);
  game.run(3);
  clearRewards(game);
  expect([game.count(last!), mgrSzz.awardIndex]).toEqual([1, 9]);
  expect(shown()).toEqual(icons(next));
});

test('the fairy shows the player how to vote, and where the gifts are', async () => {
  const game = await enterHub();
  game.playtest.allowGuides();
  clearRewards(game);
  enterMirror(game);
  followSigns(game, () => game.panels.includes(BOARD));
  game.until(() => !game.panels.includes('PanelGuide'), 20);
  expect([game.panels.at(-1), game.registry.mgrSzz.likeCount]).toEqual([BOARD, 12]);
});

wildTaps(MIRROR);
wildTaps('PanelSzzShow', { moves: 60 });
