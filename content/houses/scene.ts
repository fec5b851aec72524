/** The language in which houses and puzzle stages are written; docs/content.md has an example. */
import type { HouseAction } from '../../src/features/rolehouse/events/eventFile';
import type { HousePartRow } from '../../src/tables/house-scenes';
import type { HouseStageEventId } from '../../src/tables/role-house';
import type { Point } from '../../src/tables/types';
import { type Deed, turns } from './deeds';
import { type PlaythingName, playthings } from './playthings/all';
import { type Place, type Plaything, slot } from './playthings/plaything';
import type { Backdrop } from './rooms';
import type { ThemeName } from './themes';

/** Where a thing stands: its foot in the scene, or a place on another thing. */
export type Spot = Point | Inside;
export interface Inside {
  readonly in: string;
  readonly place: string;
  /** How far to the right of the place's middle. */
  readonly x: number;
}
export const inside = (thing: string, place: string, x = 0): Inside => ({ in: thing, place, x });

export interface Manners {
  /** The player can drag it. */
  readonly drags?: boolean;
  /** What a tap does. */
  readonly tap?: readonly Deed[];
  /** What it does when the player lets go of it, before it finds its place. */
  readonly whenLetGo?: readonly Deed[];
  /**
   * What happens when another thing is dropped on it, by that thing's name; '*' stands for all draggable things that
   * are not named.
   */
  readonly takes?: Readonly<Record<string, Taking>>;
  /** Things that it ignores when it is dropped on them. */
  readonly ignores?: readonly string[];
  /** It also catches what is dropped above it, if nothing else takes that. */
  readonly isGround?: true;
  /** It rocks by this many degrees while somebody is in it. Only in houses with an event file. */
  readonly rocks?: number;
  /** It always sways a little, by this many degrees, in wind or water. Only in houses with an event file. */
  readonly drifts?: number;
  /** It moves while somebody sits in it or taps it (toys.ts). */
  readonly isToy?: true;
  /** It can't be seen until another thing `reveals` it. */
  readonly isUnseen?: true;
  /** It is not in the house until an event of the game brings it. */
  readonly comesLater?: true;
  /** Only in houses: a tip on it leads to this puzzle until its prize is won. */
  readonly offers?: HouseStageEventId;
  /** Only in houses: an ad opens it. This is what the player reads about it. */
  readonly lockedByAd?: string;
  /**
   * Where its tip or the mark of its ad hangs, measured from the middle of the thing: on it, but beside its face and
   * beside what is in it.
   */
  readonly tipAt?: Point;
  /** The picture that shows at first. */
  readonly look?: number;
  /** How large it is compared with its drawing. */
  readonly size?: number;
  /** How many steps it can go through with `opens`, if that is more than it has pictures. */
  readonly steps?: number;
  /** The scene's theme, unless it has colours of its own. */
  readonly theme?: ThemeName;
  /** Which things it stands in front of. Without it, things lower on the screen stand in front. */
  readonly layer?: number;
  readonly kind?: HousePartRow['className'];
  /** For houses with an event file: what the words of this language can't say. */
  readonly events?: Readonly<Record<string, readonly HouseAction[]>>;
}

export interface Thing extends Manners {
  readonly at: Spot;
  readonly what: PlaythingName | Person;
}
/** Who plays a part in a puzzle, and can't be dragged. */
interface Person {
  /** The id of the 2D figure, which is also the name of its file. */
  readonly figure: string;
}

export const thing = (what: PlaythingName, at: Spot, manners: Manners = {}): Thing => ({ what, at, ...manners });
export const toy = (what: PlaythingName, at: Spot, manners: Manners = {}) =>
  thing(what, at, { isToy: true, ...manners });

export const person = (figure: string, at: Spot, manners: Manners = {}): Thing => ({
  what: { figure },
  at,
  ...manners,
});

export type Taking =
  | { readonly way: 'keeps' | 'holds'; readonly place: string; readonly deeds: readonly Deed[] }
  | { readonly way: 'eats'; readonly deeds: readonly Deed[] }
  | {
      readonly way: 'uses';
      readonly deeds: readonly Deed[];
      /** What the other thing does when it is back in its place. */
      readonly itself?: readonly Deed[];
    };
