import type { PanelContexts } from '../../../contracts/panels';
import type { CardId, EffectId, SoundId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { db } from '../../../data/tables/db';

/** How a card attacks the one that it beats. */
export interface Attack {
  readonly sound?: SoundId;
  readonly effect: EffectId;
  /** True if the effect pours out of the card. Otherwise it flies over to the other card. */
  readonly isPoured: boolean;
  readonly seconds: number;
  /** Whether the effects are turned round when they come from the upper card. */
  readonly isTurned: boolean;
  readonly isHitTurned: boolean;
  /** What happens at the other card, when it starts, and how long it lasts. */
  readonly hit: EffectId;
  readonly hitScale: number;
  readonly hitWait: number;
  readonly hitSeconds: number;
  /** Seconds until the beaten card whirls away. */
  readonly loserWait: number;
}

/** For cards without effects of their own. */
const USUAL = { effect: EFFECT_DB_ID['117_ui_once_attack_03'], hit: EFFECT_DB_ID['116_e_once_bao_01'] } as const;

export function attackOf(cardId: CardId): Attack {
  const card = db.get_card_db(cardId);
  return {
    sound: card?.cardFightingSoundId,
    effect: card?.attackEffectName || USUAL.effect,
    isPoured: card?.attackEffectBStatic ?? false,
    seconds: card?.attackEffectLastTime ?? 0,
    isTurned: card?.attackEffectBFlip ?? false,
    isHitTurned: card?.hitEffectBFlip ?? false,
    hit: card?.hitEffectName || USUAL.hit,
    hitScale: card?.hitEffectScale || 1,
    hitWait: card?.hitEffectWaitTime ?? 0,
    hitSeconds: card?.hitEffectLastTime ?? 0,
    loserWait: card?.loseCardRotateWaitTime ?? 0,
  };
}
/** Loads what a fight shows of its cards. */
export function addFightFiles(loader: ResLoader, { rounds }: PanelContexts['PanelCardFighting']) {
  for (const { cardId } of rounds.flatMap(({ mine, enemy }) => [mine, enemy])) {
    const card = db.get_card_db(cardId);
    if (!card) continue;
    const { effect, hit } = attackOf(cardId);
    const { evolutionEffName, superEvolutionEffName } = db.get_card_type_db(card.type) ?? {};
    loader.addParticleId(effect, hit, evolutionEffName, superEvolutionEffName);
    loader.addImage(card.img, card.cardFrame, card.skillIcon);
  }
}
