/** Plain widgets for panels that are built in code. */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { Button, Label, TextInput } from '../../platform';

export function create_btn(label: string, owner: object, click: Done, width = 100, height = 50): Button {
  const plate = { skin: 'res/debug/btn01.png', sizeGrid: '6,6,6,6' };
  const button = Object.assign(new Button(), { ...plate, label, labelSize: 20, labelColor: '#ffffff', width, height });
  button.on('click', owner, () => click());
  return button;
}

/** With a width it breaks its text into lines. */
export function create_label(x = 0, y = 0, width?: number, fontSize = 20, color = '#ffffff'): Label {
  return Object.assign(new Label(), { x, y, fontSize, color, ...(width && { width, wordWrap: true }) });
}

export function create_input(text: string, x: number, y: number, width = 80): TextInput {
  const look = { skin: 'res/debug/field.png', color: '#ffffff', fontSize: 30, align: 'center' } as const;
  return Object.assign(new TextInput(), { ...look, text, x, y, width, height: 50 });
}

registry.debug_ui = { create_btn, create_input };
