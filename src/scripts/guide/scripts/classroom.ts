/** The makeup class: the student's puzzle and the teacher's marks. */
import { registry } from '../../../core/registry';
import * as GUD from '../GUD';
import { AddGuide, type GuideStep, TAG_1, TAG_END } from '../GuideScript';
import { idleHint, LONG_IDLE_TIME, traceCalmly } from './phrases';

/** Here bubbles are a little lower, below the board. */
const LOW = 40;
/** How many seconds the player has to place a piece before she is shown how. */
const TIME_FOR_PIECE = 6;

const dragPiece = traceCalmly(() => registry.PanelClassStudentStage.getPieceWay());
const dragScore = traceCalmly(() => registry.PanelClassTeacherChangeScore.getKnobWay());
const remindToHold = [
  GUD.playTalk('zlv_98'),
  GUD.showMsg('拖动拼图时不要松开手指，等待倒计时结束，才算拼好哦！', 0, LOW),
];

/** Shows how to drag a piece, and waits until it is in its place. `done` is the label that ends these steps. */
function placePiece(takenEvent: number, done: GuideStep): GuideStep[] {
  return [
    dragPiece,
    GUD.waitForMsg('PANEL_STUDENT_STAGE_START'),
    GUD.hideMsg(),
    GUD.hideMoveFinger(),
    GUD.pointEvent(takenEvent),
    GUD.waitForMsg('STUDENT_STAGE_NEXT', TIME_FOR_PIECE, done),
    ...remindToHold,
    GUD.waitForMsg('STUDENT_STAGE_NEXT'),
    done,
  ];
}

export function addClassroomGuides() {
  AddGuide('ENTER_CLASS_ROOM', [
    GUD.setBlockEnabled(false),
    GUD.playTalk('zlv_95'),
    GUD.showMsg('叮铃铃，彩妆课开始啦！', 0, -300),
    GUD.click('PanelClassRoom.buttonStart'),
    GUD.click('PanelClassRoom.buttonStudent'),
    GUD.hideAll(),
    GUD.click('PanelClassRoom.buttonRole', { x: 0, y: -120 }),
    GUD.pointEvent(2516),
    GUD.closeAndSave(),
  ]);

  AddGuide('ENTER_STUDENT_STAGE', [
    GUD.setBlockEnabled(false),
    GUD.playTalk('zlv_96'),
    GUD.showMsg('拖动拼图，拼出完美的彩妆照片吧！', 0, LOW),
    ...placePiece(2517, TAG_1),
    GUD.pointEvent(2518),
    GUD.playTalk('zlv_97'),
    GUD.showMsg('真棒！再来拼下一块吧！', 0, LOW),
    ...placePiece(2519, TAG_END),
    GUD.pointEvent(2520),
    GUD.closeAndSave(),
  ]);
  addHints();
}

function addHints() {
  const after = LONG_IDLE_TIME;
  const key = 'PANEL_STUDENT_STAGE_START';
  AddGuide('PANEL_STUDENT_STAGE_ENTER_IDLE', idleHint({ key, after, help: [dragPiece], event: 2521 }));
  AddGuide(
    'PANEL_STUDENT_STAGE_MOVE_IDLE',
    idleHint({ key, after, help: remindToHold, until: 'STUDENT_STAGE_NEXT', event: 2522 }),
  );
  AddGuide(
    'PANEL_TEACHER_CHANGE_SCORE_IDLE',
    idleHint({ key: 'PANEL_TEACHER_SCORE_CHANGE', after, help: [dragScore], event: 2523 }),
  );
  const askForMark = GUD.showMsg('根据你的判断，点击勾或叉哦！', 0, LOW);
  AddGuide(
    'PANEL_TEACHER_STAGE_IDLE',
    idleHint({ key: 'PANEL_TEACHER_STAGE_CLICK', after, help: [askForMark], event: 2524 }),
  );
}
