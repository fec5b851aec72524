/** What lies under a screen is disabled: no tap reaches it, and no second screen of the same kind opens over it. */
import { PANEL_STYLE } from '../../src/core/panel/PANEL_STYLE';
import type { PanelBase } from '../../src/ui/base/PanelBase';
import type { Game } from './Game';
import { overHerForehead } from './hiddenShoes';
import { pinkLosses } from './pinkLosses';

/** After this many frames a dialog has stopped moving. */
const OPENED = 45;
const IS_TOOL = /^(Debug|Editor)/;

const isScreen = ({ panelStyle }: PanelBase) => panelStyle === PANEL_STYLE.fullScreen;

/** A guide puts itself in front of a screen that has opened over it. */
function isInFront(panel: PanelBase, screen: PanelBase) {
  const { children } = screen.resNode.parent!;
  return panel.panelLayer === screen.panelLayer && children.indexOf(panel.resNode) > children.indexOf(screen.resNode);
}

function findTwins(panels: readonly PanelBase[]) {
  const screens = panels.filter((panel) => isScreen(panel) && !panel.canStandTwice && !panel.isClosing);
  return screens.filter((screen, index) => screens.findIndex((one) => one.constructor === screen.constructor) < index);
}

/**
 * Once a dialog has opened, reports its texts that run into texts of the screen below, pink buttons that take something
 * away, and an offer to share when there is nothing to share.
 */
export function watchDialogs({ inside, registry, playtest }: Game, tell: (text: string) => void) {
  let last: PanelBase | undefined;
  let frames = 0;
  inside.timer.frameLoop(1, {}, () => {
    const front = registry.mgrPanel.getDialogViewStack().at(-1);
    frames = front === last ? frames + 1 : 0;
    last = front;
    if (frames !== OPENED || !front || IS_TOOL.test(front.panelName)) return;
    for (const text of playtest.tangledWords) tell(`${text} on ${front.panelName}`);
    const losses = isScreen(front) ? [] : pinkLosses(front);
    for (const text of losses) tell(`Pink takes something away: ${text} on ${front.panelName}`);
    if (front.panelName === 'PanelShare' && !playtest.find('PanelShare/cc_shareLayout')?.visible) {
      tell('PanelShare has nothing to share');
    }
  });
}

/** Checks the open panels in every frame, and reports what is wrong with them. */
export function watchScreens(game: Game, tell: (text: string) => void) {
  game.inside.timer.frameLoop(1, {}, () => {
    const panels = game.registry.mgrPanel.getDialogViewStack();
    for (const { panelName } of findTwins(panels)) tell(`${panelName} stands twice: ${game.panels}`);

    const top = panels.findLast(isScreen);
    if (!top) return;
    const covered = panels
      .slice(0, panels.indexOf(top))
      .filter((panel) => panel.resNode.visible && !isInFront(panel, top));
    for (const { path } of covered.flatMap(({ resNode }) => game.targetsIn(resNode))) {
      tell(`A tap reaches ${path}, which lies under ${top.panelName}`);
    }
  });
}

/** What a figure says. */
const BUBBLE = /\/(bubble|speech)\.png$/;
/** Seconds between two looks. Who walks past a bubble is no longer behind it at the next one. */
const LOOK_PAUSE = 1;

/** Reports speech bubbles that lie over the face of a doll. */
export function watchBubbles(game: Game, tell: (text: string) => void) {
  let last: readonly string[] = [];
  game.inside.timer.loop(1000 * LOOK_PAUSE, {}, () => {
    const front = game.registry.mgrPanel.getDialogViewStack().at(-1);
    const covers = front ? overHerForehead(game, front.panelName).filter((url) => BUBBLE.test(url)) : [];
    for (const url of covers) if (last.includes(url)) tell(`${url} covers a face on ${front!.panelName}`);
    last = covers;
  });
}
