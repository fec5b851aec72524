/** The homework of the fairy school: from the timetable to the reward, and until the student has left. */
import { expect, test } from 'vitest';
import type { PanelName } from '../../src/contracts/panels';
import type { Sprite, XY } from '../../src/platform';
import { CURRENCY } from '../../src/tables/items';
import type { SpineNode } from '../../src/ui/spine/SpineNode';
import { Game } from './Game';
import { skipFirstRun } from './guideSigns';
import { press, pressTwice, pressUntil } from './presses';
import { sitDown } from './school';
import { clearRewards, enterHub, tapTwice } from './services';
import { watchFinger } from './watchFinger';
import { wildTaps } from './wildTaps';

/** Goes through the timetable to a student who needs no ad. Returns the seat, and what the player has. */
function openHomework(game: Game, course: 'Puzzle' | 'Matching' | 'math', mode: 'Student' | 'Teacher') {
  if (!game.playtest.isOpen('PanelClassRoom')) game.tap('PanelMain/cc_buttonClassRoom');
  game.waitToTap('PanelClassRoom/cc_buttonStart');
  game.run(1);
  if (course === 'math') {
    // Sums are not on the timetable.
    game.view<{ onClickCourse(course: string): void }>('PanelClassRoom').onClickCourse('math');
  } else {
    game.tap('PanelClassRoom/cc_buttonStart');
    game.waitFor('PanelClassRoomCourseSelect');
    game.tap(`PanelClassRoomCourseSelect/cc_button${course}`);
  }
  const courses = game.registry.mgrClassRoom.getDailyCourseCount();
  const coins = game.count(CURRENCY.coin);
  return { seat: sitDown(game, mode), courses, coins };
}

/** Confirms the marks with two quick taps, and returns what that has given. */
function confirm(game: Game, panel: PanelName, { seat, courses, coins }: ReturnType<typeof openHomework>) {
  const { mgrClassRoom } = game.registry;
  game.waitToTap(`${panel}/cc_buttonSure`);
  game.run(1);
  const verdict = game.textOf(`${panel}/cc_labelSure`);
  const score = game.textOf(`${panel}/cc_labelScore`);
  tapTwice(game, `${panel}/cc_buttonSure`);
  if (verdict === '表扬' && panel.includes('Math')) {
    // The student is honoured first; by then the marks have closed, and the reward has been added but not shown.
    game.waitFor('PanelClassReward');
    game.until(() => !game.playtest.isOpen(panel));
    expect([game.count(CURRENCY.coin) > coins, game.panels.includes('PanelItemGet')]).toEqual([true, false]);
    pressTwice(game, 'PanelClassReward/cc_buttonStart');
  }
  game.waitFor('PanelItemGet');
  const [figure] = game.find(`PanelClassRoom/cc_nodeSeat${seat + 1}/cc_nodeSpine`)!.children as [SpineNode];
  expect(figure.curAnimName).toBe(verdict === '继续努力' ? 'move' : 'happy');
  game.until(() => !game.playtest.isOpen(panel));
  clearRewards(game);
  game.run(3);
  const gained = game.count(CURRENCY.coin) - coins;
  expect(gained).toBeGreaterThanOrEqual(400);
  expect(gained).toBeLessThanOrEqual(800);
  expect(courses - mgrClassRoom.getDailyCourseCount()).toBe(1);
  expect(mgrClassRoom.getSeatDatas()[seat]?.startTime ?? Infinity).toBeGreaterThan(game.inside.Timer.time);
  return [score, verdict];
}

/** Holds each piece where it belongs until it stays there. */
function layPuzzle(game: Game) {
  const stage = 'PanelClassStudentStage';
  game.waitFor(stage, 20);
  const photos = game.find(`${stage}/cc_nodePhotos`)!;
  for (const number of [1, 2, 3]) {
    const piece = game.find(`${stage}/cc_spritePhoto${number}`)!;
    const model = game.find(`${stage}/cc_sprite${number}`)!;
    game.run(1);
    const to = photos.localToGlobal({ x: model.x, y: model.y });
    const from = photos.localToGlobal({ x: piece.x, y: piece.y });
    // A finger that lets go too early only moves the piece.
    game.drag([from, ...new Array<XY>(200).fill(to)]);
    expect(game.playtest.isOpen('PanelClassStudenStageResult')).toBe(false);
    expect(game.find(`${stage}/cc_spriteHand`), 'a hand that holds the piece').not.toBeNull();
    game.drag(new Array<XY>(260).fill(to));
  }
}

