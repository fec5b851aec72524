/*
 * Runs the panel in which a developer picks a house, a part, an event and an action, and saves the
 * result. The selection, the lists and the clipboard live in one HouseEdit that the action item
 * shares, and refresh redraws both lists and the item from it. The order matters: a house's event
 * file loads before the house is selected, and its table and scene are read when a part is to be
 * picked. Changes made inside the action item come back as a message that updates only the texts
 * of the actions.
 */
import { _G } from '../../core/_G';
import { KEY } from '../../core/KEY';
import { Logger } from '../../core/Logger';
import type { ResLoader } from '../../core/load/ResLoader';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { db } from '../../data/tables/db';
import { getHouseEventData, type NameTable } from '../../features/rolehouse/events/eventFile';
import { HOUSE_DATA_FILE, loadFromExportData, tryLoadExportData } from '../../features/rolehouse/scene/exportedScenes';
import type { NodeRecord } from '../../features/rolehouse/scene/NodeRecord';
import { loadEventFile } from '../../features/rolehouse/scene/preloadHouse';
import { mgrAlert } from '../../hub/mgrAlert';
import type { KeyInput } from '../../platform';
import type { HousePartRow } from '../../tables/house-scenes';
import type { HouseScene } from '../../tables/types';
import { PanelBase } from '../../ui/base/PanelBase';
import { listOf, withNodes } from '../../ui/base/withNodes';
import type { ReuseScrollList } from '../../ui/components/ReuseScrollList';
import { DebugList } from '../kit/DebugList';
import { type Answers, EditorScrollText } from '../kit/EditorScrollText';
import { actionText, displayName } from './conditions';
import { EditorHouseActionItem, openEntryMenu } from './EditorHouseActionItem';
import { HouseEdit } from './HouseEdit';
import { saveHouseEventData } from './saveEvents';

const NODES = {
  cc_buttonSelectHouseId: 'UIButton',
  cc_labelSelectHouseId: 'Label',
  cc_buttonSelectPartId: 'UIButton',
  cc_labelSelectPartId: 'Label',
  cc_buttonAddCondition: 'UIButton',
  cc_buttonCheck: 'UIButton',
  cc_buttonSave: 'UIButton',
  cc_toggleAutoSave: 'UIToggle',
  cc_buttonGlobalVar: 'UIButton',
  cc_buttonGlobalSwitch: 'UIButton',
  cc_buttonLocalVar: 'UIButton',
  cc_scrollEvent: listOf<EditorScrollText>(),
  cc_scrollCondition: listOf<EditorScrollText>(),
  cc_scrollAction: 'ScrollView',
} as const;

/** How much of the canvas the lists leave free above and below. */
const AROUND_LISTS = 120;
/**
 * The space left free to the right of the action area.
 */
const RIGHT_EDGE = 6;
const COLUMNS = 4;
const SAVE_PAUSE = 10;
/** Most houses have no event file: their parts follow a table, until a developer saves the first events. */
const FIRST_EVENTS = '没有事件文件，部件按触发表工作。\n保存后触发表失效，只有这里的事件有效!';
const COLOR = { filled: '#00ee88', empty: '#ffffff' };
/** The font size of an action's text depends on its number of lines, that of a moment's name on its length. */
function actionSize(lines: number) {
  // Up to 4 lines get size 16, 5 or 6 lines get 13, and longer texts 11.
  if (lines > 6) return 11;
  return lines > 4 ? 13 : 16;
}
/**
 * The length includes the count that showEvent appends: a name of 11 characters with "(3)" has 14
 * and drops to size 12.
 */
const nameSize = (length: number) => (length > 13 ? 12 : 16);

