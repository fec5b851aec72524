/** What a newly drawn card says about its next evolution. */
import type { CardRow } from '../../../tables/cards';

export type CardHint =
  | { readonly kind: 'overflow' }
  | { readonly kind: 'evolved' }
  /** `count` more copies are needed. */
  | { readonly kind: 'needs'; readonly count: number; readonly words: string };

/** `copies` includes the new one, and those that have turned into items because the card needs no more. */
export function hintFor(
  { evolutionNum, superEvolutionNum }: Pick<CardRow, 'evolutionNum' | 'superEvolutionNum'>,
  copies: number,
): CardHint {
  if (copies > superEvolutionNum) return { kind: 'overflow' };
  if (copies === evolutionNum || copies === superEvolutionNum) return { kind: 'evolved' };
  if (copies > evolutionNum) return { kind: 'needs', count: superEvolutionNum - copies, words: '张超进化，仙力暴涨！' };
  return { kind: 'needs', count: evolutionNum - copies, words: '张进化，仙力暴涨！' };
}
