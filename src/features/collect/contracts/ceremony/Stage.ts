/** The stage of one scene of a ceremony. */
import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId, ModelId } from '../../../../contracts/rows';
import type { Done, Outfit } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { mgrRes } from '../../../../core/load/mgrRes';
import { RES_TYPE } from '../../../../core/load/RES_TYPE';
import { ResLoader } from '../../../../core/load/ResLoader';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Camera, type PointerInput, type Sprite, type Sprite3D, timer } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { AnimatorFixedPlayer } from '../../../../render/models/AnimatorFixedPlayer';
import { isClipLoaded } from '../../../../render/models/isClipLoaded';
import { isModelLoaded } from '../../../../render/models/isModelLoaded';
import { Model } from '../../../../render/models/Model';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { RoomBath } from '../../../../room/scenes/RoomBath';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { GuideFinger } from '../../../../ui/effects/GuideFinger';
import { findAllShurikenParticleSystem } from '../../../../ui/helper/nodes';

/** Frames per second of a clip. */
const FPS = 30;
/** How many seconds a part of the scene takes if none of its clips could be loaded. */
const WITHOUT_CLIPS = 3;
/** The camera comes very close to the doll. */
const NEAR_PLANE = 0.01;
const MAP_SCALE = 3;
/** Half the width and height of the area that accepts the tap. */
const TAP_REACH = 200;

type Actor = Model | null | undefined;
type Play = readonly [actor: Actor, clip: AnimationId | undefined];
/** A callback at a moment of the clips. Their `length` is in seconds, and the result is a share of it. */
type Mark = readonly [share: (length: number) => number, call: Done];

export const atSecond = (seconds: number, call: Done): Mark => [(length) => seconds / length, call];
export const atFrame = (frame: number, call: Done) => atSecond(frame / FPS, call);
export const atShare = (share: number, call: Done): Mark => [() => share, call];
export const atEnd = (call: Done) => atShare(1, call);

/** Pixels from the middle of the screen. */
export interface TapPlace {
  /** Where the finger points. */
  readonly finger: readonly [right: number, down: number];
  /** How far the area for the tap is below the middle of the screen. */
  readonly below: number;
}

/** The room of a scene, with a camera that clips move, the models and effects. What could not be loaded is left out. */
export class Stage {
  /** Loads the room and puts it under the parent. Without the room's file there is no stage. */
  static load(parent: Sprite, loaded: (stage: Stage | null) => void) {
    const room = new RoomBath();
    const loader = new ResLoader('Ceremony');
    loader.addModel(room.resourceName);
    mgrAlert.openWait(loader, () => {
      if (parent.destroyed) return;
      if (mgrRes.tryLoadRes(room.resourceName, RES_TYPE.PREFAB3D)) room.load(() => loaded(new Stage(parent, room)));
      else loaded(null);
    });
  }

  camera: Model | null = null;
  avatar: RoleAvatar | null = null;
  private readonly models: Model[] = [];
  private readonly nodes: Sprite3D[] = [];
  private readonly players: AnimatorFixedPlayer[] = [];
  private finger: GuideFinger | null = null;
  // The place and the callback of the awaited tap.
  private below = 0;
  private tapped: Done = () => {};

  private constructor(
    private readonly parent: Sprite,
    readonly room: RoomBath,
  ) {
    parent.addChild(room.scene);
    room.changeToMain();
    room.camera.active = false;
    room.mapNode.active = false;
    room.mapNode.transform.localScale = { x: MAP_SCALE, y: MAP_SCALE, z: MAP_SCALE };
  }
  get root(): Sprite3D {
    return this.room.root;
  }

  /** Adds a model that is already loaded. */
  put<Kind extends Model = Model>(modelId: ModelId, make?: () => Kind): Kind | null;
  put(modelId: ModelId, make = () => new Model(modelId)): Model | null {
    if (!isModelLoaded(modelId)) return null;
    const model = make();
    model.tryCreate();
    model.initAnimator();
    model.setParent(this.root);
    this.models.push(model);
    return model;
  }
  remove(model: Model | null) {
    if (model && !model.isDisposed) model.dispose();
  }

