import type { Track } from '../../files3d/format';
import { guarded } from '../../loop';
import { Vector4 } from '../../math';
import { Sprite3D } from '../Sprite3D';
import type { Transform, TransformPart } from '../Transform';
import type { AnimationClip } from './AnimationClip';
import type { AnimatorState } from './AnimatorState';
import { mix, sampleTrack } from './sampling';

/** The tolerance for times, because the lengths of frames do not add up exactly. */
const TOLERANCE = 1e-6;
const sampled = new Vector4();

/** Clips hide a node by making it this small, or smaller. */
const HIDDEN_SIZE = 0.002;
const isHidden = ({ x, y, z }: Vector4) => Math.max(Math.abs(x), Math.abs(y), Math.abs(z)) <= HIDDEN_SIZE;

/** One playing of a state. */
class Run {
  /** Seconds since its start. */
  time = 0;
  /** Whether it has reached its end and keeps the last pose. */
  hasEnded = false;
  /** Whether the next step must show exactly the place that was asked for. */
  isNew = true;

  constructor(
    readonly state: AnimatorState,
    normalizedTime: number,
  ) {
    this.moveTo(normalizedTime);
  }
  moveTo(normalizedTime: number) {
    this.time = normalizedTime * this.state.length;
    this.isNew = true;
  }
  advance(seconds: number) {
    if (this.hasEnded) return;
    if (!this.isNew) this.time += seconds;
    this.isNew = false;
    this.hasEnded = !this.state.clip.looping && this.time > this.state.length - TOLERANCE;
  }
  /** The position in the clip, in seconds. */
  get clipTime(): number {
    const { clip, clipStart, length } = this.state;
    const { time } = this;
    const place = clip.looping && !this.hasEnded && length > 0 ? time - Math.floor(time / length) * length : time;
    return clipStart * clip.duration + Math.min(Math.max(place, 0), length);
  }
}

/** One thing that clips change: the position, the rotation or the scale of a node. */
class Target {
  /** The value when the current fade started. */
  readonly from = new Vector4();
  /** The value before clips moved it. The target returns to it when a clip without it takes over. */
  readonly rest = new Vector4();
  /** The last step in which a clip moved it; 0 once the layer has released it. */
  step = 0;

  constructor(
    private readonly transform: Transform,
    private readonly part: TransformPart,
  ) {}
  read(out: Vector4) {
    this.transform.readPart(this.part, out);
  }
  /** Writes the value at this share of the way from the start of the fade to `to`. */
  write(to: Vector4, share: number) {
    this.transform.writePart(this.part, share < 1 ? this.between(to, share) : to);
  }
  private between(to: Vector4, share: number): Vector4 {
    // What one clip shows and the other hides changes at once. Otherwise eyes that open would be tiny for a moment.
    if (this.part === 'scale' && isHidden(this.from) !== isHidden(to)) return share < 0.5 ? this.from : to;
    return mix(this.from, to, share, this.part === 'rotation');
  }
}

interface Binding {
  readonly track: Track;
  readonly target: Target;
  /** The key of the track that was next in the last step. */
  key: number;
}

/** The states of an animator, only one of which plays at a time, and their effect on the nodes. */
export class AnimatorLayer {
  /** Whether the default state plays when the node starts. */
  playOnWake = true;
  /** How much the layer covers those below it, from 0 to 1. */
  weight = 1;
  /** The state that plays if no name is given. @internal */
  defaultState: AnimatorState | null = null;
  readonly #states: AnimatorState[] = [];
  #run: Run | null = null;
  #fade: { readonly seconds: number; passed: number; isNew: boolean } | null = null;

  readonly #targets = new WeakMap<Sprite3D, Partial<Record<TransformPart, Target>>>();
  /** What each clip moves, as of `#changes`. */
  readonly #bindings = new Map<AnimationClip, readonly Binding[]>();
  #changes = -1;
  /** What the layer has moved and not yet released. */
  readonly #held = new Set<Target>();
  #steps = 0;

  constructor(readonly name: string) {}

