/** What lies under a screen is out of play: no tap reaches it, and no second screen of its kind opens over it. */
import { PANEL_STYLE } from '../../src/core/panel/PANEL_STYLE';
import type { Sprite } from '../../src/platform';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import type { Game } from './Game';

/** Milliseconds after which the shields have gone that keep taps away while a panel opens or closes. */
const SETTLED = 500;

const isInside = (node: Sprite | null, outer: Sprite): boolean =>
  node !== null && (node === outer || isInside(node.parent, outer));

/** A guide puts itself in front of a screen that has opened over it. */
function isInFront(panel: PanelBase, screen: PanelBase) {
  const { children } = screen.resNode.parent!;
  return panel.panelLayer === screen.panelLayer && children.indexOf(panel.resNode) > children.indexOf(screen.resNode);
}

/** Looks at the open panels whenever they have changed, and tells what is wrong with them. */
export async function watchScreens(game: Game, tell: (text: string) => void) {
  const { timer } = await import('../../src/platform');
  const { mgrPanel } = game.registry;
  const watcher = {};
  let seen: readonly PanelBase[] = [];
  const look = () => {
    const screens = seen.filter(({ panelStyle, isClosing }) => panelStyle === PANEL_STYLE.fullScreen && !isClosing);
    for (const [index, screen] of screens.entries()) {
      const isSecond = screens.slice(0, index).some((other) => other.constructor === screen.constructor);
      if (isSecond && !screen.canStandTwice) tell(`${screen.panelName} stands twice: ${game.panels}`);
    }

    const top = screens.at(-1);
    if (!top) return;
    const covered = seen.slice(0, seen.indexOf(top)).filter((panel) => !isInFront(panel, top));
    if (covered.length === 0) return;
    const reached = game.targets.find(({ node }) => covered.some(({ resNode }) => isInside(node, resNode)));
    if (reached) tell(`A tap reaches ${reached.path}, which lies under ${top.panelName}`);
  };
  timer.frameLoop(1, watcher, () => {
    const panels = mgrPanel.getDialogViewStack();
    if (panels.length === seen.length && panels.every((panel, index) => panel === seen[index])) return;
    seen = panels;
    timer.once(SETTLED, watcher, look);
  });
}
