/** Plain widgets for panels that are built in code. */
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { Button, CheckBox, Label, Slider, TabBar, TextInput } from '../../platform';
import { GConfig } from '../../sdk/GConfig';
import { addScrollViewClick } from '../../ui/helper/taps';

const LABEL_SIZE = 20;
const WHITE = '#ffffff';
const TAB = { height: 50, space: 5 };
const CHECKBOX_SIZE = 26;
const SLIDER_THICKNESS = 20;

/** The handler runs at each click until the button is destroyed. Tests find the button by its caption. */
export function create_btn(label: string, owner: object, click: Done, width = 100, height = 50): Button {
  const look = { name: label, skin: GConfig.img_single_color, label, labelSize: LABEL_SIZE, width, height };
  const button = Object.assign(new Button(), look);
  button.on('click', owner, () => click.call(owner));
  return button;
}

/** With a width, the label breaks its text into lines. */
export function create_label(x: number, y: number, width?: number, fontSize = LABEL_SIZE, color = WHITE): Label {
  const label = Object.assign(new Label(), { x, y, fontSize, color });
  return width ? Object.assign(label, { width, wordWrap: true }) : label;
}

/** @public For a panel with words to tap. */
export function create_click_label(
  text: string,
  x: number,
  y: number,
  owner: object,
  click: Done,
  width?: number,
  fontSize?: number,
): Label {
  const label = Object.assign(create_label(x, y, width, fontSize), { text });
  addScrollViewClick(label, () => click.call(owner));
  return label;
}

/** Sends `input` on each edit. */
export function create_input(text: string, x: number, y: number, width = 80): TextInput {
  const look = { skin: GConfig.img_single_color, fontSize: 30, align: 'center' } as const;
  return Object.assign(new TextInput(), { ...look, text, x, y, width, height: 50 });
}

/** At first no tab is chosen. The handler gets the index of the tab that the developer chooses. */
export function create_tab(
  tabWidth: number,
  owner: object,
  choose: (index: number) => void,
  labels: readonly string[],
  vertical = false,
): TabBar {
  const { height, space } = TAB;
  const size = vertical
    ? { width: tabWidth, height: (height + space) * labels.length - space }
    : { width: (tabWidth + space) * labels.length - space, height };
  const look = { skin: GConfig.img_single_color, labelSize: LABEL_SIZE, space, vertical };
  const tab = Object.assign(new TabBar(), { ...look, ...size, labels });
  tab.on('change', owner, () => choose.call(owner, tab.selectedIndex));
  return tab;
}

/** `onChange` runs when the developer changes the value, not when code sets it. */
export function create_slider(
  isHorizontal: boolean,
  min: number,
  max: number,
  tick: number,
  length: number,
  onChange: (value: number) => void,
  thickness = SLIDER_THICKNESS,
): Slider {
  const size = isHorizontal ? { width: length, height: thickness } : { width: thickness, height: length };
  const look = { skin: 'res/debug/hslider.png', sizeGrid: '6,6,6,6', vertical: !isHorizontal };
  const slider = Object.assign(new Slider(), { ...look, ...size, min, max, tick, value: 0 });
  slider.on('change', slider, () => onChange(slider.value));
  return slider;
}

export function create_checkbox(onChange: (isOn: boolean) => void, label = ''): CheckBox {
  const look = { skin: 'res/debug/checkbox.png', width: CHECKBOX_SIZE, height: CHECKBOX_SIZE };
  const box = Object.assign(new CheckBox(), { ...look, label, labelSize: LABEL_SIZE, labelColor: WHITE });
  box.on('change', box, () => onChange(box.selected));
  return box;
}

const debug_ui = { create_input, create_btn };
registry.debug_ui = debug_ui;
declare module '../../core/registry' {
  interface Registry {
    /** Only exists in builds for developers. */
    debug_ui: typeof debug_ui;
  }
}
