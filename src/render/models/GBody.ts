import { mgrRes } from '../../core/load/mgrRes';
import type { Texture } from '../../platform';
import { GModel } from './GModel';

/** The doll's body. */
export class GBody extends GModel {
  /** The last one that was asked for. */
  private albedoTextureUrl: string | null = null;
  private originTexture: Texture | null = null;

  constructor() {
    super('body');
  }

  initBody() {
    this.callIfLoaded(() => {
      this.initPart();
      const layer = this.getAnimator()?.layers[0];
      if (layer) layer.playOnWake = false;
    });
  }

  /** Nothing gives it its own skin back. */
  loadAlbedoTexture(url?: string | null) {
    this.callIfLoaded(() => {
      if (this.albedoTextureUrl === (url ?? null)) return;
      this.albedoTextureUrl = url ?? null;
      if (url) mgrRes.loadTexture2D(url, (texture) => texture && this.wear(url, texture));
      else if (this.originTexture) this.sharedMaterial.albedoTexture = this.originTexture;
    });
  }
  private wear(url: string, texture: Texture) {
    const material = this.sharedMaterials[0];
    // Meanwhile another one may have been asked for.
    if (!material || url !== this.albedoTextureUrl) return;
    this.originTexture ??= material.albedoTexture;
    material.albedoTexture = texture;
  }
}
