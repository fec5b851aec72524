import { mgrPart } from '../../avatar/parts/mgrPart';
import type { ClassRoleId, ModelId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { isMarked, mark } from '../../core/save/marks';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { randomOne } from '../../core/tools/picks';
import { COMMIT_MODE } from '../../data/models/COMMIT_MODE';
import { DailyCount } from '../../data/models/DailyCount';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { goToNewDay } from '../../hub/game/afterGame';
import { getStudent } from '../../hub/game/roleAnimations';
import { mgrAlert } from '../../hub/mgrAlert';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { HOMEWORK_RATING, type HomeworkRating } from '../../tables/classroom';
import { QUEST_TYPE } from '../../tables/progress';
import {
  alertClassRoomRoleCd,
  BYSTANDERS,
  CLASS_COURSE,
  CLASS_ROLE_STATE,
  CLASS_SEAT_COUNT,
  CLASS_STAND_COUNT,
  MAX_LEVEL,
  ROLE_QUESTID,
  STUDENT_READY_TIME,
} from './constants';
import { SAVED, type Student } from './saved';
import { countWon, GAMES, isWon } from './unlocks';

const MAX_FLOWERS = 5;
/** How many students who need an ad can appear at the same time. */
const MAX_TEASERS = 5;
/** Until an ad unlocks her, this student has a fixed seat. */
const GUEST = 13;
const SEAT_OF_GUEST = 4;
const SEATS = Mathf.makeArray(CLASS_SEAT_COUNT);

const lessons = DailyCount.saved(SAVED.KEY_CLASS_ROOM_DAILY_COURSE_COUNT, 1);
const COURSES_FOR_AD = 2;
/** Statistics event: a student rises from level 0. The numbers of the next levels follow. */
const LEVEL_UP = 2562;

const COURSE_OPENED: Readonly<Record<string, string>> = {
  [CLASS_COURSE.CANTEEN]: '恭喜你解锁了食堂值日！',
  [CLASS_COURSE.MUSIC]: '恭喜你解锁了歌唱课！',
  [CLASS_COURSE.PUZZLE]: '恭喜你解锁了拼图课！',
  [CLASS_COURSE.MATCHING]: '恭喜你解锁了连线课！',
};
/** The courses for which the statistics count the opening by an ad. */
const COUNTED_COURSES: readonly string[] = [CLASS_COURSE.PUZZLE, CLASS_COURSE.MATCHING];

type Id = string | number | null;
function gamesOf(studentId: Id, canteenId: Id, singerId: Id, parentId: Id) {
  const games = [
    [GAMES.classroom, studentId],
    [GAMES.canteen, canteenId],
    [GAMES.singing, singerId],
    [GAMES.babies, parentId],
  ] as const;
  return games.flatMap(([game, id]) => (id === null ? [] : [[game, id] as const]));
}

/** The classroom: who sits there, stands in the corridor or is on her way, and what the students have achieved. */
export class mgrClassRoom extends _mgrBase {
  /** The ads that several screens offer. Their effect stays even if the screen has been closed. */
  static readonly ads = {
    unlock: new AskedAd('class_role_unlock', (wish) => this.winByAd(wish)),
    enter: new AskedAd('class_role_enter', (wish) => this.letIn(wish.seatIdx)),
    summon: new AskedAd('class_role_summon', (wish) => this.summonStudent(wish.roleId)),
    comfort: new AskedAd('class_role_leave', (wish) => this.comfort(wish.roleId)),
    lessons: new AskedAd('add_class_course_count', () => {
      this.addDailyCourseCount(COURSES_FOR_AD);
      mgrAlert.alertText(`已获得${COURSES_FOR_AD}次上课次数~`);
    }),
  };

  private static clock: Timer | null = null;

  static override onload() {
    this.removeUnknown();
    for (const [roleId, questId] of Object.entries(ROLE_QUESTID)) {
      if (models.mQuest.isCommitable(questId)) mark(SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE, roleId);
    }
    mark(SAVED.KEY_CLASS_ROOM_COURSE_DATA, CLASS_COURSE.MATH);
    mark(SAVED.KEY_CLASS_ROOM_COURSE_AD_DATA, CLASS_COURSE.MATH);
    if (FileRecord.getData(SAVED.KEY_CLASS_ROOM_SEATS_DATA) === undefined) this.fillSeats();

    for (const { id } of Object.values(db.get_class_room_role_db_map())) {
      if (this.getRoleState(id) === CLASS_ROLE_STATE.LOCKED) continue;
      models.mGoal.commit('CLASS_ROOM_ROLE_UNLOCK', 1, id, COMMIT_MODE.keepLarger);
    }
    this.listen();
    this.clock?.stop();
    this.clock = Timer.callLoop(1, () => this.onTimer());
  }
  static override beginDay() {
    this.fillSeats();
  }

  private static listen() {
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb }) => {
        if (questDb.type !== QUEST_TYPE.newFriend || questDb.gid !== 0) return;
        for (const { id, unlockQuestId } of Object.values(db.get_class_room_role_db_map())) {
          if (unlockQuestId === questDb.id) models.mGoal.commit('CLASS_ROOM_ROLE_UNLOCK', 1, id);
        }
      },
    });
  }

  /** Students who are no longer in the tables lose their places. */
  private static removeUnknown() {
    const known = db.get_class_room_role_db_map();
    for (const [seat, { roleId }] of this.seated) if (!known[roleId]) this.setSeat(seat, null);
    this.setStandDatas(this.getStandDatas().filter((student) => !student || known[student.roleId]));
  }

  // Seats.

  private static get seatDatas(): Record<number, Student | null> {
    return FileRecord.getData(SAVED.KEY_CLASS_ROOM_SEATS_DATA) ?? {};
  }
  private static setSeat(seat: number, student: Student | null) {
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_SEATS_DATA, { ...this.seatDatas, [seat]: student });
  }
  private static fillSeats() {
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_SEATS_DATA, {});
    for (const seat of SEATS) this.randomStudent(seat, true);
  }
  /** The seats that are taken, with their students. */
  private static get seated(): [seat: number, student: Student][] {
    return Object.entries(this.seatDatas).flatMap(([seat, student]) => (student ? [[Number(seat), student]] : []));
  }
  private static seatOf(roleId: ClassRoleId): [seat: number, student: Student] | undefined {
    return this.seated.find(([, student]) => student.roleId === roleId);
  }
  private static isArriving = ({ startTime }: Student) => startTime > Timer.time;

  /** The students by seat. Those who need an ad leave when there is none. */
  static getSeatDatas(): Record<number, Student | null> {
    if (!mgrAdv.checkActive('class_role_unlock')) {
      for (const [seat, { roleId }] of this.seated) if (this.isLocked(roleId)) this.setSeat(seat, null);
    }
    return this.seatDatas;
  }
  static getEmptySeatIndex(): number | null {
    return SEATS.find((seat) => !this.seatDatas[seat]) ?? null;
  }
  /** How many students are here and can be taught. */
  static getOperateSeatCount(): number {
    return this.seated.filter(([, student]) => !this.isArriving(student)).length;
  }
  static hasStudentReady(): boolean {
    return this.seated.some(([, student]) => this.isArriving(student));
  }
  /** The student who is on her way arrives now. */
  static setStudentFinishReady() {
    for (const [seat, student] of this.seated) {
      if (this.isArriving(student)) this.setSeat(seat, { ...student, startTime: Timer.time });
    }
  }

  /** Runs every second. While a seat is empty, one student is on her way to it. */
  static onTimer() {
    const seat = this.getEmptySeatIndex();
    if (seat !== null && !this.hasStudentReady()) this.randomStudent(seat);
  }
  /** Gives the seat to a student, at once or in a few minutes. With `withoutAds`, none comes who needs an ad. */
  static randomStudent(seatIdx: number, isImmediate = false, withoutAds = false) {
    const isGuestDue =
      seatIdx === SEAT_OF_GUEST && !withoutAds && !this.isAdUnlocked(GUEST) && mgrAdv.checkActive('class_role_unlock');
    const roleId = isGuestDue ? GUEST : this.nextStudent(seatIdx, withoutAds);
    if (roleId !== null) this.seat(seatIdx, roleId, isImmediate ? 0 : STUDENT_READY_TIME);
  }
  /**
   * An ad brings a student in: the one who is on her way, or else anyone. Returns false if all seats, or the given one,
   * have been taken meanwhile.
   */
  private static letIn(wantedSeat: number | undefined): boolean {
    const arriving = this.seated.find(([, student]) => this.isArriving(student))?.[0];
    const seat = wantedSeat ?? arriving ?? this.getEmptySeatIndex();
    if (seat === null) return false;
    if (seat === arriving) this.setStudentFinishReady();
    else if (this.seatDatas[seat]) return false;
    else this.randomStudent(seat, true, true);
    return true;
  }
  private static seat(seatIdx: number, roleId: ClassRoleId, seconds = 0) {
    const order = FileRecord.getData(SAVED.KEY_CLASS_ROOM_STUDENT_ORDER);
    this.setSeat(seatIdx, { roleId, order, startTime: Timer.time + seconds });
    this.setStandDatas(this.getStandDatas().filter((student) => student?.roleId !== roleId));
    mark(SAVED.KEY_CLASS_ROOM_USED_NEW_ROLE, roleId);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_STUDENT_ORDER, order + 1);
  }

  /** The students who may take the seat. */
  static getCanUseRoleIds(seatIdx = 0, withoutAds = false): ClassRoleId[] {
    const seated = this.seated.map(([, { roleId }]) => roleId);
    const rows = db.get_class_room_role_db_map();
    const teasers = seated.filter((id) => this.isLocked(id)).length;
    const hasAd = mgrAdv.checkActive('class_role_unlock');
    const mayTease = (id: ClassRoleId) =>
      id !== GUEST && !BYSTANDERS.includes(id) && !withoutAds && hasAd && teasers < MAX_TEASERS;
    const mayCome = (id: ClassRoleId) => !this.isLocked(id) || (!this.needsQuest(id) && mayTease(id));
    const suitable = db.get_class_room_seat_db(seatIdx)?.roleIds ?? [];
    return suitable.filter((id) => rows[id] && !seated.includes(id) && mayCome(id));
  }
  /** A student who was unlocked by a quest, and has never been in class, comes before all others. */
  private static nextStudent(seatIdx: number, withoutAds: boolean): ClassRoleId | null {
    const ids = this.getCanUseRoleIds(seatIdx, withoutAds);
    const rows = db.get_class_room_role_db_map();
    const isNew = (id: ClassRoleId) => !isMarked(SAVED.KEY_CLASS_ROOM_USED_NEW_ROLE, id);
    return ids.find((id) => rows[id]?.unlockQuestId && isNew(id)) ?? randomOne(ids);
  }

  /** Brings a student in at once. If all suitable seats are taken, she replaces the student who came first. */
  static summonStudent(roleId: ClassRoleId) {
    const own = this.seatOf(roleId);
    if (own) {
      const [seat, student] = own;
      if (!this.isArriving(student)) return Logger.log('教室中已有召唤角色');
      return this.setSeat(seat, { ...student, startTime: Timer.time });
    }
    const seats = SEATS.filter((seat) => db.get_class_room_seat_db(seat)?.roleIds.includes(roleId));
    const taken = this.seated.filter(([seat]) => seats.includes(seat));
    const free =
      seats.find((seat) => !this.seatDatas[seat]) ?? taken.findLast(([, each]) => this.isArriving(each))?.[0];
    if (free !== undefined) return this.seat(free, roleId);
    const first = taken
      .filter(([, each]) => !(each.roleId === GUEST && this.isLocked(GUEST)))
      .sort(([, one], [, other]) => one.order - other.order)[0];
    if (!first) return;
    this.seat(first[0], roleId);
    _G.sendMsg('STUDENT_SEAT_DATA_REPLACE', { seatIdx: first[0] });
  }
  /** Frees a seat. With `roleId`, only if this student still has it. */
  static setStudentLeave(seatIdx: number, roleId?: ClassRoleId) {
    const student = this.seatDatas[seatIdx];
    if (!student) return Logger.warn('该座位上没有数据 seatIdx = ', seatIdx);
    if (roleId === undefined || student.roleId === roleId) this.setSeat(seatIdx, null);
  }

  // The corridor.

  static getStandDatas(): readonly (Student | null)[] {
    return FileRecord.getData(SAVED.KEY_CLASS_ROOM_STAND_DATA);
  }
  private static setStandDatas(students: (Student | null)[]) {
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_STAND_DATA, students);
  }
  /** @public For a dot on the door to the corridor. */
  static hasStandRole(): boolean {
    return this.getStandDatas().some((student) => student !== null);
  }
  static hasStandPos(): boolean {
    return this.getStandDatas().filter((student) => student !== null).length < CLASS_STAND_COUNT;
  }
  /** Moves a student from her seat to the corridor. If that is full, the one who came first goes home. */
  static setStudentStand(seatIdx: number) {
    const student = this.seatDatas[seatIdx];
    if (!student) return Logger.warn('该座位上没有数据 seatIdx = ', seatIdx);
    this.setStandDatas([...this.getStandDatas().filter((each) => each !== null), student].slice(-CLASS_STAND_COUNT));
    this.setSeat(seatIdx, null);
  }
  /** Removes the place from the line. */
  static clearStandData(place: number) {
    this.setStandDatas(this.getStandDatas().toSpliced(place, 1));
  }
  private static comfort(roleId: ClassRoleId): boolean {
    const place = this.getStandDatas().findIndex((student) => student?.roleId === roleId);
    if (place >= 0) this.setStandLeave(place);
    return place >= 0;
  }
  /** Leaves the place empty, without removing it. */
  static setStandLeave(place: number) {
    this.setStandDatas(this.getStandDatas().map((student, each) => (each === place ? null : student)));
  }

  // Students.

  /** Whether the student only comes after a quest that is not done yet. */
  static needsQuest(roleId: ClassRoleId): boolean {
    const questId = db.get_class_room_role_db_map()[roleId]?.unlockQuestId;
    return !!questId && !models.mQuest.isCommitable(questId);
  }
  /** Whether the student's quest is not done yet, or her ad not watched. */
  static isLocked(roleId: ClassRoleId): boolean {
    const row = db.get_class_room_role_db_map()[roleId];
    return row?.unlockQuestId ? this.needsQuest(roleId) : !!row?.bAdUnlock && !this.isAdUnlocked(roleId);
  }
  static getRoleState(roleId: ClassRoleId) {
    if (this.isLocked(roleId)) return CLASS_ROLE_STATE.LOCKED;
    const seat = this.seatOf(roleId);
    if (seat) return this.isArriving(seat[1]) ? CLASS_ROLE_STATE.WAIT : CLASS_ROLE_STATE.STUDY;
    const isStanding = this.getStandDatas().some((student) => student?.roleId === roleId);
    return isStanding ? CLASS_ROLE_STATE.STAND : CLASS_ROLE_STATE.FREE;
  }
  static isAdUnlocked(roleId: ClassRoleId): boolean {
    return isWon(GAMES.classroom, roleId);
  }
  /** Checks the same character in all four games. Only one of the ids is given; the others are null. */
  static checkIfRoleUnlock(studentId: Id, canteenId: Id, singerId: Id, parentId: Id): boolean {
    return gamesOf(studentId, canteenId, singerId, parentId).some(([game, id]) => isWon(game, id));
  }
  /** Tells the statistics that a character was unlocked in the game whose id is given. */
  static statisRoleUnlock(studentId: Id, canteenId: Id, singerId: Id, parentId: Id) {
    for (const [game, id] of gamesOf(studentId, canteenId, singerId, parentId)) countWon(game, id);
  }
  /** The students who were unlocked by an ad or a quest. */
  static get adUnlockedRole() {
    return FileRecord.getData(SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE);
  }
  private static winByAd({ roleId, seatIdx }: { roleId?: ClassRoleId; seatIdx?: number }): boolean {
    const id = roleId ?? (seatIdx === undefined ? undefined : this.seatDatas[seatIdx]?.roleId);
    const row = db.get_class_room_role_db(id);
    if (!row || this.isAdUnlocked(row.id)) return false;
    mark(SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE, row.id);
    countWon(GAMES.classroom, row.id);
    models.mGoal.commit('CLASS_ROOM_ROLE_UNLOCK', 1, row.id);
    this.summonStudent(row.id);
    mgrAlert.alertDialog(`恭喜你解锁了${row.name}！`);
    return true;
  }

  private static get honours() {
    return FileRecord.getData(SAVED.KEY_CLASS_ROOM_ROLE_LEVEL_DATA);
  }
  private static setHonours(roleId: ClassRoleId, level: number, flowerCount: number) {
    FileRecord.changeData(SAVED.KEY_CLASS_ROOM_ROLE_LEVEL_DATA, { [roleId]: { level, flowerCount } });
  }
  static getRoleLevel(roleId: ClassRoleId): number {
    return this.honours[roleId]?.level ?? 0;
  }
  static upgradeLevel(roleId: ClassRoleId) {
    const level = this.getRoleLevel(roleId);
    if (level < MAX_LEVEL) {
      GameStatistics.statisCommonEvent(LEVEL_UP + level, roleId);
      this.setHonours(roleId, level + 1, this.getRoleFlowerCount(roleId));
    }
    _G.sendMsg('CLASS_ROLE_LEVEL_CHANGE');
  }
  static getRoleFlowerCount(roleId: ClassRoleId): number {
    return this.honours[roleId]?.flowerCount ?? 0;
  }
  static addRoleFlowerCount(roleId: ClassRoleId) {
    this.setHonours(roleId, this.getRoleLevel(roleId), Math.min(this.getRoleFlowerCount(roleId) + 1, MAX_FLOWERS));
  }

  /** The rank that the character under contract has earned in class. */
  private static get earnedLevel() {
    const student = getStudent();
    return student && db.get_class_room_level_db_map()[this.getRoleLevel(student.id)];
  }
  static getXiuBiaoModelData(): { bYouXiu: boolean | null; wxModelId: ModelId | null; yxModelId: ModelId | null } {
    const level = this.earnedLevel;
    if (!level) {
      Logger.log('当前角色没有对应的课堂角色，不佩戴袖标！！！');
      return { bYouXiu: null, wxModelId: null, yxModelId: null };
    }
    const worn = Object.values(mgrPart.partsWear);
    const { wxModelId, yxModelId } = level;
    return { bYouXiu: level.yxPartIds.some((id) => worn.includes(id)), wxModelId, yxModelId };
  }
  /** @public For a room that shows the character's certificates. */
  static getJiangZhuangModelId(): ModelId | null {
    const level = this.earnedLevel;
    if (!level) Logger.log('当前角色没有对应的课堂角色，不显示奖状！！！');
    return level?.jzModelId ?? null;
  }

  // Courses.

  static getDailyCourseCount(): number {
    return lessons.count;
  }
  /** Adds lessons for today. Some ways lead into a lesson even when none is left; that one is free. */
  static addDailyCourseCount(count: number) {
    lessons.count += count;
    _G.sendMsg('CLASS_ROOM_COURSE_COUNT_CHANGED');
  }
  static finishCourse() {
    this.addDailyCourseCount(-1);
  }
  static tryAlertCourseCountNotEnough() {
    if (goToNewDay()) return;
    const ad = this.ads.lessons;
    if (!mgrAdv.offer('add_class_course_count')) return mgrAlert.alertDialog('今天已经没有次数了，明天再来吧~');
    const question = `今日免费上课次数已经耗尽，是否获取${COURSES_FOR_AD}次上课次数？`;
    mgrAlert.alertAdvDialog(ad, question, '提示', () => ad.play(), '免费获取');
  }
  /** Whether all lessons of today are used up. The player is then told, and may get more. */
  static isUsedUp(): boolean {
    if (this.getDailyCourseCount() > 0) return false;
    this.tryAlertCourseCountNotEnough();
    return true;
  }
  /** Every course is open. */
  static isCourseUnlocked(_course: string): boolean {
    return true;
  }
  static openCourse(course: string) {
    mark(SAVED.KEY_CLASS_ROOM_COURSE_DATA, course);
    if (COUNTED_COURSES.includes(course)) mark(SAVED.KEY_CLASS_ROOM_COURSE_AD_DATA, course);
    const text = COURSE_OPENED[course];
    if (text) mgrAlert.alertDialog(text);
  }
  /** The rating for homework with this score, from 0 to 100. */
  static calcRating(score: number): HomeworkRating {
    const ratings = db.get_student_stage_score_mapping_db_arr();
    return ratings.findLast((row) => row.score <= score)?.rating ?? HOMEWORK_RATING.fail;
  }

  // Invitations.

  static checkIfAlertClassRoomRole(): boolean {
    return Timer.time > FileRecord.getData(SAVED.KEY_LAST_ALERT_CLASS_ROOM_ROLE_TIME) + alertClassRoomRoleCd;
  }
  static recordAlertClassRoomRoleCd() {
    FileRecord.setData(SAVED.KEY_LAST_ALERT_CLASS_ROOM_ROLE_TIME, Timer.time);
  }
}

registry.mgrClassRoom = mgrClassRoom;
declare module '../../core/registry' {
  interface Registry {
    mgrClassRoom: typeof mgrClassRoom;
  }
}
