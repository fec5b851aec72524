import { ExternalTexture, type Texture as ThreeTexture } from 'three';
import { gl } from '../../gl';
import type { Texture } from '../../pictures/textures';
import { Program } from '../draw/program';
import { Shading } from '../draw/Shading';
import { EFFECT_FRAGMENT, PARTICLE_VERTEX, TRAIL_VERTEX } from '../draw/shaders';
import { Material } from '../material';

Program.add('particles', PARTICLE_VERTEX, EFFECT_FRAGMENT);
Program.add('trail', TRAIL_VERTEX, EFFECT_FRAGMENT);

/** Shares the upload of the 2D nodes: its colours are multiplied by alpha, so there is no dark rim. */
class SharedShading extends Shading {
  readonly #shared = new ExternalTexture();

  protected override isBorrowed(): boolean {
    return true;
  }
  override picture(texture: Texture): ThreeTexture | null {
    if (texture.destroyed || !gl.pixi) return null;
    this.#shared.sourceTexture = gl.pixi.texture.getGlSource(texture.bitmap.pixiSource).texture;
    return this.#shared;
  }
}

/** The material of particles and trails. @internal */
export class EffectMaterial extends Material {
  constructor(shader: 'particles' | 'trail') {
    super(shader);
    this.renderQueue = Material.RENDERQUEUE_TRANSPARENT;
    this.cull = 'none';
    this.blend = true;
    this.blendDst = 'oneMinusSourceAlpha';
    this.depthWrite = false;
  }
  protected override createShading(shader: string): Shading {
    return new SharedShading(shader);
  }
  /** Adds its light to what is below, instead of covering it. */
  get isAdditive(): boolean {
    return this.shading.get('u_Add') === 1;
  }
  set isAdditive(on: boolean) {
    this.shading.set('u_Add', on ? 1 : 0);
  }
}
