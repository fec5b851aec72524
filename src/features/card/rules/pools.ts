/** The pools of packs, as the tables write them: "11,12,13_60" means three cards that share the weight 60. */
interface PoolEntry {
  cardIds: number[];
  weight: number;
}

export function poolEntries(pool: readonly string[]): PoolEntry[] {
  return pool.map((text) => {
    const [cards = '', weight = ''] = text.split('_');
    return { cardIds: cards.split(',').map(Number), weight: Number.parseInt(weight, 10) };
  });
}
