import type { AnimationClip } from './AnimationClip';

/** Gets the events of one state. Override the ones you need. */
export abstract class AnimatorStateScript {
  /** Runs when the state starts or restarts, but not when `play` only moves it. */
  protected onEnter(): void {}
  protected onUpdate(): void {}
  /**
   * Runs when a clip that does not loop has reached its end, but not if something else has taken over before, fading or
   * not.
   */
  protected onExit(): void {}

  /** @internal */
  tell(step: 'onEnter' | 'onUpdate' | 'onExit'): void {
    this[step]();
  }
}

/** A clip, or a part of one, with a name. */
export class AnimatorState {
  /** The part of the clip that plays, as shares of its length. */
  clipStart = 0;
  clipEnd = 1;
  readonly #scripts: AnimatorStateScript[] = [];

  constructor(
    readonly name: string,
    readonly clip: AnimationClip,
  ) {}
  addScript<S extends AnimatorStateScript>(type: new () => S): S {
    const script = new type();
    this.#scripts.push(script);
    return script;
  }
  /** @internal */
  tell(step: 'onEnter' | 'onUpdate' | 'onExit'): void {
    for (const script of this.#scripts) script.tell(step);
  }
  /** How many seconds the state plays. @internal */
  get length(): number {
    return this.clip.duration * (this.clipEnd - this.clipStart);
  }
  /** @internal */
  clone(): AnimatorState {
    const { clipStart, clipEnd } = this;
    return Object.assign(new AnimatorState(this.name, this.clip), { clipStart, clipEnd });
  }
}
