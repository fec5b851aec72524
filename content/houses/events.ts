/** How an event file is written: for each part and each moment, what happens under which conditions. */

/** The commands that event files may hold. */
export type CommandName =
  | `playAnim${'' | 'Once' | 'OnceBack'}`
  | `change${'Sprite' | 'Part'}`
  | `set${'Order' | 'GlobalVar' | 'LocalVar' | 'GlobalSwitch' | 'TouchEnable'}`
  | `move${'OnContainer' | 'ToNode' | 'To' | 'By' | 'OnHousePartRoot'}`
  | `${'play' | 'stop'}Sound`
  | `${'show' | 'hide'}Talk`
  | `collect${'' | 'MergeMaterial'}`
  | `stop${'TouchEvent' | 'Tween' | 'Cmd'}`
  | `put${'' | 'ToSelf'}`
  | `goBack${'' | 'Parent'}`
  | `destroy${'Node' | 'Particle'}`
  | 'switchNode'
  | 'hide'
  | 'show'
  | 'particle'
  | 'direct'
  | 'destory'
  | 'saveParent'
  | 'nothing'
  | 'endStage'
  | 'sendGuideMsg'
  | 'delayTime'
  | 'rotateTo'
  | 'rotatePingPong'
  | 'scaleTo'
  | 'showCinema'
  | 'triggerStageEvent'
  | 'removeContainerPartsToNode'
  | 'openMerge';

export interface Command {
  readonly name: CommandName;
  readonly params: readonly string[];
}

export interface Condition {
  /** A value of `HouseEventConditionType`. */
  readonly type: number;
  readonly key: string;
  readonly value: number;
  /** A value of `HouseConditionCompareType`. */
  readonly compare: number;
}

export interface Action {
  readonly condition: readonly Condition[];
  readonly cmd: readonly Command[];
}

export interface EventFile {
  readonly houseEvents: Readonly<Record<string, PartEvents>>;
  readonly global: { readonly vars: object; readonly switchs: object };
}
export interface PartEvents {
  readonly events: Readonly<Record<string, readonly Action[]>>;
  readonly localVars: object;
}
