/*
 * Shows one action as rows of conditions with command lines below, and writes the developer's
 * changes straight into that action. The caller hands over the action and the shared edit through
 * setData. Changes then end in a refresh, which redraws rows and commands, measures the item again
 * and sends MSG_EDITOR_EVENT_CONDITION_CHANGED; typed numbers send just the message. A table
 * describes the rows, so one set of handlers, bound once, serves all the condition types in it and
 * looks up the current action when it fires.
 */
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { safeParseInt } from '../../core/tools/texts';
import { HouseEventConditionType as TYPE } from '../../features/rolehouse/constants';
import type { HouseAction, HouseCommand, HouseCondition, NameTable } from '../../features/rolehouse/events/eventFile';
import { mgrAlert } from '../../hub/mgrAlert';
import { Label } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { type FieldsOf, withNodes } from '../../ui/base/withNodes';
import { UIHVLayout } from '../../ui/components/UIHVLayout';
import { DebugInput } from '../kit/DebugInput';
import { DebugList } from '../kit/DebugList';
import { DebugSelect } from '../kit/DebugSelect';
import { EditorScrollText } from '../kit/EditorScrollText';
import { type CommandEntry, commandCatalogue } from './commandCatalogue';
import { COMPARE_SIGNS, compareText, displayName, partName, SWITCH_STATES, switchCondition } from './conditions';
import { EditorRoleHouseCmdInput } from './EditorRoleHouseCmdInput';
import { type HouseEdit, moved, without } from './HouseEdit';

const NODES = {
  cc_toggleSwitch: 'UIToggle',
  cc_buttonSwitchState: 'UIButton',
  cc_buttonSwitchList: 'UIButton',
  cc_toggleSwitch2: 'UIToggle',
  cc_buttonSwitchState2: 'UIButton',
  cc_buttonSwitchList2: 'UIButton',
  cc_toggleVar: 'UIToggle',
  cc_buttonVarName: 'UIButton',
  cc_buttonCompare: 'UIButton',
  cc_inputVarValue: 'TextInput',
  cc_toggleLocalVar: 'UIToggle',
  cc_buttonLocalVarName: 'UIButton',
  cc_buttonLocalCompare: 'UIButton',
  cc_inputLocalVarValue: 'TextInput',
  cc_togglePartId: 'UIToggle',
  cc_buttonPartId: 'UIButton',
  cc_toggleNodeName: 'UIToggle',
  cc_buttonNodeName: 'UIButton',
  cc_toggleChildNum: 'UIToggle',
  cc_inputChildNum: 'TextInput',
  cc_toggleRunSingle: 'UIToggle',
  cc_buttonAdd: 'UIButton',
} as const;

/** The fields that hold the controls of this kind. */
type Control<Kind extends string> = keyof {
  /**
   * Remapping a key to never drops it, so Control<'UIButton'> accepts 'buttonAdd', while the name
   * of a toggle in its place fails to compile.
   */
  [Field in keyof FieldsOf<typeof NODES> as (typeof NODES)[`cc_${Field}`] extends Kind ? Field : never]: true;
};
/** The controls of a condition. */
interface Row {
  /**
   * Links the row to its condition: both carry the same type.
   */
  readonly type: number;
  readonly toggle: Control<'UIToggle'>;
  /**
   * Shows the condition's key as a readable name, and opens the list to pick another.
   */
  readonly name?: Control<'UIButton'>;
  /**
   * Shows a value that is used as off or on, where the value field below holds a typed number.
   */
  readonly state?: Control<'UIButton'>;
  readonly compare?: Control<'UIButton'>;
  readonly value?: Control<'TextInput'>;
}
/**
 * A type without some part of a condition leaves that control out: RunSingle has only its toggle,
 * and ChildNum has a number but no name to choose.
 */
