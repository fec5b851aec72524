/**
 * The functions that say what things do. Each becomes a chain in the scene's trigger table and, for houses with an
 * event file, commands in that file.
 */
import type { HouseCommand } from '../../src/features/rolehouse/events/eventFile';
import type { EventChain } from '../../src/tables/house-scenes';
import type { EffectId, SoundId } from '../../src/tables/types';
import { command } from './build/commands';

/** The thing that does it. */
export interface Doer {
  /** The node's name. */
  readonly name: string;
  /** Which of its pictures is visible, and how many it has. */
  readonly look: number;
  readonly looks: number;
}

export interface Step {
  readonly chain: EventChain;
  readonly commands: readonly HouseCommand[];
  /** The picture that is visible from now on, by node name. */
  readonly turned?: Readonly<Record<string, number>>;
  /** Whether this completes one of the puzzle's goals. */
  readonly isGoal?: true;
}

/** What a thing does. Null if this is no longer possible: then nothing else of the same list happens either. */
export type Deed = (doer: Doer, scene: SceneFacts) => Step | null;

export interface SceneFacts {
  readonly looksOf: (name: string) => number;
  readonly isFigure: (name: string) => boolean;
  readonly isAlive: (name: string) => boolean;
  /** Animals that are not part of the puzzle. */
  readonly onlookers: readonly string[];
  /** How many goals there are. Hints have none, because they must not end the stage. */
  readonly goals: number;
  readonly hasEvents: boolean;
}

const step =
  (chain: EventChain, ...commands: HouseCommand[]): Deed =>
  () => ({ chain, commands });

export const sound = (id: SoundId): Deed => step(['sound', id], command('playSound', id));

export const SPARKS: EffectId = '132';
/** Sparks this far above the thing's foot. */
export const sparks = (up: number, seconds: number): Deed =>
  step(['particle', `${SPARKS}_0_${-up}_${seconds}`], command('particle', SPARKS, 0, -up, seconds, 1));

// A motion may be interrupted, so the commands wait by the clock and not for its end.
const squeeze = (x: number, y: number, seconds: number): Deed =>
  step(['scale', `${x}_${y}_${seconds}`], command('scaleTo', x, y, seconds, 0), command('delayTime', seconds));
const all =
  (...deeds: Deed[]): Deed =>
  (doer, scene) =>
    perform(deeds, doer, scene);

/** The thing wobbles like jelly. What follows waits for that. */
export const wobble = all(squeeze(1.12, 0.88, 0.09), squeeze(0.94, 1.08, 0.1), squeeze(1, 1, 0.09));
/** It shrinks and grows back, as if it breathed. */
export const puff = all(squeeze(1.15, 1.15, 0.14), squeeze(1, 1, 0.16));
/** It swings back and forth around its foot or its hook. In houses without an event file it wobbles instead. */
export const sways: Deed = (doer, scene) => {
  const turn = (angle: number, seconds: number) => [
    command('rotateTo', angle, seconds, 0),
    command('delayTime', seconds),
  ];
  const commands = [...turn(9, 0.14), ...turn(-7, 0.22), ...turn(4, 0.2), ...turn(0, 0.14)];
  return { chain: wobble(doer, scene)!.chain, commands };
};

const shows =
  (next: (doer: Doer) => number | null): Deed =>
  (doer) => {
    const look = next(doer);
    if (look === null) return null;
    const part = partIdOf(doer.name, look);
    return {
      chain: ['changePart', part, 'sprite', `${look}`],
      commands: [command('changePart', part, 0), command('changeSprite', look)],
      turned: { [doer.name]: look },
    };
  };
/** Shows its next picture, and after the last the first again: a lamp goes on and off. */
export const turns = shows(({ look, looks }) => (look + 1) % looks);
/**
 * Shows its next picture for good: a chest opens, a bud comes into flower. It happens once for each further picture.
 */
