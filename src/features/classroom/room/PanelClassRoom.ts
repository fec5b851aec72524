/*
 * Runs the classroom screen: it seats students, offers ads that bring in more, and leads the
 * player through a course. The player picks a course, then a mode, then taps a student whose hand
 * is up, which opens the homework panel for that pair. The course and mode chosen so far are kept
 * in two fields, and cancelOperate clears both and brings the usual buttons back. Seats and
 * bystanders are redrawn from the saved seat data by refreshStudents, which runs on a schedule,
 * after class ads and when a student has left.
 */
import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import type { PanelName } from '../../../contracts/panels';
import type { ClassRoleId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { PROP, tween } from '../../../core/motion/tween';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { showGiftBag } from '../../../hub/game/showGiftBag';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToCollection } from '../../../hub/wayBack/backToCollection';
import { backToSuitFrom } from '../../../hub/wayBack/backToSuit';
import { WayOn } from '../../../hub/wayBack/WayOn';
import type { Sprite } from '../../../platform';
import { gridAd } from '../../../services/ads/gridAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { playTipRot } from '../../../ui/effects/loops';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { BYSTANDERS, CLASS_COURSE, STUDENT_READY_TIME } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';
import type { Student } from '../saved';
import { Bystanders } from './Bystanders';
import { ClassRoomView } from './ClassRoomView';
import { ClassSeats, isHere } from './ClassSeats';
import type { StudentItem } from './StudentItem';

const STAGE = 13100;
/** Statistics events. */
const EVENT = { shown: 2503, yearbook: 2530 };
/**
 * Keyed by student id and used only when her unlock ad is played: 11 sends 2918, 12 sends 2917,
 * and other ids send nothing.
 */
const TAPPED_FOR_AD: Readonly<Record<number, number>> = { 11: 2918, 12: 2917 };
/**
 * The entries invitation and adTap are indexes into lists of db.cop; the others are passed to the
 * services that show ads and other games.
 */
const SLOT = { grid: 6, icon: 5, otherGame: 4, invitation: 5, adTap: 0 };
/** The strip fits between the back button and the girl at the first desk. */
const OTHER_GAMES = { slot: 5, height: 128 };
const GRID_AD = 'grid_ad_class_room';
const WELCOME = 'zlv_95';
const WAIT = '等一等~';

type Mode = 'student' | 'teacher';
/** The homework of each course, for the player as a student and as the teacher. */
const STAGES: Readonly<Record<string, Readonly<Record<Mode, PanelName>>>> = {
  [CLASS_COURSE.PUZZLE]: { student: 'PanelClassStudentStage', teacher: 'PanelClassTeacherStage' },
  [CLASS_COURSE.MATCHING]: { student: 'PanelClassStudentMatchingStage', teacher: 'PanelClassTeacherMatchingStage' },
  [CLASS_COURSE.MATH]: { student: 'PanelClassStudentMathStage', teacher: 'PanelClassTeacherMathStage' },
};

/** The classroom: six students, who do homework with the player or let her mark it. */
export class PanelClassRoom extends ClassRoomView {
  /**
   * Set in buildUi, together with the bystanders. Both must exist before refreshStudents runs,
   * since it uses them without a check.
   */
  private seats!: ClassSeats;
  private bystanders!: Bystanders;
  /**
   * Null while no course is on. ClassSeats asks for this through isCourseOn, so that a student who
   * comes in during a course raises her hand too.
   */
  private curStageName: string | null = null;
  private curOperateName: Mode | null = null;
  /** Whether a student can be called in by an ad during this visit. */
  private bFindAdv = false;

  override buildUi() {
    // The buttons come in seat order, so the index is the seat the ad fills. Compare callAnyone,
    // which names no seat.
    for (const [seatIdx, { node }] of this.findButtons.entries()) {
      addUIButtonClick(node, () => mgrClassRoom.ads.enter.play({ seatIdx }));
    }
    this.own(gridAd(GRID_AD));
    showGiftBag([this.nodeGiftBag1, this.nodeGiftBag2, this.nodeGiftBag3], this.spriteRoleHead);
    this.own(MoreGameIcon.addTo(this.gameIcon, SLOT.icon));
    vGridAdNode.addTo(this.gridAdNode, SLOT.grid, this.panelName);
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);