const ROWS: readonly Row[] = [
  { type: TYPE.Switch1, toggle: 'toggleSwitch', state: 'buttonSwitchState', name: 'buttonSwitchList' },
  { type: TYPE.Switch2, toggle: 'toggleSwitch2', state: 'buttonSwitchState2', name: 'buttonSwitchList2' },
  { type: TYPE.Var, toggle: 'toggleVar', name: 'buttonVarName', compare: 'buttonCompare', value: 'inputVarValue' },
  {
    type: TYPE.LocalVar,
    toggle: 'toggleLocalVar',
    name: 'buttonLocalVarName',
    compare: 'buttonLocalCompare',
    value: 'inputLocalVarValue',
  },
  { type: TYPE.PartId, toggle: 'togglePartId', name: 'buttonPartId' },
  { type: TYPE.NodeName, toggle: 'toggleNodeName', name: 'buttonNodeName' },
  { type: TYPE.ChildNum, toggle: 'toggleChildNum', value: 'inputChildNum' },
  { type: TYPE.RunSingle, toggle: 'toggleRunSingle' },
];

/** The heights of a condition: alone, and with its controls below it. */
const LINE = 36;
/**
 * The margin both narrows a command line and pads the bottom of the whole item.
 */
const COMMAND = { height: 46, fontSize: 15, margin: 4 };
/** A name is as wide as its text plus these edges, but leaves room for what is beside it. */
const NAME = { edges: 7 + 8, most: 128, mostAlone: 220 };
const COLUMNS = 4;
/** Commands that are only for files written by hand have no entry. */
const ENTRIES: Partial<Record<HouseCommand['name'], CommandEntry>> = commandCatalogue;
const MENU = ['上移', '下移', '删除'] as const;

/** Lets a developer move or delete an entry of a list. */
export function openEntryMenu<Item>(list: readonly Item[], index: number, changed: (list: readonly Item[]) => void) {
  // The choice is compared by its text, so the order of MENU is free. A new entry needs its own
  // branch, because whatever is neither delete nor up moves the entry down.
  DebugSelect.openSelect(MENU, (choice) => {
    if (MENU[choice] === '删除') changed(without(list, index));
    else changed(moved(list, index, MENU[choice] === '上移' ? -1 : 1));
  });
}

/** Shows one action of the edited house, and changes it. */
export class EditorHouseActionItem extends withNodes(ViewBase<void>, NODES) {
  private index = 0;
  private action: HouseAction = {};
  /**
   * Set by setData, which has to run before a control is used.
   */
  private edit!: HouseEdit;
  /**
   * The lines now on screen, kept so that the next refresh can dispose of them.
   */
  private commands: EditorScrollText[] = [];

  constructor() {
    super();
    this.create();
  }

  /**
   * Runs the binding once per row. The handlers capture only the row's type, never a condition,
   * because setData swaps the action under them.
   */
  override onCreateComplete() {
    for (const row of ROWS) {
      const { type } = row;
      this[row.toggle].node.on('ui_toggle', this, (isOn) => {
        switchCondition(this.action, type, isOn, this.edit);
        this.refresh();
      });
      const onClick = (control: Control<'UIButton'> | undefined, click: (condition: HouseCondition) => void) => {
        // The assertion counts on a click coming only while the condition exists; showCondition
        // hides the row's 'controls' node otherwise.
        if (control) this[control].node.on('uibutton_click', this, () => click(this.condition(type)!));
      };
      onClick(row.state, (condition) => this.choose(SWITCH_STATES, condition, 'value'));
      onClick(row.compare, (condition) => this.choose(COMPARE_SIGNS, condition, 'compare'));
      onClick(row.name, (condition) => this.chooseKey(condition));
      if (row.value) this.listenTo(row.value, type);
    }
  }
  /**
   * The first condition of a type is the one its row shows and edits. Undefined means that the row
   * is off.
   */
  private condition(type: number) {
    return this.action.condition?.find((condition) => condition.type === type);
  }
  private listenTo(control: Control<'TextInput'>, type: number) {
    const input = this[control];
    // The parsed number goes back into the field, so both always agree. Typing skips refresh,
    // which would rebuild every command line at each keystroke, and sends only the message that
    // makes the list of actions redraw its texts.
    input.on('input', this, () => {
      const value = safeParseInt(input.text, 0);
      input.text = `${value}`;
      Object.assign(this.condition(type)!, { value });
      _G.sendMsg('MSG_EDITOR_EVENT_CONDITION_CHANGED');
    });
  }

