import type { AnimationId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { db } from '../../data/tables/db';
import type { AnimationClip, Texture } from '../../platform';
import { GModel } from './GModel';

const RIGHT_ARM = 'Bip001 R UpperArm';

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

  private get layer() {
    return this.getAnimator()?.layers[0];
  }
  /** The clip that moves the body, even if somebody else has started it. */
  get playing(): AnimationId {
    return this.layer?.playing?.name ?? '';
  }
  /** Until the next clip starts, the right arm moves as in this one. Without an id it moves with the body again. */
  lendArm(id: AnimationId | undefined, seconds: number) {
    const state = this.layer?.playing;
    const lend = (clip: AnimationClip | null | undefined) => {
      if (clip && state === this.layer?.playing) this.layer?.lend(RIGHT_ARM, clip, seconds);
    };
    const row = db.get_animation_db(id);
    if (row) mgrRes.loadRes(row.path, RES_TYPE.ANIMATIONCLIP, lend);
    else lend(state?.clip);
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
}
