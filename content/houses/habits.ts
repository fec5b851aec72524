/** What playthings and friends in a house do by themselves. A source only writes where they differ. */
import { acts, type Deed, sound, sparks, sways, turns, wobble } from './deeds';
import { type PlaythingName, playthings } from './playthings/all';
import { ANYWHERE, type BONES, bodyOf, keeps, type Manners, type Taking, type Thing, tastes } from './scene';

/** What friends eat and drink. It comes back, so that they can be fed again tomorrow. */
const FOOD: readonly PlaythingName[] = ['cake', 'cupcake', 'juice', 'fruitBowl', 'teapot'];
/** What they wear or hold, by where it sits. */
const WORN: Partial<Record<PlaythingName, (typeof BONES)[number]>> = {
  strawHat: 'toufa',
  partyHat: 'toufa',
  tiara: 'toufa',
  beanie: 'toufa',
  ribbon: 'toufa',
  glasses: 'tou',
  balloon: 'shouchiwu',
  ball: 'shouchiwu',
  teddy: 'shouchiwu',
};
/** What she can carry about besides. */
const CARRIED: readonly PlaythingName[] = ['wateringCan', 'drum', 'xylophone', 'phone', 'clock'];

const carried = new Set<PlaythingName>([...FOOD, ...(Object.keys(WORN) as PlaythingName[]), ...CARRIED]);

const SPARKS = '132';
const TAP = 'zlvsd_01';
const SOUNDS: Partial<Record<PlaythingName, Parameters<typeof sound>[0]>> = {};

function tapOf(what: PlaythingName, drags: boolean): readonly Deed[] {
  const { looks, hangs } = bodyOf(what);
  const heard = sound(SOUNDS[what] ?? TAP);
  if (looks > 1 && !FOOD.includes(what)) return drags ? [heard, turns] : [heard, turns, wobble];
  // What is in her hand can't move by itself.
  if (drags) return [heard, sparks(SPARKS, 30, 1)];
  return [heard, hangs ? sways : wobble];
}

/** A thing as it behaves in a house. */
export function mannersOf(each: Thing): Thing {
  const { what } = each;
  if (typeof what !== 'string') return each;
  const drags = each.drags ?? carried.has(what);
  const hasPlaces = Object.keys(bodyOf(what).places).length > 0;
  const habits: Manners = {
    drags,
    ...(playthings[what].looks.length && { tap: tapOf(what, drags) }),
    ...(hasPlaces && { takes: { '*': keeps(ANYWHERE) } }),
  };
  return { ...habits, ...each, ...(each.takes && { takes: { ...habits.takes, ...each.takes } }) };
}

/** A friend eats what is food, and wears or holds what is made for it. */
export function guestsManners(things: Readonly<Record<string, Thing>>, own: Manners = {}): Manners {
  const takes: Record<string, Taking> = {};
  for (const [name, { what }] of Object.entries(things)) {
    if (typeof what !== 'string') continue;
    const bone = WORN[what];
    if (bone) takes[name] = keeps(bone, acts('happy'));
    else if (FOOD.includes(what)) takes[name] = tastes(acts('eat'));
  }
  return { tap: [sound(TAP)], ...own, takes: { ...takes, ...own.takes } };
}
