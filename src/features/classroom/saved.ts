import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';
import { STUDENT_READY_TIME } from './constants';

const student = shape.entry({
  roleId: shape.index(),
  /** Increases with each student who takes a seat. */
  order: shape.number(0),
  /** The time at which the student arrives. */
  startTime: shape.moment(STUDENT_READY_TIME),
});
/** A student on a seat or in the corridor. */
export type Student = shape.ValueOf<typeof student>;

export const SAVED = saveKeys({
  /** The students by seat. Missing before the first start. */
  KEY_CLASS_ROOM_SEATS_DATA: shape.optional(shape.mapOf(shape.nullable(student))),
  KEY_CLASS_ROOM_STAND_DATA: shape.listOf(shape.nullable(student)),
  KEY_CLASS_ROOM_STUDENT_ORDER: shape.number(0),
  /** Students who were unlocked by a quest, and have had their turn to be seated first. */
  KEY_CLASS_ROOM_USED_NEW_ROLE: shape.marks(),
  KEY_CLASS_ROOM_AD_UNLOCKED_ROLE: shape.marks(),
  KEY_CLASS_ROOM_ROLE_LEVEL_DATA: shape.mapOf(shape.fields({ level: shape.index(0), flowerCount: shape.index(0) })),
  /** Courses that were unlocked. All courses are open, so nothing depends on this. */
  KEY_CLASS_ROOM_COURSE_DATA: shape.marks(),
  KEY_CLASS_ROOM_COURSE_AD_DATA: shape.marks(),
  /** The lessons left today. */
  KEY_CLASS_ROOM_DAILY_COURSE_COUNT: shape.optional(shape.number()),
  /** When a student was last offered. */
  KEY_LAST_ALERT_CLASS_ROOM_ROLE_TIME: shape.past(0),

  KEY_CANTEEN_ROLE_AD_DATA: shape.marks(),
  KEY_COURSE_MUSIC_ROLE_AD_DATA: shape.marks(),
  KEY_COURSE_MUSIC_SONG_AD_DATA: shape.marks(),
});
