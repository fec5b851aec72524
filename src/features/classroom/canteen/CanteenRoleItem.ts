import type { CanteenRoleId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { PROP } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type { Sprite3D } from '../../../platform';
import { withNodes } from '../../../ui/base/withNodes';
import { Classmate } from '../../../ui/spine/Classmate';
import { mgrCanteen } from './mgrCanteen';

const IDLE_SECONDS = 5;
const PASTIMES = ['happy', 'xianmu'] as const;
/** The badge of the student on duty hangs on her chest. */
const BADGE = { width: 81, height: 95, bone: 'shenti', rest: -90 };
/** The words of the student on duty are shown above those of the guest, whose wish must stay readable. */
const ABOVE_GUESTS = 59;
/** Guests who have eaten leave to the left. */
const EXIT = -576;
/** How far the counter is from the neighbouring places. */
const COUNTER_STEP = -130;

interface RoleContext {
  readonly roleId: CanteenRoleId;
  readonly fOnClickRoleItem?: (roleId: CanteenRoleId) => void;
}

const NODES = { cc_spriteAdFlag: 'Sprite' } as const;

/** A classmate in the canteen, who waits, eats, or is on duty. */
export class CanteenRoleItem extends withNodes(Classmate<RoleContext>, NODES) {
  protected override readonly figureScale = 0.65;
  /** Sparkles around the classmate, which end when she leaves. */
  luckEffect: Sprite3D | null = null;
  private isOnDuty = false;

  private get row() {
    return db.get_canteen_role_db_map()[this.context.roleId];
  }
  get displayName() {
    return this.row?.name ?? '';
  }

  override onCreateComplete() {
    super.onCreateComplete();
    this.spriteAdFlag.visible = false;
    if (this.row) this.showFigure(this.row.spineId);
  }
  protected override onTap() {
    if (!this.isOnDuty) this.context.fOnClickRoleItem?.(this.context.roleId);
  }
  protected override get adSign() {
    return this.spriteAdFlag;
  }

  isAdRole() {
    return !mgrCanteen.isRoleUnlock(this.context.roleId);
  }
  refreshAd() {
    this.callIfLoaded(() => {
      this.spriteAdFlag.visible = this.isAdRole();
    });
  }

  moveToSeat() {
    this.walkTo({ x: 0 }, {}, () => this.playAnim('idle'));
  }
  moveToOut(done: Done) {
    this.luckEffect?.destroy();
    this.luckEffect = null;
    this.walkTo({ x: EXIT }, {}, done);
  }
  /** The classmate steps up to the counter, from the place with this number. */
  moveToUp(place: number, done: Done) {
    this.comeForward(COUNTER_STEP * (place - 1), done);
  }
  moveToManager(done: Done) {
    this.walkTo({ x: 0, y: 0, ...PROP.SCALE1_2 }, { seconds: 1 }, () => {
      this.playAnim('idle');
      done();
    });
  }
  randomIdleAnim() {
    this.passTime(IDLE_SECONDS, () => this.playAnim(Mathf.trueOrFalse() ? randomOne(PASTIMES) : 'idle'));
  }
  showTalkBubble(text: string, delay = 0) {
    this.say(text, { delay });
  }
  /** Puts the classmate on duty: she wears the badge, and no longer reacts to taps. */
  changeManagerData() {
    this.isOnDuty = true;
    this.callIfLoaded(() => {
      this.nodeTalkLeft.y -= ABOVE_GUESTS;
      this.pin('res/icon_canteen/tag.png', BADGE);
      this.closeAllBubble();
      this.spriteAdFlag.visible = false;
    });
  }
}
