/** How the doll stands on the large picture of a suit. */
import { type Posture, postures } from '../art/poses';
import { ratings } from '../cfg/item_db/worth';
import { sets } from '../models/wardrobe/sets';
import type { Style } from '../models/wardrobe/wear';

type PostureName = keyof typeof postures;

/** Each style has its own poses, and its suits use them in turn. */
const ofStyles: Readonly<Record<Style, readonly PostureName[]>> = {
  cute: ['cheeks', 'wonders', 'shy'],
  sweet: ['curtsy', 'cheeks', 'shows'],
  elegant: ['curtsy', 'invites', 'proud'],
  fresh: ['dreams', 'leaps', 'waves'],
  lively: ['cheers', 'waves', 'leaps'],
  cool: ['proud', 'cheers', 'invites'],
  dreamy: ['dreams', 'shows', 'invites'],
  classical: ['shy', 'invites', 'curtsy'],
};

export function postureOf(number: number): Posture {
  const styleOf = (set: number) => ratings[set]![1];
  const style = styleOf(number);
  const ways = ofStyles[style];
  const turn = sets.filter((set) => styleOf(set.number) === style).findIndex((set) => set.number === number);
  return postures[ways[turn % ways.length]!];
}