test('a puzzle with every piece in place earns full marks, the offer of a piece, and a happy student', async () => {
  const game = await enterHub();
  const before = openHomework(game, 'Puzzle', 'Student');
  layPuzzle(game);
  expect(confirm(game, 'PanelClassStudenStageResult', before)).toEqual(['100', '表扬']);
  game.waitFor('PanelCollectOverRole');

  const later = await enterHub(game, 600);
  expect(later.registry.mgrClassRoom.getDailyCourseCount()).toBe(0);
  expect(later.registry.mgrClassRoom.getOperateSeatCount()).toBe(6);
});

test('lines between partners are right, and the hand-in button waits for the third', async () => {
  const game = await enterHub();
  const before = openHomework(game, 'Matching', 'Student');
  const stage = 'PanelClassStudentMatchingStage';
  game.waitFor(stage, 20);
  const { db } = game.registry;
  const pictures = (side: string) => [1, 2, 3].map((place) => game.find(`${stage}/cc_sprite${side}${place}`)!);
  const middle = (node: Sprite) => game.placeOf(node)!;
  const urlOf = (id: number) => db.get_class_matching_item_db(id)!.icon;
  const pairs = Object.values(db.get_class_matching_db_map());
  for (const left of pictures('Left')) {
    expect(game.playtest.canTap(`${stage}/cc_buttonFinished`)).toBe(false);
    const url = left.texture!.url;
    const partner = urlOf(pairs.find(({ itemId1 }) => urlOf(itemId1) === url)!.itemId2);
    const right = pictures('Right').find(({ texture }) => texture!.url === partner)!;
    // The first line ends beside the pictures.
    game.swipe(middle(left), { x: middle(left).x + 150, y: middle(left).y });
    game.swipe(middle(left), middle(right));
  }
  game.run(1);
  game.tap(`${stage}/cc_buttonFinished`);
  expect(confirm(game, 'PanelClassStudenMatchingStageResult', before)).toEqual(['100', '表扬']);
  game.waitFor('PanelCollectOverPet');
});

test.each([
  ['right', '100', '表扬'],
  ['wrong', '0', '继续努力'],
])('%s answers to the sums get %s points', async (kind, score, verdict) => {
  const game = await enterHub();
  const before = openHomework(game, 'math', 'Student');
  const stage = 'PanelClassStudentMathStage';
  game.waitFor(stage, 20);
  for (const number of [1, 2, 3]) {
    game.run(2);
    const question = `${stage}/cc_nodeTest${number}`;
    const answer = `${solve(game, question)}`;
    const buttons = [1, 2, 3].map((button) => `${question}/cc_buttonAnswer${button}`);
    expect(buttons.filter((button) => game.textOf(`${button}/answer`) === answer)).toHaveLength(1);
    tapTwice(game, buttons.find((button) => (game.textOf(`${button}/answer`) === answer) === (kind === 'right'))!);
  }
  game.run(2);
  game.tap(`${stage}/cc_buttonFinished`);
  expect(confirm(game, 'PanelClassStudenMathStageResult', before)).toEqual([score, verdict]);
});

/** Counts the things of a sum. */
function solve(game: Game, question: string): number {
  const count = (operand: number) =>
    [1, 2, 3].reduce(
      (sum, row) => sum + (game.find(`${question}/cc_nodeItem${operand}${row}`)?.children.length ?? 0),
      0,
    );
  const isPlus = game.find(`${question}/cc_imageOperate`)!.texture!.url.includes('plus');
  return isPlus ? count(1) + count(2) : count(1) - count(2);
}

test.each([
  ['Puzzle', 'PanelClassTeacherStage', 'PanelCollectOverRole'],
  ['Matching', 'PanelClassTeacherMatchingStage', 'PanelCollectOverPet'],
  ['math', 'PanelClassTeacherMathStage', null],
] as const)('the teacher marks %s, and changes the score once', async (course, panel, offer) => {
  const game = await enterHub();
  const before = openHomework(game, course, 'Teacher');
  game.waitFor(panel, 20);
  for (const button of ['Ok1', 'No2', 'No3']) pressTwice(game, `${panel}/cc_button${button}`);
  game.waitToTap(`${panel}/cc_buttonChange`);
  game.run(1);
  expect(game.textOf(`${panel}/cc_labelScore`)).toBe('34');

  game.tap(`${panel}/cc_buttonChange`);
  const slider = 'PanelClassTeacherChangeScore';
  game.waitFor(slider);
  const bar = game.find(`${slider}/cc_nodeScore`)!;
  const at = (share: number) => bar.localToGlobal({ x: bar.width * share, y: 0 });
  game.drag([at(0.34), at(0.5), at(0.8)]);
  game.tap(`${slider}/cc_buttonSure`);
  game.run(2);
  expect(game.playtest.canTap(`${panel}/cc_buttonChange`)).toBe(false);
  expect(confirm(game, panel, before)).toEqual(['80', '合格']);
  if (offer) game.waitFor(offer);
});

