/** Lets tests see and play the game, in the browser and in Node. The published page has none of this. */
import { mgrPart } from '../avatar/parts/mgrPart';
import type { PanelName } from '../contracts/panels';
import { mgrPanel } from '../core/panel/mgrPanel';
import { mgrScene } from '../core/panel/mgrScene';
import { PANEL_LAYER } from '../core/panel/PANEL_LAYER';
import { FileRecord } from '../core/save/FileRecord';
import { SAVED } from '../data/saved';
import { db } from '../data/tables/db';
import { mgrAlert } from '../hub/mgrAlert';
import { type ClassOf, loader, type Sprite, stage, Text, timer, Vector2 } from '../platform';
import { PanelSkincare } from '../room/skincare/PanelSkincare';
import { OPT_TYPE } from '../room/skincare/steps';
import { MoreGameBanner } from '../services/otherGames/MoreGameBanner';
import { PanelBase } from '../ui/base/PanelBase';
import { allPanels } from '../ui/base/requireModule';
import { UIButton } from '../ui/components/UIButton';
import { isInside, middleOf } from '../ui/helper/places';
import { clashes } from './clashes';
import { type Cover, coversOn, tangledWords } from './covers';
import { deadButtons } from './deadButtons';
import { liftTexts, type Writing } from './liftTexts';
import { mgrLoader } from './mgrLoader';
import { missingLooks } from './missingLooks';
import { type AnyPanel, type Sample, type Samples, SDK_SCREENS } from './Sample';
import { Shortcuts } from './Shortcuts';
import { watchErrors } from './watchErrors';

/** The last picture may need this many frames to settle. */
const QUIET_FRAMES = 20;
/** A node that moves is farther away after this many frames. One that only floats stays within this many pixels. */
const STILL_FRAMES = 2;
const FLOATING = 8;
const MEGABYTE = 2 ** 20;
/** Match the names of buttons that lead back, the clearest first. */
const WAYS_OUT = [/close|back|exit|cancel|skip/i, /(no|thank|tks|giveup)$/i, /(ok|yes|sure|step|finish|next|get)$/i];

const sampleFiles = import.meta.glob<Samples>('./samples/*.ts', { eager: true, import: 'default' });

/** The samples of all features, by panel. */
function gatherSamples(): ReadonlyMap<string, Sample> {
  const samples = new Map<string, Sample>();
  for (const [panel, sample] of Object.values(sampleFiles).flatMap((file) => Object.entries(file))) {
    if (samples.has(panel)) throw new Error(`${panel} has a sample in two files`);
    samples.set(panel, sample);
  }
  return samples;
}

const isPanelClass = (value: unknown): value is ClassOf<PanelBase> =>
  typeof value === 'function' && value.prototype instanceof PanelBase;

/** Tells panels from mere base classes, such as `ConfirmDialog` and `PanelLoadingBase`. */
const isPanelName = (name: string): name is AnyPanel =>
  /^(Pane|Debug|Editor|vCinemaDialog$)/.test(name) && !/Base(3D)?$/.test(name);

const isSdkScreen = (name: AnyPanel) => SDK_SCREENS.some((screen) => screen === name);

/** Finds the class of every panel. */
function findPanelClasses(samples: ReadonlyMap<string, Sample>): Map<AnyPanel, ClassOf<PanelBase>> {
  const classes = new Map<AnyPanel, ClassOf<PanelBase>>();
  for (const [name, type] of allPanels()) {
    if (isPanelClass(type) && isPanelName(name) && !samples.get(name)?.isBase) classes.set(name, type);
  }
  return classes;
}

/** The first visible node of this name below `root`. Nodes closer to the root come first, then those in front. */
function findBelow(root: Sprite, name: string): Sprite | null {
  let level: readonly Sprite[] = [root];
  while (level.length > 0) {
    level = level.flatMap((node) => node.children.toReversed()).filter((node) => node.visible);
    const found = level.find((node) => node.name === name);
    if (found) return found;
  }
  return null;
}

/** Tells what is on the screen and where to tap, and opens every panel with its sample. @public For tests. */
export class Playtest extends Shortcuts {
  private readonly samples = gatherSamples();
  private readonly panelClasses = findPanelClasses(this.samples);
  private lastLoad = 0;
  /** Where each requested node was last seen, and since which frame it has been there. */
  private readonly places = new Map<string, { readonly x: number; readonly y: number; readonly since: number }>();

