import type { PanelContexts, PanelName } from '../../../contracts/panels';
import type { ClassRoleId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { backToCollection } from '../../../hub/game/backToCollection';
import { GiftBags } from '../../../hub/game/GiftBags';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { MoreGameIcon } from '../../../services/otherGames/MoreGameIcon';
import { vGridAdNode } from '../../../services/otherGames/vGridAdNode';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe, playTipRot } from '../../../ui/effects/loops';
import { CLASS_COURSE, CLASS_SEAT_COUNT, STUDENT_READY_TIME } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';
import type { Student } from '../saved';
import { Bystanders } from './Bystanders';
import { StudentItem } from './StudentItem';

const STAGE = 13100;
/** Statistics events. */
const EVENT = { shown: 2503, yearbook: 2530 };
const TAPPED_FOR_AD: Readonly<Record<number, number>> = { 11: 2918, 12: 2917 };
const SLOT = { grid: 6, icon: 5, strip: 5, otherGame: 4, invitation: 5, exitQuestion: 10, adTap: 0 };
const GRID_AD = 'grid_ad_class_room';
const WELCOME = 'zlv_95';
/** These two are invited before all others. */
const FAVOURITES: readonly ClassRoleId[] = [14, 15];
const DOOR = 300;
const WAIT = '等一等~';

type Mode = 'student' | 'teacher';
/** The homework of each course, for the player as a student and as the teacher. */
const STAGES: Readonly<Record<string, Readonly<Record<Mode, PanelName>>>> = {
  [CLASS_COURSE.PUZZLE]: { student: 'PanelClassStudentStage', teacher: 'PanelClassTeacherStage' },
  [CLASS_COURSE.MATCHING]: { student: 'PanelClassStudentMatchingStage', teacher: 'PanelClassTeacherMatchingStage' },
  [CLASS_COURSE.MATH]: { student: 'PanelClassStudentMathStage', teacher: 'PanelClassTeacherMathStage' },
};

const NODES = {
  cc_nodeSeat1: 'Sprite',
  cc_nodeSeat2: 'Sprite',
  cc_nodeSeat3: 'Sprite',
  cc_nodeSeat4: 'Sprite',
  cc_nodeSeat5: 'Sprite',
  cc_nodeSeat6: 'Sprite',
  cc_buttonFindSeat1: 'UIButton',
  cc_buttonFindSeat2: 'UIButton',
  cc_buttonFindSeat3: 'UIButton',
  cc_buttonFindSeat4: 'UIButton',
  cc_buttonFindSeat5: 'UIButton',
  cc_buttonFindSeat6: 'UIButton',
  cc_nodeLayoutNewRole: 'UIHVLayout',
  cc_nodeNewRole1: 'Sprite',
  cc_nodeNewRole2: 'Sprite',
  cc_buttonStart: 'UIButton',
  cc_labelStart: 'Label',
  cc_buttonStartStudent: 'UIButton',
  cc_buttonStartTeacher: 'UIButton',
  cc_labelOperateTips: 'Label',
  cc_nodeLeftTop: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_nodeLeftTop2: 'Sprite',
  cc_buttonClose2: 'UIButton',
  cc_nodeGiftBag1: 'Sprite',
  cc_nodeGiftBag2: 'Sprite',
  cc_nodeGiftBag3: 'Sprite',
  cc_spriteRoleHead: 'Sprite',
  cc_nodeLayout: 'UIHVLayout',
  cc_buttonGraduation: 'UIButton',
  cc_buttonFind: 'UIButton',
  cc_findRoleIcon: 'Sprite',
  cc_findAdv: 'Sprite',
  cc_barMaskFind: 'UIBarMask',
  cc_labelFindTime: 'Label',
  cc_gridAdNode: 'Sprite',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_gameIcon: 'Sprite',
} as const;

