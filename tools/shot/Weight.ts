/** What a screen costs, and what it may cost. */

export interface Weight {
  /** Draw calls and triangles of the heaviest frame, including everything visible behind the panel. */
  readonly drawCalls: number;
  readonly triangles: number;
  /** Megabytes of all textures on the graphics card. */
  readonly textures: number;
  /** Megabytes of files that the panel has loaded in addition to the hub's, not compressed. */
  readonly loaded: number;
}

interface Measure {
  readonly key: keyof Weight;
  readonly unit: string;
  readonly decimals: number;
  readonly limit: number;
}

const MEASURES: readonly Measure[] = [
  { key: 'drawCalls', unit: 'draw calls', decimals: 0, limit: 100 },
  { key: 'triangles', unit: 'triangles', decimals: 0, limit: 250_000 },
  // The game's own budget is smaller, but some screens need more at once.
  { key: 'textures', unit: 'MB textures', decimals: 0, limit: 180 },
  { key: 'loaded', unit: 'MB loaded', decimals: 2, limit: Infinity },
];

/** Returns a text for each number of a weight, and whether it is over its limit. */
export function describe(weight: Weight): { text: string; isOver: boolean }[] {
  return MEASURES.map(({ key, unit, decimals, limit }) => {
    const isOver = weight[key] > limit;
    return { text: `${weight[key].toFixed(decimals)} ${unit}${isOver ? ` (OVER ${limit})` : ''}`, isOver };
  });
}
