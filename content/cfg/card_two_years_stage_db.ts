/** The anniversary's party. Each friend there gives a card that was made for it. */
import { CARD_STAGE_TYPE, type CardTwoYearsStageRow } from '../../src/tables/card-stages';
import type { TableContent } from '../../src/tables/registry';
import { card, coins, diamonds, path, type Stage } from '../cards/opponents';
import { byId } from '../pipeline/byId';

type Rewards = Pick<CardTwoYearsStageRow, 'collectReward1' | 'collectReward2'>;

// biome-ignore format: one stage a line
const party: readonly Stage<Rewards>[] = [
  ['蝴蝶气球', 25, { ...coins(300), ...card(161) }],
  ['泡泡喷泉', 102, { ...diamonds(5), ...card(162) }],
  ['龙灯木马', 37, { ...coins(400), ...card(163) }],
  ['冰淇淋船', 21, { ...diamonds(8), ...card(164) }],
  ['风车乐队', 22, { ...coins(500), ...card(165) }],
  ['皇冠舞台', 36, { ...diamonds(10), ...card(166) }],
  ['星光合影', 12, { ...diamonds(15), ...card(167) }],
];
/** The statistics count the fights under this number and the following ones. */
const STATISTICS = 90101;

export default byId(
  path('twoYears', 1, party).map(
    (stage, index): CardTwoYearsStageRow => ({
      ...stage,
      type: CARD_STAGE_TYPE.twoYears,
      statusId: STATISTICS + index,
    }),
  ),
) satisfies TableContent<'card_two_years_stage_db'>;
