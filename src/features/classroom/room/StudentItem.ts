import type { ClassRoleId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { PROP, tween } from '../../../core/motion/tween';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import type { ClassRoomRoleRow } from '../../../tables/classroom';
import { withNodes } from '../../../ui/base/withNodes';
import { Classmate, type Facing } from '../../../ui/spine/Classmate';
import { mgrClassRoom } from '../mgrClassRoom';

/** The armband hangs on the student's upper arm, which has this angle at rest. */
const ARMBAND = { width: 26, height: 33, bone: 'xiubiao', rest: 90 };
const IDLE_SECONDS = 5;
const RANDOM_TALK_SECONDS = 2;
/** How far from her seat a student appears and disappears. */
const DOOR = 300;
const COMFORT_AD = 'class_role_leave';

interface StudentContext {
  readonly roleId: ClassRoleId;
  readonly seatIdx?: number;
  /** Whether the student stands beside the class, and must still be unlocked. */
  readonly bNewRole?: boolean;
  /** Whether the student stands in the corridor. */
  readonly bOutSide?: boolean;
  readonly fOnClickRole?: (student: StudentItem) => void;
}

const NODES = {
  cc_nodeAdv: 'Sprite',
  cc_buttonAdv: 'UIButton',
  cc_buttonAdvFull: 'UIButton',
  cc_nodeAdvIcon: 'Sprite',
} as const;

/** A student of the classroom: on a seat, beside the class, or in the corridor. */
export class StudentItem extends withNodes(Classmate<StudentContext>, NODES) {
  protected override readonly figureScale = 0.8;
  /** Whether the student wants to be chosen. */
  bHandUp = false;

  private get row(): ClassRoomRoleRow | undefined {
    return db.get_class_room_role_db_map()[this.context.roleId];
  }

  override onCreateComplete() {
    super.onCreateComplete();
    this.nodeAdvIcon.visible = false;
    this.setBottomButtonVisible(true);
    if (!this.row) return;
    this.showFigure(this.row.spineId);
    const level = db.get_class_room_level_db_map()[mgrClassRoom.getRoleLevel(this.context.roleId)];
    if (level?.xbIcon) this.pin(level.xbIcon, ARMBAND);
  }
  protected override onTap() {
    this.context.fOnClickRole?.(this);
  }
  protected override get adSign() {
    return this.nodeAdvIcon;
  }
  setAdvIconVisible(isShown: boolean) {
    this.callIfLoaded(() => {
      this.nodeAdvIcon.visible = isShown;
    });
  }

  // On a seat.

  randomIdleAnim() {
    const clips = this.row?.idleAnimIds ?? ['idle'];
    this.passTime(IDLE_SECONDS, () => {
      const current = this.getCurAnimName();
      const next = randomOne(clips.filter((clip) => clip !== current));
      if (next) this.playAnim(next);
    });
  }
  moveToSeat() {
    this.walkTo({ x: 0 }, {}, () => {
      this.randomIdleAnim();
      if (this.bHandUp) this.setHandUp(true);
    });
  }
  moveToCenter() {
    this.walkTo({ x: 0 }, { delay: 0.6 }, () => this.playAnim('idle'));
  }
  /** The student raises her hand. While she walks or leaves, she only does so with `force`. */
  setHandUp(force = false) {
    this.bHandUp = true;
    const { row } = this;
    const current = this.getCurAnimName() ?? '';
    const isAtRest = row && [...row.idleAnimIds, row.scornAnimId, row.laughAnimId].includes(current);
    if (row?.handAnimId && (force || isAtRest)) {
      this.stopAnimTween();
      this.playAnim(row.handAnimId);
    }
  }
  setHandDown() {
    this.bHandUp = false;
    if (this.getCurAnimName() === this.row?.handAnimId) this.randomIdleAnim();
    this.closeAllBubble();
  }
  showRandomTalkBubble() {
    const text = randomOne(this.row?.talkContents);
    if (!text || this.isBubbleShown) return;
    this.say(text, {}, () =>
      this.scheduleOnce(RANDOM_TALK_SECONDS, () => {
        if (!this.bHandUp) this.closeAllBubble();
      }),
    );
  }
  /** The student calls out to be chosen. */
  showTalkBubble() {
    this.say('选我', { fontSize: 28 });
  }
  playScorn() {
    if (!this.row?.scornAnimId) return;
    this.stopAnimTween();
    this.playAnim(this.row.scornAnimId);
  }

  /** The student turns round, walks out, and is removed. */
  private leave(anim: string, done: Done) {
    const back: Facing = this.facing === 1 ? -1 : 1;
    this.closeAllBubble();
    this.setFlip(back);
    this.walkTo({ x: back * DOOR }, { anim }, () => {
      done();
      this.dispose();
    });
  }
  /** The student goes home, and her seat becomes free. */
  private leaveSeat(anim: string, done: Done) {
    this.leave(anim, () => {
      const { seatIdx, roleId } = this.context;
      if (seatIdx !== undefined) mgrClassRoom.setStudentLeave(seatIdx, roleId);
      done();
    });
  }
  leaveHappy(done: Done) {
    this.leaveSeat('happy', done);
  }
  leaveCrying(done: Done) {
    this.leaveSeat('move', done);
  }
  /** The student leaves because somebody else has got her seat. */
  leaveAndReplace(done: Done) {
    this.leave('walk', done);
  }

  // In the corridor.

  /** Shows the button that comforts the student. It only exists in the corridor, and while there is an ad for it. */
  setBottomButtonVisible(isShown: boolean) {
    this.callIfLoaded(() => {
      const isOffered = isShown && !!this.context.bOutSide && mgrAdv.offer(COMFORT_AD);
      this.nodeAdv.visible = isOffered;
      this.buttonAdvFull.node.visible = isOffered && db.cop.b_adv_full_ui === 1;
    });
  }
  /** The student comes along the corridor in tears, to her place. */
  cryToStandPos() {
    this.callIfLoaded(() => {
      this.setBottomButtonVisible(false);
      this.playAnim('move');
      Object.assign(this.nodeSpine, PROP.SCALE1_2);
      tween(this.nodeSpine).to(1, PROP.SCALE1).start();
      tween(this.node, true)
        .to(1, { y: 80 })
        .to(2, { x: 0 })
        .to(0.3, { y: 0 })
        .call(() => {
          this.playAnim('cry');
          this.setBottomButtonVisible(true);
        })
        .start();
    });
  }
  leaveStandPos(dx: number, dy: number) {
    this.callIfLoaded(() => {
      this.setBottomButtonVisible(false);
      this.playAnim('walk');
      this.setFlip(-1);
      tween(this.node, true)
        .to(0.3, { y: 80 })
        .to(2, { x: -dx })
        .call(() => this.setFlip(1))
        .to(1, { y: -dy })
        .call(() => this.dispose())
        .start();
    });
  }
  on_click_buttonAdv() {
    mgrClassRoom.ads.comfort.play({ roleId: this.context.roleId });
  }
  on_click_buttonAdvFull() {
    this.on_click_buttonAdv();
  }
}
