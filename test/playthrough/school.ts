/** How a child gets to a lesson of the fairy school. */
import type { PanelName } from '../../src/contracts/panels';
import type { Game } from './Game';
import { press, pressUntil } from './presses';

/** Where the student does sums. */
export const HOMEWORK = 'PanelClassStudentMathStage';

export function chooseCourse(game: Game, course: string) {
  press(
    game,
    'PanelMain/cc_buttonClassRoom',
    'PanelClassRoom/cc_buttonStart',
    `PanelClassRoomCourseSelect/cc_button${course}`,
  );
}
/** Waits for the list of songs, and chooses the one in the middle. */
export function chooseSong(game: Game) {
  game.waitFor('PanelCourseMusicSongSelect', 30);
  game.tapAt(game.stage.width / 2, 420);
}
/**
 * Starts as a student or as the teacher, and chooses a classmate who is there and does not ask for an ad. Returns her
 * seat.
 */
export function sitDown(game: Game, role: 'Student' | 'Teacher'): number {
  press(game, `PanelClassRoom/cc_buttonStart${role}`);
  game.run(1);
  const { mgrClassRoom } = game.registry;
  const { Timer } = game.inside;
  const students = Object.entries(mgrClassRoom.getSeatDatas());
  const isReady = ([, student]: (typeof students)[number]) =>
    student && student.startTime <= Timer.time && !mgrClassRoom.isLocked(student.roleId);
  const seat = Number(students.find(isReady)![0]);
  press(game, `PanelClassRoom/cc_nodeSeat${seat + 1}/cc_bg`);
  return seat;
}
/** Writes the first answer to each of the three sums, right or wrong, and hands them in. */
export function doSums(game: Game) {
  const answers = [1, 2, 3].map((sum) => `${HOMEWORK}/cc_nodeTest${sum}/cc_buttonAnswer1`);
  press(game, ...answers, `${HOMEWORK}/cc_buttonFinished`);
}
/** Looks at what the homework was worth. A new level, or an honour for her classmate, may come first. */
export function takeMark(game: Game, result: PanelName) {
  const buttons = ['PanelRoleLvup/cc_buttonOk', 'PanelClassReward/cc_buttonStart', `${result}/cc_buttonSure`];
  pressUntil(game, () => game.panels.includes('PanelItemGet'), buttons, 60);
  game.run(1);
}
