/** The slipper game: shoes are made for all princesses, and three characters are won with them. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { COLOR_EGGS_QUEST, SHOE_TYPE, type ShoeType } from '../../src/data/constants/features';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { ShoeSuitId } from '../../src/tables/shoes';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { clearRewards, enterHub, followFinger, listOf, tapTwice, watchPurse } from './services';
import { assembleShoe, choosePrincess, FITTING, makeShoe, pick, RESULT, shows } from './slipperPlay';
import { wildTaps } from './wildTaps';

const HALL = 'PanelShoe';
const { WAN_JUN, RUI_QIAO, SHAO_NV_QIONG_QU } = SHOE_TYPE;

/** Enters the hall by the same jump as the buttons of the hub and of the collection. */
function enterHall(game: Game, type: ShoeType) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.SHOE, undefined, {
    bWanJun: type === WAN_JUN,
    bShaoNvQiongQu: type === SHAO_NV_QIONG_QU,
  });
  pressTwice(game, `${HALL}/cc_buttonFind`);
}

test('every princess gets her shoe, and the pieces bring three characters', async () => {
  let game = await enterHub();
  const { mgrGame, mgrShoe } = game.registry;
  const princesses = Object.keys(game.inside.db.get_shoe_suit_db_map());
  game.give(CURRENCY.diamond, 5000);
  /** Princesses who have not tried on a shoe yet come first, as soon as they can be chosen. */
  const waiting = new Set(princesses);
  const nextPrincess = () => {
    const hasCome = (id: ShoeSuitId) =>
      (game.inside.db.get_shoe_suit_db(id)!.unlockNeedCount ?? 0) <= game.registry.mgrShoe.getPlayCount();
    const next = [...waiting].find(hasCome) ?? princesses[0]!;
    waiting.delete(next);
    return next;
  };
  const winPiece = (type: ShoeType, isLast: boolean) => {
    const princess = nextPrincess();
    choosePrincess(game, princess);
    makeShoe(game, princess);
    clearRewards(game);
    const next = `${RESULT}/${isLast ? 'cc_buttonContract' : 'cc_buttonContinue'}`;
    game.waitToTap(next);
    expect(game.registry.mgrShoe.checkPieceUnlock(type)).toBe(isLast);
    if (!isLast) tapTwice(game, next);
  };

  enterHall(game, WAN_JUN);
  for (const piece of [1, 2, 3, 4]) winPiece(WAN_JUN, piece === 4);
  expect([mgrShoe.getPieceCount(), mgrShoe.getPlayCount(), mgrGame.isContractUnlock(11)]).toEqual([4, 4, true]);
  tapTwice(game, `${RESULT}/cc_buttonContract`);
  pressTwice(game, 'PanelDialog/cc_buttonYes');
  followFinger(game);
  for (const panel of [HALL, FITTING, RESULT]) expect(game.panels).not.toContain(panel);
  expect(mgrGame.contractIndex).toBe(11);

  // Half of the next board is won on one day, and half on the next.
  enterHall(game, RUI_QIAO);
  for (let piece = 0; piece < 3; piece++) winPiece(RUI_QIAO, false);
  game = await enterHub(game, DAY);
  expect(game.registry.mgrShoe.getPieceRuiQiaoCount()).toBe(3);
  enterHall(game, RUI_QIAO);
  for (const piece of [4, 5, 6]) winPiece(RUI_QIAO, piece === 6);
  expect(game.registry.mgrGame.isContractUnlock(13)).toBe(true);
  // Both ways out are in the same place.
  tapTwice(game, `${RESULT}/cc_buttonClose`);
  game.run(1);
  expect(game.panels.at(-1)).toBe(HALL);
  tapTwice(game, `${HALL}/cc_buttonClose`);
  game.waitFor('PanelMain', 20);

  enterHall(game, SHAO_NV_QIONG_QU);
  for (const piece of [1, 2, 3, 4, 5, 6]) winPiece(SHAO_NV_QIONG_QU, piece === 6);
  expect(game.registry.mgrGame.isContractUnlock(24)).toBe(true);
  expect([...waiting]).toEqual([]);
});

