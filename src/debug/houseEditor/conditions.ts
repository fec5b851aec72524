/** How conditions are switched on and off, and how they are shown as text. */
import { Logger } from '../../core/Logger';
import {
  HouseConditionCompareType as COMPARE,
  HouseEventConditionType as TYPE,
} from '../../features/rolehouse/constants';
import type { HouseAction, HouseCondition, NameTable } from '../../features/rolehouse/events/eventFile';
import { mgrAlert } from '../../hub/mgrAlert';
import type { HouseEdit } from './HouseEdit';

/** The signs of `HouseConditionCompareType`, by number. */
export const COMPARE_SIGNS = ['=', '>', '<', '!='] as const;
export const SWITCH_STATES = ['关', '开'] as const;

export function compareText(compare: number | undefined): string {
  const sign = compare === undefined ? undefined : COMPARE_SIGNS[compare];
  if (!sign) Logger.error('EditorHouseActionItem 未知比较类型:', compare);
  return sign ?? '?';
}

/** What a condition checks when it is switched on. */
function startOf(type: number, edit: HouseEdit): Omit<HouseCondition, 'type'> {
  switch (type) {
    case TYPE.Var:
    case TYPE.LocalVar:
      return { key: '01', value: 0, compare: COMPARE.Bigger };
    case TYPE.PartId:
      return { key: edit.parts[0]?.id ?? null };
    case TYPE.NodeName:
      return { key: Object.keys(edit.nodeNames)[0] ?? null };
    case TYPE.RunSingle:
      return { key: '1' };
    case TYPE.ChildNum:
      return { key: '1', value: 1 };
    default:
      return { key: '01', value: 1 };
  }
}

/** An action has at most one condition of each type. A condition that is switched off stays, without its key. */
export function switchCondition(action: HouseAction, type: number, isOn: boolean, edit: HouseEdit) {
  const known = action.condition?.find((condition) => condition.type === type);
  if (!isOn) {
    if (known) known.key = null;
    return;
  }
  const start = startOf(type, edit);
  if (!known) action.condition = [...(action.condition ?? []), { type, ...start }];
  else if (type === TYPE.ChildNum) known.key = start.key;
  else Object.assign(known, start);
}

/** A dialog reports each missing name once. */
const reported = new Set<string>();
function report(text: string) {
  if (!reported.has(text)) mgrAlert.alertDialog(text);
  reported.add(text);
}

export function displayName(table: NameTable, key: string): string {
  const name = table[key];
  if (name === undefined) report(`变量不存在[${key}]`);
  if (name === true) return key;
  return name ? `${name} [${key}]` : '';
}
export function partName(edit: HouseEdit, partId: string): string {
  const name = edit.nameOfPart(partId);
  if (name === undefined) report(`部件id已不存在:[${partId}]`);
  return name ?? partId;
}

/** The line that describes a condition in the list of actions. */
function conditionText({ type, key, value, compare }: HouseCondition, edit: HouseEdit): string {
  const id = key ?? '';
  switch (type) {
    case TYPE.Switch1:
    case TYPE.Switch2:
      return `开关${displayName(edit.switchs, id)}${value === 1 ? '开' : '关'}`;
    case TYPE.Var:
      return `全局变量${displayName(edit.globalVars, id)}${compareText(compare)}${value}`;
    case TYPE.LocalVar:
      return `局部变量${displayName(edit.localVars, id)}${compareText(compare)}${value}`;
    case TYPE.PartId:
      return `部件id:${partName(edit, id)}`;
    case TYPE.NodeName:
      return `节点名字:${id}`;
    case TYPE.ChildNum:
      return `子节点数:${value}`;
    case TYPE.RunSingle:
      return '结束前不重复执行';
    default:
      Logger.error('getActionText:未知条件类型');
      return '';
  }
}

/** Describes the conditions under which an action runs. They are stored in the order in which they are shown. */
export function actionText(action: HouseAction, edit: HouseEdit): string {
  action.condition = (action.condition ?? []).toSorted((one, other) => one.type - other.type);
  const lines = action.condition.filter(({ key }) => key).map((condition) => conditionText(condition, edit));
  return lines.join('\n') || '空';
}
