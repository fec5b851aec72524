import type { CardId, ItemId, PackId } from '../../../contracts/rows';
import type { CardStageRow } from '../../../tables/card-stages';

/** What a stage's row shows of its rewards. */
type RewardPreview =
  { readonly item: ItemId; readonly count: string } | { readonly card: CardId } | { readonly pack: PackId };

type Rewards = Pick<CardStageRow, 'collectReward1' | 'collectReward2' | 'collectReward3' | 'fragmentReward'>;

/** The most important reward. A fragment is shown behind the currency of its stage. */
export function previewOf(stage: Readonly<Rewards>): RewardPreview | null {
  const { fragmentReward, collectReward1: currency, collectReward2: card, collectReward3: pack } = stage;
  if (fragmentReward) return currency ? { item: currency[0], count: '' } : null;
  if (card) return { card: card[0] };
  if (pack) return { pack: pack[0] };
  return currency ? { item: currency[0], count: `*${currency[1]}` } : null;
}
