/** Eyes and hands for tests in the browser. The shipped page has none of this. */

import type { PanelName } from '../contracts/panels';
import { mgrPanel } from '../core/panel/mgrPanel';
import { mgrScene } from '../core/panel/mgrScene';
import { type Registry, registry } from '../core/registry';
import { loader, type Sprite, stage, Text, timer, Vector2 } from '../platform';
import type { Sample, Samples } from './Sample';
import { watchErrors } from './watchErrors';

/** So long the last picture may need to settle. */
const QUIET_FRAMES = 20;
/** What moves is at another place by then. */
const STILL_FRAMES = 2;

const sampleFiles = import.meta.glob<Samples>('./samples/*.ts', { eager: true, import: 'default' });

function sampleOf(panel: PanelName): Sample {
  const samples = Object.values(sampleFiles).flatMap((file): Sample | [] => file[panel] ?? []);
  if (samples.length > 1) throw new Error(`${panel} has a sample in two files`);
  return samples[0] ?? {};
}

/** The topmost visible node of that name anywhere below, those nearer to the root first. */
function findBelow(root: Sprite, name: string): Sprite | null {
  let level: readonly Sprite[] = [root];
  while (level.length > 0) {
    level = level.flatMap((node) => [...node.children].reverse()).filter((node) => node.visible);
    const found = level.find((node) => node.name === name);
    if (found) return found;
  }
  return null;
}

export class Playtest {
  private lastLoad = 0;
  private lastPlace = '';
  private standsSince = 0;

  constructor() {
    timer.frameLoop(1, this, this.watchLoads);
  }
  private watchLoads() {
    if (loader.isLoading) this.lastLoad = timer.frame;
  }
  /** The game has started, and nothing has been loading for a while. */
  isQuiet(): boolean {
    const hasStarted = mgrScene.runningScene !== null && !mgrScene.isBusy;
    return hasStarted && timer.frame - this.lastLoad > QUIET_FRAMES;
  }

  /**
   * A visible node by the names on the way to it; those between may be left out: "PanelShop/cc_btnClose". Panels go by
   * their own names.
   */
  find(path: string): Sprite | null {
    const [first = '', ...names] = path.split('/');
    const panel = mgrPanel.findViewByName(first as PanelName);
    let node = panel?.resNode ?? findBelow(stage, first);
    for (const name of names) node = node && findBelow(node, name);
    return node;
  }
  /** The middle of a node, in pixels of the page: where to tap. */
  where(path: string): { x: number; y: number } | null {
    const node = this.find(path);
    if (!node) return null;
    const { x, y } = stage.toPage(node.localToGlobal(new Vector2(node.width / 2, node.height / 2)));
    return { x, y };
  }

  /** The same, or null while the node moves or something else would catch the tap. Ask until there is a place. */
  whereToTap(path: string): { x: number; y: number } | null {
    const node = this.find(path);
    if (!node) return null;
    const { x, y } = node.localToGlobal(new Vector2(node.width / 2, node.height / 2));
    const place = `${path} ${Math.round(x)} ${Math.round(y)}`;
    if (place !== this.lastPlace) Object.assign(this, { lastPlace: place, standsSince: timer.frame });
    let hit: Sprite | null = stage.nodeAt(x, y);
    while (hit && hit !== node) hit = hit.parent;
    const isOnPage = x > 0 && y > 0 && x < stage.width && y < stage.height;
    return hit && isOnPage && timer.frame - this.standsSince > STILL_FRAMES ? stage.toPage(new Vector2(x, y)) : null;
  }

  canTap(path: string): boolean {
    return this.whereToTap(path) !== null;
  }
  /** What a node says; empty while it is not to be seen. */
  textOf(path: string): string {
    const node = this.find(path);
    return node instanceof Text ? node.text : '';
  }

  /** Opens a panel with its sample. */
  open(panel: PanelName): void {
    const { prepare, context, open } = sampleOf(panel);
    prepare?.();
    if (open) open();
    else mgrPanel.openPanel(panel, context);
  }
  isOpen(panel: PanelName): boolean {
    return mgrPanel.findViewByName(panel) !== null;
  }
  /** Whether a panel that was opened with its sample shows all that it has. */
  isComplete(panel: PanelName): boolean {
    return sampleOf(panel).isComplete?.(this) ?? true;
  }
  /** Clears away what covers a complete panel. */
  uncover(panel: PanelName): void {
    sampleOf(panel).uncover?.(this);
  }
  close(panel: PanelName): void {
    mgrPanel.findViewByName(panel)?.close(true);
  }
  /** As if the channel had sent them. */
  setParameters(parameters: Readonly<Record<string, string | number>>): void {
    registry.mgrSdk.hotfixCop_V6(JSON.stringify(parameters));
  }
  /** What a player would know. Empty until the classes that keep it have loaded. */
  state() {
    const { mgrPart, FileRecord }: Partial<Registry> = registry;
    return {
      /** Bottom to top. */
      panels: mgrPanel.getDialogViewStack().map(({ panelName }) => panelName),
      items: FileRecord?.getData('items_data') ?? {},
      worn: mgrPart?.partsWear ?? {},
    };
  }
}

/** Makes it known to the page as `playtest`. */
export function addPlaytest(): void {
  // A test in the browser reads the console; one in Node watches the errors by itself.
  if (import.meta.env.MODE === 'test' && !import.meta.env.SSR) watchErrors(console.error);
  Object.assign(globalThis, { playtest: new Playtest() });
}
