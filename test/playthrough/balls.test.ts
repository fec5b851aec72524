/** The new-year show and the quiz: from their doors through every round to the prize and the chips. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import type { PartId } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import type { Label } from '../../src/platform';
import { CAMERA_VIEW } from '../../src/room/scenes/CAMERA_VIEW';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { dollsBehind, overHerCrown, overHerFace } from './hiddenShoes';
import { press, pressTwice, turnBack } from './presses';
import { enterHub, offerAds, tapThrough, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const BALL = 'PanelFashionShow3';
const QUIZ = 'PanelFashionShow4';
const END = 'PanelFashionShow3End';
const OFFER = 'PanelFashionShow3Contract';
const PRINCESS = 36;

/** From the door to the ball, whose result is fixed in advance. */
function enterBall(game: Game, winRate: number) {
  for (const row of Object.values(game.registry.db.get_fashion_show3_stage_db_map())) Object.assign(row, { winRate });
  game.goTo(JUMP_PANEL.FASHION_SHOW3, 'PanelFashionShow3Main');
  tapTwice(game, 'PanelFashionShow3Main/cc_buttonBegin');
  game.waitFor('PanelFashionShowTransition', 20);
  game.waitFor(BALL, 30);
}

/** Waits until a text has left the screen, and returns for how many seconds its last words stood there. */
function secondsToRead(game: Game, path: string): number {
  const { timer } = game.inside;
  const label = game.find(path) as Label;
  let { text } = label;
  let since = timer.seconds;
  game.until(() => {
    if (label.text !== text) since = timer.seconds;
    text = label.text;
    return game.placeOf(label) === null;
  }, 30);
  return timer.seconds - since;
}

test('a player who turns back without a connection while the ball loads has spent nothing', async () => {
  const game = await enterHub();
  const shows = () => game.registry.mgrFashionShow3.fashionShow3Count;
  const before = shows();
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SHOW3);
  press(game, 'PanelFashionShow3Main/cc_buttonBegin');
  game.waitFor('PanelFashionShowTransition', 20);
  game.errors.allow(/\.mp3/);
  game.setConnection(() => ({ failure: 0 }));
  turnBack(game);
  game.waitToTap('PanelFashionShow3Main/cc_buttonBegin');
  expect(shows()).toBe(before);
});

test('a won ball ends with a dance, ten diamonds and a chip', async () => {
  const game = await enterHub();
  offerAds(game);
  const { mgrFashionShow3 } = game.registry;
  const before = game.count(CURRENCY.diamond);
  enterBall(game, 100);
  expect(mgrFashionShow3.fashionShow3Count).toBe(1);
  for (const item of [1, 2, 3, 1]) {
    pressTwice(game, `${BALL}/cc_buttonItem${item}`);
    game.run(4.3);
  }
  pressTwice(game, `${BALL}/cc_buttonItem2`);
  expect(secondsToRead(game, `${BALL}/cc_labelMyScore`)).toBeGreaterThan(1);
  const dance = `${BALL}/cc_buttonDanceItem2`;
  game.setConnection(() => ({ delay: 3 }));
  game.waitToTap(dance);
  expect(game.pictureOf(`${dance}/spritePart`)).toContain('.png');
  game.setConnection(() => ({}));
  // Only now have the scores been counted up.
  const [mine, hers] = ['My', 'Enemy'].map((whose) => Number(game.textOf(`${BALL}/cc_label${whose}Score`)));
  expect(hers).toBeGreaterThanOrEqual(60);
  expect(mine).toBeGreaterThanOrEqual(hers!);

  // A player who leaves now keeps them.
  expect(game.count(CURRENCY.diamond)).toBe(before + 10);
  tapTwice(game, dance);
  game.waitFor(END, 20);
  expect(dollsBehind(game, BALL)).toBe(0);
  expect(game.count(CURRENCY.diamond)).toBe(before + 10);
  tapTwice(game, `${END}/cc_buttonSure`);
  game.waitFor(OFFER, 20);
  game.give(CURRENCY.diamond, 1000);
  const rich = game.count(CURRENCY.diamond);
  tapTwice(game, `${OFFER}/cc_buttonAdd`);
  expect([game.count('dcgz_chip'), rich - game.count(CURRENCY.diamond)]).toEqual([1, 300]);
  pressTwice(game, `${OFFER}/cc_buttonSure`);
  game.until(() => !game.panels.includes(BALL));

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.count('dcgz_chip')).toBe(1);
  const dances = Object.values(nextDay.registry.db.get_fashion_show3_anim_db_map());
  expect(dances.filter(({ id }) => nextDay.registry.mgrFashionShow3.isAnimShowed(id))).toHaveLength(1);
});

