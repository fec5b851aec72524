/** In every run the dice are the same. `LUCK=2 npx vitest run FILE` throws others. */
export const LUCK = Number(process.env.LUCK ?? 1);

/** Dice that give the same numbers in every run. */
export function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 1664525 + 1013904223) % 2 ** 32;
    return state / 2 ** 32;
  };
}
