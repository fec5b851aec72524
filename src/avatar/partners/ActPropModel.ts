/*
 * Puts one prop of an act into the scene, in a hand or on its own, and runs its clips. The
 * constructor places the model at once, but picture and clips wait until it has loaded. `play`
 * chains the clips through `playOn`, and `dispose` ends both player and model.
 */
import type { AnimationId } from '../../contracts/rows';
import { mgrRes } from '../../core/load/mgrRes';
import type { Sprite3D } from '../../platform';
import { AnimatorFixedPlayer } from '../../render/models/AnimatorFixedPlayer';
import { createPart } from '../../render/models/createPart';
import type { GModel } from '../../render/models/GModel';
import type { ActProp } from './actProps';

/** A prop of an act: it lies in a figure's hand, or stands beside the two figures. */
export class ActPropModel {
  private readonly model: GModel;
  private player: AnimatorFixedPlayer | null = null;
  private isDisposed = false;

  /** `body` is the figure that holds the prop; `scene` is where a prop stands that nobody holds. */
  constructor({ model, held, clips }: ActProp, body: GModel, scene: Sprite3D, couplet?: string) {
    this.model = createPart(model);
    if (held) {
      this.model.setPosition(...held.place);
      this.model.setRotation(...held.turn);
      body.addToChild(held.bone, this.model);
    } else this.model.setParent(scene);
    this.model.callIfLoaded(() => {
      if (couplet) this.showPicture(couplet);
      if (clips) this.play(...clips);
    });
  }

  private showPicture(url: string) {
    mgrRes.loadRes(url, 'texture2D', (picture) => {
      // The texture can arrive after `dispose`, when the model must no longer be touched.
      if (!this.isDisposed) this.model.sharedMaterial.albedoTexture = picture;
    });
  }
  private play(intro: AnimationId, idle?: AnimationId) {
    const first = this.playOn(intro, false);
    // Without an idle clip the prop is left after its intro; with one, the end of the intro starts
    // the loop.
    if (idle) first?.once('COMPLETE', this, () => this.playOn(idle, true));
  }
  private playOn(clip: AnimationId, loop: boolean) {
    // Drops the previous player first, so one clip at most drives the model.
    this.player?.dispose();
    this.player = new AnimatorFixedPlayer();
    const player = this.player.addModelAnim(this.model, clip);
    player?.play(loop);
    return player;
  }

  dispose() {
    this.isDisposed = true;
    this.player?.dispose();
    this.model.dispose();
  }
}
