/** The garments that the player cuts and paints, and how the player gets each. This file only lists them. */
import type { DesignName } from '../models/wardrobe/designs';
import type { Style } from '../models/wardrobe/wear';

/** A garment without a customer or ads is free. */
interface Garment {
  readonly id: number;
  readonly design: DesignName;
  readonly styles: readonly [Style, Style];
  /** The character who gives it for this many designs. */
  readonly customer?: { readonly id: number; readonly designs: number };
  /** How many ads unlock it. */
  readonly ads?: number;
  /** A new garment is first in the list. */
  readonly isNew?: boolean;
}

export const garments: readonly Garment[] = [
  { id: 3, design: 'sundress', styles: ['fresh', 'sweet'] },
  { id: 4, design: 'princess', styles: ['elegant', 'sweet'] },
  { id: 5, design: 'pleats', styles: ['lively', 'fresh'] },
  { id: 6, design: 'cape', styles: ['cute', 'elegant'], customer: { id: 16, designs: 3 } },
  { id: 7, design: 'tiers', styles: ['sweet', 'cute'], customer: { id: 3, designs: 4 } },
  { id: 8, design: 'trumpet', styles: ['dreamy', 'elegant'], customer: { id: 20, designs: 5 } },
  { id: 9, design: 'bubble', styles: ['cute', 'lively'], ads: 1 },
  { id: 10, design: 'longSleeves', styles: ['classical', 'dreamy'], ads: 2 },
  { id: 11, design: 'ballGown', styles: ['elegant', 'dreamy'], ads: 3 },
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
