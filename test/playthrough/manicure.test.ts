/** Nails: a customer of the shop gets everything for one hand, and the doll wears what a visitor wished for. */
import { expect, test } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { DAY } from '../../src/core/tools/seconds';
import type { ManicureAvatar } from '../../src/features/craft/manicure/hand/ManicureAvatar';
import type { PanelManicureShopSelect } from '../../src/features/craft/manicure/stage/PanelManicureShopSelect';
import { SAVED } from '../../src/hub/saved';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { MPartType } from '../../src/tables/manicure';
import { offerVideos } from './channel';
import { Game } from './Game';
import { BRACELET, doNails, emptyShop, PATTERN, paintVisitor, pickCard, SHOP, STAGE } from './nailPlay';
import { press, pressTwice, tapIn } from './presses';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

test('a customer of the shop gets new nails, pays for them and for new parts, and leaves', async () => {
  const game = await enterHub();
  const { mgrManicure } = game.registry;
  game.goTo(JUMP_PANEL.MANICURE_SHOP, SHOP);
  press(game, `${SHOP}/cc_buttonStage2`);
  const stageId = mgrManicure.getShopStageIds()[1]!;
  const coins = game.count(CURRENCY.coin);
  tapTwice(game, `${SHOP}/cc_buttonStart`);
  doNails(game);

  game.waitToTap(`${SHOP}Result/cc_buttonSure`);
  const { dropId } = game.inside.db.get_manicure_shop_stage_db(stageId)!;
  const pay = game.inside.db.get_drop_db(dropId)!.items[0]!.min;
  // The usual nails, and six things that nobody has worn before; the pet and the cloth are new too.
  const forNewParts = game.count(CURRENCY.coin) - coins - pay;
  expect(forNewParts).toBeGreaterThanOrEqual(6 * 20);
  expect(game.textOf(`${SHOP}Result/cc_labelFinishReward`)).toBe(`完成美甲+${pay}`);
  expect(game.textOf(`${SHOP}Result/cc_labelNewReward`)).toBe(`使用新部件+${forNewParts}`);
  expect(Object.values(mgrManicure.getShopStageIds()).filter((id) => id !== null)).toHaveLength(3);
  // The queen's suit is won here.
  expect(game.registry.mgrSuit.getOnePartBySuitId('45', PART_SOURCE.manicureShop)).not.toBeNull();
  tapTwice(game, `${SHOP}Result/cc_buttonSure`);
  clearRewards(game);
  game.waitFor('PanelCollectOverRole');
  expect(game.count(CURRENCY.coin)).toBe(coins + pay + forNewParts);
  // The part of the suit is offered after the player has answered this.
  game.run(3);
  expect(game.panels).toEqual([SHOP, 'PanelCollectOverRole']);
  game.tap('PanelCollectOverRole/cc_buttonClose');
  game.waitFor('PanelAccompanyPartAdv');
  clearRewards(game);
  game.tap(`${SHOP}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);
  expect(game.panels).not.toContain(SHOP);

  const nextDay = await Game.startToTitle(game, DAY);
  const isUsed = (id: number) => nextDay.registry.mgrManicure.isPartUsed(id);
  expect([2001, 2002, PATTERN, BRACELET].map(isUsed)).toEqual([true, false, true, true]);
});

test('on a slow connection, the first customer puts a hand with nails on the table', async () => {
  const game = await enterHub();
  game.setConnection(() => ({ delay: 0.5 }));
  game.playtest.open(STAGE, { stageId: 1 });
  game.until(() => game.panels.includes(STAGE));
  const hand: ManicureAvatar = Reflect.get(game.view<PanelManicureShopSelect>(STAGE), 'viewAvatar');
  expect(hand.getPart(MPartType.SHAPE, 3).nodes).not.toEqual([]);
});

test('half-done nails are still on the hand on the next visit, until the player leaves them', async () => {
  const open = async (earlier?: Game) => {
    const game = await enterHub(earlier, 60);
    // The first lesson still waits for her.
    if (earlier) game.playtest.allowGuides();
    const [stageId] = Object.values(game.registry.mgrManicure.getShopStageIds());
    game.playtest.open(STAGE, { stageId: stageId! });
    game.waitFor(STAGE);
    game.run(3);
    return game;
  };
  const lookOf = (game: Game) => {
    const panel = game.view<PanelManicureShopSelect>(STAGE);
    return [game.textOf(`${STAGE}/cc_labelTips`), structuredClone(Reflect.get(panel, 'structAvatar').getUsedParts())];
  };
  const game = await open();
  const untouched = lookOf(game);
  pickCard(game, 2);
  press(game, `${STAGE}/cc_buttonNext`);
  game.run(2);
  const begun = lookOf(game);
  expect(begun).not.toEqual(untouched);

  const later = await open(game);
  expect(lookOf(later)).toEqual(begun);
  expect(later.registry.mgrGuide.getCurGuideId()).toBeNull();
  press(later, `${STAGE}/cc_buttonClose`, 'PanelDialog/cc_buttonYes');
  const afresh = await open(later);
  expect(lookOf(afresh)).toEqual(untouched);
  expect(afresh.registry.mgrGuide.getCurGuideId()).toBe('ENTER_MANICURE_SHOP_SELECT');
});

test('the last part of a suit gives its diamonds, once', async () => {
  const game = await enterHub();
  const detail = `${SHOP}SuitDetail`;
  game.give(CURRENCY.coin, 1000);
  game.openPanel(`${SHOP}Suit`);
  game.run(1);
  tapIn(game, `${SHOP}Suit/cc_scrollView`, { x: 120, y: 100 });
  game.waitFor(detail);
  game.run(1);
  // Of six parts only the third one can be bought.
  expect(game.textOf(`${detail}/cc_barValue`)).toBe('83%');
  game.tap(`${detail}/cc_buttonAward`);
  expect(clearRewards(game)).toEqual(['集齐套装后再来领取吧~']);
  const diamonds = game.count(CURRENCY.diamond);

  tapIn(game, `${detail}/cc_scrollView`, { x: 2.5 * 134, y: 70 });
  press(game, 'PanelManicureItemBuyDialog/cc_buttonYes', 'PanelManicureItemGet/cc_buttonYes');
  game.run(1);
  expect(game.textOf(`${detail}/cc_barValue`)).toBe('100%');
  tapTwice(game, `${detail}/cc_buttonAward`);
  clearRewards(game);
  expect(game.count(CURRENCY.diamond)).toBe(diamonds + 10);

  const nextDay = await enterHub(game, DAY);
  nextDay.openPanel(detail, { suitId: '1001' });
  nextDay.run(1);
  expect(nextDay.find(`${detail}/cc_buttonAward`)).toBeNull();
});

test('ads give a part of the suit in the lottery, and bring the chosen customer', async () => {
  const game = await enterHub();
  const { mgrAlert, mgrManicure } = game.registry;
  const before = mgrManicure.getShopSuitProgress('1009').curValue;
  mgrAlert.openPanelLoading(`${SHOP}Lottery`);
  pressTwice(game, `${SHOP}Lottery/cc_buttonLottery`);
  press(game, 'PanelManicureItemGet/cc_buttonYes');
  game.run(1);
  expect(mgrManicure.getShopSuitProgress('1009').curValue).toBe(before + 1);
  expect(game.panels).not.toContain(`${SHOP}Lottery`);

  game.openPanel(`${SHOP}Book`);
  game.run(1);
  // One of the first four is not here. Their cards are in rows of two.
  const waiting: readonly (number | null)[] = Object.values(mgrManicure.getShopStageIds());
  const absent = [1, 2, 3, 4].find((id) => !waiting.includes(id))!;
  const card = { x: 246 * ((absent - 1) % 2), y: 248 * Math.floor((absent - 1) / 2) };
  tapIn(game, `${SHOP}Book/cc_scrollView`, { x: card.x + 123, y: card.y + 186 });
  game.run(5);
  expect(Object.values(mgrManicure.getShopStageIds())).toContain(absent);
});

test('nobody speaks in an empty shop', async () => {
  const game = await enterHub();
  emptyShop(game);
  game.openPanel(SHOP);
  game.run(3);
  expect(game.find(`${SHOP}/cc_spriteBubble`)).toBeNull();
  game.registry.mgrManicure.addShopStage(1);
  expect(game.find(`${SHOP}/cc_spriteBubble`)).not.toBeNull();
});

test("a visitor's wish is painted with the finger, and the doll still wears it on the next day", async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  game.goTo(JUMP_PANEL.MANICURE_PREVIEW, 'PanelManicurePreview');
  pressTwice(game, 'PanelManicurePreview/cc_buttonStart');
  paintVisitor(game);
  tapTwice(game, 'PanelManicure/cc_buttonOk');
  press(game, 'PanelManicureResult/cc_buttonSure');
  game.run(2);
  const look = mgrGame.getUsedManicureStageData();
  expect(look?.partIds).toHaveLength(3);
  press(game, ['PanelManicurePreview/cc_buttonOk', 'PanelManicurePreview/cc_buttonGiveUp']);
  game.waitFor('PanelMain', 20);
  expect(game.panels).not.toContain('PanelManicurePreview');

  // An update has drawn them anew, and the record still names the old pictures.
  mgrGame.setUsedManicureStageData({ ...look!, modelMaps: {} });
  game.run(2);
  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrGame.getUsedManicureStageData()).toEqual(look);
  expect(nextDay.isLoaded(Object.values(look!.modelMaps)[0]!)).toBe(true);
});

test('another visitor comes at once if the player need not watch the ad for her', async () => {
  const game = await enterHub();
  const { mgrAdv } = game.registry;
  offerVideos(game);
  mgrAdv.addFreeWishes('change_manicure_stage', 1);
  game.openSample('PanelManicurePreview');
  const visitor = () => game.inside.FileRecord.getData(SAVED.MANICURE_STAGE_DATA)?.id;
  const first = visitor();
  press(game, 'PanelManicurePreview/cc_buttonAdvChange');
  game.run(3);
  expect([visitor() === first, mgrAdv.freeWishes('change_manicure_stage')]).toEqual([false, 0]);
  game.waitToTap('PanelManicurePreview/cc_buttonStart', 20);
});

test('the ad after a visit gives a chip of the book, whatever the player collects, until none is missing', async () => {
  const game = await enterHub();
  const visit = 'PanelManicurePreview';
  const finishVisit = () => {
    game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.MANICURE_PREVIEW);
    game.waitToTap(`${visit}/cc_buttonStart`);
    game.inside._G.sendMsg('MANICURE_STAGE_FINISH');
    game.run(1);
  };
  finishVisit();
  tapTwice(game, `${visit}/cc_buttonAd`);
  expect(clearRewards(game)).toHaveLength(1);
  game.waitFor('PanelMain', 20);
  expect([game.count('alzs_chip'), game.panels]).toEqual([1, ['PanelMain']]);

  game.setCount('alzs_chip', 4);
  finishVisit();
  expect(game.find(`${visit}/cc_buttonAd`)).toBeNull();
  game.tap(`${visit}/cc_buttonOk`);
  game.waitFor('PanelMain', 20);
});

wildTaps(SHOP);
wildTaps(`${SHOP}Suit`);
wildTaps(STAGE);
wildTaps('PanelManicure');
wildTaps('PanelManicurePreview');
