import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { MsgHandler } from '../../../core/MsgHandler';
import type { Step } from '../../../core/motion/step';
import { clearTween, jumpTo, OPTION, PROP, tween } from '../../../core/motion/tween';
import { TAP_DISTANCE } from '../../../core/TAP_DISTANCE';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { type PointerInput, type Sprite, stage, timer, type XY } from '../../../platform';
import type { Point } from '../../../tables/types';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';
import { PartTags } from '../adornments/PartTags';
import { HOUSE_NODE_TYPE, touch_fixed_offset } from '../constants';
import { mgrRoleHouse } from '../mgrRoleHouse';
import { checkGuaDian } from './attachPoints';
import { FRIEND_SHAPE, LYING_FRIEND_SHAPE } from './friend';
import type { HouseCenter } from './HouseCenter';
import { HouseLogicNode, type HouseNodeType } from './HouseLogicNode';
import { tryLuckyDrop } from './luckyDrop';
import type { NodeState } from './NodeRecord';
import { PartViews } from './PartViews';

/** In every frame, a dragged part moves this share of its distance to the finger. */
const DRAG_SHARE = 0.2;
/** If the finger moves further than this, it was not a tap on the tag. */
const TAG_TAP_DISTANCE = 50;
/**
 * A finger that leaves the canvas this close to an edge has released the part. Elsewhere, the touch was only
 * interrupted.
 */
const EDGE = { side: 10, end: 50 };
/** A part counts as wobbling until this many seconds after its last change of scale. */
const WOBBLE_PAUSE = 0.1;
/** Larger than any y in a house. */
const IN_FRONT = 1000;
/** The easings of `action_move_to`, by their numbers in scripts. */
const MOVE_EASES = [OPTION.SINE_IN_OUT, OPTION.SINE_IN, OPTION.SINE_OUT];

interface Scale {
  readonly scaleX: number;
  readonly scaleY: number;
}

/**
 * A thing in a house. It can be pressed, and some parts can be dragged or have containers for other parts.
 * `house.scripts` decides how it reacts.
 */
export class HousePartBase extends HouseLogicNode {
  override houseNodeType: HouseNodeType | null = HOUSE_NODE_TYPE.PART;
  readonly views: PartViews;
  readonly containerList: HouseLogicNode[] = [];

  /** Set by scripts: whether the part reacts to the finger. Otherwise its row decides. */
  touchSwitch: boolean | undefined;
  isGround = false;
  isAutoFlipWhenDrag = false;
  /** A fixed drawing order. With 0, the place of the part decides. */
  customZOrder = 0;

  /** Whether the part is active: from one frame after it was created until it is destroyed. */
  isStart = false;
  isContainerFull = false;
  isContainerOwned = false;

  /** The number of the node that the part returns to, and the place there. */
  parentUid = 0;
  posOnParent: Point | undefined;
  /** Where the part was last picked up. */
  lastStayNode: Sprite | null = null;
  private lastStayPos: XY = { x: 0, y: 0 };
  /** Where the part is going, and the motion that moves it. */
  private way: { readonly end: XY; readonly motion: { stop(): void } } | null = null;
  /** The scale before the part started to wobble. */
  private scaleBefore: Scale | null = null;

  isTouched = false;
  /** The finger has not moved the part. A tap does not lift it, or a friend would fall off her chair. */
  isOnlyTapped = false;
  private startTouchPos: XY = { x: 0, y: 0 };
  private curTouchPos: XY = { x: 0, y: 0 };

  /** The other part, while the chain of a meeting is running. */
  triggerNode: HousePartBase | null = null;
  /** Whether the dropped part has met one that reacts to it. */
  bNodeEvent = false;
  /** Set by scripts: the parts around this one don't notice the press. */
  bStopTouchEvent = false;
  /** Set by scripts until the part arrives: it is already being moved, so the drop must not send it back. */
  bStopPutEvent = false;

  readonly tags = new PartTags(this);
  /** The next of the places that the part visits one by one. */
  nextPlace = 0;

  private readonly messages = new MsgHandler();

  constructor(
    readonly house: HouseCenter,
    public partId: string,
  ) {
    super();
    this.views = new PartViews(house.bStage);
    timer.frameOnce(1, this, this.onStart);
  }

  get row() {
    return this.house.get_house_part_event_trigger_db(this.partId);
  }

  get isDragEnable() {
    return !!this.row?.bDrag;
  }
  get isTouchEnable() {
    return this.touchSwitch ?? (this.isDragEnable || this.house.scripts.hearsTouch(this));
  }

  /** Whether the part is an invited friend. */
  get isFriend() {
    const { bStage, houseId } = this.house;
    return !bStage && this.partId === db.get_house_db(houseId)?.rolePartId;
  }

