/**
 * Who can be the parent of a magic doll, and what she passes on: the colour of her hair and eyes, the clothes of her
 * school, and Chinese characters for the name. Eight looks and three schools make 24 kinds of babies.
 */
import { studentsIn } from '../classroom/students';
import type { Recipe } from '../people/person';
import { namesOf } from '../pipeline/namesOf';
import { rompers, type School } from './baby';

/** The babies' heads. Parents with hair of the same colour share one. */
export const looks = {
  blonde: { kind: 'girl', hair: ['braids', 'blonde'], eyes: ['round', 'blue'] },
  pink: { kind: 'girl', hair: ['buns', 'pink'], eyes: ['round', 'rose'] },
  blue: { kind: 'girl', hair: ['bob', 'blue'], eyes: ['round', 'violet'] },
  midnight: { kind: 'boy', hair: ['neat', 'midnight'], eyes: ['bright', 'blue'] },
  mint: { kind: 'girl', hair: ['twintails', 'mint'], eyes: ['round', 'green'] },
  cherry: { kind: 'girl', hair: ['ponytail', 'cherry'], eyes: ['round', 'rose'] },
  silver: { kind: 'girl', hair: ['ringlets', 'silver'], eyes: ['round', 'blue'] },
  ginger: { kind: 'boy', skin: 'golden', hair: ['tousled', 'ginger'], eyes: ['bright', 'green'] },
} as const satisfies Record<string, Omit<Recipe, 'outfit'>>;
type Look = keyof typeof looks;

const SCHOOLS: Readonly<Record<string, School>> = {
  花语仙子学院: 'blossom',
  星光仙子学院: 'stars',
  潮汐仙子学院: 'waves',
};

/** By the students' names: the look of their babies, and characters that go together in any order. */
const gifts: Readonly<Record<string, readonly [look: Look, signs: string]>> = {
  棠公主: ['blonde', '棠朵蜜'],
  柯岑: ['mint', '铃豆青'],
  芮荞: ['blonde', '芽荞米'],
  裴筝: ['pink', '跳筝喵'],
  荇蔻: ['pink', '糖莓蔻'],
  黛溶: ['blue', '星黛眠'],
  秋萱: ['blue', '萱秋叶'],
  毒琼蕖: ['cherry', '琼樱果'],
  镜娇薇: ['silver', '薇蝶镜'],
  暗影黛溶: ['midnight', '影月夜'],
  林一舟: ['midnight', '舟一帆'],
  夏小满: ['ginger', '满晴夏'],
};

export const parents = studentsIn('babies').map((student) => {
  const [look, signs] = gifts[student.name]!;
  return { ...student, look, school: SCHOOLS[student.schoolName]!, signs: [...signs] };
});
type Parent = (typeof parents)[number];

/** All kinds of babies, with ids starting with "1". */
export const babies = namesOf(looks)
  .flatMap((look) => namesOf(rompers).map((school) => ({ look, school })))
  .map((baby, index) => ({ id: `${index + 1}`, ...baby }));
const babyWith = (hair: Parent, clothes: Parent) =>
  babies.find(({ look, school }) => look === hair.look && school === clothes.school)!.id;

/** Which babies two parents can have, and how often. Most look like the parent who was chosen first. */
export const babiesOf = (first: Parent, second: Parent) => [
  { babyId: babyWith(first, second), weight: 3 },
  { babyId: babyWith(second, first), weight: 2 },
];

/** Makes a row for each parent, with something for each of the others. */
export const byPairs = <Value>(make: (first: Parent, second: Parent) => Value) =>
  Object.fromEntries(
    parents.map((first) => [
      first.id,
      Object.fromEntries(parents.filter((other) => other !== first).map((second) => [second.id, make(first, second)])),
    ]),
  );
