/** The normal behaviour of playthings and friends in a house. A source only defines the exceptions. */
import { namesOf } from '../pipeline/namesOf';
import {
  acts,
  becomes,
  type Deed,
  either,
  keepsActing,
  opens,
  reveals,
  sound,
  sparks,
  sways,
  turns,
  wobble,
} from './deeds';
import { type PlaythingName, playthings } from './playthings/all';
import * as critters from './playthings/critters';
import * as goods from './playthings/goods';
import * as wishes from './playthings/wishes';
import { ANYWHERE, type BONES, bodyOf, keeps, type Manners, type Taking, type Thing, tastes } from './scene';
import { voiceOf } from './voices';

/** What friends eat and drink. It is restored, so that they can be fed again tomorrow. */
const FOOD: readonly PlaythingName[] = [
  'apple',
  'banana',
  'bread',
  'butter',
  'cake',
  'candy',
  'carrot',
  'cheese',
  'cherries',
  'chestnut',
  'cookie',
  'corn',
  'croissant',
  'cupcake',
  'dango',
  'doughnut',
  'dumpling',
  'fish',
  'fruitBowl',
  'grapes',
  'greenApple',
  'honey',
  'iceCream',
  'juice',
  'lemon',
  'lollipop',
  'melon',
  'milk',
  'moonCake',
  'peanuts',
  'pear',
  'pineapple',
  'pizza',
  'popcorn',
  'riceBall',
  'salad',
  'strawberry',
  'tea',
  'teapot',
  'watermelon',
];
/** What they wear or hold, by its place on them. */
const WORN: Partial<Record<PlaythingName, (typeof BONES)[number]>> = {
  strawHat: 'toufa',
  partyHat: 'toufa',
  tiara: 'toufa',
  beanie: 'toufa',
  ribbon: 'toufa',
  topHat: 'toufa',
  rose: 'toufa',
  tulip: 'toufa',
  butterfly: 'toufa',
  sunflowerClip: 'toufa',
  starfishClip: 'toufa',
  shellCrown: 'toufa',
  sailorCap: 'toufa',
  lotusLeaf: 'toufa',
  scarf: 'shenti',
  starScarf: 'shenti',
  medal: 'shenti',
  glasses: 'tou',
  veil: 'tou',
  balloon: 'shouchiwu',
  ball: 'shouchiwu',
  beachBall: 'shouchiwu',
  syringe: 'shouchiwu',
  pinwheel: 'shouchiwu',
  teddy: 'shouchiwu',
};
/** Other things that can be carried. */
const CARRIED: readonly PlaythingName[] = [
  'wateringCan',
  'drum',
  'xylophone',
  'phone',
  'clock',
  'crab',
  'tortoise',
  'inkfish',
  'conch',
  'rainbowPaint',
  'palette',
  'crystalBall',
  'musicBox',
  'swimRing',
  'duckRing',
];

/** Open flames stay where they are: nobody carries them or holds them beside her hair. */
const FLAMES: readonly PlaythingName[] = ['candle'];

const carried = new Set(
  [...namesOf(goods), ...FOOD, ...namesOf(WORN), ...CARRIED].filter((name) => !FLAMES.includes(name)),
);
const animals = new Set<PlaythingName>(namesOf(critters));
/** Only the thing of which they dream makes them happy. */
const dreamers = new Set<PlaythingName>(namesOf(wishes));

/** Things that wind and water move, by how many degrees. */
const DRIFTING: Partial<Record<PlaythingName, number>> = {
  boat: 5,
  kite: 7,
  jellyLamp: 4,
  seaweed: 3,
  starMobile: 3,
  hangingPlant: 2,
  butterfly: 9,
  lantern: 2,
  palmTree: 1.5,
};
/** These cook any food. */
const STOVES: readonly PlaythingName[] = ['cooker', 'oven'];

type Things = Readonly<Record<string, Thing>>;

function tapOf(what: PlaythingName, drags: boolean, hidden: readonly string[]): readonly Deed[] {
  const { looks, hangs } = bodyOf({ what });
  const heard = sound(voiceOf(what));
  // A cupboard stays open, because its content would otherwise be visible in front of its doors.
  if (hidden.length > 0) return [heard, either([opens, reveals(...hidden)], []), wobble];
  if (dreamers.has(what)) return [heard, wobble];
  if (looks > 1 && !FOOD.includes(what)) return drags ? [heard, turns] : [heard, turns, wobble];
  // A thing in the player's hand cannot move by itself.
  if (drags) return [heard, sparks(30, 1)];
  return [heard, hangs && !DRIFTING[what] ? sways : wobble];
}

/** The things that are hidden in this one until it is opened. */
function hiddenIn(owner: string, things: Things): string[] {
  const { places } = bodyOf(things[owner]!);
  return Object.keys(things).filter((name) => {
    const { at } = things[name]!;
    return 'in' in at && at.in === owner && places[at.place]?.look === 1;
  });
}

/** How a thing behaves in a house with these things. */
export function mannersOf(name: string, things: Things): Thing {
  const each = things[name]!;
  const { what, at } = each;
  if (typeof what !== 'string') return each;
  const drags = each.drags ?? carried.has(what);
  const hasPlaces = Object.keys(bodyOf({ what }).places).length > 0;
  const isAnimal = animals.has(what);
  const isHidden = 'in' in at && hiddenIn(at.in, things).includes(name);
  const habits: Manners = {
    drags,
    ...(DRIFTING[what] && { drifts: DRIFTING[what] }),
    ...(isHidden && { isUnseen: true }),
    ...(playthings[what].looks.length && {
      tap: each.isToy ? [sound(voiceOf(what)), acts('nudge')] : tapOf(what, drags, hiddenIn(name, things)),
    }),
    ...(hasPlaces && { takes: { '*': keeps(ANYWHERE) } }),
    ...(STOVES.includes(what) && { takes: feeding(things, sound(voiceOf(what)), becomes(1), wobble) }),
    ...(isAnimal && { takes: feeding(things, becomes(1), wobble) }),
  };
  // An animal that waits for something special does not react to other food.
  return { ...habits, ...each, ...(each.takes && !isAnimal && { takes: { ...habits.takes, ...each.takes } }) };
}

const feeding = (things: Things, ...deeds: Deed[]): Record<string, Taking> => {
  const food = Object.keys(things).filter((name) => FOOD.some((what) => what === things[name]!.what));
  return Object.fromEntries(food.map((name) => [name, tastes(...deeds)]));
};

/** A friend eats food, wears things that are made for it, and holds other small things. */
export function guestsManners(things: Things, own: Manners = {}): Manners {
  const takes = feeding(things, acts('eat'));
  for (const [name, { what }] of Object.entries(things)) {
    if (typeof what !== 'string' || FOOD.includes(what) || FLAMES.includes(what)) continue;
    const bone = WORN[what] ?? (Object.hasOwn(goods, what) ? 'shouchiwu' : null);
    if (bone) takes[name] = keeps(bone, acts('happy'));
  }
  return {
    tap: [sound('toy_giggle'), keepsActing('dangle')],
    // The place where she is put decides what she does next.
    whenLetGo: [keepsActing('idle')],
    ...own,
    takes: { ...takes, ...own.takes },
  };
}
