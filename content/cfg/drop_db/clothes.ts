/** Clothes that games and draws give. Each feature has its own suits, so that a part shows where it comes from. */
import { CURRENCY, DROP_TYPE, type DropRow } from '../../../src/tables/items';
import { characters } from '../../models/wardrobe/characters';
import { partsOfSet } from '../../models/wardrobe/wardrobe';
import { all, gift, table } from './row';

/** The ids of dresses start with these digits. */
const DRESS = '12';

const whole = (id: string, ...sets: readonly number[]): DropRow =>
  all(id, ...sets.flatMap((set) => partsOfSet(set).map((part) => gift(part, 1))));
/** A drop that gives the parts of its sets one after another, until the player has them all. */
const inTurn = (id: string, ...sets: readonly number[]): DropRow => ({
  ...whole(id, ...sets),
  type: DROP_TYPE.inOrder,
});
const broughtAlong = new Set(Object.values(characters).flatMap(({ parts }) => parts));
/** Starts with a part that no character brings along: nothing else gives it. */
const treasureFirst = (row: DropRow): DropRow => {
  const isTreasure = ({ id }: { id: string }) => !broughtAlong.has(id);
  return { ...row, items: [...row.items.filter(isTreasure), ...row.items.filter((item) => !isTreasure(item))] };
};
/** The player sees the first gift of a drop in advance. */
const dressFirst = (row: DropRow): DropRow => {
  const isDress = ({ id }: { id: string }) => id.startsWith(DRESS);
  return { ...row, items: [...row.items.filter(isDress), ...row.items.filter((item) => !isDress(item))] };
};

const purse = [
  gift(CURRENCY.coin, 1000),
  gift(CURRENCY.diamond, 5),
  gift(CURRENCY.coin, 2000),
  gift(CURRENCY.diamond, 10),
  gift(CURRENCY.coin, 3000),
  gift(CURRENCY.diamond, 15),
  gift(CURRENCY.coin, 5000),
  gift(CURRENCY.diamond, 20),
];

export default table([
  // The magic mirror gives three boards of clothes, eight prizes each, and after that always money.
  all('20', ...[7, 22, 38].flatMap((set) => dressFirst(whole('', set)).items), ...purse),
  // The game of stars and fate, and the secret ball.
  whole('22', 35),
  whole('23', 36),
  whole('24', 36),
  // An egg on the classroom's wall opens once, so it contains its whole suit.
  dressFirst(whole('31', 9)),
  dressFirst(whole('32', 13)),
  dressFirst(whole('33', 24)),
  // What is given for an ad.
  inTurn('34', 18),
  inTurn('35', 82),
  inTurn('36', 11),
  // Boards of the part lottery and of the daily quests.
  all('50', ...whole('', 37).items, gift('17021', 1), gift(CURRENCY.coin, 2000, 4000)),
  whole('51', 12, 41),
  whole('52', 39),
  whole('53', 17),
  // The queen's plot, bean curd, manicure, the offer of a suit, company, the pupils' trial, the runway.
  treasureFirst(inTurn('54', 57)),
  inTurn('55', 42),
  inTurn('56', 45),
  whole('57', 60),
  inTurn('59', 51),
  inTurn('62', 46, 61),
  inTurn('64', 47),
]);
