/** The garments that the player cuts and paints, and how the player gets each. This file only lists them. */
import type { DesignName } from '../models/wardrobe/designs';
import type { Style } from '../models/wardrobe/wear';

/**
 * How the player gets a garment: with this many designs for a customer, or with this many ads. Without either it is
 * free.
 */
type Way = { readonly customer: number; readonly designs: number } | { readonly ads: number };

interface Garment {
  readonly id: number;
  readonly design: DesignName;
  readonly styles: readonly [Style, Style];
  readonly way?: Way;
  /** A new garment is first in the list. */
  readonly isNew?: boolean;
}

export const garments: readonly Garment[] = [
  { id: 3, design: 'sundress', styles: ['fresh', 'sweet'] },
  { id: 4, design: 'princess', styles: ['elegant', 'sweet'] },
  { id: 5, design: 'pleats', styles: ['lively', 'fresh'] },
  { id: 6, design: 'cape', styles: ['cute', 'elegant'], way: { customer: 16, designs: 3 } },
  { id: 7, design: 'tiers', styles: ['sweet', 'cute'], way: { customer: 3, designs: 4 } },
  { id: 8, design: 'trumpet', styles: ['dreamy', 'elegant'], way: { customer: 20, designs: 5 } },
  { id: 9, design: 'bubble', styles: ['cute', 'lively'], way: { ads: 1 } },
  { id: 10, design: 'longSleeves', styles: ['classical', 'dreamy'], way: { ads: 2 } },
  { id: 11, design: 'ballGown', styles: ['elegant', 'dreamy'], way: { ads: 3 } },
];

/** Each garment has this many cuts. */
export const CUTS = 3;
/** The picture that says where a garment is cut, and the one that shows the result. */
export const cutPicture = (design: string, cut: number) => `res/paint/cut/${design}_${cut}.webp`;
export const cutIcon = (design: string, cut: number) => `res/icon/cut/${design}_${cut}.webp`;

/** The garment before it is cut. */
export const garmentIcon = (design: string) => `res/icon/cut/${design}.webp`;

/** The quest that counts the designs for a garment's customer. Its goal has the same id. */
export const questOf = (id: number) => `140${String(id).padStart(2, '0')}`;
