import type { Living } from './Living';
import { guarded } from './loop';
import { type StepList, starts, steps2D, steps3D } from './steps';
import { timer } from './timer';

/**
 * A part of a node with its own life cycle. Override the steps you need; by default they do nothing.
 *
 * Order: `onAwake`, `onEnable`, `onStart`, then the two updates in every frame, `onDisable`, `onDestroy`.
 */
export abstract class Component<Owner extends Living = Living> {
  static #count = 0;
  static #wakes = 0;

  /** The id is unique in this run of the game. */
  readonly id: number;
  #owner: Owner | null = null;
  #enabled = true;
  #destroyed = false;
  #isWaking = false;
  #isRunning = false;
  #isStarted = false;
  /** Its place in the order of waking; 0 before it wakes. @internal */
  wakeNumber = 0;

  constructor() {
    Component.#count += 1;
    this.id = Component.#count;
  }

  /** The component's node. In the constructor it is not set yet, but it is before a view file's values are applied. */
  get owner(): Owner {
    return this.#owner as Owner;
  }
  /** @internal */
  joinNode(owner: Owner): void {
    this.#owner = owner;
  }
  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(enabled: boolean) {
    this.#enabled = enabled;
    this.refreshLife();
  }
  get destroyed(): boolean {
    return this.#destroyed;
  }
  destroy(): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    this.refreshLife();
    this.#owner?.detachComponent(this);
    guarded(() => this.onDestroy());
    timer.clearAll(this);
    this.#owner?.offCaller(this);
  }

  /** Runs once, inside the call that first brings the active node onto the stage: parents before children. */
  protected onAwake(): void {}
  /** Runs when the component becomes enabled and its node active, each time. */
  protected onEnable(): void {}
  /** Runs once, before the first update and before anything is drawn, but never inside `addComponent`. */
  protected onStart(): void {}
  protected onUpdate(): void {}
  /** Runs after all updates; in 3D after the animations. */
  protected onLateUpdate(): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}

  /** Wakes, runs or rests, depending on its node and `enabled`. @internal */
  refreshLife(): void {
    const node = this.#owner;
    if (!node || this.#isWaking) return;
    if (this.wakeNumber === 0 && !this.#destroyed && node.activeInHierarchy) {
      Component.#wakes += 1;
      this.wakeNumber = Component.#wakes;
      this.#isWaking = true;
      guarded(() => this.onAwake());
      this.#isWaking = false;
    }
    const isRunning = !this.#destroyed && this.#enabled && node.activeInHierarchy;
    if (isRunning === this.#isRunning) return;
    this.#isRunning = isRunning;
    for (const list of this.#stepLists(node.is3D)) {
      if (isRunning) list.add(this);
      else list.remove(this);
    }
    guarded(() => (isRunning ? this.onEnable() : this.onDisable()));
  }
  #stepLists(is3D: boolean) {
    const { updates, lateUpdates } = is3D ? steps3D : steps2D;
    const lists: StepList[] = [];
    if (!this.#isStarted) lists.push(starts);
    if (this.onUpdate !== Component.prototype.onUpdate) lists.push(updates);
    if (this.onLateUpdate !== Component.prototype.onLateUpdate) lists.push(lateUpdates);
    return lists;
  }
  /** @internal */
  stepStart(): void {
    starts.remove(this);
    this.#isStarted = true;
    this.onStart();
  }
  /** @internal */
  stepUpdate(): void {
    if (this.#isStarted) this.onUpdate();
  }
  /** @internal */
  stepLateUpdate(): void {
    if (this.#isStarted) this.onLateUpdate();
  }
}
