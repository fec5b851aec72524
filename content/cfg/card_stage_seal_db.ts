/** The keepers of the sealed cards. Opponents who keep the same card must have the same number of chains. */
import type { CardSealRow } from '../../src/tables/card-stages';
import type { TableContent } from '../../src/tables/registry';
import { bosses } from '../cards/opponents';

const sealed = (rewardCardId: number, unsealNeedCount: CardSealRow['unsealNeedCount']) => ({
  rewardCardId,
  unsealNeedCount,
});
const coral = sealed(49, 2);
const aurora = sealed(69, 2);

export default bosses([
  ['雨帘小锁', 21, sealed(42, 1)],
  ['晚霞小锁', 9, sealed(43, 1)],
  ['珊瑚宝匣', 30, coral],
  ['潮汐石门', 13, coral],
  ['极光银锁', 5, aurora],
  ['夜色金锁', 15, aurora],
]) satisfies TableContent<'card_stage_seal_db'>;