test.each<[how: string, leave: (game: Game) => Promise<Game>]>([
  [
    'closes the page during the dance of a won ball is offered her chip on the next visit',
    async (game) => {
      const later = await enterHub(game, 60);
      later.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.FASHION_SHOW3);
      return later;
    },
  ],
  [
    'turns back during the dance is offered it at the entrance',
    async (game) => {
      game.tap(`${BALL}/cc_buttonClose`);
      return game;
    },
  ],
])('who %s, once', async (_, leave) => {
  const game = await enterHub();
  enterBall(game, 100);
  game.waitToTap(`${BALL}/cc_buttonDanceItem2`, 90);
  const later = await leave(game);
  pressTwice(later, `${OFFER}/cc_buttonClose`);
  later.run(3);
  expect(later.panels).not.toContain(OFFER);
  const last = await enterHub(later, 60);
  last.goTo(JUMP_PANEL.FASHION_SHOW3, 'PanelFashionShow3Main');
  last.run(3);
  expect(last.panels).not.toContain(OFFER);
});

test('a player who chooses nothing still reaches the end; a lost ball pays nothing', async () => {
  const game = await enterHub();
  offerAds(game);
  enterBall(game, 0);
  const before = game.count(CURRENCY.diamond);
  game.waitFor(END, 90);
  expect(dollsBehind(game, BALL)).toBe(0);
  tapTwice(game, `${END}/cc_buttonSure`);
  game.until(() => !game.panels.includes(BALL), 20);
  expect([game.count(CURRENCY.diamond), game.panels.includes(OFFER)]).toEqual([before, false]);
});

test('the fifth chip calls the princess', async () => {
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  game.give('dcgz_chip', 4);
  game.openSample(OFFER);
  game.run(1);
  expect(game.textOf(`${OFFER}/cc_labelDiamondCount`)).toBe('540');
  tapTwice(game, `${OFFER}/cc_buttonAddAd`);
  pressTwice(game, `${OFFER}/cc_buttonContract`);
  expect(game.count('dcgz_chip')).toBe(5);
  pressTwice(game, 'PanelDialog/cc_buttonYes');
  game.until(() => !game.panels.includes('PanelMain'), 20);
  tapThrough(game);
  expect([game.registry.mgrGame.contractIndex, game.panels.includes(OFFER)]).toEqual([PRINCESS, false]);
});

function enterQuiz(game: Game) {
  game.goTo(JUMP_PANEL.FASHION_SHOW4, 'PanelFashionShow4Main');
  tapTwice(game, 'PanelFashionShow4Main/cc_buttonBegin');
  game.waitFor('PanelFashionShowTransition', 20);
  game.waitFor(QUIZ, 30);
}
const isRound = (game: Game, round: number) => game.textOf(`${QUIZ}/cc_labelTurn`) === `第${round}轮`;
/** Answers all rounds, the first one after two mistakes. The first button always has the right theme. */
function answer(game: Game) {
  for (let round = 1; round <= 5; round++) {
    game.until(() => isRound(game, round), 30);
    game.run(1);
    for (const wrong of round === 1 ? [2, 3] : []) {
      game.tap(`${QUIZ}/cc_buttonAnswer${wrong}`);
      game.run(0.6);
    }
    tapTwice(game, `${QUIZ}/cc_buttonAnswer1`);
  }
}

test('on the tallest phones both dolls of the quiz stand between the gauges', async () => {
  const game = await enterHub(undefined, 0, { screen: [576, 1252] });
  enterQuiz(game);
  game.until(() => isRound(game, 1), 30);
  game.run(3);
  expect(overHerFace(game, QUIZ)).toEqual([]);
});

test('in the closest picture of the quiz, the face of the doll stays in its middle', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  const isNear = (part: PartId) => db.get_part_type_db(db.get_item_db(part)?.gid)?.cameraIdx === CAMERA_VIEW.near;
  const rows = Object.values(db.get_fashion_show4_stage_db_map());
  const showPartIds = rows.flatMap((row) => row.showPartIds).filter(isNear);
  for (const row of rows) Object.assign(row, { showPartIds });
  enterQuiz(game);
  game.until(() => game.textOf(`${QUIZ}/cc_labelTurn`) !== '', 30);
  game.run(2);
  const { myRoleAvatar } = game.view<{ myRoleAvatar: RoleAvatar }>(QUIZ);
  const head = myRoleAvatar.baseBody.findChild('Bip001 Head')!.transform;
  const places = Array.from({ length: 30 }, () => {
    game.run(0.4);
    return head.position.x - myRoleAvatar.transform.position.x;
  });
  expect(Math.max(...places.map(Math.abs))).toBeLessThan(0.02);
});

