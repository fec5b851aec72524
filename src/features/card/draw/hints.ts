/** What a newly drawn card says about its next evolution. */
import type { CardRow } from '../../../tables/cards';

export type CardHint =
  | { readonly kind: 'overflow' }
  | { readonly kind: 'evolved' }
  /** `count` more copies are needed. */
  | { readonly kind: 'needs'; readonly count: number; readonly words: string };

/** `owned` includes the new copy, unless it `isSpare` and was turned into an item. */
export function hintFor(
  { evolutionNum, superEvolutionNum }: Pick<CardRow, 'evolutionNum' | 'superEvolutionNum'>,
  owned: number,
  isSpare = false,
): CardHint {
  if (isSpare) return { kind: 'overflow' };
  if (owned === evolutionNum || owned >= superEvolutionNum) return { kind: 'evolved' };
  if (owned > evolutionNum) return { kind: 'needs', count: superEvolutionNum - owned, words: '张超进化，仙力暴涨！' };
  return { kind: 'needs', count: evolutionNum - owned, words: '张进化，仙力暴涨！' };
}
