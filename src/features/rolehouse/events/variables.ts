/** The numbers that the scripts of a house save, on its root and on its parts. */
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { safeParseInt } from '../../../core/tools/texts';
import type { HousePartBase } from '../scene/HousePartBase';

export const getLocalVar = ({ userVar }: HousePartBase, name: string) => userVar?.vars?.[name] ?? 0;
export function setLocalVar(part: HousePartBase, name: string, value: number) {
  part.userVar = { ...part.userVar, vars: { ...part.userVar?.vars, [name]: value } };
}

/** Calculates with whole numbers. The operator "r" draws one: "3_5" gives 3, 4 or 5. */
export function optValue(operator: string | undefined, value: number, operand: string | undefined): number {
  const number = safeParseInt(operand, 0);
  switch (operator) {
    case '=':
      return number;
    case '+':
      return value + number;
    case '-':
      return value - number;
    case '*':
      return value * number;
    case '/':
      if (number) return value / number;
      Logger.error('optValue: 除数不能为0');
      return value;
    case 'r': {
      const [low, high] = (operand ?? '').split('_');
      const lowest = safeParseInt(low, 0);
      return Mathf.random(lowest, safeParseInt(high, lowest));
    }
    default:
      Logger.error('非法计算类型:', operator);
      return value;
  }
}

/** Parts can react to a change with further changes. After this many, it must be an endless loop. */
const MOST_ANSWERS = 100;
let answers = 0;

/** Tells all parts at once that a variable has changed. */
export function tellVarChange(part: HousePartBase) {
  part.house.setDataDirty();
  const isFirst = answers === 0;
  answers += 1;
  if (answers > MOST_ANSWERS) {
    if (answers === MOST_ANSWERS + 1) Logger.error('变量事件循环触发:', part.name);
    return;
  }
  try {
    _G.sendMsg('HOUSE_TRIGGER_VAR_CHANGE_EVENT');
  } finally {
    if (isFirst) answers = 0;
  }
}
