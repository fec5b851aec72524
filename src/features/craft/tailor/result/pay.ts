/** How well a garment fulfils its customer's wishes, and what she pays for it. */
import type { HangingId, ItemId, ModelId, PaintColorId, PaintPrintId } from '../../../../contracts/rows';
import type { ItemInfo } from '../../../../contracts/shared';
import type { MakeClothesStyleRow } from '../../../../tables/make-clothes';

/** What a customer pays for a garment. */
export interface GarmentReward {
  /** What the customer pays if nothing was right. */
  minReward: number;
  items: ItemId[];
  amounts: number[];
}
/** What was used for a garment. */
export interface Used {
  readonly modelId: ModelId | undefined;
  readonly colors: readonly PaintColorId[];
  readonly prints: readonly PaintPrintId[];
  readonly hangings: readonly HangingId[];
}
interface Verdict {
  readonly met: number;
  readonly wishes: number;
}
/** The result of an order: a customer has got her dress. */
export interface Settled {
  /** Whether all of her wishes were fulfilled. */
  readonly isRight: boolean;
  /** What she has paid. The player already has it. */
  readonly pay: ItemInfo | null;
}

/** A wish is fulfilled if its id is among all used things, whatever kind they are. */
export function judge(
  { modelId, colorId, decorativeId, printingId }: Readonly<MakeClothesStyleRow>,
  used: Used,
): Verdict {
  const wishes = [modelId, colorId, decorativeId, printingId].filter((wish) => !!wish);
  const materials: readonly unknown[] = [used.modelId, ...used.colors, ...used.prints, ...used.hangings];
  return { met: wishes.filter((wish) => materials.includes(wish)).length, wishes: wishes.length };
}

/** If a reward has a second item or a second amount, these are used instead of the first. */
export function payFor(
  { items = [], amounts = [], minReward = 0 }: Partial<GarmentReward>,
  { met, wishes }: Verdict,
): ItemInfo | null {
  const itemId = items[1] || items[0];
  const full = amounts[1] || amounts[0] || 0;
  if (!itemId || full <= 0) return null;
  if (met === wishes) return { itemId, count: full };
  const least = full > 1 ? minReward : 1;
  const count = met > 0 ? Math.ceil((full * met) / wishes) : least;
  return count > 0 ? { itemId, count } : null;
}
