/**
 * Puzzle stages by recipe. A stage consists of its picture, its things, and one or more ideas, which define how the
 * things behave and how the puzzle is solved. docs/content.md has an example.
 */
import {
  acts,
  also,
  cheered,
  type Deed,
  either,
  opens,
  rejoices,
  rests,
  returnsTo,
  reveals,
  solved,
  sound,
  sparks,
  tellsGuide,
  turns,
  when,
  wobble,
} from './deeds';
import {
  bodyOf,
  drag,
  eats,
  holds,
  type Manners,
  type Move,
  type Scene,
  type StageSource,
  stage,
  type Taking,
  type Thing,
  tap,
  uses,
} from './scene';

type Things = Readonly<Record<string, Thing>>;
/** How things behave, by their names, and the moves that solve this part of the puzzle. */
interface Plot {
  readonly manners: Readonly<Record<string, Manners>>;
  readonly solution: readonly Move[];
}
/** One riddle. The ideas of a stage are solved in order, though a player may find another way. */
type Idea = (things: Things) => Plot;

/** Who gets something, or which of its places. Without a place its places are filled in order. */
type Owner = string | readonly [name: string, place: string];

type Picture = Pick<StageSource, 'theme' | 'backdrop' | 'ground' | 'marks' | 'icon'> &
  Required<Pick<StageSource, 'name' | 'task'>>;

/** Several things that behave in the same way. */
const alike = (names: readonly string[], manners: Manners): Plot['manners'] =>
  Object.fromEntries(names.map((name) => [name, manners]));

/** Every tap gets a reaction: a sound and, for things that cannot be dragged, a motion. */
function answerOf({ what, drags }: Thing): readonly Deed[] {
  if (drags) return [sound('zlvsd_01')];
  return typeof what === 'string' ? [sound('zlvsd_01'), wobble] : [sound('zlvsd_25'), acts('happy')];
}

export function puzzle(picture: Picture, things: Things, ...ideas: Idea[]): Scene {
  const plots = ideas.map((idea) => idea(things));
  const behaving: Record<string, Thing> = { ...things };
  for (const [name, manners] of plots.flatMap((plot) => Object.entries(plot.manners))) {
    const before = behaving[name];
    if (!before) throw new Error(`There is no "${name}" in the stage`);
    if (before.tap && manners.tap) throw new Error(`"${name}" has two reactions to a tap`);
    behaving[name] = { ...before, ...manners, takes: { ...before.takes, ...manners.takes } };
  }
  for (const [name, each] of Object.entries(behaving)) behaving[name] = { tap: answerOf(each), ...each };
  return stage({ ...picture, things: behaving, solution: plots.flatMap(({ solution }) => solution) });
}

/** Reports to a running guide what happens with these things: `guided(scene, { staff: 'ROLE_HOUSE_STAGE_END' })`. */
export function guided(scene: Scene, keys: Readonly<Record<string, string>>): Scene {
  const things = Object.entries(scene.things).map(([name, each]): [string, Thing] => {
    const key = keys[name];
    if (!key) return [name, each];
    const telling = (deeds: readonly Deed[]) => [...deeds.slice(0, -1), tellsGuide(key), ...deeds.slice(-1)];
    const takes = Object.entries(each.takes ?? {}).map(([what, taking]): [string, Taking] => [
      what,
      { ...taking, deeds: telling(taking.deeds) },
    ]);
    // A thing that takes something reports that, and not taps.
    const reporting = takes.length ? { takes: Object.fromEntries(takes) } : { tap: telling(each.tap ?? []) };
    return [name, { ...each, ...reporting }];
  });
  return { ...scene, things: Object.fromEntries(things) };
}

/** One of the stage's goals is completed: this can be heard and seen. */
const success: readonly Deed[] = [sound('zlvsd_24'), sparks(60, 2), cheered, rejoices, solved];
/** The same before the last step, when nobody else is glad yet. */
const progress = success.filter((deed) => deed !== cheered);

/** Gives each thing to its owner. A thing with a place there stays; otherwise it is used up. */
function hand(
  things: Things,
  gifts: readonly (readonly [gift: string, owner: Owner])[],
  deedsAt: (index: number) => readonly Deed[] = () => success,
): Plot {
  const filled: Record<string, number> = {};
  const manners: Record<string, { drags?: true; takes?: Record<string, Taking> }> = {};
  for (const [index, [gift, owner]] of gifts.entries()) {
    const [name, chosen] = typeof owner === 'string' ? [owner] : owner;
    const number = filled[name] ?? 0;
    const place = chosen ?? Object.keys(bodyOf(thingOf(things, name)).places)[number];
    filled[name] = number + 1;
    manners[gift] = { ...manners[gift], drags: true };
    manners[name] = {
      ...manners[name],
      takes: { ...manners[name]?.takes, [gift]: place ? holds(place, ...deedsAt(index)) : eats(...deedsAt(index)) },
    };
  }
  return { manners, solution: gifts.map(([gift, owner]) => drag(gift, nameOf(owner))) };
}
const nameOf = (owner: Owner) => (typeof owner === 'string' ? owner : owner[0]);
function thingOf(things: Things, name: string): Thing {
  const found = things[name];
  if (!found) throw new Error(`There is no "${name}" in the stage`);
  return found;
}

