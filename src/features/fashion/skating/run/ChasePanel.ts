/*
 * Adds a chaser, a camera with two distances and ramps to the skating run. The run goes towards
 * smaller z with the camera behind at larger z, and advance moves the skater, then the camera,
 * then the chaser. A first fall makes curRunState 'chased' and brings the chaser close. A second
 * fall before escape runs ends in reachOut, where the player pays (breakFree) or gives up
 * (beCaught). Timers lead back to 'running', so reachOut has to cancel them.
 */
import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { AnimationId, PartId } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { ANIMATION_DB_ID } from '../../../../data/constants/resourceIds';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { MoveHint, toBothSides } from '../../../../ui/effects/MoveHint';
import { FASHION_SKATING_STATE } from '../../constants';
import { LONG, type TrackThing } from '../../track/TrackThing';
import { SkatingPanel } from './SkatingPanel';

/** The chaser's gloves, which are visible when she reaches out. */
const GLOVES: PartId = '25061';
const { cgz_anim_cgz_fjl, cgz_anim_cgz_zhua01, cgz_anim_cgz_zhua02, cgz_fei_cgz_fei, tgz_jump02_tgz_jump02 } =
  ANIMATION_DB_ID;
const CLIPS: readonly AnimationId[] = [
  cgz_anim_cgz_fjl,
  cgz_anim_cgz_zhua01,
  cgz_anim_cgz_zhua02,
  cgz_fei_cgz_fei,
  tgz_jump02_tgz_jump02,
];

/** For how many seconds the chaser is close, at the start and after a fall. */
const START_CHASE = 2;
const CHASE = 4;

/** How much closer the camera is while the chaser is close, and how fast its distance changes. */
const cameraMoveDeltaDis = 1.5;
const CAMERA_PACE = { fallsBack: 0.5, catchesUp: 1.5 };

/** The height of a ramp, how steep it is, and the gravity after it. */
const hillHeight = 0.7;
const STEEPNESS = 0.625;
const g = 1.2;

const RAMP = 'zhangai05';

/**
 * A run away from a chaser. She catches up when the skater falls. If the skater falls again meanwhile, she is caught.
 */
export abstract class ChasePanel extends SkatingPanel {
  protected override readonly cameraZ = -11;
  protected override readonly lossStep = 0.74;
  protected override readonly waitsForExit = true;

  private cgzAvatar!: RoleAvatar;
  private curRunState: 'running' | 'chased' | 'caught' = 'running';
  private curCameraType: 'normal' | 'near' = 'near';
  private bStopCgzMove = false;
  /** The usual distance between the camera and the skater. */
  private delataZInAvatarAndCameta = 0;
  private slope: 'uphill' | 'downhill' | null = null;
  /** Seconds since the skater left the top of a ramp. */
  private airTime = 0;
  private lastCollideNode: TrackThing | null = null;
  private hint!: MoveHint;

  private get chaserParts(): readonly PartId[] {
    return [...defaultPartsOf(ROLEIDX_NAME_MAP.CGZ), GLOVES];
  }
  override addPreloadRes(loader: ResLoader) {
    super.addPreloadRes(loader);
    mgrPart.addPartResList(this.chaserParts, loader);
    loader.addAnimationId(...CLIPS);
  }

  protected override enterInit() {
    super.enterInit();
    this.cgzAvatar = this.scene3DBack.root.addChild(new RoleAvatar(this.chaserParts, null, true));
    this.cgzAvatar.transform.localRotationEulerY = 180;
    this.cgzAvatar.active = false;
  }
  protected override prepare() {
    super.prepare();
    const { transform } = this.camera;
    // The usual distance is measured before the camera moves 1.5 nearer. The other way round, the
    // shorter distance would become the usual one.
    this.delataZInAvatarAndCameta = transform.localPositionZ - this.skater.z;
    transform.localPositionZ -= cameraMoveDeltaDis;
  }
  protected override enterAvatarMoving() {
    super.enterAvatarMoving();
    this.hint = new MoveHint(this.resNode, () => toBothSides(_G.center));
    // She is near for the first 2 seconds, but curRunState stays 'running', so a first fall in
    // this time begins a chase and is not yet a catch.
    this.comeClose();
    this.scheduleOnce(START_CHASE, this.fallBack);
  }
  protected override mayMove() {
    this.hint.destroy();
    return true;
  }
  protected override leaveAvatarMoving() {
    this.hint.destroy();
    super.leaveAvatarMoving();
    // The run can end on a ramp or in the air, so skater and camera are brought back to the
    // ground.
    this.land();
  }

  // The chase.

