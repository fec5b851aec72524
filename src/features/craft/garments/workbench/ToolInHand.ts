import type { EffectId, ModelId, SoundId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { clearTween, OPTION, tween } from '../../../../core/motion/tween';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { Mathf } from '../../../../core/tools/Mathf';
import {
  type Camera,
  type PointerInput,
  type Scene3D,
  type Sprite,
  stage,
  timer,
  Vector2,
  type Vector3,
  type Vector4,
  type XY,
} from '../../../../platform';
import { createPart } from '../../../../render/models/createPart';
import type { GModel } from '../../../../render/models/GModel';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { UVPickerByMesh } from '../../../../render/paint/UVPickerByMesh';
import { getSelfGlobalPos, screenToRay, worldToScreen } from '../../../../ui/helper/places';

/** Tools move on a vertical plane in front of the garment. */
const PLANE = 0.5;
const TIP = 'guadian_eff';
/** A tool comes in from this many pixels to the right of its place. */
const ENTERS_FROM = 200;
/** The most degrees that the tool turns towards the garment, and at how many pixels from the middle it reaches them. */
const MOST_TURN = 60;
const TURN_WIDTH = 200;
const BACK = 0.5;
/** Seconds until a working tool is heard again. */
const SOUND_PAUSE = 0.6;

export interface Look {
  /** How many degrees the tool leans towards the garment. */
  readonly lean?: number;
  /** The spray or the scraps that fly from the tip while the tool works. */
  readonly effectId?: EffectId;
}
/** What a finger does with the tool. */
export interface Use {
  readonly press: Done;
  /** Runs in every frame while the finger is down. */
  readonly work: Done;
  readonly release: Done;
}

/** Scissors, spray can or roller: the tool waits at its place, and follows the finger that takes it. */
export class ToolInHand {
  readonly model: GModel;
  /** The finger's place on the stage. */
  readonly finger = new Vector2();
  private use: Use | null = null;
  private isPressed = false;
  private isGone = false;
  private readonly lean: number;
  private effect: ParticleNode | null = null;
  private isEffectOn = false;

  constructor(
    modelId: ModelId,
    scene: Scene3D,
    private readonly camera: Camera,
    /** The part of the screen where the finger takes the tool. */
    private readonly place: Sprite,
    { lean = 0, effectId }: Look = {},
  ) {
    this.lean = lean;
    this.model = createPart(modelId);
    this.model.setParent(scene.root);
    const { x, y } = this.rest;
    this.model.setPosition(this.pointAt({ x: x + ENTERS_FROM, y }));
    this.model.setRotation(lean, 0, 0);
    this.model.callIfLoaded(() => {
      this.goBack();
      if (effectId) this.addEffect(effectId);
    });
    place.on('mousedown', this, this.press);
  }

  private addEffect(id: EffectId) {
    this.effect = new ParticleNode(id);
    this.tip?.addChild(this.effect);
    // The effect starts by itself, but the tool does not work yet.
    this.effect.stop();
  }
  /** Only a change counts: an effect that restarts in every frame would never be visible. */
  runEffect(isOn: boolean) {
    if (isOn === this.isEffectOn) return;
    this.isEffectOn = isOn;
    if (isOn) this.effect?.play();
    else this.effect?.stop();
  }
  /** While the tool works it is heard again and again. */
  sound(id: SoundId) {
    mgrSound.playSoundIfTimeout(id, 'tool', SOUND_PAUSE);
  }
  setEffectColor(color: Vector4) {
    this.effect?.setColor(color);
  }

  private get rest(): XY {
    return getSelfGlobalPos(this.place);
  }
  /** The point of the plane that is seen at this point of the stage. */
  private pointAt(point: XY): Vector3 {
    const { origin, direction } = screenToRay(point, this.camera);
    return origin.add(direction.mul((PLANE - origin.z) / direction.z));
  }
  private goBack() {
    const { x, y, z } = this.pointAt(this.rest);
    const { transform } = this.model;
    const place = { localPositionX: x, localPositionY: y, localPositionZ: z, localRotationEulerY: 0 };
    tween(transform, true).to(BACK, place, OPTION.BACK_OUT).start();
  }

  /**
   * Changes what the tool does from now on. A finger that holds the tool keeps it: on a slow connection, the player
   * takes it before its paint has loaded.
   */
  become(use: Use | null) {
    if (this.isPressed) this.use?.release();
    this.use = use;
    if (this.isPressed) use?.press();
  }
  private press({ stageX, stageY }: PointerInput) {
    if (this.isPressed || this.isGone || !this.model.callable) return;
    this.isPressed = true;
    this.finger.setTo(stageX, stageY);
    clearTween(this.model.transform);
    // The finger can go anywhere, so the whole stage listens.
    stage.on('mousemove', this, this.move);
    stage.on('mouseup', this, this.release);
    stage.on('mouseout', this, this.release);
    timer.frameLoop(1, this, this.work);
    this.use?.press();
  }
  private move({ stageX, stageY }: PointerInput) {
    this.finger.setTo(stageX, stageY);
  }
  private work() {
    const { transform } = this.model;
    transform.localPosition = this.pointAt(this.finger);
    const aside = Mathf.clamp((_G.centerX - this.finger.x) / TURN_WIDTH, -1, 1);
    transform.localRotationEuler = { x: this.lean, y: -MOST_TURN * aside, z: 0 };
    this.use?.work();
  }
  private release() {
    if (!this.isPressed) return;
    this.isPressed = false;
    stage.offCaller(this);
    timer.clear(this, this.work);
    this.use?.release();
    this.goBack();
  }

  get tip() {
    return this.model.findChild(TIP);
  }
  /**
   * The points of the garment behind the tip, nearest first. With `facingOnly`, the inside of the cloth does not count.
   */
  hits(garment: GModel, facingOnly = false) {
    const { tip } = this;
    const cloth = garment.skinnedMeshSprite;
    if (!tip || !cloth) return [];
    const seen = worldToScreen(this.camera, tip.transform.position);
    // The first part of the mesh is the cloth, the second one its outline.
    return UVPickerByMesh.pick(screenToRay(seen, this.camera), cloth, facingOnly, [0]).filter(({ bHit }) => bHit);
  }

  /** The tool shrinks until it is gone. */
  leave() {
    if (this.isGone) return;
    this.letGo();
    if (!this.model.callable) return this.model.dispose();
    const shrink = (share: number) => this.model.setScale(1 - share);
    tween(this.model.transform, true)
      .during(0.3, shrink)
      .call(() => this.model.dispose())
      .start();
  }
  /** From now on, no finger can take the tool. */
  private letGo() {
    this.release();
    this.use = null;
    this.isGone = true;
    this.place.offCaller(this);
  }
  dispose() {
    this.letGo();
    if (this.model.callable) clearTween(this.model.transform);
    this.model.dispose();
  }
}
