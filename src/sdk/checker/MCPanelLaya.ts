import { type Sprite, stage } from '../../platform';
import { addShade } from '../screen/nodes';
import { addScrollArea } from '../screen/touch';
import type { CheckerItem } from './items';
import { MCItem } from './MCItem';

/** The margin around the items, and the gap between them. */
const PENDING = 10;
const GAP = 4;

/** The panel of the testers' debugger: labels, buttons and inputs are laid out like the words of a text. */
export class MCPanelLaya {
  private nodePanel: Sprite | null = null;
  private items: MCItem[] = [];

  /** Shows these items instead of the previous ones. */
  show(items: readonly CheckerItem[]) {
    this.close();
    this.nodePanel = addShade('SdkDebugger', '#000000e6');
    const content = addScrollArea(this.nodePanel, { width: stage.width, height: stage.height });
    this.items = items.map((item) => new MCItem(item, content, stage.width - 2 * PENDING));
    this.doLayout();
  }

  close() {
    this.nodePanel?.destroy();
    this.nodePanel = null;
    this.items = [];
  }

  /** Returns the text of an item, or "" if no item has this name. */
  getItemText(name: string): string {
    return this.getItemByName(name)?.text ?? '';
  }

  setItemText(name: string, text: string) {
    this.getItemByName(name)?.setText(text);
    this.doLayout();
  }

  private getItemByName(name: string) {
    return this.items.find(({ data }) => data.name === name);
  }

  /** Fills rows from left to right. Line breaks and label areas are so wide that each gets its own row. */
  private doLayout() {
    const limit = stage.width - 2 * PENDING;
    let x = PENDING;
    let top = PENDING;
    let row: Sprite[] = [];
    const endRow = () => {
      const height = Math.max(0, ...row.map((node) => node.height));
      for (const node of row) node.y = top + (height - node.height) / 2;
      top += height + GAP;
      x = PENDING;
      row = [];
    };
    for (const { renderNode } of this.items) {
      if (x + renderNode.width > limit) endRow();
      renderNode.x = x;
      x += renderNode.width + GAP;
      row.push(renderNode);
    }
    endRow();
  }
}
