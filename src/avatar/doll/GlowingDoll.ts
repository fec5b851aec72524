import { tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import type { Sprite3D } from '../../platform';
import { BoneCollider } from '../../render/bones/BoneCollider';
import { BoneManager } from '../../render/bones/BoneManager';
import type { CartoonMaterial } from '../../render/materials/CartoonMaterial';
import type { PaintMaterialTest } from '../../render/materials/PaintMaterialTest';
import { getComponentsInChildren } from '../../ui/helper/nodes';
import { DressedDoll } from './DressedDoll';

type GameMaterial = CartoonMaterial | PaintMaterialTest;

/** The doll as a whole: she burns, flows, dissolves, turns white, and her hair and skirts swing. */
export abstract class GlowingDoll extends DressedDoll {
  /** What moves the edge of her dissolving; the next one takes its place. */
  private readonly dissolve = {};
  /** Sizes of colliders and softness of chains, from before the film. */
  private readonly swing = new Map<BoneCollider | BoneManager, number>();
  private calming: Timer | null = null;

  foreachShader(call: (material: GameMaterial) => void) {
    for (const { sharedMaterials } of this.models) for (const material of sharedMaterials) call(material);
  }
  foreachCartoonShader(call: (material: CartoonMaterial) => void) {
    this.foreachShader((material) => 'isCartoonShader' in material && call(material));
  }
  /** Those of her face that can be painted on. */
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
    if (!this.isInit) return;
    this.baseBody.callIfLoaded(() => {
      for (const material of this.baseBody.sharedMaterials) material.setToNormal();
    });
  }
  switchState(power: '1' | '2' | null | undefined) {
    if (power === '1') this.changeToFireState();
    else if (power === '2') this.changeToWaterState();
    else this.changeToNormalState();
  }
  /** By the character under contract. */
  checkPowerState() {
    this.switchState(registry.mgrGame.curRolePowerId);
  }

  /** Ready to be eaten away by height. */
  enableDis(on: boolean) {
    for (const model of this.models) model.enableDis(on);
  }
  /** What lies below is gone: -1 is the bottom of the screen, 1 the top. */
  setDisValue(place: number) {
    for (const model of this.models) model.setDisValue(place);
  }
  playDisAnim(seconds = 0.5, from = -1, to = 1) {
    this.setDisValue(from);
    const onUpdate = (_: object, progress: number) => this.setDisValue(from + (to - from) * progress);
    tween(this.dissolve, true).to(seconds, {}, { onUpdate }).start();
  }
  /** Ready to be covered with white, along the clouds of the noise. */
  enableDisToWhite(on: boolean) {
    for (const model of this.models) model.enableDisToWhite(on);
  }
  playDis2WhiteAnim(seconds = 0.5) {
    this.setDisValue(0);
    this.enableDisToWhite(true);
    const onUpdate = (_: object, progress: number) => this.setDisValue(progress);
    const end = () => this.enableDisToWhite(false);
    tween(this.dissolve, true).to(seconds, {}, { onUpdate }).call(end).start();
  }

  /** A film moves her faster than her skirts can follow: their colliders shrink, and they swing no more. */
  inactiveCol(radius: number) {
    const calm = () => {
      for (const collider of getComponentsInChildren<Sprite3D, BoneCollider>(this, BoneCollider)) {
        if (!this.swing.has(collider)) this.swing.set(collider, collider.radius);
        collider.radius = radius;
      }
      for (const manager of getComponentsInChildren<Sprite3D, BoneManager>(this, BoneManager)) {
        if (!this.swing.has(manager)) this.swing.set(manager, manager.displacementFactor);
        manager.setDisplacementFactor(1);
      }
    };
    // What she has just put on gets its bones in this frame.
    this.calming?.stop();
    this.calming = Timer.callLaterFrame(1, calm, this);
  }
  /** As before the film. */
  activeCol() {
    this.calming?.stop();
    for (const [part, value] of this.swing) {
      if (part instanceof BoneCollider) part.radius = value;
      else part.setDisplacementFactor(value);
    }
    this.swing.clear();
  }
}
