/** The path through the town of the new year. Its cards wait until the child takes them. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { CardNewYearStageRow } from '../../src/tables/card-stages';
import type { TableContent } from '../../src/tables/registry';
import { card, coins, diamonds, path, type Stage } from '../cards/opponents';
import { byId } from '../pipeline/byId';

type Rewards = Pick<CardNewYearStageRow, 'collectReward1' | 'collectReward2'>;

// biome-ignore format: one stage a line
const town: readonly Stage<Rewards>[] = [
  ['扫尘小院', 19, coins(300)],
  ['剪纸窗前', 3, diamonds(5)],
  ['糖葫芦巷', 24, card(37)],
  ['福字书案', 2, coins(400)],
  ['舞狮广场', 32, { ...diamonds(5), ...card(26) }],
  ['年货集市', 14, { collectReward1: [CARD_ITEM.festivalItem, 2] }],
  ['饺子暖锅', 0, diamonds(8)],
  ['鞭炮街口', 30, card(31)],
  ['灯谜长廊', 22, coins(600)],
  ['红包树下', 37, { ...diamonds(8), ...card(6) }],
  ['烟花石桥', 101, diamonds(12)],
  ['团圆楼', 27, card(66)],
];

export default byId(path('newYear', 1, town)) satisfies TableContent<'card_new_year_stage_db'>;