/** The classroom: six students, who do homework with the player or let her mark it. */
export class PanelClassRoom extends withNodes(PanelBase<PanelContexts['PanelClassRoom'] | undefined>, NODES) {
  override resourceName = 'res/ui/PanelClassRoom.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  /** Those who have come in, by seat. */
  private readonly students = new Map<number, StudentItem>();
  /** The seats whose students are on their way out. */
  private readonly leaving = new Set<number>();
  private bystanders!: Bystanders;
  private curStageName: string | null = null;
  private curOperateName: Mode | null = null;
  /** Whether a student can be called in by an ad in this visit. */
  private bFindAdv = false;
  private bGridAd = false;
  /** Whether closing leads to the hub. That ends when another scene has begun. */
  private enterMainWhenClose = true;
  private moreGameIcon: MoreGameIcon | null = null;
  private otherGames: vJumpOtherDragLeft | null = null;
  private readonly countedAds = new Set<string>();

  private get seats() {
    return [this.nodeSeat1, this.nodeSeat2, this.nodeSeat3, this.nodeSeat4, this.nodeSeat5, this.nodeSeat6];
  }
  private get findButtons() {
    return [
      this.buttonFindSeat1,
      this.buttonFindSeat2,
      this.buttonFindSeat3,
      this.buttonFindSeat4,
      this.buttonFindSeat5,
      this.buttonFindSeat6,
    ];
  }
  private get isOpenedForCourse() {
    return !!(this.context?.bOpenPuzzle || this.context?.bOpenMaching);
  }

