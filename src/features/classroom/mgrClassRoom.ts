import { mgrPart } from '../../avatar/parts/mgrPart';
import type { ClassRoleId, ModelId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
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

  private static seatDatas: Record<number, Student | null> = {};
  private static standDatas: Saved<typeof SAVED.KEY_CLASS_ROOM_STAND_DATA> = [];
  private static studentOrder = 0;
  private static usedNewRole: Saved<typeof SAVED.KEY_CLASS_ROOM_USED_NEW_ROLE> = {};
  /** The students who were unlocked by an ad or a quest. */
  static adUnlockedRole: Saved<typeof SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE> = {};
  private static roleLevelData: Saved<typeof SAVED.KEY_CLASS_ROOM_ROLE_LEVEL_DATA> = {};
  private static courseData: Saved<typeof SAVED.KEY_CLASS_ROOM_COURSE_DATA> = {};
  private static courseAdData: Saved<typeof SAVED.KEY_CLASS_ROOM_COURSE_AD_DATA> = {};
  private static clock: Timer | null = null;

  static override onload() {
    this.loadRecord();
    const isFirstStart = FileRecord.getData(SAVED.KEY_CLASS_ROOM_SEATS_DATA) === undefined;
    this.winByQuests();
    if (isFirstStart) this.fillSeats();
    this.saveData();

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
  private static loadRecord() {
    const known = db.get_class_room_role_db_map();
    const isKnown = (student: Student | null) => !student || known[student.roleId];
    const seats = FileRecord.getData(SAVED.KEY_CLASS_ROOM_SEATS_DATA) ?? {};
    this.seatDatas = Object.fromEntries(Object.entries(seats).filter(([, student]) => isKnown(student)));
    this.standDatas = FileRecord.getData(SAVED.KEY_CLASS_ROOM_STAND_DATA).filter(isKnown);
    this.studentOrder = FileRecord.getData(SAVED.KEY_CLASS_ROOM_STUDENT_ORDER);
    this.usedNewRole = FileRecord.getData(SAVED.KEY_CLASS_ROOM_USED_NEW_ROLE);
    this.adUnlockedRole = FileRecord.getData(SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE);
    this.courseData = { ...FileRecord.getData(SAVED.KEY_CLASS_ROOM_COURSE_DATA), [CLASS_COURSE.MATH]: true };
    this.courseAdData = { ...FileRecord.getData(SAVED.KEY_CLASS_ROOM_COURSE_AD_DATA), [CLASS_COURSE.MATH]: true };
    const levels = FileRecord.getData(SAVED.KEY_CLASS_ROOM_ROLE_LEVEL_DATA);
    const start = Object.keys(known).map((id) => [id, { level: 0, flowerCount: 0 }]);
    this.roleLevelData = { ...Object.fromEntries(start), ...levels };
  }
  private static winByQuests() {
    for (const [roleId, questId] of Object.entries(ROLE_QUESTID)) {
      if (models.mQuest.isCommitable(questId)) this.adUnlockedRole[roleId] = true;
    }
  }

  static saveData() {
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_COURSE_DATA, this.courseData);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_COURSE_AD_DATA, this.courseAdData);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_AD_UNLOCKED_ROLE, this.adUnlockedRole);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_USED_NEW_ROLE, this.usedNewRole);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_STUDENT_ORDER, this.studentOrder);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_STAND_DATA, this.standDatas);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_SEATS_DATA, this.seatDatas);
    FileRecord.setData(SAVED.KEY_CLASS_ROOM_ROLE_LEVEL_DATA, this.roleLevelData);
  }

  // Seats.

  private static fillSeats() {
    this.seatDatas = {};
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
    // A student may have been unlocked in another lesson since she sat down.
    for (const [, student] of this.seated) student.bAdv = this.isLocked(student.roleId);
    if (!mgrAdv.checkActive('class_role_unlock')) {
      const teasers = this.seated.filter(([, { bAdv }]) => bAdv);
      for (const [seat] of teasers) this.seatDatas[seat] = null;
      if (teasers.length > 0) this.saveData();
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
    for (const [, student] of this.seated) if (this.isArriving(student)) student.startTime = Timer.time;
    this.saveData();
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
    this.seatDatas[seatIdx] = {
      roleId,
      order: this.studentOrder,
      startTime: Timer.time + seconds,
      bAdv: this.isLocked(roleId),
    };
    this.usedNewRole[roleId] = true;
    this.standDatas = this.standDatas.filter((each) => each?.roleId !== roleId);
    this.studentOrder += 1;
    this.saveData();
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
    return ids.find((id) => rows[id]?.unlockQuestId && !this.usedNewRole[id]) ?? randomOne(ids);
  }

  /** Brings a student in at once. If all suitable seats are taken, she replaces the student who came first. */
  static summonStudent(roleId: ClassRoleId) {
    const own = this.seatOf(roleId);
    if (own) {
      if (this.isArriving(own[1])) own[1].startTime = Timer.time;
      else Logger.log('教室中已有召唤角色');
      return this.saveData();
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
    if (roleId !== undefined && student.roleId !== roleId) return;
    this.seatDatas[seatIdx] = null;
    this.saveData();
  }

  // The corridor.

  static getStandDatas(): (Student | null)[] {
    return this.standDatas;
  }
  /** @public For a dot on the door to the corridor. */
  static hasStandRole(): boolean {
    return this.standDatas.some((student) => student !== null);
  }
  static hasStandPos(): boolean {
    return this.standDatas.filter((student) => student !== null).length < CLASS_STAND_COUNT;
  }
  /** Moves a student from her seat to the corridor. If that is full, the one who came first goes home. */
  static setStudentStand(seatIdx: number) {
    const student = this.seatDatas[seatIdx];
    if (!student) return Logger.warn('该座位上没有数据 seatIdx = ', seatIdx);
    this.standDatas = [...this.standDatas.filter((each) => each !== null), student].slice(-CLASS_STAND_COUNT);
    this.seatDatas[seatIdx] = null;
    this.saveData();
  }
  /** Removes the place from the line. */
  static clearStandData(place: number) {
    this.standDatas.splice(place, 1);
    this.saveData();
  }
  private static comfort(roleId: ClassRoleId): boolean {
    const place = this.standDatas.findIndex((student) => student?.roleId === roleId);
    if (place >= 0) this.setStandLeave(place);
    return place >= 0;
  }
  /** Leaves the place empty, without removing it. */
  static setStandLeave(place: number) {
    this.standDatas[place] = null;
    this.saveData();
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
    const isStanding = this.standDatas.some((student) => student?.roleId === roleId);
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
  private static winByAd({ roleId, seatIdx }: { roleId?: ClassRoleId; seatIdx?: number }): boolean {
    const id = roleId ?? (seatIdx === undefined ? undefined : this.seatDatas[seatIdx]?.roleId);
    const row = db.get_class_room_role_db(id);
    if (!row || this.isAdUnlocked(row.id)) return false;
    this.adUnlockedRole[row.id] = true;
    countWon(GAMES.classroom, row.id);
    models.mGoal.commit('CLASS_ROOM_ROLE_UNLOCK', 1, row.id);
    this.summonStudent(row.id);
    this.saveData();
    mgrAlert.alertDialog(`恭喜你解锁了${row.name}！`);
    return true;
  }

  static getRoleLevel(roleId: ClassRoleId): number {
    return this.roleLevelData[roleId]?.level ?? 0;
  }
  static upgradeLevel(roleId: ClassRoleId) {
    const level = this.getRoleLevel(roleId);
    if (level < MAX_LEVEL) {
      GameStatistics.statisCommonEvent(LEVEL_UP + level, roleId);
      this.roleLevelData[roleId] = { flowerCount: this.getRoleFlowerCount(roleId), level: level + 1 };
    }
    _G.sendMsg('CLASS_ROLE_LEVEL_CHANGE');
    this.saveData();
  }
  static getRoleFlowerCount(roleId: ClassRoleId): number {
    return this.roleLevelData[roleId]?.flowerCount ?? 0;
  }
  static addRoleFlowerCount(roleId: ClassRoleId) {
    const flowerCount = Math.min(this.getRoleFlowerCount(roleId) + 1, MAX_FLOWERS);
    this.roleLevelData[roleId] = { level: this.getRoleLevel(roleId), flowerCount };
    this.saveData();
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
    this.courseData[course] = true;
    if (COUNTED_COURSES.includes(course)) this.courseAdData[course] = true;
    this.saveData();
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
