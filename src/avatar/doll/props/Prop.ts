import type { AnimationId, ModelId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, tween } from '../../../core/motion/tween';
import { AnimatorFixedPlayer } from '../../../render/models/AnimatorFixedPlayer';
import { GModel } from '../../../render/models/GModel';
import type { LivingDoll } from '../LivingDoll';

/** A thing that the doll shows for a while: its model with its clip, and what happens to it step by step. */
export abstract class Prop {
  protected model: GModel | null = null;
  private loader: ResLoader | null = null;
  private player: AnimatorFixedPlayer | null = null;
  /** What the doll does with the prop now. */
  private act = {};

  constructor(protected readonly doll: LivingDoll) {}

  /**
   * Puts the prop away, and loads its files to show it anew. `ready` may run inside this call, and never runs once the
   * prop has been put away again. Before the doll has loaded, nothing happens.
   */
  protected load(add: (loader: ResLoader) => void, ready: Done) {
    if (!this.doll.isInit) return;
    this.clear();
    const loader = new ResLoader();
    this.loader = loader;
    add(loader);
    loader.setLoadingCallback((success) => {
      this.loader = null;
      if (success) ready();
    });
    loader.loadAll();
  }

  /** Takes a model from the pool and attaches it, hidden, to a node of the doll's body or beside her. */
  protected take(id: ModelId, nodeName?: string): GModel {
    const model = _G.poolManager.get(GModel, id);
    this.model = model;
    model.hide();
    if (nodeName) this.doll.baseBody.addToChild(nodeName, model);
    else model.setParent(this.doll);
    return model;
  }
  /** Prepares a clip of the prop's own model. The caller plays it. */
  protected prepareClip(model: GModel, id: AnimationId) {
    this.player = new AnimatorFixedPlayer();
    return this.player.addModelAnim(model, id);
  }
  /** Puts the prop away as soon as the doll's current animation has ended, or something else replaces it. */
  protected endWithAnimation() {
    const act = {};
    this.act = act;
    this.doll.whenOver(() => {
      if (this.act === act) this.clear();
    });
  }
  /** Starts a new tween for the prop's steps, and ends the previous one. */
  protected steps() {
    return tween<Prop>(this, true);
  }

  clear() {
    clearTween(this);
    this.loader?.dispose();
    this.loader = null;
    this.player?.dispose();
    this.player = null;
    this.putBack();
  }
  /** Gives the model back to the pool. With `dispose` it is destroyed, so that the next one is new. */
  protected putBack(dispose = false) {
    if (this.model) _G.poolManager.put(this.model, dispose);
    this.model = null;
  }
}
