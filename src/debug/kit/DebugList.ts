/*
 * Shows entries as rows of text, narrows them by a filter and reports the chosen one by its index
 * in the list that the caller passed. `_allItems` keeps the full order, while `_curItems` holds
 * the rows on display. A tap sets `chosen`; in select mode it also confirms, otherwise the confirm
 * button does. Both ways out, `confirm` and `changeEntry`, call back through `closeWith`.
 */
import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Label, TextInput } from '../../platform';
import { DebugBase } from './DebugBase';
import { rowOf, TextList, type TextRow } from './TextList';
import { create_btn, create_input, create_label } from './widgets';

type Context = PanelContexts['DebugList'];
type Entry = Context['items'][number];

const ROW_HEIGHT = 40;

/** A list from which a developer chooses, with a box that filters it. */
export class DebugList extends DebugBase<Context> {
  private readonly _allItems = this.context.items.map(rowOf);
  private _curItems = this._allItems;
  /**
   * Survives a change of the filter, so the confirmed row may no longer be on display. `itemInfo`
   * still shows its name.
   */
  private chosen: TextRow | null = null;
  /**
   * This and the next two fields are set in `buildUi`, and stay unset when the list is empty.
   */
  private itemScroll!: TextList;
  private itemInfo!: Label;
  private inputBox!: TextInput;

  /** Opens a list in which the developer chooses an entry and then confirms. */
  static openList(
    items: readonly Entry[],
    onSelectCallback?: (index: number) => void,
    eachCount?: number,
    onChangeCallback?: (index?: number) => void,
  ) {
    mgrPanel.openPanel(DebugList, { items, onSelectCallback, eachCount, onChangeCallback });
  }
  /** Opens a list in which a tap chooses. */
  static openSelect(
    items: readonly Entry[],
    onSelectCallback?: (index: number) => void,
    eachCount?: number,
    onChangeCallback?: (index?: number) => void,
  ) {
    mgrPanel.openPanel(DebugList, { items, onSelectCallback, eachCount, onChangeCallback, bSelect: true });
  }

  override buildUi() {
    if (this._allItems.length === 0) {
      mgrAlert.alertText('列表数据为空!!!');
      this.close();
      return;
    }
    const { bSelect, onChangeCallback } = this.context;
    const bottom = _G.canvasHeight;
    this.addList();
    this.itemInfo = this.node.addChild(create_label(10, bottom - 92, 500, 20, '#ffff00'));
    this.inputBox = this.node.addChild(create_input('', 10, bottom - 54));
    this.inputBox.prompt = '筛选';
    this.inputBox.on('input', this, this.applyFilter);
    const addButton = (label: string, x: number, click: Done) =>
      this.node.addChild(create_btn(label, this, click)).pos(x, bottom - 54);
    if (!bSelect) addButton('确定', 100, () => this.confirm());
    // The second button adds an entry in select mode and changes the chosen one otherwise.
    if (onChangeCallback) addButton(bSelect ? '添加' : '修改', 210, () => this.changeEntry());
  }

  private addList() {
    const width = Math.floor(_G.canvasWidth - 20);
    // The list ends 100 above the bottom edge, which leaves room for the info line and the filter
    // box.
    const height = Math.floor(_G.canvasHeight - 200);
    const { eachCount } = this.context;
    const look = { x: 10, y: 100, width, height, rowHeight: ROW_HEIGHT, eachCount, fontSize: 20 };
    this.itemScroll = new TextList(this.node, look, (index) => this.choose(index));
    this.itemScroll.setRows(this._allItems);
  }
  private applyFilter() {
    const { text } = this.inputBox;
    // Upper and lower case differ, and an empty filter matches every row.
    this._curItems = this._allItems.filter(({ name }) => name.includes(text));
    // Has to go with the change of `_curItems`, because `choose` looks up the tapped row there.
    this.itemScroll.setRows(this._curItems);
  }

  private choose(row: number) {
    this.chosen = this._curItems[row]!;
    this.itemInfo.text = this.chosen.name;
    if (this.context.bSelect) this.confirm();
  }
  private confirm() {
    const { chosen } = this;
    // Turns the row back into the caller's index. With A, AB and B filtered by "B", a tap on row 1
    // chooses B and reports 2.
    if (chosen) this.closeWith(() => this.context.onSelectCallback?.(this._allItems.indexOf(chosen)));
  }
  private changeEntry() {
    const { chosen } = this;
    // Without a chosen row there is nothing to change, but select mode can still add: the callback
    // then gets `undefined`.
    if (!chosen && !this.context.bSelect) return;
    this.closeWith(() => this.context.onChangeCallback?.(chosen ? this._allItems.indexOf(chosen) : undefined));
  }
}

// Runs when the module is loaded. Other code can open the lists through the registry without
// importing this module, and must allow for the entry being absent.
registry.DebugList = DebugList;
declare module '../../core/registry' {
  interface Registry {
    /** Only exists in pages for developers. */
    DebugList?: Pick<typeof DebugList, 'openList' | 'openSelect'>;
  }
}
