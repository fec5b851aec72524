/*
 * Shows the classroom, the canteen and the lessons. Most entries are plain contexts: a seat, a
 * role or a finished answer sheet. The room and the corridor show live students, so `freeSeats`
 * and `makeTwoCry` first move some through `mgrClassRoom`.
 */
import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import { nothing, type Samples } from '../Sample';

/** Frees two seats; a student is on her way to one of them. */
function freeSeats() {
  // Both seats have to be empty before the timer runs below, since it is the timer that sends a
  // student to one.
  mgrClassRoom.setStudentLeave(1);
  mgrClassRoom.setStudentLeave(3);
  // Run by hand, so that the picture need not wait for the next tick.
  mgrClassRoom.onTimer();
}

/** Sends one student into the corridor; another follows her. */
function makeTwoCry() {
  mgrClassRoom.setStudentStand(2);
}

/**
 * The ids are strings, as the canteen result takes them in `selectedFoodIds`.
 */
const PLATE = ['11', '12', '31', '41'];

/** The pictures of the first two pairs, joined to each other and to a third one. */
const lines = { 1: 2, 3: 6, 5: 4 };

/**
 * The three result sheets carry three `points` each, beside three answers or positions. In the
 * matching one, `lines` joins 1 to 2, 3 to 6 and 5 to 4, and one of the three scores 100. The
 * music course counts as complete only when its song list has opened over it.
 */
export default {
  PanelCanteen: { isComplete: 'cc_buttonStart' },
  PanelCourseMusic: { isComplete: (playtest) => playtest.isOpen('PanelCourseMusicSongSelect') },
  PanelCourseMusicSongSelect: { context: { fOnSelectSong: nothing, fOnClick: nothing } },
  PanelCourseMusicSuperSing: { context: { roleId: '17', fOnCancel: nothing, fOnPaid: nothing } },
  PanelCanteenManagerSelect: { context: { fOnSelectManager: nothing } },
  PanelCanteenResult: { context: { roleId: '5', selectedFoodIds: PLATE, curFoodType: 3, bUsedAdv: false } },
  PanelCanteenReward: { context: { roleId: '17', correctCount: 2 } },
  PanelClassOutSide: { prepare: makeTwoCry, context: { crySeatIdx: 0 } },
  PanelClassRoleDetail: { context: { roleId: 8 } },
  PanelClassRoom: { prepare: freeSeats, isComplete: 'cc_buttonStart' },
  PanelClassRoomCourseSelect: { context: { fOnClickCourse: nothing } },
  PanelClassStudenMatchingStageResult: {
    context: { seatIdx: 1, points: [100, 0, 0], pay: [], result: lines, leftDatas: [3, 1, 5], rightDatas: [2, 4, 6] },
    isComplete: 'cc_buttonSure',
  },
  PanelClassStudenMathStageResult: {
    context: { seatIdx: 2, points: [100, 0, 100], pay: [], stageIds: [6, 17, 30], answers: [6, 12, 4] },
    isComplete: 'cc_buttonSure',
  },
  PanelClassStudenStageResult: {
    context: {
      seatIdx: 3,
      points: [90, 50, 0],
      pay: [],
      stageId: 2,
      photoPos: [
        [6, -4],
        [30, -40],
        [-90, -150],
      ],
    },
    isComplete: 'cc_buttonSure',
  },
  PanelClassStudentMatchingStage: { context: { seatIdx: 4 } },
  PanelClassStudentMathStage: { context: { seatIdx: 5 } },
  PanelClassStudentStage: { context: { seatIdx: 0, stageId: 1 } },
  PanelClassTeacherChangeScore: { context: { score: 67, fOnChange: nothing } },
  PanelClassTeacherMatchingStage: { context: { seatIdx: 1 } },
  PanelClassTeacherMathStage: { context: { seatIdx: 2 } },
  PanelClassTeacherStage: { context: { seatIdx: 3 } },
} satisfies Samples;
