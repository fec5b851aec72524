import type { BabyRoleId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { scaleTo } from '../../../../core/motion/tween';
import { db } from '../../../../data/tables/db';
import type { Sprite, XY } from '../../../../platform';
import { withNodes } from '../../../../ui/base/withNodes';
import { Classmate, type Facing } from '../../../../ui/spine/Classmate';

interface Context {
  readonly roleId: BabyRoleId;
  readonly fOnClickRole?: (roleId: BabyRoleId, isAdShown: boolean) => void;
}

/** How far from their seats characters appear and disappear, as a share of the screen's width. */
const DOOR = 0.6;
/** Parents are shown larger than those who wait on the seats. */
const PARENT_SCALE = 1.25;

const NODES = { cc_spriteAdFlag: 'Sprite' } as const;

/** A fairy or schoolmate who would like a baby: she waits on a seat, or is one of the two parents. */
export class MakeBabyRoleItem extends withNodes(Classmate<Context>, NODES) {
  protected override readonly figureScale = 0.62;

  constructor(context: Context) {
    super(context);
    this.create();
  }

  override onCreateComplete() {
    super.onCreateComplete();
    this.spriteAdFlag.visible = false;
    const row = db.get_make_baby_role_db_map()[this.context.roleId];
    if (row) this.showFigure(row.spineId);
  }
  protected override onTap() {
    this.context.fOnClickRole?.(this.context.roleId, this.isAdShown);
  }
  protected override get adSign() {
    return this.spriteAdFlag;
  }

  private get isAdShown() {
    return this.callable && this.spriteAdFlag.visible;
  }
  showAdvIcon() {
    this.callIfLoaded(() => {
      this.spriteAdFlag.visible = true;
    });
  }
  hideAdvIcon() {
    this.callIfLoaded(() => {
      this.spriteAdFlag.visible = false;
    });
  }
  showBubble() {
    this.say('选我', { fontSize: 24 });
  }
  hideBubble() {
    this.closeAllBubble();
  }

  /** The character comes in from behind, and asks to be chosen. */
  moveToSeat(facing: Facing) {
    this.setFlip(facing);
    this.setPosition(-facing * DOOR * _G.canvasFitWidth, 0);
    this.walkTo({ x: 0 }, {}, () => {
      this.playAnim('idle');
      this.showBubble();
    });
  }
  /** The character turns round, leaves, and is removed. */
  leaveSeat(done: Done = () => {}) {
    this.hideBubble();
    const facing = this.facing === 1 ? -1 : 1;
    this.setFlip(facing);
    this.walkTo({ x: facing * DOOR * _G.canvasWidth }, {}, () => {
      done();
      this.dispose();
    });
  }
  /** The character glides to her place as a parent, from a point of the stage or from where she is. */
  stepForward(spot: Sprite, facing: Facing, from?: XY) {
    this.callIfLoaded(() => {
      const start = from ?? this.node.localToGlobal({ x: 0, y: 0 });
      this.hideBubble();
      this.setFlip(facing);
      this.setParent(spot);
      this.setPosition(spot.globalToLocal({ x: start.x, y: start.y }));
      const place = { x: 0, y: 0, ...scaleTo(PARENT_SCALE) };
      this.walkTo(place, { seconds: 0.5, anim: 'idle' });
    });
  }
  /** Puts the character at her place as a parent, without any motion. */
  stand(spot: Sprite, facing: Facing) {
    this.setParent(spot);
    this.setScale(PARENT_SCALE);
    this.setFlip(facing);
    this.playAnim('idle');
  }
}
