import { AsyncObject } from '../../core/load/AsyncObject';
import type { TweenBuilder } from '../../core/motion/TweenBuilder';
import { clearTween, tween } from '../../core/motion/tween';
import { getChild } from '../../core/tools/nodes';
import { type ClassOf, type Component, type NodeEvents, type Sprite, Vector2, type XY } from '../../platform';

type Listener<Name extends keyof NodeEvents> = (value: NodeEvents[Name]) => void;
type Changeable = 'x' | 'y' | 'width' | 'height' | 'scaleX' | 'scaleY' | 'rotation' | 'alpha' | 'zOrder' | 'name';
/** Two numbers, or one point. */
type Values = readonly [x: number, y: number] | readonly [point: XY];
const pointOf = (values: Values) => (values.length === 1 ? values[0] : { x: values[0], y: values[1] });

/**
 * An object whose file holds a 2D node. Changes wait until it has loaded; questions before that are logged and return
 * nothing. @public For all views: they can do whatever a node can do, even if none of them needs it yet.
 */
export abstract class SpriteBase2D<Context = unknown> extends AsyncObject<Context> {
  /** The node. It exists once the file has loaded. */
  resNode!: Sprite;

  private change(call: (node: Sprite) => void) {
    this.callIfLoaded(() => {
      // If the file turned out to be no view, there is no node.
      if (this.resNode) call(this.resNode);
    });
  }
  private set(values: Partial<Pick<Sprite, Changeable>>) {
    this.change((node) => Object.assign(node, values));
  }
  private ask<Answer>(call: (node: Sprite) => Answer): Answer | null {
    if (this.callable && this.resNode) return call(this.resNode);
    this.logNotFinishError();
    return null;
  }

  get node(): Sprite {
    return this.ask((node) => node)!;
  }
  get isResNodeDestroyed() {
    return this.resNode?.destroyed ?? false;
  }

  get x(): number {
    return this.ask((node) => node.x)!;
  }
  set x(x: number) {
    this.set({ x });
  }
  get y(): number {
    return this.ask((node) => node.y)!;
  }
  set y(y: number) {
    this.set({ y });
  }
  get scaleX(): number {
    return this.ask((node) => node.scaleX) ?? 0;
  }
  setPosition(...place: Values) {
    const { x, y } = pointOf(place);
    this.set({ x, y });
  }
  /** Without `y`, both directions are scaled alike. */
  setScale(scale: number | XY, y?: number) {
    if (typeof scale === 'number') this.set({ scaleX: scale, scaleY: y ?? scale });
    else this.set({ scaleX: scale.x, scaleY: scale.y });
  }
  setScaleX(scaleX: number) {
    this.set({ scaleX });
  }
  setSize(width: number, height: number) {
    this.set({ width, height });
  }
  setRotation(rotation: number) {
    this.set({ rotation });
  }
  setAlpha(alpha: number) {
    this.set({ alpha });
  }
  setZorder(zOrder: number) {
    this.set({ zOrder });
  }
  setName(name: string) {
    this.set({ name });
  }

  get enable(): boolean {
    return this.callable && this.resNode?.visible;
  }
  set enable(isShown: boolean) {
    if (isShown) this.show();
    else this.hide();
  }
  show() {
    this.change((node) => node.setVisible(true));
  }
  hide() {
    this.change((node) => node.setVisible(false));
  }

  on<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.change((node) => node.on(name, caller, listener));
  }
  once<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.change((node) => node.once(name, caller, listener));
  }
  off<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.change((node) => node.off(name, caller, listener));
  }
  offAll(name?: keyof NodeEvents) {
    this.change((node) => node.offAll(name));
  }

  /** Runs a chain of tween steps that was created without a target. */
  runTween(steps: TweenBuilder<Sprite>) {
    this.change((node) => tween(node).then(steps).start());
  }
  clearTween() {
    this.change(clearTween);
  }

  /** Loads the object, and shows it in this node. */
  addTo(parent: Sprite | null): this {
    this.create();
    this.setParent(parent);
    return this;
  }
  setParent(parent: Sprite | null) {
    this.change((node) => (parent ? parent.addChild(node) : node.removeSelf()));
  }
  getParent(): Sprite | null {
    return this.ask((node) => node.parent);
  }
  removeFromParent() {
    this.setParent(null);
  }
  /** Moves the node to a place among its siblings; -1 is the last place, in front of all. */
  setSiblingIndex(index: number) {
    this.change((node) => node.parent?.setChildIndex(node, index));
  }
  /** Moves the node in front of its siblings. */
  setTop() {
    this.setSiblingIndex(-1);
  }
  setBottom() {
    this.setSiblingIndex(0);
  }

  /** Adds a child. Before the load this does nothing. */
  addChild<Child extends Sprite>(child: Child): Child | undefined {
    return this.callable ? this.resNode?.addChild(child) : undefined;
  }
  addNodeChild(child: { setParent(parent: Sprite): void }) {
    this.change((node) => child.setParent(node));
  }
  /** Finds a descendant by a path of names joined by "/". */
  getChild<Child extends Sprite = Sprite>(path: string): Child | null {
    return this.ask((node) => getChild(node, path) as Child | null);
  }

  addComponent<Part extends Component<Sprite>>(type: new () => Part): Part | undefined {
    let part: Part | undefined;
    this.change((node) => {
      part = node.addComponent(type);
    });
    return part;
  }
  getComponent<Part extends Component<Sprite>>(type: ClassOf<Part>): Part | null {
    return this.ask((node) => node.getComponent(type));
  }

  /** Converts a point of the node to one of the stage. */
  convertToWorldSpaceOut({ x, y }: XY, out: XY = new Vector2()): XY | null {
    return this.ask((node) => node.localToGlobal(Object.assign(out, { x, y })));
  }

  override dispose() {
    super.dispose();
    this.resNode?.destroy();
  }
}
