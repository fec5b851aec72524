/**
 * What the player has in the evening must still be there in the morning. This checks all numbers of the save record.
 */
import { STORAGE_KEY } from '../../src/core/save/FileRecord';
import type { Game } from './Game';

/** What a new day may lower, and why. A number that is not listed here must not fall overnight. */
const ENDS: Readonly<Record<string, readonly RegExp[]>> = {
  'they count what was done today': [
    /^KEY_ADV_DATA/,
    /^(SHARE|VIDEO_SHARE)_AWARD_COUNT/,
    /^free_try_part_adv_count/,
    /^egg_count/,
    /^KEY_MANG_HE_DATA/,
    /^switch_data/,
  ],
  'others have come for today': [
    // The daily quests and their goals. What they had earned was paid.
    /^quest_data\/8[12]\d\d/,
    /^s_goal_data\/.*\/8[12]\d\d/,
    /^KEY_SIGN_DATA\/(index|nextTime|gains)/,
    /^spe_buy_parts/,
    /^KEY_CLASS_ROOM_(SEATS_DATA|STUDENT_ORDER)/,
    /^KEY_MANICURE_SHOP_STAGE_IDS/,
    /^make_cloth_new_daily_count/,
  ],
  'experience turns into levels, which completes quests': [/^items_data\/1005$/, /^s_goal_data\/LEVEL_UP\//],
  'on the hub the player gets the prizes of duets': [/^dance_with_me_prize_due/],
  'the doll was asleep': [/^KEY_ROLE_DATA\/state/],
  'the other players keep practising': [
    /^SKATING_RECODE\/_pvpRankDatas/,
    /^card_pvp_rank_datas/,
    /^role_house_stage_rank_datas/,
  ],
};
const isMeant = (place: string) =>
  Object.values(ENDS)
    .flat()
    .some((ending) => ending.test(place));

/** Numbers by their places in the record. */
export type Numbers = ReadonlyMap<string, number>;

/** All numbers in a tree of values, with their places. */
export function numbersIn(value: unknown, place = ''): [place: string, number: number][] {
  if (typeof value === 'number') return [[place, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, field]) => numbersIn(field, place ? `${place}/${name}` : name));
}

/** What the game would save now, without the numbers that a new day may lower. */
export function savedNumbers({ inside, saved }: Game): Numbers {
  inside.FileRecord.flush();
  const record = JSON.parse(saved[STORAGE_KEY]!);
  return new Map(numbersIn(record).filter(([place]) => !isMeant(place)));
}
/** What is lower than before, or lower than it should be. */
export function missing(wanted: Numbers, found: Numbers): string[] {
  const lower = [...wanted].filter(([place, number]) => !(found.get(place)! >= number));
  return lower.map(
    ([place, number]) =>
      `${place} is ${found.get(place)} in the morning, not ${number}. If it starts anew each day, add it to ENDS in test/playthrough/nights.ts`,
  );
}