export const opens = shows(({ look, looks }) => (look + 1 < looks ? look + 1 : null));

/** Shows the picture before, if it has gone beyond this one: something is taken off again. */
export const returnsTo = (last: number): Deed => shows(({ look }) => (look > last ? look - 1 : null));

/** Shows this picture, whichever was visible. */
export const becomes = (look: number): Deed => shows(() => look);
/** What follows in the list happens only while the thing shows this picture, or has reached this step. */
export const when =
  (look: number): Deed =>
  (doer) =>
    doer.look === look ? { chain: [], commands: [] } : null;
/** Does the first of several lists that is possible. */
export const either =
  (...lists: readonly (readonly Deed[])[]): Deed =>
  (doer, scene) => {
    for (const deeds of lists) {
      const done = perform(deeds, doer, scene);
      if (done) return done;
    }
    return null;
  };
/** It keeps its picture, but does nothing more and cannot be dragged. */
export const rests: Deed = ({ name }) => ({
  chain: ['changePart', restingPartOf(name)],
  commands: [command('changePart', restingPartOf(name), 0)],
});
export const restingPartOf = (name: string) => `${name}-rests`;

/** The picture of an animal that has what it wants. */
const GLAD = 1;
/** It has reached its right place, and stays there for good. An animal is happy there. */
export const settles: Deed = (doer, scene) =>
  perform(scene.isAlive(doer.name) ? [rests, looksGlad] : [rests], doer, scene);
const looksGlad = step(['sprite', `${GLAD}`], command('changeSprite', GLAD));

/** A thing with several pictures has a row of the trigger table for each. */
export const partIdOf = (name: string, look: number) => (look ? `${name}-${look}` : name);

export const appears = step(['show', '0'], command('show', 0));
/** It disappears for good. Only reactions of other things may follow. */
export const vanishes = step(['destroy'], command('destory'));

/** Only together with the last new picture: the third hit of the spade. */
export const atLast =
  (...deeds: Deed[]): Deed =>
  (doer, scene) =>
    doer.look === doer.looks - 2 ? perform(deeds, doer, scene) : { chain: [], commands: [] };

/** A riddle is solved: the key opens one of the locks of a closed floor, such as "2lock1". */
export const unlocks = (lock: string): Deed => step(['destroyNode', lock], command('destroyNode', lock));

/** Another thing does something. It must not be the one that is being dragged. */
export const also =
  (name: string, ...deeds: Deed[]): Deed =>
  (doer, scene) => {
    const other = { name, look: 0, looks: scene.looksOf(name) };
    const done = perform(deeds, other, scene);
    if (!done) return null;
    const isGone = endsWithDoer(done.commands);
    return {
      ...done,
      chain: ['triggerNodeEvent', name, ...done.chain, 'triggerNodeEvent', doer.name],
      commands: [
        command('switchNode', name),
        ...(isGone ? done.commands.slice(0, -1) : done.commands),
        command('switchNode', doer.name),
        // Commands end with the thing to which they belong, so another must remove it.
        ...(isGone ? [command('destroyNode', name)] : []),
      ],
    };
  };
/** Things that were hidden behind or in it appear. */
export const reveals = (...names: string[]): Deed => all(...names.map((name) => also(name, appears)));

/** A motion of a figure: "happy", "eat". After that it continues as before. */
export const acts = (motion: string): Deed => step(['animOnceBack', motion], command('playAnimOnceBack', motion, 1));
export const keepsActing = (motion: string): Deed => step(['anim', motion], command('playAnim', motion, 1));
/** A figure turns to the side for which it is drawn. */
export const facesRight = step(['direct', 'right'], command('direct', 'right'));

