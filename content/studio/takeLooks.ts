/**
 * Second half of `npm run taken`: takes the pictures of suits, of all who can be under contract, and of the heroine for
 * the loading screens.
 */
import { type ContestAct, contestActs } from '../art/contestActs';
import { headFile } from '../art/girls';
import { boardFile, portraits } from '../art/portraits';
import type { Posture } from '../art/poses';
import { POSTER, posterFile, posters } from '../art/posters';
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
import { writeWhole } from '../pipeline/output';
import { bustOf, figureOf, narrowBust, POSED, portraitOf, shadowOf, smallFigure } from './portraits';
import { Studio } from './Studio';
import { postureOf } from './suitPostures';
import { isOutdated, type Look, rememberLook } from './taken';

const IDLE = 'zjm-idle_01';
const TAKEN = 'content/taken';

async function dress(studio: Studio, parts: readonly string[]) {
  const worn = wardrobe.filter(({ id }) => parts.includes(id));
  await studio.call(
    'dress',
    worn.map(({ id }) => id),
  );
  await studio.call('pose', worn.find(({ more }) => more.idleAnim)?.more.idleAnim ?? IDLE, 0);
}

/** Puts the figure into a posture. An arm that holds something keeps holding it. */
async function pose(studio: Studio, { pose, mood }: Posture, parts: readonly string[]) {
  const clip = wardrobe.find(({ id, more }) => more.idleAnim && parts.includes(id))?.more.idleAnim;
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
    bust: boardFile(index),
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

type Picture = Look &
  Pick<(typeof suitLooks)[number], 'parts'> &
  Partial<
    Pick<(typeof characterLooks)[number], 'character' | 'head'> &
      Pick<(typeof posterLooks)[number], 'poster'> &
      Pick<ContestAct, 'isBust'>
  >;
/** Parts of paths, such as "large/33.png", to take only these pictures. */
const wanted = process.argv.slice(2);
const looks = ([...suitLooks, ...characterLooks, ...posterLooks, ...contestActs] as readonly Picture[]).filter(
  (look) => (wanted.length ? wanted.some((path) => look.picture.includes(path)) : isOutdated(look)),
);
if (looks.length) {
  const studio = await Studio.open();
  try {
    for (const look of looks) {
      await dress(studio, look.parts);
      if (look.poster) {
        await studio.call('pose', look.poster.clip, look.poster.seconds);
        await studio.makeFace(look.poster.mood);
      }
      if (look.head) writeWhole(look.head, await portraitOf(studio));
      if (look.posture) await pose(studio, look.posture, look.parts);
      const size = look.poster ? POSTER : look.posture ? POSED : undefined;
      const figure = look.isBust
        ? await narrowBust(await bustOf(studio, look.posture!.turn))
        : await figureOf(studio, size, look.posture?.turn);
      // The three acts are anybody's: each doll may choose one.
      writeWhole(look.picture, look.isBust ? await shadowOf(figure) : figure);
      if (look.character) {
        const small = await smallFigure(figure);
        writeWhole(look.character.small, small);
        writeWhole(look.character.shadow, await shadowOf(small));
        const bust = await bustOf(studio, look.posture!.turn);
        writeWhole(look.character.bust, bust);
        writeWhole(look.character.narrow, await narrowBust(bust));
      }
      rememberLook(look);
    }
  } finally {
    await studio.close();
  }
}
console.log(`${looks.length} looks taken`);
