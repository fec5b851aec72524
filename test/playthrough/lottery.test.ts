/** The part lottery: whole suits for ads, and the board of eight prizes. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { handInTestChannel } from '../../src/sdk/testing';
import type { SimpleRichText } from '../../src/ui/widgets/SimpleRichText';
import type { Game } from './Game';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const OFFER = 'PanelPartLotteryProgress';
const VIDEO_OFFER = 'PanelPartLotteryProgress1';
const BOARD = 'PanelPartLottery';
const AD = `${OFFER}/cc_buttonAd`;
const PROGRESS = `${OFFER}/cc_labelProgress`;

const inDrop = (game: Game, dropId: string) => game.registry.db.get_drop_db(dropId)!.items.map(({ id }) => id);
const owned = (game: Game, itemIds: string[]) => itemIds.filter((itemId) => game.count(itemId) > 0).length;

/** Without a part the lottery chooses one of its suits; with one, the part decides. */
function openOffer(game: Game, partId: string) {
  game.registry.mgrPartLottery.openPanelPartLotteryProgress(partId);
  game.waitFor(OFFER);
}

test('the room offers a suit, four ads over two days give all of it, and nothing is lost on the way', async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonFree');
  game.waitFor(OFFER, 30);
  game.tap(`${OFFER}/cc_buttonClose`);
  game.run(1);

  const [coins, ...parts] = inDrop(game, '50').reverse();
  openOffer(game, '14037');
  expect([game.textOf(`${OFFER}/cc_labelSuitName`), game.textOf(PROGRESS)]).toEqual(['秋萱套装', '0/4']);
  const cards = game.find(`${OFFER}/cc_partList`)!.children.filter(({ visible }) => visible);
  expect(cards.map((card) => card.getChildByName('icon')?.texture?.url)).toEqual(
    cards.map(() => expect.stringMatching(/^res\/icon\//)),
  );
  tapTwice(game, AD);
  game.run(1);
  tapTwice(game, AD);
  game.run(1);
  expect([game.textOf(PROGRESS), owned(game, parts)]).toEqual(['2/4', 0]);

  const nextDay = await enterHub(game, DAY);
  openOffer(nextDay, '14037');
  expect(nextDay.textOf(PROGRESS)).toBe('2/4');
  nextDay.tap(AD);
  nextDay.run(1);
  const before = nextDay.count(coins!);
  nextDay.tap(AD);
  nextDay.waitFor('PanelItemGet');
  expect([nextDay.panels.includes(OFFER), owned(nextDay, parts)]).toEqual([false, parts.length]);

  // The player closes the game while the first of eight rewards is shown.
  nextDay.run(2);
  const later = await enterHub(nextDay, 60);
  expect([owned(later, parts), later.count(coins!) > before]).toEqual([parts.length, true]);
  later.registry.mgrPartLottery.openPanelPartLotteryProgress('14037');
  later.run(2);
  expect(later.panels).toEqual(['PanelMain']);
});

test('four ads give a suit, even if the player watches only one each time', async () => {
  const game = await enterHub();
  for (const seen of ['0/4', '1/4', '2/4', '3/4']) {
    game.registry.mgrPartLottery.openPanelPartLotteryProgress();
    game.waitFor(OFFER);
    game.run(1);
    expect(game.textOf(PROGRESS)).toBe(seen);
    game.tap(AD);
    game.run(1);
    if (game.panels.includes(OFFER)) game.tap(`${OFFER}/cc_buttonClose`);
    game.run(1);
  }
  expect(clearRewards(game).length).toBeGreaterThan(1);
});

test('an ad that fails does not count; one that is watched does, even if the page has closed', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  openOffer(game, '17039');
  channel.answer('/c/openAdv', () => ({ code: 0 }));
  game.tap(AD);
  game.run(1);
  expect(game.textOf(PROGRESS)).toBe('0/4');

  channel.answer('/c/openAdv', () => null);
  game.tap(AD);
  game.run(1);
  game.tap(`${OFFER}/cc_buttonClose`);
  game.run(1);
  channel.endAd();
  channel.endAd();
  game.run(1);
  openOffer(game, '17039');
  expect(game.textOf(PROGRESS)).toBe('1/4');
});

test('in video mode each ad gives some parts', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_video_mode: 1 });
  const sets = Object.values(game.registry.db.get_lottery_part_db_map());
  for (const { partIds, suitName } of sets) {
    game.registry.mgrPartLottery.openPanelPartLotteryProgress();
    game.waitFor(VIDEO_OFFER);
    expect(game.textOf(`${VIDEO_OFFER}/cc_labelSuitName`)).toBe(suitName);
    tapTwice(game, `${VIDEO_OFFER}/cc_buttonAd`);
    expect(clearRewards(game)).toHaveLength(partIds.length);
    expect(partIds.map((partId) => game.count(`${partId}`))).toEqual(partIds.map(() => 1));
  }
});

