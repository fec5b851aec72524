/** How each card is photographed, and where the photographs are. */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { onBothSides } from '../models/clips/gesture';
import { heldStill } from '../models/clips/holding';
import { together } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';
import { characters } from '../models/wardrobe/characters';
import { partsOfSet, wardrobe } from '../models/wardrobe/wardrobe';
import type { Card } from './cards';
import { type CardPose, cardPoses, turns } from './poses';

/** The photograph of a figure in design pixels: the part of a card above its plate. */
export const PHOTO = { width: 244, height: 295 } as const;
/** The same proportions, in the size in which groups show her. */
export const FIGURE = { width: 206, height: 249 };

/** The width and height of the photograph of her face, for the small icon. */
export const FACE = 88;

const TAKEN = 'content/taken/cards';
/** The photograph in front of the backdrop. */
export const photoOf = ({ id }: Card) => `${TAKEN}/${id}.webp`;
/** The whole figure. A card with a far view shows the same photograph. */
export const wholeOf = (card: Card) => (card.view === 'far' ? photoOf(card) : `${TAKEN}/whole/${card.id}.webp`);
export const faceOf = ({ id }: Card) => `${TAKEN}/face/${id}.webp`;

const partOf = new Map(wardrobe.map((wear) => [wear.id, wear]));
const typeOf = (id: string) => partOf.get(id)!.type;
const isClothing = (type: number) =>
  type >= PART_TYPE.earrings && type <= PART_TYPE.heldInHand && type !== PART_TYPE.hair;

/** In these poses she carries the thing that belongs to her outfit. */
const carrying: readonly CardPose[] = ['holds', 'casts'];

export function partsOf({ character, outfit, pose }: Card): string[] {
  const own = characters[character]!.parts.filter((id) => !isClothing(typeOf(id)));
  const clothes = new Map<number, string>();
  for (const set of outfit) {
    for (const id of partsOfSet(set)) {
      const type = typeOf(id);
      const isPutDown = type === PART_TYPE.heldInHand && !carrying.includes(pose);
      if (isClothing(type) && !isPutDown && !clothes.has(type)) clothes.set(type, id);
    }
  }
  return [...own, ...clothes.values()];
}

/** No leg can be lifted in a mermaid's skirt. */
const isNarrow = (parts: readonly string[]) => parts.some((id) => partOf.get(id)!.look?.piece === 'mermaid');
const straightLegs: Pose = onBothSides({ thighL: [0, 0, 0], kneeL: [0, 0, 0], footL: [0, 0, 0] });

/** The arm that holds something keeps holding it. */
export function postureOf(card: Card) {
  const { pose, mood, view } = card;
  const parts = partsOf(card);
  const clip = parts.flatMap((id) => partOf.get(id)!.more.idleAnim ?? [])[0];
  const held = clip ? heldStill(clip) : {};
  return {
    pose: together(cardPoses[pose], held, isNarrow(parts) ? straightLegs : {}),
    mood,
    turn: turns[pose] ?? 0,
    view,
  };
}