  constructor() {
    super();
    timer.frameLoop(1, this, this.watchLoads);
    // Otherwise a promotion might cover the hub in the middle of a test.
    if (import.meta.env.MODE === 'test') db.cop.alert_hud_prompt_list_v2 = [];
  }
  private watchLoads() {
    if (loader.isLoading) this.lastLoad = timer.frame;
  }
  /** Whether the game has started, and nothing has been loading for a while. */
  isQuiet(): boolean {
    const hasStarted = mgrScene.runningScene !== null && !mgrScene.isBusy;
    return hasStarted && timer.frame - this.lastLoad > QUIET_FRAMES;
  }

  /**
   * Finds a visible node by the names on the path to it; names in between may be left out: "PanelShop/cc_btnClose". A
   * panel is found by its own name.
   */
  find(path: string): Sprite | null {
    const [first = '', ...names] = path.split('/');
    let node = this.findPanel(first as AnyPanel)?.resNode ?? findBelow(stage, first);
    for (const name of names) node = node && findBelow(node, name);
    return node;
  }
  /** The middle of a node, in pixels of the page: where to tap. */
  where(path: string): { x: number; y: number } | null {
    const node = this.find(path);
    return node && stage.toPage(middleOf(node));
  }

  /**
   * Like `where`, but null if the node moves, has only just appeared, is a disabled button, or is covered by something
   * that would catch the tap. Call it again until it returns a place.
   */
  whereToTap(path: string): { x: number; y: number } | null {
    const node = this.find(path);
    const button = node?.getComponent(UIButton);
    if (!node || (button && !(button.enabled && button.interactable))) {
      this.places.delete(path);
      return null;
    }
    const { x, y } = middleOf(node);
    const earlier = this.places.get(path);
    const hasStayed = earlier && Math.hypot(x - earlier.x, y - earlier.y) < FLOATING;
    const place = hasStayed ? earlier : { x, y, since: timer.frame };
    this.places.set(path, place);
    const isOnPage = x > 0 && y > 0 && x < stage.width && y < stage.height;
    const isReady = timer.frame - place.since > STILL_FRAMES && stage.hasSeen(x, y);
    return isOnPage && isReady && isInside(stage.nodeAt(x, y), node) ? stage.toPage(new Vector2(x, y)) : null;
  }

  /** Where a place of the game is on the page. */
  toPage(x: number, y: number): { x: number; y: number } {
    return stage.toPage({ x, y });
  }
  canTap(path: string): boolean {
    return this.whereToTap(path) !== null;
  }
  /** The buttons that may lead back and can be tapped, the likeliest first. */
  get waysOut(): string[] {
    const gather = (node: Sprite): string[] => (node.visible ? [node.name, ...node.children.flatMap(gather)] : []);
    const ways = [...this.panelRoots].flatMap(([root, panel]) => {
      const names = gather(root);
      const likeliest = WAYS_OUT.flatMap((pattern) => names.filter((name) => pattern.test(name)));
      return [...new Set(likeliest)].map((name) => `${panel}/${name}`);
    });
    return ways.filter((path) => this.canTap(path));
  }
  /** The text of a node; empty if the node is not visible. */
  textOf(path: string): string {
    const node = this.find(path);
    return node instanceof Text ? node.text : '';
  }

  /** Pictures and clothes that a player should see now, but does not. */
  get missingLooks(): string[] {
    return missingLooks();
  }

  /** Visible buttons that do nothing when tapped. */
  get deadButtons(): string[] {
    return deadButtons();
  }

  /**
   * What overlaps on a panel, or lies off the screen. The strip of other games counts too if the panel has asked for
   * it, and so do the banner if one comes with the panel, and the button that skips a guide. The button for the banner
   * never lies behind it.
   */
  clashesOn(panel: AnyPanel): string[] {
    const open = this.findPanel(panel);
    const strip = open && MoreGameBanner.isShownFor(open) ? this.find('MoreGameBanner') : null;
    const banner = this.find('PanelNativeBanner/cc_buttonBg');
    const hasBanner = !!db.get_ad_banner_int_ui_db_map()[panel]?.bannerEventId;
    const bannerButton = this.find(`${panel}/cc_bannerButton`);
    const skip = this.find('PanelGuide/cc_btnJump');
    const sights = [
      [open?.resNode, strip, hasBanner ? banner : null, skip],
      bannerButton ? [bannerButton, banner] : [],
    ];
    return sights.flatMap((nodes) => clashes(nodes.flatMap((node) => node ?? [])));
  }