  override get y() {
    return super.y;
  }
  override set y(y: number) {
    super.y = y;
    this.resetZOrder();
  }
  /**
   * Parts that are lower on the screen are drawn in front. In a chest or on a shelf, parts that can be taken out are
   * drawn in front of the others.
   */
  resetZOrder() {
    const { parent } = this;
    const isInPlace = parent instanceof HouseLogicNode && parent.houseNodeType === HOUSE_NODE_TYPE.CONTAINER;
    const order = Math.round(this.y) + (isInPlace && this.isDragEnable ? IN_FRONT : 0);
    this.zOrder = this.customZOrder || order;
  }

  // Beginning and end of a part.

  override initState(saved?: NodeState) {
    super.initState(saved);
    this.isGround = !!this.row?.bGround;
    this.isAutoFlipWhenDrag = !!this.row?.bAutoFlip;
    if (saved) this.initFromData(saved);
    else this.initFromDb();
  }
  private initFromData({ touchSwitch, customZOrder, parentUid, posOnParent }: NodeState) {
    this.touchSwitch = touchSwitch;
    this.customZOrder = customZOrder ?? 0;
    this.parentUid = parentUid ?? 0;
    this.posOnParent = posOnParent;
  }
  /** Sets the part up by its row, when it is new or has become another part. */
  initFromDb() {
    this.touchSwitch = undefined;
    this.house.scripts.run('InitEvent', this);
  }

  protected onStart() {
    checkGuaDian(this);
    this.resetZOrder();
    this.checkContainerFull();
    this.checkTouchState();
    this.tags.checkAdvState();
    this.tags.checkStageEventState();
    this.checkParent();
    const { scripts } = this.house;
    this.on('added', this, () => scripts.run('ParentChange', this, this.parent!));
    this.isStart = true;
    this.messages.registerMsg({ HOUSE_TRIGGER_VAR_CHANGE_EVENT: () => scripts.run('VarChange', this) });
    timer.frameOnce(1, this, this.startGame);
  }
  private startGame() {
    this.house.scripts.run('StartGame', this);
  }

  /** Removes the part. The parts in it stay in the house. */
  disposeByUser() {
    this.removeAllParts();
    this.destroy();
  }
  override destroy(destroyChildren?: boolean) {
    this.isStart = false;
    this.isTouched = false;
    this.messages.stopProcMsg();
    stage.offCaller(this);
    this.stopMoving();
    super.destroy(destroyChildren);
  }

  // Its containers.

  addContainer(container: HouseLogicNode) {
    this.containerList.push(container);
    container.touchThrough = true;
    container.setChildChangeCallback(() => this.triggerContainerChangeEvent(container));
  }
  protected triggerContainerChangeEvent(container: HouseLogicNode) {
    if (this.isStart) this.house.scripts.run('ContainerChanged', this, container);
  }
  checkContainerFull() {
    if (this.containerList.length === 0) return;
    this.isContainerFull = this.containerList.every(({ children }) => children.length > 0);
    this.isContainerOwned = this.containerList.some(({ children }) => children.length > 0);
  }
  /** Empties the containers. The parts return to their saved places, or fall down. */
  removeAllParts() {
    for (const container of this.containerList) {
      for (const child of container.children.toReversed()) {
        if (!(child instanceof HousePartBase)) continue;
        child.checkParent();
        // The saved place may be gone, or be this container.
        if (child.parent === container) this.house.letFall(child);
      }
    }
  }
  /** Brings the part to its saved place, if that still exists. */
  checkParent() {
    const home = this.parentUid ? this.house.findChildByUid(this.parentUid) : null;
    if (!home) return;
    if (this.parent !== home) home.addChild(this);
    if (this.posOnParent) this.pos(...this.posOnParent);
  }

  /**
   * Where a thing lands when its foot is released at this point of the stage: on the top edge of the container below
   * it, or inside a container exactly there. If there are several containers, the highest counts.
   */
  getTopPositionFromRect({ x, y }: XY, containerName?: string): { y: number; container: HouseLogicNode } | null {
    const below = this.containerList
      .filter(({ name }) => !containerName || name === containerName)
      .map((container) => ({ container, area: container.worldTriggerRect }))
      .filter(({ area }) => area.x <= x && x <= area.x + area.width && area.y + area.height >= y)
      .toSorted((one, other) => one.area.y - other.area.y);
    const [highest] = below;
    return highest ? { y: Math.max(y, highest.area.y), container: highest.container } : null;
  }

  // The finger.

  /** What is visible beside a friend can be touched there. */
  override get touchAreas() {
    if (!this.isFriend) return super.touchAreas;
    return this.views.isPlaying('sleep') ? LYING_FRIEND_SHAPE : FRIEND_SHAPE;
  }

