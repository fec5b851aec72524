/** Codes and numbers of the character houses. */
import { HOUR } from '../../core/tools/seconds';

/** What follows after an event between two nodes: BREAK tries no further nodes, STOP ends the whole touch. */
export const RESULT_CODE = { NONE: 0, STOP: 1, BREAK: 2 } as const;
export const STOP_EVENT = { code: RESULT_CODE.STOP } as const;

/** The types of nodes in an exported scene. */
export const HOUSE_NODE_TYPE = {
  NORMAL: -1,
  PART: 0,
  IMAGE: 1,
  SPINE: 2,
  SIGN: 3,
  CONTAINER: 4,
  ROOT: 5,
  HIDE: 6,
} as const;

/** The class name of a node: a plain part, the drawing board, or a curtain. */
export const HOUSE_PART_CLASS = {
  HousePartBase: 'HousePartBase',
  HousePartTuYa: 'HousePartTuYa',
  HousePartChuangLian: 'HousePartChuangLian',
} as const;
/** @public For code that moves single things of a house. */
export const HousePartState = { idle: 'idle' } as const;

/** The events for which a node of a house can have scripts. */
export const HouseNodeEvent = {
  ContainerChanged: 'ContainerChanged',
  InitEvent: 'InitEvent',
  StartGame: 'StartGame',
  TouchDown: 'TouchDown',
  TouchUp: 'TouchUp',
  VarChange: 'VarChange',
  ParentChange: 'ParentChange',
} as const;

export const HouseEventConditionType = {
  Switch1: 0,
  Var: 1,
  LocalVar: 2,
  PartId: 3,
  NodeName: 4,
  ChildNum: 5,
  Switch2: 6,
  RunSingle: 7,
} as const;
export const HouseConditionCompareType = { Equal: 0, Bigger: 1, Smaller: 2, NotEqual: 3 } as const;
/** @public For code that moves single things of a house. */
export const HouseTweenTag = { TouchDown: 0 } as const;

/** Ends the queued commands of a part. */
export const STOP_CMD_EVENT = 'STOP_CMD_EVENT';

/** A dragged part stays above the finger, and turns round after moving this far in one direction. */
export const touch_fixed_offset = { x: 0, y: -30 } as const;
export const auto_flip_offset_x = 30;

/** Saved houses with another version are ignored. */
export const HOUSE_DATA_VERSION = 3;
export const SPINE_ROOT = 'res/spine/';
export const IMAGE_ROOT = 'res/house/';

/** How many floors a house has. */
export const FLOORS = 3;

/** How many seconds it takes to merge two materials, and how many pass between two offers of an event. */
export const mergeTime = HOUR;
export const alertEventCd = 90;

/** The size of the player's own drawing, in pixels. */
export const textureW = 50;
export const textureH = 70;
