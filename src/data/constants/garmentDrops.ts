import type { DropId } from '../../contracts/rows';

/** The drops from which games give the garments of a suit. The page of such a garment leads to its game. */
export const GARMENT_DROPS = {
  stars: '22',
  fate: '23',
  ball: '24',
  queensPlot: '54',
  cakes: '55',
  nails: '56',
  trial: '62',
  runway: '64',
} as const satisfies Record<string, DropId>;