  /** Makes the part react to the finger, or let it through to what is below. */
  checkTouchState() {
    this.off('mousedown', this, this.touchDown);
    stage.offCaller(this);
    this.touchThrough = !this.isTouchEnable;
    if (this.isTouchEnable) {
      this.on('mousedown', this, this.touchDown);
      stage.on('mouseup', this, this.touchUp);
      stage.on('mouseout', this, this.touchOut);
    } else {
      this.touchUp();
    }
  }

  protected touchDown(press: PointerInput) {
    if (!this.house.isTouchEnable || !this.isTouchEnable) return;
    // After an interrupted touch, the part still waits for the finger to be lifted.
    if (!this.tags.livingTag) this.touchUp();
    this.isTouched = true;
    this.isOnlyTapped = true;
    this.startTouchPos = { x: press.stageX, y: press.stageY };
    this.curTouchPos = this.startTouchPos;
    if (this.tags.livingTag) return;
    this.bStopTouchEvent = false;
    this.bNodeEvent = false;
    this.triggerTouchDown();
    this.house.setDataDirty();
    if (this.bStopTouchEvent || this.isDragEnable) press.stopPropagation();
    if (this.isDragEnable && !this.destroyed) this.pickUp();
  }
  protected triggerTouchDown() {
    this.house.scripts.run('TouchDown', this);
    tryLuckyDrop(this, this.startTouchPos);
  }
  private pickUp() {
    if (!this.isHeld) this.willGoBackTo(this.parent!, this.restingPlace);
    this.stopMoving();
    timer.clear(this, this.drop);
    moveNodeToNodeByKeepPos(this, this.house.houseTopNode);
    this.touchMove();
    timer.frameLoop(1, this, this.touchMove);
  }

  private touchMove() {
    if (!this.isDragEnable || !this.isTouched || !this.parent) {
      timer.clear(this, this.touchMove);
      return;
    }
    const way = stage.mouseX - this.curTouchPos.x;
    this.follow(DRAG_SHARE);
    if (!this.isOnlyTapped && this.isAutoFlipWhenDrag) this.views.tryFlipView(way);
  }
  /** Moves the part by this share of its distance to the finger. */
  private follow(share: number) {
    this.curTouchPos = stage.mouse;
    this.isOnlyTapped &&= Mathf.distance(this.startTouchPos, this.curTouchPos) <= TAP_DISTANCE;
    if (this.isOnlyTapped || !this.parent) return;
    const goal = this.parent.globalToLocal({
      x: stage.mouseX + touch_fixed_offset.x,
      y: stage.mouseY + touch_fixed_offset.y,
    });
    this.pos(this.x + (goal.x - this.x) * share, this.y + (goal.y - this.y) * share);
  }

  private touchOut({ stageX, stageY, touches }: PointerInput) {
    const isAtSide = stageX <= EDGE.side || stageX >= _G.canvasWidth - EDGE.side;
    const isAtEnd = stageY <= EDGE.end || stageY >= _G.canvasHeight - EDGE.end;
    // A phone call takes the finger away anywhere.
    if (isAtSide || isAtEnd || touches.length === 0) this.touchUp();
  }

  private touchUp(release?: PointerInput) {
    if (!this.isTouched) return;
    this.isTouched = false;
    const tag = this.tags.livingTag;
    if (tag) {
      const distance = Mathf.distance(this.startTouchPos, stage.mouse);
      const isTap = release?.isMeant && distance <= TAG_TAP_DISTANCE;
      if (!isTap && !db.cop.b_house_move_trigger_adv) return;
      mgrRoleHouse.statistics(this.name);
      tag.dispatchAdv();
      return;
    }
    timer.clear(this, this.touchMove);
    // A quick finger is ahead of the part, which must land where it is lifted.
    if (release && this.isDragEnable) this.follow(1);
    // If the part was changing its size when it was picked up, that has stopped halfway.
    if (this.isDragEnable) tween<Sprite>(this).to(0.1, PROP.SCALE1).start();
    this.house.scripts.run('TouchUp', this);
    this.house.setDataDirty();
    if (!this.isDragEnable || this.destroyed) return;
    if (!this.staysWhenTapped || !this.goBack()) this.drop();
  }
  /**
   * In a house, a thing that was only tapped stays where it was: a kite in the sky, and a toy at its place on the
   * floor. A friend sits down again by herself.
   */
  private get staysWhenTapped() {
    if (this.house.bStage || this.bStopPutEvent || this.isFriend) return false;
    return Mathf.distance(this.startTouchPos, stage.mouse) <= TAP_DISTANCE;
  }

