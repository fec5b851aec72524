/**
 * What opens without being asked for. After a game, the player first sees what she has won: the dance for a new level,
 * and its present. The result of the game and all offers wait until then, and on the hub one thing opens after the
 * other.
 */
import type { ContextOf, PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { callAll, guarded } from '../../core/guarded';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { models } from '../../data/models/models';
import { timer } from '../../platform';
import { payOn, screensOfAd } from '../../services/ads/askedOn';
import { CoverScene } from '../../ui/base/CoverScene';
import type { PanelBase } from '../../ui/base/PanelBase';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { PanelWait } from '../../ui/loading/PanelWait';
import { ROLE_STATE } from '../constants';

/** Seconds between reaching a new level and its dance. */
const DELAY = 0.2;
/** Seconds until it is known whether there is a recording to share. */
const SHARE_FIRST = 1.2;
/** Milliseconds between two checks whether the player is back. She must not have time to ask again for the same. */
const LOOK_PAUSE = 100;
/** Seconds after which an offer is dropped that is still loading: everything else waits for it. */
const LONGEST_LOAD = 120;
const GUIDE = 'PanelGuide';

/** Something that waits for its turn. */
interface Queued {
  readonly show: Done;
  isDue: boolean;
}
const wins: Queued[] = [];
const waiting: Done[] = [];
let areWinsLeft = false;
/** An offer, with the screen on which the player was when it was made. */
interface Offer extends Queued {
  readonly screen: PanelBase | undefined;
}
const offers: Offer[] = [];
const atHome: Done[] = [];
const newDay: Done[] = [];
/** Panels that open unasked and are still loading, with the screens that they belong to. Other offers wait for them. */
const unasked = new Map<PanelBase, PanelBase>();
const isOneComing = () => [...unasked.values()].some((screen) => !screen.isDisposed);

/** Shows what the player has won, as soon as she can see it. */
export function showFirst(show: Done) {
  openWhereAsked(() => {
    areWinsLeft = true;
    queue(wins, { show, isDue: false }, DELAY);
  });
}
function queue<Next extends Queued>(line: Next[], next: Next, seconds: number) {
  line.push(next);
  Timer.callLater(seconds, () => {
    next.isDue = true;
    goOn();
  });
}

/** Calls back at once, or after the player has seen what she has won. */
export function showAfterwards(call: Done) {
  if (areWinsLeft) waiting.push(call);
  else call();
}

/**
 * Makes an offer that the player has not asked for. Offers come one after the other, when nothing covers the screen on
 * which she was. If she has left it, they wait for the hub, because she may be in the middle of another game. The first
 * offer is to share the recording of a game, which takes a moment, so the others wait for some seconds.
 */
export function offerInTurn(show: Done, seconds = SHARE_FIRST) {
  const screen = openPanels().findLast(({ panelLayer }) => panelLayer === PANEL_LAYER.UI);
  queue(offers, { show, isDue: false, screen }, seconds);
}

/**
 * Runs these callbacks one after the other, each as soon as the hub is in front, nothing covers it, and the doll is
 * awake. One that is already waiting is not added again.
 */
export function whenHome(...calls: Done[]) {
  atHome.push(...calls.filter((call) => !atHome.includes(call)));
  goOn();
}
/**
 * Runs the callback, which begins a new day, before all others on the hub, and even while the doll sleeps. If it is
 * already waiting, it is not added again.
 */
export function beginDayAtHome(begin: Done) {
  if (newDay.includes(begin)) return;
  newDay.push(begin);
  goOn();
}

/**
 * For a screen on which the player has nothing left for today. If a new day has come since she opened it, she goes to
 * the hub, where the day begins and gives her everything anew. Returns whether she does.
 */
export function goToNewDay(): boolean {
  const { isNewDay } = models.mSwitch;
  if (isNewDay) registry.mgrGame.tryEnterMain();
  return isNewDay;
}

/**
 * Runs the callback as soon as the player is on this screen, and nothing covers it or is about to. If the screen
 * closes, `lost` runs instead. Everything that a screen opens by itself, after a while, a film or an ad, waits for its
 * turn with this.
 */
export function whenInFront(screen: PanelBase, call: Done, lost: Done = () => {}) {
  const screens = screensOfAd();
  lookUntil(
    () => screen.isDisposed || (topPanel() === screen && !isBusy(screen)),
    // What `lost` opens must not interrupt her either.
    () => (screen.isDisposed ? payOn(screens, lost) : call()),
  );
}
/**
 * Opens something at once, unless an ad brings it and the player has gone elsewhere since she asked for that ad. Then
 * it waits until she is back on one of the screens from before, or on the hub.
 */
export function openWhereAsked(open: Done) {
  const screens = screensOfAd();
  const isBack = () => {
    const top = topPanel();
    return !CoverScene.isPlaying && (!top || top.isHome || !!screens?.includes(top));
  };
  if (!screens || isBack()) open();
  else lookUntil(() => isBack() && !isBusy(topPanel()), open);
}
const openPanels = () => mgrPanel.getDialogViewStack().filter(({ isClosing }) => !isClosing);
/** The panel that the player sees. A guide covers it, but may be waiting for exactly what opens next. */
const topPanel = () => openPanels().findLast(({ panelName }) => panelName !== GUIDE);
function lookUntil(isSo: () => boolean, call: Done) {
  const owner = {};
  const look = () => {
    if (!isSo()) return;
    timer.clearAll(owner);
    call();
  };
  timer.loop(LOOK_PAUSE, owner, look);
  // Not at once, because the order of the screens may still change. With `look` itself, this would replace the loop.
  timer.frameOnce(1, owner, () => look());
}

/**
 * Opens a panel that the player has not asked for. She can go on playing while it loads, and it appears when nothing
 * covers the screen that it belongs to. If that screen closes first, or she opens the panel herself, or it does not
 * finish loading, it is dropped. `opened` runs when she sees it.
 */
export function openUnasked<Target extends PanelTarget>(
  panelClass: Target,
  context?: ContextOf<Target>,
  opened?: Done,
) {
  const screen = mgrPanel.peekStack(PANEL_LAYER.UI);
  const panel = screen && mgrPanel.createPanel(panelClass, context);
  if (!panel) return;
  const end = timer.seconds + LONGEST_LOAD;
  const isLate = () => !files.isLoaded && timer.seconds > end;
  const isOver = () => screen.isDisposed || mgrPanel.findViewByName(panelClass) !== null || isLate();
  const isTimely = () => screen.isInFront && !_G.isGuiding && !isBusy();
  unasked.set(panel, screen);
  const files = new ResLoader(panel.resourceName);
  files.addPrefab2D(panel.resourceName);
  panel.addPreloadRes(files);
  const kept = files.keepFiles();
  const open = () => {
    unasked.delete(panel);
    if (isOver()) goOn();
    else mgrPanel.openPanelWithSingleton(panelClass, context, opened);
    kept.dispose();
    files.dispose();
  };
  files.loadAll();
  lookUntil(() => isOver() || (files.isLoaded && isTimely()), open);
}

/** Shows what comes next, if it is time. Called whenever a panel has opened or closed, and when the hub comes back. */
export function goOn() {
  if (areWinsLeft) goOnAfterGame();
  // The order of the screens may still change, and what follows the closed panel comes first.
  if (offers.length + atHome.length + newDay.length > 0) timer.frameOnce(1, offers, showNext);
}
function showNext() {
  while (newDay.length > 0 && isHome() && !isOneComing() && !isCovered()) guarded('beginDayAtHome', newDay.shift()!);
  const isFree = () => !areWinsLeft && !isOneComing() && !isBusy();
  const isTimely = ({ isDue, screen }: Offer) => isDue && !_G.isGuiding && (screen?.isInFront || isHome());
  while (offers.some(isTimely) && isFree()) {
    const [next] = offers.splice(offers.findIndex(isTimely), 1);
    guarded('offerInTurn', next!.show);
  }
  while (offers.length === 0 && atHome.length > 0 && isHome() && isFree()) guarded('whenHome', atHome.shift()!);
}
function isHome() {
  const top = mgrPanel.peekStack(PANEL_LAYER.UI);
  return !!top?.isHome && !top.isClosing && !CoverScene.isPlaying;
}
/** Shows the next thing that the player has won. After the last one, runs what has waited for them. */
function goOnAfterGame() {
  if (isBusy()) return;
  const [next] = wins;
  if (!next) {
    areWinsLeft = false;
    callAll('showAfterwards', waiting.splice(0));
  } else if (next.isDue) {
    wins.shift();
    next.show();
  }
}
/**
 * Whether nothing new should open: the player could not see it, or the doll on the hub is asleep or just waking up.
 * `front` is the dialog on which it would open.
 */
function isBusy(front?: PanelBase) {
  return isCovered(front) || (isHome() && registry.mgrGame.roleState !== ROLE_STATE.awake);
}
/**
 * Whether the player cannot see anything new: the game has not started yet, something covers the screen or is about to,
 * or the last thing that she has won is still shown.
 */
function isCovered(front?: PanelBase) {
  const screens: readonly PanelTarget[] = [
    'PanelGameLoading1',
    PanelPanelLoading,
    PanelWait,
    registry.PanelRoleLvupShow,
    'PanelRoleLvup',
  ];
  const others = mgrPanel.getDialogViewStack().filter((panel) => panel !== front);
  const hasDialog = others.some(({ panelLayer }) => panelLayer === PANEL_LAYER.DIALOG);
  const screen = mgrPanel.peekStack(PANEL_LAYER.UI);
  // The rewards of yesterday's quests may complete a level before the title is there.
  const hasEntered = !!screen && screen.panelName !== 'PanelSplash';
  return (
    CoverScene.isPlaying ||
    !hasEntered ||
    hasDialog ||
    mgrPanel.isOpening ||
    screens.some((screen) => mgrPanel.findViewByName(screen) !== null)
  );
}
