import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { GroundShadow } from '../../../../avatar/showcase/GroundShadow';
import type { AnimationId, EffectId, PartId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { tween } from '../../../../core/motion/tween';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { type Camera, type Sprite3D, timer } from '../../../../platform';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { EffectSlots } from '../../track/EffectSlots';
import type { RunnerBody } from '../../track/TrackThing';

/** Where the skater and the camera are in each lane, from left to right. */
const xPosArr = [-1.34, 0, 1.34];
const cameraXPosArr = [-0.8, 0, 0.8];
const MIDDLE = 1;
const LANE_CHANGE = 0.2;

/**
 * The skater's height; how long a jump lasts and how high it lifts her feet; how long she ducks and how tall she is
 * then.
 */
const STANDING = 1.5;
const JUMP = { seconds: 0.565, bottom: 0.7 };
const DUCK = { seconds: 1.05, height: 1 };
const FALL_SECONDS = 1.1;

/** The skater looks down the track, and leans forward. */
const LEANING = { x: 15, y: -180, z: 0 };

const TRAIL: EffectId = '83_e_loop_trail_01';
const TOES = ['Bip001 L Toe0', 'Bip001 R Toe0'];

const {
  huabing_down01,
  huabing_down02,
  huabing_idle01,
  huabing_jump,
  huabing_left,
  huabing_move01,
  huabing_move02,
  huabing_right,
  huabing_slip,
} = ANIMATION_DB_ID;
export const SKATER_CLIPS: readonly AnimationId[] = [
  huabing_idle01,
  huabing_move01,
  huabing_move02,
  huabing_left,
  huabing_right,
  huabing_jump,
  huabing_down01,
  huabing_down02,
  huabing_slip,
];
export const SKATER_EFFECTS: readonly EffectId[] = [TRAIL];

/** The moves that a swipe makes, and that a lesson can ask for. */
export type Move = 'aside' | 'up' | 'down';

/** The skater: she changes lanes, jumps, ducks and falls. The camera follows her from lane to lane. */
export class Skater implements RunnerBody {
  readonly avatar: RoleAvatar;
  private readonly shadow = new GroundShadow();
  readonly effects: EffectSlots<'pickUp' | 'pickUp2' | 'rush' | 'shield' | 'magnet'>;
  /** The skater's lane, from 0 on the left to 2 on the right. */
  curPoxIndex = MIDDLE;

  // The moves that are possible now. After a fall there are none. A jump or duck only prevents its own kind.
  // The names are given from outside, with their spelling.
  private couldDoLeft = true;
  private couldDoRigt = true;
  private couldDoUp = true;
  private couldDoDown = true;
  /** Whether the skater cannot move at all, for example after a fall. */
  isBanned = false;

  private moveAnimationId: AnimationId = huabing_move01;

  /** `mayMove` is called before each move. */
  constructor(
    scene: Sprite3D,
    private readonly camera: Camera,
    parts: readonly PartId[],
    private readonly mayMove: (move: Move) => boolean,
  ) {
    scene.addChild(this.shadow);
    this.avatar = scene.addChild(new RoleAvatar(parts));
    this.avatar.transform.localRotationEuler = LEANING;
    this.avatar.playAnimation(huabing_idle01, true);
    this.effects = new EffectSlots(this.avatar);
  }

  // The skater's place.

  get x() {
    return this.avatar.transform.localPositionX;
  }
  get y() {
    return this.avatar.transform.localPositionY;
  }
  set y(y: number) {
    this.avatar.transform.localPositionY = y;
  }
  get z() {
    return this.avatar.transform.localPositionZ;
  }
  set z(z: number) {
    this.avatar.transform.localPositionZ = z;
  }
  get laneX() {
    return xPosArr[this.curPoxIndex]!;
  }
  /** Moves the shadow with the skater. Call this in every frame. */
  castShadow() {
    this.shadow.follow(this.avatar);
  }
  get bottom() {
    return this.y + (this.couldDoUp ? 0 : JUMP.bottom);
  }
  get top() {
    return this.bottom + (this.couldDoDown ? STANDING : DUCK.height);
  }

  /** The run starts. */
  start() {
    for (const toe of TOES) {
      const trail = new ParticleNode(TRAIL);
      this.avatar.baseBody.addToChild(toe, trail);
      trail.play();
    }
    this.avatar.on('Exit', this, this.skateOn);
    this.skateOn();
  }
  private skateOn() {
    this.avatar.playAnimation(this.moveAnimationId, true);
  }
  /** Makes the skater skate fast, or normally. A move that has begun is finished first. */
  skateFast(isFast: boolean) {
    this.moveAnimationId = isFast ? huabing_move02 : huabing_move01;
    const { curBodyAnim } = this.avatar;
    if (curBodyAnim === huabing_move01 || curBodyAnim === huabing_move02) this.skateOn();
  }
  act(id: AnimationId) {
    this.avatar.playAnimation(id, false);
  }

  // Moves. Each one ends the jump or duck before it.

  doLeft() {
    if (!this.begin('aside', this.couldDoLeft)) return;
    this.act(huabing_left);
    if (this.curPoxIndex === 0) return;
    this.couldDoLeft = false;
    this.changeLane(-1, () => {
      this.couldDoLeft = true;
    });
  }
  doRight() {
    if (!this.begin('aside', this.couldDoRigt)) return;
    this.act(huabing_right);
    if (this.curPoxIndex === xPosArr.length - 1) return;
    this.couldDoRigt = false;
    this.changeLane(1, () => {
      this.couldDoRigt = true;
    });
  }
  private changeLane(way: 1 | -1, done: Done) {
    this.curPoxIndex += way;
    this.glideTo(this.laneX, cameraXPosArr[this.curPoxIndex]!, LANE_CHANGE, done);
  }
  private glideTo(x: number, cameraX: number, seconds: number, done: Done = () => {}) {
    tween(this.avatar.transform, true).to(seconds, { localPositionX: x }).call(done).start();
    tween(this.camera.transform, true).to(seconds, { localPositionX: cameraX }).start();
  }
  doUp() {
    if (!this.begin('up', this.couldDoUp)) return;
    this.act(huabing_jump);
    this.couldDoUp = false;
    timer.once(JUMP.seconds * 1000, this, this.land);
  }
  private land() {
    this.couldDoUp = true;
  }
  doDown() {
    if (!this.begin('down', this.couldDoDown)) return;
    this.act(randomOne([huabing_down01, huabing_down02]));
    this.couldDoDown = false;
    timer.once(DUCK.seconds * 1000, this, this.standUp);
  }
  private standUp() {
    this.couldDoDown = true;
  }
  private begin(move: Move, isOpen: boolean) {
    if (this.isBanned || !isOpen || !this.mayMove(move)) return false;
    this.resetAnimState();
    return true;
  }

  /** The skater stumbles, and cannot move until `recovered` runs. */
  doFall(recovered: Done) {
    this.banAnimOperate();
    this.act(huabing_slip);
    this.recovered = recovered;
    timer.once(FALL_SECONDS * 1000, this, this.recover);
  }
  private recovered: Done = () => {};
  private recover() {
    this.resetAnimState();
    this.recovered();
  }
  banAnimOperate() {
    this.isBanned = true;
  }
  /** The skater cannot move until `resetAnimState` is called. */
  holdStill() {
    this.banAnimOperate();
    timer.clear(this, this.recover);
  }
  /** The skater stands upright, and all moves are possible. */
  resetAnimState() {
    this.isBanned = false;
    this.couldDoLeft = this.couldDoRigt = true;
    this.land();
    this.standUp();
    for (const call of [this.land, this.standUp]) timer.clear(this, call);
  }

  // The end.

  /** The skater glides to the middle, upright. */
  glideToMiddle(seconds: number) {
    this.avatar.transform.localRotationEulerX = 0;
    this.glideTo(0, 0, seconds);
  }
  /** From now on, the skating clip does not follow after other clips. */
  stopSkating() {
    this.avatar.off('Exit', this, this.skateOn);
  }

  dispose() {
    timer.clearAll(this);
    this.avatar.destroy();
  }
}
