import type { PartId, PartType } from '../../contracts/rows';

interface Named {
  readonly name: string;
}

/** A node of the room's menu with what hangs below it: the root holds the part types, each of them its parts. */
export class NestedMenu<Data = null, Child extends Named = never> {
  readonly children: Child[] = [];

  constructor(
    readonly name: string,
    readonly data: Data,
  ) {}

  get menuCount() {
    return this.children.length;
  }
  addMenu(child: Child): Child {
    this.children.push(child);
    return child;
  }
  getMenu(name: string): Child | undefined {
    return this.children.find((child) => child.name === name);
  }
  getMenuAt(index: number): Child | undefined {
    return this.children[index];
  }
  indexOf(child: Child) {
    return this.children.indexOf(child);
  }
}

export interface PartData {
  readonly partId: PartId;
  /** Free in this level for who lacks it. */
  readonly bTryStage: boolean;
  /** How well it does here. */
  score: number;
  /** The player has it, or tries it in this room. */
  owned: boolean;
  /** An ad lets her try it. */
  bAdv: boolean;
  /** It suits the level best. */
  bTuiJian: boolean;
}
export type PartMenu = NestedMenu<PartData>;

export type TypeMenu = NestedMenu<PartType, PartMenu>;
export type RootMenu = NestedMenu<null, TypeMenu>;
