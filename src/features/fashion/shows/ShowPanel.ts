import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { NpcAvatar } from '../../../avatar/npc/NpcAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { partsOf } from '../../../avatar/parts/outfits';
import { isBodyLoaded } from '../../../avatar/parts/partFiles';
import { GroundShadow } from '../../../avatar/showcase/GroundShadow';
import { SPARK, sparkleOn } from '../../../avatar/showcase/sparkle';
import type { PanelContexts } from '../../../contracts/panels';
import type { AnimationId, ContractIdx, EffectId, ModelId, NpcId, PartId } from '../../../contracts/rows';
import type { Done, Outfit } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { MUSIC } from '../../../data/constants/MUSIC';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID as MODEL } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { type Sprite3D, Vector3 } from '../../../platform';
import { isModelLoaded } from '../../../render/models/isModelLoaded';
import { Model } from '../../../render/models/Model';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { GuideFinger } from '../../../ui/effects/GuideFinger';
import { frameStep } from '../track/frameStep';
import { RunwayStage } from './stage/RunwayStage';
import type { Sections } from './stage/Sections';

export const WALK: AnimationId = CLIP.zouxiu_move_zouxiu_move;
export const IDLES: readonly AnimationId[] = [
  CLIP.tzzs_tz_idle02,
  CLIP.tzzs_tz_idle04,
  CLIP.zbs_xuanze01,
  CLIP.zbs_xuanze03,
];
/** The doll's faces after a pick, by its button. The last one is pure joy. */
export const FACES: readonly AnimationId[] = [
  CLIP.face_paishou_face_paishou01,
  CLIP.face_paishou_face_paishou02,
  CLIP.face_paishou_face_paishou03,
];

const SHOW_MUSIC = 'drum';
const APPLAUSE = 'zlvsd_20';
const CLOTH = 'fx_cloth';
/** For this many seconds the sound of changing clothes is not repeated. */
const CLOTH_PAUSE = 0.3;

const RIBBONS: EffectId = 'eff_ui_js_caidai';
const RIBBONS_PLAY = 5;

/** How the loser stands at the end, and how far she turns to walk there, in degrees. */
export const SAD: AnimationId = CLIP.xz_nanguo_nanguo;
const TURN = 60;
/** How many seconds a character takes to turn around. */
const TURNS = 0.3;

/** How many seconds a character takes to walk to a place. */
export const WALK_SECONDS = 1.2;
/** Metres per second. */
const SPEED = 1;
const BLINKS_EVERY = 3;
const MARK_BELOW = 0.2;

/** A place of the show's camera. */
export interface CameraPose {
  readonly x?: number;
  readonly y: number;
  readonly z: number;
  /** Degrees. With a negative angle, the camera looks down. */
  readonly tilt: number;
}
const FIELD_OF_VIEW = 60;
/** At the start, the camera looks down from above. */
const BIRDS_EYE: CameraPose = { y: 15, z: 17.5, tilt: -50 };
const FLIGHT = { waits: 0.6, seconds: 2 };

const NODES = { cc_buttonClose: 'UIButton' } as const;

/**
 * A show in which the player's character and an opponent stand on a stage. A subclass names its stage, and describes
 * what happens there as the states of `fsm`. This class has what all shows share.
 */
