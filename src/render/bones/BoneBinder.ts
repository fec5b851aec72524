import type { ModelId } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { ParticleSystem, type SkinnedMeshRenderer, Sprite3D } from '../../platform';
import { mgrMaterial } from '../materials/mgrMaterial';

/** Attaches the meshes of a garment to the bones of the body. Bones that only the garment has are added to the body. */
export class BoneBinder {
  private static particleSystemSeriverNumber = 0;

  bBind = false;
  private boneMap: Record<string, Sprite3D> = {};
  private newBuildBones: Sprite3D[] = [];
  private readonly ownBones = new Map<SkinnedMeshRenderer, readonly Sprite3D[]>();
  private resting: Sprite3D | null = null;
  /** The body and the model whose bones swing for this garment. */
  private swinging: { readonly body: Sprite3D; readonly modelId: ModelId } | null = null;

  /** Binds the garment's renderers to the body. Both roots are the first bones of their models. */
  rebindBone(bodyRoot: Sprite3D, partRoot: Sprite3D, renderers: readonly SkinnedMeshRenderer[]) {
    if (this.bBind) return;
    this.bBind = true;
    this.buildBones(bodyRoot, partRoot);
    for (const renderer of renderers) this.rebind(renderer);
    if (this.ownBones.size < renderers.length) return;
    // The garment's own bones no longer move anything, so they need not swing.
    this.resting = partRoot;
    partRoot.active = false;
  }

  private buildBones(bodyNode: Sprite3D, partNode: Sprite3D) {
    for (const child of partNode.children) {
      const isEffect = child.getComponent(ParticleSystem) !== null;
      const bone = bodyNode.getChildByName(child.name) ?? this.createBone(bodyNode, child, isEffect);
      if (this.boneMap[child.name]) Logger.warn('骨骼重名.', child.name);
      this.boneMap[child.name] ??= bone;
      // The copy of an effect has its nodes already.
      if (!isEffect) this.buildBones(bone, child);
    }
  }
  private createBone(bodyNode: Sprite3D, partBone: Sprite3D, isEffect: boolean) {
    const bone = isEffect ? this.copyEffect(partBone) : Object.assign(new Sprite3D(), { name: partBone.name });
    bodyNode.addChild(bone);
    bone.transform.localPosition = partBone.transform.localPosition;
    bone.transform.localRotation = partBone.transform.localRotation;
    this.newBuildBones.push(bone);
    return bone;
  }
  /** The copy plays instead of the original, under its own name. */
  private copyEffect(effect: Sprite3D) {
    const copy = effect.clone();
    BoneBinder.particleSystemSeriverNumber += 1;
    copy.name = `_auto_create_particle${BoneBinder.particleSystemSeriverNumber}`;
    effect.getComponent(ParticleSystem)?.stop();
    return copy;
  }
  private rebind(renderer: SkinnedMeshRenderer) {
    const bones: Sprite3D[] = [];
    for (const { name } of renderer.bones) {
      const bone = this.boneMap[name];
      if (bone) bones.push(bone);
      else Logger.error('找不到骨骼:', name);
    }
    if (bones.length < renderer.bones.length) return Logger.error('骨骼数不一致.');
    this.ownBones.set(renderer, renderer.bones);
    renderer.bones = bones;
  }

  unbindBone() {
    if (!this.bBind) return;
    this.bBind = false;
    for (const [renderer, bones] of this.ownBones) renderer.bones = bones;
    for (const bone of this.newBuildBones.reverse()) bone.destroy();
    if (this.resting) this.resting.active = true;
    this.resting = null;
    this.ownBones.clear();
    this.newBuildBones = [];
    this.boneMap = {};
  }

  /** Makes this garment's bones on the body swing. */
  useDyBone(body: Sprite3D, modelId: ModelId) {
    this.swinging = { body, modelId };
    mgrMaterial.useDynamicBone(body, modelId);
  }
  hasDyBone() {
    return this.swinging !== null;
  }
  unuseDyBone() {
    if (this.swinging) mgrMaterial.unuseDynamicBone(this.swinging.body, this.swinging.modelId);
    this.swinging = null;
  }
}
