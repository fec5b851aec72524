import { type Label, type Sprite, stage, TextInput } from '../../platform';
import type { CheckerItem } from './CheckerItem';
import { addBox, addLabel, addScrollArea, addShade, onTap } from './layer';

const BUTTON_WIDTH = 150;
const BUTTON_HEIGHT = 40;
const MARGIN = 10;
const GAP = 4;
const BOX_COLOR = '#C8C8C8';

interface Entry {
  readonly item: CheckerItem;
  readonly node: Sprite;
  /** Shows the text; null for a line break. */
  readonly text: Label | null;
}

/** The testers' debugger: labels, buttons and inputs, one after the other like words in a text. */
export class MCPanelLaya {
  private shade: Sprite | null = null;
  private entries: Entry[] = [];

  show(items: readonly CheckerItem[]) {
    this.close();
    this.shade = addShade('#000000BF');
    const content = addScrollArea(this.shade, 0, 0, stage.width, stage.height);
    this.entries = items.map((item) => createEntry(item, content));
    this.layOut();
  }
  close() {
    this.shade?.destroy();
    this.shade = null;
    this.entries = [];
  }

  /** What has been typed, or the text that the item came with. */
  getItemText(name: string): string {
    const entry = this.find(name);
    return entry?.text?.text || (entry?.item.text ?? '');
  }
  setItemText(name: string, text: string) {
    const label = this.find(name)?.text;
    if (!label) return;
    label.text = text;
    this.layOut();
  }
  private find(name: string) {
    return this.entries.find(({ item }) => item.name === name);
  }

  /** Fills rows from left to right; a line break and a wide text have one of their own. */
  private layOut() {
    let x = MARGIN;
    let top = MARGIN;
    let row: Sprite[] = [];
    const endRow = () => {
      const height = Math.max(0, ...row.map((node) => node.height));
      for (const node of row) node.y = top + (height - node.height) / 2;
      top += height + GAP;
      x = MARGIN;
      row = [];
    };
    for (const { node } of this.entries) {
      if (row.length > 0 && x + node.width > stage.width - MARGIN) endRow();
      node.x = x;
      x += node.width + GAP;
      row.push(node);
    }
    endRow();
  }
}

const WIDTH_OF_ROW = () => stage.width - 2 * MARGIN;

function createEntry(item: CheckerItem, content: Sprite): Entry {
  const { type, text = '', onClick } = item;
  switch (type) {
    case 'newLine':
      return { item, node: addBox(content, 0, 0, WIDTH_OF_ROW(), 20, '#00000000'), text: null };
    case 'label': {
      const label = addLabel(content, text, {});
      return { item, node: label, text: label };
    }
    case 'labelArea': {
      const label = addLabel(content, text, { width: WIDTH_OF_ROW(), wordWrap: true });
      return { item, node: label, text: label };
    }
    case 'button': {
      const node = addBox(content, 0, 0, BUTTON_WIDTH, BUTTON_HEIGHT, BOX_COLOR);
      const size = { width: BUTTON_WIDTH, height: BUTTON_HEIGHT };
      const label = addLabel(node, text, { ...size, align: 'center', valign: 'middle', color: '#000000' });
      onTap(node, () => onClick?.());
      return { item, node, text: label };
    }
    case 'inputBox': {
      const node = addBox(content, 0, 0, BUTTON_WIDTH, BUTTON_HEIGHT, BOX_COLOR);
      const input = node.addChild(new TextInput());
      Object.assign(input, { x: 2, width: BUTTON_WIDTH - 4, height: BUTTON_HEIGHT, fontSize: 20, prompt: text });
      return { item, node, text: input };
    }
  }
}
