import type { AnimationClip } from './AnimationClip';

/** Hears of one state's life. Override what you need. */
export abstract class AnimatorStateScript {
  /** The state starts, also anew; not when `play` only moves it. */
  protected onEnter(): void {}
  protected onUpdate(): void {}
  /** A clip that does not loop has reached its end. Not sent when something else took over before, fading or not. */
  protected onExit(): void {}

  /** @internal */
  tell(step: 'onEnter' | 'onUpdate' | 'onExit'): void {
    this[step]();
  }
}

/** A clip, or a part of one, under a name. */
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
  /** The seconds that the state plays. @internal */
  get length(): number {
    return this.clip.duration * (this.clipEnd - this.clipStart);
  }
  /** @internal */
  clone(): AnimatorState {
    const { clipStart, clipEnd } = this;
    return Object.assign(new AnimatorState(this.name, this.clip), { clipStart, clipEnd });
  }
}