  override buildUi() {
    this.bGridAd = mgrAdv.dispatchAdv(GRID_AD);
    new GiftBags([this.nodeGiftBag1, this.nodeGiftBag2, this.nodeGiftBag3], this.spriteRoleHead);
    if (db.cop.jump_icon_switch[SLOT.icon]) this.moreGameIcon = new MoreGameIcon(this.gameIcon);
    else this.gameIcon.visible = false;
    vGridAdNode.addTo(this.gridAdNode, SLOT.grid, this.panelName);
    this.otherGames = vJumpOtherDragLeft.addTo(this.spriteJumpOtherGameDrag, SLOT.strip);

    this.bFindAdv = mgrAdv.checkActive('class_role_enter');
    this.findAdv.visible = this.bFindAdv;
    const places = [this.nodeNewRole1, this.nodeNewRole2];
    const bAdNewRole = mgrAdv.checkActive('class_role_unlock');
    this.bystanders = new Bystanders(this.nodeLayoutNewRole, places, bAdNewRole, (id) => this.onClickNewRole(id));
    playTipRot(this.buttonFind.node);
    this.refreshStudents();
    this.schedule(1, this.refreshStudents);
    this.listen();

    this.labelOperateTips.alpha = 0;
    this.labelStart.text = '开始上课';
    this.uiFadeIn();
    mgrSound.playSound(WELCOME);
    GameStatistics.statisCommonEvent(EVENT.shown);
    GameStatistics.statisOnStageStart(STAGE);

    if (this.context?.bOpenCourseSelect) this.openCourseSelect();
    else {
      mgrGame.shwoJumpOtherGame(SLOT.otherGame);
      if (Mathf.randomEnable(db.cop.b_show_advget_dialog_ratio[SLOT.invitation])) this.invite();
    }
    if (this.context?.bOpenPuzzle) this.onClickCourse(CLASS_COURSE.PUZZLE);
    if (this.context?.bOpenMaching) this.onClickCourse(CLASS_COURSE.MATCHING);
  }
  private listen() {
    const stay = () => {
      this.enterMainWhenClose = false;
    };
    this.registerMsg({
      JUMP_PANEL: () => this.close(),
      CLASS_ROOM_TO_COLLECT: () => this.close(),
      JUMP_PANEL_BEFORE: stay,
      START_CONTRACT: () => {
        stay();
        this.close();
      },
      STUDENT_HAPPY_TO_OUTSIDE: ({ seatIdx }) => this.sendHomeHappy(seatIdx),
      STUDENT_CRY_TO_OUTSIDE: ({ seatIdx }) => this.sendHomeCrying(seatIdx),
      STUDENT_SEAT_DATA_REPLACE: ({ seatIdx }) => this.sendOut(seatIdx),
      // The manager has heard of it before, and who sits where has changed.
      ADV_SHOW_SUC: ({ advName }) => {
        if (advName.startsWith('class_role_')) this.refreshStudents();
      },
    });
    this.startProcMsg();
  }
  override regGuide() {
    mgrGuide.registerGuideNode('PanelClassRoom.buttonStart', this.buttonStart.node);
    mgrGuide.registerGuideNode('PanelClassRoom.buttonStudent', this.buttonStartStudent.node);
    this.offerSeatToGuide();
    mgrGuide.dispatchGuide('ENTER_CLASS_ROOM');
  }
  /** The guide presses the seat of somebody who needs no ad, and she answers. */
  private offerSeatToGuide() {
    const data = mgrClassRoom.getSeatDatas();
    const place = [...this.students.keys()].find((seat) => data[seat] && !data[seat].bAdv) ?? 0;
    const seat = this.seats[place]!;
    seat.on('click', this, () => {
      const student = this.students.get(place);
      if (student) this.onClickRole(place, student);
    });
    mgrGuide.registerGuideNode('PanelClassRoom.buttonRole', seat);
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
    const data = mgrClassRoom.getSeatDatas();
    for (let seat = 0; seat < CLASS_SEAT_COUNT; seat++) {
      const student = data[seat] ?? null;
      const isHere = student !== null && student.startTime <= Timer.time;
      if (!this.leaving.has(seat)) this.showStudent(seat, isHere ? student : null);
      this.showFindButton(seat, !isHere && this.bFindAdv);
    }
    this.showArrival(Object.values(data).findLast((student) => student && student.startTime > Timer.time) ?? null);
    this.bystanders.refresh();
  }
  private showStudent(seat: number, data: Student | null) {
    const shown = this.students.get(seat);
    if (!data) {
      shown?.dispose();
      this.students.delete(seat);
    } else if (!shown) this.bringIn(seat, data);
    else if (shown.getRoleId() !== data.roleId) this.sendOut(seat);
    else shown.setAdvIconVisible(!!data.bAdv);
  }
  private bringIn(seat: number, { roleId, bAdv }: Student) {
    const student = new StudentItem({
      roleId,
      seatIdx: seat,
      fOnClickRole: (tapped: StudentItem) => this.onClickRole(seat, tapped),
    });
    const facing = seat % 2 === 0 ? 1 : -1;
    this.students.set(seat, student);
    student.create();
    student.setParent(this.seats[seat]!);
    student.x = -facing * DOOR;
    student.setFlip(facing);
    student.setAdvIconVisible(!!bAdv);
    if (bAdv) this.countShown('class_role_unlock');
    if (this.curStageName) {
      student.setHandUp();
      student.showTalkBubble();
    }
    student.moveToSeat();
  }
  private showFindButton(seat: number, isShown: boolean) {
    const { node } = this.findButtons[seat]!;
    node.visible = isShown;
    if (!isShown) return;
    const isStrict = db.cop.b_headline_strict_ad === 1;
    node.getChildByName('normal')!.visible = !isStrict;
    node.getChildByName('strict')!.visible = isStrict;
    this.countShown('class_role_enter');
  }
  /** The button with the student who is on her way. */
  private showArrival(student: Student | null) {
    this.buttonFind.node.visible = student !== null;
    if (student) {
      const left = student.startTime - Timer.time;
      this.findRoleIcon.loadImage(db.get_class_room_role_db(student.roleId)?.iconUrl ?? '');
      this.labelFindTime.text = formatTime(left);
      this.barMaskFind.progress = left / STUDENT_READY_TIME;
    }
    this.nodeLayout.updateLayout(0.2);
  }
  private countShown(ad: 'class_role_unlock' | 'class_role_enter') {
    if (!this.countedAds.has(ad)) mgrAdv.statisVideoShow(ad);
    this.countedAds.add(ad);
  }

  // Those who go.

  private get bLeave() {
    return this.leaving.size > 0;
  }
  private sendHomeHappy(seat: number) {
    const others = [...this.students].filter(([each]) => each !== seat).map(([, student]) => student);
    for (const other of others) other.playScorn();
    this.letGo(
      seat,
      (student, done) => student.leaveHappy(done),
      () => {
        for (const other of others) if (other.callable) other.randomIdleAnim();
      },
    );
  }
  private sendHomeCrying(seat: number) {
    this.letGo(seat, (student, done) => student.leaveCrying(done));
  }
  private sendOut(seat: number) {
    this.letGo(seat, (student, done) => student.leaveAndReplace(done));
  }
  private letGo(seat: number, walk: (student: StudentItem, done: () => void) => void, gone: () => void = _G.EMPTY_FUN) {
    const student = this.students.get(seat);
    if (!student || this.leaving.has(seat)) return;
    this.leaving.add(seat);
    walk(student, () => {
      this.leaving.delete(seat);
      this.students.delete(seat);
      gone();
      this.refreshStudents();
    });
  }

