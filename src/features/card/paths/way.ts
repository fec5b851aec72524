/**
 * The measures of the painted paths, in design pixels. The pictures are drawn with them, and the lists place their rows
 * by them.
 */
export const WAY = {
  /** The height of a stage's row. */
  row: 200,
  /** How far a stage's place is from the middle of the screen: odd stages to the left, even ones to the right. */
  side: 140,
  /** How high a stage's place is in its row. */
  place: 66,
  /** How many rows each picture has. The pictures stand on top of each other. */
  rowsInPicture: 4,
  width: 768,
} as const;

/** The paths, each with the number of its pictures, which are numbered from the lowest. */
export const WAY_PICTURES = { journey: 10, party: 2, lanterns: 3, newYear: 3 } as const;
export type WayName = keyof typeof WAY_PICTURES;

export const wayPicture = (way: WayName, index: number) => `res/ui/card_way/${way}${index + 1}.jpg` as const;
