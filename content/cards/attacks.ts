/** How a card attacks the other one in a fight: depending on its element, and more splendidly with its rarity. */
import type { CardRow } from '../../src/tables/cards';
import type { EffectId, SoundId } from '../../src/tables/types';
import type { Element, Rarity } from './cards';

/** The effects of an element: one that flies over, one that pours over from the card, and one for the arrival. */
export const attackEffects = (element: Element) => ({
  thrown: `card_${element}_thrown` satisfies EffectId,
  poured: `card_${element}_poured` satisfies EffectId,
  arrived: `card_${element}_arrived` satisfies EffectId,
});
const attackSound = (element: Element): SoundId => `kp_${element}`;

/** How large the effect on the other card is. From SSR on, a card pours its element over the other. */
const splendour: Readonly<Record<Rarity, number>> = {
  N: 0.8,
  R: 0.9,
  SR: 1,
  SSR: 1.05,
  UR: 1.15,
  TR: 1.2,
  SGR: 1.25,
  TGR: 1.35,
};
const THROWERS: readonly Rarity[] = ['N', 'R', 'SR'];

/** The columns of `card_db` that say how the card fights. */
export function fightOf(element: Element, rarity: Rarity): Partial<CardRow> {
  const { thrown, poured, arrived } = attackEffects(element);
  const shared = {
    hitEffectName: arrived,
    hitEffectScale: splendour[rarity],
    cardFightingSoundId: attackSound(element),
  };
  if (THROWERS.includes(rarity)) return { ...shared, attackEffectName: thrown };
  return {
    ...shared,
    attackEffectName: poured,
    attackEffectBStatic: true,
    attackEffectBFlip: true,
    attackEffectLastTime: 1.1,
    hitEffectWaitTime: 0.55,
    hitEffectLastTime: 1,
    loseCardRotateWaitTime: 0.5,
  };
}