  private comeClose() {
    this.cgzAvatar.active = true;
    this.cgzAvatar.playAnimation(cgz_anim_cgz_fjl, true, cgz_fei_cgz_fei, 0);
    this.bStopCgzMove = false;
    this.curCameraType = 'near';
  }
  /**
   * Stops her z alone. She stays behind while the run goes on, and advance hides her once the
   * camera has passed her.
   */
  private fallBack() {
    this.bStopCgzMove = true;
    this.curCameraType = 'normal';
  }
  protected override doFall() {
    if (this.curRunState === 'chased') return this.reachOut();
    this.curRunState = 'chased';
    this.comeClose();
    this.stumble(this.SPEED / 2);
    this.scheduleOnce(CHASE, this.endChase);
  }
  private endChase() {
    this.fallBack();
    // The state stays 'chased' for the time the skater needs for another 1.5 units, so a fall just
    // after the 4 seconds is still a catch. At a SPEED of 10 the delay is 0.15 seconds.
    this.scheduleOnce(cameraMoveDeltaDis / this.SPEED, this.escape);
  }
  private escape() {
    this.curRunState = 'running';
  }

  /** The skater has fallen twice, so the chaser catches her. Now she can only pay to go on. */
  private reachOut() {
    // This also clears a pending recovery from the first fall, which would otherwise free her
    // moves while the player is still deciding.
    this.skater.holdStill();
    this.bStopCgzMove = false;
    this.bStopMoving = true;
    // Left scheduled, these would end the chase while the player is being asked.
    for (const end of [this.endChase, this.escape]) this.unschedule(end);
    const fOnClick = (isPaid?: boolean) => (isPaid ? this.breakFree() : this.beCaught());
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelSkating2ndPhaseRevive', { fOnClick }));
  }
  private breakFree() {
    if (this.lastCollideNode) this.breakUp(this.lastCollideNode);
    this.lastCollideNode = null;
    this.doCountDown(() => {
      this.fallBack();
      this.skater.resetAnimState();
      this.SPEED = this.stageData.normalSpeed;
      this.escape();
    });
  }
  private beCaught() {
    this.curRunState = 'caught';
    this.cgzAvatar.active = true;
    const { x, z } = this.skater;
    this.camera.transform.localPositionZ = z + this.delataZInAvatarAndCameta;
    this.cgzAvatar.transform.localPosition = { x, y: 0, z };
    this.cgzAvatar.playAnimation(cgz_anim_cgz_zhua01, true, cgz_anim_cgz_zhua02);
    this.fsm.setNextState(FASHION_SKATING_STATE.finish);
  }

  // The track.

  protected override advance(seconds: number) {
    const way = seconds * this.SPEED;
    // The skater moves first, because cameraPace and the chaser's position are taken from her new
    // z.
    this.skater.z -= way;
    this.camera.transform.localPositionZ -= way * this.cameraPace;
    if (this.slope === 'uphill') this.climb(way * STEEPNESS);
    else if (this.slope === 'downhill') this.sink(seconds);
    const { x, y, z } = this.skater;
    const chaser = this.cgzAvatar.transform;
    chaser.localPosition = { x, y, z: this.bStopCgzMove ? chaser.localPositionZ : z };
    if (chaser.localPositionZ > this.camera.transform.localPositionZ) this.cgzAvatar.active = false;
  }
  /**
   * A pace of 1 keeps the distance. At 0.5 the camera loses half a unit per unit skated, and at
   * 1.5 it gains half a unit, so the change of 1.5 takes about 3 units of track either way.
   */
  private get cameraPace() {
    const distance = this.camera.transform.localPositionZ - this.skater.z;
    const usual = this.delataZInAvatarAndCameta;
    if (this.curCameraType === 'normal') return distance < usual ? CAMERA_PACE.fallsBack : 1;
    return distance > usual - cameraMoveDeltaDis ? CAMERA_PACE.catchesUp : 1;
  }

  /**
   * Height follows the way covered, not the time: 0.7 / 0.625 makes 1.12 units of track to the
   * top.
   */
  private climb(height: number) {
    this.rise(height);
    if (this.skater.y < hillHeight) return;
    this.slope = 'downhill';
    this.airTime = 0;
    this.skater.act(tgz_jump02_tgz_jump02);
  }
  /**
   * The fall gets faster with airTime, so y drops by about 0.6 times the square of the seconds:
   * from 0.7 she lands after roughly 1.08 seconds. A step that ends below 0 is corrected by land.
   */
  private sink(seconds: number) {
    this.airTime += seconds;
    this.rise(-seconds * g * this.airTime);
    if (this.skater.y < 0) this.land();
  }
  private land() {
    this.rise(-this.skater.y);
    this.slope = null;
  }
  /**
   * Skater and camera rise and sink together, so undoing the skater's y in land also restores the
   * camera's height.
   */
  private rise(height: number) {
    this.skater.y += height;
    this.camera.transform.localPositionY += height;
  }

  protected override hit(obstacle: TrackThing) {
    // Stored before super.hit, so that breakFree knows the obstacle if that call leads to doFall.
    this.lastCollideNode = obstacle;
    super.hit(obstacle);
  }
  /** A ramp lifts the skater, and does not hurt her. */
  protected override hurts(obstacle: TrackThing) {
    if (!obstacle.name.startsWith(RAMP)) return true;
    // This test has an effect: it starts the climb from her present height, so a ramp met while
    // sinking lifts her again.
    this.slope = 'uphill';
    return false;
  }
  protected override isFeat({ name }: TrackThing) {
    return name !== RAMP && name !== LONG;
  }
}