  /**
   * Keeps the action itself, not a copy: what is changed here is changed in the edit's data at
   * once.
   */
  setData(index: number, action: HouseAction, edit: HouseEdit) {
    this.index = index;
    this.action = action;
    this.edit = edit;
    this.refresh();
  }

  private refresh() {
    // A condition of a type without a row can't be displayed, so it is logged instead. It stays in
    // the action.
    for (const { type, key } of this.action.condition ?? []) {
      if (key && !ROWS.some((row) => row.type === type)) Logger.error('EditorHouseActionItem 未知条件类型:', type);
    }
    for (const row of ROWS) this.showCondition(row, this.condition(row.type));
    this.showCommands();
    // Measuring comes last, since the rows have set their heights and the command lines exist only
    // now.
    const layout = this.node.getComponent(UIHVLayout)!;
    layout.updateLayout(0, true);
    this.node.height = layout.totalLen + COMMAND.margin;
    _G.sendMsg('MSG_EDITOR_EVENT_CONDITION_CHANGED', this.index);
  }

  private showCondition({ toggle, name, state, compare, value }: Row, condition: HouseCondition | undefined) {
    // A condition without a key, or with an empty one, is shown as off.
    const isOn = !!condition?.key;
    this[toggle].checkState = isOn;
    const line = this[toggle].node.parent!;
    const controls = line.getChildByName('controls');
    controls?.setVisible(isOn);
    // A row is 36 high, or 72 when its controls show. One without a 'controls' node stays at 36
    // even when it is on.
    line.height = isOn && controls ? 2 * LINE : LINE;
    if (!isOn) return;
    if (state) this.captionOf(state).text = SWITCH_STATES[condition.value ? 1 : 0];
    if (compare) this.captionOf(compare).text = compareText(condition.compare);
    if (value) this[value].text = `${condition.value ?? 0}`;
    if (name) this.showName(name, this.keyText(condition), value || state ? NAME.most : NAME.mostAlone);
  }
  private captionOf(button: Control<'UIButton'>) {
    return this[button].node.getChildByName('label', Label)!;
  }
  private showName(button: Control<'UIButton'>, text: string, most: number) {
    const caption = this.captionOf(button);
    // Of 128 the edges take 15, which leaves 113 for the text. The caption gets its limit and text
    // before its width is read for the button.
    Object.assign(caption, { maxWidth: most - NAME.edges, text });
    this[button].node.width = caption.width + NAME.edges;
  }
  /**
   * Parts and variables are stored by key and need a lookup for their name, while a node name is
   * already its own text.
   */
  private keyText({ type, key }: HouseCondition) {
    if (type === TYPE.PartId) return partName(this.edit, key!);
    return type === TYPE.NodeName ? key! : displayName(this.tableOf(type), key!);
  }
  /**
   * Both switch types share one table, reached as the fallback after Var and LocalVar.
   */
  private tableOf(type: number): NameTable {
    if (type === TYPE.Var) return this.edit.globalVars;
    return type === TYPE.LocalVar ? this.edit.localVars : this.edit.switchs;
  }

  // What a condition checks.

