/*
 * Turns the description of one item into a node under the given parent and keeps the item's
 * current text. New text comes from code through `setText` or from typing, and both ways end in
 * `takeText`, which stores it and tells the item's listener. Positions are left to MCPanelLaya,
 * which reads the size of each node.
 */
import { type Label, type Sprite, TextInput } from '../../platform';
import { addBox, addLabel, CENTRED } from '../screen/nodes';
import { onPress, onTap } from '../screen/touch';
import type { CheckerItem } from './items';

const BUTTON_WIDTH = 150;
const BUTTON_HEIGHT = 40;
const NEW_LINE_HEIGHT = 20;
const FONT_SIZE = 20;
const INPUT_PADDING = 2;

const BOX = '#c8c8c8';
const CAPTION = '#000000';
const PRESSED_CAPTION = '#00ff00';

/** One item of the debugger's panel, and the node that shows it. */
export class MCItem {
  readonly renderNode: Sprite;
  text: string;

  /** The label that shows the text. A line break has none. */
  private label: Label | null = null;

  constructor(
    readonly data: CheckerItem,
    parent: Sprite,
    rowWidth: number,
  ) {
    // Must come before `draw`, which reads `this.text` for captions and prompts.
    this.text = data.text ?? '';
    this.renderNode = this.draw(parent, rowWidth);
  }

  setText(text: string) {
    if (this.label) this.label.text = text;
    this.takeText(text);
  }

  private takeText(text: string) {
    this.text = text;
    this.data.onTextChanged?.(text);
  }

  private draw(parent: Sprite, rowWidth: number): Sprite {
    switch (this.data.type) {
      case 'newLine':
        // As wide as a row, so nothing fits beside it.
        return addBox(parent, { width: rowWidth, height: NEW_LINE_HEIGHT });
      case 'label':
        this.label = addLabel(parent, this.text, { maxWidth: rowWidth });
        return this.label;
      case 'labelArea':
        this.label = addLabel(parent, this.text, { width: rowWidth, wordWrap: true });
        return this.label;
      case 'button':
        return this.drawButton(parent);
      case 'inputBox':
        return this.drawInputBox(parent);
    }
  }

  private drawButton(parent: Sprite) {
    const size = { width: BUTTON_WIDTH, height: BUTTON_HEIGHT };
    const node = addBox(parent, size, BOX);
    const caption = addLabel(node, this.text, { ...size, ...CENTRED, color: CAPTION });
    this.label = caption;
    onPress(node, (isPressed) => {
      caption.color = isPressed ? PRESSED_CAPTION : CAPTION;
    });
    onTap(node, () => this.data.onClick?.());
    return node;
  }

  private drawInputBox(parent: Sprite) {
    // `||` makes a width of 0 fall back to the default too, not only a missing one.
    const width = this.data.width || BUTTON_WIDTH;
    const height = this.data.height || BUTTON_HEIGHT;
    const node = addBox(parent, { width, height }, BOX);
    const input = node.addChild(new TextInput());
    // The padding is at the sides only: a box 150 wide gets an input 146 wide, starting at 2.
    const place = { x: INPUT_PADDING, width: width - 2 * INPUT_PADDING, height };
    // The prompt shows the text that is used until something is typed.
    Object.assign(input, place, { name: this.data.name ?? '', fontSize: FONT_SIZE, prompt: this.text });
    // Once something is typed the prompt goes for good, so clearing the input yields an empty text
    // and not the initial one.
    input.on('input', this, () => {
      input.prompt = '';
      this.takeText(input.text);
    });
    // Lets `setText` write into the input itself.
    this.label = input;
    return node;
  }
}
