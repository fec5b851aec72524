/** Codes and numbers of the character houses. */

/** After one event between two nodes: BREAK tries no further nodes, STOP ends the whole touch. */
export const RESULT_CODE = { NONE: 0, STOP: 1, BREAK: 2 } as const;
export const STOP_EVENT = { code: RESULT_CODE.STOP } as const;

/** Nodes of an exported scene. */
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

/** A node's class name chooses among plain parts, scribbles and curtains. */
export const HOUSE_PART_CLASS = {
  HousePartBase: 'HousePartBase',
  HousePartTuYa: 'HousePartTuYa',
  HousePartChuangLian: 'HousePartChuangLian',
} as const;
/** @public For code that moves single things of a house. */
export const HousePartState = { idle: 'idle' } as const;

/** The moments at which a node of a house runs its scripts. */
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

/** Ends the commands that a part has queued. */
export const STOP_CMD_EVENT = 'STOP_CMD_EVENT';

/** A dragged part stays above the finger, and turns round after this much of a way in one direction. */
export const touch_fixed_offset = { x: 0, y: -30 } as const;
export const auto_flip_offset_x = 30;

/** A saved house of another version is not read. */
export const HOUSE_DATA_VERSION = 3;
export const SPINE_ROOT = 'res/spine/';
export const IMAGE_ROOT = 'res/house/';

/** Seconds that merging two materials takes, and between two offers of an event. */
export const mergeTime = 3600;
export const alertEventCd = 90;

/** Of the player's own drawing, in pixels. */
export const textureW = 50;
export const textureH = 70;
