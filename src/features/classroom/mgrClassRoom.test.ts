/*
 * Tests how the class fills its seats, unlocks students and keeps its data over restarts and days.
 * Each test begins with a new player and a freshly started manager on small tables, and then calls
 * the manager directly. Time, ads and, in one test, chance are controlled, so that no test has to
 * wait or watch an ad.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { partly } from '../../core/partly';
import { registry } from '../../core/registry';
import { DAY } from '../../core/tools/seconds';
import { models } from '../../data/models/models';
import { byId, DAILY, listen, startData, startManagers, wait } from '../../data/testing';
import { mgrAlert } from '../../hub/mgrAlert';
import { mgrAdv } from '../../services/ads/mgrAdv';
import type { ClassRoleSummaryRow, ClassRoomRoleRow } from '../../tables/classroom';
import { type GoalRow, QUEST_TYPE, type QuestRow } from '../../tables/progress';
import './canteen/mgrCanteen';
import { CLASS_ROLE_STATE, STUDENT_READY_TIME } from './constants';
import { mgrClassRoom } from './mgrClassRoom';
import './singing/mgrCourseMusic';

/**
 * One more than the six seats, so that somebody free is left over even when the class is full.
 */
const FREE = [2, 5, 6, 8, 10, 16, 17];
const QUEST = 1;
const AD = 11;
const GUEST = 13;
const student = (id: number, more: Partial<ClassRoomRoleRow> = {}) =>
  partly<ClassRoomRoleRow>({ id, name: `S${id}`, contractIdx: id, ...more });
const rows = [
  ...FREE.map((id) => student(id)),
  student(QUEST, { unlockQuestId: '5001' }),
  ...[AD, 12, GUEST, 14].map((id) => student(id, { bAdUnlock: true })),
];
const ids = rows.map(({ id }) => id);
/**
 * Links the ids of one student: a number in class, the same number as text in the canteen. The
 * canteen test relies on this link.
 */
const summary = (id: number) =>
  partly<ClassRoleSummaryRow>({
    id,
    map_id_in_class_room_role_db: id,
    map_id_in_canteen_role_db: `${id}`,
    map_id_in_course_music_role_db: '',
    map_id_in_make_baby_role_db: '',
  });
/**
 * All students may sit on all six seats, so a test can choose its seat freely. Quest 5001 has a
 * single goal, which one `SIGN` fulfils.
 */
const tables = {
  class_room_role_db: byId(...rows),
  class_room_seat_db: byId(...[0, 1, 2, 3, 4, 5].map((id) => ({ id, roleIds: ids }))),
  class_role_summary_db: byId(...ids.map(summary)),
  canteen_role_db: {},
  course_music_role_db: {},
  make_baby_role_db: {},
  quest_db: { 5001: partly<QuestRow>({ id: '5001', type: QUEST_TYPE.newFriend, gid: 0, goals: ['1'] }) },
  goal_db: { 1: partly<GoalRow>({ id: '1', actionId: 'SIGN', value: 1, type: 'min' }) },
  switch_db: { 1: DAILY },
};

let hasAds = false;
beforeEach(() => {
  // Reads `hasAds` at each call, so a test can turn ads on and off halfway.
  vi.spyOn(mgrAdv, 'checkActive').mockImplementation(() => hasAds);
  vi.spyOn(mgrAlert, 'alertDialog').mockImplementation(() => {});
  registry.mgrMakeBaby = partly({ adUnlockRole: {} });
  // Must come before `start`, so that the first six students are chosen while there are no ads.
  hasAds = false;
  start();
});
function start(isNewPlayer = true) {
  // The manager is one shared object that is started again and again, so it first stops listening
  // from its last start.
  mgrClassRoom.stopProcMsg();
  // With `isNewPlayer` false the saved data stay, which is how the tests imitate a restart.
  startData(tables, isNewPlayer);
  startManagers(mgrClassRoom);
}
const seated = () => Object.values(mgrClassRoom.getSeatDatas()).flatMap((each) => (each ? [each.roleId] : []));
/**
 * Finds somebody only because there are seven free students for six seats.
 */
const absent = () => FREE.find((id) => !seated().includes(id))!;

test('a new class has six different students, who stay until the next day, even after a restart', () => {
  const first = seated();
  expect(new Set(first).size).toBe(6);
  expect(mgrClassRoom.getOperateSeatCount()).toBe(6);
  // The second lesson was begun where lessons aren't counted.
  for (let lesson = 0; lesson < 2; lesson++) mgrClassRoom.finishCourse();
  start(false);
  // On the same day the lesson count is still 0; it becomes 1 only after the day has passed.
  expect([seated(), mgrClassRoom.getDailyCourseCount()]).toEqual([first, 0]);

  wait(DAY);
  start(false);
  expect([seated().length, mgrClassRoom.getDailyCourseCount()]).toEqual([6, 1]);
});

test('an empty seat fills by itself, with one student at a time', () => {
  mgrClassRoom.setStudentLeave(2);
  mgrClassRoom.setStudentStand(3);
  for (let second = 0; second < 3; second++) mgrClassRoom.onTimer();
  // Five students still have a seat, but only four seats count as ready for use: seat 2 is empty
  // and the student of seat 3 has stood up.
  expect([mgrClassRoom.hasStudentReady(), mgrClassRoom.getOperateSeatCount(), seated().length]).toEqual([true, 4, 5]);
  wait(STUDENT_READY_TIME);
  // One more seat is in use after the waiting time, not two.
  expect(mgrClassRoom.getOperateSeatCount()).toBe(5);
});

