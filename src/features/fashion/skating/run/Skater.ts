import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId, PartId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { tween } from '../../../../core/motion/tween';
import { randomOne } from '../../../../core/tools/picks';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { type Camera, type Sprite3D, timer } from '../../../../platform';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { EffectSlots } from '../../track/EffectSlots';
import { GroundShadow } from '../../track/GroundShadow';
import type { SkaterBody } from '../../track/TrackThing';

/** Where the skater and the camera are in each lane, from left to right. */
const xPosArr = [-1.34, 0, 1.34] as const;
const cameraXPosArr = [-0.8, 0, 0.8] as const;
const MIDDLE = 1;
const LANE_CHANGE = 0.2;

/** Her height, and how much of it a jump lifts and a duck leaves, each for this many seconds. */
const STANDING = 1.5;
const JUMP = { seconds: 0.565, bottom: 0.7 };
const DUCK = { seconds: 1.05, height: 1 };
const FALL_SECONDS = 1.1;

/** She looks down the track, and leans into the wind. */
const LEANING = { x: 15, y: -180, z: 0 };

const TRAIL: EffectId = '83_e_loop_trail_01';
const TOES = ['Bip001 L Toe0', 'Bip001 R Toe0'];

const { huabing_down01, huabing_down02, huabing_idle01, huabing_jump, huabing_left, huabing_right, huabing_slip } =
  ANIMATION_DB_ID;
const { huabing_move01, huabing_move02 } = ANIMATION_DB_ID;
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

/** What a lesson may ask for, and a swipe can do. */
export type Move = 'aside' | 'up' | 'down';

/** The skater: she changes lanes, jumps, ducks and falls, and the camera goes with her from lane to lane. */
export class Skater implements SkaterBody {
  readonly avatar: RoleAvatar;
  private readonly shadow = new GroundShadow();
  readonly effects: EffectSlots<'pickUp' | 'pickUp2' | 'rush' | 'shield' | 'magnet'>;
  /** Her lane, from 0 on the left to 2 on the right. */
  curPoxIndex = MIDDLE;

  // The moves that are open to her. After a fall there are none.
  private couldDoLeft = true;
  private couldDoRigt = true;
  private couldDoUp = true;
  private couldDoDown = true;
  private isBanned = false;

  private roleCollideHeight = STANDING;
  private roleCollideYOrigin = 0;
  private moveAnimationId: AnimationId = huabing_move01;

  /** `mayMove` is asked before each move. */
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

  whenLoaded(done: Done) {
    if (this.avatar.isInit) done();
    else this.avatar.once('LOADED', this, done);
  }

  // Where she is.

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
  /** Her shadow follows her. To be called in every frame. */
  castShadow() {
    this.shadow.follow(this.avatar);
  }
  get bottom() {
    return this.y + this.roleCollideYOrigin;
  }
  get top() {
    return this.bottom + this.roleCollideHeight;
  }

  /** The run begins. */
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
  /** Lets her skate fast, or as usual. What she is doing goes on to its end. */
  skateFast(isFast: boolean) {
    this.moveAnimationId = isFast ? huabing_move02 : huabing_move01;
    const { curBodyAnim } = this.avatar;
    if (curBodyAnim === huabing_move01 || curBodyAnim === huabing_move02) this.skateOn();
  }
  act(id: AnimationId) {
    this.avatar.playAnimation(id, false);
  }

  // Moves. Each ends the jump or duck before it.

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
    this.roleCollideYOrigin = JUMP.bottom;
    timer.once(JUMP.seconds * 1000, this, this.land);
  }
  private land() {
    this.couldDoUp = true;
    this.roleCollideYOrigin = 0;
  }
  doDown() {
    if (!this.begin('down', this.couldDoDown)) return;
    this.act(randomOne([huabing_down01, huabing_down02])!);
    this.couldDoDown = false;
    this.roleCollideHeight = DUCK.height;
    timer.once(DUCK.seconds * 1000, this, this.standUp);
  }
  private standUp() {
    this.couldDoDown = true;
    this.roleCollideHeight = STANDING;
  }
  private begin(move: Move, isOpen: boolean) {
    if (this.isBanned || !isOpen || !this.mayMove(move)) return false;
    this.resetAnimState();
    return true;
  }

  /** She stumbles, and can do nothing until `recovered` is called. */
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
  /** She can do nothing until `resetAnimState` is called. */
  holdStill() {
    this.banAnimOperate();
    timer.clear(this, this.recover);
  }
  /** She stands upright, and all moves are open to her. */
  resetAnimState() {
    this.isBanned = false;
    this.couldDoLeft = this.couldDoRigt = true;
    this.land();
    this.standUp();
    for (const call of [this.land, this.standUp]) timer.clear(this, call);
  }

  // The end.

  /** She glides to the middle, upright. */
  glideToMiddle(seconds: number) {
    this.avatar.transform.localRotationEulerX = 0;
    this.glideTo(0, 0, seconds);
  }
  /** What she is told to play from now on is not followed by skating. */
  stopSkating() {
    this.avatar.off('Exit', this, this.skateOn);
  }

  dispose() {
    timer.clearAll(this);
    this.avatar.destroy();
  }
}