  private choose(texts: readonly string[], condition: HouseCondition, field: 'value' | 'compare') {
    DebugSelect.openSelect(texts, (choice) => {
      // The position in the list is stored as it is, so reordering SWITCH_STATES or COMPARE_SIGNS
      // would change the meaning of saved files.
      condition[field] = choice;
      this.refresh();
    });
  }
  private chooseKey(condition: HouseCondition) {
    const take = (key: string) => {
      condition.key = key;
      this.refresh();
    };
    if (condition.type === TYPE.PartId) this.choosePart(take);
    else if (condition.type === TYPE.NodeName) this.chooseNode(take);
    else this.chooseVariable(this.tableOf(condition.type), take);
  }
  private choosePart(take: (key: string) => void) {
    const { parts } = this.edit;
    DebugList.openSelect(parts, (choice) => take(parts[choice]!.id), COLUMNS);
  }
  private chooseNode(take: (key: string) => void) {
    const { nodeNames } = this.edit;
    const names = Object.keys(nodeNames).sort();
    const choose = (choice: number) => {
      const name = names[choice]!;
      take(name);
      // The name is already taken when the warning appears: a node name that occurs several times
      // is allowed, only pointed out.
      const count = nodeNames[name]!;
      if (count > 1) mgrAlert.alertDialog(`地图内有${count}个叫做[${name}]的节点，务必确认没有问题。`);
    };
    // The last argument lets a developer type a name instead. It goes straight to take, so it is
    // neither looked up in the scene nor counted.
    DebugList.openSelect(names, choose, COLUMNS, () => DebugInput.openInput('输入部件名字', take));
  }
  private chooseVariable(table: NameTable, take: (key: string) => void) {
    const keys = Object.keys(table).sort();
    const rename = (choice?: number) => {
      const key = keys[choice!]!;
      DebugInput.openInput(`重命名变量:[${key}]`, (name) => {
        // Conditions store the key, not the name, so two variables may end up with the same name.
        // The developer is only told about it.
        const other = keys.find((each) => each !== key && table[each] === name);
        // Changes the shared table in place, so other conditions with this key show the new name
        // too.
        table[key] = name;
        if (other) mgrAlert.alertDialog(`与变量[${other}]重名!`);
        this.refresh();
      });
    };
    const names = keys.map((key) => displayName(table, key));
    DebugList.openList(names, (choice) => take(keys[choice]!), COLUMNS, rename);
  }

  // Commands.

  private get cmd(): readonly HouseCommand[] {
    return this.action.cmd ?? [];
  }
  private set cmd(commands: readonly HouseCommand[]) {
    // Assigning a new array is what redraws the item. Pushing into the old one would leave the
    // screen as it was.
    this.action.cmd = commands;
    this.refresh();
  }
  private showCommands() {
    // Lines are rebuilt at each refresh, which keeps the index captured by their handlers in step
    // with the list.
    for (const line of this.commands) line.dispose();
    this.commands = this.cmd.map((command, index) => {
      const line = new EditorScrollText({
        onClick: () => this.editCommand(index),
        onRightClick: () =>
          openEntryMenu(this.cmd, index, (commands) => {
            this.cmd = commands;
          }),
      });
      line.setParent(this.node);
      line.setSize(this.node.width - COMMAND.margin, COMMAND.height);
      line.setFontSize(COMMAND.fontSize);
      const entry = ENTRIES[command.name];
      // The parameters 'a' and 5 become "[a]  [5]"; a command without parameters shows 无.
      const params = command.params.map((param) => `[${param}]`).join('  ') || '无';
      line.setData(index, `${entry?.name ?? command.name}\n    ${params}`);
      if (entry?.color) line.setFontColor(entry.color);
      return line;
    });
    // The new lines were just appended, so the button is added again to come after them.
    this.buttonAdd.node.parent!.addChild(this.buttonAdd.node);
  }
  private editCommand(index: number) {
    const command = this.cmd[index]!;
    const entry = ENTRIES[command.name];
    // The form is built from the entry, so a command without one can't be edited here, though the
    // right-click menu still moves or deletes it.
    if (!entry) return;
    EditorRoleHouseCmdInput.openCmdInput(entry, command.params, (params) => {
      this.cmd = this.cmd.with(index, { ...command, params });
    });
  }
  on_click_buttonAdd() {
    const entries = Object.entries(commandCatalogue) as [HouseCommand['name'], CommandEntry][];
    const add = (choice: number) => {
      const [name, entry] = entries[choice]!;
      const starts = entry.params.map(({ start }) => start);
      EditorRoleHouseCmdInput.openCmdInput(entry, starts, (params) => {
        // The command joins the action only when the form hands back its parameters, which begin
        // with the start values of the entry.
        this.cmd = [...this.cmd, { name, params }];
      });
    };
    DebugList.openSelect(
      entries.map(([, entry]) => entry),
      add,
      2,
    );
  }
}
