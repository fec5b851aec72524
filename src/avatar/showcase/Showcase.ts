import type { AnimationId, EffectId, ModelId } from '../../contracts/rows';
import type { Done, Outfit } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { type Sprite, Vector3 } from '../../platform';
import { CameraFollow } from '../../render/camera/CameraFollow';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { Model } from '../../render/models/Model';
import { ParticleNode } from '../../render/models/ParticleNode';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';
import { RoleAvatar } from '../doll/RoleAvatar';
import { mgrPart } from '../parts/mgrPart';
import { GroundShadow } from './GroundShadow';
import { RoleOperate } from './RoleOperate';

const STAGE: ModelId = 'showcase';
/** Fairy dust that rises around the stage. */
const DUST: EffectId = 'showcase';

/** The share of the way to a new framing that the camera covers in each frame. */
const GLIDE = 0.06;

/** What the camera shows of the doll. She has the same size and place, in pixels from the middle, on every screen. */
export interface Framing {
  readonly fov: number;
  readonly distance: number;
  /** Where the camera stands, relative to the doll's feet. With a positive x the doll appears left of the middle. */
  readonly offset: readonly [x: number, y: number, z: number];
}

interface Options {
  /** What the doll wears; by default, what the player has chosen. Missing types get their default. */
  readonly outfit?: Outfit | null;
  /** A drag on this node turns the doll. */
  readonly touchNode?: Sprite;
  /** The field of view, for a panel that places the camera itself. */
  readonly fieldOfView?: number;
}

/**
 * The doll on a lit, round stage, behind the nodes of a panel. The panel's first child is the picture behind the stage,
 * "res/ui/bg/suit_bg.jpg".
 */
export class Showcase {
  readonly avatar: RoleAvatar;
  /** A drag turns the doll while this is enabled. */
  readonly turning: RoleOperate | null;
  private readonly stage = new Model(STAGE);
  private readonly dust = new ParticleNode(DUST);
  private follow: CameraFollow | null = null;

  /** Adds all that the showcase needs to the files that a panel waits for. */
  static addPreloadRes(loader: ResLoader, outfit: Outfit | null = mgrPart.partsWear) {
    loader.addModelId(STAGE, MODEL_DB_ID.jingzi);
    loader.addAnimationId(MODEL_ANIM.ZJZ, MODEL_ANIM.FACE_ZJZ);
    mgrPart.addPartResList(outfit, loader, true);
  }

  constructor(
    private readonly panel: PanelBase3D,
    { outfit, touchNode, fieldOfView = 25 }: Options,
  ) {
    panel.createScene3DBack(1, fieldOfView);
    const { root } = panel.scene3DBack;
    this.stage.addTo(root);
    root.addChild(this.dust);
    this.dust.play();
    this.avatar = root.addChild(new RoleAvatar(outfit));
    GroundShadow.below(this.avatar);
    this.turning = touchNode ? new RoleOperate(touchNode, this.avatar) : null;
  }

  /** Lets the camera glide to a framing. The first framing applies at once. */
  frame({ fov, distance, offset: [x, y, z] }: Framing) {
    const isFirst = !this.follow;
    this.follow ??= this.panel.camera.addComponent(CameraFollow);
    const { follow } = this;
    follow.fov = fieldOfViewFor(fov);
    follow.distance = distance;
    follow.offset = new Vector3(x, y, z);
    follow.lerpValue = GLIDE;
    if (isFirst) follow.updateToEnd();
  }

  /** Changes the whole outfit. Missing types get their default. `dressed` runs when the doll wears it. */
  dress(outfit: Outfit, dressed?: Done) {
    this.avatar.whenReady(() => this.avatar.dress(outfit, false, dressed));
  }

  /** From now on the doll looks into her mirror, stands for a while, and looks again. */
  actWithMirror() {
    const { avatar } = this;
    // After the mirror clip, the idle clip follows by itself.
    avatar.on('Exit', this, (id: AnimationId) => id === MODEL_ANIM.MAIN_IDLE && avatar.playJingZi());
    avatar.whenReady(() => avatar.playJingZi());
  }

  dispose() {
    this.turning?.dispose();
    this.avatar.destroy();
    this.dust.destroy();
    this.stage.dispose();
  }
}
