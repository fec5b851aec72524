import type { SpineId } from '../../../../contracts/rows';
import { clearTween, PROP, scaleTo, tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import type { XY } from '../../../../platform';
import { DouFuNode } from './DouFuNode';
import { DouFuRole, POSE, type Pose } from './DouFuRole';
import { DANCER } from './measures';

/** With a partner, each dancer stands this far from the middle, and is a little smaller. */
const partnerOffsetX = 50;
const PAIR_SCALE = 0.8;
/** Percent: how often the pair goes into a handstand on landing, or back to their feet. */
const HANDSTAND = 29;
const FEET = 40;

/** The player's dancer, to whom a partner may come for a while. */
export class DouFuGirl extends DouFuNode {
  readonly role1: DouFuRole;
  private role2: DouFuRole | null = null;

  constructor(spineId: SpineId) {
    super(DANCER.width, DANCER.height, 10);
    this.role1 = this.addChild(new DouFuRole(spineId, this.placeAt(0)));
  }
  /** A dancer's place, this far from the middle. Her feet stand a little inside the cake. */
  private placeAt(offset: number): XY {
    return { x: this.pivotX + offset, y: this.pivotY - 5 };
  }
  private get roles() {
    return this.role2 ? [this.role1, this.role2] : [this.role1];
  }

  idle() {
    for (const role of this.roles) role.idle();
  }
  /** False while they are in the air. */
  jump(): boolean {
    this.role2?.jump();
    return this.role1.jump();
  }
  down() {
    for (const role of this.roles) role.down();
    if (!this.role2) return;
    const drawn = Mathf.random(100);
    if (drawn <= HANDSTAND) this.setDaoLiState();
    else if (drawn <= HANDSTAND + FEET) this.setSingleState();
  }
  act(motion: 'leftHit' | 'rightHit' | 'leftDown' | 'rightDown') {
    for (const role of this.roles) role[motion]();
  }

  get partner() {
    return this.role2;
  }
  hasPartner() {
    return this.role2 !== null;
  }
  /** The partner comes from a point of the stage, and stands on this side: 1 is right, -1 left. */
  addPartner(spineId: SpineId, from: XY, direct: 1 | -1) {
    this.removePartner();
    this.role2 = this.addChild(new DouFuRole(spineId, this.globalToLocal({ ...from })));
    this.role1.setOrigin(this.placeAt(-direct * partnerOffsetX));
    this.role2.setOrigin(this.placeAt(direct * partnerOffsetX));
    for (const role of this.roles) {
      role.idle();
      tween(role).to(0.2, scaleTo(PAIR_SCALE)).start();
    }
  }
  removePartner() {
    if (!this.role2) return;
    this.role2.dispose();
    this.role2 = null;
    const place = this.placeAt(0);
    // The dancer may still be moving to the side.
    clearTween(this.role1);
    this.role1.setOrigin(place);
    this.role1.pos(place.x, place.y);
    Object.assign(this.role1, PROP.SCALE1);
    this.setSingleState();
  }

  setSingleState() {
    this.setPose(POSE.single);
  }
  /** Into a handstand. */
  setDaoLiState() {
    this.setPose(POSE.handstand);
  }
  /** The partner climbs on her shoulders. */
  setTogetherState() {
    if (!this.role2) return;
    this.role1.setNextState(POSE.below);
    this.role2.setNextState(POSE.onTop);
  }
  private setPose(pose: Pose) {
    for (const role of this.roles) role.setNextState(pose);
  }
}
