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

export default {
  PanelClassRoom: { prepare: freeSeats, isComplete: canStart },
} satisfies Samples;
