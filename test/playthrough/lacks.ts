/** What every day must have. What is missing is said in a sentence. */
import type { Child } from './children';
import type { WholeDay } from './Ledger';

/** After a week the shop must still have this share of its garments. */
const WEEK = { days: 7, shopLeft: 0.4 };
/** For so many days, whoever follows a quest may get no further: a suit or a level takes some. */
const QUEST_DAYS = 4;
/** After a month, who saves for friends must have some. */
const MONTH = { days: 30, characters: 4, pets: 1 };

/** What the clients have asked for today and never before. */
export function newWishes({ before, evening }: WholeDay): readonly string[] {
  const known = before?.wishes ?? [];
  return evening.wishes.slice(known.length).filter((wish) => !known.includes(wish));
}

export function lacksOf(day: WholeDay, child: Child): readonly string[] {
  const { number, entries, ads, deeds, evening, idleDays } = day;
  const { wishes, coins, coinPrices, diamondPrices, shopLeft, savesFor, quest, owns } = evening;
  const hasBought = entries.some(({ source, isNew }) => isNew && source === 'partBought');
  const dearest = Math.max(0, ...coinPrices);

  const lacks: string[] = [];
  const check = (isGood: boolean, otherwise: string) => {
    if (!isGood) lacks.push(otherwise);
  };
  check(newWishes(day).length > 0, `nobody new to dress, after ${wishes.length} clients`);
  check(hasBought || savesFor !== '', 'nothing to buy, and nothing to save for');
  check(coins <= dearest, `${coins} coins that she cannot use: the dearest garment in the shop costs ${dearest}`);
  check(diamondPrices.length > 0, 'the shop has no garments for diamonds any more');
  check(quest !== '', 'no main quest is open');
  if (!child.games) check(idleDays <= QUEST_DAYS, `she follows the quest ${quest}, but it leads nowhere`);
  if (child.ads === 'necessary ones') {
    check(ads.length < deeds.length / 4, `she had to watch ${ads.length} ads for ${deeds.length} things`);
  }
  if (number === WEEK.days) check(shopLeft > WEEK.shopLeft, `only ${Math.round(shopLeft * 100)} % of the shop is left`);
  if (number === MONTH.days && child.saves === 'characters') {
    check(owns.characters[0] >= MONTH.characters, `only ${owns.characters[0]} characters after a month`);
    check(owns.pets[0] >= MONTH.pets, 'no pet after a month');
  }
  return lacks;
}
