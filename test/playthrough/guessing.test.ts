/** The guessing game: a child reads the hints, dresses the doll, and wins the trust of the new fairy. */
import { expect, test } from 'vitest';
import { type Candidate, hintPicture, steps } from '../../content/guessing/candidates';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PartId } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import type { Sprite3D } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, offerAds, tapThrough, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const PANEL = 'PanelDollClothesChoose';
const CHIP = 'new_zhuoyun_chip';
const FAIRY = 33;
const node = (name: string) => `${PANEL}/cc_${name}`;

async function openGame(earlier?: Game, seconds?: number) {
  const game = await enterHub(earlier, seconds);
  game.goTo(JUMP_PANEL.DOLL_CLOTHES_CHOOSE, PANEL);
  return game;
}
/**
 * Plays from the open game box to the result, which takes some seconds. For a wrong answer the player keeps the first
 * thing that is shown.
 */
function play(game: Game, isRight: boolean, seconds = 6) {
  const { db } = game.registry;
  const panel = game.view<{ curPartIds: PartId[]; curPartIdx: number }>(PANEL);
  game.run(1.5);
  const hint = game.textOf(node('labelTalk'));
  const client = Object.values(db.get_doll_clothes_choose_db_map()).find(({ talks }) => talks[0] === hint)!;
  for (let step = 1; step <= 5; step++) {
    game.run(1.5);
    expect(game.textOf(node('labelTalk'))).toBe(client.talks[step - 1]);
    const fits = () => client.partIds.includes(panel.curPartIds[panel.curPartIdx]!) === isRight;
    do {
      game.tap(node('buttonNext'));
      game.run(0.3);
    } while (!fits());
    // The player is in a hurry: the second tap must not skip the next step.
    tapTwice(game, node(step < 5 ? 'buttonStep' : 'buttonFinish'));
  }
  game.run(seconds);
}

test('in the close-up, the face of the doll stays in the middle of the picture', async () => {
  const game = await openGame();
  const { avatar, camera } = game.view<{ avatar: RoleAvatar; camera: Sprite3D }>(PANEL);
  const faceX = () => {
    const head = avatar.baseBody.findChild('Bip001 Head')!;
    return head.transform.position.x - camera.transform.position.x;
  };
  game.tap(node('buttonStart'));
  game.run(2);
  const places = Array.from({ length: 30 }, () => {
    game.run(0.3);
    return faceX();
  });
  // Her face is almost as wide as the screen, so she cannot sway by some centimetres.
  expect(Math.max(...places.map(Math.abs))).toBeLessThan(0.02);
});

test('who cannot read wins by the pictures beside the hints', async () => {
  const game = await openGame();
  const panel = game.view<{ curPartIds: PartId[]; curPartIdx: number }>(PANEL);
  game.tap(node('buttonStart'));
  for (const things of Object.values(steps)) {
    game.run(2);
    const hint = game.pictureOf(node('spriteHint'));
    const wished = Object.values<Candidate>(things).find((thing) => hintPicture(thing) === hint)!;
    while (panel.curPartIds[panel.curPartIdx] !== wished.partId) press(game, node('buttonNext'));
    press(game, [node('buttonStep'), node('buttonFinish')]);
  }
  game.run(6);
  expect(game.find(node('nodeSuc'))).not.toBeNull();
});

test('the player guesses right, buys the last chips over two days, and the fairy comes', async () => {
  const game = await openGame();
  offerAds(game);
  game.give(CHIP, 2);
  game.give(CURRENCY.diamond, 600);
  const diamonds = game.count(CURRENCY.diamond);

  tapTwice(game, node('buttonStart'));
  expect(game.registry.mgrGame.dollClothesChooseCount).toBe(1);
  play(game, false);
  tapTwice(game, node('buttonRestart'));
  expect(game.registry.mgrGame.dollClothesChooseCount).toBe(1);
  game.run(1);
  play(game, true);
  expect(game.count(CHIP)).toBe(2);
  tapTwice(game, node('buttonAdd'));
  game.run(4);
  expect([game.count(CHIP), game.count(CURRENCY.diamond)]).toEqual([3, diamonds - 300]);
  game.tap(node('buttonSure'));
  game.run(1);
  game.tap(node('buttonStart'));
  game.run(1);
  expect(game.registry.mgrGame.dollClothesChooseCount).toBe(0);
  expect(game.find(node('nodeGame'))).toBeNull();

  const nextDay = await openGame(game, DAY);
  nextDay.tap(node('buttonStart'));
  play(nextDay, true);
  nextDay.tap(node('buttonAdd'));
  nextDay.run(4);
  expect(nextDay.count(CHIP)).toBe(4);
  nextDay.tap(node('buttonContract'));
  press(nextDay, 'PanelDialog/cc_buttonYes');
  tapThrough(nextDay);
  expect(nextDay.registry.mgrGame.contractIndex).toBe(FAIRY);
  expect(nextDay.panels).not.toContain(PANEL);
});

test('who closes the page before the result of a won game is offered her chip on the next visit, once', async () => {
  const game = await openGame();
  game.tap(node('buttonStart'));
  play(game, true, 3);
  expect(game.find(node('nodeSuc'))).toBeNull();
  const later = await openGame(game, 60);
  later.give(CURRENCY.diamond, 300);
  later.tap(node('buttonAdd'));
  later.run(4);
  expect(later.count(CHIP)).toBe(1);
  later.tap(node('buttonSure'));
  later.run(1);
  expect(later.find(node('buttonStart'))).not.toBeNull();
  const last = await openGame(later, 60);
  expect([last.find(node('nodeSuc')), last.find(node('nodeStart')) !== null]).toEqual([null, true]);
});

test('an ad restores the two free games', async () => {
  const game = await openGame();
  const { mgrGame } = game.registry;
  offerAds(game, 'doll_clothes_choose_count');
  mgrGame.dollClothesChooseCount = 1;
  game.tap(node('buttonStart'));
  play(game, false);
  game.tap(node('buttonRestartAd'));
  game.run(3);
  expect([mgrGame.dollClothesChooseCount, mgrGame.dollClothesChooseCountAd]).toEqual([2, 1]);
  game.tap(node('buttonRestart'));
  game.run(1);
  expect([mgrGame.dollClothesChooseCount, game.find(node('nodeGame')) !== null]).toEqual([1, true]);
});

test('the player can leave in the middle of a game, and after one whose prize is too expensive', async () => {
  const game = await openGame();
  offerAds(game);
  game.setCount(CURRENCY.diamond, 0);
  const leave = () => {
    game.tap(node('buttonClose'));
    game.waitFor('PanelMain', 20);
    game.run(4);
    expect(game.panels).toEqual(['PanelMain']);
  };
  game.tap(node('buttonStart'));
  game.run(2);
  leave();
  game.goTo(JUMP_PANEL.DOLL_CLOTHES_CHOOSE, PANEL);
  game.tap(node('buttonStart'));
  play(game, true);
  leave();
});

wildTaps(PANEL);
