/** The customers of the nail shop, in the order of their book. */

interface Customer {
  readonly character: number;
  /** What the customer brings along: indexes in the lists of wrist pieces, tablecloths and pets. */
  readonly wrist: number;
  readonly cloth: number;
  readonly pet?: number;
  /** How many coins the customer pays. */
  readonly coins: number;
}

export const customers: readonly Customer[] = [
  { character: 2, wrist: 4, cloth: 1, pet: 1, coins: 300 },
  { character: 3, wrist: 5, cloth: 3, pet: 2, coins: 300 },
  { character: 14, wrist: 6, cloth: 2, pet: 3, coins: 340 },
  { character: 6, wrist: 1, cloth: 5, pet: 6, coins: 340 },
  { character: 8, wrist: 4, cloth: 6, coins: 380 },
  { character: 22, wrist: 6, cloth: 4, pet: 4, coins: 380 },
  { character: 20, wrist: 5, cloth: 2, pet: 5, coins: 420 },
  { character: 31, wrist: 3, cloth: 4, coins: 500 },
];

/** The drop that pays for a customer's nails. */
export const payOf = (stageId: number) => `manicure_${stageId}`;
