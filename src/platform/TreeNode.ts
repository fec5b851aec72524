import type { Component } from './Component';
import { EventDispatcher, type NodeEvents } from './events';
import type { Living } from './Living';
import { guarded } from './loop';
import { timer } from './timer';

/** A class, abstract or not, whose objects are `T`. */
export type ClassOf<T> = abstract new (...args: never[]) => T;

/**
 * A node in a tree of its `Kind`: `Sprite` in 2D, `Sprite3D` in 3D.
 *
 * Destroyed nodes accept every read, write and call without harm, so late tweens and loads need no check. A function
 * for both kinds takes a `TreeNode<Kind>`.
 */
export abstract class TreeNode<Kind extends TreeNode<Kind>> extends EventDispatcher<NodeEvents> implements Living {
  #parent: Kind | null = null;
  readonly #children: Kind[] = [];
  readonly #components: Component<Kind>[] = [];
  #active = true;
  #isLive = false;
  #destroyed = false;

  /** Whether its components run in the 3D steps of a frame. @internal */
  readonly is3D: boolean = false;
  /**
   * A node of the other kind that decides whether this one is active: the scene, for the root of its 3D nodes.
   * @internal
   */
  outerNode: Living | null = null;
  /** The other end of `outerNode`. @internal */
  innerNode: Living | null = null;
  /** Whether the node is only detached when its parent is destroyed, as loaded scenes are. @internal */
  outlivesParent = false;

