/** The children of the village in the snow. Opponents who call the same card must have the same number of pieces. */
import type { CardWinterRow } from '../../src/tables/card-stages';
import type { TableContent } from '../../src/tables/registry';
import { bosses } from '../cards/opponents';

type Rewards = Pick<
  CardWinterRow,
  'rewardCardId' | 'getNeedCount' | 'fragmentIcon1' | 'fragmentIcon2' | 'fragmentItemId'
>;
const fragmentItemId = 'winter_card_chip';
const whole = (rewardCardId: number): Rewards => ({ rewardCardId, getNeedCount: 1, fragmentItemId });
const inPieces = (rewardCardId: number): Rewards => ({
  rewardCardId,
  getNeedCount: 2,
  fragmentIcon1: 'res/ui/card_way/piece1.png',
  fragmentIcon2: 'res/ui/card_way/piece2.png',
  fragmentItemId,
});
const crown = inPieces(51);
const firstSnow = inPieces(68);

export default bosses([
  ['堆雪兔', 12, whole(33)],
  ['冰灯小屋', 9, whole(44)],
  ['白雪王冠', 34, crown],
  ['雪球大战', 24, crown],
  ['初雪约定', 23, firstSnow],
  ['冰上圆舞', 21, firstSnow],
]) satisfies TableContent<'card_stage_winter_db'>;