test('after the last piece of a character the hall shows the next one, whose pieces are won from then on', async () => {
  const game = await enterHub();
  const { mgrShoe } = game.registry;
  for (let piece = 1; piece < 6; piece++) mgrShoe.randomAddPiece(SHAO_NV_QIONG_QU);
  press(game, 'PanelMain/cc_buttonShoe');
  const titles: string[] = [];
  for (const _ of ['last', 'first']) {
    press(game, `${HALL}/cc_buttonFind`);
    titles.push(game.textOf(`${HALL}/cc_labelTitle`));
    choosePrincess(game, '2');
    makeShoe(game, '2');
    expect(clearRewards(game)).toHaveLength(1);
    press(game, `${RESULT}/cc_buttonClose`);
  }
  expect(titles).toEqual(['与少女琼蕖', '与契约婉筠']);
  expect([mgrShoe.checkPieceUnlock(SHAO_NV_QIONG_QU), mgrShoe.getPieceCount()]).toEqual([true, 1]);
});

test('no shoe wins a piece for a character who has come without her pieces', async () => {
  const game = await enterHub();
  const { mgrGame, mgrShoe } = game.registry;
  mgrGame.contractUnlock(24);
  press(game, 'PanelMain/cc_buttonShoe', `${HALL}/cc_buttonFind`);
  expect(game.textOf(`${HALL}/cc_labelTitle`)).toBe('与契约婉筠');
  choosePrincess(game, '2');
  makeShoe(game, '2');
  expect([mgrShoe.getPieceShaoNvQiongQuCount(), mgrShoe.getPieceCount()]).toEqual([0, 1]);
});

test('who has won all characters pays nothing for a try', async () => {
  const game = await enterHub();
  const { mgrShoe, mgrAdv } = game.registry;
  for (const type of Object.values(SHOE_TYPE)) while (mgrShoe.randomAddPiece(type) >= 0);
  const ads = vi.spyOn(mgrAdv, 'dispatchAdv');
  const purse = watchPurse(game);
  press(game, 'PanelMain/cc_buttonShoe', `${HALL}/cc_buttonFind`);
  choosePrincess(game, '2');
  assembleShoe(game, '2');
  game.waitFor(RESULT, 30);
  expect([purse().diamonds, ads.mock.calls.filter(([point]) => point === 'try_shoe')]).toEqual([0, []]);
});

test('a wrong ornament wins nothing, and a paid try is never lost', async () => {
  const game = await enterHub();
  game.inside.db.cop.b_show_adv_cost = 1;
  enterHall(game, WAN_JUN);
  choosePrincess(game, '2');
  makeShoe(game, '2', false);
  tapTwice(game, `${FITTING}/cc_buttonFailConfirm`);
  game.waitToTap(`${RESULT}/cc_buttonContinue`);
  expect(game.registry.mgrShoe.getPieceCount()).toBe(0);
  tapTwice(game, `${RESULT}/cc_buttonContinue`);

  // The player pays with diamonds, once, and leaves before the curtain opens.
  choosePrincess(game, '2');
  assembleShoe(game, '2');
  game.waitToTap(`${FITTING}/cc_buttonTry`);
  const diamonds = game.count(CURRENCY.diamond);
  game.give(CURRENCY.diamond, 200);
  game.run(0.5);
  tapTwice(game, `${FITTING}/cc_buttonTry`);
  game.run(1.2);
  const later = await enterHub(game, 60);
  expect([later.registry.mgrShoe.getPieceCount(), later.count(CURRENCY.diamond)]).toEqual([1, diamonds + 100]);
});

