/** Houses and stages may name only things that exist. */
import type { NodeRecord } from '../../src/features/rolehouse/scene/NodeRecord';
import type { EventChain } from '../../src/tables/house-scenes';
import { type BuiltScene, scenes } from '../houses/scenes';
import type { Table } from '../pipeline/tables';
import type { Use } from './uses';

/** Verbs of the trigger tables and commands of the event files whose first parameter names a file or a row. */
const NAMING: Readonly<Record<string, Use['kind']>> = {
  sound: 'sound',
  playSound: 'sound',
  particle: 'effect',
  showCinema: 'story scene',
};
/** Those whose first parameter names a node of the scene. */
const OF_NODES = ['triggerNodeEvent', 'switchNode', 'moveTo', 'moveToNode', 'moveOn', 'moveOnContainer', 'destroyNode'];

/** A verb with its first parameter. In a chain any text may be a verb; a text that is not a verb has no entry above. */
type Spoken = readonly [verb: string, parameter: string];
/** In a chain, the effect's place and time follow its id: "effect_x_y_seconds". */
const inChain = (verb: string, parameter: string): Spoken => [
  verb,
  verb === 'particle' ? parameter.split('_')[0]! : parameter,
];

function spokenIn({ triggers, events }: BuiltScene): Spoken[] {
  const chains = Object.values(triggers).flatMap((row) =>
    Object.entries(row).flatMap(([column, value]) =>
      Array.isArray(value) && !column.startsWith('guadian') ? [value as EventChain] : [],
    ),
  );
  const actions = Object.values(events?.houseEvents ?? {}).flatMap((part) => Object.values(part.events).flat());
  return [
    ...chains.flatMap((chain) => chain.slice(1).map((parameter, i) => inChain(chain[i]!, parameter))),
    ...actions.flatMap(({ cmd = [] }) => cmd.map(({ name, params }): Spoken => [name, params[0] ?? ''])),
  ];
}

const withAllBelow = (node: NodeRecord): NodeRecord[] => [node, ...node.child.flatMap(withAllBelow)];

function filesOf({ comData }: NodeRecord): string[] {
  if ('sprites' in comData) return comData.sprites.map((sprite) => `res/house/${sprite}`);
  return 'spine' in comData ? [`res/spine/${comData.spine.res}`] : [];
}

/** The sounds, effects, stories, pictures and figures of all scenes. */
export function usesOfScenes(): Use[] {
  return Object.entries(scenes).flatMap(([place, scene]) => [
    ...spokenIn(scene).flatMap(([verb, id]): Use[] => {
      const kind = NAMING[verb];
      return kind ? [{ kind, id, place }] : [];
    }),
    ...withAllBelow(scene.record)
      .flatMap(filesOf)
      .map((id): Use => ({ kind: 'file', id, place })),
  ]);
}

/** Ads and puzzles are connected to things by name alone, so only one thing in all scenes may have that name. */
export function checkHouses(tables: Readonly<Record<string, Table>>): string[] {
  const things = Object.entries(scenes).flatMap(([home, { record }]) =>
    withAllBelow(record).map(({ name }) => ({ name, home })),
  );
  const homesOf = (wanted: string) => things.filter(({ name }) => name === wanted).map(({ home }) => home);
  const missing = Object.entries(scenes).flatMap(([id, scene]) =>
    spokenIn(scene)
      .filter(([verb, name]) => OF_NODES.includes(verb) && !homesOf(name).includes(id))
      .map(([verb, name]) => `${id}: "${verb}" names "${name}", which is not in the scene`),
  );
  const tied = ['house_part_adv_db', 'house_part_stage_event_db'].flatMap((table) =>
    Object.keys(tables[table] ?? {}).flatMap((name) => {
      const homes = homesOf(name);
      return homes.length === 1 ? [] : `${table} ${name}: there are ${homes.length} things of this name, in ${homes}`;
    }),
  );
  return [...new Set([...missing, ...tied])];
}
