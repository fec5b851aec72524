/** After a game, the jigsaw board of a character or a pet, with one more piece for diamonds or an ad. */
import { expect, test } from 'vitest';
import { HOUR } from '../../src/core/tools/seconds';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { clearRewards, enterHub, followFinger, listOf, tapThrough, tapTwice, waitForFinger } from './services';
import { wildTaps } from './wildTaps';

const ROLE = 'PanelCollectOverRole';
const PET = 'PanelCollectOverPet';
const PRICE = 150;

function open(game: Game, roleIdx: number, more: object = {}) {
  game.openPanel(ROLE, { roleIdx, ...more });
  game.run(1);
}
/** How many pieces are on the board. */
function pieces(game: Game, panel = ROLE) {
  const ground = game.find(`${panel}/spriteFragment`)!;
  return ground.children.filter(({ visible }) => visible).length;
}
const isShown = (game: Game, ...nodes: readonly string[]) =>
  nodes.map((node) => game.find(`${ROLE}/cc_${node}`) !== null);

test('the board shows the pieces, and some of them are free', async () => {
  const game = await enterHub();
  const { mgrGame, mgrRoleTest } = game.registry;
  const look = (roleIdx: number) => {
    open(game, roleIdx);
    const seen = [pieces(game), ...isShown(game, 'buttonBuyUnlock', 'spriteAdvUnlock', 'buttonToUnlock')];
    game.tap(`${ROLE}/cc_buttonClose`);
    game.run(1);
    return seen;
  };
  // The first lock of this character opens by itself.
  expect(look(17)).toEqual([1, true, true, false]);
  game.setCount('dairong_chip', 2);
  expect(look(15)).toEqual([2, false, false, false]);
  game.setCount('dairong_chip', 3);
  expect(look(15)).toEqual([3, true, true, false]);
  mgrRoleTest.addRoleTestedCount(12);
  expect(look(12)).toEqual([1, true, true, false]);
  game.setCount('yikefu_chip', 6);
  expect([mgrGame.isContractUnlock(20), look(20)]).toEqual([true, [6, false, false, true]]);
  // Nobody pays for chips of a character who is already there.
  mgrGame.contractUnlock(28);
  expect(look(28)).toEqual([0, false, false, true]);
});

test('the dialog that leads to the pieces of a character knows whether the board has a price', async () => {
  const game = await enterHub();
  const isTold = (roleIdx: number) => {
    game.openPanel('PanelCollectRoleGet', { roleIdx });
    game.run(1);
    const note = game.textOf('PanelCollectRoleGet/cc_labelNote');
    game.tap('PanelCollectRoleGet/cc_buttonClose');
    game.run(1);
    return note !== '';
  };
  const isPriced = (roleIdx: number) => {
    open(game, roleIdx);
    const [price] = isShown(game, 'buttonBuyUnlock');
    game.tap(`${ROLE}/cc_buttonClose`);
    game.run(1);
    return price;
  };
  for (const roleIdx of [1, 3, 10, 12, 15, 20, 21, 22, 23, 25, 26, 37]) {
    const { chips: count, addChip } = game.inside.allInChips()[roleIdx]!;
    for (const held of [0, 1, 3]) {
      while (count()[0] < held) addChip(false);
      expect([roleIdx, held, isTold(roleIdx)]).toEqual([roleIdx, held, isPriced(roleIdx)]);
    }
  }
});

test('a player who pays for a piece gets it at once, with its gift, and pays once for each', async () => {
  const game = await enterHub();
  game.setCount('ltwj_chip', 2);
  game.setCount(CURRENCY.diamond, PRICE + 10);
  const calls: unknown[] = [];
  open(game, 28, { fOnClick1: (got?: boolean) => calls.push(got) });
  tapTwice(game, `${ROLE}/cc_buttonBuyUnlock`);
  expect([game.count('ltwj_chip'), game.count('21068'), game.count(CURRENCY.diamond)]).toEqual([3, 1, 10]);
  expect(calls).toEqual([]);
  game.run(2);

  const later = await enterHub(game, HOUR);
  expect([later.count('ltwj_chip'), later.count('21068')]).toEqual([3, 1]);
  later.setCount(CURRENCY.diamond, PRICE);
  open(later, 28, { fOnClick1: (got?: boolean) => calls.push(got) });
  later.tap(`${ROLE}/cc_buttonBuyUnlock`);
  expect(clearRewards(later)).toHaveLength(2);
  expect([calls, later.panels.includes(ROLE), later.count('ltwj_chip')]).toEqual([[true], false, 4]);
});

test('the dialog reports the last piece before its opener continues', async () => {
  const game = await enterHub();
  const { mgrGame } = game.registry;
  game.setCount('ruanxiao_key', 4);
  game.setCount(CURRENCY.diamond, PRICE);
  const calls: unknown[] = [];
  const fOnClick1 = (got?: boolean) => {
    calls.push(got);
    mgrGame.tryEnterMain();
  };
  open(game, 17, { fOnClick1 });
  game.tap(`${ROLE}/cc_buttonBuyUnlock`);
  clearRewards(game);
  expect([calls, game.panels.at(-1)]).toEqual([[], ROLE]);
  expect(game.textOf(`${ROLE}/cc_labelDesc`)).toContain('碎片已集齐');
  tapTwice(game, `${ROLE}/cc_buttonOk`);
  game.run(1);
  expect([calls, game.panels]).toEqual([[true], ['PanelMain']]);
});

test('the last piece leads to the contract', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrGame } = game.registry;
  game.setCount('gongzhukecen_chip', 5);
  game.setCount(CURRENCY.diamond, PRICE);
  mgrCollect.setCollectRoleIdx(26);
  open(game, 26);
  game.tap(`${ROLE}/cc_buttonBuyUnlock`);
  expect(mgrGame.isContractUnlock(26)).toBe(true);
  clearRewards(game);
  expect([pieces(game), ...isShown(game, 'buttonToUnlock', 'layoutUnlock')]).toEqual([6, true, false]);
  game.tap(`${ROLE}/cc_buttonToUnlock`);
  followFinger(game);
  expect([mgrGame.contractIndex, game.panels[0], game.panels.includes(ROLE)]).toEqual([26, 'PanelMain', false]);
});

test('the cat does not cover the character who is coming, but waits on the hub', async () => {
  const game = await enterHub();
  game.setCount('gongzhukecen_chip', 6);
  open(game, 26);
  game.playtest.setParameters({ cat_ratios: listOf(47, 100) });
  game.inside.PanelDialogCat.tryOpenPanel(1);
  game.tap(`${ROLE}/cc_buttonToUnlock`);
  waitForFinger(game);
  expect(game.panels).toEqual([ROLE]);
  tapThrough(game);
  game.until(() => game.panels.includes('PanelDialogCat'), 20);
});

test('the butterfly comes with its fourth piece', async () => {
  const game = await enterHub();
  const { mgrPet } = game.registry;
  game.setCount('pet_twd_chip', 3);
  game.setCount(CURRENCY.diamond, PRICE);
  game.openPanel(PET, { petId: 5 });
  game.run(1);
  game.tap(`${PET}/cc_buttonBuyUnlock`);
  clearRewards(game);
  expect([pieces(game, PET), mgrPet.isPetAdUnlocked('twd')]).toEqual([4, true]);
  game.tap(`${PET}/cc_buttonToUnlock`);
  game.until(() => !game.panels.includes(PET), 60);
  game.run(2);
  expect([game.panels[0], mgrPet.isShow('twd')]).toEqual(['PanelMain', true]);
});

for (const panel of [ROLE, PET] as const) wildTaps(panel);
