import type { ContextOf, PanelTarget } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import type { ClassOf, Sprite } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { _G } from '../_G';
import { _mgrBase } from '../_mgrBase';
import { Logger } from '../Logger';
import { registry } from '../registry';
import { isPresent, removeFrom } from '../tools/lists';
import { LoadShield } from './LoadShield';
import { PANEL_LAYER, type PanelLayer } from './PANEL_LAYER';
import { PANEL_STYLE, type PanelStyle } from './PANEL_STYLE';
import { TapShield } from './TapShield';

type PanelClass = ClassOf<PanelBase>;
/**
 * Runs when the loading has ended. If the panel has failed, `canAskAgain` says whether the player may still be where
 * she can ask for it again.
 */
export type Ended = (created: boolean, canAskAgain: boolean) => void;

const TOP_DOWN = Object.values(PANEL_LAYER).reverse();

/** Whether a panel hides the one below while it is open. */
const hides = (above: PanelStyle, below: PanelStyle) =>
  below !== PANEL_STYLE.overlay && (below === above || above === PANEL_STYLE.fullScreen);

/** Whether a panel is a screen that is open beneath another one, and may not be open twice. */
const isOnceBelow = ({ panelStyle, canStandTwice, isCovered, isClosing }: PanelBase) =>
  panelStyle === PANEL_STYLE.fullScreen && !canStandTwice && isCovered && !isClosing;

/**
 * Manages the open panels: one stack for each layer, with the newest panel on top. The stack alone decides which panels
 * are visible, catch taps and have the focus (`arrange`). This class opens panels without any transition; usually
 * panels are opened with `mgrAlert.openPanelLoading`.
 */
export class mgrPanel extends _mgrBase {
  static isLoaded = false;
  private static view_stack: PanelBase[][] = [];
  /** One shield below the topmost screen of each layer that has one. */
  private static readonly shields = new Map<PanelLayer, TapShield>();
  /** Classes of singleton panels that are still loading. */
  private static readonly opening = new Set<PanelClass>();
  private static readonly loaded = new Set<PanelClass>();

  static override onload() {
    if (this.isLoaded) return;
    this.isLoaded = true;
    this.view_stack = TOP_DOWN.map(() => []);
    registry.UIRoot.instance.createLayerNode(TOP_DOWN.length);
  }

  /** Forgets all stacks; the next `onload` creates them again. @public For a game that restarts without a new page. */
  static onDestory() {
    this.isLoaded = false;
    this.view_stack = [];
  }

  /** The node of a layer, for things that must be above or below all of its panels. */
  static getLayerNode(layer: PanelLayer): Sprite {
    return registry.UIRoot.instance.getLayerNode(layer);
  }

  /** `opened` runs when the panel has loaded, before it is on its stack, and `lost` if it fails to load. */
  static openPanel<Target extends PanelTarget>(
    target: Target,
    context?: ContextOf<Target>,
    closeMsg = false,
    opened?: Done | null,
    lost?: Done,
  ) {
    this.open(target, context, closeMsg, this.follow(opened, lost));
  }
  /**
   * Runs `opened` if the panel has loaded, else `lost`. Without `lost` the player goes to the hub, because the screen
   * that led to the panel may be over. Before she has a doll, there is no hub yet.
   */
  static follow(opened?: Done | null, lost?: Done): Ended {
    return (created, canAskAgain) => {
      const { mgrGame } = registry;
      if (created) opened?.();
      else if (lost) lost();
      else if (!canAskAgain && mgrGame.contractIndex !== null) mgrGame.tryEnterMain();
    };
  }
  private static open(target: PanelTarget, context: unknown, closeMsg: boolean, ended: Ended) {
    Logger.log('打开', typeof target === 'string' ? target : target.name);
    const open = (waiting?: Ended) => {
      const panel = this.createPanel(target, context);
      if (panel) this.openPanelInstance(panel, target, closeMsg, waiting);
    };
    this.goBackOr(open, target, context, ended);
  }
  /**
   * Goes back to the screen if it is open beneath another one, so that screens do not pile up. Otherwise it opens the
   * screen. It also does so if a context asks the screen to show something particular; the new screen then replaces the
   * one below (`addPanel`).
   */
  static goBackOr(open: (ended?: Ended) => void, target: PanelTarget, context: unknown, ended: Ended) {
    const type = this.getPanelClass(target);
    const screen = type && !isPresent(context) ? this.findPanels(type).find(isOnceBelow) : undefined;
    if (!screen) return open(ended);
    ended(true, true);
    // The caller may have closed all screens.
    if (screen.isClosing) open();
    else this.raise(screen);
  }