    // Read once and kept, so the seat buttons, the find button and chooseMode agree for the whole
    // visit.
    this.bFindAdv = mgrAdv.checkActive('class_role_enter');
    this.findAdv.visible = this.bFindAdv;
    this.seats = this.own(
      new ClassSeats(this.seatNodes, {
        onTap: (seat, student) => this.onClickRole(seat, student),
        onLeft: () => this.refreshStudents(),
        isCourseOn: () => this.curStageName !== null,
      }),
    );
    const places = [this.nodeNewRole1, this.nodeNewRole2];
    const bAdNewRole = mgrAdv.checkActive('class_role_unlock');
    this.bystanders = this.own(
      new Bystanders(this.nodeLayoutNewRole, places, bAdNewRole, (id) => this.onClickNewRole(id)),
    );
    playTipRot(this.buttonFind.node);
    // Fills the room at once instead of waiting for the first scheduled run, which then keeps the
    // countdown and the arrivals up to date.
    this.refreshStudents();
    this.schedule(1, this.refreshStudents);
    this.listen();

    this.labelOperateTips.alpha = 0;
    this.uiFadeIn();
    mgrSound.playSound(WELCOME);
    GameStatistics.statisCommonEvent(EVENT.shown);
    this.own(GameStatistics.stay(STAGE));