test('a new level is celebrated before the offer that follows the homework', async () => {
  const game = await enterHub();
  const { mItem, mUp } = game.inside.models;
  openHomework(game, 'Matching', 'Teacher');
  const panel = 'PanelClassTeacherMatchingStage';
  for (const button of ['Ok1', 'Ok2', 'Ok3']) press(game, `${panel}/cc_button${button}`);
  mItem.setItem(CURRENCY.experience, mUp.getUpDb('role_level')!.reqCnt1 - 1);
  press(game, `${panel}/cc_buttonSure`);
  const next = () => (['PanelRoleLvupShow', 'PanelCollectOverPet'] as const).find((name) => game.playtest.isOpen(name));
  pressUntil(game, () => next() !== undefined, ['PanelItemGet/cc_buttonOk', 'PanelItemGet/cc_buttonClose']);
  game.run(1);
  expect([next(), game.playtest.isOpen('PanelCollectOverPet')]).toEqual(['PanelRoleLvupShow', false]);
  clearRewards(game);
  game.waitFor('PanelCollectOverPet');
});

/** Drags each piece as the finger shows it, and holds it there. */
function copyFinger(game: Game) {
  for (let piece = 1; piece <= 3; piece++) {
    const way = watchFinger(game);
    game.drag([...way, ...new Array<XY>(260).fill(way.at(-1)!)]);
    game.run(0.5);
  }
}

test.each(['first', 'next'])('a child who copies the finger is praised for her %s puzzle', async (visit) => {
  const game = await Game.newPlayer({ withGuides: true });
  const { mgrGuide } = game.registry;
  skipFirstRun(game);
  if (visit === 'next') mgrGuide.saveGuideStep('ENTER_STUDENT_STAGE', 0);
  game.enterHub();
  const before = openHomework(game, 'Puzzle', 'Student');
  game.until(() => game.playtest.isOpen('PanelGuide'));
  copyFinger(game);
  expect(confirm(game, 'PanelClassStudenStageResult', before)[1]).toBe('表扬');
  expect([mgrGuide.isGuided('ENTER_STUDENT_STAGE'), mgrGuide.isGuiding]).toEqual([true, false]);
});

test('a teacher who hesitates is shown what to do, until the player does it', async () => {
  const game = await Game.newPlayer({ withGuides: true });
  for (const index of [0, 1]) game.registry.mgrGuide.saveGuideStep('ENTER_MAIN', index);
  game.enterHub();
  game.openSample('PanelClassTeacherStage');
  const hesitate = () => game.run(4);
  const isHelped = () => game.find('PanelGuide/cc_msgPnl') !== null;
  for (const row of [1, 2, 3]) {
    expect(isHelped()).toBe(false);
    hesitate();
    expect(isHelped()).toBe(true);
    game.tap(`PanelClassTeacherStage/cc_buttonOk${row}`);
    game.run(0.3);
  }
  press(game, 'PanelClassTeacherStage/cc_buttonChange');
  game.waitFor('PanelClassTeacherChangeScore');
  game.drag(watchFinger(game));
  game.run(0.5);
  expect(game.registry.mgrGuide.isGuiding).toBe(false);
  game.tap('PanelClassTeacherChangeScore/cc_buttonSure');
  game.run(2);
  expect(Number(game.textOf('PanelClassTeacherStage/cc_labelScoreChange'))).toBeLessThan(80);
});

test('homework without a student or an answer leads back at once, and costs nothing', async () => {
  const game = await enterHub();
  const { mgrClassRoom, mgrPanel } = game.registry;
  const coins = game.count(CURRENCY.coin);
  mgrClassRoom.setStudentLeave(0);
  mgrPanel.openPanel('PanelClassStudenStageResult', {
    seatIdx: 0,
    points: [],
    pay: [],
    stageId: 1,
    photoPos: [
      [0, 0],
      [0, 0],
      [0, 0],
    ],
  });
  mgrPanel.openPanel('PanelClassStudenMathStageResult', { seatIdx: 1, stageIds: [1, 2, 3] } as never);
  game.run(3);
  expect([game.panels, game.count(CURRENCY.coin), mgrClassRoom.getDailyCourseCount()]).toEqual([
    ['PanelMain'],
    coins,
    1,
  ]);
});

for (const panel of [
  'PanelClassStudentStage',
  'PanelClassStudentMatchingStage',
  'PanelClassStudentMathStage',
  'PanelClassTeacherStage',
  'PanelClassTeacherMathStage',
] as const) {
  wildTaps(panel, { moves: 100 });
}
