/** Plain widgets for panels that are built in code. */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { Button, Label, TextInput } from '../../platform';
import { GConfig } from '../../sdk/GConfig';

const INK = '#3b2a66';

export function create_btn(label: string, owner: object, click: Done, width = 100, height = 50): Button {
  const skin = GConfig.img_single_color;
  const button = Object.assign(new Button(), { skin, label, labelSize: 20, labelColor: INK, width, height });
  button.on('click', owner, () => click());
  return button;
}

/** With a width it breaks its text into lines. */
export function create_label(x = 0, y = 0, width?: number, fontSize = 20, color = '#ffffff'): Label {
  return Object.assign(new Label(), { x, y, fontSize, color, ...(width && { width, wordWrap: true }) });
}

export function create_input(text: string, x: number, y: number, width = 80): TextInput {
  const skin = GConfig.img_single_color;
  return Object.assign(new TextInput(), { text, x, y, width, height: 50, fontSize: 30, color: INK, skin });
}

registry.debug_ui = { create_btn, create_input };