  // A course, and what the player does in it.

  on_click_buttonStart() {
    this.pulseStart();
    if (_G.isGuiding) this.onClickCourse(CLASS_COURSE.PUZZLE);
    else this.openCourseSelect();
  }
  private openCourseSelect() {
    const fOnClickCourse = (course: string) => this.onClickCourse(course);
    mgrAlert.openPanelLoading('PanelClassRoomCourseSelect', { fOnClickCourse });
  }
  onClickCourse(course: string) {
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
    if (this.bLeave) return mgrAlert.alertText(WAIT);
    if (mgrClassRoom.getOperateSeatCount() > 0) return this.setOperate(mode);
    if (!this.bFindAdv) return mgrAlert.alertDialog('耐心等待同学吧！');
    mgrAdv.statisVideoShow('class_role_enter');
    mgrAlert.alertAdvDialog({
      desc: '教室里没有人了，先让更多的同学进来吧！',
      title: '提示',
      confirmText: '立即补充',
      confirm: () => this.callAnyone(),
      clickType: db.cop.ad_click_type[SLOT.adTap],
    });
  }
  private callAnyone() {
    mgrAdv.dispatchAdv('class_role_enter', {}, true);
  }
  private setOperate(mode: Mode) {
    if (this.curOperateName === mode) return;
    this.curOperateName = mode;
    for (const student of this.students.values()) {
      student.setHandUp();
      student.showTalkBubble();
    }
    this.hideModes();
    this.labelOperateTips.text = `选择一位同学${mode === 'student' ? '完成作业' : '批改作业'}`;
    tween(this.labelOperateTips, true).to(0.3, PROP.ALPHA1).start();
  }
  private onClickRole(seatIdx: number, student: StudentItem) {
    const data = mgrClassRoom.getSeatDatas()[seatIdx];
    // Who waits for an ad goes when there is none left, and who is on her way out is not to be held up.
    if (!data || this.leaving.has(seatIdx)) return this.refreshStudents();
    if (data.bAdv) return mgrAdv.dispatchAdv('class_role_unlock', { seatIdx, roleId: data.roleId }, true);
    const stages = student.bHandUp && this.curStageName ? STAGES[this.curStageName] : undefined;
    if (!stages) return student.showRandomTalkBubble();
    mgrAlert.openPanelLoading(stages[this.curOperateName ?? 'teacher'], { seatIdx });
    this.cancelOperate();
  }
  private cancelOperate() {
    for (const student of this.students.values()) student.setHandDown();
    this.curStageName = null;
    this.curOperateName = null;
    this.uiFadeIn(true);
  }

  // What moves in and out. `keep` leaves the middle where it is.

