/** Parts of single houses that are controlled by code instead of other scripts. */
import { Logger } from '../../../core/Logger';
import type { HousePartBase } from '../scene/HousePartBase';
import { COMMANDS } from './commands';
import { HouseCmd } from './HouseCmd';

type Code = (queue: HouseCmd) => void;

/** A seesaw tips towards the side where someone sits. With two it rocks, and when empty it is level. */
const seesaw: Code = (queue) => {
  const { part } = queue;
  const isTaken = (seat: string) =>
    part.containerList.some(({ name, children }) => name === seat && children.length > 0) ? 1 : 0;
  const left = isTaken('guadian1');
  const right = isTaken('guadian2');
  part.userVar = { ...part.userVar, left, right };
  COMMANDS.stopTween(queue, []);
  if (left !== right) COMMANDS.rotateTo(queue, [left ? '-15' : '15', '1']);
  else if (left) COMMANDS.rotatePingPong(queue, ['10', '-10', '2']);
  else COMMANDS.rotateTo(queue, ['0', '0.5']);
};

/** What runs when a container of the part has changed, and when the house opens, by house and part. */
const CODE: Readonly<Record<string, Readonly<Record<string, Code>>>> = { House_TTB: { seesaw } };

/** Runs the part's code. Returns false if the part has none. */
export function runHouseCode(part: HousePartBase) {
  const code = CODE[part.house.houseId]?.[part.partId];
  if (!code) return false;
  Logger.log('脚本交互事件:', part.partId);
  const queue = new HouseCmd(part);
  code(queue);
  queue.start();
  return true;
}
