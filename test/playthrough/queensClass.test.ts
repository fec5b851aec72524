/** The queen's class, and the dialogs in which the characters from school are won. */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { ROLE_SYSTEM_TYPE } from '../../src/data/constants/collectIds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, followFinger, tapFinger, tapTwice, waitForFinger } from './services';
import { wildTaps } from './wildTaps';

const CLASS = 'PanelClassQueenMain';
const KECEN = 14;
const QIUXUAN = 10;

test('the story tells everything so that a child can read it, and then shows the buttons', async () => {
  // On a low screen, the words of the girl who flies are the closest to the buttons.
  const game = await enterHub(undefined, 0, { screen: [576, 1024] });
  const talk = vi.spyOn(game.registry.mgrSound, 'playTalk');
  game.goTo(JUMP_PANEL.CLASS_QUEEN, CLASS);
  expect(game.find(`${CLASS}/cc_buttonSkip`)).toBeNull();
  game.waitToTap(`${CLASS}/cc_buttonSkip`, 4);
  for (let second = 0; second < 60 && !game.playtest.canTap(`${CLASS}/cc_buttonStart`); second++) {
    expect(game.playtest.clashesOn(CLASS)).toEqual([]);
    game.run(1);
  }
  expect(game.find(`${CLASS}/cc_buttonSkip`)).toBeNull();
  expect(talk.mock.calls.map(([id]) => id).filter((id) => id.startsWith('yy-jq'))).toHaveLength(10);
  game.tap(`${CLASS}/cc_buttonClose`);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a player who skips the story hears no more of it', async () => {
  const game = await enterHub();
  game.goTo(JUMP_PANEL.CLASS_QUEEN, CLASS);
  game.waitToTap(`${CLASS}/cc_buttonSkip`, 4);
  game.run(7);
  const talk = vi.spyOn(game.registry.mgrSound, 'playTalk');
  tapTwice(game, `${CLASS}/cc_buttonSkip`);
  game.waitToTap(`${CLASS}/cc_buttonStart`, 2);
  const bubble = () => game.textOf(`${CLASS}/cc_spriteBubble/label`);
  expect(bubble()).toBe('谁捡走了钥匙？');
  game.run(40);
  expect([bubble(), talk.mock.calls.length]).toEqual(['谁捡走了钥匙？', 0]);
});

test('a clue for the queen opens the next lock of her chain, and leads back to the page where she is collected', async () => {
  const game = await enterHub();
  const { mgrCollect, mgrRoleTest } = game.registry;
  mgrCollect.setCollectRoleIdx(KECEN);
  mgrCollect.setRoleSystemType(ROLE_SYSTEM_TYPE.PanelContract);
  mgrRoleTest.addRoleTestedCount(KECEN);
  game.goTo(JUMP_PANEL.CLASS_QUEEN, CLASS);
  game.inside._G.sendMsg('QUEEN_OVER_TO_COLLECT');
  waitForFinger(game);
  game.run(1);
  tapFinger(game);
  game.waitFor('PanelContract', 60);
  game.run(3);
  expect(game.panels).not.toContain(CLASS);
});

test('a notice says where the queen is locked away, and leads there', async () => {
  const game = await enterHub();
  const NOTICE = 'PanelClassQueenLock';
  const open = () => {
    game.openPanel(NOTICE);
    game.run(1);
  };
  open();
  tapTwice(game, `${NOTICE}/cc_buttonClose`);
  game.run(1);
  expect(game.panels).toEqual(['PanelMain']);
  open();
  tapTwice(game, `${NOTICE}/cc_buttonToGo`);
  game.waitFor(CLASS, 20);
  game.run(3);
  expect(game.panels).toEqual([CLASS]);
});

test('the first way to the class shows how the queen was locked away, and four chips call her', async () => {
  const game = await enterHub();
  const open = (visit: Game) => {
    visit.openPanel('PanelClassRoleGetKeCen');
    visit.run(1);
    return visit.textOf('PanelClassRoleGetKeCen/cc_labelBtn');
  };
  expect(open(game)).toBe('立即前往');
  tapTwice(game, 'PanelClassRoleGetKeCen/cc_buttonGo');
  // The finger of the scene points at the door.
  tapFinger(game);
  game.waitFor(CLASS, 30);

  const nextDay = await enterHub(game, DAY);
  open(nextDay);
  nextDay.tap('PanelClassRoleGetKeCen/cc_buttonGo');
  nextDay.waitFor(CLASS, 20);
  expect(nextDay.panels).toEqual([CLASS]);

  const later = await enterHub(nextDay, 60);
  for (let chip = 0; chip < 4; chip++) later.registry.mgrRoleTest.addRoleTestedCount(KECEN);
  expect(open(later)).toBe('召唤柯岑');
  later.tap('PanelClassRoleGetKeCen/cc_buttonGo');
  followFinger(later);
  expect([later.registry.mgrGame.contractIndex, later.panels[0]]).toEqual([KECEN, 'PanelMain']);
});

test('each chip is paid for once, however fast the fingers are, and the last one brings the character', async () => {
  const game = await enterHub();
  const GET = 'PanelClassRoleGet';
  game.setCount('qiuxuan_chip', 2);
  game.setCount(CURRENCY.diamond, 350);
  game.openPanel(GET);
  game.run(1);
  tapTwice(game, `${GET}/cc_buttonBuyUnlock`);
  game.run(1);
  expect([game.count('qiuxuan_chip'), game.count(CURRENCY.diamond)]).toEqual([3, 250]);
  tapTwice(game, `${GET}/cc_buttonAdvUnlock`);
  game.waitToTap(`${GET}/cc_buttonBuyContract`);
  game.run(1);
  expect(game.registry.mgrGame.isContractUnlock(QIUXUAN)).toBe(true);
  tapTwice(game, `${GET}/cc_buttonBuyContract`);
  press(game, 'PanelDialog/cc_buttonYes');
  followFinger(game);
  expect([game.count('qiuxuan_chip'), game.count(CURRENCY.diamond)]).toEqual([4, 250]);
  expect([game.registry.mgrGame.contractIndex, game.panels.includes(GET)]).toEqual([QIUXUAN, false]);
});

test('a chip for an ad leads to the board, and shows the last picture when there are four', async () => {
  const game = await enterHub();
  const GET = 'PanelClassChipGetKeCen';
  game.setCount('kecen_chip', 4);
  game.openPanel(GET);
  game.run(1);
  tapTwice(game, `${GET}/cc_buttonYes`);
  game.waitFor('PanelClassRoleGetKeCen');
  game.run(1);
  expect([game.count('kecen_chip'), game.panels.includes(GET)]).toEqual([5, false]);
});

for (const panel of [
  CLASS,
  'PanelClassQueenLock',
  'PanelClassRoleGetKeCen',
  'PanelClassRoleGet',
  'PanelClassRoleGetYiKeFu',
  'PanelClassRoleLockKeCen',
  'PanelClassChipGetKeCen',
] as const) {
  wildTaps(panel);
}