  /** The pictures that cover text on a panel. */
  coversOn(panel: AnyPanel): Cover[] {
    const root = this.findPanel(panel)?.resNode;
    return root ? coversOn(root) : [];
  }
  /** The texts of the panel in front that run into texts of the panel below it. */
  get tangledWords(): string[] {
    const [below, front] = mgrPanel.getDialogViewStack().slice(-2);
    return below && front ? tangledWords(front.resNode, below.resNode) : [];
  }
  /** Returns the texts on a panel and removes them from it. */
  liftTexts(panel: AnyPanel): Writing[] {
    const root = this.findPanel(panel)?.resNode;
    return root ? liftTexts(root) : [];
  }

  /** The names of all panels. */
  get allPanels(): AnyPanel[] {
    return [...this.panelClasses.keys()];
  }
  /** The names of the open panels of all layers, in no particular order. */
  get openPanels(): AnyPanel[] {
    return this.allPanels.filter((panel) => this.isOpen(panel));
  }
  /** The open panels by their root nodes. A panel that is open twice has two. */
  get panelRoots(): Map<Sprite, AnyPanel> {
    const rootsOf = ([name, type]: [AnyPanel, ClassOf<PanelBase>]) =>
      mgrPanel.findPanels(type).map(({ resNode }) => [resNode, name] as const);
    return new Map([...this.panelClasses].flatMap(rootsOf));
  }
  private sampleOf(panel: AnyPanel): Sample {
    return this.samples.get(panel) ?? {};
  }
  private findPanel(panel: AnyPanel): PanelBase | null {
    const type = this.panelClasses.get(panel);
    return type ? mgrPanel.findPanel(type) : null;
  }

  /** Opens a panel with its sample, or with another context. */
  open(panel: AnyPanel, instead?: unknown): void {
    const type = this.panelClasses.get(panel);
    if (!type && !isSdkScreen(panel)) throw new Error(`There is no panel ${panel}`);
    const { prepare, context, open } = this.sampleOf(panel);
    prepare?.();
    if (open) open();
    else if (type) mgrPanel.openPanel(type, instead ?? context);
  }
  /** Opens a game with its sample in the same way as its door: behind the curtain, while all other screens close. */
  enter(panel: AnyPanel): void {
    const { prepare, context, open } = this.sampleOf(panel);
    const leave = () => mgrPanel.closeLayer(PANEL_LAYER.UI);
    prepare?.();
    if (open) {
      leave();
      open();
    } else mgrAlert.openGameLoading(panel as PanelName, context as never, leave);
  }
  isOpen(panel: AnyPanel): boolean {
    return (isSdkScreen(panel) ? this.find(panel) : this.findPanel(panel)) !== null;
  }
  /** Whether a panel that was opened with its sample has finished appearing. */
  isComplete(panel: AnyPanel): boolean {
    const { isComplete } = this.sampleOf(panel);
    return typeof isComplete === 'string' ? this.canTap(`${panel}/${isComplete}`) : (isComplete?.(this) ?? true);
  }
  /** Closes whatever covers a complete panel. */
  uncover(panel: AnyPanel): void {
    this.sampleOf(panel).uncover?.(this);
  }
  close(panel: AnyPanel): void {
    this.findPanel(panel)?.close(true);
  }
  closeAllBut(...kept: readonly AnyPanel[]): void {
    for (const panel of this.openPanels) if (!kept.includes(panel)) this.close(panel);
  }
  /** The name of the current skincare step. */
  get skincareStep(): string | undefined {
    return Object.entries(OPT_TYPE).find(([, type]) => type === PanelSkincare.curOptType)?.[0];
  }
  /** The megabytes of all textures on the graphics card. */
  get textureMegabytes(): number {
    return loader.gpuMemory / MEGABYTE;
  }
  /** The megabytes of each texture on the graphics card, the largest first. */
  get largestTextures(): [number, string][] {
    const sizes = loader.textures.map(({ bytes, url }): [number, string] => [bytes / MEGABYTE, url]);
    return sizes.sort(([a], [b]) => b - a);
  }
  /** What a player would know. Empty until the classes that store it have loaded. */
  state() {
    return {
      /** The open panels, from bottom to top. */
      panels: mgrPanel.getDialogViewStack().map(({ panelName }) => panelName),
      items: FileRecord.getData(SAVED.items_data),
      worn: mgrLoader.isComplete ? mgrPart.partsWear : {},
    };
  }
}

/** Makes a `Playtest` available to the page as `playtest`. */
export function addPlaytest(): void {
  // A test in the browser reads the console; a test in Node watches for errors itself.
  if (import.meta.env.MODE === 'test' && !import.meta.env.SSR) watchErrors(console.error);
  Object.assign(globalThis, { playtest: new Playtest() });
}