export abstract class ShowPanel extends withNodes(PanelBase3D<PanelContexts['PanelFashionShow']>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly stageId: ModelId;
  /** Where the camera flies to from its first place. */
  protected abstract readonly opening: CameraPose;

  protected stage!: RunwayStage;
  protected myRoleAvatar!: RoleAvatar;
  protected enemyRoleAvatar!: RoleAvatar;
  /** The mark above the player's doll. */
  protected myTitleNode!: Model;

  protected readonly fsm = this.own(new SimpleFSM());
  /** How many seconds the two have walked since they last blinked. */
  private waitTime = 0;

  // Loading.

  override addPreloadRes(loader: ResLoader) {
    RunwayStage.addPreloadRes(loader, this.stageId);
    loader.addModelId(MODEL.my_title);
    loader.addAnimationId(...IDLES, WALK, SAD);
    loader.addParticleId(SPARK, RIBBONS);
  }
  protected override get canStand() {
    return isModelLoaded(this.stageId) && isBodyLoaded();
  }
  /** Loads an outfit, together with the doll's body. */
  protected addOutfit(loader: ResLoader, outfit: Outfit) {
    mgrPart.addPartResList(outfit, loader, true);
  }
  protected addNpc(loader: ResLoader, id: NpcId | undefined) {
    const row = db.get_cp_npc(id);
    if (row) NpcAvatar.addPreloadRes(loader, row);
  }

  /** The parts that a character wears when she comes to the show, one of each type. */
  protected ownParts(idx: ContractIdx): PartId[] {
    return partsOf(mgrPart.checkDefaultParts(mgrGame.lookOf(idx)));
  }
  protected ownShoes(idx: ContractIdx): PartId[] {
    return [...(db.get_role_contract_db(idx)?.defaultXieZi ?? [])];
  }

  // The show.

  override buildUi() {
    this.createScene3DEffect();
    mgrSound.playMusic(SHOW_MUSIC);
    this.own(mgrVideoRecorder.record());
    this.registerMsg({ START_CONTRACT: () => this.close() });
    Object.assign(this.buttonClose.node, PROP.SCALE0);
  }
  protected showCloseButton(delay = 0) {
    tween(this.buttonClose.node).delay(delay).to(0.3, PROP.SCALE1).start();
  }
  override update() {
    this.fsm.updateState(Timer.deltaTime);
  }

  protected setUpStage() {
    this.createScene3DBack(1, FIELD_OF_VIEW);
    this.placeCamera(BIRDS_EYE);
    this.stage = this.own(new RunwayStage(this.scene3DBack.root, this.stageId));
  }
  /** Puts both characters on the stage, each with her own idle clip, and the mark above the player's. */
  protected createWalkers(myOutfit: Outfit, enemyOutfit: Outfit) {
    const { root } = this.scene3DBack;
    const put = (outfit: Outfit, place: string) => {
      const avatar = root.addChild(new RoleAvatar(outfit));
      avatar.transform.localPosition = this.stage.placeOf(place);
      GroundShadow.below(avatar);
      return avatar;
    };
    this.myRoleAvatar = put(myOutfit, 'originPosMyNode2');
    this.enemyRoleAvatar = put(enemyOutfit, 'originPosEnemyNode2');
    this.myTitleNode = this.own(new Model(MODEL.my_title));
    this.myTitleNode.create();
    this.myTitleNode.setPosition(0, -MARK_BELOW, 0);
    this.myTitleNode.setParent(this.myRoleAvatar);
    this.idleBoth();
    this.blinkBoth();
  }
  protected addGuest(id: NpcId): NpcAvatar | null {
    const row = db.get_cp_npc(id);
    if (!row) return null;
    const guest = this.scene3DBack.root.addChild(NpcAvatar.of(row));
    GroundShadow.below(guest);
    return guest;
  }

  /** Both characters, the winner first. */
  protected winnerFirst(hasWon: boolean): readonly [winner: RoleAvatar, loser: RoleAvatar] {
    const { myRoleAvatar: mine, enemyRoleAvatar: hers } = this;
    return hasWon ? [mine, hers] : [hers, mine];
  }

  /** Two different idle clips. */
  protected drawIdles(): [AnimationId, AnimationId] {
    return randomGotArrayDatas(IDLES, 2) as [AnimationId, AnimationId];
  }
  protected idleBoth() {
    const idles = this.drawIdles();
    const [mine, hers] = idles;
    this.myRoleAvatar.playAnimation(mine, true);
    this.enemyRoleAvatar.playAnimation(hers, true);
    return idles;
  }
  private blinkBoth() {
    for (const avatar of [this.myRoleAvatar, this.enemyRoleAvatar]) avatar.playZaYang();
  }

  // The camera.

  private placeCamera({ x = 0, y, z, tilt }: CameraPose) {
    const { transform } = this.camera;
    transform.localPosition = new Vector3(x, y, z);
    transform.localRotationEuler = new Vector3(tilt, 0, 0);
  }
  protected moveCamera({ x = 0, y, z, tilt }: CameraPose, seconds: number, done?: Done) {
    const { transform } = this.camera;
    const way = { localPositionX: x, localPositionY: y, localPositionZ: z, localRotationEulerX: tilt };
    const motion = tween(transform, true).to(seconds, way, OPTION.SINE_OUT);
    if (done) motion.call(this.ifOpen(done));
    motion.start();
  }
  /** The camera flies down from above, through the last arch. Its sign would fill the screen, so it comes later. */
  protected flyIn(done: Done) {
    const sign = this.stage.signBehind(this.opening.z);
    sign?.hide();
    this.scheduleOnce(FLIGHT.waits, () =>
      this.moveCamera(this.opening, FLIGHT.seconds, () => {
        sign?.show();
        done();
      }),
    );
  }

  // Walking.

  /** Both start to walk. */
  protected startWalk() {
    for (const avatar of [this.myRoleAvatar, this.enemyRoleAvatar]) avatar.playAnimation(WALK, true, null, 0.1);
  }
  /**
   * Moves both characters and the camera for one frame, through the sections of the runway. `arrived` runs when they
   * are at its end.
   */
  protected walkOn(sections: Sections, arrived: Done) {
    const step = frameStep();
    const end = this.stage.placeOf('endPosNode').z;
    const mine = this.myRoleAvatar.transform;
    if (mine.localPositionZ < end) {
      for (const { transform } of [this.myRoleAvatar, this.enemyRoleAvatar, this.camera]) {
        transform.localPositionZ += step * SPEED;
      }
    } else mine.localPositionZ = end;
    this.waitTime += step;
    if (this.waitTime >= BLINKS_EVERY) {
      this.waitTime = 0;
      this.blinkBoth();
    }
    sections.follow(mine.localPositionZ);
    if (mine.localPositionZ >= end) arrived();
  }
  /** The character moves to a place, and arrives after `WALK_SECONDS` seconds. */
  protected walkTo(avatar: Sprite3D, place: { readonly x: number; readonly z: number }, done?: Done) {
    const motion = tween(avatar.transform, true).to(WALK_SECONDS, { localPositionX: place.x, localPositionZ: place.z });
    if (done) motion.call(this.ifOpen(done));
    motion.start();
  }
  /** The loser leaves the middle of the stage to the winner, so that nobody stands behind her in the last picture. */
  protected makeWay(loser: RoleAvatar) {
    const isMine = loser === this.myRoleAvatar;
    this.face(loser, isMine ? -TURN : TURN);
    loser.playAnimation(WALK, true, null, 0.1);
    this.walkTo(loser, this.stage.placeOf(isMine ? 'originPosMyNode1' : 'originPosEnemyNode1'), () =>
      this.standStill(loser, SAD),
    );
  }
  /** The character turns to this angle, the shorter way round. She may walk meanwhile. */
  protected face(avatar: Sprite3D, angle: number) {
    const { transform } = avatar;
    const from = transform.localRotationEulerY;
    const way = ((((angle - from) % 360) + 540) % 360) - 180;
    const turn = (progress: number) => {
      transform.localRotationEulerY = from + way * progress;
    };
    tween(avatar, true).during(TURNS, turn).start();
  }
  /** The character turns to the front, and waits. */
  protected standStill(avatar: RoleAvatar, idle: AnimationId) {
    this.face(avatar, 0);
    avatar.playAnimation(idle, true);
  }

  // Smaller helpers.

  /** Puts on a new part, with an effect. */
  protected dress(avatar: RoleAvatar, parts: Outfit) {
    sparkleOn(avatar);
    // Both dolls often change at the same time.
    mgrSound.playSoundIfTimeout(CLOTH, 'dress', CLOTH_PAUSE);
    if (avatar.isInit) avatar.setParts(parts);
  }
  /** The audience claps and jumps. */
  protected applaud(jumps = 4) {
    mgrSound.playSound(APPLAUSE);
    this.stage.cheer(jumps);
  }
  protected burstRibbons() {
    mgrSound.playSound(APPLAUSE);
    this.addEffect(RIBBONS, _G.center).play(null, RIBBONS_PLAY);
  }
  /**
   * The winner stays on the stage until the player leaves. When she has seen everything else, this is the only thing
   * left to do.
   */
  protected pointAtWayOut() {
    const { node } = this.buttonClose;
    whenInFront(this, () => node.addChild(new GuideFinger()).pos(node.pivotX, node.pivotY));
  }
  private ifOpen(call: Done): Done {
    return () => {
      if (!this.isDisposed) call();
    };
  }

  override dispose() {
    mgrSound.playMusic(MUSIC.makeupRoom);
    super.dispose();
  }
}
