import { type CheckBox, type Label, Sprite } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { addScrollViewClick } from '../../ui/helper/taps';
import { create_checkbox, create_label } from './widgets';

const LABEL_X = 32;

/** A row with a check box. @public For a list that is built in code. */
export class scroll_toggle_item extends ViewBase<void> {
  override resourceName = 'scroll_toggle_item';
  idx = 0;
  private readonly checkbox: CheckBox;
  private readonly label: Label;

  constructor(
    width: number,
    height: number,
    click: (index: number, row: scroll_toggle_item) => void,
    toggle: (index: number, isOn: boolean, row: scroll_toggle_item) => void,
  ) {
    super();
    const row = Object.assign(new Sprite(), { width, height });
    addScrollViewClick(row, () => click(this.idx, this));
    this.checkbox = row.addChild(create_checkbox((isOn) => toggle(this.idx, isOn, this)));
    // A tap on the box must not count as a tap on the row.
    this.checkbox.on('click', this, (input) => input?.stopPropagation());
    this.label = row.addChild(create_label(LABEL_X, 0, width - LABEL_X, 24));
    this.createFromNode(row);
  }

  setData(text: string, index: number, isOn: boolean) {
    this.label.text = text;
    this.idx = index;
    this.checkbox.selected = isOn;
  }
}
