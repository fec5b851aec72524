import type { Done } from '../../../contracts/shared';
import { Rectangle, Sprite } from '../../../platform';
import type { ValueOf } from '../../../tables/types';
import { HOUSE_NODE_TYPE, IMAGE_ROOT } from '../constants';
import type { HouseSpineNode } from './HouseSpineNode';
import type { NodeState, UserVariables } from './NodeRecord';

/** A node that is part of the house's record. */
export type HouseNode = HouseLogicNode | HouseSpineNode;
export type HouseNodeType = ValueOf<typeof HOUSE_NODE_TYPE>;

/** A node of a house: a picture, a place or a container. Parts are based on it. */
export class HouseLogicNode extends Sprite {
  /** Null for a temporary node, which is never saved. */
  houseNodeType: HouseNodeType | null = null;
  /** The number of the node in its house. */
  houseNodeUid = 0;
  userVar: UserVariables | undefined;
  sprites: readonly string[] = [];
  spriteIndex = 0;

  private childCount = 0;
  private childChangeCallback: Done | null = null;

  /** Takes over the saved state of the node, if there is one. */
  initState(saved?: NodeState) {
    if (saved?.userVar) this.userVar = saved.userVar;
  }

  /** The pictures that the node can show, by their paths below "res/house/". */
  setSprites(sprites: readonly string[]) {
    this.sprites = sprites;
    return this;
  }
  /** Shows one of the node's pictures, or nothing if the index has none. */
  setSpriteIndex(index: number) {
    this.spriteIndex = index;
    const picture = this.sprites[index];
    this.loadImage(picture && IMAGE_ROOT + picture);
    return this;
  }

  /**
   * The area on the stage in which the node touches others. It has the node's own size, whatever its scale. A node
   * without a size touches nothing.
   */
  get worldTriggerRect() {
    const { width, height } = this;
    if (!width || !height || !this.parent) return new Rectangle();
    const { x, y } = this.parent.localToGlobal({ x: this.x - this.pivotX, y: this.y - this.pivotY });
    return new Rectangle(x, y, width, height);
  }
  /** The middle of the bottom edge of this area: the point on which a thing stands. */
  get foot() {
    const { x, y, width, height } = this.worldTriggerRect;
    return { x: x + width / 2, y: y + height };
  }

  /** The callback runs whenever the number of children has changed. */
  setChildChangeCallback(callback: Done) {
    this.childChangeCallback = callback;
  }
  protected override childrenChanged() {
    const count = this.children.length;
    if (this.destroyed || count === this.childCount) return;
    this.childCount = count;
    this.childChangeCallback?.();
  }

  /** Direct children come first, and nodes in front come before those behind. */
  findChildByName(name: string) {
    return this.findChild((node) => node.name === name);
  }
  findChildByUid(uid: number) {
    return this.findChild((node) => 'houseNodeUid' in node && node.houseNodeUid === uid);
  }
  private findChild(isMeant: (node: Sprite) => boolean): Sprite | null {
    const direct = this.children.findLast(isMeant);
    if (direct) return direct;
    for (const child of this.children.toReversed()) {
      const deeper = child instanceof HouseLogicNode ? child.findChild(isMeant) : null;
      if (deeper) return deeper;
    }
    return null;
  }

  /** Calls back for the node, and for all house nodes inside it. */
  foreachNode(callback: (node: HouseLogicNode) => void) {
    callback(this);
    for (const child of [...this.children]) if (child instanceof HouseLogicNode) child.foreachNode(callback);
  }

  /** For developers: outlines the areas in which parts touch others in blue, and containers in green. */
  showDebugRect() {
    const colors: { [type in HouseNodeType]?: string } = {
      [HOUSE_NODE_TYPE.PART]: '#0000ff',
      [HOUSE_NODE_TYPE.CONTAINER]: '#00ff00',
    };
    this.foreachNode((node) => {
      const color = node.houseNodeType !== null && colors[node.houseNodeType];
      if (color) node.graphics.drawRect(0, 0, node.width, node.height, null, color, 2);
    });
  }
}
