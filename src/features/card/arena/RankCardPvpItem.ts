/*
 * Maps an arena entry onto the shared ranking row, with the wins as its description; the player's
 * own row gets only a sentence in the name field.
 */
import { RankRowView } from '../../../hub/ranks/RankRowView';
import { RANK_TYPE } from '../../../hub/ranks/saved';
import type { RankEntry } from '../saved';

/** A player on the arena's ranking. */
export class RankCardPvpItem extends RankRowView {
  setData({ rank, name, winCount, headUrl, type }: RankEntry) {
    this.fill({ rank, name, desc: winCount, headUrl, isOwn: type === RANK_TYPE.player });
  }
  setMyRank(rank: number) {
    this.write('name', `当前我的排名：第${rank}名`);
  }
}
