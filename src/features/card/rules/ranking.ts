/** The ranking of the arena. Everybody on it but the player is invented, and wins a few more fights each day. */
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { inventedRanking } from '../../../hub/ranks/inventedRanking';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { type RankEntry, SAVED } from '../saved';
import { getPvpWinCountAll } from './arena';

const INVENTED = 100;

const ranking = inventedRanking({
  key: SAVED.card_pvp_rank_datas,
  score: 'winCount',
  makeEntry: (player, winCount): RankEntry => ({ ...player, headUrl: mgrRank.getRandomHead(), winCount }),
  ownScore: getPvpWinCountAll,
  firstScores() {
    const config = db.get_card_config_db(1);
    return Array.from({ length: INVENTED }, () => Mathf.random(config.rankWinCountMin, config.rankWinCountMax));
  },
});
export const { tryInitRank, refreshOwn: refreshWinCountRank, getRankDatas, findRankPlayer } = ranking;

/** On a new day, the others win a few more fights. */
export function tryAddWinCount() {
  const config = db.get_card_config_db(1);
  ranking.raiseOthers(({ winCount }) => winCount + Mathf.random(config.rankWinCountAddMin, config.rankWinCountAddMax));
}