  /** This node, for members that expect one of its kind. */
  get #self(): Kind {
    return this as unknown as Kind;
  }

  /** The name is kept exactly as written. Several nodes may share one. */
  accessor name = '';
  get parent(): Kind | null {
    return this.#parent;
  }
  /** The children in drawing order. This is the live list: copy it before a loop that adds or removes children. */
  get children(): readonly Kind[] {
    return this.#children;
  }

  /**
   * Adds the child as the last one. If it has a parent, it moves; its position relative to the parent stays the same.
   */
  addChild<Child extends Kind>(child: Child): Child {
    return this.addChildAt(child, -1);
  }
  /** Adds a child at an index; -1 is the last one. */
  addChildAt<Child extends Kind>(child: Child, index: number): Child {
    if (this.#destroyed || child.#destroyed) return child;
    if (child.#parent === this.#self) {
      this.setChildIndex(child, index);
      return child;
    }
    for (let node: Kind | null = this.#self; node; node = node.#parent) {
      if (node === child) throw new Error(`"${child.name}" cannot be put into itself`);
    }
    if (child.#parent) child.#parent.#take(child);
    child.#parent = this.#self;
    this.#put(child, index, true);
    child.event('added');
    child.refreshLife();
    return child;
  }
  /** Moves a child to an index; -1 is the last one. */
  setChildIndex(child: Kind, index: number): void {
    const from = this.#children.indexOf(child);
    if (from < 0) return;
    this.#children.splice(from, 1);
    this.#put(child, index, false);
  }
  #put(child: Kind, index: number, isNew: boolean) {
    const count = this.#children.length;
    const place = index < 0 ? count : Math.min(index, count);
    this.#children.splice(place, 0, child);
    this.childPlaced(child, place, isNew);
  }
  #take(child: Kind) {
    this.#children.splice(this.#children.indexOf(child), 1);
    child.#parent = null;
    this.childTaken(child);
  }
  /** Puts the children into another order. @internal */
  protected sortChildren(compare: (a: Kind, b: Kind) => number) {
    this.#children.sort(compare);
  }

  /** The first direct child with that name; with a type, null if it is of another class. */
  getChildByName<Child extends Kind = Kind>(name: string, type?: ClassOf<Child>): NoInfer<Child> | null {
    const child = this.#children.find((each) => each.name === name);
    return child && (!type || child instanceof type) ? (child as Child) : null;
  }
  /** The node to which a path of names leads, from this node down. */
  getChildByPath(path: readonly string[]): Kind | null {
    return path.reduce<Kind | null>((node, name) => node?.getChildByName(name) ?? null, this.#self);
  }
  removeChild(child: Kind): void {
    if (child.#parent !== this.#self) return;
    this.#take(child);
    child.refreshLife();
  }
  /** Removes the node from its parent, unchanged and ready to be added elsewhere. */
  removeSelf(): void {
    this.#parent?.removeChild(this.#self);
  }

  /** Runs when a child is at this index, because it is new or has moved. @internal */
  protected childPlaced(_child: Kind, _index: number, _isNew: boolean): void {}
  /** Runs when a child has been removed. @internal */
  protected childTaken(_child: Kind): void {}

  /**
   * False makes the node and everything below it rest: components are disabled. 3D nodes also disappear; a 2D node
   * stays visible.
   */
  get active(): boolean {
    return this.#active;
  }
  set active(active: boolean) {
    this.#active = active;
    this.refreshLife();
  }
  /** Whether the node and all its ancestors are active, up to the stage; for a 3D node its scene is one of them. */
  get activeInHierarchy(): boolean {
    return this.#isLive;
  }
  /** For subclasses: `activeInHierarchy` has become true. */
  protected onEnable(): void {}
  /** For subclasses: `activeInHierarchy` has become false. */
  protected onDisable(): void {}

  /** True for the stage, which is active without a parent. @internal */
  protected get isRoot(): boolean {
    return false;
  }
  /**
   * Activates the node, its components and everything below it, or lets them rest, whichever is due. Each call on the
   * way may change the tree, so every step checks the current state.
   * @internal
   */
  refreshLife(): void {
    const above: Living | null = this.#parent ?? this.outerNode;
    const isLive = !this.#destroyed && this.#active && (this.isRoot || (above?.activeInHierarchy ?? false));
    if (isLive === this.#isLive) return;
    this.#isLive = isLive;
    guarded(() => (isLive ? this.onEnable() : this.onDisable()));
    for (const component of [...this.#components]) component.refreshLife();
    for (const child of [...this.#children]) child.refreshLife();
    this.innerNode?.refreshLife();
  }

  /** Creates a component on this node. If the node is active on the stage, the component wakes inside this call. */
  addComponent<C extends Component<Kind>>(type: new () => C): C {
    const component = new type();
    component.joinNode(this.#self);
    if (this.#destroyed) component.destroy();
    else this.#components.push(component);
    component.refreshLife();
    return component;
  }
  /** @internal */
  detachComponent(component: object): void {
    const index = this.#components.indexOf(component as Component<Kind>);
    if (index >= 0) this.#components.splice(index, 1);
  }
  /** The first component of the class or of a subclass. */
  getComponent<C extends Component<Kind>>(type: ClassOf<C>): C | null {
    return (this.#components.find((component) => component instanceof type) as C | undefined) ?? null;
  }
  /** The same, but if there is none, the node gets one. */
  getOrAddComponent<C extends Component<Kind>>(type: new () => C): C {
    return this.getComponent(type) ?? this.addComponent(type);
  }

  destroyChildren(): void {
    for (const child of [...this.#children]) child.destroy();
  }

  get destroyed(): boolean {
    return this.#destroyed;
  }
  /**
   * Leaves the parent and removes listeners, timers and components. The children are destroyed too, each with its own
   * `destroy`; with false they are only detached, as loaded scenes always are. A second call does nothing.
   */
  destroy(destroyChildren = true): void {
    if (this.#destroyed) return;
    this.#destroyed = true;
    this.removeSelf();
    this.refreshLife();
    for (const component of [...this.#components]) component.destroy();
    for (const child of [...this.#children]) {
      if (destroyChildren && !child.outlivesParent) child.destroy();
      else child.removeSelf();
    }
    timer.clearAll(this);
    this.silence();
  }
}
