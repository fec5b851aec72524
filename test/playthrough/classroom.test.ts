/** The fairy school: students who come and go, and a course from the timetable. */
import { expect, test } from 'vitest';
import { STUDENT_READY_TIME } from '../../src/features/classroom/constants';
import { holdAds } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { enterHub, listOf } from './services';
import { wildTaps } from './wildTaps';

function enterClass(game: Game) {
  game.tap('PanelMain/cc_buttonClassRoom');
  game.waitToTap('PanelClassRoom/cc_buttonStart');
}

test('six students wait for a course, and a free seat is taken again by itself', async () => {
  const game = await enterHub();
  enterClass(game);
  const { mgrClassRoom } = game.registry;
  expect(mgrClassRoom.getOperateSeatCount()).toBe(6);

  game.tap('PanelClassRoom/cc_buttonStart');
  press(game, 'PanelClassRoomCourseSelect/cc_buttonPuzzle');
  game.waitToTap('PanelClassRoom/cc_buttonStartStudent');
  game.tap('PanelClassRoom/cc_buttonClose2');
  game.waitToTap('PanelClassRoom/cc_buttonClose');

  mgrClassRoom.setStudentLeave(3);
  game.run(2);
  expect([mgrClassRoom.getOperateSeatCount(), mgrClassRoom.hasStudentReady()]).toEqual([5, true]);
  game.tap('PanelClassRoom/cc_buttonClose');
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);

  const later = await enterHub(game, 600);
  expect(later.registry.mgrClassRoom.getOperateSeatCount()).toBe(6);
});

test('nobody is invited whose quest is not done yet', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_show_advget_dialog_ratio: listOf(12, 100) });
  const { mgrClassRoom } = game.registry;
  for (let visit = 0; visit < 8; visit++) {
    game.tap('PanelMain/cc_buttonClassRoom');
    game.waitFor('PanelClassRoom');
    press(game, 'PanelAdvDialog1/cc_buttonYes');
    game.run(3);
    const students = Object.values(mgrClassRoom.getSeatDatas()).flatMap((student) => student?.roleId ?? []);
    expect(students.filter((id) => mgrClassRoom.needsQuest(id))).toEqual([]);
    game.playtest.closeAllBut('PanelMain');
    game.run(2);
  }
});

test('nobody loses her seat if the student whom an ad should bring arrives before the ad ends', async () => {
  const game = await enterHub();
  const { mgrClassRoom } = game.registry;
  const studentsInClass = () => Object.values(mgrClassRoom.getSeatDatas()).map((student) => student?.roleId);
  mgrClassRoom.setStudentLeave(3);
  game.run(STUDENT_READY_TIME - 20);
  enterClass(game);
  const ads = holdAds(game);
  press(game, 'PanelClassRoom/cc_buttonFind');
  game.run(30);
  const before = studentsInClass();
  ads.end();
  game.run(5);
  expect(studentsInClass()).toEqual(before);

  // The ad came too late, so the next student comes without one.
  mgrClassRoom.setStudentLeave(3);
  press(game, 'PanelClassRoom/cc_buttonFind');
  game.run(1);
  expect([ads.count, mgrClassRoom.getOperateSeatCount()]).toEqual([0, 6]);
});

wildTaps('PanelClassRoom');
wildTaps('PanelSchoolYearbook');
