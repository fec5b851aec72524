/** What the console checks in the tables. */
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { mgrMakeBaby } from '../../../features/craft/babies/mgrMakeBaby';
import { mgrWordFilter } from '../../../hub/game/mgrWordFilter';

/** The gates of the summer run may only show parts that exist. */
export function checkSummerParts() {
  const parts = db.get_item_db_map();
  for (const { id, rightPartIds, wrongPartIds } of Object.values(db.get_summer_parkour_question_db_map())) {
    const warn = (answer: string, partIds: readonly string[]) => {
      for (const partId of partIds) {
        if (!parts[partId]) Logger.warn('部件id错误 questionId = ', id, `${answer} = `, partId);
      }
    };
    warn('rightPartId', rightPartIds);
    warn('wrongPartId', wrongPartIds);
  }
}

/** All possible names of babies: a family name, then one or two characters. */
function babyNames() {
  const signs = db.get_constellation_test_db_arr().map(({ id }) => `${id}` as const);
  const parents = Object.keys(db.get_make_baby_role_db_map());
  const families = Object.values(db.get_make_baby_first_name_db_map()).flatMap((row) => signs.map((sign) => row[sign]));
  const given = Object.values(db.get_make_baby_second_name_db_map()).flatMap((row) => parents.map((id) => row[id]));
  return {
    families: new Set(families.flatMap((names = []) => names)),
    characters: new Set(given.flatMap((names = []) => names)),
  };
}

/** No baby may get a name that the word filter forbids. */
export function checkBabyNames() {
  const { families, characters } = babyNames();
  Logger.warn('姓氏', families);
  Logger.warn('名字', characters);
  const test = (name: string) => {
    if (!mgrWordFilter.checkStr(name)) Logger.log('名字不合法', name, mgrWordFilter.filterStr(name, '*'));
  };
  let count = 0;
  for (const family of families) {
    for (const first of characters) {
      for (const second of ['', ...characters]) {
        test(family + first + second);
        count += 1;
      }
    }
  }
  Logger.log(`总共有【${count}】种娃娃姓名组合`);
}

const PARENTS = 10;
const SIGNS = 12;
const anyParent = () => `${Mathf.random(PARENTS)}`;
const anyLetter = () => String.fromCharCode(Mathf.random('A'.charCodeAt(0), 'Z'.charCodeAt(0)));

/** Draws a baby and its name in the same way as the nursery. */
export function drawBaby() {
  Logger.log('合成的娃娃 babyId = ', mgrMakeBaby.calcBabyResult(anyParent(), anyParent()));
  Logger.log('娃娃的姓氏 firstName = ', mgrMakeBaby.calcBabyFirstName(anyLetter(), Mathf.random(SIGNS)));
  Logger.log('娃娃的名字 secondName = ', mgrMakeBaby.calcBabySecondName(anyParent(), anyParent()));
}
