/** Clothes that games and draws give. Each feature has its own suits, so that a part shows where it comes from. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { CURRENCY, DROP_TYPE, type DropEntry, type DropRow } from '../../../src/tables/items';
import { characters } from '../../models/wardrobe/characters';
import { partsOfSet } from '../../models/wardrobe/wardrobe';
import { isOfType } from '../../models/wardrobe/wear';
import { all, gift, table } from './row';

const parts = (...sets: readonly number[]) => sets.flatMap(partsOfSet).map((id) => gift(id, 1));
const whole = (id: string, ...sets: readonly number[]): DropRow => all(id, ...parts(...sets));
/** A drop that gives its parts one after another, until the player has them all. */
const inTurn = (id: string, items: readonly DropEntry[]): DropRow => ({
  ...all(id, ...items),
  type: DROP_TYPE.inOrder,
});

const startingWith = (items: readonly DropEntry[], isFirst: (id: string) => boolean) => [
  ...items.filter(({ id }) => isFirst(id)),
  ...items.filter(({ id }) => !isFirst(id)),
];
/** The player sees the first gift of a drop in advance. */
const dressFirst = (set: number) => startingWith(parts(set), (id) => isOfType(id, PART_TYPE.dress));
const broughtAlong = new Set(Object.values(characters).flatMap((character) => character.parts));
/** Starts with a part that no character brings along: nothing else gives it. */
const treasureFirst = (set: number) => startingWith(parts(set), (id) => !broughtAlong.has(id));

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
  all('20', ...[7, 22, 38].flatMap(dressFirst), ...purse),
  // The game of stars and fate, and the secret ball.
  whole('22', 35),
  whole('23', 36),
  whole('24', 36),
  // An egg on the classroom's wall opens once, so it contains its whole suit.
  all('31', ...dressFirst(9)),
  all('32', ...dressFirst(13)),
  all('33', ...dressFirst(24)),
  // What is given for an ad.
  inTurn('34', parts(18)),
  inTurn('35', parts(82)),
  inTurn('36', parts(11)),
  // Boards of the part lottery and of the daily quests.
  all('50', ...parts(37), gift('17021', 1), gift(CURRENCY.coin, 2000, 4000)),
  whole('51', 12, 41),
  whole('52', 39),
  whole('53', 17),
  // The queen's plot, bean curd, manicure, the offer of a suit, company, the pupils' trial, the runway.
  inTurn('54', treasureFirst(57)),
  inTurn('55', parts(42)),
  inTurn('56', parts(45)),
  whole('57', 60),
  inTurn('59', parts(51)),
  inTurn('62', parts(46, 61)),
  inTurn('64', parts(47)),
]);
