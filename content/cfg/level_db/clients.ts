/** The clients' levels, which the phone offers. */
import type { DressLevelRow, LevelRow } from '../../../src/tables/levels';
import type { TableContent } from '../../../src/tables/registry';
import type { Commission, Wish } from '../../levels/commission';
import { tagOf } from '../../models/wardrobe/wear';
import talks from '../talk_db/clients';
import { commissions } from './commissions';
import { STYLE_WEIGHT, visits } from './loans';

/** The columns of a level that follow from its wish: all except the score to pass and the reward. */
export const wishOf = ({ client, styles: [first, second], wish, happy, sad }: Wish) =>
  ({
    roleId: client,
    title: wish,
    parts: [],
    talkId: client in talks ? client : undefined,
    tag1: tagOf(first),
    tag1Weight: STYLE_WEIGHT,
    tag2: tagOf(second),
    tag2Weight: STYLE_WEIGHT,
    sucText: happy[0],
    sucPlayerText: happy[1],
    sucNpcText: happy[2],
    failText: sad[0],
    failPlayerText: sad[1],
    failNpcText: sad[2],
  }) satisfies Partial<DressLevelRow>;

/** The first commission that has this in common with another one. */
const firstWith = <Key extends 'client' | 'wish'>(key: Key, { [key]: value }: Commission) =>
  commissions.findIndex((commission) => commission[key] === value);

export default commissions.map((commission, index): LevelRow => {
  const { piece, score } = visits[index]!;
  const [itemId, itemCount] = commission.reward === 'piece' ? [piece?.id, 1] : commission.reward;
  const { talkId, ...wish } = wishOf(commission);
  const isKnown = firstWith('client', commission) < index;
  const repeated = firstWith('wish', commission);
  return {
    id: index + 1,
    gid: 0,
    ...wish,
    // A client introduces herself only once.
    talkId: isKnown ? undefined : talkId,
    score,
    itemId,
    itemCount,
    repeats: repeated < index ? repeated : undefined,
  };
}) satisfies TableContent<'level_db'>;
