import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import type { Playtest } from '../playtest';
import type { Samples } from '../Sample';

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

export default {
  PanelClassOutSide: { prepare: makeTwoCry, context: { crySeatIdx: 0 } },
  PanelClassRoleDetail: { context: { roleId: 8 } },
  PanelClassRoom: { prepare: freeSeats, isComplete: canStart },
} satisfies Samples;