/** The other thing stays at one of its places. */
export const keeps = (place: string, ...deeds: Deed[]): Taking => ({ way: 'keeps', place, deeds });
/** For a thing with several places: any of them will do. */
export const ANYWHERE = '';
/** The other thing glides to one of its places, wherever it was dropped, and can't be taken away again. */
export const holds = (place: string, ...deeds: Deed[]): Taking => ({ way: 'holds', place, deeds });
/** The other thing does its work and jumps back. */
export const uses = (...deeds: Deed[]): Taking => ({ way: 'uses', deeds });
/** Somebody eats from the other thing, which then shows its next picture: a cake gets smaller, and then whole again. */
export const tastes = (...deeds: Deed[]): Taking => ({ way: 'uses', deeds, itself: [turns] });
/** The other thing is used up. */
export const eats = (...deeds: Deed[]): Taking => ({ way: 'eats', deeds });

/** How a puzzle is solved. Its hints show the same steps. */
export type Move = { readonly tap: string } | { readonly drag: string; readonly onto: string };
export const tap = (name: string): Move => ({ tap: name });
export const drag = (name: string, onto: string): Move => ({ drag: name, onto });

export interface Scene {
  readonly theme: ThemeName;
  readonly width: number;
  readonly height: number;
  /** The name of a puzzle stage, and what the player is asked to do there. */
  readonly name?: string;
  readonly task?: string;
  /** The thing that its icon shows, unless that is the last thing in the solution. */
  readonly icon?: string;
  /** Draws what is behind everything. */
  readonly backdrop: () => string;
  readonly things: Readonly<Record<string, Thing>>;
  /** Invisible points to which things go. */
  readonly marks?: Readonly<Record<string, Point>>;
  /** The friends whom the player invites. They have no places of their own. */
  readonly guest?: Manners;
  readonly solution: readonly Move[];
  /** How the puzzles on the two lower floors of a house are solved, which opens the next floor. */
  readonly ways?: readonly [toSecondFloor: readonly Move[], toThirdFloor: readonly Move[]];
  /** Its things follow an event file instead of the trigger table. */
  readonly hasEvents: boolean;
}

export const STAGE = { width: 555, height: 903 };
export interface StageSource extends Pick<Scene, 'name' | 'task' | 'icon' | 'theme' | 'things' | 'marks' | 'solution'> {
  /** One of the places, and the height at which its floor starts. */
  readonly backdrop: Backdrop;
  readonly ground: number;
}
export const stage = ({ backdrop, ground, ...source }: StageSource): Scene => ({
  ...STAGE,
  ...source,
  backdrop: () => backdrop(STAGE.width, STAGE.height, ground),
  hasEvents: false,
});

/** What the kit must know about each thing. */
export interface Body {
  readonly width: number;
  readonly height: number;
  readonly looks: number;
  readonly places: Readonly<Record<string, Place>>;
  readonly hangs: boolean;
  readonly isAlive: boolean;
}
/** Places on a friend follow these bones: the hair, the head, the chest and the hand. */
export const BONES = ['toufa', 'tou', 'shenti', 'shouchiwu'] as const;
/** Friends whom the player invites have no other places. */
export const GUEST_BODY: Body = { width: 100, height: 130, looks: 1, places: {}, hangs: false, isAlive: false };
const PERSON: Plaything = {
  width: 100,
  height: 130,
  looks: [],
  places: { inHand: slot(34, -24, 50), onHead: slot(0, -130, 60), inHair: slot(22, -113, 50) },
};

export function bodyOf({ what, size = 1, steps = 1 }: Pick<Thing, 'what' | 'size' | 'steps'>): Body {
  const {
    width,
    height,
    looks,
    places = {},
    hangs = false,
    isAlive = false,
  } = typeof what === 'string' ? playthings[what] : PERSON;
  const grown = Object.entries(places).map(([name, { x, y, width, height, ...place }]): [string, Place] => [
    name,
    { ...place, x: x * size, y: y * size, width: width * size, height: height * size },
  ]);
  return {
    width: width * size,
    height: height * size,
    looks: Math.max(looks.length, steps),
    places: Object.fromEntries(grown),
    hangs,
    isAlive,
  };
}