  /** The state that is playing or keeps its last pose. */
  get playing(): AnimatorState | null {
    return this.#run?.state ?? null;
  }
  addState(state: AnimatorState): void {
    this.#states.push(state);
    state.clip.addReference();
  }
  /** Releases its clips, when its animator is destroyed. @internal */
  release(): void {
    for (const { clip } of this.#states) clip.removeReference();
  }
  getState(name: string): AnimatorState | null {
    return this.#states.find((state) => state.name === name) ?? null;
  }

  /** @internal */
  play(state: AnimatorState, normalizedTime: number): void {
    const run = this.#run;
    if (run?.state === state && !run.hasEnded) run.moveTo(normalizedTime);
    else this.start(state, normalizedTime, 0);
  }
  /** @internal */
  start(state: AnimatorState, normalizedTime: number, fadeSeconds: number): void {
    this.#fade = this.#run && fadeSeconds > 0 ? { seconds: fadeSeconds, passed: 0, isNew: true } : null;
    this.#run = new Run(state, normalizedTime);
    state.tell('onEnter');
  }

  /** Puts everything back that clips have moved. Then nothing is playing. @internal */
  reset(): void {
    this.#run = null;
    this.takeBack();
  }
  /** Undoes the last step. @internal */
  takeBack(): void {
    this.#steps += 1;
    this.#letOthersGo(1);
  }

  /** Moves the nodes below `root`. The clip advances by `seconds`, the fade by `fadeSeconds`. @internal */
  step(root: Sprite3D, seconds: number, fadeSeconds: number): void {
    const run = this.#run;
    if (!run) return;
    const wasEnded = run.hasEnded;
    run.advance(seconds);
    this.#pose(run, root, fadeSeconds);
    if (wasEnded) return;
    guarded(() => run.state.tell('onUpdate'));
    if (run.hasEnded && run === this.#run) guarded(() => run.state.tell('onExit'));
  }
  #pose({ state, clipTime }: Run, root: Sprite3D, fadeSeconds: number) {
    const share = this.#advanceFade(fadeSeconds) * this.weight;
    this.#steps += 1;
    const bindings = this.#bind(state.clip, root);
    for (const binding of bindings) {
      const { track, target, key } = binding;
      if (target.step === 0) this.#hold(target);
      target.step = this.#steps;
      binding.key = sampleTrack(track, clipTime, sampled, key);
      target.write(sampled, share);
    }
    if (this.#held.size > bindings.length) this.#letOthersGo(share);
  }
  /** Returns the share of the fade that has passed, 1 without a fade. A new fade starts from the current pose. */
  #advanceFade(seconds: number): number {
    const fade = this.#fade;
    if (!fade) return 1;
    if (fade.isNew) {
      fade.isNew = false;
      for (const target of this.#held) target.read(target.from);
    } else {
      fade.passed += seconds;
    }
    if (fade.passed < fade.seconds) return fade.passed / fade.seconds;
    this.#fade = null;
    return 1;
  }
  #hold(target: Target) {
    target.read(target.rest);
    target.read(target.from);
    this.#held.add(target);
  }
  /** Moves everything back to its rest value that earlier clips moved and this one does not. */
  #letOthersGo(share: number) {
    for (const target of this.#held) {
      if (target.step === this.#steps) continue;
      target.write(target.rest, share);
      if (share < 1) continue;
      target.step = 0;
      this.#held.delete(target);
    }
  }

  /** Finds the targets of a clip, again if nodes were added, removed or renamed since the last step. */
  #bind(clip: AnimationClip, root: Sprite3D): readonly Binding[] {
    if (this.#changes !== Sprite3D.changes) {
      this.#changes = Sprite3D.changes;
      this.#bindings.clear();
    }
    const known = this.#bindings.get(clip);
    if (known) return known;
    const bindings = clip.tracks.flatMap((track) => {
      const node = root.getChildByPath(track.path);
      return node ? [{ track, target: this.#target(node, track.part), key: 0 }] : [];
    });
    this.#bindings.set(clip, bindings);
    return bindings;
  }
  #target(node: Sprite3D, part: TransformPart): Target {
    const targets = this.#targets.get(node) ?? {};
    this.#targets.set(node, targets);
    targets[part] ??= new Target(node.transform, part);
    return targets[part];
  }

  /** @internal */
  clone(): AnimatorLayer {
    const copy = new AnimatorLayer(this.name);
    copy.playOnWake = this.playOnWake;
    copy.weight = this.weight;
    for (const state of this.#states) copy.addState(state.clone());
    copy.defaultState = this.defaultState && copy.getState(this.defaultState.name);
    return copy;
  }
}
