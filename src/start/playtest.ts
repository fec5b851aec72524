/** Eyes and hands for tests in the browser. The shipped page has none of this. */

import type { Faces } from '../contracts/faces';
import type { PanelName } from '../contracts/panels';
import { registry } from '../core/registry';
import { loader, type Sprite, stage, timer, Vector2 } from '../platform';

/** Nothing is loading, and the last picture has had time to settle. */
const QUIET_FRAMES = 20;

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

class Playtest {
  private lastLoad = 0;

  constructor() {
    timer.frameLoop(1, this, this.watchLoads);
  }
  private watchLoads() {
    if (loader.isLoading) this.lastLoad = timer.frame;
  }
  isQuiet(): boolean {
    return timer.frame - this.lastLoad > QUIET_FRAMES;
  }

  /** A visible node by the names on the way to it; those between may be left out: "PanelShop/buttonClose". */
  find(path: string): Sprite | null {
    let node: Sprite | null = stage;
    for (const name of path.split('/')) node = node && findBelow(node, name);
    return node;
  }
  /** The middle of a node, in pixels of the page: where to tap. */
  where(path: string): { x: number; y: number } | null {
    const node = this.find(path);
    if (!node) return null;
    const { x, y } = stage.toPage(node.localToGlobal(new Vector2(node.width / 2, node.height / 2)));
    return { x, y };
  }

  open(panel: PanelName): void {
    registry.mgrPanel.openPanel(panel);
  }
  /** What a player would know. Empty until the classes that keep it have loaded. */
  state() {
    const { mgrPanel, mgrPart, FileRecord }: Partial<Faces> = registry;
    return {
      /** Bottom to top. */
      panels: mgrPanel?.getDialogViewStack().map(({ panelName }) => panelName) ?? [],
      items: FileRecord?.getData('items_data') ?? {},
      worn: mgrPart?.partsWear ?? {},
    };
  }
}

/** Makes it known to the page as `playtest`. */
export function addPlaytest(): void {
  Object.assign(globalThis, { playtest: new Playtest() });
}
