import { loop } from '../../loop';
import { Part3D } from '../Part3D';
import type { Sprite3D } from '../Sprite3D';
import { AnimatorLayer } from './AnimatorLayer';

const running = new Set<Animator>();

/**
 * Plays states on the node and everything below it, even while invisible. Places in a clip run from 0 to 1. After its
 * end a clip keeps its last pose. Nodes that no clip moves keep the values that code wrote. Each layer lies over those
 * before it.
 *
 * `play` and `crossFade` do not move nodes themselves; the frame's animation step does, after timers and 3D updates.
 */
export class Animator extends Part3D {
  /** The playing speed. At 0 the animator stands still, but still shows the pose that `play` asks for. */
  accessor speed = 1;
  readonly #layers: AnimatorLayer[] = [];

  get layers(): readonly AnimatorLayer[] {
    return this.#layers;
  }
  addLayer(name: string): AnimatorLayer {
    const layer = new AnimatorLayer(name);
    this.#layers.push(layer);
    return layer;
  }
  /**
   * Plays a state, by default the layer's default one. One that is still running moves to the given place; others start
   * from there.
   */
  play(name?: string, layerIndex = 0, normalizedTime = 0): void {
    const layer = this.#layers[layerIndex];
    if (!layer) return;
    const state = name === undefined ? layer.defaultState : layer.getState(name);
    if (state) layer.play(state, normalizedTime);
  }
  /**
   * Starts a state again, blended in from the current pose, even if it is already playing. If nothing is playing, this
   * is the same as `play`.
   */
  crossFade(name: string, seconds: number, layerIndex = 0, normalizedTime = 0): void {
    const layer = this.#layers[layerIndex];
    if (!layer) return;
    const state = layer.getState(name);
    if (state) layer.start(state, normalizedTime, seconds);
  }

  /** Starts again as a new animator: everything that clips have moved is back in its place. */
  reset(): void {
    this.#uncover();
    for (const layer of this.#layers) layer.reset();
    this.playDefaults();
  }
  private playDefaults() {
    for (const layer of this.#layers) {
      const { playOnWake, playing, defaultState } = layer;
      if (playOnWake && !playing && defaultState) layer.play(defaultState, 0);
    }
  }
  protected override onAwake(): void {
    this.playDefaults();
  }
  protected override onEnable(): void {
    running.add(this);
  }
  protected override onDisable(): void {
    running.delete(this);
  }
  protected override onDestroy(): void {
    for (const layer of this.#layers) layer.release();
  }
  /** Each layer goes on as if those above it did not exist. */
  #uncover() {
    for (let i = this.#layers.length - 1; i > 0; i--) this.#layers[i]!.takeBack();
  }
  /** Advances the animator by one frame. @internal */
  advance(seconds: number): void {
    this.#uncover();
    for (const layer of this.#layers) layer.step(this.owner, seconds * this.speed, seconds);
  }
  /** @internal */
  override copyTo(twin: Sprite3D): void {
    const copy = twin.addComponent(Animator);
    copy.speed = this.speed;
    copy.enabled = this.enabled;
    for (const layer of this.#layers) copy.#layers.push(layer.clone());
  }
}

loop.on('animation', () => {
  for (const animator of [...running]) animator.advance(loop.delta / 1000);
});