/** For developers: edits what the parts of a house do, and saves it as the house's event file. */
export class EditorRoleHouse extends withNodes(PanelBase<void>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;
  override bResetRootNode = false;

  /**
   * Stays the same object for the panel's whole life, so the action item and the list callbacks
   * can hold on to it.
   */
  private readonly edit = new HouseEdit();
  private actionItem!: EditorHouseActionItem;

  override addPreloadRes(loader: ResLoader) {
    // The list of houses is read from this file directly in a click handler, so the file has to be
    // there before the panel opens.
    loader.addBuffer(HOUSE_DATA_FILE);
    loader.add(['res/prefab/EditorScrollText.json', 'res/prefab/EditorHouseActionItem.json']);
  }

  override buildUi() {
    this.setSize(_G.canvasWidth, _G.canvasHeight);
    const { scrollEvent, scrollCondition, scrollAction } = this;
    for (const area of [scrollEvent, scrollCondition, scrollAction]) area.height = _G.canvasHeight - AROUND_LISTS;
    // On a canvas 1280 wide with the area at x 500, this gives 774.
    scrollAction.width = _G.canvasWidth - scrollAction.node.x - RIGHT_EDGE;

    // The list asks for a line once and then fills it through onItemChange, perhaps for another
    // entry later. The handlers therefore take the index as an argument instead of capturing one.
    scrollEvent.onItemCreate = () => lineFor(scrollEvent, { onClick: (index) => this.selectEvent(index) });
    scrollEvent.onItemChange = (line, index) => this.showEvent(line, index);
    scrollCondition.onItemCreate = () =>
      lineFor(scrollCondition, {
        onClick: (index) => this.selectAction(index),
        onRightClick: (index) => this.openActionMenu(index),
      });
    scrollCondition.onItemChange = (line, index) => this.showAction(line, index);

    this.actionItem = this.own(new EditorHouseActionItem());
    this.actionItem.setParent(scrollAction.node);
    // Stays hidden until refresh finds a chosen action.
    this.actionItem.hide();
    this.actionItem.callIfLoaded(() => {
      scrollAction.content = this.actionItem.node;
    });

    this.toggleAutoSave.node.on('ui_toggle', this, (isOn) => {
      // The method itself is passed both times, because unschedule must get the same function to
      // find the timer. Separate arrow functions would not match.
      if (isOn) this.schedule(SAVE_PAUSE, this.autoSave);
      else this.unschedule(this.autoSave);
    });
    this.registerMsg({
      SYS_KEY_DOWN: (key) => this.onKeyDown(key),
      // This must not call refresh: refresh calls setData on the action item, which sends this
      // same message again, and the two would never stop.
      MSG_EDITOR_EVENT_CONDITION_CHANGED: () => this.scrollCondition.updateItems(),
    });
  }

  // The lists.

  private openActionMenu(index: number) {
    openEntryMenu(this.edit.actions, index, (actions) => {
      this.edit.actions = actions;
      // Moving or deleting shifts the indexes, so the selection is dropped rather than left
      // pointing at a different action.
      this.edit.action = null;
      this.refresh();
    });
  }
  private showEvent(line: EditorScrollText, index: number) {
    const { id, name } = this.edit.events[index]!;
    const { length } = this.edit.actionsOf(id);
    // An event with two actions reads as its name followed by "(2)"; one without actions shows the
    // bare name in the empty colour.
    const text = length ? `${name}(${length})` : name;
    line.setData(index, text);
    line.setFontSize(nameSize(text.length));
    line.setFontColor(length ? COLOR.filled : COLOR.empty);
    line.setFocus(id === this.edit.event);
  }
  private showAction(line: EditorScrollText, index: number) {
    const text = actionText(this.edit.actions[index]!, this.edit);
    line.setData(index, text);
    // The size depends on the finished text, so the lines are counted after actionText has put it
    // together.
    line.setFontSize(actionSize(text.split('\n').length));
    line.setFocus(index === this.edit.action);
  }
  private refresh() {
    const { partId, events, actions, action } = this.edit;
    // Events belong to a part, so the list stays empty until one is chosen.
    this.scrollEvent.updateList(partId === null ? 0 : events.length);
    this.scrollCondition.updateList(actions.length);
    // Index 0 is a valid choice, hence the comparison with null. An index past the end finds
    // nothing and hides the item as well.
    const chosen = action === null ? undefined : actions[action];
    if (chosen) {
      this.actionItem.show();
      this.actionItem.setData(action!, chosen, this.edit);
      // setData has just changed the item's height, so the scroll range is worked out after it.
      this.scrollAction.calculateBoundary();
    } else this.actionItem.hide();
  }

  private selectEvent(index: number) {
    this.edit.selectEvent(this.edit.events[index]!.id);
    this.refresh();
  }
  private selectAction(index: number) {
    this.edit.action = index;
    this.refresh();
  }

  // The house and its parts.

  on_click_buttonSelectHouseId() {
    // Without export data the list is simply empty.
    const houses = Object.keys(tryLoadExportData() ?? {}).sort();
    DebugList.openSelect(houses, (choice) => this.selectHouse(houses[choice] as HouseScene), COLUMNS);
  }
  private selectHouse(houseId: HouseScene) {
    loadEventFile(houseId, () => {
      // The file may arrive after the panel was closed, when its labels must no longer be touched.
      if (this.isDisposed) return;
      this.labelSelectHouseId.text = houseId;
      // The part chosen before belonged to the previous house.
      this.labelSelectPartId.text = '选择部件id';
      const events = getHouseEventData(houseId);
      if (!events) mgrAlert.alertDialog(FIRST_EVENTS);
      // A house without an event file is selected all the same, with nothing in place of its
      // events.
      this.edit.selectHouse(houseId, events);
      this.refresh();
    });
  }

  on_click_buttonSelectPartId() {
    const { edit } = this;
    if (!edit.houseId) return mgrAlert.alertText('先选择娃娃屋!');
    // The parts are filled in here, before the list below reads them, and are read again at each
    // click.
    this.readHouse(edit.houseId);
    const select = (choice: number) => {
      const { id, name } = edit.parts[choice]!;
      edit.selectPart(id);
      this.labelSelectPartId.text = name;
      this.refresh();
    };
    DebugList.openSelect(edit.parts, select, COLUMNS);
  }
  private readHouse(houseId: string) {
    // Each house has a table of its own, found by a name that is built from the house id.
    const rows = db.getDb(`${houseId}_event_trigger_db`) as Readonly<Record<string, HousePartRow>> | undefined;
    if (!rows) return mgrAlert.alertText(`先配置数据表:${houseId}`);
    const ids = Object.keys(rows).sort();
    // A part without a name in the table is listed under its id.
    this.edit.parts = ids.map((id) => ({ id, name: rows[id]!.name ?? id }));
    const scene = loadFromExportData(houseId);
    if (scene) this.edit.nodeNames = countNames(scene);
    else mgrAlert.alertText(`先导出unity中的娃娃屋数据:${houseId}`);
  }

  // Buttons.

  on_click_buttonAddCondition() {
    const { edit } = this;
    // The checks follow the order of selection, so the message names the first step still open.
    if (!edit.houseId) return mgrAlert.alertText('先选择一个地图.');
    if (!edit.partId) return mgrAlert.alertText('先选择一个部件');
    if (!edit.event) return mgrAlert.alertText('先选择一个事件');
    // The new action starts without conditions or commands. It goes to the end and isn't selected,
    // so the indexes of the others hold.
    edit.actions = [...edit.actions, { cmd: [] }];
    this.refresh();
  }
  on_click_buttonGlobalVar() {
    this.showNames(this.edit.globalVars);
  }
  on_click_buttonGlobalSwitch() {
    this.showNames(this.edit.switchs);
  }
  on_click_buttonLocalVar() {
    this.showNames(this.edit.localVars);
  }
  private showNames(table: NameTable) {
    if (!this.edit.partId) return;
    const names = Object.keys(table)
      .sort()
      .map((key) => displayName(table, key));
    // The list is only for reading: picking a name does nothing.
    DebugList.openSelect(names, () => {}, COLUMNS);
  }
  on_click_buttonCheck() {
    Logger.log('验证数据');
  }
  on_click_buttonSave() {
    this.save();
  }
  private save() {
    saveHouseEventData(this.edit.houseId, this.edit.data);
  }
  /** A house that was only looked at gets no event file, because its parts would no longer follow their table. */
  private autoSave() {
    if (this.edit.hasActions) this.save();
  }

  // Keys.

  private onKeyDown({ keyCode, ctrlKey }: KeyInput) {
    // Keys without Ctrl are ignored, so typing "1" or "v" into a field sets off nothing here.
    if (!ctrlKey) return;
    if (keyCode === KEY.one) this.save();
    else if (keyCode === KEY.two) this.hide();
    else if (keyCode === KEY.three) this.show();
    else if (keyCode === KEY.C) this.copy();
    else if (keyCode === KEY.V) this.paste();
  }
  private copy() {
    const { edit } = this;
    // What gets copied depends on the selection, so the kind that comes back decides the message.
    // No kind means that nothing was copied.
    const kind = edit.copy()?.kind;
    // The index counts from 0 but the message from 1: the first action is reported as 1.
    if (kind === 'action') mgrAlert.alertText(`复制第[${edit.action! + 1}]个条件`);
    else if (kind === 'actions') mgrAlert.alertText(`复制事件:[${edit.event}]`);
    else if (kind === 'part') mgrAlert.alertText('复制所有事件');
    else mgrAlert.alertText('先选择需要粘贴的内容');
  }
  private paste() {
    const { clipboard, partId, event } = this.edit;
    if (!clipboard) return mgrAlert.alertText('没有粘贴内容，先复制内容!');
    // A copied part needs only a chosen part as its target. The other two kinds, one action or all
    // the actions of an event, need a chosen event.
    if (clipboard === 'part') {
      if (!partId) return mgrAlert.alertText('先选择需要粘贴的部件!');
      return this.askToPaste(`是否粘贴【所有】事件到:[${partId}]`, `粘贴【所有】事件到[${partId}]成功!`);
    }
    if (!event) return mgrAlert.alertText('先选择需要粘贴的事件!');
    const question = clipboard === 'action' ? '是否粘贴事件到' : '是否粘贴【所有】条件到';
    this.askToPaste(`${question}:[${event}]`, `粘贴事件到[${event}]成功!`);
  }
  private askToPaste(question: string, success: string) {
    // Runs only on confirmation, so cancelling leaves the edit as it is. The refresh follows the
    // paste to show the new actions.
    const paste = () => {
      this.edit.paste();
      this.refresh();
      mgrAlert.alertText(success);
    };
    mgrAlert.alertDialog({ desc: question, title: '警告', confirm: paste, cancel: () => {} });
  }
}

/** Creates a line of a list. */
function lineFor({ itemWidth, itemHeight }: ReuseScrollList<EditorScrollText>, answers: Answers) {
  const line = new EditorScrollText(answers);
  // Two less than the list's cell each way leaves a thin gap between neighbouring lines.
  line.setSize(itemWidth - 2, itemHeight - 2);
  return line;
}

/** How often each node name occurs in a scene. */
function countNames(scene: NodeRecord) {
  const counts: Record<string, number> = {};
  // Walks the tree from the root down, counting a node before its children. chooseNode later warns
  // about names with a count above 1.
  const count = ({ name, child }: NodeRecord) => {
    counts[name] = (counts[name] ?? 0) + 1;
    // Testing for exactly 2 logs a name once: three nodes called "door" give one warning and the
    // count 3.
    if (counts[name] === 2) Logger.warn('节点重名:', name);
    child.forEach(count);
  };
  count(scene);
  return counts;
}
