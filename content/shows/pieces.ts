/** Finds the clothes of the contests by their look: `piece('gown pink')` is the id of the pink gown. */
import type { ClothColor } from '../models/sewing/colors';
import type { DesignName } from '../models/wardrobe/designs';
import type { DyeName } from '../models/wardrobe/dyes';
import type { Hairstyle } from '../models/wardrobe/hair';
import { wardrobe } from '../models/wardrobe/wardrobe';

/** A design, with its colour if that matters. */
export type PieceName = DesignName | `${DesignName} ${ClothColor}` | Hairstyle | `${Hairstyle} ${DyeName}`;

export function piece(name: PieceName): string {
  const [form, color] = name.split(' ');
  const found = wardrobe.find(({ look }) => look && look.piece === form && (!color || look.color === color));
  if (!found) throw new Error(`The wardrobe has no "${name}"`);
  return found.id;
}
