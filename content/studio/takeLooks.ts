/**
 * Part of `npm run taken`: takes the pictures of suits, of all who can be under contract, and of the heroine for
 * the loading screens.
 */
import { contestActs } from '../art/contestActs';
import { headFile } from '../art/girls';
import { largeBustFile, portraits } from '../art/portraits';
import type { Posture } from '../art/poses';
import { POSTER, type Poster, posterFile, posters } from '../art/posters';
import suits from '../cfg/suit_db';
import { heldStill } from '../models/clips/holding';
import {
  bustOf as bustFile,
  characters,
  figureOf as figureFile,
  largeFigureOf as largeFigureFile,
  roleOf,
} from '../models/wardrobe/characters';
import { partsOfSet, wardrobe } from '../models/wardrobe/wardrobe';
import { IDLE } from './her';
import { bustOf, figureOf, fittedBust, narrowBust, POSED, portraitOf, shadowOf, smallFigure } from './portraits';
import type { Studio } from './Studio';
import { savePhoto } from './savePhoto';
import { seenOnHer } from './seen';
import { postureOf } from './suitPostures';
import { takeAll } from './taken';

const TAKEN = 'content/taken';

/** The clip in which she holds one of these parts, if it is held. */
const holdingClip = (parts: readonly string[]) =>
  wardrobe.find(({ id, more }) => more.idleAnim && parts.includes(id))?.more.idleAnim;

async function dress(studio: Studio, parts: readonly string[]) {
  const worn = wardrobe.map(({ id }) => id).filter((id) => parts.includes(id));
  await studio.call('dress', worn);
  await studio.call('pose', holdingClip(parts) ?? IDLE, 0);
}

/** Puts the figure into a posture. An arm that holds something keeps holding it. */
async function pose(studio: Studio, { pose, mood }: Posture, parts: readonly string[]) {
  const clip = holdingClip(parts);
  await studio.call('strike', { ...pose, ...(clip && heldStill(clip)) });
  await studio.makeFace(mood);
  await studio.call('swing');
}

const suitLooks = Object.values(suits).flatMap(({ id, icon, image, parts }) => [
  { picture: `${TAKEN}/${icon}`, parts },
  { picture: `${TAKEN}/${image}`, parts, posture: postureOf(Number(id)) },
]);
const characterLooks = Object.entries(characters).map(([key, { parts }]) => {
  const index = Number(key);
  const character = {
    small: `${TAKEN}/${figureFile(index)}`,
    shadow: `${TAKEN}/${figureFile(index, true)}`,
    bust: largeBustFile(index),
    narrow: `${TAKEN}/${bustFile(index)}`,
  };
  const picture = `${TAKEN}/${largeFigureFile(index)}`;
  return { picture, parts, posture: portraits[index]!, character, head: headFile(roleOf(index)) };
});

const inHand = new Set(wardrobe.filter(({ more }) => more.idleAnim).map(({ id }) => id));
/** The looks in which the doll greets the player on the loading screens. */
const posterLooks = posters.map(({ set, clip, seconds, mood }, i) => ({
  picture: posterFile(i),
  parts: partsOfSet(set).filter((id) => !inHand.has(id)),
  poster: { clip, seconds, mood },
}));

interface Picture {
  readonly picture: string;
  readonly parts: readonly string[];
  readonly posture?: Posture;
  readonly poster?: Omit<Poster, 'set'>;
  /** The files of a character's other pictures. */
  readonly character?: (typeof characterLooks)[number]['character'];
  readonly head?: string;
  readonly isBust?: boolean;
}
const pictures: readonly Picture[] = [...suitLooks, ...characterLooks, ...posterLooks, ...contestActs];
const looks = pictures.map((picture) => {
  const { parts, poster } = picture;
  return { ...picture, seen: seenOnHer(parts, poster && [poster.clip]) };
});
await takeAll('looks', looks, async (studio, { picture, parts, posture, poster, character, head, isBust }) => {
  await dress(studio, parts);
  if (poster) {
    await studio.call('pose', poster.clip, poster.seconds);
    await studio.makeFace(poster.mood);
  }
  if (head) await savePhoto(head, await portraitOf(studio));
  if (posture) await pose(studio, posture, parts);
  const size = poster ? POSTER : posture ? POSED : undefined;
  const figure = isBust ? await fittedBust(studio, posture!.turn) : await figureOf(studio, size, posture?.turn);
  // The three acts are anybody's: each doll may choose one.
  await savePhoto(picture, isBust ? await shadowOf(figure) : figure);
  if (character) {
    const small = await smallFigure(figure);
    await savePhoto(character.small, small);
    await savePhoto(character.shadow, await shadowOf(small));
    const bust = await bustOf(studio, posture!.turn);
    await savePhoto(character.bust, bust);
    await savePhoto(character.narrow, await narrowBust(bust));
  }
});
