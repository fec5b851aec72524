/** Small riddles in houses. Each leads to a key, which opens one of the three locks of the next floor. */
import type { HouseAction, HouseCondition } from '../../src/features/rolehouse/events/eventFile';
import type { SoundId } from '../../src/tables/types';
import { command, condition } from './build/commands';
import {
  also,
  appears,
  atLast,
  type Deed,
  either,
  opens,
  SPARKS,
  sound,
  sparks,
  unlocks,
  vanishes,
  wobble,
} from './deeds';
import type { PlaythingName } from './playthings/all';
import { eats, type Manners, type Spot, type Thing, thing, uses } from './scene';

/** In front of all things, but behind the gates of closed floors. */
const BEFORE_ALL_THINGS = 4000;
const KEY_SOUND = 'zlvsd_11';
const GLAD = 'zlvsd_25';

/** The key to a lock such as "2lock1". It is hidden until a riddle `brings` it, or until `when` is true. */
export const keyTo = (lock: string, at: Spot, when?: HouseCondition): Thing =>
  thing('key', at, {
    isUnseen: true,
    drags: false,
    layer: BEFORE_ALL_THINGS,
    tap: [sound(KEY_SOUND), sparks(30, 1), unlocks(lock), vanishes],
    ...(when && { events: { VarChange: [comesOnce(when)] } }),
  });
/** A key appears. */
export const brings = (key: string): Deed => also(key, appears, sparks(30, 1), sound(KEY_SOUND));

/**
 * A thing that needs another to work: a plant needs water, a lamp a candle. Then a key appears, even if something has
 * changed the thing's picture before. Nothing may follow the key, because it disappears when it has been taken.
 */
export const worksWith = (tool: string, key: string, heard: SoundId): Manners => ({
  drags: false,
  tap: [sound(heard), wobble],
  takes: { [tool]: uses(sound(heard), either([opens], []), wobble, brings(key)) },
});
/** It changes with every tap, and the last change brings a key. */
export const hides = (key: string, heard: SoundId): Manners => ({
  tap: [sound(heard), either([opens, atLast(brings(key))], []), wobble],
});

/** The local variable of a key that has appeared. It is set first, because setting it notifies all things again. */
const HAS_COME = '01';
const comesOnce = (when: HouseCondition): HouseAction => ({
  condition: [when, condition('LocalVar', HAS_COME, 0)],
  cmd: [
    command('setLocalVar', HAS_COME, '=', 1),
    command('show', 0),
    command('particle', SPARKS, 0, -30, 1, 1),
    command('playSound', KEY_SOUND),
  ],
});

/** As soon as this many things that `counts` under this name are switched on. */
export const whenCounted = (counter: string, number: number) => condition('Var', counter, number);

/**
 * One of several things that must be touched in the right order; after a wrong one the player starts again. `place`
 * counts from 0.
 */
export const inOrder = (tune: string, place: number): Pick<Manners, 'events'> => ({
  events: {
    TouchDown: [
      { condition: [condition('Var', tune, place, 'NotEqual')], cmd: [command('setGlobalVar', tune, '=', 0)] },
      { condition: [condition('Var', tune, place)], cmd: [command('setGlobalVar', tune, '=', place + 1)] },
    ],
  },
});
/** An animal that dreams of a thing, and gives a key for it. Food is restored; what it wears or holds it keeps. */
export const dreamer = (what: PlaythingName, at: Spot, wish: string, key: string, keepsIt = false): Thing => {
  const deeds = [opens, sound(GLAD), brings(key), wobble];
  return thing(what, at, { size: 0.8, takes: { [wish]: keepsIt ? eats(...deeds) : uses(...deeds) } });
};

/** An animal that sleeps until it hears something. */
export const sleeper = (what: PlaythingName, at: Spot, waker: string, key: string): Thing =>
  thing(what, at, { tap: [sound(GLAD), wobble], takes: { [waker]: uses(opens, sound(GLAD), brings(key), wobble) } });
