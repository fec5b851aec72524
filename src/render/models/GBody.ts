import type { AnimationId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { clearTween, tween } from '../../core/motion/tween';
import { db } from '../../data/tables/db';
import { AnimatorState, type Texture } from '../../platform';
import { GModel } from './GModel';

const RIGHT_ARM = 'Bip001 R UpperArm';
/** The seconds in which it leaves the body's movement, or returns to it. */
const ARM_MOVES = 0.2;

/** The doll's body. */
export class GBody extends GModel {
  /** The skin picture that was requested last. */
  private albedoTextureUrl: string | null = null;
  private originTexture: Texture | null = null;

  constructor() {
    super('body');
  }

  initBody() {
    this.callIfLoaded(() => {
      this.initPart();
      this.keepStill();
    });
  }

  /** The id of the clip that moves the body, even if somebody else has started it. */
  get playing(): string {
    return this.getAnimator()?.layers[0]?.playing?.name ?? '';
  }
  /**
   * From now on the right arm moves as in this clip, whatever the rest of the body does, and `arrived` runs when it is
   * there. Without a clip it moves with the body again.
   */
  moveArm(id: AnimationId | undefined, arrived: Done) {
    const animator = this.getAnimator();
    if (!animator) return;
    const arm = animator.layers[1] ?? animator.addLayer('arm');
    if (!arm.playing) arm.weight = 0;
    const motion = tween(arm, true).to(ARM_MOVES * arm.weight, { weight: 0 });
    if (id) {
      const clip = mgrRes.tryLoadRes(db.get_animation_db(id)?.path ?? '', RES_TYPE.ANIMATIONCLIP);
      if (clip && !arm.getState(id)) arm.addState(new AnimatorState(id, clip.ofLimb(RIGHT_ARM)));
      motion
        .call(() => animator.play(id, 1))
        .to(ARM_MOVES, { weight: 1 })
        .call(arrived);
    }
    motion.start();
  }

  /** Gives the body another skin picture. Without a url it gets its own one back. */
  loadAlbedoTexture(url: string | null) {
    this.callIfLoaded(() => {
      if (this.albedoTextureUrl === url) return;
      this.albedoTextureUrl = url;
      if (url) mgrRes.loadTexture2D(url, (texture) => texture && this.wear(url, texture));
      else if (this.originTexture) this.sharedMaterial.albedoTexture = this.originTexture;
    });
  }
  private wear(url: string, texture: Texture) {
    const material = this.sharedMaterials[0];
    // Another picture may have been requested while this one loaded.
    if (!material || url !== this.albedoTextureUrl) return;
    this.originTexture ??= material.albedoTexture;
    material.albedoTexture = texture;
  }

  override unuse() {
    this.callIfLoaded(() => clearTween(this.getAnimator()?.layers[1]));
    super.unuse();
  }
}