  private uiFadeIn(keep = false) {
    this.nodeLeftTop2.visible = false;
    tween(this.labelOperateTips, true).to(0.3, PROP.ALPHA0).start();
    const bottom = this.nodeLayout.node;
    const { node } = this.buttonStart;
    this.buttonStart.enabled = false;
    if (!keep) {
      this.nodeLeftTop.x = -150;
      bottom.y = 200;
      Object.assign(node, PROP.SCALE0);
    }
    tween(this.nodeLeftTop, true).delay(0.3).to(0.3, { x: 0 }, OPTION.BACK_OUT).start();
    tween(bottom, true)
      .delay(0.3)
      .to(0.3, { y: -60 })
      .call(() => {
        this.buttonStart.enabled = true;
      })
      .start();
    this.pulseStart();
    this.hideModes(keep ? 0.3 : 0);
  }
  private pulseStart() {
    const { node } = this.buttonStart;
    const pulse = () => playBreathe(node, 0.93, 1.07, 0.5);
    tween(node, true).to(0.3, PROP.SCALE1).delay(0.7).call(pulse).start();
  }
  private uiFadeOut() {
    tween(this.nodeLeftTop, true).to(0.3, { x: -150 }).start();
    tween(this.nodeLayout.node, true).to(0.3, { y: 200 }).start();
    this.buttonStart.enabled = false;
    tween(this.buttonStart.node, true).to(0.3, PROP.SCALE0).start();
    this.nodeLeftTop2.visible = true;
    for (const button of this.modes) {
      button.enabled = true;
      tween(button.node, true).to(0.3, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
  }
  private get modes() {
    return [this.buttonStartStudent, this.buttonStartTeacher];
  }
  private hideModes(seconds = 0.3) {
    for (const button of this.modes) {
      button.enabled = false;
      tween(button.node, true).to(seconds, PROP.SCALE0).start();
    }
  }

  // The other buttons.

  on_click_buttonClose() {
    if (this.bLeave) return mgrAlert.alertText(WAIT);
    const leave = () => {
      this.cancelOperate();
      this.close();
    };
    if (!db.cop.prompt_dialog_switch[SLOT.exitQuestion]) return leave();
    mgrAlert.alertDialog('确定要退出彩妆课堂吗', '提示', leave, _G.EMPTY_FUN, '坚持退出', '返回继续');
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
  on_click_buttonFindSeat1() {
    this.callTo(0);
  }
  on_click_buttonFindSeat2() {
    this.callTo(1);
  }
  on_click_buttonFindSeat3() {
    this.callTo(2);
  }
  on_click_buttonFindSeat4() {
    this.callTo(3);
  }
  on_click_buttonFindSeat5() {
    this.callTo(4);
  }
  on_click_buttonFindSeat6() {
    this.callTo(5);
  }
  private callTo(seatIdx: number) {
    mgrAdv.dispatchAdv('class_role_enter', { seatIdx }, true);
  }

  /** Asks whether somebody who is not here should come. */
  private invite() {
    const seated = Object.values(mgrClassRoom.getSeatDatas()).map((student) => student?.roleId);
    const absent = Object.values(db.get_class_room_role_db_map()).filter(({ id }) => !seated.includes(id));
    if (this.isOpenedForCourse || absent.length === 0 || !mgrAdv.checkActive('class_role_unlock')) return;
    const favourites = absent.filter(({ id }) => FAVOURITES.includes(id));
    const isFavoured = favourites.length > 0 && mgrClassRoom.checkIfAlertClassRoomRole();
    if (isFavoured) mgrClassRoom.recordAlertClassRoomRoleCd();
    const guest = randomOne(isFavoured ? favourites : absent)!;
    const accept = () => this.onClickNewRole(guest.id);
    mgrAlert.alertAdvDialog2(`是否邀请${guest.name}来上课？`, '恭喜', accept, '免费邀请', guest.iconUrl, 1);
  }
  private onClickNewRole(roleId: ClassRoleId) {
    const isLocked = db.get_class_room_role_db(roleId)?.bAdUnlock && !mgrClassRoom.isAdUnlocked(roleId);
    if (!isLocked) return void mgrAdv.dispatchAdv('class_role_summon', { roleId }, true);
    const event = TAPPED_FOR_AD[roleId];
    if (event) GameStatistics.statisCommonEvent(event);
    mgrAdv.dispatchAdv('class_role_unlock', { roleId }, true);
  }

  override dispose() {
    if (this.bGridAd) mgrAdv.closeAdv(GRID_AD);
    this.moreGameIcon?.dispose();
    this.otherGames?.dispose();
    this.bystanders?.dispose();
    for (const student of this.students.values()) student.dispose();
    mgrGuide.forceClose(true);
    this.stopProcMsg();
    GameStatistics.statisOnStageEnd(STAGE);
    super.dispose();
    if (this.enterMainWhenClose) leadOn();
  }
}

/** Who came here for pieces of a character or a pet goes back there; everyone else goes home. */
function leadOn() {
  const { mgrCollect } = registry;
  const { QX, ZSY } = ROLEIDX_NAME_MAP;
  const collected = mgrCollect.getCollectRoleIdx();
  if (collected === QX || collected === ZSY) backToCollection(collected, { doJump: true });
  else if (mgrCollect.getCollectPetId() === PETID_NAME_MAP.WYMX) mgrAlert.openGameLoading('PanelUnlockWYMX');
  else mgrGame.tryEnterMain();
}