  /**
   * Opens a panel that has already been created. While it loads, no tap reaches the open screens.
   *
   * Returns a function for a player who stops waiting, or null for the panel that is her home. If she can ask for the
   * panel again, the function gives it up. If not, it opens the panel with the files that are there, because the game
   * may only continue from it; without its view, the panel is lost.
   */
  static openPanelInstance(panel: PanelBase, target: PanelTarget, closeMsg = false, ended?: Ended): Done | null {
    const type = this.getPanelClass(target);
    panel.bCloseMsg = closeMsg;
    let isComing = true;
    const end = (created: boolean) => {
      isComing = false;
      shield?.destroy();
      if (created && type) this.loaded.add(type);
      ended?.(created, panel.canBeOpenedAgain);
      Logger.logForever('打开:', panel.panelName, panel.resourceName, created);
    };
    const endWait = () => {
      if (!isComing) return;
      if (!panel.canBeOpenedAgain && panel.openAtOnce()) return;
      panel.giveUp();
      end(false);
    };
    const giveUp = panel.isHome ? null : endWait;
    // The shield lies below the loading screens, which may have a way back.
    const shield = panel.blocksWhileLoading
      ? this.getLayerNode(PANEL_LAYER.FUNCTION).addChildAt(new LoadShield(giveUp), 0)
      : null;
    panel.create((created) => isComing && end(created));
    return giveUp;
  }

  /**
   * Opens a panel only once. If it is open, it gets the context and comes to the top; if it is loading, nothing
   * happens.
   */
  static openPanelWithSingleton<Target extends PanelTarget>(
    target: Target,
    context?: ContextOf<Target>,
    opened?: Done,
  ) {
    const type = this.getPanelClass(target);
    if (!type) return;
    const panel = this.findPanels(type).find((found) => !found.isClosing);
    if (panel) {
      opened?.();
      panel.setContext(context);
      this.raise(panel);
    } else if (this.opening.has(type)) {
      Logger.logForever(type, ' is opening');
    } else {
      this.opening.add(type);
      const follow = this.follow(opened);
      this.open(type, context, false, (created, canAskAgain) => {
        this.opening.delete(type);
        follow(created, canAskAgain);
      });
    }
  }

  /** Brings an open panel to the top of its layer, and calls its `onReturn`. */
  private static raise(panel: PanelBase) {
    const stack = this.stackOf(panel);
    stack.push(...stack.splice(stack.indexOf(panel), 1));
    panel.setTop();
    _G.sendMsg('PANEL_STACK_CHANGED');
    if (!panel.isCovered) panel.show();
    this.arrange(panel.panelLayer);
    panel.onReturn();
  }

  /**
   * Puts a panel on its stack. Panels call this once they have loaded. If a context has made a screen open again, the
   * old one below closes.
   */
  static addPanel(panel: PanelBase) {
    if (!panel.isLoaded) return Logger.error('panel has not loaded, please create first!');
    this.pushStack(panel, panel.panelLayer);
    panel.setParent(this.getLayerNode(panel.panelLayer));
    this.arrange(panel.panelLayer);
    if (!isPresent(panel.context)) return;
    const old = this.findPanels(panel.constructor as PanelClass).find(isOnceBelow);
    old?.close(true);
  }

  /** Disposes of the panel. What only this panel hid becomes visible again, and the top of the layer gets the focus. */
  static closePanel(panel: PanelBase | null | undefined) {
    if (!panel?.isLoaded) return;
    if (panel.isFocus) panel.onFocus(false);
    this.removeAndDispose(panel);
    this.arrange(panel.panelLayer);
  }

  /**
   * Updates a layer after its stack has changed. A panel is visible unless one above hides it, no tap gets past the
   * topmost screen, and only the top panel has the focus.
   */
  private static arrange(layer: PanelLayer) {
    const stack = [...(this.view_stack[layer] ?? [])];
    const screen = stack.findLast(({ panelStyle }) => panelStyle === PANEL_STYLE.fullScreen);
    this.placeShield(layer, screen);
    for (const [index, panel] of stack.entries()) {
      const isCovered = stack.slice(index + 1).some((above) => hides(above.panelStyle, panel.panelStyle));
      if (isCovered === panel.isCovered) continue;
      panel.isCovered = isCovered;
      panel.enable = !isCovered;
    }
    for (const panel of stack.slice(0, -1)) if (panel.isFocus) panel.onFocus(false);
    // When the panel lost its focus, its code may have changed the stack.
    const top = this.peekStack(layer);
    if (top && !top.isFocus) top.onFocus(true);
  }
  /** A screen blocks taps on everything below it, even where its own nodes catch none and outside the fitted area. */
  private static placeShield(layer: PanelLayer, screen: PanelBase | undefined) {
    this.shields.get(layer)?.destroy();
    this.shields.delete(layer);
    if (!screen) return;
    const node = this.getLayerNode(layer);
    this.shields.set(layer, node.addChildAt(new TapShield(), node.children.indexOf(screen.resNode)));
  }
  private static removeAndDispose(panel: PanelBase) {
    if (!removeFrom(this.stackOf(panel), panel)) {
      Logger.error(`can't remove panel:${panel.resourceName} in layer:${panel.panelLayer}`);
    }
    panel.dispose();
    _G.sendMsg('PANEL_STACK_CHANGED');
  }