/** Each thing belongs to somebody, who keeps or eats it: `give({ hat: ['bear', 'onHead'], bone: 'dog' })`. */
export const give =
  (gifts: Readonly<Record<string, Owner>>): Idea =>
  (things) =>
    hand(things, Object.entries(gifts));

/** Things of one kind belong together: `sort({ basket: ['apple', 'pear'], box: ['ball'] })`. */
export const sort =
  (homes: Readonly<Record<string, readonly string[]>>): Idea =>
  (things) =>
    hand(
      things,
      Object.entries(homes).flatMap(([home, members]) => members.map((name) => [name, home])),
    );

/** The pieces make up one thing: `assemble('snowman', { carrot: 'face', hat: 'onHead' })`. */
export const assemble =
  (whole: string, pieces: Readonly<Record<string, string>>): Idea =>
  (things) =>
    hand(
      things,
      Object.entries(pieces).map(([piece, place]) => [piece, [whole, place]]),
    );

/**
 * The thing takes them only in this order: `order('tower', ['large', 'middle', 'small'])`. If they have no place on it
 * they are tools, except those that are used up: `order('bed', ['seed', 'can'], ['seed'])`.
 */
export const order =
  (onto: string, row: readonly string[], usedUp: readonly string[] = []): Idea =>
  (things) => {
    const places = Object.keys(bodyOf(thingOf(things, onto)).places);
    const takes = row.map((name, step): [string, Taking] => {
      const deeds = [when(step), opens, ...(step < row.length - 1 ? progress : success)];
      if (places[step]) return [name, holds(places[step], ...deeds)];
      return [name, usedUp.includes(name) ? eats(...deeds) : uses(...deeds)];
    });
    return {
      manners: {
        ...alike(row, { drags: true }),
        [onto]: { steps: row.length + 1, takes: Object.fromEntries(takes) },
      },
      solution: row.map((name) => drag(name, onto)),
    };
  };

/**
 * The player puts this many on it, and then taps it: `count('cake', 'candle', 4)`. Each comes back to its place, and
 * there may be several of them. It needs a picture for each number,
 * starting with none, and starts again after the last. A tap takes one off if there are too many.
 */
export const count =
  (onto: string, one: string | readonly [string, ...string[]], number: number): Idea =>
  () => ({
    manners: {
      ...alike([one].flat(), { drags: true }),
      [onto]: {
        takes: Object.fromEntries([one].flat().map((each) => [each, uses(turns, sound('zlvsd_11'))])),
        tap: [
          either(
            [when(number), rests, ...success],
            [returnsTo(number), sound('zlvsd_11'), wobble],
            [sound('fx_vanish'), wobble],
          ),
        ],
      },
    },
    solution: [...Array.from({ length: number }, () => drag([one].flat()[0]!, onto)), tap(onto)],
  });

/**
 * Something lies under other things, which must be moved to a better place: `uncover('staff', { teddy: 'bed' })`. The
 * last one lies directly on it.
 */
export const uncover =
  (secret: string, covers: Readonly<Record<string, Owner>>): Idea =>
  (things) => {
    const gifts = Object.entries(covers);
    const { manners, solution } = hand(things, gifts, (index) => [
      sound('fx_cloth'),
      rejoices,
      ...(index === gifts.length - 1 ? [also(secret, opens)] : []),
    ]);
    return {
      manners: { ...manners, [secret]: { steps: 2, tap: [when(1), rests, ...success] } },
      solution: [...solution, tap(secret)],
    };
  };

/** A tap opens it, and there is what the player needs: `find('chest', 'key')`. */
export const find =
  (closed: string, ...hidden: string[]): Idea =>
  () => ({
    manners: {
      [closed]: { tap: [opens, sound('zlvsd_11'), reveals(...hidden)] },
      ...alike(hidden, { isUnseen: true }),
    },
    solution: [tap(closed)],
  });

/** A tool does its work and shows the result: `work('can', 'plant')`. It may make hidden things appear. */
export const work =
  (tool: string, on: string, ...brings: string[]): Idea =>
  (things) => {
    const { looks, isAlive } = bodyOf(thingOf(things, on));
    // An animal eats or keeps it.
    const does = isAlive ? eats : uses;
    return {
      manners: {
        [tool]: { drags: true },
        [on]: {
          ...(looks < 2 && { steps: 2 }),
          takes: { [tool]: does(opens, reveals(...brings), ...success) },
        },
        ...alike(brings, { isUnseen: true }),
      },
      solution: [drag(tool, on)],
    };
  };

/** Each wants something and gives another thing for it: `trade(['fish', 'cat'], ['key', 'chest'])`. */
export const trade =
  (...deals: readonly (readonly [gift: string, owner: string])[]): Idea =>
  (things) => {
    const { manners, solution } = hand(things, deals, (index) => {
      const next = deals[index + 1]?.[0];
      return next ? [reveals(next), ...success] : success;
    });
    const waiting = deals.slice(1).map(([gift]): [string, Manners] => [gift, { ...manners[gift], isUnseen: true }]);
    return { manners: { ...manners, ...Object.fromEntries(waiting) }, solution };
  };