  /**
   * Looks for a place that takes the part. If there is none, the part goes back to where it was picked up, or to its
   * first place. Only in a stage can it stay in the air, if another part has reacted to it; in a house it could get
   * lost behind large things.
   */
  drop() {
    this.house.meetParts(this);
    this.house.setDataDirty();
    if (this.bStopPutEvent) {
      this.bStopPutEvent = false;
      return;
    }
    if (this.parent !== this.house.houseTopNode) return;
    Logger.log('节点未归位.');
    if (this.bNodeEvent && this.house.bStage) moveNodeToNodeByKeepPos(this, this.house.housePartRoot!);
    else if (!this.goBack()) this.house.letFall(this);
  }

  // Moving the part.

  /** Where the part is, or where it will land. */
  get restingPlace(): XY {
    if (this.isHeld) return this.lastStayPos;
    return this.way?.end ?? { x: this.x, y: this.y };
  }
  /** Whether the part was picked up and has not landed anywhere yet. */
  get isHeld() {
    const { houseTopNode } = this.house;
    return this.parent === houseTopNode && !!this.lastStayNode && this.lastStayNode !== houseTopNode;
  }
  /**
   * The node in which a part above the house is saved: where it was picked up. If that is gone, or if the part has not
   * been in the house yet, it hangs in the air there, and falls down when the house opens again.
   */
  get savedParent(): Sprite | null {
    const isThere = this.isHeld && !this.lastStayNode!.destroyed;
    return isThere ? this.lastStayNode : this.house.housePartRoot;
  }
  /** The scale of the part without its wobbling. */
  get restingScale(): Scale {
    return this.scaleBefore ?? { scaleX: this.scaleX, scaleY: this.scaleY };
  }
  /** Changes the scale of the part. Several quick changes count as one wobble. */
  scaleTo(scale: Scale, seconds: number, done: Done) {
    this.scaleBefore ??= this.restingScale;
    timer.once((seconds + WOBBLE_PAUSE) * 1000, this, this.endWobble);
    tween<Sprite>(this).to(seconds, scale).call(done).start();
  }
  private endWobble() {
    this.scaleBefore = null;
  }
  /** Ends all motions of the part, and leaves it where it is. */
  stopMoving() {
    clearTween(this);
    this.way = null;
    this.scaleBefore = null;
    this.bStopPutEvent = false;
    this.event('MOTION_STOPPED');
  }

  /** From now on, the part counts as picked up from there. */
  willGoBackTo(node: Sprite, place: XY) {
    this.lastStayNode = node;
    this.lastStayPos = place;
  }
  /** Sends the part back to where it was picked up. Returns false if that place is unknown or gone. */
  goBack(done: Done = () => {}) {
    const home = this.lastStayNode;
    this.lastStayNode = null;
    if (!home || home.destroyed || home === this.house.houseTopNode) return false;
    moveNodeToNodeByKeepPos(this, home);
    this.action_go_back(this.lastStayPos, done);
    return true;
  }

  /** The part falls or jumps to a point of its parent, and bounces there. */
  action_jump_to({ x, y }: XY, done: Done = () => {}) {
    const seconds = Mathf.lerp(0.3, 1, (y - this.y) / 400);
    this.moveTo({ x, y }, tween<Sprite>().to(seconds, { x, y }, OPTION.BOUNCE_OUT), done);
  }
  /** The part hops to a point of its parent. */
  action_go_back({ x, y }: XY, done: Done) {
    const height = Mathf.lerp(30, 100, Mathf.distance(this, { x, y }) / 500);
    this.moveTo({ x, y }, jumpTo(this.getGoBackTime({ x, y }), x, y, height), done);
  }
  /** The part moves to a point of its parent. If `seconds` is negative, the time depends on the distance. */
  action_move_to({ x, y }: XY, done: Done = () => {}, seconds = -1, ease = 0) {
    const time = seconds < 0 ? this.getGoBackTime({ x, y }) : seconds;
    this.moveTo({ x, y }, tween<Sprite>().to(time, { x, y }, MOVE_EASES[ease]), done);
  }
  getGoBackTime(point: XY) {
    return Mathf.lerp(0.1, 0.8, Mathf.distance(this, point) / 500);
  }
  /** A new motion replaces the old one, whose `done` then never runs. */
  private moveTo(end: XY, way: Step, done: Done) {
    if (this.destroyed || !this.parent) return done();
    if (this.way) {
      this.way.motion.stop();
      this.event('MOTION_STOPPED');
    }
    const motion = tween(this)
      .then(way)
      .call(() => {
        this.way = null;
        this.bStopPutEvent = false;
        // On its way, the part was sorted behind those that stand at the same height.
        this.parent?.setChildIndex(this, -1);
        done();
      });
    this.way = { end, motion };
    motion.start();
  }
}