  static pushStack(panel: PanelBase, layer: PanelLayer) {
    const stack = this.view_stack[layer];
    if (!stack) return Logger.error(`push panel invalid layer: ${layer}`);
    stack.push(panel);
    _G.sendMsg('PANEL_STACK_CHANGED');
  }
  /** Takes the topmost panel off its stack without changing it. @public For a panel that moves to another layer. */
  static popStack(layer: PanelLayer) {
    const stack = this.view_stack[layer];
    return stack ? stack.pop() : this.tellInvalid(layer);
  }
  /** The topmost panel of the layer; with an index, the topmost one at that position or below. */
  static peekStack(layer: PanelLayer, index?: number) {
    const stack = this.view_stack[layer];
    if (!stack) return this.tellInvalid(layer);
    return index === undefined ? stack.at(-1) : (stack[Math.min(index, stack.length - 1)] ?? null);
  }
  private static tellInvalid(layer: PanelLayer): undefined {
    Logger.error(`pop panel invalid layer:${layer}}`);
  }
  private static stackOf({ panelLayer }: PanelBase) {
    return this.view_stack[panelLayer] ?? [];
  }

  /** The class of a panel, or null for an unknown name. */
  static getPanelClass(target: PanelTarget): PanelClass | null {
    return typeof target === 'string' ? _G.requireModule(target) : target;
  }
  /** Creates a panel without opening it. Null for an unknown name. */
  static createPanel(target: PanelTarget, context: unknown): PanelBase | null {
    const type = this.getPanelClass(target) as (new (context: unknown) => PanelBase) | null;
    return type && new type(context);
  }
  /** Finds the lowest open panel of exactly this class. */
  static findPanel<Panel extends PanelBase>(type: ClassOf<Panel>, layer?: PanelLayer): Panel | null {
    return this.findPanels(type, layer)[0] ?? null;
  }
  /** Finds all open panels of exactly this class, from bottom to top. */
  static findPanels<Panel extends PanelBase>(type: ClassOf<Panel>, layer?: PanelLayer): Panel[] {
    const stacks = layer === undefined ? this.view_stack.flat() : (this.view_stack[layer] ?? []);
    return stacks.filter((panel): panel is Panel => panel.constructor === type);
  }
  static findViewByName(target: PanelTarget): PanelBase | null {
    const type = this.getPanelClass(target);
    return type && this.findPanel(type);
  }
  /**
   * Whether a panel of this class has been open before.
   * @public For a loading screen that appears only the first time.
   */
  static hasLoaded(type: PanelClass) {
    return this.loaded.has(type);
  }

  /** Closes the topmost panel, either of all layers or of the given one. */
  static closeTop(layer?: PanelLayer) {
    const panel = this.panelsTopDown(layer)[0];
    if (!panel) return;
    panel.close();
    Logger.logForever('close top:', panel.resourceName);
  }
  /** Closes all panels of the layer. The caller decides what follows, so none of them leads on. */
  static closeLayer(layer: PanelLayer) {
    _G.sendMsg('JUMP_PANEL_BEFORE');
    for (const panel of this.panelsTopDown(layer)) panel.close();
  }
  private static panelsTopDown(layer?: PanelLayer) {
    const layers = layer === undefined ? TOP_DOWN : [layer];
    return layers.flatMap((each) => [...(this.view_stack[each] ?? [])].reverse()).filter((panel) => panel.isLoaded);
  }
  /**
   * Disposes of all panels at once, without closing animations and without a message about the stacks.
   * @public For a game that restarts without a new page.
   */
  static disposeAllPanel() {
    for (const panel of this.view_stack.flatMap((stack) => stack.splice(0))) {
      panel.isClosing = true;
      panel.dispose();
    }
    for (const layer of TOP_DOWN) this.arrange(layer);
  }

  /** The panels of the layers UI and DIALOG, from bottom to top. */
  static getDialogViewStack(): PanelBase[] {
    return [PANEL_LAYER.UI, PANEL_LAYER.DIALOG].flatMap((layer) => this.view_stack[layer] ?? []);
  }
  /**
   * Whether a loading screen tells the player why she is waiting. Panels that open unasked, such as a banner, do not
   * count.
   */
  static get hasLoadingScreen(): boolean {
    return !!this.view_stack[PANEL_LAYER.FUNCTION]?.some(({ blocksWhileLoading }) => blocksWhileLoading);
  }
  /** Whether a panel is loading, even if nothing shows that yet. */
  static get isOpening(): boolean {
    return this.getLayerNode(PANEL_LAYER.FUNCTION).children.some((node) => node instanceof LoadShield);
  }
  static debugPanels() {
    const lines = this.view_stack.flatMap((stack, layer) =>
      stack.map((panel) => `layer:[${layer}]  name:[${panel.resourceName}] active:[${panel.node.visible}]`),
    );
    Logger.console_log(['------ debug panels start ------', ...lines, '------ debug panels end ------'].join('\n'));
  }
}

registry.mgrPanel = mgrPanel;
declare module '../registry' {
  interface Registry {
    mgrPanel: typeof mgrPanel;
  }
}
