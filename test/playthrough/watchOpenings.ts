/**
 * What the player has not tapped for opens only on the screen to which it belongs. After a while, a film or an ad, a
 * game may continue by itself, but it must not open a screen over another one that the player has opened in the
 * meantime: it waits for its turn with `src/hub/game/afterGame.ts`.
 */
import { readFileSync } from 'node:fs';
import type { PanelTarget } from '../../src/contracts/panels';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import type { Game } from './Game';

/**
 * The player has asked for it or waited while it loaded, it has waited for its turn, or a guide, a story or a test
 * continues.
 */
const IN_TURN = /\/(platform\/2d\/Pointer|ui\/loading\/.*|hub\/game\/afterGame|scripts\/.*|start\/.*|debug\/.*)\.ts$/;
/** Every screen opens through this function, which only sometimes lets it wait. */
const PASSED_ON = /at openWhereAsked\b/;
/** Rewards may be shown at once, on any screen, and the way home is open from everywhere. */
const REWARDS = 'src/hub/alerts/rewards.ts';
const HOME = 'PanelMain';
/** This many seconds after its end, a screen must not open anything. */
const LATE = 3;
/** Deep enough for a call through several screens. */
const FRAMES = 100;

/** The lines where the files start that were combined into the game's script. */
let parts: readonly { readonly line: number; readonly file: string }[] | undefined;
function fileAt(line: number): string {
  parts ??= readFileSync('.cache/game.js', 'utf8')
    .split('\n')
    .flatMap((text, index) => (/^\/\/ src\/\S+\.ts$/.test(text) ? { line: index + 1, file: text.slice(3) } : []));
  return parts.findLast((part) => part.line <= line)?.file ?? '';
}
/** The files whose functions are running now, the innermost first. */
function runningFiles(): string[] {
  const { stackTraceLimit } = Error;
  Error.stackTraceLimit = FRAMES;
  const { stack = '' } = new Error();
  Error.stackTraceLimit = stackTraceLimit;
  const calls = stack.split('\n').filter((call) => !PASSED_ON.test(call));
  return calls.flatMap((call) => /game\.js:(\d+)/.exec(call)?.[1] ?? []).map((line) => fileAt(Number(line)));
}

const nameOf = (type: object) => (type as { name: string }).name.replace(/\$\d+$/, '');
/** Whether one of these files contains this class of panels, or one that it extends. */
function isOneOf(panelClass: object, files: readonly string[]) {
  for (let type = panelClass; nameOf(type); type = Object.getPrototypeOf(type)) {
    const name = nameOf(type);
    // All panels extend this one.
    if (name === 'PanelBase') return false;
    if (files.some((file) => file.endsWith(`/${name}.ts`))) return true;
  }
  return false;
}

/** The panel that should open. A loading screen gets its name or class in its context. */
function targetOf(target: PanelTarget, order: unknown) {
  const { panelClass = target, panel = panelClass } = (order ?? {}) as Record<string, PanelTarget | undefined>;
  return typeof panel === 'string' ? panel : nameOf(panel);
}

export function watchOpenings({ inside, registry: { mgrPanel } }: Game, tell: (text: string) => void) {
  const { CoverScene, Timer, MsgHandler } = inside;
  /** When a panel of each class was last closed. */
  const closed = new Map<object, number>();
  let open: readonly PanelBase[] = [];
  const noteClosed = () => {
    const now = mgrPanel.getDialogViewStack();
    for (const panel of open) if (!now.includes(panel)) closed.set(panel.constructor, Timer.elapsed);
    open = now;
  };
  new MsgHandler().registerMsg({ PANEL_STACK_CHANGED: noteClosed });

  const { openPanel } = mgrPanel;
  mgrPanel.openPanel = function (this: typeof mgrPanel, target, ...order) {
    const files = runningFiles();
    // The panel that opens this may just be closing.
    noteClosed();
    // A guide is on the screen, and may be waiting for exactly this.
    const all = mgrPanel.getDialogViewStack();
    const panels = all.filter((panel) => !panel.isClosing && panel.panelName !== 'PanelGuide');
    const top = panels.at(-1);
    const isInTurn = files.some((file) => IN_TURN.test(file) || file === REWARDS);
    const name = targetOf(target, order[0]);
    if (top && !isInTurn && isOneOf(top.constructor, files)) {
      if (CoverScene.isPlaying && name !== HOME) tell(`${top.panelName} opens ${name} by itself, over a film`);
    } else if (top && !isInTurn) {
      const covered = panels.find((panel) => isOneOf(panel.constructor, files))?.constructor;
      const isLate = ([type, time]: readonly [object, number]) =>
        Timer.elapsed - time > LATE && isOneOf(type, files) && !top.isHome;
      const isEnding = all.some((panel) => panel.isClosing && isOneOf(panel.constructor, files));
      const opener = covered ?? (isEnding ? undefined : [...closed].find(isLate)?.[0]);
      // Some files have a function that opens their own panel.
      if (opener && name !== HOME && name !== nameOf(opener)) {
        tell(`${nameOf(opener)} opens ${name} by itself, over ${top.panelName}`);
      }
    }
    openPanel.call(this, target, ...order);
  };
}
