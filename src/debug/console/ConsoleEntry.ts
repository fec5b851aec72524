/** What stands in the console, and the usual things that an entry does. */
import type { JumpContext } from '../../contracts/jumps';
import type { ContextOf, PanelTarget } from '../../contracts/panels';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { mgrJumpPanel } from '../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../hub/mgrAlert';
import type { JumpId } from '../../tables/codes';
import { DebugList } from '../kit/DebugList';
import type { DebugMain } from './DebugMain';

/** A button of the console. */
export interface ConsoleEntry {
  readonly caption: string;
  /** Black unless it is set. */
  readonly color?: string;
  /** The console stays open. All other entries close it before they act. */
  readonly stays?: true;
  readonly run: (console: DebugMain) => void;
}

/** An entry of a list that a button opens. */
export interface Choice {
  readonly name: string;
  readonly run: () => void;
}

/** Opens a panel at once. */
export const direct =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrPanel.openPanel(panel, context);

/** Opens a panel as the game's own buttons do. */
export const loading =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrAlert.openPanelLoading(panel, context);

/** Opens a panel behind the curtain. */
export const curtain =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrAlert.openGameLoading(panel, context);

/** Goes to a feature as tables and quests do. */
export const jump =
  <Id extends JumpId>(id: Id, context?: JumpContext<Id>) =>
  () =>
    mgrJumpPanel.jumpTo(id, null, context);

/** Opens a list of things to do, one of which is confirmed; with `isTapped` a tap is enough. */
export const choose =
  (choices: readonly Choice[], eachCount = 1, isTapped = false) =>
  () => {
    const run = (index: number) => choices[index]!.run();
    if (isTapped) DebugList.openSelect(choices, run, eachCount);
    else DebugList.openList(choices, run, eachCount);
  };
