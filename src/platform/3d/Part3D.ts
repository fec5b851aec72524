import { Component } from '../Component';
import { Sprite3D } from './Sprite3D';

/**
 * A component that belongs to the nature of a node, and so to its copies: what it shows and how it is animated.
 * @internal
 */
export abstract class Part3D extends Component<Sprite3D> {
  override joinNode(owner: Sprite3D): void {
    super.joinNode(owner);
    owner.nodeParts.push(this);
    Sprite3D.changes += 1;
  }
  override destroy(): void {
    if (this.destroyed) return;
    const { nodeParts } = this.owner;
    nodeParts.splice(nodeParts.indexOf(this), 1);
    Sprite3D.changes += 1;
    super.destroy();
  }
  /** Gives the copy of the node the same component. `twins` maps each node that was copied with it to its copy. */
  abstract copyTo(twin: Sprite3D, twins: ReadonlyMap<Sprite3D, Sprite3D>): void;
}
