/** How a house is written down: one record for each node, in the exported scenes and in the saved houses alike. */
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
  /** `partId` names the row of the scene's trigger table. */
  | { readonly type: Type['PART'] | Type['HIDE']; readonly partId: string }
  /** Pictures below "res/house/", of which `spriteIndex` names the one on show. */
  | { readonly type: Type['IMAGE'] | Type['ROOT']; readonly sprites: readonly string[]; readonly spriteIndex: number }
  | { readonly type: Type['SPINE']; readonly spine: FigureRecord };

/** Values that scripts keep on a node. Absent ones count as 0. */
export interface UserVariables {
  /** On the root: variables and switches of the whole house. */
  globalVars?: Record<string, number>;
  globalSwitchs?: Record<string, number>;
  /** On a part: its own variables. */
  vars?: Record<string, number>;
  /** The scene's own scripts keep further values by name. */
  [name: string]: unknown;
}

/** The state of a saved node. */
export interface NodeState {
  isTouchEnable?: boolean;
  isDragEnable?: boolean;
  /** The number of the node to which a part returns, and the part's place there. */
  parentUid?: number;
  posOnParent?: Pair;
  userVar?: UserVariables;
  /** Absent while the part's place decides what it stands before. */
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
  /** The size before scaling, which is also that of the area in which things meet. */
  readonly size: Pair;
  readonly pivot: Pair;
  /** Degrees. */
  readonly rot: number;
  /** Absent means visible. */
  readonly visible?: boolean;
  /** The node's number in its house. The builder numbers nodes that have none. */
  readonly uid?: number;
  readonly comData: NodeContent;
  /** Only saved nodes have a state. */
  saveData?: NodeState;
  /** Later children are drawn above earlier ones. */
  readonly child: NodeRecord[];
}

/** Where a record stands: in the `child` list of its parent, at this place. */
export type RecordPlace = readonly [parent: NodeRecord, index: number];

/** Finds the record of that name below another. Direct children come before deeper ones. */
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
