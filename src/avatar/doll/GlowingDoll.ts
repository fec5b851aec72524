import { POWER, type Power } from '../../contracts/shared';
import { tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import type { Sprite3D } from '../../platform';
import { BoneCollider } from '../../render/bones/BoneCollider';
import { BoneManager } from '../../render/bones/BoneManager';
import type { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import type { PaintMaterialTest } from '../../render/materials/PaintMaterialTest';
import type { GameMaterial } from '../../render/models/GModel';
import { getComponentsInChildren } from '../../ui/helper/nodes';
import { DressedDoll } from './DressedDoll';

/** Effects on the whole doll: she burns, flows, dissolves or turns white, and her hair and skirts swing. */
export abstract class GlowingDoll extends DressedDoll {
  /** The target of the tween that moves the dissolving edge, so that a new tween ends the last one. */
  private readonly dissolve = {};
  /** Collider sizes and chain softness from before the film. */
  private readonly swing = new Map<BoneCollider | BoneManager, number>();
  private calming: Timer | null = null;

  foreachShader(call: (material: GameMaterial) => void) {
    for (const { sharedMaterials } of this.models) for (const material of sharedMaterials) call(material);
  }
  /** @public For effects that tint her materials. */
  foreachCartoonShader(call: (material: CartoonMaterial) => void) {
    this.foreachShader((material) => 'isCartoonShader' in material && call(material));
  }
  /** Visits the materials of her face that can be painted on. @public For effects that tint her make-up. */
  foreachPaintShader(call: (material: PaintMaterialTest) => void) {
    if (!this.isInit) return;
    for (const material of this.baseFace.sharedMaterials) if ('isPaintShader' in material) call(material);
  }

  // The power of a character shows on her skin.

  changeToFireState() {
    if (this.isInit) this.baseBody.setMaterialData('body_fire');
  }
  changeToWaterState() {
    if (this.isInit) this.baseBody.setMaterialData('body_water');
  }
  changeToNormalState() {
    if (this.isInit) this.baseBody.changeMaterials((material) => material.setToNormal());
  }
  /** Shows the skin of a power, as soon as the doll has loaded. */
  switchState(power: Power | null | undefined) {
    this.whenReady(() => {
      if (power === POWER.fire) this.changeToFireState();
      else if (power === POWER.water) this.changeToWaterState();
      else this.changeToNormalState();
    });
  }
  /** Shows fire, water or plain skin, by the power of the character under contract. */
  checkPowerState() {
    this.switchState(registry.mgrGame.curRolePowerId);
  }

  /** Prepares her materials to dissolve by height. */
  enableDis(on: boolean) {
    for (const model of this.models) model.enableDis(on);
  }
  /** Moves the edge below which the doll is dissolved: -1 is the bottom of the screen, 1 the top. */
  setDisValue(place: number) {
    for (const model of this.models) model.setDisValue(place);
  }
  playDisAnim(seconds = 0.5, from = -1, to = 1) {
    this.setDisValue(from);
    const show = (progress: number) => this.setDisValue(Mathf.lerp(from, to, progress));
    tween(this.dissolve, true).during(seconds, show).start();
  }
  /** Prepares her materials to turn white, along the clouds of the noise picture. */
  enableDisToWhite(on: boolean) {
    for (const model of this.models) model.enableDisToWhite(on);
  }
  /** @public For a film in which she turns into light. */
  playDis2WhiteAnim(seconds = 0.5) {
    this.setDisValue(0);
    this.enableDisToWhite(true);
    const show = (progress: number) => this.setDisValue(progress);
    const end = () => this.enableDisToWhite(false);
    tween(this.dissolve, true).during(seconds, show).call(end).start();
  }

  private get boneManagers() {
    return getComponentsInChildren<Sprite3D, BoneManager>(this, BoneManager);
  }
  /** Lets hair and skirts swing, or freezes them. */
  protected swingBones(isOn: boolean) {
    for (const manager of this.boneManagers) manager.enabled = isOn;
  }

  /** A film moves the doll faster than her skirts can follow. So their colliders shrink, and they stop swinging. */
  inactiveCol(radius: number) {
    const calm = () => {
      for (const collider of getComponentsInChildren<Sprite3D, BoneCollider>(this, BoneCollider)) {
        if (!this.swing.has(collider)) this.swing.set(collider, collider.radius);
        collider.radius = radius;
      }
      for (const manager of this.boneManagers) {
        if (!this.swing.has(manager)) this.swing.set(manager, manager.displacementFactor);
        manager.setDisplacementFactor(1);
      }
    };
    // Parts that were just put on get their bones in this frame.
    this.calming?.stop();
    this.calming = Timer.callLaterFrame(1, calm, this);
  }
  /** Gives the colliders and the swinging bones back the values from before the film. */
  activeCol() {
    this.calming?.stop();
    for (const [part, value] of this.swing) {
      if (part instanceof BoneCollider) part.radius = value;
      else part.setDisplacementFactor(value);
    }
    this.swing.clear();
  }
}
