/** The doll as the studio shows her, besides the parts that are chosen for a picture. */
import { skincareParts } from '../models/wardrobe/skincare';
import { wardrobe } from '../models/wardrobe/wardrobe';
import type { Wear } from '../models/wardrobe/wear';

export const IDLE = 'zjm-idle_01';
export const BARE_SKIN = 'res/texture/other/ty_shenti01.png';
const USUAL_MAKEUP = ['18001', '19001', '20001', '21001', '22001', '23001'];

const known = new Map([...wardrobe, ...skincareParts].map((wear) => [wear.id, wear]));
export function partOf(id: string): Wear {
  const wear = known.get(id);
  if (!wear) throw new Error(`there is no part ${id}`);
  return wear;
}

/** Everything that she wears with these parts. Where they bring no makeup, it is the usual one. */
export function wornWith(parts: readonly string[]): readonly Wear[] {
  const chosen = parts.map(partOf);
  const usual = USUAL_MAKEUP.map(partOf).filter(({ type }) => !chosen.some((wear) => wear.type === type));
  return [...usual, ...chosen];
}