test.each([
  { hint: '需要', isTicked: true, playsAd: true },
  { hint: '需要', isTicked: false, playsAd: false },
  { hint: '不需要', isTicked: true, playsAd: false },
  { hint: '不需要', isTicked: false, playsAd: true },
])('if the hint says "$hint" and the tick is $isTicked, OK plays the ad: $playsAd', async (each) => {
  const game = await enterHub();
  const parameters = { b_adv_reward_confirm: 1, b_confirm_model_show: '1;1', b_show_adv_btn_to_banner: '0' };
  game.playtest.setParameters({ ...parameters, confirm_time_cds: 0 });
  do {
    game.playtest.close(OFFER);
    game.run(1);
    openOffer(game, '14037');
  } while (game.textOf(`${OFFER}/cc_labelRewardHint`) !== `${each.hint}视频奖励`);
  expect([game.find(`${OFFER}/cc_buttonClose`), game.find(`${OFFER}/cc_buttonClose2`)]).toEqual([null, null]);
  const isTicked = () => game.find(`${OFFER}/cc_spriteRewardConfirm`) !== null;
  if (isTicked() !== each.isTicked) game.tap(`${OFFER}/cc_buttonRewardBox`);
  game.run(0.3);
  expect(isTicked()).toBe(each.isTicked);
  game.tap(`${OFFER}/cc_buttonSure`);
  game.run(1);
  expect([game.panels.includes(OFFER), game.registry.mgrPartLottery.getSuitAdProgress(0)]).toEqual(
    each.playsAd ? [true, 1] : [false, 0],
  );
});

test('the daily draw gives one new part and is over, even if the player is interrupted', async () => {
  const game = await enterHub();
  const setDailyAwarded = vi.spyOn(game.registry.mgrDailyQuest, 'setDailyAwarded');
  const parts = ['51', '53'].flatMap((dropId) => inDrop(game, dropId));
  for (const isCalledAway of [false, true]) {
    const before = owned(game, parts);
    game.openPanel(BOARD, { bDailyQuest: true });
    expect(game.find(`${BOARD}/cc_buttonAdvLottery`)).toBeNull();
    tapTwice(game, `${BOARD}/cc_buttonLottery`);
    game.tap(`${BOARD}/cc_buttonClose`);
    game.run(0.5);
    // The player has the part at once; it is shown when the lights stop.
    expect([game.panels.includes(BOARD), owned(game, parts)]).toEqual([true, before + 1]);
    if (isCalledAway) game.playtest.close(BOARD);
    game.run(2);
    expect(clearRewards(game)).toHaveLength(1);
    expect([game.panels.at(-1), owned(game, parts)]).toEqual(['PanelMain', before + 1]);
  }
  expect(setDailyAwarded).toHaveBeenCalledTimes(2);
});

test('the list of the daily quests names everyone whose clothes are in its gift', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  game.openPanel('PanelQuest');
  const { text } = game.find('PanelQuest/cc_spriteLabelParent')!.children[0] as SimpleRichText;
  const dolls = Object.values(db.get_role_contract_db_map());
  for (const partId of db.game_cnf.daily_quest_lottery_drop_id.flatMap((dropId) => inDrop(game, dropId))) {
    const owners = dolls.filter(({ defaultParts }) => defaultParts.includes(partId)).map(({ name }) => name);
    expect(
      owners.some((name) => text.includes(name)),
      `${partId}, which belongs to ${owners}`,
    ).toBe(true);
  }
});

test('with ads the player empties the board, which then closes', async () => {
  const game = await enterHub();
  const parts = ['50', '52'].flatMap((dropId) => inDrop(game, dropId));
  const missing = parts.slice(-3);
  for (const partId of parts) if (!missing.includes(partId)) game.give(partId, 1);
  game.openPanel(BOARD);
  for (const _ of missing) {
    tapTwice(game, `${BOARD}/cc_buttonAdvLottery`);
    game.run(2.5);
    expect(clearRewards(game)).toHaveLength(1);
  }
  game.run(1);
  expect([owned(game, missing), game.panels]).toEqual([3, ['PanelMain']]);
  game.registry.mgrAlert.openPanelLoading(BOARD);
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
});

wildTaps(OFFER);
wildTaps(VIDEO_OFFER);
wildTaps(BOARD);