test('nothing covers new hair, a new headdress or her face in the quiz', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  const isOnHead = (part: PartId) =>
    [PART_TYPE.hair, PART_TYPE.headdress].some((type) => type === db.get_item_db(part)?.gid);
  const rows = Object.values(db.get_fashion_show4_stage_db_map());
  const showPartIds = rows.flatMap((row) => row.showPartIds).filter(isOnHead);
  for (const row of rows) Object.assign(row, { showPartIds });
  enterQuiz(game);
  game.until(() => isRound(game, 1), 30);
  for (let look = 0; look < 20; look++) {
    game.run(1);
    expect([...overHerFace(game, QUIZ), ...overHerCrown(game, QUIZ)]).toEqual([]);
  }
});

test('the player sees what the dolls of the quiz take in their hands', async () => {
  const game = await enterHub();
  const { db } = game.registry;
  const rows = Object.values(db.get_fashion_show4_stage_db_map());
  const isHeld = (part: PartId) => db.get_item_db(part)?.gid === PART_TYPE.heldInHand;
  const [held] = rows.flatMap(({ showPartIds }) => showPartIds).filter(isHeld);
  for (const row of rows) Object.assign(row, { showPartIds: [held] });
  enterQuiz(game);
  game.until(() => game.textOf(`${QUIZ}/cc_labelTurn`) !== '', 30);
  game.run(3);
  const show = game.view<Record<'myRoleAvatar' | 'enemyRoleAvatar', RoleAvatar>>(QUIZ);
  for (const doll of [show.myRoleAvatar, show.enemyRoleAvatar]) {
    expect(doll.getShouChi()?.views.map(({ model }) => model?.enable)).toEqual([true]);
  }
});

test('the opponent leaves a round to the player until its clock is nearly over', async () => {
  const game = await enterHub();
  enterQuiz(game);
  game.frameMs = 50;
  for (let round = 1; round <= 5; round++) {
    game.until(() => isRound(game, round), 30);
    let clock = '';
    while (isRound(game, round)) {
      clock = game.textOf(`${QUIZ}/cc_labelTime`) || clock;
      game.run(0.2);
    }
    const left = Number(clock.replace('倒计时：', ''));
    expect(left).toBeGreaterThan(0);
    expect(left).toBeLessThanOrEqual(10);
  }
});

test('right answers fill the gauge, pay ten diamonds, and lead to the chips', async () => {
  const game = await enterHub();
  offerAds(game);
  const before = game.count(CURRENCY.diamond);
  enterQuiz(game);
  const late: string[] = [];
  game.setConnection((url) => {
    late.push(url);
    return {};
  });
  answer(game);
  game.run(2);
  // The player already has them before the celebration.
  expect(game.count(CURRENCY.diamond)).toBe(before + 10);
  expect([game.textOf(`${QUIZ}/cc_labelMyScore`), game.textOf(`${QUIZ}/cc_labelMyRightNum`)]).toEqual(['500', '*10']);
  game.waitFor(END, 40);
  expect(game.count(CURRENCY.diamond)).toBe(before + 10);
  // The winner and her partner have not waited for their pose.
  expect(late.filter((url) => url.includes('_show_'))).toEqual([]);
  tapTwice(game, `${END}/cc_buttonSure`);
  game.waitFor('PanelCollectOverRole', 20);
});

test('the opponent names the theme if nobody else does, and wins', async () => {
  const game = await enterHub();
  offerAds(game);
  const before = game.count(CURRENCY.diamond);
  game.openSample(QUIZ);
  game.until(() => game.textOf(`${QUIZ}/cc_labelEnemyScore`) !== '0', 60);
  expect(secondsToRead(game, `${QUIZ}/cc_labelEnemyBubble`)).toBeGreaterThan(2);
  game.waitFor(END, 240);
  expect([game.textOf(`${QUIZ}/cc_labelEnemyScore`), game.textOf(`${QUIZ}/cc_labelMyScore`)]).toEqual(['500', '0']);
  expect(game.count(CURRENCY.diamond)).toBe(before);
});

wildTaps(BALL);
wildTaps(QUIZ);
wildTaps(OFFER);