    const { bOpenCourseSelect, opensEggWall, bOpenPuzzle, bOpenMaching } = this.context ?? {};
    if (bOpenCourseSelect) this.openCourseSelect();
    else if (opensEggWall) mgrAlert.openPanelLoading('PanelClassColorEggs');
    else {
      // A player who came for a certain course is not invited to anything, as the chance is then
      // 0.
      const chance = bOpenPuzzle || bOpenMaching ? 0 : db.cop.b_show_advget_dialog_ratio[SLOT.invitation];
      mgrGame.shwoJumpOtherGame(SLOT.otherGame);
      if (Mathf.randomEnable(chance)) this.invite();
    }
    // This must follow uiFadeIn above, because choosing a course replaces the buttons which that
    // call brings in. With both flags set, matching wins, since the second call overwrites the
    // course.
    if (bOpenPuzzle) this.onClickCourse(CLASS_COURSE.PUZZLE);
    if (bOpenMaching) this.onClickCourse(CLASS_COURSE.MATCHING);
  }
  private listen() {
    const wayOn = new WayOn(this, leadOn);
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      CLASS_ROOM_TO_COLLECT: () => this.close(),
      START_CONTRACT: () => {
        wayOn.isOpen = false;
        this.close();
      },
      // These three messages start a walk to the door. The seat is freed only at its end, when
      // onLeft refreshes the room.
      STUDENT_HAPPY_TO_OUTSIDE: ({ seatIdx }) => this.seats.sendHomeHappy(seatIdx),
      STUDENT_CRY_TO_OUTSIDE: ({ seatIdx }) => this.seats.sendHomeCrying(seatIdx),
      STUDENT_SEAT_DATA_REPLACE: ({ seatIdx }) => this.seats.sendOut(seatIdx),
      // An ad may have changed who sits where.
      ADV_SHOW_SUC: ({ advName }) => {
        // The prefix covers enter, unlock, summon and leave alike, so a new class ad named this
        // way refreshes the room as well.
        if (advName.startsWith('class_role_')) this.refreshStudents();
      },
    });
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    if (!isFocused) return;
    const { mgrPowerTest } = registry;
    mgrPowerTest.checkIcon(this.buttonStart.node, 'CLASS_ROOM');
    mgrPowerTest.checkIcon(this.buttonStartStudent.node, 'CLASS_ROOM', 'student');
    mgrPowerTest.checkIcon(this.buttonStartTeacher.node, 'CLASS_ROOM', 'teacher');
  }

  // The students on their seats.

  private refreshStudents() {
    // Can run as often as needed: a student who is already shown on her seat stays, and a seat
    // whose student is walking out is skipped.
    this.seats.refresh();
    const data = mgrClassRoom.getSeatDatas();
    for (const [seat, { node }] of this.findButtons.entries()) {
      // A seat counts as free while its student is still on her way. With the time at 100 and a
      // startTime of 130, the button shows until 130.
      this.showFindButton(node, this.bFindAdv && !isHere(data[seat]));
    }
    // With several on their way, the last in seat order is shown. The fallback to null matters:
    // findLast gives undefined when nobody is coming, and showArrival would take that for a
    // student.
    this.showArrival(Object.values(data).findLast((student) => student && !isHere(student)) ?? null);
    this.bystanders.refresh();
  }
  private showFindButton(node: Sprite, isShown: boolean) {
    node.visible = isShown;
    // Hidden buttons stop here, so the ad is not reported as shown when the player cannot see it.
    if (!isShown) return;
    const { isStrict } = mgrAdv;
    node.getChildByName('normal')!.visible = !isStrict;
    node.getChildByName('strict')!.visible = isStrict;
    mgrAdv.statisVideoShowOnce(this, 'class_role_enter');
  }
  /** Shows the button with the student who is on her way. */
  private showArrival(student: Student | null) {
    this.buttonFind.node.visible = student !== null;
    if (student) {
      // Above zero here, because only students whose startTime is still ahead get this far.
      const left = student.startTime - Timer.time;
      this.findRoleIcon.loadImage(db.get_class_room_role_db(student.roleId)?.iconUrl);
      this.labelFindTime.text = formatTime(left);
      // The bar runs down with the wait: at half of STUDENT_READY_TIME left, progress is 0.5.
      this.barMaskFind.progress = left / STUDENT_READY_TIME;
    }
    this.nodeLayout.updateLayout(0.2);
  }

  // A course, and the player's part in it.

  on_click_buttonStart() {
    this.pulseStart();
    // During the guide there is no choice of course; the puzzle begins directly.
    if (_G.isGuiding) this.onClickCourse(CLASS_COURSE.PUZZLE);
    else this.openCourseSelect();
  }
  private openCourseSelect() {
    const fOnClickCourse = (course: string) => this.onClickCourse(course);
    mgrAlert.openPanelLoading('PanelClassRoomCourseSelect', { fOnClickCourse });
  }
  onClickCourse(course: string) {
    // The course panel calls back later, when this room may already be gone.
    if (!course || this.isDisposed) return;
    this.curStageName = course;
    this.uiFadeOut();
  }
  on_click_buttonStartStudent() {
    this.chooseMode('student');
  }
  on_click_buttonStartTeacher() {
    this.chooseMode('teacher');
  }
  private chooseMode(mode: Mode) {
    // The order of these checks matters: nobody may be walking out, then somebody must be able to
    // work, and only then is an ad offered. No mode is stored until setOperate, so after an ad the
    // player can tap the same button again.
    if (this.seats.bLeave) return mgrAlert.alertText(WAIT);
    if (mgrClassRoom.getOperateSeatCount() > 0) return this.setOperate(mode);
    if (!this.bFindAdv) return mgrAlert.alertDialog('耐心等待同学吧！');
    mgrAdv.statisVideoShow('class_role_enter');
    mgrAlert.openPanelLoading('PanelAdvDialog', {
      ad: mgrClassRoom.ads.enter,
      desc: '教室里没有人了，先让更多的同学进来吧！',
      confirmText: '立即补充',
      confirm: () => this.callAnyone(),
      clickType: db.cop.ad_click_type[SLOT.adTap],
    });
  }
  private callAnyone() {
    // Without a seatIdx the ad is not tied to one seat.
    mgrClassRoom.ads.enter.play({});
  }
  private setOperate(mode: Mode) {
    // A second tap on the same mode must not raise the hands again.
    if (this.curOperateName === mode) return;
    this.curOperateName = mode;
    this.seats.raiseHands();
    this.hideModes();
    this.labelOperateTips.text = `选择一位同学${mode === 'student' ? '完成作业' : '批改作业'}`;
    tween(this.labelOperateTips, true).to(0.3, PROP.ALPHA1).start();
  }
  private onClickRole(seatIdx: number, student: StudentItem) {
    const data = mgrClassRoom.getSeatDatas()[seatIdx];
    // A student who needs an ad leaves when there is none left, and one who is on her way out must not be stopped.
    if (!data || this.seats.isLeaving(seatIdx)) return this.refreshStudents();
    // The lock comes before the homework, so even during a course a locked student plays her ad
    // first.
    if (mgrClassRoom.isLocked(data.roleId)) return mgrClassRoom.ads.unlock.play({ seatIdx, roleId: data.roleId });
    // Homework needs both a raised hand and a course; otherwise the student just says something.
    const stages = student.bHandUp && this.curStageName ? STAGES[this.curStageName] : undefined;
    if (!stages) return student.showRandomTalkBubble();
    // A student who comes in after the course was chosen but before the mode raises her hand
    // already, so the mode can still be null here and the teacher's panel is taken.
    mgrAlert.openPanelLoading(stages[this.curOperateName ?? 'teacher'], { seatIdx }, () => this.cancelOperate());
  }
  /**
   * Clearing the mode is what lets setOperate accept the same mode next time. The buttons return
   * from where they are now, so this also works when the usual ones are already in place.
   */
  private cancelOperate() {
    for (const student of this.seats.students.values()) student.setHandDown();
    this.curStageName = null;
    this.curOperateName = null;
    this.uiFadeIn(true);
  }

  // The other buttons.

  override on_click_buttonClose() {
    // The room stays open until the walk is over and its seat has been cleared.
    if (this.seats.bLeave) return mgrAlert.alertText(WAIT);
    mgrAlert.askToLeave('school', () => this.close());
  }
  on_click_buttonClose2() {
    mgrVideoRecorder.stopRecordGameVideo();
    this.cancelOperate();
  }
  on_click_buttonFind() {
    this.cancelOperate();
    if (this.bFindAdv) this.callAnyone();
    else mgrAlert.alertDialog('下一个同学会在倒计时结束后进入哦~');
  }
  on_click_buttonGraduation() {
    this.cancelOperate();
    GameStatistics.statisCommonEvent(EVENT.yearbook);
    mgrAlert.openPanelLoading('PanelSchoolYearbook');
  }

  /** Offers to bring in a student who is not here. */
  private invite() {
    // Students who are still on their way are in the seat data too, so they are not invited a
    // second time.
    const seated = Object.values(mgrClassRoom.getSeatDatas()).map((student) => student?.roleId);
    const canCome = (id: ClassRoleId) => !seated.includes(id) && !mgrClassRoom.needsQuest(id);
    const absent = Object.values(db.get_class_room_role_db_map()).filter(({ id }) => canCome(id));
    // Leaving on an empty list also guarantees that the random pick below finds somebody.
    if (absent.length === 0 || !mgrAdv.checkActive('class_role_unlock')) return;
    const favourites = absent.filter(({ id }) => BYSTANDERS.includes(id));
    // The manager is asked only when a favourite is absent, and the alert is recorded only when
    // one is really going to be offered.
    const isFavoured = favourites.length > 0 && mgrClassRoom.checkIfAlertClassRoomRole();
    if (isFavoured) mgrClassRoom.recordAlertClassRoomRoleCd();
    const guest = randomOne(isFavoured ? favourites : absent)!;
    const accept = () => this.onClickNewRole(guest.id);
    const ad = this.adFor(guest.id).with({ roleId: guest.id });
    mgrAlert.alertAdvDialog2(ad, `是否邀请${guest.name}来上课？`, '恭喜', accept, '免费邀请', guest.iconUrl, 1);
  }
  private onClickNewRole(roleId: ClassRoleId) {
    const ad = this.adFor(roleId);
    // False for a summon ad and undefined for a student without an entry; in both cases no event
    // is sent, but the ad still plays.
    const event = ad === mgrClassRoom.ads.unlock && TAPPED_FOR_AD[roleId];
    if (event) GameStatistics.statisCommonEvent(event);
    ad.play({ roleId });
  }
  /** Some students must be unlocked by an ad before others can call them in. */
  private adFor(roleId: ClassRoleId) {
    // A student with bAdUnlock gets the unlock ad until she is unlocked, and the summon ad from
    // then on. An id without a row also gets summon.
    const isLocked = db.get_class_room_role_db(roleId)?.bAdUnlock && !mgrClassRoom.isAdUnlocked(roleId);
    return mgrClassRoom.ads[isLocked ? 'unlock' : 'summon'];
  }
}

/**
 * A player who came here for pieces of a character or a pet, or for a garment on the egg wall, goes back there.
 * Everyone else goes to the hub.
 */
function leadOn() {
  const { mgrCollect } = registry;
  const { QX, ZSY } = ROLEIDX_NAME_MAP;
  const collected = mgrCollect.getCollectRoleIdx();
  // The first match wins, so pieces of a character come before the pet and the egg wall. The last
  // check also does the going back, and only its falsy result leads to the hub.
  if (collected === QX || collected === ZSY) backToCollection(collected);
  else if (mgrCollect.getCollectPetId() === PETID_NAME_MAP.WYMX) mgrAlert.openGameLoading('PanelUnlockWYMX');
  else if (!backToSuitFrom(PART_SOURCE.eggWall)) mgrGame.tryEnterMain();
}