test('a player who leaves while the ad for her try is loading sees how it has ended when she is back', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  channel.answer('/c/openAdv', () => null);
  press(game, 'PanelMain/cc_buttonShoe', `${HALL}/cc_buttonFind`);
  choosePrincess(game, '2');
  assembleShoe(game, '2');
  press(game, `${FITTING}/cc_buttonAdvTry`, `${FITTING}/cc_buttonClose`, `${HALL}/cc_buttonFind`);
  game.waitFor('PanelShoeSelectRole');
  channel.endAd();
  game.run(3);
  // She is just choosing the next princess.
  expect(game.panels).not.toContain(RESULT);
  press(game, 'PanelShoeSelectRole/cc_buttonClose');
  game.waitFor(RESULT);
  expect(clearRewards(game)).toEqual(['少女琼蕖碎片*1']);
  press(game, `${RESULT}/cc_buttonClose`);
  game.run(1);
  expect([game.panels, game.registry.mgrShoe.getPieceShaoNvQiongQuCount()]).toEqual([[HALL], 1]);
});

test('a princess who has come is announced on the next visit, even if the page has closed in between', async () => {
  const game = await enterHub();
  const { mgrShoe, db } = game.registry;
  const tries = Math.min(...Object.values(db.get_shoe_suit_db_map()).flatMap((row) => row.unlockNeedCount || []));
  for (let count = 0; count < tries; count++) mgrShoe.addPlayCount();
  game.run(2);
  const later = await enterHub(game, 60);
  later.registry.mgrPanel.openPanel('PanelShoeSelectRole');
  later.waitFor('PanelShoeUnlockRole');
});

test('an ad shows what belongs to the princess, and leaving can ask for confirmation', async () => {
  const game = await enterHub();
  const tip = `${FITTING}/cc_buttonTips`;
  game.playtest.setParameters({
    b_show_shoe_tip_btn: 1,
    b_headline_strict_ad: 1,
    b_show_adv_cost: 1,
    prompt_dialog_switch: listOf(20, 1),
  });
  game.run(1);
  enterHall(game, RUI_QIAO);
  choosePrincess(game, '2');
  game.waitFor(FITTING);
  const { soleIcon, vampIcon, decorationIcon } = game.inside.db.get_shoe_suit_db('2')!;
  pick(game, soleIcon);
  game.run(2);
  tapTwice(game, tip);
  game.run(0.5);
  // Only the princess's own vamp pulsates.
  const choices = game.find(`${FITTING}/cc_layoutShoe`)!.children;
  expect(choices.filter(({ scaleX }) => scaleX !== 1).map((item) => shows(item, vampIcon))).toEqual([true]);
  pick(game, vampIcon);
  pick(game, decorationIcon);
  game.waitToTap(`${FITTING}/cc_buttonCancel`);
  game.run(0.5);
  for (const name of ['cc_buttonTry', 'cc_buttonAdvTry']) expect(game.find(`${FITTING}/${name}`)).not.toBeNull();
  expect(game.find(tip)).toBeNull();
  game.tap(`${FITTING}/cc_buttonCancel`);
  game.run(1);
  expect(game.panels.at(-1)).toBe(HALL);
  game.tap(`${HALL}/cc_buttonClose`);
  game.waitFor('PanelDialog');
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('确定要退出水晶鞋吗？');
  game.tap('PanelDialog/cc_buttonYes');
  game.waitFor('PanelMain', 20);
  expect(game.panels).not.toContain(HALL);
});

test('an ad opens one egg of the slipper, and leaves the others closed', async () => {
  const game = await enterHub();
  const { mgrColorEggs } = game.registry;
  game.openPanel('PanelShoeColorEggs');
  tapTwice(game, 'PanelShoeColorEggs/cc_buttonUnlockEggs');
  game.run(1);
  const eggs = [COLOR_EGGS_QUEST.HUAI_BIAO, COLOR_EGGS_QUEST.MIAN_JU, COLOR_EGGS_QUEST.YI_KE_FU];
  expect(eggs.map((id) => mgrColorEggs.isOpened(id))).toEqual([true, true, true]);
  tapTwice(game, 'PanelShoeColorEggs/cc_nodeEgg1/cc_buttonAdvGet');
  expect(clearRewards(game).length).toBeGreaterThan(0);
  expect(eggs.map((id) => mgrColorEggs.isFinished(id))).toEqual([false, true, false]);
  expect(game.find('PanelShoeColorEggs/cc_nodeEgg1/cc_buttonAdvGet')).toBeNull();
});

wildTaps(HALL);
wildTaps(FITTING);