  /** Uses the camera of this model. If it is missing, a fixed camera takes its place. */
  film(modelId: ModelId, fieldOfView?: number) {
    this.camera = this.put(modelId);
    // The camera's model has its own sky.
    this.room.skybox.active = !this.camera;
    const moving = this.camera?.findChild('camera');
    const camera = moving instanceof Camera ? moving : this.addStillCamera();
    camera.nearPlane = NEAR_PLANE;
    camera.fieldOfView = fieldOfViewFor(fieldOfView ?? camera.fieldOfView);
    camera.addChild(PanelBase3D.createLight());
  }
  private addStillCamera(): Camera {
    const camera = this.root.addChild(new Camera());
    camera.fieldOfView = 40;
    camera.transform.localPosition = { x: 0, y: 0.9, z: 3.6 };
    return camera;
  }
  private inCamera(node: string) {
    return this.camera?.callable ? this.camera.findChild(node) : null;
  }
  /** Switches a node of the camera's model on or off. */
  switch(node: string, isOn: boolean) {
    const found = this.inCamera(node);
    if (found) found.active = isOn;
  }
  /** Stops the particles below a node of the camera's model, so that they fade out. */
  calm(node: string) {
    const found = this.inCamera(node);
    if (found) for (const system of findAllShurikenParticleSystem(found)) system.stop();
  }

  /** Adds an effect, which plays at once. */
  addEffect(id: EffectId, parent: Sprite3D | null = this.root): ParticleNode {
    const effect = new ParticleNode(id);
    parent?.addChild(effect);
    effect.play();
    this.nodes.push(effect);
    return effect;
  }
  /** Adds a node that is removed together with the stage. */
  add(node: Sprite3D) {
    this.root.addChild(node);
    this.nodes.push(node);
  }

  /** Brings the doll, in what the player wears or in another outfit. If her body fails to load, `done` gets null. */
  dress(outfit: Outfit | null, isHuman: boolean, done: (avatar: RoleAvatar | null) => void) {
    const arrive = (avatar: RoleAvatar) => {
      if (this.parent.destroyed) return avatar.destroy();
      this.avatar = this.root.addChild(avatar);
      done(avatar);
    };
    new RoleAvatar(outfit, arrive, isHuman).once('LOST', this, () => {
      if (!this.parent.destroyed) done(null);
    });
  }

  private playerOf(plays: readonly Play[]): AnimatorFixedPlayer {
    const player = new AnimatorFixedPlayer();
    for (const [actor, clip] of plays) {
      if (actor?.callable && clip && isClipLoaded(clip)) player.addModelAnim(actor, clip);
    }
    if (!player.duration) player.setDuration(WITHOUT_CLIPS);
    this.players.push(player);
    return player;
  }
  /** Plays clips together. All callbacks run, even if clips are missing. */
  play(plays: readonly Play[], ...marks: readonly Mark[]) {
    const player = this.playerOf(plays);
    for (const [share, call] of marks) player.addTimeCallback(share(player.duration), call);
    player.play();
  }
  /** Repeats clips together. Returns a function that ends this. */
  repeat(plays: readonly Play[]): Done {
    const player = this.playerOf(plays);
    player.play(true);
    return () => player.stop();
  }

  later(seconds: number, call: Done) {
    timer.once(seconds * 1000, this, call);
  }

  /** Points with a finger and waits for a tap there. Taps elsewhere, or on what covers the scene, are ignored. */
  awaitTap({ finger: [right, down], below }: TapPlace, tapped: Done) {
    this.finger = this.parent.addChild(new GuideFinger());
    this.finger.name = 'finger';
    this.finger.pos(_G.centerX + right, _G.centerY + down);
    this.below = below;
    this.tapped = tapped;
    this.parent.on('mousedown', this, this.onTouch);
  }
  private onTouch({ stageX, stageY }: PointerInput) {
    const right = stageX - _G.centerX;
    const down = stageY - _G.centerY - this.below;
    if (Math.abs(right) >= TAP_REACH || Math.abs(down) >= TAP_REACH) return;
    this.stopWaiting();
    this.tapped();
  }
  private stopWaiting() {
    this.parent.off('mousedown', this, this.onTouch);
    this.finger?.destroy();
    this.finger = null;
  }

  /** Takes the doll out of the room, which would destroy her. */
  releaseAvatar(): RoleAvatar | null {
    const { avatar } = this;
    this.avatar = null;
    avatar?.removeSelf();
    return avatar;
  }

  /** Stops all motion, and removes everything but the room and the doll. */
  clear() {
    this.stopWaiting();
    timer.clearAll(this);
    for (const player of this.players.splice(0)) player.dispose();
    for (const node of this.nodes.splice(0)) node.destroy();
    for (const model of this.models.splice(0)) this.remove(model);
  }
  dispose() {
    this.clear();
    this.avatar?.destroy();
    this.room.dispose();
  }
}
