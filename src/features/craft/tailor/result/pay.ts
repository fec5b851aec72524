/** How well a garment meets its customer's wishes, and what she pays for it. */
import type { HangingId, ItemId, ModelId, PaintColorId, PaintPrintId } from '../../../../contracts/rows';
import type { ItemInfo } from '../../../../contracts/shared';
import type { MakeClothesStyleRow } from '../../../../tables/make-clothes';

/** What a customer pays for a garment. */
export interface GarmentReward {
  /** What she pays when nothing was right. */
  minReward: number;
  items: ItemId[];
  amounts: number[];
}
/** What went into a garment. */
export interface Used {
  readonly modelId: ModelId | undefined;
  readonly colors: readonly PaintColorId[];
  readonly prints: readonly PaintPrintId[];
  readonly hangings: readonly HangingId[];
}
export interface Verdict {
  readonly met: number;
  readonly wishes: number;
}
/** A customer has her dress. */
export interface Settled {
  /** All of her wishes were met. */
  readonly isRight: boolean;
  /** The player has it already. */
  readonly pay: ItemInfo | null;
}

/** A wish is met by anything that was used, whatever it was used for. */
export function judge(
  { modelId, colorId, decorativeId, printingId }: Readonly<MakeClothesStyleRow>,
  used: Used,
): Verdict {
  const wishes = [modelId, colorId, decorativeId, printingId].filter((wish) => !!wish);
  const materials: readonly unknown[] = [used.modelId, ...used.colors, ...used.prints, ...used.hangings];
  return { met: wishes.filter((wish) => materials.includes(wish)).length, wishes: wishes.length };
}

/** The second item and the second amount of a reward count where they are set. */
export function payFor(
  { items = [], amounts = [], minReward = 0 }: Partial<GarmentReward>,
  { met, wishes }: Verdict,
): ItemInfo | null {
  const itemId = items[1] || items[0];
  const full = amounts[1] || amounts[0] || 0;
  if (!itemId || full <= 0) return null;
  if (met === wishes) return { itemId, count: full };
  const count = met > 0 ? Math.ceil((full * met) / wishes) : full > 1 ? minReward : 1;
  return count > 0 ? { itemId, count } : null;
}
