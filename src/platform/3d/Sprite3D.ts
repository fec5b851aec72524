import { TreeNode } from '../TreeNode';
import type { Part3D } from './Part3D';
import type { Scene3D } from './Scene3D';
import { Transform } from './Transform';

/**
 * The 3D node, with the same tree, events and components as a 2D one. It lives under the `root` of a scene. y is up,
 * angles are in degrees; a node that is not rotated looks along -z.
 */
export class Sprite3D extends TreeNode<Sprite3D> {
  /**
   * Grows with every change of a 3D tree, so that code with a list of nodes knows when to collect it again. @internal
   */
  static changes = 0;

  override readonly is3D = true;
  readonly transform = new Transform();
  /** The node's layer, from 0 to 31. Cameras use it to choose what they draw. */
  accessor layer = 0;
  /** Components of this layer, which copies of the node also get. @internal */
  readonly nodeParts: Part3D[] = [];

  /** The scene that the node is in. */
  get scene(): Scene3D | null {
    let top: Sprite3D = this;
    while (top.parent) top = top.parent;
    return top.outerNode as Scene3D | null;
  }

  override get name(): string {
    return super.name;
  }
  override set name(name: string) {
    if (name !== super.name) Sprite3D.changes += 1;
    super.name = name;
  }
  override get active(): boolean {
    return super.active;
  }
  override set active(active: boolean) {
    if (active !== super.active) Sprite3D.changes += 1;
    super.active = active;
  }
  protected override childPlaced(child: Sprite3D): void {
    Sprite3D.changes += 1;
    child.transform.hangBelow(this.transform);
  }
  protected override childTaken(child: Sprite3D): void {
    Sprite3D.changes += 1;
    child.transform.hangBelow(null);
  }

  /**
   * A copy of the node and everything below it, without a parent. It has its own skeletons, animators and particles;
   * meshes, materials and clips are shared.
   */
  clone(): Sprite3D {
    const twins = new Map<Sprite3D, Sprite3D>();
    const copy = this.#copyTree(twins);
    for (const [node, twin] of twins) for (const part of node.nodeParts) part.copyTo(twin, twins);
    return copy;
  }
  #copyTree(twins: Map<Sprite3D, Sprite3D>): Sprite3D {
    const twin = this.createTwin();
    twins.set(this, twin);
    twin.name = this.name;
    twin.active = this.active;
    twin.layer = this.layer;
    twin.transform.copy(this.transform);
    for (const child of this.children) twin.addChild(child.#copyTree(twins));
    return twin;
  }
  /** A new node of the same class with the same properties. @internal */
  protected createTwin(): Sprite3D {
    return new Sprite3D();
  }
}
