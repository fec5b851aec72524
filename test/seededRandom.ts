/** The random numbers are the same in every run. `LUCK=2 npx vitest run FILE` uses others. */
export const LUCK = Number(process.env.LUCK ?? 1);

/** One of these, by chance. Undefined if there is none. */
export const pick = <Item>(items: readonly Item[], random: () => number) => items[Math.floor(random() * items.length)];

/** Returns a function that gives the same random numbers in every run. */
export function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 1664525 + 1013904223) % 2 ** 32;
    return state / 2 ** 32;
  };
}
