/** What the rankings keep in the save record. */
import { saveKeys, sideItem } from '../../core/save/keys';
import * as shape from '../../core/save/shape';
import { db } from '../../data/tables/db';

const row = shape.entry({
  name: shape.text(),
  score: shape.number(),
  /** The place; 1 is the best. */
  rank: shape.number(),
  /** The player's id. It is empty on invented rows. */
  uid: shape.text(''),
  /** The number of the head picture. */
  headUrl: shape.text('1'),
  /** Whether this is the player's own row. */
  selfFlag: shape.optional(shape.flag()),
  /** What an invented player wears. It is invented when the player first looks at her. */
  data1: shape.optional(shape.listOf(shape.text())),
});
export type RankRow = shape.ValueOf<typeof row>;

/** The player herself, or an invented rival. */
export const RANK_TYPE = { player: 1, invented: 2 };

/** What the entries of every `inventedRanking` contain. */
export const rankedPlayer = {
  uid: shape.text(),
  name: shape.text(),
  /** The place, counted from 1; -1 before the list is first sorted. */
  rank: shape.number(),
  type: shape.oneOf(Object.values(RANK_TYPE)),
};
export type RankedPlayer = { [Field in keyof typeof rankedPlayer]: shape.ValueOf<(typeof rankedPlayer)[Field]> };

export const SAVED = saveKeys({
  /** The player's name and id are empty before the first start. */
  player_name: shape.text(''),
  KEY_UID: shape.text(''),
  /** The best score by board. */
  KEY_PLAYER_SCORE: shape.listOf(shape.nullable(shape.number())),
  /** The three on the podium by board. */
  KEY_RANK_HEAD: shape.listOf(shape.nullable(shape.listOf(row))),
  /** The gifts for the champion that are left today, and when the next one may be sent. */
  gift_count: shape.optional(shape.number()),
  gift_time: shape.moment(() => db.game_cnf.gift_delta_time, 0),
});

/** The boards that were invented last. */
export const FILE_RANK = sideItem('FILE_RANK', shape.listOf(shape.listOf(row)));
