/** What every day must have. What is missing is said in a sentence. */
import type { Child } from './children';
import type { Evening } from './evening';

export interface Day {
  readonly number: number;
  /** The evening before; missing on the first day. */
  readonly before: Evening | undefined;
  readonly evening: Evening;
  /** The garments that she has bought today. */
  readonly bought: readonly string[];
}

/** After a week the shop must still have a good part of its garments. Who saves for friends has some after a month. */
const WEEK = { days: 7, shopLeft: 0.4 };
const MONTH = { days: 30, characters: 4, pets: 1 };

/** What the clients have asked for today and never before. */
export function newWishes({ before, evening }: Pick<Day, 'before' | 'evening'>): readonly string[] {
  const known = before?.wishes ?? [];
  return evening.wishes.slice(known.length).filter((wish) => !known.includes(wish));
}

export function lacksOf(day: Day, { saves }: Child): readonly string[] {
  const { number, evening, bought } = day;
  const { coins, coinPrices, diamondPrices, shopLeft, savesFor, quest, owns } = evening;
  const dearest = Math.max(0, ...coinPrices);
  const [characters] = owns.characters;
  const [pets] = owns.pets;

  const lacks: string[] = [];
  const check = (isGood: boolean, otherwise: string) => {
    if (!isGood) lacks.push(`day ${number}: ${otherwise}`);
  };
  check(newWishes(day).length > 0, `nobody new to dress, after ${evening.wishes.length} clients`);
  check(bought.length > 0 || savesFor !== '', 'nothing to buy, and nothing to save for');
  check(coins <= dearest, `${coins} coins that she cannot use: the dearest garment in the shop costs ${dearest}`);
  check(diamondPrices.length > 0, 'the shop has no garments for diamonds any more');
  check(quest !== '', 'no main quest is open');
  if (number === WEEK.days) check(shopLeft > WEEK.shopLeft, `only ${Math.round(shopLeft * 100)} % of the shop is left`);
  if (number === MONTH.days && saves === 'characters') {
    check(characters >= MONTH.characters, `only ${characters} characters after a month`);
    check(pets >= MONTH.pets, 'no pet after a month');
  }
  return lacks;
}
