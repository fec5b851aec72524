/*
 * Chooses the class of a part by the name in its table row and creates the part with the row's id.
 * An unknown name is logged and gives null, which callers must handle.
 */
import { Logger } from '../../../core/Logger';
import type { HousePartRow } from '../../../tables/house-scenes';
import { HousePartChuangLian } from '../adornments/HousePartChuangLian';
import { HousePartTuYa } from '../adornments/HousePartTuYa';
import type { HouseCenter } from './HouseCenter';
import { HousePartBase } from './HousePartBase';

const PART_CLASSES: Readonly<Record<HousePartRow['className'], typeof HousePartBase>> = {
  HousePartBase,
  HousePartTuYa,
  HousePartChuangLian,
};

/** Creates the part for a row of the trigger table. */
export function createByPartId(house: HouseCenter, { id, className }: HousePartRow): HousePartBase | null {
  // A plain lookup would also find inherited members, such as `toString`.
  const PartClass = Object.hasOwn(PART_CLASSES, className) ? PART_CLASSES[className] : undefined;
  if (PartClass) return new PartClass(house, id);
  Logger.error(`未找到类型 partId:${id} className:${className}`);
  return null;
}
