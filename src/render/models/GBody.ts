import { mgrRes } from '../../core/load/mgrRes';
import type { Texture } from '../../platform';
import { GModel } from './GModel';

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
