/** How a house is written down: with one record for each node, both in the exported scenes and in the saved houses. */
import type { HOUSE_NODE_TYPE } from '../constants';

type Type = typeof HOUSE_NODE_TYPE;
type Pair = readonly [number, number];

/** A figure in the scene. */
export interface FigureRecord {
  /** The skeleton's file below "res/spine/", with its extension. */
  readonly res: string;
  readonly anim?: string | null;
  readonly loop: boolean;
  readonly speed: number;
}

/** What a node is, and what it shows. */
export type NodeContent =
  | { readonly type: Type['NORMAL'] | Type['SIGN'] | Type['CONTAINER'] }
  /** `partId` is the id of the row in the scene's trigger table. */
  | { readonly type: Type['PART'] | Type['HIDE']; readonly partId: string }
  /** Pictures below "res/house/". `spriteIndex` says which one is shown. */
  | { readonly type: Type['IMAGE'] | Type['ROOT']; readonly sprites: readonly string[]; readonly spriteIndex: number }
  | { readonly type: Type['SPINE']; readonly spine: FigureRecord };

/** Values that scripts save on a node. Missing ones count as 0. */
export interface UserVariables {
  /** On the root: variables and switches of the whole house. */
  globalVars?: Record<string, number>;
  globalSwitchs?: Record<string, number>;
  /** On a part: its own variables. */
  vars?: Record<string, number>;
  /** The scene's scripts can save more values by name. */
  [name: string]: unknown;
}

/** The state of a saved node. */
export interface NodeState {
  /** Only for earlier versions, which may be published again. Since then the part's row decides. */
  isTouchEnable?: boolean;
  isDragEnable?: boolean;
  /** What a script has decided instead. */
  touchSwitch?: boolean;
  /** The number of the node that the part returns to, and the place there. */
  parentUid?: number;
  posOnParent?: Pair;
  userVar?: UserVariables;
  /** The drawing order. If it is missing, the place of the part decides. */
  customZOrder?: number;
  // On the root only.
  dataVersion?: number;
  /** The next free node number. */
  increaseUid?: number;
  /** How far the house was scrolled, from 0 at the top to 1 at the bottom. */
  scrollPercent?: number;
}

export interface NodeRecord {
  readonly name: string;
  readonly pos: Pair;
  readonly scl: Pair;
  /** The size before scaling. The area in which things touch has the same size. */
  readonly size: Pair;
  readonly pivot: Pair;
  /** Degrees. */
  readonly rot: number;
  /** Missing means visible. */
  readonly visible?: boolean;
  /** The number of the node in its house. When the house is built, nodes without a number get one. */
  readonly uid?: number;
  readonly comData: NodeContent;
  /** Only saved nodes have a state. */
  saveData?: NodeState;
  /** Later children are drawn in front. */
  readonly child: NodeRecord[];
}

/** The place of a record: in the `child` list of its parent, at this index. */
type RecordPlace = readonly [parent: NodeRecord, index: number];

/** Finds the record with this name inside another. Direct children come first. */
export function findPartData(name: string, record: NodeRecord | null): RecordPlace | null {
  if (!record) return null;
  const index = record.child.findIndex((child) => child.name === name);
  if (index >= 0) return [record, index];
  for (const child of record.child) {
    const place = findPartData(name, child);
    if (place) return place;
  }
  return null;
}
