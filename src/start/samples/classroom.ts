import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import type { Playtest } from '../playtest';
import { nothing, type Samples } from '../Sample';

/** The students have walked to their seats. */
const canStart = (playtest: Playtest) => playtest.canTap('PanelClassRoom/cc_buttonStart');

/** Two seats have become free, and somebody is on her way. */
function freeSeats() {
  mgrClassRoom.setStudentLeave(1);
  mgrClassRoom.setStudentLeave(4);
  mgrClassRoom.onTimer();
}

/** One student has gone into the corridor, and one follows her. */
function makeTwoCry() {
  mgrClassRoom.setStudentStand(2);
}

const PLATE = ['11', '12', '31', '41'];

export default {
  PanelCanteen: { isComplete: (playtest) => playtest.canTap('PanelCanteen/cc_buttonStart') },
  PanelCourseMusic: { isComplete: (playtest) => playtest.isOpen('PanelCourseMusicSongSelect') },
  PanelCourseMusicSongSelect: { context: { fOnSelectSong: nothing, fOnClick: nothing } },
  PanelCourseMusicSuperSing: { context: { roleId: '17', fOnCancel: nothing } },
  PanelCanteenManagerSelect: { context: { fOnSelectManager: nothing } },
  PanelCanteenResult: { context: { roleId: '5', selectedFoodIds: PLATE, curFoodType: 3, bUsedAdv: false } },
  PanelCanteenReward: { context: { roleId: '17', correctCount: 2 } },
  PanelClassOutSide: { prepare: makeTwoCry, context: { crySeatIdx: 0 } },
  PanelClassRoleDetail: { context: { roleId: 8 } },
  PanelClassRoom: { prepare: freeSeats, isComplete: canStart },
} satisfies Samples;
