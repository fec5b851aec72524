/** The language in which houses and puzzle stages are written; docs/content.md has an example. */
import type { HouseAction } from '../../src/features/rolehouse/events/eventFile';
import type { HousePartRow } from '../../src/tables/house-scenes';
import type { HouseStageEventId } from '../../src/tables/role-house';
import { type Deed, turns } from './deeds';
import { type PlaythingName, playthings } from './playthings/all';
import { type Place, type Plaything, slot } from './playthings/plaything';
import type { ThemeName } from './themes';

/** Where a thing stands: its foot in the scene, or a place of another thing. */
export type Spot = readonly [x: number, y: number] | Inside;
export interface Inside {
  readonly in: string;
  readonly place: string;
  /** How far to the right of the place's middle. */
  readonly x: number;
}
export const inside = (thing: string, place: string, x = 0): Inside => ({ in: thing, place, x });

export interface Manners {
  /** She can drag it. */
  readonly drags?: boolean;
  /** What a tap does. */
  readonly tap?: readonly Deed[];
  /** What it does when she lets go of it, before it finds its place. */
  readonly whenLetGo?: readonly Deed[];
  /**
   * What happens when another thing is dropped on it, by that thing's name; '*' speaks for all that can be dragged and
   * are not named.
   */
  readonly takes?: Readonly<Record<string, Taking>>;
  /** Things that it ignores when it is dropped on them. */
  readonly ignores?: readonly string[];
  /** It also catches what is dropped above it, if nothing else wants that. */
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
  /** Only in houses: a tip on it leads to this puzzle, until its prize is won. */
  readonly offers?: HouseStageEventId;
  /** Where that tip hangs, from the middle of the thing: on it, but beside what is in it. */
  readonly tipAt?: readonly [x: number, y: number];
  /** Only in houses: an ad opens it. This is what the player reads about it. */
  readonly lockedByAd?: string;
  /** The picture that shows at first. */
  readonly look?: number;
  /** How large it is beside its drawing. */
  readonly size?: number;
  /** How many steps it can go through with `opens`, when that is more than it has pictures. */
  readonly steps?: number;
  /** The scene's theme, unless it has colours of its own. */
  readonly theme?: ThemeName;
  /** Before which things it stands. Otherwise those lower on the screen stand in front. */
  readonly layer?: number;
  readonly kind?: HousePartRow['className'];
  /** What the words can't say, for houses with an event file. */
  readonly events?: Readonly<Record<string, readonly HouseAction[]>>;
}

export interface Thing extends Manners {
  readonly at: Spot;
  readonly what: PlaythingName | Friend;
}
/** A friend's 2D figure, whose bones hold hats and food. */
export interface Friend {
  /** The figure's id, which is also the name of its file. */
  readonly figure: string;
  readonly motion: string;
  /** She stays where she is, and has places for a hat and for what she gets. */
  readonly stays?: true;
}

export const thing = (what: PlaythingName, at: Spot, manners: Manners = {}): Thing => ({ what, at, ...manners });
export const toy = (what: PlaythingName, at: Spot, manners: Manners = {}) =>
  thing(what, at, { isToy: true, ...manners });
export const friend = (figure: string, at: Spot, manners: Manners = {}): Thing => ({
  what: { figure, motion: 'idle' },
  at,
  drags: true,
  ...manners,
});

/** A figure who plays her part in a puzzle, and can't be dragged. */
export const person = (figure: string, at: Spot, manners: Manners = {}): Thing => ({
  what: { figure, motion: 'idle', stays: true },
  at,
  ...manners,
});

export type Taking =
  | { readonly way: 'keeps' | 'holds'; readonly place: string; readonly deeds: readonly Deed[] }
  | { readonly way: 'eats'; readonly deeds: readonly Deed[] }
  | {
      readonly way: 'uses';
      readonly deeds: readonly Deed[];
      /** What the other thing does itself when it is back. */
      readonly itself?: readonly Deed[];
    };
/** The other thing stays at one of its places. */
export const keeps = (place: string, ...deeds: Deed[]): Taking => ({ way: 'keeps', place, deeds });
/** Says of a thing with several places that any of them will do. */
export const ANYWHERE = '';
/** The other thing glides to one of its places, wherever it was dropped, and can't be taken away again. */
export const holds = (place: string, ...deeds: Deed[]): Taking => ({ way: 'holds', place, deeds });
/** The other thing does its work and jumps back. */
export const uses = (...deeds: Deed[]): Taking => ({ way: 'uses', deeds });
/** Somebody eats of the other thing, which shows its next picture: a cake becomes smaller, and one day whole again. */
export const tastes = (...deeds: Deed[]): Taking => ({ way: 'uses', deeds, itself: [turns] });
/** The other thing is used up. */
export const eats = (...deeds: Deed[]): Taking => ({ way: 'eats', deeds });

/** How a puzzle is solved. Its hints show the same. */
export type Move = { readonly tap: string } | { readonly drag: string; readonly onto: string };
export const tap = (name: string): Move => ({ tap: name });
export const drag = (name: string, onto: string): Move => ({ drag: name, onto });

export interface Scene {
  readonly theme: ThemeName;
  readonly width: number;
  readonly height: number;
  /** What a puzzle stage is called, and what she is asked to do there. */
  readonly name?: string;
  readonly task?: string;
  /** The thing that its icon shows, unless it is the one with which the solution ends. */
  readonly icon?: string;
  /** Draws what is behind all things. */
  readonly backdrop: () => string;
  readonly things: Readonly<Record<string, Thing>>;
  /** Invisible points to which things go. */
  readonly marks?: Readonly<Record<string, readonly [x: number, y: number]>>;
  /** The friends whom she invites. They have no place of their own. */
  readonly guest?: Manners;
  readonly solution: readonly Move[];
  /** How the riddles of a house's lower two floors are solved, so that the next one opens. */
  readonly ways?: readonly [toSecondFloor: readonly Move[], toThirdFloor: readonly Move[]];
  /** Its things follow an event file instead of the trigger table. */
  readonly hasEvents: boolean;
}

export const STAGE = { width: 555, height: 903 } as const;
type StageSource = Pick<Scene, 'name' | 'task' | 'icon' | 'theme' | 'backdrop' | 'things' | 'marks' | 'solution'>;
export const stage = (source: StageSource): Scene => ({ ...STAGE, ...source, hasEvents: false });

/** What the kit must know of any thing. */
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
const FRIEND: Plaything = { width: 100, height: 130, looks: [] };
const PERSON: Plaything = {
  ...FRIEND,
  places: { inHand: slot(34, -24, 50), onHead: slot(0, -130, 60), inHair: slot(22, -113, 50) },
};

export function bodyOf({ what, size = 1, steps = 1 }: Pick<Thing, 'what' | 'size' | 'steps'>): Body {
  const {
    width,
    height,
    looks,
    places = {},
    hangs = false,
    isAlive,
  }: Plaything = typeof what === 'string' ? playthings[what] : what.stays ? PERSON : FRIEND;
  const grown = Object.entries(places).map(([name, { x, y, width, height, ...place }]): [string, Place] => {
    return [name, { ...place, x: x * size, y: y * size, width: width * size, height: height * size }];
  });
  return {
    width: width * size,
    height: height * size,
    looks: Math.max(1, looks.length, steps),
    places: Object.fromEntries(grown),
    hangs,
    isAlive: isAlive ?? false,
  };
}
