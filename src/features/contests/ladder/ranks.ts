/** The ranks of the ladder. Stars raise them, and nothing lowers them. */
import { db } from '../../../data/tables/db';

/** A series that is won gives this many stars. */
export const STARS_PER_RANK = 5;

/** The rank for this many stars. It continues to rise after the last rank that has a name. */
export const realRankOf = (stars: number) => Math.max(0, Math.floor((stars - 1) / STARS_PER_RANK));
export const lastRank = () => db.game_cnf.pvp_duanwei_names.length - 1;
export const gameRankOf = (stars: number) => Math.min(realRankOf(stars), lastRank());
