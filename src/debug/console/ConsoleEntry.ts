/** The entries of the console, and the usual things that an entry does. */
import type { ContextOf, PanelTarget } from '../../contracts/panels';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { mgrJumpPanel } from '../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../hub/mgrAlert';
import type { JumpId } from '../../tables/codes';
import { DebugList } from '../kit/DebugList';
import type { DebugMain } from './DebugMain';

/** A button of the console, or a row of a list that a button opens. */
export interface ConsoleEntry {
  readonly caption: string;
  /** If not set, black on a button and white in a list. */
  readonly color?: string;
  /** The console stays open. All other entries close it first. */
  readonly stays?: true;
  readonly run: (console: DebugMain) => void;
}

/** Runs an entry. */
export function perform({ stays, run }: ConsoleEntry, console: DebugMain) {
  if (!stays) console.close();
  run(console);
}

/** Opens a panel at once. */
export const direct =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrPanel.openPanel(panel, context);

/** Opens a panel in the same way as the game's own buttons. */
export const loading =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrAlert.openPanelLoading(panel, context);

/** Opens a panel behind the curtain. */
export const curtain =
  <Target extends PanelTarget>(panel: Target, context?: ContextOf<Target>) =>
  () =>
    mgrAlert.openGameLoading(panel, context);

/** Jumps to a feature in the same way as tables and quests. */
export const jump = (id: JumpId) => () => mgrJumpPanel.jumpTo(id);

/** Opens a list of more entries, one of which the developer chooses and confirms; with `isTapped` a tap is enough. */
export const choose =
  (entries: () => readonly ConsoleEntry[], eachCount: number, isTapped = false) =>
  (console: DebugMain) => {
    const choices = entries();
    const rows = choices.map(({ caption, color }) => ({ name: caption, color }));
    const run = (index: number) => perform(choices[index]!, console);
    if (isTapped) DebugList.openSelect(rows, run, eachCount);
    else DebugList.openList(rows, run, eachCount);
  };
/** Opens a list of numbers that starts with 1. */
export const chooseCount = (highest: number, eachCount: number, run: (count: number) => void) =>
  choose(
    () => Array.from({ length: highest }, (_, index) => ({ caption: `${index + 1}`, run: () => run(index + 1) })),
    eachCount,
  );
