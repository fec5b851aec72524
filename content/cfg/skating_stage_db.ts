/** The stages against the clock. Each gives a part of the suit for skating. */
import type { TableContent } from '../../src/tables/registry';
import { partsOfSet } from '../models/wardrobe/wardrobe';
import { byId } from '../pipeline/byId';
import { trackRows } from '../skating/stages';

const NAMES = ['初雪小路', '糖霜弯道', '松林晨光', '月牙冰场', '铃兰冰谷', '彩灯长街', '极光回廊', '星辰冰宫'];
/** The stages give the parts of the suit, and then the skates. */
const ICE_SUIT = 48;
const SKATES = 79;
/** How many seconds the player may lose. A fall costs one. */
const SPARE = 5;

const rewards = [ICE_SUIT, SKATES].flatMap(partsOfSet);

export default byId(
  trackRows('stage').map((row, index) => ({
    ...row,
    stageId: `第${row.id}关`,
    stagename: NAMES[index]!,
    ...(index > 0 && { unlockId: row.id - 1 }),
    partIds: [rewards[index % rewards.length]!],
    extraTime: SPARE,
  })),
) satisfies TableContent<'skating_stage_db'>;
