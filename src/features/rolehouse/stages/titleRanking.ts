/** The ranking by titles. Everybody on it but the player is invented, and can get a title each day. */
import { Mathf } from '../../../core/tools/Mathf';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { inventedRanking } from '../../../hub/ranks/inventedRanking';
import { SAVED, type TitleRank } from './saved';

const ranking = inventedRanking({
  key: SAVED.role_house_stage_rank_datas,
  score: 'titleCount',
  makeEntry: (player, titleCount): TitleRank => ({ ...player, titleCount }),
  ownScore: calcOwnTitleCount,
  firstScores() {
    const config = db.get_role_house_stage_config_db('1');
    const length = Mathf.random(config.rankPlayerCountMin, config.rankPlayerCountMax);
    return Array.from({ length }, () => Mathf.random(config.rankTitleCountMin, config.rankTitleCountMax));
  },
});
export const { tryInitRank, refreshOwn: refreshTitleCountRank, getRankDatas, findRankPlayer } = ranking;

/** How many different titles the player has. */
export function calcOwnTitleCount(): number {
  return Object.keys(db.get_role_house_stage_title_db_map()).filter((id) => models.mItem.isOwned(id)).length;
}

/**
 * On a new day, the others may have got more titles. The first can get all of them, and the last hardly any, so that
 * they never all end with the same number.
 */
export function tryAddTitleCount() {
  const config = db.get_role_house_stage_config_db('1');
  ranking.raiseOthers(({ titleCount }, place, others) => {
    const limit = Math.ceil(config.maxTitleCount * (1 - place / others.length));
    return Math.min(limit, titleCount + Mathf.random(config.rankTitleCountAddMin, config.rankTitleCountAddMax));
  });
}
