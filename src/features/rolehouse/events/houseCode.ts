/** Parts of single houses that are controlled by code instead of other scripts. */
import { Logger } from '../../../core/Logger';
import type { Sprite } from '../../../platform';
import type { HousePartBase } from '../scene/HousePartBase';
import { COMMANDS } from './commands';
import { HouseCmd } from './HouseCmd';

type Code = (queue: HouseCmd, container: Sprite) => void;

const SEATS: Readonly<Record<string, string>> = { guadian1: 'left', guadian2: 'right' };

/** A seesaw tips towards the side where someone sits. With two it rocks, and when empty it is level. */
const seesaw: Code = (queue, container) => {
  const { part } = queue;
  const seat = SEATS[container.name];
  if (seat) part.userVar = { ...part.userVar, [seat]: container.children.length > 0 ? 1 : 0 };
  const { left = 0, right = 0 } = part.userVar ?? {};
  part.house.setDataDirty();
  COMMANDS.stopTween(queue, []);
  if (left !== right) COMMANDS.rotateTo(queue, [left ? '-15' : '15', '1']);
  else if (left) COMMANDS.rotatePingPong(queue, ['10', '-10', '2']);
  else COMMANDS.rotateTo(queue, ['0', '0.5']);
};

/** What runs when a container of the part has changed, by house and part. */
const CODE: Readonly<Record<string, Readonly<Record<string, Code>>>> = { House_TTB: { seesaw } };

/** Runs the part's code for a container that has changed. Returns false if the part has none. */
export function runHouseCode(part: HousePartBase, container: Sprite) {
  const code = CODE[part.house.houseId]?.[part.partId];
  if (!code) return false;
  Logger.log('脚本交互事件:', part.partId);
  const queue = new HouseCmd(part);
  code(queue, container);
  queue.start();
  return true;
}