test('a student unlocked by a quest takes the next free seat before all others, once', () => {
  // Fulfils the goal of quest 5001 and so unlocks `QUEST`.
  models.mGoal.commit('SIGN');
  mgrClassRoom.randomStudent(0, true);
  expect(mgrClassRoom.getSeatDatas()[0]?.roleId).toBe(QUEST);
  // Fixes the draw, so that the second result doesn't depend on luck.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  mgrClassRoom.randomStudent(0, true);
  expect(mgrClassRoom.getSeatDatas()[0]?.roleId).not.toBe(QUEST);
});

test('nobody sits in class twice, even if she was called there before her turn', () => {
  models.mGoal.commit('SIGN');
  // Seats her by name while her turn as a newly unlocked student is still to come. Filling seat 3
  // afterwards must not use that turn to seat her again.
  mgrClassRoom.summonStudent(QUEST);
  mgrClassRoom.setStudentLeave(3);
  mgrClassRoom.randomStudent(3, true);
  // Six different ids prove both that seat 3 was filled and that nobody is there twice.
  expect(new Set(seated()).size).toBe(6);
});

test('students who must be unlocked by an ad only appear while there is one', () => {
  hasAds = true;
  mgrClassRoom.randomStudent(4, true);
  expect([mgrClassRoom.getSeatDatas()[4]?.roleId, mgrClassRoom.isLocked(GUEST)]).toEqual([GUEST, true]);
  expect(mgrClassRoom.getCanUseRoleIds(0)).toEqual(expect.arrayContaining([AD]));
  expect(mgrClassRoom.getCanUseRoleIds(0)).not.toContain(14);
  hasAds = false;
  // Without ads the locked guest loses her seat as soon as the seats are read.
  expect(mgrClassRoom.getSeatDatas()[4]).toBeNull();
});

test('the ad unlocks the student who was tapped, even if she has left her seat meanwhile', () => {
  hasAds = true;
  mgrClassRoom.randomStudent(4, true);
  hasAds = false;
  // Called for its effect, not its result: reading the seats without ads removes the guest. The
  // answer of the ad then has to find her by `roleId`, as seat 4 no longer names her.
  mgrClassRoom.getSeatDatas();
  mgrClassRoom.ads.unlock.onAnswer(true, { seatIdx: 4, roleId: GUEST });
  expect([mgrClassRoom.isAdUnlocked(GUEST), mgrClassRoom.getRoleState(GUEST)]).toEqual([true, CLASS_ROLE_STATE.STUDY]);
  expect(seated()).toContain(GUEST);
});

test('an ad brings in the student who is on her way, with or without an open classroom', () => {
  mgrClassRoom.setStudentLeave(2);
  mgrClassRoom.onTimer();
  // The student on her way isn't counted yet; the ad makes it six at once.
  expect(mgrClassRoom.getOperateSeatCount()).toBe(5);
  mgrClassRoom.ads.enter.onAnswer(true, { seatIdx: 2 });
  expect([mgrClassRoom.getOperateSeatCount(), mgrClassRoom.hasStudentReady()]).toEqual([6, false]);
});

test('an ad for an empty seat never brings a student who needs another ad', () => {
  hasAds = true;
  // No timer runs after this, so nobody is on her way and the ad itself must choose a student. Ads
  // are on, so locked students could be drawn too.
  mgrClassRoom.setStudentLeave(4);
  mgrClassRoom.ads.enter.onAnswer(true, { seatIdx: 4 });
  expect(mgrClassRoom.isLocked(mgrClassRoom.getSeatDatas()[4]!.roleId)).toBe(false);
});

test('a student who walks out does not free the seat if somebody else has been called to it', () => {
  const leaving = seated()[0]!;
  const summoned = absent();
  mgrClassRoom.summonStudent(summoned);
  // Names who is leaving. Seat 0 already belongs to the summoned student, so the call must change
  // nothing.
  mgrClassRoom.setStudentLeave(0, leaving);
  expect(mgrClassRoom.getSeatDatas()[0]?.roleId).toBe(summoned);
});

test('a summoned student takes the seat of the one who came first', () => {
  const replaced: number[] = [];
  const handler = listen({ STUDENT_SEAT_DATA_REPLACE: ({ seatIdx }) => replaced.push(seatIdx) });
  const summoned = absent();
  mgrClassRoom.summonStudent(summoned);
  // In a class that has just started, the first to have come sits on seat 0.
  expect([replaced, mgrClassRoom.getSeatDatas()[0]?.roleId]).toEqual([[0], summoned]);
  handler.stopProcMsg();
});

test('a student unlocked in the canteen is also unlocked in class, where she may already sit', () => {
  hasAds = true;
  mgrClassRoom.randomStudent(4, true);
  expect(mgrClassRoom.isLocked(GUEST)).toBe(true);
  registry.mgrCanteen.unlockRole(`${GUEST}`);
  // She keeps her seat, and only her lock is gone.
  expect([mgrClassRoom.getSeatDatas()[4]?.roleId, mgrClassRoom.isLocked(GUEST)]).toEqual([GUEST, false]);
});

test('levels rise to 4 and flowers to 5', () => {
  // Six rounds go past both limits, so the values show where each count stops. They are read after
  // a restart, which proves that they were saved as well.
  for (let times = 0; times < 6; times++) {
    mgrClassRoom.upgradeLevel(2);
    mgrClassRoom.addRoleFlowerCount(2);
  }
  start(false);
  expect([mgrClassRoom.getRoleLevel(2), mgrClassRoom.getRoleFlowerCount(2)]).toEqual([4, 5]);
});
