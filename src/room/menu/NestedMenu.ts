import type { PartId, PartType } from '../../contracts/rows';

interface MenuNode {
  readonly name: string;
  parent: MenuNode | null;
}

/** The index that leads to the parent. */
const PARENT = -1;

/** A node of the room's menu with everything below it: the root holds the part types, and each type holds its parts. */
export class NestedMenu<Data = null, Child extends MenuNode = never> {
  parent: MenuNode | null = null;
  readonly children: Child[] = [];

  constructor(
    readonly name: string,
    readonly data: Data,
  ) {}

  get menuCount() {
    return this.children.length;
  }
  addMenu(child: Child): Child {
    child.parent = this;
    this.children.push(child);
    return child;
  }
  /** Does nothing if there is no child at the index. @public For menus that lose an entry while they are open. */
  removeAt(index: number) {
    const child = this.children[index];
    if (!child) return;
    child.parent = null;
    this.children.splice(index, 1);
  }
  getMenu(name: string): Child | undefined {
    return this.children.find((child) => child.name === name);
  }
  /** The child at an index. The index -1 returns the parent. */
  getMenuAt(index: typeof PARENT): MenuNode | undefined;
  getMenuAt(index: number): Child | undefined;
  getMenuAt(index: number) {
    return index === PARENT ? (this.parent ?? undefined) : this.children[index];
  }
  indexOf(child: Child) {
    return this.children.indexOf(child);
  }
}

interface PartData {
  readonly partId: PartId;
  /** Whether the player lacks the part, and may wear it for free in this level. */
  readonly bTryStage: boolean;
  /** How well the part scores in this room. */
  score: number;
  /** Whether the player has the part, or is trying it in this room. */
  owned: boolean;
  /** Whether the player can try the part for an ad. */
  bAdv: boolean;
  /** Whether the part is recommended, because it suits the level best. */
  bTuiJian: boolean;
}
export type PartMenu = NestedMenu<PartData>;

export type TypeMenu = NestedMenu<PartType, PartMenu>;
export type RootMenu = NestedMenu<null, TypeMenu>;