/** It is happy: a figure or an animal from now on, a thing for a moment. */
export const rejoices: Deed = (doer, scene) => {
  if (scene.isFigure(doer.name)) return keepsActing('happy')(doer, scene);
  return perform(scene.isAlive(doer.name) ? [becomes(GLAD), wobble] : [wobble], doer, scene);
};
/** All animals that watch are happy too. */
export const cheered: Deed = (doer, scene) =>
  perform(
    scene.onlookers.map((name) => also(name, becomes(GLAD))),
    doer,
    scene,
  );
/**
 * One of the puzzle's goals is completed. The stage ends with the last of them, so nothing may follow in the same list.
 */
export const solved: Deed = (_, { goals }) => ({
  chain: goals ? ['endStage', `${goals}`] : [],
  commands: goals ? [command('endStage', goals)] : [],
  isGoal: true,
});

export const tellsGuide = (key: string): Deed => step(['sendGuideMsg', key], command('sendGuideMsg', key));

/** What is possible only in an event file. */
const onlyEvents =
  (...commands: HouseCommand[]): Deed =>
  (doer, { hasEvents }) => {
    if (!hasEvents) throw new Error(`"${doer.name}" uses a command that needs an event file: ${commands[0]!.name}`);
    return { chain: [], commands };
  };
/** An animal says something in a bubble, which opens to the right and disappears after a while. */
export const says = (text: string, opensTo: 'right' | 'left' = 'right'): Deed =>
  all(
    sound('toy_squeak'),
    wobble,
    onlyEvents(
      command('showTalk', text, 50, 0, opensTo === 'left' ? 1 : 0),
      command('delayTime', 2.2),
      command('hideTalk'),
    ),
  );
export const opensMerging: Deed = onlyEvents(command('openMerge'));
/** An animal says what it wants, and says thank you when it has it. */
export const asks = (wish: string, opensTo?: 'left'): Deed =>
  either([when(0), says(wish, opensTo)], [says('谢谢你！', opensTo)]);
/** Counts what is switched on at the moment, such as lamps. Put it before `turns`. */
export const counts =
  (counter: string): Deed =>
  (doer, scene) =>
    onlyEvents(command('setGlobalVar', counter, doer.look ? '-' : '+', 1))(doer, scene);
/** Counts how often something was done. */
export const adds = (counter: string): Deed => onlyEvents(command('setGlobalVar', counter, '+', 1));
/** The player finds a material for the merging machine. The thing stays where it is. */
export const givesMaterial = (material: string): Deed => onlyEvents(command('collectMergeMaterial', material));

/** Whether the last command removes the thing that has done all this. */
const endsWithDoer = (commands: readonly HouseCommand[]) => commands.at(-1)?.name === 'destory';

/** Everything in a list, or null if one of its entries is not possible. */
export function perform(deeds: readonly Deed[], doer: Doer, scene: SceneFacts): Step | null {
  const chain: string[] = [];
  const commands: HouseCommand[] = [];
  const turned: Record<string, number> = {};
  let isGoal = false;
  let isGone = false;
  for (const deed of deeds) {
    const done = deed(doer, scene);
    if (!done) return null;
    if (isGoal) throw new Error(`"${doer.name}" does more after "solved"`);
    chain.push(...done.chain);
    if (isGone) {
      // What follows belongs to other things. The first of them removes this one, and none returns to it.
      const [toOther, ...others] = done.commands.slice(0, -1);
      const isFirst = endsWithDoer(commands);
      if (isFirst) commands.pop();
      if (toOther) commands.push(toOther, ...(isFirst ? [command('destroyNode', doer.name)] : []), ...others);
    } else commands.push(...done.commands);
    isGone ||= endsWithDoer(done.commands);
    Object.assign(turned, done.turned);
    isGoal = done.isGoal ?? false;
  }
  return { chain, commands, turned, ...(isGoal && { isGoal }) };
}

/** Leaves out the way back to a thing that does nothing more. */
export function withoutReturn(chain: EventChain): EventChain {
  return chain.at(-2) === 'triggerNodeEvent' ? withoutReturn(chain.slice(0, -2)) : chain;
}
