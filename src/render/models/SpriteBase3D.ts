import { Logger } from '../../core/Logger';
import { AsyncObject } from '../../core/load/AsyncObject';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { findChild, getChild, setLayer } from '../../core/tools/nodes';
import {
  type ClassOf,
  type Component,
  type NodeEvents,
  type Sprite3D,
  type Transform,
  Vector3,
  type XYZ,
} from '../../platform';

type Listener<Name extends keyof NodeEvents> = (value: NodeEvents[Name]) => void;
type Place = 'position' | 'localPosition' | 'localScale' | 'localRotationEuler';
/** Three numbers, or one vector. */
type Values = readonly [x: number, y: number, z: number] | readonly [vector: XYZ];

/**
 * An object whose file holds a 3D node. Changes wait until it has loaded and are then made in order; questions before
 * that are logged and return nothing.
 * @public For all models and effects: they can do whatever a node can do, even if none of them needs it yet.
 */
export abstract class SpriteBase3D extends AsyncObject {
  readonly resourceType = RES_TYPE.PREFAB3D;
  /** The node. It exists from the load until the object is disposed of. */
  resNode!: Sprite3D;
  private _layer = 0;

  private ask<Answer>(call: (node: Sprite3D) => Answer): Answer | null {
    if (this.callable) return call(this.resNode);
    this.logNotFinishError();
    return null;
  }
  private place(place: Place, values: Values) {
    // The caller may change the vector before the file has loaded.
    const value = values.length === 1 ? new Vector3().set(values[0]) : new Vector3(...values);
    this.callIfLoaded(() => {
      this.resNode.transform[place] = value;
    });
  }

  get node(): Sprite3D {
    return this.ask((node) => node)!;
  }
  get transform(): Transform {
    return this.ask((node) => node.transform)!;
  }
  get isResNodeDestroyed() {
    return this.resNode?.destroyed ?? false;
  }

  setWorldPosition(...position: Values) {
    this.place('position', position);
  }
  setPosition(...position: Values) {
    this.place('localPosition', position);
  }
  /** Directions that are left out are scaled like the first. */
  setScale(scale: number | XYZ, y?: number, z?: number) {
    this.place('localScale', typeof scale === 'number' ? [scale, y ?? scale, z ?? scale] : [scale]);
  }
  /** Sets the rotation in degrees. */
  setRotation(...rotation: Values) {
    this.place('localRotationEuler', rotation);
  }
  /** Sets the layer of the node and everything below it. */
  setLayer(layer: number) {
    this.callIfLoaded(() => {
      if (layer !== this._layer) setLayer(this.resNode, layer);
      this._layer = layer;
    });
  }
  setName(name: string) {
    this.callIfLoaded(() => {
      this.resNode.name = name;
    });
  }

  get enable(): boolean {
    return this.callable && this.resNode.active;
  }
  set enable(isActive: boolean) {
    this.callIfLoaded(() => {
      this.resNode.active = isActive;
    });
  }
  show() {
    this.enable = true;
  }
  hide() {
    this.enable = false;
  }

  on<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.callIfLoaded(() => this.resNode.on(name, caller, listener));
  }
  once<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.callIfLoaded(() => this.resNode.once(name, caller, listener));
  }
  off<Name extends keyof NodeEvents>(name: Name, caller: object, listener: Listener<Name>) {
    this.callIfLoaded(() => this.resNode.off(name, caller, listener));
  }
  offAll(name?: keyof NodeEvents) {
    this.callIfLoaded(() => this.resNode.offAll(name));
  }

  /** Loads the object, and shows it in this node. */
  addTo(parent: Sprite3D): this {
    this.create();
    this.setParent(parent);
    return this;
  }
  setParent(parent: Sprite3D | null) {
    this.callIfLoaded(() => (parent ? parent.addChild(this.resNode) : this.resNode.removeSelf()));
  }
  getParent(): Sprite3D | null {
    return this.ask((node) => node.parent);
  }
  removeFromParent() {
    this.setParent(null);
  }
  /** Moves the node to a place among its siblings; -1 is the last place. */
  setSiblingIndex(index: number) {
    this.callIfLoaded(() => this.resNode.parent?.setChildIndex(this.resNode, index));
  }
  setTop() {
    this.setSiblingIndex(-1);
  }
  setBottom() {
    this.setSiblingIndex(0);
  }

  addChild(child: Sprite3D) {
    this.callIfLoaded(() => this.resNode.addChild(child));
  }
  addNodeChild(child: { setParent(parent: Sprite3D): void }) {
    this.callIfLoaded(() => child.setParent(this.resNode));
  }
  /** Finds a node by its name, at any depth. */
  findChild(name: string): Sprite3D | null {
    return this.ask((node) => findChild(node, name));
  }
  /** Finds a child by a path of names joined by "/". */
  getChild(path: string): Sprite3D | null {
    return this.ask((node) => getChild(node, path));
  }
  getChildAt(index: number): Sprite3D | null {
    return this.ask((node) => node.children[index] ?? null);
  }

  /** Adds a component. Before the load it is added later, and the method returns undefined. */
  addComponent<Part extends Component<Sprite3D>>(type: new () => Part): Part | undefined {
    let part: Part | undefined;
    this.callIfLoaded(() => {
      part = this.resNode.addComponent(type);
    });
    return part;
  }
  getComponent<Part extends Component<Sprite3D>>(type: ClassOf<Part>): Part | null {
    return this.ask((node) => node.getComponent(type));
  }

  // Only 2D nodes support the following; here they only log an error.
  setSize() {
    Logger.error('Model 没有size属性');
  }
  setAlpha() {
    Logger.log('模型没有alpha');
  }
  convertToWorldSpaceOut() {
    Logger.error('暂未实现');
    return null;
  }

  override dispose() {
    super.dispose();
    this.resNode?.destroy();
  }
}
